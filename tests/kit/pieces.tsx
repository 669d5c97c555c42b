import { type ComponentChildren, render } from 'preact';
import { useState } from 'preact/hooks';
import '../../src/kit/tokens.css';
import '../../src/kit/fonts.css';
import '../../src/kit/kit.css';
import {
  BulletList,
  Callout,
  ImageGallery,
  PageEndNote,
  SectionCard,
  SourceLine,
  SubHeading,
} from '../../src/kit/blocks';
import { DateTimeSelect } from '../../src/kit/DateSelect';
import { DialRow } from '../../src/kit/DialRow';
import { DictationButton } from '../../src/kit/DictationButton';
import { FileButton } from '../../src/kit/FileButton';
import { ChoiceRow, NumericField, SearchField } from '../../src/kit/fields';
import { LineIcon } from '../../src/kit/LineIcon';
import { OutboundLink } from '../../src/kit/links';
import { EntryForm } from '../../src/kit/log/EntryForm';
import type { FieldTable } from '../../src/kit/log/fieldTable';
import { LabResultsLog } from '../../src/kit/log/LabResultsLog';
import { PersonSwitcher } from '../../src/kit/log/PersonSwitcher';
import { ReadingsChart } from '../../src/kit/log/ReadingsChart';
import { ReminderSwitch } from '../../src/kit/log/ReminderSwitch';
import { SentText } from '../../src/kit/log/SentText';
import { TickList, toggled } from '../../src/kit/log/TickList';
import { useHandOver } from '../../src/kit/log/useHandOver';
import { usePrintSheet } from '../../src/kit/log/usePrintSheet';
import { MascotSays } from '../../src/kit/Mascot';
import { PinField } from '../../src/kit/PinField';
import { SharePdfButton } from '../../src/kit/SharePdfButton';
import { UserText } from '../../src/kit/UserText';
import { adultProfiles } from '../../src/records/adults';
import { arabicDigitPass } from '../../src/services/text/digitsPass';
import { masculinePass } from '../../src/services/text/gender';
import { ownWords, plainText, startTextPipeline } from '../../src/services/text/textPipeline';

/** Every piece of the kit once, as a page would use it. `tests/kit.test.ts` looks at them. */

function Kept<Value>({
  start,
  children,
}: {
  start: Value;
  children: (value: Value, set: (next: Value) => void) => ComponentChildren;
}) {
  const [value, setValue] = useState(start);
  return <>{children(value, setValue)}</>;
}

const options = [
  ['a', 'صايم'],
  ['b', 'بعد الأكل'],
] as const;

const everyField = {
  number: { kind: 'number', label: 'الوزن', decimal: true, placeholder: '70.5' },
  amount: { kind: 'amount', label: 'الكمية' },
  phone: { kind: 'phone', label: 'رقم الدكتور' },
  text: { kind: 'text', label: 'اسم الدواء' },
  long: { kind: 'long text', label: 'ملاحظات' },
  day: { kind: 'day', label: 'التاريخ' },
  time: { kind: 'time', label: 'الساعة', step: 30 },
  choice: { kind: 'choice', label: 'القياس كان', options },
  list: { kind: 'list', label: 'إمتى؟', options, empty: 'اختاري' },
  switch: { kind: 'switch', label: 'فكرني' },
} satisfies FieldTable;

const temperature = { value: { kind: 'number', decimal: true, label: 'الحرارة', required: true } } satisfies FieldTable;

const visit = () => `ملخص للدكتور\nاسألي عن 2 دوا\n${ownWords('اسألي بابا 3 مرات')}`;

function Report() {
  const print = usePrintSheet(() => <h1>ورقة الدكتور</h1>);
  return (
    <button type="button" class="dz-btn" onClick={print}>
      اطبعي الورقة
    </button>
  );
}

function Copied() {
  const { copy, said } = useHandOver('ملخص');
  return (
    <>
      <button type="button" class="dz-btn is-quiet" onClick={copy(() => plainText(visit()))}>
        انسخ النص
      </button>
      {said}
    </>
  );
}

