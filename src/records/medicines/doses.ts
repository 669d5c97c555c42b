import { addDays, atClock, localDateKey } from '../../lib/dates';
import { madeAt } from '../../lib/ids';
import type { Update } from '../../services/stores/store';
import { adultProfiles } from '../adults';
import { type ChildTreatmentEntry, childNameOrDefault } from '../childRecord';
import { childRecords } from '../children';
import { personalTools } from '../tools/personalTools';
import { isSameMedicine, type MedicineIntakeEntry, withIntake, withoutIntake } from './intakes';
import { doseTimes } from './medicineTimes';
import { scheduledMedicines } from './scheduledMedicines';
import { withDoseTaken, withoutNext } from './treatments';

/** The next medicines of the household, wherever somebody wrote them down. */

/** Takes a note back. False: the device did not keep that. */
export type TakeBack = () => boolean;

export interface Dose {
  id: string;
  /** Epoch milliseconds. */
  at: number;
  medicine: string;
  /** '' in the household's list, which names nobody, and where only one person has a record. */
  who: string;
  /** Notes that it was taken just now. Nothing: the device did not keep it. */
  take: () => TakeBack | undefined;
  /** Ends a treatment that calls until somebody says so. */
  end?: () => TakeBack | undefined;
}

const hourMs = 3_600_000;
/** So long before its time a dose may be taken, and so long after it somebody may still note it. */
const nearMs = 4 * hourMs;

const isClock = (text: string) => /^([01]?\d|2[0-3]):[0-5]\d$/.test(text);

/** From half an hour before its time a dose is due. */
export const isDue = ({ at }: Pick<Dose, 'at'>, now = Date.now()): boolean => at - hourMs / 2 <= now;

/**
 * The doses until midnight that nobody has answered for, and one just after it that is due already. One whose time is over
 * stays for a few hours, or until the next one may be taken: two at once are never asked for.
 */
export function openDoses(clocks: readonly string[], log: readonly MedicineIntakeEntry[], now: number): number[] {
  const today = localDateKey(new Date(now));
  const valid = clocks.map((clock) => clock.trim()).filter(isClock);
  const times = [-1, 0, 1].flatMap((days) => valid.map((clock) => atClock(addDays(today, days), clock)));
  const doses = [...new Set(times)].sort((one, other) => one - other);
  /** Whoever takes a medicine an hour early has taken that dose, and not the one before it again. */
  const opens = doses.map((at, place) => at - Math.min(nearMs, (at - (doses[place - 1] ?? 0)) / 2));
  const placeAt = (time: number) => opens.filter((from) => from <= time).length - 1;
  const answered = log.map(({ t }) => placeAt(t));
  return doses.filter(
    (at, place) =>
      place >= placeAt(now) &&
      at > now - nearMs &&
      (localDateKey(new Date(at)) <= today || isDue({ at }, now)) &&
      !answered.includes(place),
  );
}

/** A change that can be taken back, where the device keeps it. */
const revocable = (isKept: boolean, takeBack: TakeBack) => (isKept ? takeBack : undefined);

interface MedicineWithLog {
  id: string;
  name: string;
  log: MedicineIntakeEntry[];
}

interface Plan {
  clocks: readonly string[];
  log: readonly MedicineIntakeEntry[];
}

/** Of medicines that are taken by the clock, day by day. */
const clockDoses = <Medicine extends MedicineWithLog>(
  medicines: readonly Medicine[],
  planOf: (medicine: Medicine) => Plan,
  update: Update<Medicine[]>,
  who: string,
  now: number,
): Dose[] =>
  medicines.flatMap((medicine) => {
    const { id, name } = medicine;
    const { clocks, log } = planOf(medicine);
    const change = (by: (fresh: Medicine) => Medicine) =>
      update((fresh) => fresh.map((other) => (other.id === id ? by(other) : other)));
    const take = () => {
      const entry = { t: Date.now(), s: 'taken' } as const;
      return revocable(
        change((fresh) => withIntake(fresh, entry)),
        () => change((fresh) => withoutIntake(fresh, entry)),
      );
    };
    // Whoever deletes a medicine and adds it with another hour has given today's dose already.
    const noted = madeAt(id);
    return openDoses(clocks, log, now)
      .filter((at) => at >= noted || noted > now)
      .map((at) => ({ id: `${id} ${at}`, at, medicine: name, who, take }));
  });

