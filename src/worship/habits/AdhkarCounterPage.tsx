import { useEffect } from 'preact/hooks';
import { SourceLine } from '../../kit/blocks';
import { GuidePageFrame } from '../../kit/guide/GuideFrame';
import { PageChips, PageLink } from '../../kit/links';
import { useEveryMinute } from '../../services/useEveryMinute';
import { QuranTextSource } from '../quran/QuranTextSource';
import { basmala } from '../quran/verses';
import { type AdhkarItem, adhkarBothTimes, adhkarEveningExtra, adhkarMorningExtra, surahText } from './adhkar';
import { useAdhkarCounts } from './adhkarCounts';
import { updateTodayHabits, useDailyRecord } from './dailyRecord';
import '../../kit/guide/guide.css';
import '../quran/quran.css';
import './habits.css';

const times = {
  m: {
    title: 'أذكار الصباح',
    name: 'الصباح',
    mark: 'wm',
    items: [...adhkarBothTimes, adhkarMorningExtra],
    when: 'وقت أذكار الصباح من تلت الليل الأخير أو نص الليل لحد ما الشمس تعدي نص السما. أحسن وقت من بعد صلاة الفجر لحد الشروق، وينفع بعد الشروق.',
    other: ['/adhkar-masa', 'أذكار المساء'],
  },
  e: {
    title: 'أذكار المساء',
    name: 'المساء',
    mark: 'we',
    items: [...adhkarBothTimes, adhkarEveningExtra],
    when: 'وقت أذكار المساء من بعد ما الشمس تعدي نص السما لحد الصبح. أحسن وقت من بعد صلاة العصر لحد الغروب، وينفع بعد الغروب.',
    other: ['/adhkar-sabah', 'أذكار الصباح'],
  },
} as const;

interface CounterProps {
  item: AdhkarItem;
  count: number;
  /** The first one that is not finished. */
  next: boolean;
  onCount: () => void;
}

/** The whole card takes the tap. It keeps its height when it is done, so that no tap lands on the card below. */
function Counter({ item: { text, surah, n, source }, count, next, onCount }: CounterProps) {
  const done = count >= n;
  return (
    <section class={`dz-card dz-tap${done ? ' is-acc' : next ? ' is-lit' : ''}`}>
      {surah && (
        <p class="dz-verse is-basmala" lang="ar" data-user>
          {basmala}
        </p>
      )}
      <p class="dz-verse" lang="ar" data-user>
        {text ?? (surah && surahText(surah.number))}
      </p>
      {surah && <b>{surah.title}</b>}
      <button type="button" aria-disabled={done} onClick={() => done || onCount()}>
        <span class="dz-unseen">{`عدّ ${surah?.title ?? 'الذكر'}، ${count} من ${n}`}</span>
        <svg class="dz-ring" viewBox="0 0 100 100" aria-hidden="true">
          <circle cx="50" cy="50" r="46" />
          <circle
            cx="50"
            cy="50"
            r="46"
            pathLength="100"
            stroke-dasharray="100 200"
            stroke-dashoffset={100 - (count / n) * 100}
          />
        </svg>
        {done ? (
          <b aria-hidden="true">تمّ</b>
        ) : (
          <span aria-hidden="true">
            <b>{count}</b> / {n}
            <br />
            اضغطي
          </span>
        )}
      </button>
      <SourceLine>المصدر: {source}</SourceLine>
    </section>
  );
}

/** Counters for the adhkar of the morning ('m') or of the evening ('e'). */
export function AdhkarCounterPage({ mode }: { mode: keyof typeof times }) {
  const { title, name, mark, items, when, other } = times[mode];
  useEveryMinute();
  const [{ days }] = useDailyRecord();
  const { day, counts, count } = useAdhkarCounts(mode);
  const isDone = days[day]?.[mark] === 1;
  const finish = () => updateTodayHabits((habits) => ({ ...habits, [mark]: 1 }), day);
  const countOf = ({ id }: AdhkarItem) => counts[mode + id] ?? 0;
  const next = items.find((item) => countOf(item) < item.n);

  const isMissing = !next && !isDone;
  // biome-ignore lint/correctness/useExhaustiveDependencies: once, when the last one is said
  useEffect(() => {
    if (isMissing) finish();
  }, [isMissing, mark]);

  const tap = (item: AdhkarItem) => {
    // Felt in the hand: whoever counts need not look.
    if (count(mode + item.id, item.n) === item.n) navigator.vibrate?.(60);
  };

  return (
    <GuidePageFrame
      title={title}
      intro={`${title} لوحدها. عدّاد بسيط بالنص من المصادر المكتوبة تحت. اضغطي على الذكر كل مرة تقوليه. وِرد القرآن اليومي صفحة منفصلة.`}
    >
      {/* Folded: whoever comes every day comes to count. */}
      <details class="dz-fold">
        <summary>الوقت (من فتوى دار الإفتاء المصرية)</summary>
        <p class="dz-wp">
          {when} الأجر كامل في الحالتين حسب الفتوى. مواقيت الصلاة في <PageLink to="/prayer">صفحة الصلاة</PageLink>.
        </p>
      </details>
      {items.map((item) => (
        <Counter key={item.id} item={item} count={countOf(item)} next={item === next} onCount={() => tap(item)} />
      ))}
      <div class="dz-actions">
        <button type="button" class="dz-btn is-quiet" onClick={finish}>
          خلصتي الأذكار ({name})
        </button>
      </div>
      <p class="dz-status is-ok" role="status" hidden={!isDone}>
        {isDone && 'خلصتيها النهاردة'}
      </p>
      <PageChips pages={[other, ['/wird', 'وِرد القرآن']]} />
      <SourceLine>
        <QuranTextSource /> عدد المرات هو اللي ذكرته المصادر. مفيش وعود أو أجور بنزودها من عندنا. العدّاد على جهازك بس.
      </SourceLine>
    </GuidePageFrame>
  );
}