const pieces: Record<string, ComponentChildren> = {
  SectionCard: (
    <SectionCard label="تغذية" heading="أكل مفيد">
      <SubHeading>الفطار</SubHeading>
      <BulletList items={['فول', 'بيض']} />
      <SourceLine>المصدر</SourceLine>
    </SectionCard>
  ),
  'numbered list': (
    <div class="dz-wg">
      <ul>
        <li>أول خطوة</li>
        <li>تاني خطوة</li>
      </ul>
    </div>
  ),
  steps: (
    <ol class="dz-steps">
      <li>أول خطوة</li>
      <li>تاني خطوة</li>
    </ol>
  ),
  Callout: (['warning', 'note', 'info'] as const).map((tone) => (
    <Callout key={tone} tone={tone} title="إمتى تروحي للدكتور؟">
      لو الحرارة فضلت عالية.
    </Callout>
  )),
  ImageGallery: (
    <ImageGallery label="صور" items={[{ src: 'data:image/gif;base64,R0lGODlhAQABAAAAACw=', alt: 'نقطة' }]} />
  ),
  PageEndNote: <PageEndNote />,
  DateTimeSelect: <DateTimeSelect aria-label="الميعاد" value="2026-12-30T10:00" onChange={() => {}} />,
  DialRow: <DialRow who="الإسعاف" number="123" />,
  DictationButton: <DictationButton onText={() => {}} />,
  FileButton: (
    <FileButton accept="image/*" onFile={() => {}}>
      صورة
    </FileButton>
  ),
  ChoiceRow: (
    <Kept start="a">{(value, set) => <ChoiceRow label="القياس" options={options} value={value} onChange={set} />}</Kept>
  ),
  NumericField: <Kept start="">{(value, set) => <NumericField label="السن" value={value} onChange={set} />}</Kept>,
  SearchField: <SearchField label="ابحثي" value="" onChange={() => {}} />,
  LineIcon: <LineIcon name="heart" />,
  OutboundLink: <OutboundLink href="https://www.who.int/">WHO</OutboundLink>,
  MascotSays: <MascotSays say="أهلا" />,
  PinField: <PinField label="الرقم السري" value="" onChange={() => {}} />,
  UserText: (
    <p>
      اسألي: <UserText>اسألي Hb 12.5</UserText>
    </p>
  ),
  SharePdfButton: <SharePdfButton name="ملخص" title="ملخص" text={visit} onPrint={() => print()} />,
  SentText: <SentText>{'كارت زيارة الدكتور\nالمشكلة: دوخة الصبح'}</SentText>,
  useHandOver: <Copied />,
  usePrintSheet: <Report />,
  ReminderSwitch: (
    <Kept start={false}>
      {(on, set) => (
        <ReminderSwitch
          label="تذكير يومي"
          on={on}
          onChange={(next) => {
            set(next);
            return true;
          }}
          time="09:00"
          onTime={() => {}}
        />
      )}
    </Kept>
  ),
  PersonSwitcher: <PersonSwitcher store={adultProfiles} label="الكبار" nameless="من غير اسم" onNew={() => {}} />,
  ReadingsChart: <ReadingsChart label="الوزن" unit="كجم" pts={[3, 4, 5].map((v) => ({ date: `2026-0${v}-01`, v }))} />,
  TickList: (
    <Kept start={['بدي'] as string[]}>
      {(ticked, set) => (
        <TickList
          title="للرضيع"
          items={['بدي', 'بطانية', 'حفاضات']}
          ticked={ticked}
          onTick={(item) => set(toggled(ticked, item))}
        />
      )}
    </Kept>
  ),
  LabResultsLog: (
    <LabResultsLog
      labs={[{ id: '1', name: 'صورة دم', date: '2026-05-01', result: 'Hb 12.5', img: '' }]}
      onChange={() => false}
    />
  ),
  EntryForm: <EntryForm fields={everyField} onSave={() => true} />,
  'EntryForm as a strip': <EntryForm strip fields={temperature} onSave={() => true} />,
};

render(
  <main class="dz-page">
    <h1>القطع</h1>
    {Object.entries(pieces).map(([name, piece]) => (
      <div key={name} data-piece={name}>
        {piece}
      </div>
    ))}
  </main>,
  document.body,
);
startTextPipeline(masculinePass, arabicDigitPass);
