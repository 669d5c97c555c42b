import { latinNumber } from '../../lib/digits';
import { fullLower, fullUpper, heightInCm, lowPressureBelow } from '../../lib/measured';
import type { FastingSourceKey } from './sources';

/** 'ram' is the month of Ramadan, 'if' intermittent fasting. */
export type FastingMode = 'ram' | 'if';
export type SugarUnit = 'mg' | 'mmol';

export interface FastingBox {
  /** A note informs; anything else warns. */
  isNote?: boolean;
  text: string;
  src?: readonly FastingSourceKey[];
}

/** The number that a typed text begins with: '7,5' is 7.5, '١٢٠ مجم' is 120, and of '300-350' the first one warns already. */
export function parseLooseNumber(value: string): number | null {
  const [number] = /^\s*(\d+\.?\d*|\.\d+)/.exec(latinNumber(value).replace(/[,،]/, '.')) ?? [];
  return number === undefined ? null : Number(number);
}

/** Nobody counts thousandths of a calorie: '1,800' is 1800. */
export const parseCalories = (value: string): number | null =>
  parseLooseNumber(latinNumber(value).replace(/^(\s*[1-9]\d?)[.,،٬ ](?=\d{3}(?!\d))/, '$1'));

/** Calories that nobody lives on day after day: no goal to hold somebody to. A day without any is one of fasting. */
export const isTooLittle = (calories: number | null) => calories !== null && calories > 0 && calories < 800;

/**
 * Meters show 20 to 600 mg/dL, or 1.1 to 33.3 mmol/L. A number outside one of them belongs to the other, whatever unit
 * somebody chose on the first day: 18 mmol/L must not be taken for a sugar that is far too low.
 */
export function unitOfReading(sugar: number, chosen: SugarUnit): SugarUnit {
  if (sugar > 0 && sugar < 20) return 'mmol';
  return sugar > 35 ? 'mg' : chosen;
}

const inMmol = (sugar: number, chosen: SugarUnit) => (unitOfReading(sugar, chosen) === 'mmol' ? sugar : sugar / 18);
export const unitNames = { mg: 'mg/dL', mmol: 'mmol/L' } as const;

const lowBelowMmol = 4;
/** 300 mg/dL. */
const highAboveMmol = 300 / 18;

/** Whether a reading alone is a reason to break the fast. */
export function sugarDanger(sugar: string, unit: SugarUnit): 'low' | 'high' | undefined {
  const value = parseLooseNumber(sugar);
  if (value === null) return undefined;
  const mmol = inMmol(value, unit);
  if (mmol < lowBelowMmol) return 'low';
  return mmol > highAboveMmol ? 'high' : undefined;
}

/** Whether a sugar has reached the limit that somebody's doctor set. */
export function reachesLimit(sugar: string, unit: SugarUnit, highSugar: string): boolean {
  const value = parseLooseNumber(sugar);
  const limit = parseLooseNumber(highSugar);
  return value !== null && limit !== null && inMmol(value, unit) >= inMmol(limit, unit);
}

/** Whether a pressure cannot wait for the next visit. A pregnant woman's limits are lower. */
export function pressureDanger(
  sys: string,
  dia: string,
  ill: readonly string[],
): 'pressure' | 'pregnantPressure' | 'lowPressure' | undefined {
  // One number is enough.
  const high = fullUpper(parseLooseNumber(sys) ?? Number.NaN);
  const low = fullLower(parseLooseNumber(dia) ?? Number.NaN);
  if (high < lowPressureBelow && !(low >= 90)) return 'lowPressure';
  if (ill.includes('preg') && (high >= 140 || low >= 90)) return 'pregnantPressure';
  return high >= 180 || low >= 120 ? 'pressure' : undefined;
}

export type SymptomDanger = 'unmeasured' | 'faint' | 'pregnant';

