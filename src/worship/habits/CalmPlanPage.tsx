import { useState } from 'preact/hooks';
import { Callout, SectionCard, SourceLine } from '../../kit/blocks';
import { deviceOnlyDataNote } from '../../kit/deviceOnly';
import { GuidePageFrame, GuideSourcesLine } from '../../kit/guide/GuideFrame';
import { PageChips } from '../../kit/links';
import { toggled } from '../../kit/log/TickList';
import { siteUrl } from '../../lib/sites';
import { copyText } from '../../services/phone/files';
import { useStoreOrMemory } from '../../services/stores/store';
import { type CalmPlan, calmPlan, calmPlanSootheOptions, calmPlanText } from './calmPlan';
import { stressGuideSource } from './stressGuide';

type WrittenPart = 'signs' | 'people' | 'values' | 'when';

interface PartProps {
  plan: CalmPlan;
  change: (some: Partial<CalmPlan>) => void;
  of: WrittenPart;
  label: string;
  /** What a screen reader calls the field. */
  name: string;
  rows?: number;
  most?: number;
}

const Part = ({ plan, change, of, label, name, rows = 2, most = 200 }: PartProps) => (
  <label class="dz-field">
    <span>{label}</span>
    <textarea
      aria-label={name}
      rows={rows}
      maxLength={most}
      value={plan[of]}
      onInput={(event) => change({ [of]: event.currentTarget.value })}
    />
  </label>
);

/** A short plan for hard moments. Every letter is kept at once. */
export function CalmPlanPage() {
  const [plan, update] = useStoreOrMemory(calmPlan);
  const [said, say] = useState('');
  const change = (some: Partial<CalmPlan>) => update((fresh) => ({ ...fresh, ...some }));
  const copy = async () => say((await copyText(calmPlanText(plan))) ? 'اتنسخت.' : 'انسخيها بإيدك.');
  const part = { plan, change };

  return (
    <GuidePageFrame
      intimate
      title="خطة هدوئي"
      intro="خطة قصيرة تكتبيها وانتي هادية، عشان ترجعي لها وقت ما تتضايقي. عامة وآمنة، ومش تشخيص ومش علاج."
    >
      <Callout tone="warning" title="لو الضيق شديد أو في خطر">
        {`لو بتفكري تأذي نفسك أو حد: اتصلي بالإسعاف ١٢٣ فورًا أو روحي أقرب طوارئ، وكلّمي حد جنبك دلوقتي. خط الصحة النفسية: ١٦٣٢٨. الخط الساخن لمبادرة ١٠٠ مليون صحة: ١٥٣٣٥. وباقي الأرقام في [أرقام الطوارئ](/emergency-numbers). الخطة دي مش بديل عن دكتور أو أخصائي.`}
      </Callout>
      <SectionCard title="خطتي">
        <Part
          {...part}
          of="signs"
          label="علامات بتحسيها لما تتضايقي (جسم، تفكير، تصرف)"
          name="علامات الضيق"
          rows={3}
          most={300}
        />
        <div class="dz-field">
          <span>إيه اللي بيهديني؟ اختاري</span>
          <div class="dz-choice">
            {calmPlanSootheOptions.map((option) => (
              <button
                key={option}
                type="button"
                aria-pressed={plan.soothe.includes(option)}
                onClick={() => change({ soothe: toggled(plan.soothe, option) })}
              >
                {option}
              </button>
            ))}
          </div>
        </div>
        <Part {...part} of="people" label="ناس أكلمهم لما أحتاج" name="ناس أكلمهم" />
        <Part {...part} of="values" label="حاجة أو اتنين يهموني (قيم أحب أعيش بيها)" name="قيمي" />
        <Part {...part} of="when" label="هتتمرني على التركيز والتنفس إمتى وفين وكام مرة؟" name="خطة التمرين" />
      </SectionCard>
      <div class="dz-actions">
        <button type="button" class="dz-btn" onClick={copy}>
          انسخي الخطة
        </button>
      </div>
      <p role="status">{said}</p>
      <PageChips
        pages={[
          ['/calm', 'تهدئة ٣ دقايق'],
          ['/feelings', 'مشاعري'],
          ['/mental', 'الصحة النفسية'],
        ]}
      />
      <Callout title="من أين جاءت الأسئلة؟">
        دليل منظمة الصحة العالمية بينصح تحددي إمتى وفين وكام مرة في اليوم هتتمرني على التركيز، وتبدأي يومك بحاجتين أو
        تلاتة يهموك في الحياة. باقي الخانات (علامات الضيق، واللي بيهديك، والناس) ترتيب من عندنا: مش من الدليل، وما
        راجعهاش أخصائي.
      </Callout>
      <SourceLine>{deviceOnlyDataNote}</SourceLine>
      <GuideSourcesLine
        items={[
          stressGuideSource,
          [
            siteUrl('who', 'news-room/questions-and-answers/item/social-connection'),
            'منظمة الصحة العالمية: الترابط الاجتماعي',
          ],
        ]}
      />
    </GuidePageFrame>
  );
}
