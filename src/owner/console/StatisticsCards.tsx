import { useEffect, useState } from 'preact/hooks';
import { PageLink } from '../../kit/links';
import { UserText } from '../../kit/UserText';
import { counted } from '../../lib/counted';
import { formatDate } from '../../lib/dateText';
import { DonutChart } from './DonutChart';
import { useDesk } from './desk';
import { dueForReview, readingTime, reviewIntervalDays, sectionCounts, topBy, weakestPages } from './figures';
import { ActButton, OwnerListCard } from './OwnerListCard';

const genders = [
  ['m', 'ذكر'],
  ['f', 'أنثى'],
  ['مش مسجل', 'مش مسجل'],
] as const;
const ageBands = ['أقل من ١٨', '١٨–٢٩', '٣٠–٤٤', '٤٥–٥٩', '٦٠ فأكثر', 'غير معروف'];

export function RegistrationCharts() {
  const { genderCounts, ageBands: bands } = useDesk().dashboard;
  return (
    <section class="dz-sec ow-donuts" id="people">
      <DonutChart
        title="النوع (من التسجيل)"
        parts={genders.map(([gender, label]) => ({ label, n: genderCounts.find(({ g }) => g === gender)?.c ?? 0 }))}
      />
      <DonutChart
        title="فئات السن (من التسجيل)"
        parts={ageBands.map((label) => ({ label, n: bands.find(({ band }) => band === label)?.c ?? 0 }))}
      />
    </section>
  );
}

/** A page by its title, which opens it. */
function PageOf({ route }: { route: string }) {
  const { labelOf } = useDesk();
  return <PageLink to={route}>{labelOf(route) ?? <bdi dir="ltr">{route}</bdi>}</PageLink>;
}

export function SectionsCards() {
  const sections = sectionCounts(useDesk().dashboard.hits);
  return (
    <>
      <OwnerListCard
        id="figures"
        title="أكتر الأقسام فتحًا"
        note="مجمعة حسب القسم الكبير — أرقام مجهولة بس."
        entries={topBy('n', sections)}
        empty="لسه مفيش أرقام — بتتجمع أول ما الناس تفتح الصفحات."
        keyOf={({ section }) => section}
        row={({ section, n }) => (
          <>
            <span>{section}</span> <b>{counted(n, 'فتحة', 'فتحات')}</b>
          </>
        )}
      />
      <OwnerListCard
        title="أكتر الأقسام وقتًا"
        note="مجموع وقت البقاء في كل قسم — يعني الناس مهتمة بإيه فعلًا."
        entries={topBy('sec', sections)}
        empty="لسه مفيش أرقام وقت."
        keyOf={({ section }) => section}
        row={({ section, sec }) => (
          <>
            <span>{section}</span> <b>{readingTime(sec)}</b>
          </>
        )}
      />
    </>
  );
}

export function PagesCard() {
  return (
    <OwnerListCard
      title="أكتر الصفحات فتحًا"
      note="عدّاد مجهول: رقم لكل صفحة بس، من غير أي بيانات عن الناس."
      entries={useDesk().dashboard.hits}
      empty="لسه مفيش أرقام — بتتجمع أول ما الناس تفتح الصفحات."
      keyOf={({ page }) => page}
      row={({ page, n, sec }) => (
        <>
          <PageOf route={page} />
          {/* A dot between the numbers would be read as a zero. */}
          <span>
            <b>{counted(n, 'فتحة', 'فتحات')}</b>
            {sec > 0 && `، ${Math.round(sec / 60)} د`}
          </span>
        </>
      )}
    />
  );
}

interface SearchesCardProps {
  id?: string;
  title: string;
  note: string;
  entries: readonly { q: string; c: number }[];
  empty: string;
  remove: 'delnoresult' | 'delsearch';
}

const SearchesCard = ({ remove, ...card }: SearchesCardProps) => (
  <OwnerListCard
    {...card}
    keyOf={({ q }) => q}
    row={({ q, c }) => (
      <>
        <span>
          <UserText>{q}</UserText> <small>({counted(c, 'مرة', 'مرات')})</small>
        </span>
        <ActButton name={remove} fields={{ q }}>
          مسح
        </ActButton>
      </>
    )}
  />
);

