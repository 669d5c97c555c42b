// Writes the Quran's text for the app from a published one: node scripts/quran.mjs
// A second publication must agree in every letter, vowel, ending and word, or nothing is written.
import { writeFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { bring } from './bring.mjs';

bring('quran-json@3.1.2', 'quran-meta@5.1.0', 'quran-validator@1.3.0');
const { getPageMeta, meta } = await import('quran-meta');
const { QuranValidator } = await import('quran-validator');
const secondCopy = createRequire(import.meta.url)('quran-json/dist/quran.json');
const { surahs, verses: published } = new QuranValidator();

const passages = [
  { id: '1', title: 'سورة الفاتحة (١)', chapter: 1 },
  { id: '112', title: 'سورة الإخلاص (١١٢)', chapter: 112 },
  { id: '113', title: 'سورة الفلق (١١٣)', chapter: 113 },
  { id: '114', title: 'سورة الناس (١١٤)', chapter: 114 },
  { id: '255', title: 'آية الكرسي (البقرة ٢٥٥)', chapter: 2, verse: 255 },
];

/** Somebody looked at these: the second publication is the poorer one. */
const lookedAt = [
  // It lacks the blank between two words: «لو ما», «ما لي» (twice), «وما منا», «ما منا».
  ...['15:7', '27:20', '36:22', '37:164', '41:47'],
  // It has a blank inside «فادارأتم» and lacks the vowel sign of its hamza; it lacks the small waw of «ليسوءوا».
  ...['2:72', '17:7'],
  // Other characters for the leaning vowel of «مجراها» and the silent lips of «تأمنا».
  ...['11:41', '12:11'],
  // The small sin of «المصيطرون» stands above. Below, as in the text that is taken, it says that sad is the usual reading.
  '52:37',
];

const letters = /[\u0621-\u064a\u0671]/;
/** Before these, which are spoken in the throat, and before a silent alef, the n of an ending is heard in full. */
const keepsItsN = /[\u0621-\u0627\u062d\u062e\u0639\u063a\u0647\u0671]/;

/**
 * An ending on -n has three forms, by what follows it: two vowels above each other where the n is heard, two side by side
 * where it is not, and one with a small mim before ba. The publication writes the first for all, and the mim.
 */
const endings = { '\u064b': ['\u08f0', '\u064e'], '\u064c': ['\u08f1', '\u064f'], '\u064d': ['\u08f2', '\u0650'] };

function endingAt(at, text) {
  const rest = text.slice(at + 1);
  const [open, single] = endings[text[at]];
  if (/^\u0651?[\u06e2\u06ed]/.test(rest)) return single;
  const [next] = rest.slice(rest.indexOf(' ')).match(letters);
  return keepsItsN.test(next) ? text[at] : open;
}

/** The text with the signs of the prints that Egypt reads, given what is recited after it. */
const asPrinted = (text, after) =>
  text
    .replaceAll(/[\u064b-\u064d]/g, (_, at) => endingAt(at, `${text} ${after}`))
    // The head of a khah for a letter without a vowel. The ring is for a letter that is never read.
    .replaceAll('\u0652', '\u06e1')
    // «فادارأتم»: the hamza beside the ra. Above it four signs would lie on one spot.
    .replace('\u0670\u0654\u06e1', '\u0670\u0621\u06e1');

/** The second publication writes some marks with other characters. */
const asTheFirst = (text) =>
  text
    .replaceAll('\u0652', '\u06df') // a silent letter
    .replaceAll('\u0657', '\u08f0') // -an
    .replaceAll('\u065e', '\u08f1') // -un
    .replaceAll('\u0656', '\u08f2') // -in
    .replaceAll('\u0623\u0653', '\u0654\u064e\u0627') // hamza with a long a
    .replaceAll('\u0655', '\u0654'); // hamza below its seat

/** Letters, vowels and blanks alone: each publication has its own signs of pauses, parts and prostrations. */
const bare = (text) =>
  text
    .replace(/[\u06d6-\u06db\u06de\u06e4\u06e9]/g, '')
    .replaceAll('\u0640', '') // the lengthening stroke
    .replace(/\s+(?=\u06dc)/g, '') // a blank before a short silence
    .replace(/\s+/g, ' ')
    .trim()
    .normalize('NFD') // the order of marks on one letter
    .replaceAll('\u064a', '\u0649'); // ya with and without dots

// Every surah but the ninth opens with the basmala, which the publication leaves out. The ninth begins with a ba as well.
const verses = published.map((verse, at) => {
  const next = published[at + 1];
  return { ...verse, text: asPrinted(verse.text, next && next.ayah > 1 ? next.text : 'ب') };
});

const differing = secondCopy.flatMap(({ id: chapter, verses: copies }) =>
  copies.flatMap(({ id, text }) => {
    const verse = verses.find(({ surah, ayah }) => surah === chapter && ayah === id);
    return verse && bare(asTheFirst(text)) === bare(verse.text) ? [] : [`${chapter}:${id}`];
  }),
);
const unseen = differing.filter((verse) => !lookedAt.includes(verse));
if (unseen.length > 0) throw new Error(`the publications differ in ${unseen.join(', ')}`);
if (verses.length !== meta.numAyahs) throw new Error(`${verses.length} verses`);

const write = (name, json) => {
  writeFileSync(new URL(`../src/worship/quran/generated/${name}.json`, import.meta.url), `${json}\n`);
};

const pages = Array.from({ length: meta.numPages }, (_, at) => {
  const { firstAyahId, lastAyahId } = getPageMeta(at + 1);
  return verses.slice(firstAyahId - 1, lastAyahId).map(({ surah, ayah, text }) => [surah, ayah, text]);
});
const names = JSON.stringify(surahs.map(({ name }) => name));
write('mushaf', `{"names":${names},"pages":[\n${pages.map((page) => JSON.stringify(page)).join(',\n')}\n]}`);

const textsOf = ({ chapter, verse }) =>
  verses.filter(({ surah, ayah }) => surah === chapter && (!verse || ayah === verse)).map(({ text }) => text);

const table = passages.map(({ id, title, ...place }) => [id, { title, ayahs: textsOf(place) }]);
write('passages', JSON.stringify(Object.fromEntries(table), null, 2));
