import type { ComponentChildren } from 'preact';
import { useState } from 'preact/hooks';
import { FileButton } from '../../kit/FileButton';
import { PageLink } from '../../kit/links';
import { StaysHere } from '../../kit/StaysHere';
import { appName } from '../../lib/appInfo';
import { counted } from '../../lib/counted';
import { localDateKey } from '../../lib/dates';
import { formatDate } from '../../lib/dateText';
import { withPeopleOfCards } from '../../records/migrateLegacyCards';
import { countBeside, countMissingIn } from '../../records/people/allRecords';
import { leftOutOfText, withoutNetwork } from '../../records/people/exchange';
import { startAnew } from '../../records/people/startAnew';
import { takePeople } from '../../records/people/takePeople';
import { useRecording } from '../../services/audio/recordings';
import { exportBackupText, type ReadBackup, readBackup } from '../../services/backup/backup';
import { backupFileLimit, backupFileTypes, takePapers, withPapers } from '../../services/backup/backupFile';
import { useKeepsakes } from '../../services/backup/keepsakes';
import { restoreBackup } from '../../services/backup/restore';
import { copyText, handOverFile, saveFile, shareFile } from '../../services/phone/files';
import { dropsDownloads } from '../../services/phone/shell';
import { plainText } from '../../services/text/textPipeline';
import { narrationOf } from '../sound/PageAudioShareButtons';

/** Longer texts, those with photos, stop a cheap phone for minutes when they are drawn. */
const drawnAtOnce = 100_000;
/** The Android app hands over no files. This many letters pass its clipboard, papers included. */
const longestCopy = 400_000;
const papersTravel = () =>
  dropsDownloads() ? 'بيدخل منها في النص المنسوخ الأحدث، على قد المكان.' : 'بتدخل في الملف بس، مش في النص المنسوخ.';

const noWayBack =
  'مساحة الجهاز مش مكفية نسيب بياناتك الحالية جنب النسخة لحد ما نتأكد إنها اشتغلت. لو كملتي، بياناتك الحالية مش هترجع. الأحسن تلغي، وتحفظيها كملف الأول. تكملي؟';

const withoutPapers =
  'الأوراق المتصورة مش داخلة كلها على الجهاز ده. نرجّع باقي بياناتك من غيرها؟ هي لسه في الملف، وممكن ترجعي منه لما يبقى فيه مساحة.';

/** Where a file adds to what the device holds */
const addInstead = (
  <>
    {' '}
    عشان تضيفي النسخة من غير مسح، استرجعيها من <PageLink to="/my-files?at=move">ملفاتي الصحية</PageLink>.
  </>
);

/** What a backup leaves beside its own records: of another person, it would be taken for theirs. */
const saidOfStaying = (count: number) => (count > 0 ? ` وهتفضل على الموبايل تسجيلات تانية (${count}).` : '');

function Explanation() {
  const isSpoken = useRecording(narrationOf('/safety')[0]);
  return (
    <div class="dz-callout is-info">
      <p>
        <b>بيتحفظ إيه بالظبط؟</b>
      </p>
      <ul class="dz-list">
        <li>ملفات الأطفال اللي مسجلها، وتطعيماتهم.</li>
        <li>بيانات العيلة: الكبار والصغيرين.</li>
        <li>صور التحاليل والروشتات. دي {papersTravel()}</li>
        <li>إعدادات الصلاة والتنبيهات، وأي حاجة كتبتيها في التطبيق.</li>
      </ul>
      <p>
        <b>بيتحفظ فين؟</b> في ملف على تليفونك بس. مش بيطلع على أي سيرفر، ومش محتاجة حساب ولا نت. الملف بينزل في
        «التنزيلات»، أو بيتبعت لقائمة المشاركة عشان تحفظيه في درايف أو تبعتيه لنفسك على واتساب.
      </p>
      <p>
        <b>إزاي ترجّعيه؟</b> من «استرجاع نسخة»: تختاري الملف، التطبيق يقولك فيه كام عنصر وتاريخه، وبعد ما توافقي بيرجّع
        اللي في النسخة.
      </p>
      <p>
        <b>خدي بالك:</b> الاسترجاع بيمسح اللي على الجهاز دلوقتي ويرجّع اللي كان وقت النسخة. لو ضفتي حاجات بعد كده،
        هتتمسح.
      </p>
      <p class="dz-small">
        الرقم السري بتاع قفل التطبيق مش بيتحفظ في النسخة.
        {isSpoken && ' وعشان تسمعي الشرح، دوسي على زرار الصوت اللي فوق في الصفحة.'}
      </p>
    </div>
  );
}

