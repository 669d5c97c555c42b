import { BulletList, SectionCard } from '../kit/blocks';
import { DateTimeSelect } from '../kit/DateSelect';
import { ChoiceRow, NumericField } from '../kit/fields';
import { GuideText } from '../kit/guide/GuideText';
import { GuideNewTabLink, PageLink } from '../kit/links';
import { LongTextField, SwitchField, TextField } from '../kit/log/fields';
import { PageTitle } from '../kit/PageTitle';
import { useStore } from '../services/stores/store';
import { plainText } from '../services/text/textPipeline';
import { bloodTestsSourceUrl } from './data/sources';
import signs from './data/testPrepSigns.built';
import { blankTestPrepNote, type TestPrepNote, testPrepNote } from './testPrep';
import { WarningBox } from './WarningBox';
import '../kit/log/log.css';

const source = <GuideNewTabLink href={bloodTestsSourceUrl}>NHS, Blood tests</GuideNewTabLink>;

const fastingQuestion =
  'المعمل قالك تصومي قبله؟ (NHS بتقول إن بعض التحاليل بتحتاج صيام: مفيش أكل أو شرب غير الميه، لفترة قصيرة)';

/** A notepad for one coming blood test. It never says to fast, or to take or stop a medicine. */
export function TestPrepPage() {
  const [note, update] = useStore(testPrepNote);
  const change =
    <Name extends keyof TestPrepNote>(name: Name) =>
    (value: TestPrepNote[Name]) => {
      update((fresh) => ({ ...fresh, [name]: value }));
    };
  const clear = () => {
    if (confirm(plainText('مسح البيانات دي من الجهاز؟'))) update(() => blankTestPrepNote);
  };

  return (
    <>
      <PageTitle>تجهيز تحليل الدم</PageTitle>
      <p class="dz-wp" data-nowarn>
        NHS بتقول: الدكتور أو الممرضة أو المعمل المفروض يقولك لو في حاجة تعمليها قبل التحليل. هنا بتسجلي اللي قالوه لك.
        الصفحة مش بتقولك تصومي ولا تاخدي أو توقفي أي دوا.
      </p>
      <section class="dz-sec">
        <TextField label="اسم التحليل (زي ما مكتوب لك)" value={note.name} onChange={change('name')} />
        <div class="dz-field">
          <span>ميعاد التحليل</span>
          <DateTimeSelect
            aria-label="ميعاد التحليل"
            value={note.when}
            onChange={({ target }) => change('when')(target.value)}
          />
        </div>
        <p>
          <b>{fastingQuestion}</b>
        </p>
        <ChoiceRow
          label="المعمل قالك تصومي قبله؟"
          options={[
            ['yes', 'أيوه'],
            ['no', 'لأ'],
            ['', 'معرفش'],
          ]}
          value={note.fast}
          onChange={change('fast')}
        />
        {note.fast === 'yes' && (
          <NumericField
            noLetters
            label="كام ساعة؟ (اكتبي اللي المعمل قاله. مفيش مصدر اتقرا لعدد ساعات عام)"
            value={note.hours}
            onChange={change('hours')}
          />
        )}
        <div role="status">
          {note.fast === 'yes' && (
            <p class="dz-wp" data-nowarn>
              لو بتاخدي أنسولين أو أقراص سكر، اسألي الدكتور قبلها بيوم: تعملي إيه في الجرعة وانتي صايمة؟ وخلي معاكي حاجة
              فيها سكر. <GuideText>{signs.breakFast}</GuideText> التحليل يتعمل يوم تاني.
            </p>
          )}
          {note.fast === '' && <p class="dz-small">اسألي المعمل أو الدكتور قبل اليوم: محتاج صيام ولا لأ؟</p>}
        </div>
        <p>
          كام ساعة صيام لكل تحليل؟ <PageLink to="/tests?at=prepare">الصيام والتحضير، تحليل بتحليل</PageLink>
        </p>
        <LongTextField
          label="أدوية قالوا لك تعملي فيها حاجة قبل التحليل (اكتبي كلامهم، من غير ما تغيري حاجة بنفسك)"
          rows={2}
          value={note.meds}
          onChange={change('meds')}
        />
        <SwitchField
          label="سألت الدكتور أو الصيدلي عن أدويتي قبل التحليل"
          value={note.asked}
          onChange={change('asked')}
        />
        <LongTextField label="ملاحظات" rows={2} value={note.notes} onChange={change('notes')} />
      </section>
      <WarningBox>
        NHS بتذكر إن بعض التحاليل ممكن تحتاج توقفي دوا معين (زي أدوية سيولة الدم). متوقفيش أي دوا من نفسك. اسألي الدكتور
        أو الصيدلي. وقفتيه خلاص؟ كلمي الدكتور النهارده. ولو الدكتور قال لك توقفي دوا، اسأليه ترجعي له إمتى. المصدر:{' '}
        {source}
      </WarningBox>
      <SectionCard heading="تفاصيل التحليل (NHS)">
        <BulletList
          items={[
            'التحليل بيتعمل عادة في عيادة أو مستشفى، وبياخد حوالي ١٠ دقايق.',
            'اسألي عن تعليمات المعمل المكتوبة لتحليلك بالذات. وقولي لو بتاخدي فيتامين الشعر والضوافر (بيوتين)، لأنه بيلخبط تحليل الغدة وجلطة القلب. ولو التحليل بيقيس دوا بتاخديه، زي الليثيوم أو دوا الصرع، اسألي الجرعة قبل السحب ولا بعده.',
            'لو تعبك زاد قبل الميعاد، متستنيش التحليل: شوفي [علامات الطوارئ](/emergency).',
            'لو بيغمى عليكي من الإبر، أو بتاخدي دوا سيولة، قولي قبل السحب. ممكن تنامي على ظهرك.',
            'لو عندك سكر والتحليل محتاج صيام، اسألي الأول تعملي إيه في الأنسولين أو الأقراص. لو حسيتي برعشة أو عرق، اشربي عصير على طول والتحليل يستنى. والحامل والطفل وكبير السن يسألوا كام ساعة تكفيهم.',
            'دراع وصلة غسيل الكلى مايتسحبش منه دم. ولو اتشالت غدد من تحت الباط، اطلبي الدراع التاني.',
            'بعد السحب اضغطي بالقطنة ٥ دقايق ودراعك مفرود. لو حسيتي بدوخة، نامي على ظهرك، والحامل على جنبها الشمال. والسواقة تستنى لحد ما الدوخة تروح. كدمة صغيرة عادية، وبتروح في كام يوم. لو بتكبر مع دوا سيولة، أو الدراع ورم جامد، روحي الطوارئ فورا. لو المكان احمر وسخن، أو الدراع فضل منمل من وقت السحب، روحي للدكتور النهارده.',
            signs.after,
          ]}
        />
      </SectionCard>
      <button type="button" class="dz-btn is-danger" onClick={clear}>
        مسح
      </button>
      <p class="dz-small">
        المصدر اللي اتقرا: {source}. بيانات الصفحة على جهازك بس. المحتوى مش مراجع من دكتور وللتوعية فقط. اسألي الدكتور
        أو الصيدلي عن أي دوا.
      </p>
    </>
  );
}