/** What children take every few hours: due until somebody says that it was given, or that the treatment is over. */
export function treatmentDoses({ children } = childRecords.load()): Dose[] {
  return children.flatMap(({ id: childId, name, meds }) =>
    meds.flatMap((entry) => {
      const { id, treatment, disease, dose, taken, next, zone } = entry;
      const at = new Date(next).getTime();
      if (!next || Number.isNaN(at)) return [];
      const change = (by: (fresh: ChildTreatmentEntry) => ChildTreatmentEntry) =>
        childRecords.update((fresh) => ({
          ...fresh,
          children: fresh.children.map((child) =>
            child.id === childId
              ? { ...child, meds: child.meds.map((other) => (other.id === id ? by(other) : other)) }
              : child,
          ),
        }));
      const takeBack = () => change((fresh) => ({ ...fresh, taken, next, zone }));
      return [
        {
          id: `${id} ${next}`,
          at,
          medicine: `${treatment || disease}${dose && ` - ${dose}`}`,
          who: childNameOrDefault(name),
          take: () =>
            revocable(
              change((fresh) => withDoseTaken(fresh)),
              takeBack,
            ),
          end: () => revocable(change(withoutNext), takeBack),
        },
      ];
    }),
  );
}

/** A copy from another phone may bring somebody's medicine a second time. It is asked for once, and one answer counts for both. */
const askedOnce = (doses: readonly Dose[]): Dose[] =>
  doses.flatMap((dose) => {
    const isSame = isSameMedicine({ name: dose.medicine });
    const same = doses.filter(({ at, medicine }) => at === dose.at && isSame({ name: medicine }));
    if (same[0] !== dose) return [];
    const take = () => {
      const taken = same.map((other) => other.take());
      return revocable(taken.every(Boolean), () => taken.map((takeBack) => takeBack?.()).every(Boolean));
    };
    return [{ ...dose, take }];
  });

/** Every open dose of the household, the earliest first. What stands in two lists is asked for once: one answer counts for both. */
export function allDoses(now = Date.now()): Dose[] {
  const people = [...adultProfiles.load().adults, ...childRecords.load().children];
  const owned = people.flatMap(({ id }) => personalTools.of(id).meds);
  const hasOneOwner = (medicine: { name: string }) => owned.filter(isSameMedicine(medicine)).length === 1;
  const listed = scheduledMedicines.load();

  const own = people.flatMap(({ id, name }) =>
    askedOnce(
      clockDoses(
        personalTools.of(id).meds,
        (medicine) => {
          const same = hasOneOwner(medicine) ? listed.filter(isSameMedicine(medicine)) : [];
          return {
            clocks: [...doseTimes(medicine.rt), ...same.flatMap(({ times }) => times)],
            log: [...medicine.log, ...same.flatMap(({ log }) => log)],
          };
        },
        (change) => personalTools.updateOf(id, (fresh) => ({ ...fresh, meds: change(fresh.meds) })),
        people.length < 2 ? '' : name,
        now,
      ),
    ),
  );
  const ofHousehold = clockDoses(
    listed.filter((medicine) => !hasOneOwner(medicine)),
    ({ times, log }) => ({ clocks: times, log }),
    scheduledMedicines.update,
    '',
    now,
  );
  const ofChildren = treatmentDoses().filter(({ at }) => at < now + 12 * hourMs);
  return [...ofHousehold, ...own, ...ofChildren].sort((one, other) => one.at - other.at);
}

/** What comes after the doses that are due: all that have the same time. */
export function nextDoses(doses: readonly Dose[], now = Date.now()): Dose[] {
  const [first, ...others] = doses.filter((dose) => !isDue(dose, now));
  return first ? [first, ...others.filter(({ at }) => at === first.at)] : [];
}
