import { type FoodPlace, foodHoursRules } from '../data/foodHours';

const outageSite = ' (FoodSafety.gov)';

export interface FoodVerdict {
  /** Whether the food may be kept. */
  within: boolean;
  text: string;
}

/** Whether food that stood there for so long may be kept. Whoever is not sure of the time throws it away. */
export function foodVerdict(place: FoodPlace, bandId: string): FoodVerdict | undefined {
  const { limit, bands } = foodHoursRules[place];
  const band = bands.find(({ id }) => id === bandId);
  if (!band) return undefined;
  const unsure = band.id === 'u';
  const within = !unsure && band.hi <= limit;
  const text = within ? keepText(place, limit) : throwAwayText(place, limit, unsure);
  return { within, text };
}

function keepText(place: FoodPlace, limit: number): string {
  switch (place) {
    case 'room':
    case 'hot': {
      const rule = place === 'hot' ? 'ساعة واحدة في الحر الشديد (فوق ٣٢ درجة)' : 'ساعتين برة التلاجة';
      return `جوه المدة المسموحة: ${rule}. الأكل يدخل التلاجة فورا، ومايطلعش تاني غير وقت الأكل. لو المدة عدت الحد ولو بربع ساعة، اختاري المدة اللي بعدها.`;
    }
    case 'fridge':
      return `جوه المدة المسموحة: التلاجة المقفولة بتحفظ الأكل لحد ٤ ساعات من غير كهربا${outageSite}. سيبي الباب مقفول. الساعات مش ضمان: الأكل ينفع لو حرارته ٤ درجات أو أقل.`;
    default: {
      const freezer = place === 'freezer_full' ? 'المليان' : 'اللي نصه مليان';
      return `الفريزر ${freezer} بيحفظ الأكل لحد ${limit} ساعة وبابه مقفول${outageSite}. الساعات مش ضمان. ${refreeze}`;
    }
  }
}

const refreeze =
  'الأكل اللي لسه فيه بلورات تلج، أو حرارته ٤ درجات أو أقل، ينفع يتجمد تاني. غير كده ارميه، وممنوع تدوقيه عشان تحكمي.';

function throwAwayText(place: FoodPlace, limit: number, unsure: boolean): string {
  switch (place) {
    case 'room':
    case 'hot':
      return `${unsure ? 'مش عارفة المدة؟ اعتبريها عدت المسموح.' : 'المدة عدت المسموح.'} الأكل ده لازم يترمى. وممنوع تدوقيه عشان تحكمي، لأن الطعم والريحة مش دليل أمان (FDA وUSDA وFoodSafety.gov).`;
    case 'fridge':
      return `${unsure ? 'مش عارفة المدة؟ اعتبريها أكتر من ٤ ساعات.' : 'أكتر من ٤ ساعات من غير كهربا.'} اللحمة والفراخ والسمك والبيض والبواقي والألبان والخضار المقطع لازم يترموا${outageSite}. وممنوع تدوقيهم عشان تحكمي.`;
    default: {
      const hours = `أكتر من ${limit} ساعة`;
      return `${unsure ? `مش عارفة المدة؟ اعتبريها ${hours}.` : `${hours} من غير كهربا.`} الشكل والريحة مش دليل. ${refreeze}`;
    }
  }
}