/** What the symptoms of a day may mean, given the illnesses and whether the sugar was measured. */
export function symptomDangers(sx: readonly string[], ill: readonly string[], sugar: string): SymptomDanger[] {
  const isFaint = sx.includes('faint');
  const isUnwell = isFaint || sx.includes('diz');
  const dangers: SymptomDanger[] = [];
  if (ill.includes('dm') && parseLooseNumber(sugar) === null && (isUnwell || sx.includes('tired'))) {
    dangers.push('unmeasured');
  }
  // In pregnancy a headache may come from the pressure.
  if (ill.includes('preg') && (isUnwell || sx.includes('head'))) dangers.push('pregnant');
  else if (isFaint) dangers.push('faint');
  return dangers;
}

function pressureBox(sys: string, dia: string): FastingBox[] {
  const high = fullUpper(parseLooseNumber(sys) ?? Number.NaN);
  const low = fullLower(parseLooseNumber(dia) ?? Number.NaN);
  if (Number.isNaN(high) || Number.isNaN(low)) return [];
  const reading = `ضغطك المسجل ${high}/${low}`;
  if (high >= 135 || low >= 85) {
    return [
      {
        text: `${reading}. حسب NHS، القراءة ١٣٥/٨٥ أو أكتر لما بتتاخد في البيت بتتحسب مرتفعة (و١٤٠/٩٠ أو أكتر عند الدكتور). ده مش تشخيص. كلّمي دكتورك وورّيه القراءات.`,
        src: ['bp'],
      },
    ];
  }
  if (high < 90 || low < 60) {
    return [
      {
        text: `${reading}. NHS بتعرّف الضغط المنخفض إنه أقل من ٩٠/٦٠. ممكن يسبب دوخة أو إغماء. ده مش تشخيص. كلّمي دكتورك لو الأعراض بتتكرر.`,
        src: ['lowbp'],
      },
    ];
  }
  return [];
}

function sugarBoxes(sugar: string, unit: SugarUnit, highSugar: string, diabetic: boolean): FastingBox[] {
  const value = parseLooseNumber(sugar);
  if (value === null) return [];
  const boxes: FastingBox[] = [];
  const mmol = inMmol(value, unit);
  if (mmol < lowBelowMmol) {
    const own = unitOfReading(value, unit);
    const converted = own === 'mg' ? ` (حوالي ${mmol.toFixed(1)} mmol/L بقسمة على 18، حسبتها أنا)` : '';
    boxes.push({
      text: `سكرك المسجل ${value} ${unitNames[own]}${converted}. NHS بتقول إن السكر أقل من ٤ mmol/L بيتعامل معاه بسرعة بحاجة سكرية سريعة وبعدها أكل نشوي، وDiabetes UK بتقول لو عندك سكر وانتي صايمة لازم تفطري وتتعاملي معاه. اطلبي مساعدة طبية لو الحالة مش بتتحسن.`,
      src: ['hypo', 'duk'],
    });
  }
  const limit = parseLooseNumber(highSugar);
  if (reachesLimit(sugar, unit, highSugar)) {
    boxes.push({
      text: `سكرك المسجل ${value} وده وصل أو عدى الحد اللي انتي كتبتيه (${limit}). Diabetes UK بتقول: لو عدّيتي الحد اللي دكتورك حدده، افطري بشرب ميه واطلبي مشورة طبية.`,
      src: ['duk'],
    });
  } else if (limit === null && diabetic) {
    boxes.push({
      isNote: true,
      text: 'حد السكر العالي بتاعك لسه مش مكتوب، فالتنبيه بيظهر فوق ٣٠٠ مجم بس. Diabetes UK بتقول: اسألي دكتورك عن رقمك. اكتبيه في البيانات الأولى.',
    });
  }
  return boxes;
}

/** What the readings of a day say. Every argument but the last is text as it was typed. */
export const fastingReadingWarnings = (
  sugar: string,
  unit: SugarUnit,
  sys: string,
  dia: string,
  highSugar: string,
  diabetic: boolean,
): FastingBox[] => [...pressureBox(sys, dia), ...sugarBoxes(sugar, unit, highSugar, diabetic)];

