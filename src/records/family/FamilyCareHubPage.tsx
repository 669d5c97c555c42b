import { LinkRow, PageLink } from '../../kit/links';
import { UnreadableNote } from '../../kit/log/UnreadableNote';
import { PageTitle } from '../../kit/PageTitle';
import { UserText } from '../../kit/UserText';
import { monthsOf, yearsOf } from '../../lib/counted';
import { navigate, pageExists } from '../../services/route';
import type { AdultProfile } from '../adultRecord';
import { adultProfiles, useAdultProfiles } from '../adults';
import { ageInMonths, type ChildRecord, isDoseGiven } from '../childRecord';
import { childRecords, useChildRecords } from '../children';
import { addAdult, askForChild } from '../people/newPeople';
import { RecordsSettingsSection } from '../people/RecordsSettingsSection';
import { careCards, careChips, careQuickLinks } from './careLinks';
import { PersonRow } from './PersonRow';

const kindLabels: Partial<Record<string, string>> = { man: 'رجل', woman: 'امرأة' };
const smoking: Partial<Record<string, string>> = { yes: 'مدخن/ة', no: 'مش مدخن/ة' };

/** Months until the second birthday, then years; '' where nobody knows. */
export function ageTextFromBirth(birth: string, today?: Date): string {
  const months = ageInMonths(birth, today);
  if (months === null) return '';
  return months < 24 ? monthsOf(months) : yearsOf(Math.floor(months / 12));
}

function AdultRow({ adult, onOpen }: { adult: AdultProfile; onOpen: () => void }) {
  const kind = kindLabels[adult.kind] ?? 'فتاة / مراهقة';
  const illnesses = adult.chronic.map(({ disease }) => disease).filter(Boolean);
  return (
    <PersonRow name={adult.name} nameless={kind} onOpen={onOpen}>
      ({kind}
      {adult.age && `، ${yearsOf(adult.age)}`})
      <br />
      {smoking[adult.smoker] ?? 'التدخين: مش متسجل'}
      <span class="dz-unseen"> · </span>
      <br />
      {illnesses.length > 0 ? (
        <>
          أمراض مزمنة: <UserText>{illnesses.join('، ')}</UserText>
        </>
      ) : (
        'مفيش أمراض مزمنة متسجلة'
      )}
    </PersonRow>
  );
}

function ChildRow({ child, onOpen }: { child: ChildRecord; onOpen: () => void }) {
  const age = ageTextFromBirth(child.birth);
  const doses = Object.keys(child.vac).filter((dose) => isDoseGiven(child, Number(dose))).length;
  return (
    <PersonRow name={child.name} nameless="طفل بدون اسم" onOpen={onOpen}>
      {age && (
        <>
          ({age})
          <br />
        </>
      )}
      تطعيمات متسجلة: {doses}
      {child.chronic && (
        <>
          <span class="dz-unseen"> · </span>
          <br />
          <UserText>{child.chronic}</UserText>
        </>
      )}
    </PersonRow>
  );
}

/** The household's front door: its people, and what looks after them. */
export function FamilyCareHubPage() {
  const [{ adults }, updateAdults] = useAdultProfiles();
  const [{ children }, updateChildren] = useChildRecords();
  const quickLinks = careQuickLinks.filter(([to]) => pageExists(to));

  const openAdult = (id: string) => updateAdults((fresh) => ({ ...fresh, active: id })) && navigate('/adult-card');
  const openChild = (id: string) => updateChildren((fresh) => ({ ...fresh, active: id })) && navigate('/child-card');
  const addChild = () => {
    askForChild();
    navigate('/child-card');
  };

  return (
    <div class="dz-flow">
      <PageTitle>رعاية الأسرة</PageTitle>
      <p class="dz-wp">
        مكان واحد لكل أفراد البيت: الأب والأم والأخوات والأولاد والبنات. كل فرد ليه ملف (أضيفي اسمه، مثلا "بابا" أو
        "ماما" أو اسم أخوكي)، ومن هنا توصلي لتطعيماتهم وأسنان الأطفال ومراحل النمو والفحوصات.
      </p>
      <nav aria-label="أدوات البيت">
        {careCards.map(([to, title, hint]) => (
          <LinkRow key={to} to={to} name={title} line={hint} lit={to === '/family'} />
        ))}
      </nav>
      <nav class="dz-strip" aria-label="صفحات الأسرة">
        {careChips
          .filter(([to]) => pageExists(to))
          .map(([to, label]) => (
            <PageLink key={to} to={to} class="dz-back">
              {label}
            </PageLink>
          ))}
      </nav>
      <p class="dz-callout is-note">
        <b>
          كل ملفات أفراد بيتك محفوظة على الجهاز ده بس، ومفيش حساب ومش بتتبعت لأي حد. اختاري أي شخص من تحت، أو ضيفي شخص
          جديد.
        </b>
      </p>
      <UnreadableNote of={[adultProfiles, childRecords]} />
      <section>
        <h2 class="dz-wh">الأب والأم والكبار</h2>
        {adults.length === 0 && <p class="dz-wp">لسه مفيش ملف. ضيفي أول شخص.</p>}
        {adults.map((adult) => (
          <AdultRow key={adult.id} adult={adult} onOpen={() => openAdult(adult.id)} />
        ))}
        <div class="dz-actions">
          <button type="button" id="new" class="dz-btn is-quiet" onClick={() => addAdult() && navigate('/adult-card')}>
            + شخص جديد
          </button>
        </div>
      </section>
      <section>
        <h2 class="dz-wh">الأطفال (تحت الأب والأم)</h2>
        {children.length === 0 && <p class="dz-wp">لسه مفيش سجل لطفل.</p>}
        {children.map((child) => (
          <ChildRow key={child.id} child={child} onOpen={() => openChild(child.id)} />
        ))}
        <div class="dz-actions">
          <button type="button" class="dz-btn is-quiet" onClick={addChild}>
            + طفل جديد
          </button>
        </div>
      </section>
      <RecordsSettingsSection />
      {quickLinks.length > 0 && (
        <section>
          <h2 class="dz-wh">روابط سريعة</h2>
          <p class="dz-wp">
            {quickLinks.map(([to, label], at) => (
              <span key={to}>
                {at > 0 && ' · '}
                <PageLink to={to}>{label}</PageLink>
              </span>
            ))}
          </p>
        </section>
      )}
      <p class="dz-small">للتنظيم والمتابعة بس. مش بديل عن الدكتور. المحتوى ما اتراجعش من طبيب.</p>
    </div>
  );
}
