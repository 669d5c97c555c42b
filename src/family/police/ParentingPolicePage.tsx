import { useState } from 'preact/hooks';
import { BulletList, Callout } from '../../kit/blocks';
import { ChildHelplineButton } from '../../kit/ChildHelplineButton';
import { ChoiceRow } from '../../kit/fields';
import { GuideText } from '../../kit/guide/GuideText';
import { PageChips } from '../../kit/links';
import { PageTitle } from '../../kit/PageTitle';
import { UserText } from '../../kit/UserText';
import { useMayHaveArabicVoice } from '../../services/audio/arabicVoice';
import { useRecording } from '../../services/audio/recordings';
import { storageGet, storageSet } from '../../services/stores/storage';
import { type CallVoice, policeRecording, shellSpeaks } from './callVoice';
import { KidFigure } from './KidFigure';
import { notReal, PretendCall } from './PretendCall';
import { type Child, nameLength, policeCallDeal, policeCallScript } from './policeCallScript';
import { ringtone } from './ring';
import './police.css';

const policeCallNameKey = 'kirot-police-name-v1';
const policeCallVoiceKey = 'kirot-police-voice-v1';

const storedName = () => storageGet(policeCallNameKey).slice(0, nameLength);
const storedVoice = (): CallVoice => (storageGet(policeCallVoiceKey) === 'rec' ? 'rec' : 'tts');

const calls: readonly (readonly [Child, name: string, line: string])[] = [
  ['boy', 'مكالمة لولد', 'شرطي وصوت راجل — «بص يا ابني انت، اسمع كلام مامتك وباباك»'],
  ['girl', 'مكالمة لبنت', 'شرطية وصوت مؤنث — «بصي يا بنتي انتي، اسمعي كلام مامتك وباباك»'],
];

const option = (title: string, line: string) => (
  <>
    {title}
    <small>{line}</small>
  </>
);
const voices = [
  ['tts', option('باسم الطفل', 'صوت آلي بينطق الاسم — أقل جودة')],
  ['rec', option('التسجيل الجاهز', 'أوضح صوت، من غير اسم')],
] as const;

function RealHelp() {
  return (
    <div class="dz-card is-gold" role="note">
      <h2 class="dz-nl">دي تمثيلية، مش مكالمة حقيقية</h2>
      <p class="dz-wp">
        الصفحة دي أداة تمثيلية للوالدين — محدش بيرد فيها، ومش بتبلّغ عن حالة. لو فيه طفل في خطر دلوقتي، اتصلي بخط نجدة
        الطفل ١٦٠٠٠ (مجاني، ٢٤ ساعة).
      </p>
      <p class="dz-wp">
        <GuideText>لو حد بيأذيه في اللحظة دي، اتصلي بالنجدة ١٢٢.</GuideText>
      </p>
      <div class="dz-actions">
        <ChildHelplineButton />
      </div>
    </div>
  );
}

/** What the child will hear. Words to a girl stay as they are when her father reads them. */
function WhatIsSaid({ name }: { name: string }) {
  return (
    <>
      <p class="dz-small">نص المكالمة: «{policeCallDeal}»</p>
      <details>
        <summary>اقري المكالمة كلها الأول</summary>
        {calls.map(([gender, title]) => (
          <p key={gender} class="dz-wp">
            <b>{title}:</b> <UserText>{policeCallScript(gender, name)}</UserText>
          </p>
        ))}
      </details>
    </>
  );
}

/** A pretend call that a parent lets a stubborn child hear, and the real number for a child in danger. */
export function ParentingPolicePage() {
  const [name, setName] = useState(storedName);
  const [chosenVoice, setVoice] = useState(storedVoice);
  const [called, setCalled] = useState<Child>();
  const isRecorded = useRecording(policeRecording('boy'));
  const rings = useRecording(ringtone);
  const speaks = useMayHaveArabicVoice() || shellSpeaks();
  const voice = isRecorded ? chosenVoice : 'tts';

  const rename = (text: string) => {
    const kept = text.slice(0, nameLength);
    setName(kept);
    storageSet(policeCallNameKey, kept);
  };
  const chooseVoice = (chosen: CallVoice) => {
    setVoice(chosen);
    storageSet(policeCallVoiceKey, chosen);
  };

  return (
    <>
      <PageTitle>شرطة الأطفال — إرشادات</PageTitle>
      <RealHelp />
      <p class="dz-wp">
        الأداة التمثيلية دي بتكلم الطفل اللي بيعند بحزم، من غير أي تهديد. اكتبي اسم الطفل (اختياري)،{' '}
        {isRecorded && 'اختاري الصوت، '}وسيبي الموبايل قصاده.
      </p>
      <label class="dz-field" for="pc-name">
        <span>اسم الطفل (اختياري)</span>
        <input
          id="pc-name"
          maxLength={nameLength}
          autocomplete="off"
          placeholder="مثال: يوسف"
          value={name}
          onInput={(event) => rename(event.currentTarget.value)}
        />
      </label>
      <p class="dz-small">الاسم بيتحفظ على جهازك بس، وبيظهر على شاشة المكالمة.</p>
      {isRecorded && <ChoiceRow label="الصوت" options={voices} value={voice} onChange={chooseVoice} />}
      {!isRecorded && !speaks && <p class="dz-info">الموبايل ده مفيهوش صوت عربي. المكالمة هترن، ومحدش هيتكلم فيها.</p>}
      {calls.map(([gender, title, line]) => (
        <button key={gender} type="button" class="dz-card dz-callfor" onClick={() => setCalled(gender)}>
          <KidFigure female={gender === 'girl'} size={56} />
          <span>
            <b class="dz-name">{title}</b>
            <UserText>{line}</UserText>
          </span>
        </button>
      ))}
      <WhatIsSaid name={name} />
      <Callout title="قبل ما تستخدميها:">
        <BulletList
          items={[
            'دي أداة للوالدين، مش مكالمة حقيقية من الشرطة.',
            'الكلام مفيهوش ضرب ولا حبس، ولا إن حد ياخد الطفل من بيته.',
            'كفاية مرة أو مرتين بالكتير. التخويف لما بيتكرر بيعلم الخوف، مش السلوك الكويس. الكلام الهادي والمكافأة بيجيبوا نتيجة أسرع.',
            'مش مناسبة لطفل أقل من ٤ سنين، ولا لطفل بيخاف بسهولة، ولا قبل النوم.',
            'لو خاف أو عيط، المكالمة تتقفل على طول. بعدها حضن، وكلمة إنها كانت تمثيل.',
          ]}
        />
      </Callout>
      <PageChips
        pages={[
          ['/parenting-naughty', 'لو ابنك شقي'],
          ['/parenting-reward', 'الثواب والعقاب'],
        ]}
      />
      <p class="dz-small dz-end">{notReal}</p>
      {called && (
        <PretendCall call={{ gender: called, name, voice }} rings={rings} onClose={() => setCalled(undefined)} />
      )}
    </>
  );
}
