import { handOverFile } from '../../services/phone/files';
import type { ChildTreatmentEntry } from '../childRecord';

/** Makes the phone's calendar ring half an hour before a child's next dose, also while the app is closed. */

const calendarStamp = (time: Date) => time.toISOString().replace(/[-:]|\.\d+Z/g, '');

/** Text in a calendar file: its commas, semicolons, backslashes and line breaks are escaped. */
const calendarText = (text: string) => text.replace(/[\\;,]/g, (mark) => `\\${mark}`).replace(/\r?\n/g, '\\n');

export function doseReminderIcsText(childName: string, entry: ChildTreatmentEntry): string {
  // The calendar gets clock times without a zone. Read as UTC they stay what they are.
  const start = new Date(`${entry.next}Z`);
  const end = new Date(start.getTime() + 15 * 60_000);
  const summary = calendarText(`جرعة ${childName}: ${entry.treatment}${entry.dose && ` - ${entry.dose}`}`);
  return [
    'BEGIN:VCALENDAR',
    'VERSION:2.0',
    'PRODID:-//pelano-kirot//ar',
    'BEGIN:VEVENT',
    `UID:${entry.id}@pelano-kirot`,
    `DTSTAMP:${calendarStamp(new Date())}Z`,
    `DTSTART:${calendarStamp(start)}`,
    `DTEND:${calendarStamp(end)}`,
    `SUMMARY:${summary}`,
    'BEGIN:VALARM',
    'ACTION:DISPLAY',
    `DESCRIPTION:${summary}`,
    'TRIGGER:-PT30M',
    'END:VALARM',
    'END:VEVENT',
    'END:VCALENDAR',
  ].join('\r\n');
}

/** 'no' also when the entry has no next dose. */
export async function downloadDoseReminderIcs(childName: string, entry: ChildTreatmentEntry) {
  if (Number.isNaN(Date.parse(entry.next))) return 'no';
  const file = new File([doseReminderIcsText(childName, entry)], 'dose-reminder.ics', { type: 'text/calendar' });
  return handOverFile(file, file.name);
}
