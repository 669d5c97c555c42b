import { expect, test } from 'vitest';
import { stripArticlePrefix } from './article';
import { fromLatin } from './fromLatin';
import { soundKey } from './soundKey';
import { traitsOf } from './traits';
import { wordStem } from './wordStem';

test.each([
  ['السكر', 'سكر'],
  ['وبالليل', 'ليل'],
  ['العاب', 'عاب'],
  ['الم', 'الم'],
])('%s without its article is %s', (word, rest) => expect(stripArticlePrefix(word)).toBe(rest));

test.each([
  ['ورم', 'وارمه', 'ورمت', 'متورم', 'ورمها'],
  ['بياكل', 'مبياكلش', 'وبياكل'],
  ['ركبه', 'ركبتي', 'الركبه'],
  ['كحه', 'كحيت', 'بيكح', 'وبتكح'],
  ['احمر', 'حمرا', 'احمرت', 'احمرار', 'محمره'],
  ['شايف', 'بشوف', 'شافت'],
  ['بيشرب', 'بشرب', 'شربت'],
  ['بطن', 'بطنه', 'بطنها'],
])('%s and its other forms have one stem', (...forms) => expect(new Set(forms.map(wordStem)).size).toBe(1));

test('what turns is not the heart', () => expect(wordStem('اتقلبت')).not.toBe(wordStem('قلبها')));

test.each([
  ['da8t', 'ضغط'],
  ['so5oneya', 'سخونيه'],
  ['9oda3', 'صداع'],
  ['7ar2an', 'حرقان'],
  ['ضغت', 'ضغط'],
  ['7oboob', 'حبوب'],
  ['حبووب', 'حبوب'],
  ['sokkar', 'سكر'],
  ['emsak', 'امساك'],
])('%s sounds like %s', (typed, word) => expect(soundKey(typed)).toBe(soundKey(word)));

test('letters of one word stay apart', () => expect(soundKey('حبوب')).not.toBe(soundKey('حب')));

test.each([
  ['gedo', 'جدو'],
  ['nar', 'نار'],
  ['sot', 'صوت'],
  ['msh', 'مش'],
  ['sa3etha', 'ساعتها'],
  ['elnhrda', 'النهارده'],
  ['wbaba', 'وبابا'],
  ['breathing', 'breathing'],
])('%s is read as %s', (latin, word) => expect(fromLatin(latin)).toBe(word));

test('whoever types in Latin letters tells the same as in Arabic ones', () =>
  expect(traitsOf('gedo we2e3 3ala el ard w msh byrod').stems).toEqual(traitsOf('جدو وقع على الارض ومش بيرد').stems));
