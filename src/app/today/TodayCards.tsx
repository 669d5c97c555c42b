import type { ComponentType } from 'preact';
import { ChildHelplineButton } from '../../kit/ChildHelplineButton';
import { later } from '../../kit/later';
import { LinkRow, PageChips } from '../../kit/links';
import { recentLogs, usedLogs } from '../../kit/log/usedLogs';
import { personalSmallTextStyle } from '../../kit/personal';
import { Safe } from '../../kit/Safe';
import { counted, spanOf } from '../../lib/counted';
import { TipOfTheDayCard } from '../../owner/extra/TipOfTheDayCard';
import { ASK_CARD } from '../../owner/questions/AskCard';
import { pageExists } from '../../services/route';
import { useStore } from '../../services/stores/store';
import { useEveryMinute } from '../../services/useEveryMinute';
import { fastingCupsToday } from '../../worship/fasting/followUp';
import { entriesOfToday, moodDiary } from '../../worship/notebooks/moodDiary';
import { hoursMinutesText, type SleepLogEntry, sleepDurationMinutes, sleepLog } from '../../worship/notebooks/sleepLog';
import { nextPrayer, nextPrayerText } from '../../worship/prayer/moments';
import { PrayerPrompt, usePlaceQuestion } from '../../worship/prayer/PrayerPrompt';
import { prayerStore } from '../../worship/prayerSettings';
import { Sections } from '../home/Sections';
import { readWaterDay, waterStore } from '../home/water';
import { DamagedRecordsNotice } from '../safety/DamagedRecordsNotice';
import { InstallBanner } from '../shell/InstallBanner';
import { dayText, InfoLine, Invitation } from './InfoLine';
import { LastReadingCard } from './LastReadingCard';
import { QuestionOfTheDayCard } from './QuestionOfTheDayCard';
import pictures from './today.pictures.json';

/** One question at a time. Until this one comes, the browser makes its own offer. */
const OfferToInstall = () => (usePlaceQuestion() ? null : <InstallBanner />);

function NextPrayerLine() {
  const [settings] = useStore(prayerStore);
  const next = nextPrayer(settings);
  const isAsked = usePlaceQuestion();
  if (!next && isAsked) return null;
  if (!next) return <Invitation before="اختاري مدينتك من" to="/prayer" page="مواعيد الصلاة" />;
  return (
    <InfoLine label="الصلاة الجاية:" to="/prayer">
      {nextPrayerText(next)}
    </InfoLine>
  );
}

const parentingGuide = '/parenting-police';

function ChildHelplineCard() {
  const hasGuide = pageExists(parentingGuide);
  return (
    <section class="dz-card is-gold">
      <h2 class="dz-nl">شرطة الأطفال</h2>
      <p class="dz-wp">{`${hasGuide ? 'إرشادات التعامل مع الطفل اللي بيعند، و' : ''}زرار حقيقي لخط نجدة الطفل.`}</p>
      <div class="dz-actions">
        <ChildHelplineButton />
        {hasGuide && (
          <a class="dz-btn is-quiet" href={`#${parentingGuide}`}>
            شوفي إزاي تتصرفي
          </a>
        )}
      </div>
    </section>
  );
}

const DailyCheckinCard = later(async () => (await import('../../family/checkin/DailyCheckinCard')).DailyCheckinCard);

function HouseholdPages() {
  return (
    <>
      <LinkRow
        to="/ten"
        name="أدوات البيت"
        line="لانش بوكس · قصص بصوتك · حفظ قرآن · مهام البيت · تقويم العيلة · دولاب الدوا · مناوبة رعاية · مصاريف · ألعاب تعليمية · أنشطة من غير شاشة"
        picture={pictures['/ten']}
      />
      <Safe>
        <DailyCheckinCard />
      </Safe>
      <LinkRow
        to="/safety?at=backup"
        name="نسخة احتياطية"
        line="احفظي كل بياناتك وملفات صحة الطفل والتطعيمات في ملف واحد، وارجّعيها في أي وقت. من غير نت."
        picture={pictures['/safety']}
      />
      <LinkRow
        to="/report"
        name="تقرير قبل ما تروح للدكتور"
        line="ملخص الضغط والسكر والوزن والأدوية في صفحة واحدة، تبعتيها للدكتور أو تطبعيها."
        picture={pictures['/report']}
      />
      <Safe>
        <ASK_CARD />
      </Safe>
    </>
  );
}

