import { useState } from 'preact/hooks';
import { FileButton } from '../../kit/FileButton';
import type { LabResultEntry } from '../../kit/labResults';
import { DayField, ListField, TextField } from '../../kit/log/fields';
import { RecordList } from '../../kit/log/RecordList';
import { UserText } from '../../kit/UserText';
import { counted } from '../../lib/counted';
import { localDateKey } from '../../lib/dates';
import { formatDate } from '../../lib/dateText';
import { newRecordId } from '../../lib/ids';
import type { Update } from '../../services/stores/store';
import { RoomNote } from '../RoomNote';
import { DocumentViewer } from './DocumentViewer';
import { familyDocCategories, largestDocument, shrinkFamilyDocument } from './documents';
import type { FamilyDocument } from './familyFiles';
import { movePapers } from './movePapers';
import { TakeOutButton } from './TakeOutButton';

const mostAtOnce = 6;
const categories = familyDocCategories.map((text) => [text, text] as const);

interface Typed {
  /** '' for today: a form that stood open since yesterday offers the new day. */
  date: string;
  cat: string;
  title: string;
}
const blank: Typed = { date: '', cat: familyDocCategories[0], title: '' };

/** What is half typed, and papers that found no room, by person. They wait here until the app is closed. */
const typedFor = new Map<string, Typed>();
const unsavedFor = new Map<string, readonly FamilyDocument[]>();

interface FamilyDocumentsProps {
  who: string;
  docs: readonly FamilyDocument[];
  /** Photographed results of the person's own record: they are seen here, and changed there. */
  results: readonly LabResultEntry[];
  update: Update<FamilyDocument[]>;
}

/** Somebody's papers: photographed or picked, kept on the device. */
export function FamilyDocuments({ who, docs, results, update }: FamilyDocumentsProps) {
  const [typed, setTyped] = useState(() => typedFor.get(who) ?? blank);
  const [unsaved, setUnsaved] = useState(() => unsavedFor.get(who) ?? []);
  const [working, setWorking] = useState(false);
  const [status, setStatus] = useState('');
  const [viewed, setViewed] = useState<FamilyDocument>();

  const type = (change: Partial<Typed>) => {
    const next = { ...typed, ...change };
    typedFor.set(who, next);
    setTyped(next);
  };

  /** Keeps what there is room for, one after the other. The last goes in first, so they stand in the order of the pick. */
  const keep = async (papers: readonly FamilyDocument[], said: readonly string[] = []) => {
    const left: FamilyDocument[] = [];
    for (const paper of [...papers].reverse()) {
      if (!update((fresh) => [paper, ...fresh])) left.unshift(paper);
      // Its content makes room for the next one's.
      else await movePapers().catch(() => {});
    }
    const kept = papers.length - left.length;
    unsavedFor.set(who, left);
    setUnsaved(left);
    if (kept > 0) {
      typedFor.delete(who);
      setTyped({ ...blank, cat: papers[0]?.cat ?? blank.cat });
    }
    setStatus(
      [
        ...said,
        kept > 0 && `اتحفظ ${counted(kept, 'ملف', 'ملفات')} على الجهاز.`,
        left.length > 0 &&
          `لسه ما اتحفظش ${counted(left.length, 'ملف', 'ملفات')}: المساحة خلصت. امسحي ملف قديم من اللي تحت، وبعدها احفظي تاني.`,
      ]
        .filter(Boolean)
        .join(' '),
    );
  };

  const addFamilyDocuments = async (files: readonly File[]) => {
    setWorking(true);
    setStatus('');
    const said: string[] = [];
    const papers: FamilyDocument[] = [];
    for (const file of files.slice(0, mostAtOnce)) {
      try {
        const { data, kind } = await shrinkFamilyDocument(file);
        if (data.length > largestDocument) {
          said.push(`الملف «${file.name}» كبير على التخزين على الجهاز. صوّريه بدل ما ترفعيه، أو اقصّريه.`);
          continue;
        }
        const date = typed.date || localDateKey();
        const title = typed.title || file.name;
        papers.push({ id: newRecordId(), date, cat: typed.cat, title, kind, data, size: data.length });
      } catch {
        said.push('مش عارفين نقرا الملف ده. جرّبي صورة أو PDF.');
      }
    }
    if (files.length > mostAtOnce) said.push('بنحفظ ٦ ملفات في المرة. اختاري الباقي تاني.');
    if (papers.length > 0) await keep([...papers, ...unsaved], said);
    else setStatus(said.join(' '));
    setWorking(false);
  };

  const saveAgain = async () => {
    setWorking(true);
    await keep(unsaved);
    setWorking(false);
  };

  return (
    <>
      <p class="dz-wp dz-small">
        صوّري ورقة التحليل أو الأشعة أو الروشتة من الموبايل، أو اختاري PDF من الجهاز. الصورة بتتحفظ على الجهاز بعد ما
        تتصغر، والأصل بيفضل زي ما هو في ملفك.
      </p>
      <RoomNote />
      <div class="dz-card">
        <DayField
          label="تاريخ المستند"
          value={typed.date || localDateKey()}
          min={String(new Date().getFullYear() - 11)}
          onChange={(date) => type({ date })}
        />
        <ListField label="النوع" value={typed.cat} options={categories} onChange={(cat) => type({ cat })} />
        <TextField
          label="اسم المستند (اختياري)"
          placeholder="صورة دم كاملة، أشعة صدر"
          value={typed.title}
          onChange={(title) => type({ title })}
        />
        <p class="dz-status" role="status">
          {status}
        </p>
        <div class="dz-actions">
          {unsaved.length > 0 && (
            <button type="button" class="dz-btn" disabled={working} onClick={() => void saveAgain()}>
              احفظي تاني
            </button>
          )}
          <FileButton
            accept="image/*,application/pdf"
            disabled={working}
            onFiles={(files) => void addFamilyDocuments(files)}
          >
            {working ? 'بيتحفظ…' : 'إضافة صورة أو PDF'}
          </FileButton>
        </div>
      </div>
      <div id="papers">
        <RecordList
          entries={docs}
          update={update}
          empty="مفيش مستندات لسه."
          others={results.map(({ id, name, date, img }) => ({
            id: `result ${id}`,
            name: (
              <>
                تحاليل — <UserText>{name}</UserText>
              </>
            ),
            note: (
              <>
                {formatDate(date)} <span class="dz-sentence">من الملف الصحي الكامل</span>
                <button
                  type="button"
                  class="dz-do"
                  onClick={() => setViewed({ id, date, cat: 'تحاليل', title: name, kind: 'image', data: img, size: 0 })}
                >
                  عرض
                </button>
              </>
            ),
          }))}
          row={({ cat, title, date, size }) => ({
            name: (
              <>
                {cat} — <UserText>{title}</UserText>
              </>
            ),
            note: (
              <>
                {formatDate(date)}
                <span class="dz-unseen"> · </span>
                <br />
                {Math.round(size / 1024)} كيلوبايت
              </>
            ),
          })}
          actions={(paper, words) => (
            <>
              <button type="button" class="dz-do" aria-describedby={words} onClick={() => setViewed(paper)}>
                عرض
              </button>
              <TakeOutButton who={who} paper={paper} look="dz-do" />
            </>
          )}
        />
      </div>
      {viewed && <DocumentViewer who={who} paper={viewed} onClose={() => setViewed(undefined)} />}
    </>
  );
}
