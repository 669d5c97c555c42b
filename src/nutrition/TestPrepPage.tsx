import { BulletList, SectionCard } from '../kit/blocks';
import { DateTimeSelect } from '../kit/DateSelect';
import { ChoiceRow, NumericField } from '../kit/fields';
import { GuideText } from '../kit/guide/GuideText';
import { GuideNewTabLink, PageLink } from '../kit/links';
import { LongTextField, SwitchField, TextField } from '../kit/log/fields';
import { PageTitle } from '../kit/PageTitle';
import { useStore } from '../services/store';
import { plainText } from '../services/textPipeline';
import { bloodTestsSourceUrl } from './data/sources';
import signs from './data/testPrepSigns.built';
import { blankTestPrepNote, type TestPrepNote, testPrepNote } from './testPrep';
import { WarningBox } from './WarningBox';
import '../kit/log/log.css';

const source = <GuideNewTabLink href={bloodTestsSourceUrl}>NHS, Blood tests</GuideNewTabLink>;

const fastingQuestion =
  'المعمل قالك تصوم قبله؟ (NHS بتقول إن بعض التحاليل بتحتاج صيام: مفيش أكل أو شرب غير الميه، لفترة قصيرة)';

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
        NHS بتقول: الدكتور أو الممرضة أو المعمل المفروض يقولك لو في حاجة تعملها قبل التحليل. هنا بتسجل اللي قالوه لك.
        الصفحة مش بتقولك تصوم ولا تاخد أو توقف أي دوا.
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
          label="المعمل قالك تصوم قبله؟"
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
            label="كام ساعة؟ (اكتب اللي المعمل قاله. مفيش مصدر اتقرا لعدد ساعات عام)"
            value={note.hours}
            onChange={change('hours')}
          />
        )}
        <div role="status">
          {note.fast === 'yes' && (
            <p class="dz-wp" data-nowarn>
              لو بتاخد أنسولين أو أقراص سكر، اسأل الدكتور قبلها بيوم: تعمل إيه في الجرعة وانت صايم؟ وخلي معاك حاجة فيها
              سكر. <GuideText>{signs.breakFast}</GuideText> التحليل يتعمل يوم تاني.
            </p>
          )}
          {note.fast === '' && <p class="dz-small">اسأل المعمل أو الدكتور قبل اليوم: محتاج صيام ولا لأ؟</p>}
        </div>
        <p>
          كام ساعة صيام لكل تحليل؟ <PageLink to="/tests?at=prepare">الصيام والتحضير، تحليل بتحليل</PageLink>
        </p>
        <LongTextField
          label="أدوية قالوا لك تعمل فيها حاجة قبل التحليل (اكتب كلامهم، من غير ما تغير حاجة بنفسك)"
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
        NHS بتذكر إن بعض التحاليل ممكن تحتاج توقف دوا معين (زي أدوية سيولة الدم). متوقفش أي دوا من نفسك. اسأل الدكتور أو
        الصيدلي. وقفته خلاص؟ كلم الدكتور النهارده. ولو الدكتور قال لك توقف دوا، اسأله ترجع له إمتى. المصدر: {source}
      </WarningBox>
      <SectionCard heading="تفاصيل التحليل (NHS)">
        <BulletList
          items={[
            'التحليل بيتعمل عادة في عيادة أو مستشفى، وبياخد حوالي ١٠ دقايق.',
            'اسأل عن تعليمات المعمل المكتوبة لتحليلك بالذات. وقول لو بتاخد فيتامين الشعر والضوافر (بيوتين)، لأنه بيلخبط تحليل الغدة وجلطة القلب. ولو التحليل بيقيس دوا بتاخده، زي الليثيوم أو دوا الصرع، اسأل الجرعة قبل السحب ولا بعده.',
            'لو تعبك زاد قبل الميعاد، متستناش التحليل: شوف [علامات الطوارئ](/emergency).',
            'لو بيغمى عليك من الإبر، أو بتاخد دوا سيولة، قول قبل السحب. ممكن تنام على ظهرك.',
            'لو عندك سكر والتحليل محتاج صيام، اسأل الأول تعمل إيه في الأنسولين أو الأقراص. لو اترعشت أو عرقت، اشرب عصير على طول والتحليل يستنى. والحامل والطفل وكبير السن يسألوا كام ساعة تكفيهم.',
            'دراع وصلة غسيل الكلى مايتسحبش منه دم. ولو اتشالت غدد من تحت الباط، اطلب الدراع التاني.',
            'بعد السحب اضغط بالقطنة ٥ دقايق ودراعك مفرود. لو دخت، نام على ظهرك، والحامل على جنبها الشمال. والسواقة تستنى لحد ما الدوخة تروح. كدمة صغيرة عادية، وبتروح في كام يوم. لو بتكبر مع دوا سيولة، أو الدراع ورم جامد، روح الطوارئ فورا. لو المكان احمر وسخن، أو الدراع فضل منمل من وقت السحب، روح للدكتور النهارده.',
            signs.after,
          ]}
        />
      </SectionCard>
      <button type="button" class="dz-btn is-danger" onClick={clear}>
        مسح
      </button>
      <p class="dz-small">
        المصدر اللي اتقرا: {source}. بيانات الصفحة على جهازك بس. المحتوى مش مراجع من دكتور وللتوعية فقط. اسأل الدكتور أو
        الصيدلي عن أي دوا.
      </p>
    </>
  );
}
