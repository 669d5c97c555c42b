import { madeAt } from '../../lib/ids';
import { normalizeName } from '../../lib/searchText';
import { countKeepsakes, namesOf, stayedBehind } from '../../services/backup/keepsakes';
import { tellNext } from '../../services/backup/undoRestore';
import { resumeReminders } from '../../services/reminders/planReminders';
import { adultProfiles } from '../adults';
import { childRecords } from '../children';
import { countMissingPapers } from '../family/movePapers';
import { nameAndDose } from '../medicines/cameAlong';
import { isSameMedicine } from '../medicines/intakes';
import { doseTimes } from '../medicines/medicineTimes';
import type { PtoolsMedicine } from '../medicines/ownMedicine';
import { personalTools } from '../tools/personalTools';

const namesTwice = (people: readonly { name: string }[]): string[] => {
  const names = people.map(({ name }) => name.trim()).filter(Boolean);
  // «ادم» on one phone is آدم on the other.
  const alike = names.map(normalizeName);
  return Array.from(new Set(names.filter((_, at) => alike.indexOf(alike[at] ?? '') < at)));
};

/** The insulin of the morning and that of the evening are two rows, and both are taken. */
function haveOtherHours(one: PtoolsMedicine, other: PtoolsMedicine): boolean {
  const [hours, others] = [doseTimes(one.rt), doseTimes(other.rt)];
  return hours.length > 0 && others.length > 0 && !hours.some((clock) => others.includes(clock));
}

/** Of a medicine that stands here twice, the one that was written down first. */
const olderDoses = (meds: readonly PtoolsMedicine[]): string[] =>
  meds
    .filter((one, at) =>
      meds.some(
        (other, place) =>
          isSameMedicine(one)(other) &&
          !haveOtherHours(one, other) &&
          (madeAt(other.id) - madeAt(one.id) || at - place) > 0,
      ),
    )
    .map(nameAndDose);

/**
 * Two phones of a family may each have a file of the same child, or two doses of one medicine: then it is given twice. As
 * `said`.
 */
export function saidOfTwins(): string {
  const { adults } = adultProfiles.load();
  const { children } = childRecords.load();
  const files = [...namesTwice(adults), ...namesTwice(children)].join('، ');
  const medicines = [...adults, ...children].flatMap(({ id }) => olderDoses(personalTools.of(id).meds)).join('، ');
  return [
    files && ` وفيه ملفين باسم ${files}: لو لنفس الشخص، سيبي الأكمل وامسحي التاني، عشان ميعاد الدوا ما يتكررش.`,
    medicines &&
      ` وفيه دوا متسجل مرتين. لو جرعته اتغيرت، امسحي القديم من قايمة الأدوية، عشان ما يتاخدش مرتين: ${medicines}.`,
  ].join('');
}

/** Leaves word for the next start of what did not come along with a restore. */
export async function tellWhatCame(stays: unknown, declined = 0): Promise<void> {
  const papers = await countMissingPapers().catch(() => 0);
  const missing = [
    ...(declined > 0 ? [`تسجيلات ما اتضافتش (${declined})`] : []),
    ...(papers > 0 ? [`الأوراق المتصورة (${papers})`] : []),
    ...namesOf(stayedBehind(stays, await countKeepsakes())).map(([, name]) => name),
  ];
  const twins = saidOfTwins();
  if (missing.length === 0) return void tellNext(twins ? `بياناتك رجعت من النسخة.${twins}` : 'done');
  tellNext(
    `بياناتك رجعت من النسخة، ما عدا: ${missing.join('، ')}. لو الموبايل القديم لسه معاكي، احفظيها منه قبل ما تمسحيه.${twins}`,
  );
}

/** A question for permission that nobody answers does not hold up the restored app for longer. */
const longestQuestionMs = 15_000;
const wait = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));

/**
 * After a restore the page begins anew, and names what did not come along. `stays`: what the backup says of it. `declined`:
 * how many of its entries somebody did not want.
 */
export async function startAnew(pauseMs: number, stays: unknown, declined = 0): Promise<void> {
  await Promise.all([wait(pauseMs), Promise.race([resumeReminders(), wait(longestQuestionMs)])]);
  await tellWhatCame(stays, declined);
  location.reload();
}
