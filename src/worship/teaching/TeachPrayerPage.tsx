import { BulletList, Callout, SourceLine } from '../../kit/blocks';
import { CitedSources } from '../../kit/guide/CitedSources';
import { GuideText } from '../../kit/guide/GuideText';
import { MascotSays } from '../../kit/Mascot';
import { PageTitle } from '../../kit/PageTitle';
import { pickByGender, useGender } from '../../services/text/gender';
import { PrayerPoseDrawing } from './PrayerPoseDrawing';
import { ablutionSteps, type PrayerStep, prayerSteps } from './prayerSteps';
import { prayerTeachingTips } from './prayerTeachingTips';
import './teaching.css';

const StepList = ({ steps }: { steps: readonly string[] }) => (
  <ol class="dz-steps">
    {steps.map((step) => (
      <li key={step}>{step}</li>
    ))}
  </ol>
);

const StepCard = ({ step: { pose, t, say, d, learn }, number }: { step: PrayerStep; number: number }) => (
  <section class="dz-card is-acc dz-pray">
    <PrayerPoseDrawing pose={pose} />
    <h3>
      {number}. {t}
    </h3>
    {say && <p class="dz-said-aloud">{say}</p>}
    <p>
      <GuideText>{d}</GuideText>
    </p>
    {learn && (
      <details>
        <summary>{learn.map(({ name }) => name).join(' و')} بالكامل</summary>
        {learn.map(({ name, text, hadith }) => (
          <div key={name}>
            {learn.length > 1 && <b>{name}</b>}
            <p class="dz-said-aloud" lang="ar" data-user>
              {text}
            </p>
            <SourceLine>{hadith}</SourceLine>
          </div>
        ))}
      </details>
    )}
  </section>
);

/** For parents: washing, the positions one by one, and how a child comes to love them. */
export function TeachPrayerPage() {
  const gender = useGender();
  const own = (feminine: string, masculine: string) => pickByGender(gender, feminine, masculine);
  return (
    <div>
      <PageTitle>{own('كيف تعلّمين طفلك الصلاة', 'كيف تعلّم طفلك الصلاة')}</PageTitle>
      <MascotSays
        say={own(
          'الصلاة موعد حب بين طفلك وربنا. علميها له بالحب واللعب، وهو هيتعلق بيها لوحده.',
          'الصلاة موعد حب بين طفلك وربنا. علّمها له بالحب واللعب، وهو هيتعلق بيها لوحده.',
        )}
      />
      <p class="dz-wp">
        {own('الصفحة دي ليكي إنتي يا ماما (وللبابا كمان):', 'الصفحة دي ليك إنت يا بابا (وللماما كمان):')} الخطوات
        والأذكار من دار الإفتاء المصرية، ونصايح التعليم من مركز الأزهر للفتوى، عشان {own('تعلمي', 'تعلم')} طفلك الصلاة
        بالحب. الرسوم دي توضيحية وأصلية، من غير وجوه.
      </p>

      <section class="dz-card dz-first-rule">
        <h3>{own('أهم قاعدة قبل ما تبدأي:', 'أهم قاعدة قبل ما تبدأ:')}</h3>
        <p>
          دار الإفتاء بتقول إن الصلاة مش فرض على الطفل قبل البلوغ، ولما يصلي له ثواب. وولي أمره يعوده على العبادة من
          صغره <b>بالتدرج والحكمة، من غير تنفير ولا أذى</b>. يعني كل المطلوب منك حب وتشجيع وهدوء.
        </p>
        <CitedSources ids={['iftaChildWorship']} />
      </section>

      <h2 class="dz-wh">أولًا: الوضوء (قبل الصلاة)</h2>
      <section class="dz-card is-acc">
        <PrayerPoseDrawing pose="wudu" />
        <StepList steps={ablutionSteps} />
        <CitedSources ids={['iftaAblution']} />
      </section>

      <h2 class="dz-wh">ثانيًا: خطوات الصلاة واحدة واحدة</h2>
      {prayerSteps.map((step, at) => (
        <StepCard key={step.pose} step={step} number={at + 1} />
      ))}
      <CitedSources ids={['iftaPrayer']} before="المصدر لكل الخطوات والأذكار اللي فوق:" />

      <h2 class="dz-wh">الركعة الواحدة ببساطة</h2>
      <section class="dz-card is-acc">
        <p>
          بنقف ونقرا، وبنركع، وبنقوم، وبنسجد، وبنقعد لحظة، وبنسجد تاني. دي ركعة كاملة، والصلوات بتفرق عن بعض في عدد
          الركعات.
        </p>
        <p>
          <b>الفجر: ركعتين</b>
        </p>
        <p>
          <b>الظهر والعصر والعشاء: ٤ ركعات، والمغرب: ٣ ركعات</b> (دار الإفتاء المصرية).
        </p>
      </section>

      <h2 class="dz-wh">ازاي تخليه يحب الصلاة (٧ من نصايح الأزهر العشرة)</h2>
      <section class="dz-card is-acc">
        <StepList steps={prayerTeachingTips} />
        <CitedSources
          ids={['azharChildPrayer']}
          before="المصدر: مركز الأزهر العالمي للفتوى الإلكترونية، من خطواته العشر لتدريب الطفل على الصلاة:"
        />
      </section>

      <h2 class="dz-wh">حسب العمر</h2>
      <section class="dz-card is-acc">
        <BulletList
          items={[
            <>
              <b>من ٣ لـ ٦ سنين:</b> يتفرج عليكي ويقلدك ويقف جنبك، والوضوء يتعلمه كأنه لعبة. مفيش أي إلزام في السن ده
              (دار الإفتاء).
            </>,
            <>
              <b>من ٧ سنين تقريبًا:</b> {own('ابدأي تطلبي', 'ابدأ تطلب')} منه يصلي، برفق ومن غير تهاون. دار الإفتاء بتذكر
              إن النبي ﷺ أمر إن الأولاد يتعودوا على الصلاة. وبتشرح إن التعويد بيبقى بالتدرج والحكمة، من غير تنفير ولا
              أذى.
            </>,
            <>
              <b>قبل البلوغ وبعده:</b> قبل البلوغ الصلاة مش فرض عليه، وثوابه محسوب. وبعد البلوغ بقت فرض (دار الإفتاء).
            </>,
          ]}
        />
      </section>

      <Callout title="للأمانة">
        <p>
          كل اللي فوق على كلام المصادر المكتوبة جنب كل جزء، والروابط بتفتح موقع المصدر نفسه. لو عندك سؤال فقهي، زي
          تفاصيل مذهب معين، {own('اسألي', 'اسأل')} عالم موثوق أو دار الإفتاء على طول.
        </p>
      </Callout>
      <SourceLine>
        المحتوى الديني هنا منقول من المصادر المذكورة بالاسم، للتعليم والفرحة بس. أي سؤال فقهي: اسألي عالمًا موثوقًا أو دار
        الإفتاء المصرية.
      </SourceLine>
    </div>
  );
}
