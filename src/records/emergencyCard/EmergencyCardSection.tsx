import type { ComponentChildren } from 'preact';
import { useEffect, useState } from 'preact/hooks';
import { NumericField } from '../../kit/fields';
import { PageLink } from '../../kit/links';
import { AmountField, ListField, TextField } from '../../kit/log/fields';
import { PrintButton } from '../../kit/log/PrintButton';
import { UnreadableNote } from '../../kit/log/UnreadableNote';
import { usePrintSheet } from '../../kit/log/usePrintSheet';
import { StaticSvg } from '../../kit/StaticSvg';
import { UserText } from '../../kit/UserText';
import { toArabicDigits } from '../../lib/digits';
import { ambulanceNumber } from '../../services/phone/calls';
import { updateCardWidget } from '../../services/phone/cardWidget';
import { handOverFile } from '../../services/phone/files';
import { useStore } from '../../services/stores/store';
import type { AdultProfile } from '../adultRecord';
import { adultProfiles } from '../adults';
import { bloodGroupOptions } from '../data/adultOptions';
import { HouseholdListsNote } from '../HouseholdListsNote';
import { medicinesBeside, medicinesOf } from '../medicines/medicineList';
import { scheduledMedicines } from '../medicines/scheduledMedicines';
import { type AdultPart, answer } from '../people/adultPart';
import { RecordSection } from '../people/RecordSection';
import { lastReadingsOf, livesAlone } from '../readings/lastReadings';
import { personalTools } from '../tools/personalTools';
import { useHouseholdRecords } from '../useHouseholdRecords';
import { AsTyped } from './AsTyped';
import { type CardOption, emergencyCardOptions } from './cardOptions';
import { asDialled, birthYearOf, cardRows, cardText, firstContact } from './cardRows';
import { drawCard } from './drawCard';
import { PrintCard } from './PrintCard';
import { qrSvg } from './qr';
import './emergencyCard.css';

const chips: readonly (readonly [CardOption, string])[] = [
  ['name', 'الاسم'],
  ['birth', 'سنة الميلاد'],
  ['blood', 'فصيلة الدم'],
  ['allergy', 'الحساسية'],
  ['chronic', 'أمراض مزمنة'],
  ['meds', 'الأدوية'],
  ['sugar', 'آخر سكر'],
  ['bp', 'آخر ضغط'],
  ['contacts', 'أرقام الطوارئ'],
];

/** «O+» in a list stays so, and is not turned round to «+O». */
const bloodGroups = bloodGroupOptions
  .filter(Boolean)
  .map((group) => [group, /[+-]$/.test(group) ? `${group}\u200e` : group.replace('عارف', 'عارفة')] as const);

/** The code of the text that is shown; '' until it is made, and where the text is too long for one. */
function useCode(text: string): string {
  const [made, setMade] = useState({ text: '', code: '' });
  useEffect(() => {
    let late = false;
    void qrSvg(text).then((code) => late || setMade({ text, code }));
    return () => {
      late = true;
    };
  }, [text]);
  return made.text === text ? made.code : '';
}

/**
 * The medicines on the card. The medicine times know no person: where several people live on the device, a list of the
 * person's own takes their place, and a sentence tells whose medicines these are.
 */
function cardMedicines(p: AdultProfile): [names: string[], whose: ComponentChildren] {
  const namesOf = (list: readonly { name: string }[]) => list.map(({ name }) => name.trim()).filter(Boolean);
  const listed = medicinesOf(p);
  const [own, others] = [namesOf(listed), namesOf(medicinesBeside(listed))];
  if (livesAlone() || others.length === 0) return [[...own, ...others], null];
  const times = <PageLink to="/meds">مواعيد الدوا</PageLink>;
  if (own.length === 0) {
    const whose = (
      <>الأدوية اللي على الكارت هي أدوية البيت كله، من {times}. لو مش كلها لصاحب الكارت، شيلي «الأدوية» من فوق.</>
    );
    // Paper and picture leave without that sentence.
    return [[`${others.join('، ')} (أدوية البيت كله)`], whose];
  }
  // Whoever adds a grandchild still takes the same medicines: the rescuer reads them, and that they may be the child's.
  if (adultProfiles.load().adults.length < 2) {
    const whose = (
      <>
        الأدوية اللي في {times} بتاعة البيت كله، فبتظهر على الكارت بعد «في البيت كمان». اللي بياخده صاحب الكارت منها،
        ضيفيه لقايمته.
      </>
    );
    return [[...own, `في البيت كمان: ${others.join('، ')}`], whose];
  }
  const whose = (
    <>على الكارت قايمة أدوية صاحبه بس. الأدوية اللي في {times} بتاعة البيت كله: لو فيها حاجة بياخدها، ضيفيها لقايمته.</>
  );
  return [own, whose];
}