/** Hundreds of photographed papers take a slow phone many seconds. */
const preparing = 'بنجهز الملف...';

/** Everything personal as one text, out of the device and back into it. */
export function BackupSection() {
  const [explained, setExplained] = useState(false);
  const [shown, setShown] = useState('');
  const [pasted, setPasted] = useState('');
  const [pending, setPending] = useState<ReadBackup | null>(null);
  const [restoring, setRestoring] = useState(false);
  /** What came of saving stands below its buttons, and what came of restoring below those. */
  const [saved, setSaved] = useState('');
  const [status, setStatus] = useState<ComponentChildren>('');

  const kept = useKeepsakes();

  /** Always as it is stored now: another tab may have changed it since the text was shown. */
  const text = () => {
    const backup = exportBackupText(kept);
    setShown(shown || backup.length <= drawnAtOnce ? backup : '');
    return backup;
  };

  const copy = async () => {
    const records = text();
    const { parts, said } = dropsDownloads()
      ? await withPapers(records, longestCopy)
      : { parts: [records], said: leftOutOfText(records) };
    const backup = parts.join('');
    if (await copyText(backup)) return setSaved(`اتنسخت. الصقيها في مكان تحفظيه فيه (ملاحظات أو رسالة لنفسك).${said}`);
    setShown(backup);
    setSaved(`النسخ مباشر مش شغال هنا. حددي النص اللي تحت وانسخيه بإيدك.${said}`);
  };

  const save = async () => {
    setSaved(preparing);
    const { parts, said } = await withPapers(text());
    const file = new File(parts, `kirot-backup-${localDateKey()}.json`, { type: 'application/json' });
    const outcome = await shareFile(file, `نسخة ${appName}`);
    if (outcome === 'shared') return setSaved(`اتبعتت لقائمة المشاركة.${said}`);
    if (outcome === 'cancelled') return setSaved('الملف ما اتحفظش: قايمة المشاركة اتقفلت. جربي تاني.');
    if (dropsDownloads()) return setSaved('حفظ الملف مش شغال هنا. استخدمي زرار النسخ.');
    saveFile(file, file.name);
    setSaved(`اتحفظ الملف (لو مفيش تحميل ظهر، استخدمي النسخ).${said}${withoutNetwork()}`);
  };

  const check = async (backup: string) => {
    setPending(null);
    try {
      // Every store is known then, and reads its record of the file.
      await import('../start');
    } catch {
      return setStatus('الملف ما اتفحصش، ومفيش حاجة اتغيرت. افتحي التطبيق تاني وجربي.');
    }
    const read = readBackup(backup);
    setPending(read);
    if (!read) {
      // A copy of the adults or the children alone adds them, and replaces nothing.
      const people = await takePeople(backup);
      return setStatus(people ? people.said : 'الملف مش نسخة صحيحة من التطبيق');
    }
    const date = read.date && ` (نسخة بتاريخ ${formatDate(read.date)})`;
    const damaged = read.damaged
      ? ` وفيه ${counted(read.damaged, 'عنصر', 'عناصر')} مش سليم في النسخة ومش هيرجع: اللي مكانه على الجهاز هيفضل زي ما هو.`
      : '';
    const papers = read.papers.length > 0 ? ` وفي النسخة كمان الأوراق المتصورة (${read.papers.length}).` : '';
    const found = `لقيت ${counted(read.entries.size, 'عنصر', 'عناصر')}${date}. اضغطي "استرجعي" عشان تستبدلي بيانات الجهاز بيهم.${papers}${damaged}`;
    const lost = countMissingIn(read.entries);
    const staying = saidOfStaying(countBeside(read.entries));
    setStatus(
      <span>
        {found}
        {lost > 0 && (
          <>
            {' '}
            وعلى الموبايل ده تسجيلات مش في النسخة ({lost})، وهتتمسح.{addInstead}
          </>
        )}
        {staying && (
          <>
            {staying} بتاعة حد تاني؟ ابدأي من <a href="#/safety?at=wipe">مسح بياناتي</a>.
          </>
        )}
      </span>,
    );
  };

  const choose = async (file: File) => {
    if (file.size > backupFileLimit) {
      setPending(null);
      return setStatus('الملف كبير');
    }
    await check(await file.text().catch(() => ''));
  };

  const restore = async () => {
    if (!pending) return;
    const lost = countMissingIn(pending.entries);
    const gone = lost > 0 ? ` وتسجيلات مش في النسخة (${lost}) هتتمسح.` : '';
    const question = `الاسترجاع هيستبدل بيانات الجهاز الحالية بالنسخة دي (${counted(pending.entries.size, 'عنصر', 'عناصر')}).${gone}${saidOfStaying(countBeside(pending.entries))} متأكدة؟`;
    if (!confirm(plainText(question))) return setStatus(<span>اتلغى الاسترجاع.{lost > 0 && addInstead}</span>);
    // Many papers take their time. A second restore meanwhile would forget the records from before.
    setRestoring(true);
    setStatus('بياناتك بترجع دلوقتي. استني شوية.');
    const stopped = await replaceBy(pending);
    if (!stopped) return;
    setStatus(stopped);
    setRestoring(false);
  };

  /** Says what stopped it. */
  const replaceBy = async (backup: ReadBackup): Promise<string | undefined> => {
    const entries = withPeopleOfCards(backup.entries);
    // They replace nothing, so they come first: what did not fit can be weighed before anything has changed.
    if (!(await takePapers(backup.papers)) && !confirm(plainText(withoutPapers))) return 'اتلغى الاسترجاع.';
    let outcome = restoreBackup(entries);
    if (outcome.is === 'no-room-for-both') {
      if (!confirm(plainText(noWayBack))) return 'اتلغى الاسترجاع.';
      outcome = restoreBackup(entries, true);
    }
    if (outcome.is === 'lost') {
      setShown(outcome.before);
      const name = `kirot-backup-before-${localDateKey()}.json`;
      void handOverFile(new File([outcome.before], name, { type: 'application/json' }), name);
      return 'الجهاز ما قبلش النسخة، وبياناتك القديمة ما رجعتش كلها. هي في الملف اللي نزل دلوقتي وفي النص اللي فوق: احفظيها قبل ما تقفلي الصفحة.';
    }
    if (outcome.is !== 'done') {
      return 'الجهاز ما قبلش النسخة كلها، فبياناتك القديمة فضلت زي ما هي. فضي مساحة وجربي تاني.';
    }
    setStatus('اتسترجع. بيتحدث التطبيق...');
    await startAnew(600, backup.stays);
  };

  return (
    <section class="dz-sec" id="backup">
      <h2>نسخة احتياطية في ملف</h2>
      <p class="dz-wp">
        بتجمع كل بياناتك اللي على الجهاز (السجلات والمفكرة والإعدادات) في ملف واحد. احتفظي بيه في مكان آمن، لأن فيه
        بياناتك الشخصية. الرقم السري مش بيتحط في النسخة.
      </p>
      <StaysHere kept={kept} />
      <button type="button" class="dz-chip" aria-expanded={explained} onClick={() => setExplained(!explained)}>
        {explained ? 'اقفلي الشرح' : 'إيه ده؟ اشرحلي'}
      </button>
      {explained && <Explanation />}
      <div class="dz-actions">
        <button type="button" class="dz-btn" disabled={saved === preparing} onClick={save}>
          احفظي كملف
        </button>
        <button type="button" class="dz-btn is-quiet" onClick={copy}>
          انسخي النص
        </button>
        <button
          type="button"
          class="dz-btn is-quiet"
          onClick={() => {
            const records = exportBackupText(kept);
            setShown(records);
            setSaved(leftOutOfText(records));
          }}
        >
          اعرضي النص
        </button>
      </div>
      <p class="dz-status" role="status">
        {saved}
      </p>
      {shown && (
        <textarea
          class="dz-ltr dz-small"
          wrap="off"
          readOnly
          aria-label="نص النسخة"
          value={shown}
          onFocus={(event) => event.currentTarget.select()}
        />
      )}

      <h3 class="dz-sh">استرجاع نسخة</h3>
      <div class="dz-actions">
        <FileButton accept={backupFileTypes} onFile={choose}>
          ملف النسخة
        </FileButton>
      </div>
      <label class="dz-field">
        <span>أو الصقي نص النسخة</span>
        <textarea
          class="dz-ltr"
          wrap="off"
          placeholder="أو الصقي نص النسخة هنا"
          value={pasted}
          onInput={(event) => setPasted(event.currentTarget.value)}
        />
      </label>
      <div class="dz-actions">
        <button type="button" class="dz-btn is-quiet" disabled={!pasted.trim()} onClick={() => check(pasted)}>
          اقرأي النص
        </button>
        <button type="button" class="dz-btn is-quiet" disabled={!pending || restoring} onClick={restore}>
          استرجعي
        </button>
      </div>
      <p class="dz-small">الاسترجاع بيستبدل البيانات اللي على الجهاز بالنسخة.</p>
      <p class="dz-status" role="status">
        {status}
      </p>
    </section>
  );
}