/** The page begins with the medicines and the last reading, which lead to theirs. */
const namedAbove = ['/meds', '/log'];

/** Where somebody noted something in these days. Below a long guide, its notes are the part «log». */
function RecentLogs() {
  useStore(usedLogs);
  const logs = recentLogs().filter(({ path }) => !namedAbove.includes(path));
  return <PageChips pages={logs.map(({ path, name }) => [`${path}?at=log`, name])} />;
}

const notedNothing = 'لسه مسجلتيش';

/** The glasses are counted in the guide, or on the page of whoever fasts: two counts of the same water. */
function WaterLine() {
  useStore(waterStore);
  const { n, goal } = readWaterDay();
  const cups = fastingCupsToday();
  if (cups > n) {
    return (
      <InfoLine label="الميه النهارده:" to="/fasting">
        {`${counted(cups, 'كوب', 'أكواب')} (من متابعة الصيام)`}
      </InfoLine>
    );
  }
  return (
    <InfoLine label="الميه النهارده:" to="/home?at=water">
      {n > 0 ? `${n} من ${spanOf(goal, 'كوباية', 'أكواب')}` : notedNothing}
    </InfoLine>
  );
}

const lengthOf = (night: SleepLogEntry) => hoursMinutesText(sleepDurationMinutes(night)).replaceAll(' ', '\u00a0');

/** The night that was noted last. */
function SleepLine() {
  const [[night]] = useStore(sleepLog);
  return (
    <InfoLine label="آخر نوم:" to="/sleep">
      {night ? `${dayText(night.d)}، ${lengthOf(night)}` : notedNothing}
    </InfoLine>
  );
}

function DiaryLine() {
  const [diary] = useStore(moodDiary);
  const count = entriesOfToday(diary);
  return (
    <InfoLine label="المفكرة النهارده:" to="/diary">
      {count > 0 ? counted(count, 'تسجيل', 'تسجيلات') : notedNothing}
    </InfoLine>
  );
}

const shortcuts = [
  ['/log', 'سجل القراءات'],
  ['/fasting', 'الصيام'],
  ['/diary', 'مفكرة الأعراض والمزاج'],
  ['/sleep', 'سجل النوم'],
  ['/prayer', 'مواعيد الصلاة'],
  ['/vaccines', 'التطعيمات'],
  ['/emergency-numbers', 'أرقام الطوارئ'],
] as const;

function Shortcuts() {
  return (
    <nav class="dz-sec" aria-label="اختصارات">
      {shortcuts.map(([to, name]) => (
        <LinkRow key={to} to={to} name={name} picture={pictures[to]} />
      ))}
    </nav>
  );
}

/** From top to bottom. A subject that joins the page is one more line here. */
const cards: readonly ComponentType[] = [
  LastReadingCard,
  RecentLogs,
  DamagedRecordsNotice,
  PrayerPrompt,
  OfferToInstall,
  TipOfTheDayCard,
  QuestionOfTheDayCard,
  NextPrayerLine,
  ChildHelplineCard,
  HouseholdPages,
  WaterLine,
  SleepLine,
  DiaryLine,
  Shortcuts,
];

export function TodayCards() {
  // The first page of the app stands open overnight, and most of its lines speak of today.
  useEveryMinute();
  return (
    <>
      <Sections of={cards} />
      <p class={personalSmallTextStyle}>
        كل الأرقام هنا من اللي سجلتيه أنتي على جهازك. اسألي الدكتور أو الصيدلي في أي قرار صحي.
      </p>
    </>
  );
}
