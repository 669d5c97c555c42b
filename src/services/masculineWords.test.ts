import { readdirSync, readFileSync } from 'node:fs';
import { expect, test } from 'vitest';
import { toMasculine } from './masculineWords';

test.each([
  ['وروحي للدكتور', 'وروح للدكتور'],
  ['حطيه على جنبه وماتحركيش رقبته', 'حطه على جنبه وماتحركش رقبته'],
  ['راقبي نفسه، ومتستنيش بكرة', 'راقب نفسه، ومتستناش بكرة'],
  ['هتحسي بتحسن لما تنامي', 'هتحس بتحسن لما تنام'],
  ['علّمي اللي اتاخد، وسجّلي تاريخه', 'علّم اللي اتاخد، وسجّل تاريخه'],
  ['ميلي وادفعي بإيديكي، وتفعّلي التنبيه', 'ميل وادفع بإيديك، وتفعّل التنبيه'],
  ['تعدّليها وترجّعيه، وما حفظتيش حاجة، وقُومي دقيقة', 'تعدّلها وترجّعه، وما حفظتش حاجة، وقوم دقيقة'],
  ['كل سنة وانتي طيبة', 'كل سنة وانت طيب'],
  // Words that only look like a command to a woman
  ['قلبي بيدق وشغلي واقف', 'قلبي بيدق وشغلي واقف'],
  ['فشل كلي، علاج علمي، رقم قومي، تفتيش', 'فشل كلي، علاج علمي، رقم قومي، تفتيش'],
  ['لو محتاجة دكتور، دي علامات محتاجة مساعدة', 'لو محتاج دكتور، دي علامات محتاجة مساعدة'],
  ['علامات بسيطة، بس محتاجة كشف', 'علامات بسيطة، بس محتاجة كشف'],
  ['القراءة بتتغير ومحتاجة أسابيع، ولو محتاجة دواكي', 'القراءة بتتغير ومحتاجة أسابيع، ولو محتاج دواك'],
  // Both words stand there already
  ['اختاري/اختار، وتقدري/تقدر', 'اختار، وتقدر'],
  ['متزوج/ة، اكتبي/اختاري', 'متزوج/ة، اكتب/اختار'],
  ['ركبتي وودني ومعدتي', 'ركبتي وودني ومعدتي'],
  ['خلي مشي الطفل يبطئ', 'خلي مشي الطفل يبطئ'],
])('%s', (text, read) => expect(toMasculine(text)).toBe(read));

/** The last letter of these belongs to the verb: «خلي» is said to both. */
const sameForBoth =
  /(?:لاق|عد|خل|حم|عان|عن|شتر|نته|ختف|[بهت]د|يج|رم|جر|بن|غط|ود|ور|رب|هد|قو|أذ|بك|ساو|حتو|ستدع|مش|كف|غل|تاع|صح|رض|صف|رخ|نه|مل|تد|تتد|تن|طو|حك|ناد|دار)ي$|^[به]تصلي$/;
const names = new Set(['تنبيه', 'تايبيه', 'تورنيكيه']);
const feminine = /^[وف]?(?:[به]ت[\u0621-\u064a]+ي|مات[\u0621-\u064a]+يش|(?!ال)[تا][\u0621-\u064a]{2,}ي(?:ه|ها|هم))$/;

test('no text keeps a verb in the feminine for men', () => {
  const files = readdirSync('src', { recursive: true, encoding: 'utf8' }).filter(
    (file) => /\.tsx?$/.test(file) && !/\.test\.|masculineWords|dishWords|search/.test(file),
  );
  const kept = files.flatMap((file) => {
    const words = toMasculine(readFileSync(`src/${file}`, 'utf8')).match(/[\u0621-\u0652]+/g) ?? [];
    return words
      .filter(
        (word) => feminine.test(word) && !names.has(word) && !sameForBoth.test(word.replace(/(?:ش|ه|ها|هم)$/, '')),
      )
      .map((word) => `${file}: ${word}`);
  });
  expect(kept).toEqual([]);
});
