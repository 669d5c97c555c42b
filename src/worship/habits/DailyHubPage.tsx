import { Callout, SectionCard, SourceLine } from '../../kit/blocks';
import { deviceOnlyDataNote } from '../../kit/deviceOnly';
import { GuidePageFrame, GuideSourcesLine } from '../../kit/guide/GuideFrame';
import { LinkRow, PageChips } from '../../kit/links';
import { shortName } from '../../lib/appInfo';
import { counted } from '../../lib/counted';
import { localDateKey } from '../../lib/dates';
import { useEveryMinute } from '../../services/useEveryMinute';
import {
  type DailyHabitDay,
  type DailyHabitRecord,
  habitStreak,
  habitWeekdayNames,
  isActiveHabitDay,
  useDailyRecord,
  weekDayKeys,
} from './dailyRecord';
import dailyHubArt from './habits.pictures.json';
import { HabitCheckMark, WeekStrip } from './WeekStrip';
import '../../kit/log/log.css';

interface HabitRow {
  to: string;
  art: keyof typeof dailyHubArt;
  name: string;
  line: (today: DailyHabitDay) => string;
  done: (today: DailyHabitDay) => boolean;
}

const adhkarLine = (done: unknown) => (done ? 'خلصتيها النهاردة' : 'لسه النهاردة');

const habitRows: readonly HabitRow[] = [
  {
    to: '/adhkar-sabah',
    art: 'beads',
    name: 'أذكار الصباح',
    line: ({ wm }) => adhkarLine(wm),
    done: ({ wm }) => Boolean(wm),
  },
  {
    to: '/adhkar-masa',
    art: 'beads',
    name: 'أذكار المساء',
    line: ({ we }) => adhkarLine(we),
    done: ({ we }) => Boolean(we),
  },
  {
    to: '/wird',
    art: 'book',
    name: 'وِرد القرآن بالليل',
    line: ({ wq }) => (wq ? 'قريت وِرد النهاردة' : 'بعد العشا: صفحة في اليوم'),
    done: ({ wq }) => Boolean(wq),
  },
  {
    to: '/gratitude',
    art: 'heart',
    name: 'دفتر الحمد',
    line: ({ g = [] }) => `${g.length} من ٣ حاجات النهاردة`,
    done: ({ g = [] }) => g.length > 0,
  },
  {
    to: '/calm',
    art: 'wave',
    name: 'تهدئة ٣ دقايق',
    line: () => 'تنفس بطيء وتركيز على اللي حواليكي',
    done: ({ calm }) => Boolean(calm),
  },
  {
    to: '/call-circle',
    art: 'call',
    name: 'كلّم حد',
    line: () => 'صلة رحم أو صاحب، مرة في الأسبوع',
    done: ({ call = [] }) => call.length > 0,
  },
  {
    to: '/evening',
    art: 'moon',
    name: 'روتين المساء',
    line: () => 'قايمتك اللي انتي مظبطاها',
    done: ({ ev = [] }) => ev.length > 0,
  },
];

const morePages = [
  ['/prayer', 'مواعيد الصلاة'],
  ['/quran', 'القرآن الكريم'],
  ['/diary', 'مفكرة المزاج'],
  ['/sleep', 'سجل النوم'],
  ['/travel-health', 'مسافر بصحة'],
  ['/desk-break', 'راحة شغل المكتب'],
  ['/weight-trend', 'وزني بهدوء'],
  ['/today', 'اليوم: الصلاة الجاية والنوم واليوميات'],
  ['/friday', `جمعة ${shortName}: مراجعة الأسبوع`],
  ['/challenge', 'تحدي ٧ أيام'],
  ['/week-challenge', 'تحدي الأسبوع'],
  ['/minute', `دقيقة ${shortName}`],
  ['/for-me', 'اللي يخصك'],
  ['/before-doctor', 'قبل ما تروح للدكتور'],
  ['/week-card', 'كارت أسبوعي'],
  ['/calm-plan', 'خطة هدوئي'],
  ['/activity', 'النشاط البدني'],
] as const;

function weekOf({ days }: DailyHabitRecord) {
  const now = localDateKey();
  return weekDayKeys().map((day, at) => {
    const name = habitWeekdayNames[at] ?? '';
    const done = isActiveHabitDay(days[day]);
    const later = day > now;
    return { name, label: `${name} ${done ? 'تم' : later ? 'لسه' : 'فاضي'}`, done, today: day === now, later };
  });
}

function Streak({ days }: { days: number }) {
  if (days === 0) return <p class="dz-fig">ابدأي النهاردة</p>;
  return (
    <p class="dz-fig">
      <b>{counted(days, 'يوم', 'أيام')}</b>
      {days > 1 && ' ورا بعض'}
    </p>
  );
}

/** One screen for the small habits of a day. */
export function DailyHubPage() {
  useEveryMinute();
  const [record, today] = useDailyRecord();
  return (
    <GuidePageFrame
      title="يومي"
      intro="شاشة واحدة لعادات راحتك اليومية. عادة صغيرة كل يوم أحسن من مجهود كبير ومرة. مفيش حساب ولا ضغط لو يوم فاتك."
    >
      <section class="dz-sec is-lit">
        <Streak days={habitStreak(record)} />
        <WeekStrip days={weekOf(record)} />
        <SourceLine>اليوم بيتحسب لو عملتي أي حاجة من اللي تحت. لو فاتك يوم العدّاد بيبدأ من جديد وكمّلي عادي.</SourceLine>
      </section>
      {habitRows.map(({ to, art, name, line, done }) => (
        <LinkRow
          key={to}
          to={to}
          name={name}
          line={
            <>
              {line(today)}
              {done(today) && <span class="dz-unseen"> (تم)</span>}
            </>
          }
          picture={dailyHubArt[art]}
          end={<HabitCheckMark on={done(today)} />}
        />
      ))}
      <SectionCard title="كمان">
        <PageChips pages={morePages} />
      </SectionCard>
      <Callout title="ليه شاشة واحدة وعدّاد واحد؟">
        في تجربة على تطبيق للصحة النفسية معمول زي لعبة صغيرة (eQuoo)، الناس اللي استخدمته كملت أكتر من غيرها، وقدرتها
        على تحمل الضغط زادت عن اللي كانوا مستنيين دورهم. التجربة كانت على تطبيق تاني، فالفكرة هنا محاولة، مش وعد.
      </Callout>
      <SourceLine>{deviceOnlyDataNote}</SourceLine>
      <GuideSourcesLine
        items={[
          ['https://pmc.ncbi.nlm.nih.gov/articles/PMC7467300/', 'تجربة eQuoo على التلعيب والانسحاب (PMC7467300)'],
        ]}
      />
    </GuidePageFrame>
  );
}