export function SearchCards() {
  const { noresults, searchTop } = useDesk().dashboard;
  return (
    <>
      <SearchesCard
        id="searches"
        title="بحث ملقاش نتيجة (محتوى ناقص)"
        note="الكلمات اللي الناس دوّرت عليها ومفيش صفحة ليها — دي أولويات المحتوى الجديد."
        entries={noresults}
        empty="مفيش كلمات لسه."
        remove="delnoresult"
      />
      <SearchesCard
        title="أكتر ما بحث عنه الناس (بحث ناجح)"
        note="الكلمات اللي الناس دوّرت عليها ولقت نتايج — يعني المحتوى ده مطلوب. أرقام مجهولة بس."
        entries={searchTop}
        empty="لسه مفيش عمليات بحث ناجحة متسجلة."
        remove="delsearch"
      />
    </>
  );
}

export function WeakestPagesCard() {
  return (
    <OwnerListCard
      title={'تقييم "كان مفيد؟" — أضعف الصفحات'}
      note={'الصفحات اللي نسبة "لا" فيها أعلى — محتاجة تحسين. تصويت مجهول، مرة واحدة لكل صفحة في الجلسة.'}
      entries={weakestPages(useDesk().dashboard.useful)}
      empty={'لسه مفيش تصويت — بيظهر أول ما الناس تستخدم زرار "كان مفيد؟" في آخر الصفحات.'}
      keyOf={({ page }) => page}
      row={({ page, y, n, ratio }) => (
        <>
          <PageOf route={page} />
          <b class={ratio >= 0.5 ? 'ow-weak' : undefined}>
            نعم {y}، لا {n}
          </b>
        </>
      )}
    />
  );
}

type MedicalPage = { route: string; name: string };

export function ReviewCard() {
  const { reviews } = useDesk().dashboard;
  const [pages, setPages] = useState<readonly MedicalPage[]>([]);
  useEffect(() => {
    import('./reviewPages.built').then(
      (pages) => setPages(pages.default),
      () => {},
    );
  }, []);
  const due = dueForReview(pages, reviews, Date.now());
  const shown = due.slice(0, 30);
  return (
    <OwnerListCard
      id="reviews"
      title="مراجعة الصفحات الطبية"
      note={`تنبيه بالصفحات اللي عدّى عليها أكتر من ${reviewIntervalDays} يوم من غير مراجعة (أو ماتراجعتش خالص). دوس لما تراجع الصفحة عشان يتسجل تاريخ النهارده.`}
      entries={shown}
      keyOf={({ route }) => route}
      row={({ route, name }) => (
        <>
          <span>
            <PageLink to={route}>{name}</PageLink>{' '}
            <small>({reviews[route] ? `آخر مراجعة ${formatDate(reviews[route])}` : 'ماتراجعتش'})</small>
          </span>
          <ActButton name="setreview" fields={{ page: route }}>
            اتراجعت
          </ActButton>
        </>
      )}
      end={
        due.length > shown.length && (
          <p class="dz-small">... ولسه {counted(due.length - shown.length, 'صفحة', 'صفحات')} محتاجة مراجعة.</p>
        )
      }
    >
      <p class="dz-wp">
        اتراجعت في المدة: <b>{pages.length - due.length}</b> — محتاجة مراجعة: <b>{due.length}</b> من {pages.length}
      </p>
    </OwnerListCard>
  );
}

export function CitiesCard() {
  return (
    <OwnerListCard
      title="المستخدمين حسب المدينة"
      note="أرقام مجمعة من نماذج التسجيل — من غير أسماء."
      entries={useDesk().dashboard.cityCounts}
      empty="لسه مفيش تسجيلات."
      keyOf={({ city }) => city}
      row={({ city, c }) => (
        <>
          <UserText>{city}</UserText> <b>{c}</b>
        </>
      )}
    />
  );
}
