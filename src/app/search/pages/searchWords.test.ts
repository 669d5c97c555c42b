import { expect, test } from 'vitest';
import { normalizeSearchText } from '../../../lib/searchText';
import { wordList, wordsOfStem } from '../words/wordForms';
import { wordStem } from '../words/wordStem';
import { wordsOfNames } from './names/pageNames';
import { searchQueryTokens } from './queryTokens';
import { expandSearchToken, normalizedSynonymGroups } from './synonyms';
import { wholeSearchEntries } from './wholeIndex';

test.each([
  ['أنِيمِيـــا', 'انيميا'],
  ['  COVID-19،  مستشفى/طوارئ؟ 🙂 ', 'covid 19 مستشفي طواري'],
  ['١٢٣ 123', '١٢٣ 123'],
  ['ماء', 'ماء'],
])('%s is written as %s', (text, plain) => {
  expect(normalizeSearchText(text)).toBe(plain);
  expect(normalizeSearchText(plain)).toBe(plain);
});

test.each([
  ['؟ ...', []],
  ['ألم في بطني', ['بطن']],
  ['وجع راسي', ['وجع', 'راس']],
  ['ابني عنده سخونية', ['سخونيه']],
  ['عنده', ['عنده']],
  ['بقاله اسبوع كحة', ['كحه']],
  ['اسبوع', ['اسبوع']],
  ['الأنيميا', ['انيميا']],
  ['COVID 19', ['covid', '19']],
  ['علاج الإمساك بالأعشاب', ['امساك']],
  ['سكر سكر', ['سكر', 'سكر']],
  ['الضهر ورجلها ومش عارف', ['ظهر', 'رجلين']],
  ['كحة من ٣ ايام', ['كحه']],
  ['ابويا بيعملها على نفسه', ['سلس']],
  ['قلقانه على نفسي', ['قلقانه', 'نفسي']],
])('"%s" looks for %j', (query, tokens) => expect(searchQueryTokens(query)).toEqual(tokens));

test('each word of the guide can be found by its stem', () => {
  const texts = wholeSearchEntries.map(({ nl, nh, nk, nb }) => `${nl} ${nh} ${nk} ${nb}`);
  const words = new Set([...wordsOfNames, ...texts.join(' ').split(' ')]);
  words.delete('');
  expect(words.size).toBeGreaterThan(5000);
  expect([...words].filter((word) => wordsOfStem(wordStem(word), wordList([word])).length === 0)).toEqual([]);
});

/** The numbers, counted from 1, of the groups whose every term is among the synonyms of the token. */
const reachedGroups = (token: string) => {
  const found = new Set([token, ...expandSearchToken(token).syn]);
  return normalizedSynonymGroups.flatMap((group, at) => (group.every((term) => found.has(term)) ? [at + 1] : []));
};

test('a word finds its other names', () => {
  expect(expandSearchToken('كحه').syn).toEqual(['سعال', 'cough', 'سعاله', 'بكح', 'بتكح']);
  expect(expandSearchToken('سكر').syn).toEqual(
    'سكري السكري diabetes diabetic insulin انسولين الانسولين جلوكوز glucose'
      .split(' ')
      .concat('سكر عالي', 'السكر', 'عطش شديد', 'تبول كتير', 'نقص سكر'),
  );
  expect(expandSearchToken('سخسخ')).toEqual({ direct: ['سخسخ'], syn: [] });
});

test.each([
  ['diab', [7]],
  ['سرطان', [1, 104, 145, 146]],
  ['حساسيه', [15, 43, 52, 53, 131]],
  ['123', [89]],
])('"%s" reaches the groups %j', (token, groups) => expect(reachedGroups(token)).toEqual(groups));