const mayoOnDiabetes = 'Mayo Clinic بتقول إن الصيام المتقطع ممكن يأثر على إدارة السكر.';

/** With a weak heart or weak kidneys water can gather in the lungs: no page may urge such a person to drink more. */
export const hasLimitedWater = (ill: readonly string[]) => ill.includes('heart') || ill.includes('kidney');

/** A body that still grows, or is thin already, is not put on a diet of hours. */
function thinOrYoungBox(age: number | null, weight: string, height: string): FastingBox[] {
  const kg = parseLooseNumber(weight);
  const cm = heightInCm(parseLooseNumber(height) ?? 0);
  const isThin = kg !== null && cm > 100 && kg / (cm / 100) ** 2 < 18.5;
  const isYoung = age !== null && age < 18;
  if (!isThin && !isYoung) return [];
  // The limit for thin people is that of adults.
  const why = isYoung ? 'الجسم قبل ١٨ سنة لسه بيكبر' : 'وزنك أقل من الطبيعي لطولك';
  return [{ text: `${why}، والصيام المتقطع ممكن يأذي. لازم دكتور يوافق عليه الأول.` }];
}

/** What somebody's illnesses, age and body say about fasting. */
export function fastingConditionWarnings(
  ill: readonly string[],
  mode: FastingMode,
  { age, weight = '', height = '' }: { age: string; weight?: string; height?: string },
): FastingBox[] {
  const isRamadan = mode === 'ram';
  const boxes: FastingBox[] = [];
  if (ill.includes('dm')) {
    boxes.push({
      text: `عندك سكر: Diabetes UK بتقول لازم تكلمي فريقك الطبي قبل الصيام عشان تعرفي الخطر وتحطي خطة. قرار الصيام بتاعك، بس من غير خطة فالمخاطرة أعلى. وكمان بتقول الصيام ممكن يزود خطر لو في مضاعفات زي القلب والكلى.${isRamadan ? '' : ` ${mayoOnDiabetes}`}`,
      src: ['duk'],
    });
  }
  if (ill.includes('preg')) {
    boxes.push(
      isRamadan
        ? {
            text: 'حمل أو رضاعة: لو الصيام ممكن يتعبك أو يتعب طفلك، افطري واقضي الأيام بعدين. اسألي دكتورك، ودار الإفتاء على ١٠٧.',
          }
        : {
            text: 'حمل أو رضاعة: Mayo Clinic بتقول الصيام المتقطع ممكن مايكونش نمط صحي للحامل والمرضع. كلّمي دكتورك.',
            src: ['mayo'],
          },
    );
  }
  if (!isRamadan && ill.includes('eat')) {
    boxes.push({
      text: 'اضطراب الأكل: Mayo Clinic بتقول الصيام المتقطع ممكن مايكونش مناسب. كلّمي متخصص.',
      src: ['mayo'],
    });
  }
  if (!isRamadan && ill.includes('bone')) {
    boxes.push({
      text: 'خطر هشاشة العظام أو السقوط: Mayo Clinic بتذكرها ضمن اللي الصيام المتقطع ممكن مايكونش مناسب ليهم.',
      src: ['mayo'],
    });
  }
  if (!ill.includes('dm') && ['heart', 'kidney', 'bp', 'other'].some((id) => ill.includes(id))) {
    boxes.push({
      isNote: true,
      text: 'مفيش مصدر اتقرا بيتكلم عن الصيام مع الحالة اللي اخترتيها (قلب أو كلى أو ضغط أو تانية). اسألي دكتورك قبل ما تصومي.',
    });
  }
  const years = parseLooseNumber(age);
  if (isRamadan && years !== null && years < 15) {
    boxes.push({ isNote: true, text: 'الصيام مش فرض قبل البلوغ. دار الإفتاء بترد على الأسئلة على ١٠٧.' });
  }
  return isRamadan ? boxes : [...thinOrYoungBox(years, weight, height), ...boxes];
}
