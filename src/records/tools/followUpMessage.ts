import { pregnancyFile } from '../../guides/women/pregnancyFile';
import { appName } from '../../lib/appInfo';
import { addDays, localDateKey } from '../../lib/dates';
import { longDate } from '../../lib/dateText';
import { ownWords } from '../../services/text/textPipeline';
import { visitsOf } from '../adultRecord';
import { adultProfiles } from '../adults';
import { familyFiles } from '../family/familyFiles';
import type { ListedMedicine } from '../medicines/ownMedicine';

/** A medicine as it is written down, in one line. */
export const medicineText = ({ name, dose, times }: ListedMedicine): string =>
  ownWords([name, dose, times].filter(Boolean).join(' - '));

/** The pregnancy file bears no name: it is hers whose card says so, or the only woman's. */
function visitsInPregnancy(personId: string) {
  const women = adultProfiles.load().adults.filter(({ kind }) => kind !== 'man');
  const mother = women.find(({ pregnant }) => pregnant === 'yes') ?? (women.length === 1 ? women[0] : undefined);
  const { next, remind } = pregnancyFile.load();
  return remind && mother?.id === personId ? [{ date: next, what: 'زيارة دكتور الحمل', place: '' }] : [];
}

/** Tomorrow's appointments: those of the family files, those on an adult's own card, and the visit of a pregnant woman. */
function tomorrowsAppointments(personId: string): string[] {
  const tomorrow = addDays(localDateKey(), 1);
  const own = adultProfiles.load().adults.flatMap((adult) => (adult.id === personId ? visitsOf(adult) : []));
  const texts = [...familyFiles.of(personId).appts, ...own, ...visitsInPregnancy(personId)]
    .filter(({ date }) => date === tomorrow)
    .map(({ what, place }) => `${what ? ownWords(what) : 'ميعاد'}${place && ` (${ownWords(place)})`}`);
  // Many people write one appointment down in both places.
  return [...new Set(texts)];
}

/** What tomorrow brings, for the relative who looks after somebody. */
export function followUpMessageText(pid: string, who: string, meds: readonly ListedMedicine[]): string {
  const appointments = tomorrowsAppointments(pid);
  // Whoever reads it only in the morning would go a day late.
  const day = longDate(addDays(localDateKey(), 1), { year: false });
  return [
    `تذكير لبكرة (${day})${who && ` لـ ${ownWords(who)}`}:`,
    appointments.length > 0 ? `المواعيد: ${appointments.join('، ')}` : 'مفيش مواعيد مسجلة بكرة.',
    ...(meds.length > 0 ? [`الدوا اللي الدكتور كتبه، زي ما هو مسجل: ${meds.map(medicineText).join('، ')}`] : []),
    `رسالة من ${appName}، الأرقام اللي كتبها صاحب الملف، مش نصيحة طبية.`,
  ].join('\n');
}
