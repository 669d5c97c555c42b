import { SourceLine } from '../../kit/blocks';
import { GuidePageFrame } from '../../kit/guide/GuideFrame';
import { PageChips } from '../../kit/links';
import { useHandOver } from '../../kit/log/useHandOver';
import { shortName } from '../../lib/appInfo';
import { counted } from '../../lib/counted';
import { copyText, shareText } from '../../services/phone/files';
import { ownAddress } from '../../services/site';
import { useEveryMinute } from '../../services/useEveryMinute';
import { useDailyRecord, type WeeklyHabitSummary, weeklyHabitSummary } from '../habits/dailyRecord';
import '../../kit/log/log.css';

const figuresOf = ({ active, daysSoFar, wird, grat, calm, call, mins }: WeeklyHabitSummary) =>
  [
    ['أيام فيها عادة', `${active} من ${daysSoFar}`],
    ['مرات الأذكار', `${wird}`],
    ['حاجات حمدت عليها', `${grat}`],
    ['جلسات تهدئة', `${calm}`],
    ['مكالمات صلة', `${call}`],
    ['نشاط بدني', counted(mins, 'دقيقة', 'دقايق')],
  ] as const;

/** The week as a message. It keeps Latin digits. */
const weekCardText = (week: WeeklyHabitSummary): string =>
  [
    `كارت أسبوعي من ${shortName}`,
    '-'.repeat(12),
    ...figuresOf(week).map(([name, figure]) => `${name}: ${figure}`),
    '',
    `معلومات للتوعية بس. ${ownAddress()}`,
  ].join('\n');

/** The week in six figures, to look at and to send. */
export function WeekCardPage() {
  useEveryMinute();
  const [record] = useDailyRecord();
  const { press, working, said } = useHandOver('كارت أسبوعي');
  const week = weeklyHabitSummary(record);
  const share = press(async () => {
    const text = weekCardText(week);
    if ((await shareText(text, '')) === 'shared') return 'اتشارك.';
    return (await copyText(text)) ? 'اتنسخ. الصقيه في أي رسالة.' : 'انسخي النص من فوق بإيدك.';
  });
  return (
    <GuidePageFrame
      title="كارت أسبوعي"
      intro="ملخص بسيط لأسبوعك (بيبدأ السبت). تقدري تشاركيه كنص لو حابّة، ومفيش حاجة بتتبعت غير لما انتي تدوسي."
    >
      <section class="dz-card is-lit">
        <ul class="dz-vals">
          {figuresOf(week).map(([name, figure]) => (
            <li key={name}>
              {name} <b>{figure}</b>
            </li>
          ))}
        </ul>
      </section>
      <div class="dz-actions">
        <button type="button" class="dz-btn" disabled={working} onClick={share}>
          شاركي كنص
        </button>
      </div>
      {said}
      <SourceLine>
        النص بيتجهز على جهازك. مفيش سيرفر، ومفيش حد بيشوفه إلا اللي انتي تبعتي له. الأرقام عدّ لعاداتك مش قياس طبي.
      </SourceLine>
      <PageChips
        pages={[
          ['/friday', `جمعة ${shortName}`],
          ['/yomi', 'يومي'],
        ]}
      />
    </GuidePageFrame>
  );
}
