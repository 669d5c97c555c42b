import { useState } from 'preact/hooks';
import { ChoiceRow } from '../../kit/fields';
import { PrintButton } from '../../kit/log/PrintButton';
import { SentText } from '../../kit/log/SentText';
import { usePrintSheet } from '../../kit/log/usePrintSheet';
import { PageTitle } from '../../kit/PageTitle';
import { toArabicDigits } from '../../lib/digits';
import { whatsappUrl } from '../../lib/whatsapp';
import { copyText } from '../../services/phone/files';
import { useStore } from '../../services/stores/store';
import { plainText } from '../../services/text/textPipeline';
import { moodDiary, sharedEntries } from '../../worship/notebooks/moodDiary';
import { adultProfiles } from '../adults';
import { childRecords } from '../children';
import { medicinesOfHousehold } from '../medicines/medicineList';
import { InPersonFiles } from '../people/InPersonFiles';
import { readingsOfHousehold } from '../readings/lastReadings';
import { pregnancyAtHome } from '../readings/pregnancyAtHome';
import { useHouseholdRecords } from '../useHouseholdRecords';
import { doctorReportText, ofHousehold, type ReportSource } from './doctorReport';
import { ReportCards } from './ReportCards';

const aboutReport = [
  [
    'الصفحة دي بتعمل إيه؟',
    'بتجمع اللي سجلتيه في التطبيق في الفترة اللي تختاريها — ضغط، سكر، وزن، أدوية، وملاحظات — في صفحة واحدة تورّيها للدكتور أو تبعتيها له.',
  ],
  [
    'الأرقام دي مش تشخيص',
    'التطبيق بيحسب المتوسط والأعلى وبيقولك لو في قرايات فوق الحد المعروف. مبيقولش إيه المرض ومبيوصفش دوا. القرار للدكتور.',
  ],
  ['لو الأرقام فاضية', 'يعني مسجلتيش قرايات في الفترة دي. سجلي من صفحات الضغط والسكر والوزن، والتقرير هيتجمع لوحده.'],
] as const;

const title = 'تقرير قبل ما تروح للدكتور';
const intro =
  'ملخص بالأرقام من اللي سجلتيه انتي في التطبيق، تاخديه معاكي للدكتور أو تبعتيه على واتساب. مش تشخيص ولا تقرير طبي.';

/** What the household noted lately, on one page for the doctor. */
export function REPORT() {
  useHouseholdRecords();
  const [diary] = useStore(moodDiary);
  const { adults } = adultProfiles.load();
  const { children } = childRecords.load();
  const [days, setDays] = useState<30 | 90>(30);
  const [now, setNow] = useState(Date.now);
  const [status, setStatus] = useState('');
  const [showsText, setShowsText] = useState(false);
  const [explains, setExplains] = useState(false);

  const isShared = adults.length + children.length > 1;
  const source: ReportSource = {
    readings: readingsOfHousehold(),
    medicines: medicinesOfHousehold(),
    diary: sharedEntries(diary),
    days,
    now: Math.max(now, Date.now()),
    isShared,
  };
  const house = {
    pregnancy: pregnancyAtHome(),
    // Where nobody has a record yet, there may be some.
    children: children.length > 0 || adults.length === 0,
  };
  const text = plainText(doctorReportText(source));
  const inShell = Boolean(window.KirotNative);

  const household = isShared && (
    <p class="dz-wp">
      <b>{`${ofHousehold} قولي للدكتور كل حاجة بتاعة مين.`}</b>
    </p>
  );
  const cards = <ReportCards source={source} house={house} />;
  const print = usePrintSheet(() => (
    <div class="dz-sheet">
      <h1>{title}</h1>
      <p class="dz-small">{intro}</p>
      <p>
        <b>آخر {toArabicDigits(days)} يوم</b>
      </p>
      {household}
      {cards}
    </div>
  ));

  const copy = async () => {
    const copied = await copyText(text);
    // The message speaks of a text to select.
    if (!copied) setShowsText(true);
    setStatus(copied ? 'اتنسخ. الصقيه في رسالة أو ملاحظة.' : 'النسخ مش شغال هنا. حددي النص تحت وانسخيه.');
  };

  return (
    <>
      <PageTitle>{title}</PageTitle>
      <p class="dz-wp dz-small">{intro}</p>
      <ChoiceRow
        label="المدة"
        value={String(days)}
        options={[
          ['30', 'آخر ٣٠ يوم'],
          ['90', 'آخر ٩٠ يوم'],
        ]}
        onChange={(next) => setDays(next === '90' ? 90 : 30)}
      />
      {household}
      {household && <InPersonFiles part="visit">ملف كل فرد فيه «ملخص للدكتور» بتاعه لوحده:</InPersonFiles>}
      {cards}
      <div class="dz-actions">
        <a class="dz-btn" href={whatsappUrl(text)} target="_blank" rel="noopener noreferrer">
          ابعتي على واتساب
        </a>
        <button type="button" class="dz-btn is-quiet" onClick={copy}>
          انسخي النص
        </button>
        {inShell && (
          <button type="button" class="dz-btn is-quiet" onClick={() => setShowsText(!showsText)}>
            {showsText ? 'اقفلي النص' : 'اعرضي النص'}
          </button>
        )}
        <PrintButton onClick={print}>اطبعي</PrintButton>
        <button type="button" class="dz-btn is-quiet" onClick={() => setNow(Date.now())}>
          تحديث
        </button>
        <button type="button" class="dz-btn is-quiet" aria-expanded={explains} onClick={() => setExplains(!explains)}>
          {explains ? 'اقفلي الشرح' : 'إيه ده؟'}
        </button>
      </div>
      <p role="status">{status}</p>
      {showsText && (
        <section class="dz-sec">
          <h2>النص اللي هتبعتيه</h2>
          <SentText>{text}</SentText>
        </section>
      )}
      {explains && (
        <section class="dz-sec">
          {aboutReport.map(([heading, words]) => (
            <p key={heading} class="dz-wp">
              <b>{heading}</b>
              <br />
              {words}
            </p>
          ))}
        </section>
      )}
    </>
  );
}