/** What helps whoever helps: on the screen, as a code, as a picture, on paper and on the phone's home screen. */
export function EmergencyCardSection(part: AdultPart) {
  const { p } = part;
  useHouseholdRecords();
  const [options, updateOptions] = useStore(emergencyCardOptions);
  const [medicines, whose] = cardMedicines(p);
  const [showsCode, setShowsCode] = useState(false);
  const [status, setStatus] = useState('');

  const rows = cardRows(p, medicines, lastReadingsOf(p), options);
  const text = cardText(rows);
  const code = useCode(text);
  const print = usePrintSheet(() => <PrintCard rows={rows} code={code} />, 'ec-print', 'printing-ecard');

  const widget = {
    name: options.name ? p.name : '',
    blood: options.blood ? p.blood : '',
    allergies: options.allergy ? p.allergies : '',
    contact: options.contacts ? asDialled(firstContact(p)) : '',
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: the texts count, not the object around them
  useEffect(() => updateCardWidget(widget), Object.values(widget));

  const savePicture = async () => {
    setStatus('');
    try {
      const picture = new File([await drawCard(rows, code || (await qrSvg(text)))], 'emergency-card.png', {
        type: 'image/png',
      });
      const outcome = await handOverFile(picture, 'كارت الطوارئ');
      setStatus(
        outcome === 'saved' ? 'الصورة نزلت على جهازك.' : outcome === 'no' ? 'الصورة ما اتحفظتش على الجهاز ده.' : '',
      );
    } catch {
      setStatus('الصورة ما اتعملتش. جربي الطباعة.');
    }
  };

  const known = [p.blood, p.allergies, p.contactName].filter(Boolean);
  const year = birthYearOf({ ...p, birthYear: '' });
  return (
    <RecordSection
      title="كارت الطوارئ"
      id="card-form"
      line={
        known.length > 0 &&
        known.map((text, at) => (
          <>
            {at > 0 && '، '}
            <UserText>{text}</UserText>
          </>
        ))
      }
    >
      <p class="dz-wp">
        معلومات تفيد أي حد يساعدك في طارئ. اكتبيها بنفسك، وهي على الجهاز ده بس. في الطوارئ اتصلي بالإسعاف{' '}
        <a href="tel:123">١٢٣</a>.
      </p>
      <p>
        <b>إيه اللي يظهر على الكارت؟</b>
      </p>
      {/* biome-ignore lint/a11y/useSemanticElements: a fieldset cannot be laid out as a row everywhere */}
      <div class="dz-strip is-soft" role="group" aria-label="إيه اللي يظهر على الكارت؟">
        {chips.map(([option, label]) => (
          <button
            key={option}
            type="button"
            class="dz-chip"
            aria-pressed={options[option] === 1}
            onClick={() => updateOptions((fresh) => ({ ...fresh, [option]: fresh[option] ? 0 : 1 }))}
          >
            {options[option] ? '✓ ' : ''}
            {label}
          </button>
        ))}
      </div>
      {options.meds === 1 && <UnreadableNote of={[personalTools, scheduledMedicines]} />}
      {options.meds === 1 && whose && <p class="dz-callout is-note">{whose}</p>}
      {(options.bp === 1 || options.sugar === 1) && <HouseholdListsNote p={p} />}
      <p class="dz-wp dz-small">
        أي حد يصوّر الكارت أو يمسح الكود هيشوف اللي إنتي مختارة تحطيه بس. شيلي أي حقل مش لازم يظهر. الكود والصورة
        والطباعة كلهم بنفس المحتوى بالظبط.
      </p>
      <TextField label="اسم صاحب الكارت" {...answer(part, 'name')} />
      <div class="dz-pair">
        <NumericField
          label="سنة الميلاد"
          maxLength={4}
          placeholder={`مثال: ${toArabicDigits(year || '1985')}`}
          {...answer(part, 'birthYear')}
        />
        <ListField label="فصيلة الدم" options={bloodGroups} empty="اختاري" {...answer(part, 'blood')} />
      </div>
      <h3 class="dz-sh">أرقام ناس تتصلي بيهم في الطوارئ</h3>
      <p class="dz-wp dz-small">
        دي أرقام أب/أم/زوج/صاحب — مش رقمك إنتي. أرقام التليفون بتتكتب وتظهر بالأرقام اللاتينية عشان تتقرا وتتطلب صح،
        والباقي كله بالأرقام العربية.
      </p>
      <TextField label="رقم ١ — اسم الشخص" {...answer(part, 'contactName')} />
      <AmountField label="رقمه" aria-label="رقمه: رقم ١" keys="tel" {...answer(part, 'contactPhone')} />
      <TextField label="رقم ٢ — اسم الشخص" {...answer(part, 'contact2Name')} />
      <AmountField label="رقمه" aria-label="رقمه: رقم ٢" keys="tel" {...answer(part, 'contact2Phone')} />

      <div class="dz-card is-lit" id="card">
        <dl class="dz-facts">
          {rows.map(({ k, label, val, big }) => (
            <div key={k} class={`${big ? 'is-big' : ''}${val.length > 30 ? ' is-long' : ''}`}>
              <dt>{label.replace(' بـ', '\u00a0بـ')}:</dt>
              <dd>
                <AsTyped dial={k === 'c1' || k === 'c2'}>{val}</AsTyped>
              </dd>
            </div>
          ))}
        </dl>
      </div>
      <div class="dz-actions">
        <PrintButton isMain onClick={print}>
          طباعة / PDF
        </PrintButton>
        <button type="button" class="dz-btn is-quiet" onClick={savePicture}>
          حفظ كصورة
        </button>
        <button
          type="button"
          class="dz-btn is-quiet"
          aria-expanded={showsCode}
          onClick={() => setShowsCode(!showsCode)}
        >
          اعرضي QR
        </button>
      </div>
      <p class="dz-status" role="status">
        {status}
      </p>
      {showsCode && (
        <div class="ec-code">
          {code && (
            <div role="img" aria-label="كود QR فيه كلام الكارت">
              <StaticSvg markup={code} />
            </div>
          )}
          <p class="dz-wp dz-small">
            أي حد يمسح الكود يقرا اللي إنتي مختارة تحطيه كنص — مش لينك ولا سيرفر. الطوارئ في مصر:{' '}
            <b>
              <a href={`tel:${ambulanceNumber}`}>{ambulanceNumber}</a>
            </b>{' '}
            إسعاف.
          </p>
          <div class="ec-text" dir="rtl">
            <AsTyped>{text}</AsTyped>
          </div>
        </div>
      )}
    </RecordSection>
  );
}
