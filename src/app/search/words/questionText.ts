/** One way of writing for a question and the texts that it is compared with. Latin letters keep their case. */
export function normalizeArabicQuestion(text: string): string {
  return text
    .replace(/[\u064B-\u0652\u0670\u0640]/g, '')
    .replace(/[أإآٱ]/g, 'ا')
    .replace(/ى/g, 'ي')
    .replace(/ة/g, 'ه')
    .replace(/ؤ/g, 'و')
    .replace(/ئ/g, 'ي')
    .replace(/[^\u0621-\u064AA-Za-z0-9]+/g, ' ')
    .trim();
}
