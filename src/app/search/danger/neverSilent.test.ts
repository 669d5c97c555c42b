import { expect, test, vi } from 'vitest';
import harmless from '../data/harmlessSentences.txt?raw';
import spoken from '../data/spokenDangers.txt?raw';
import { matchRedFlags } from './allWarnings';
import { neverSilent, unheardMedicines, unheardWorries } from './unheardTalk.fixture';

/** An ear that has learnt nothing: whatever is warned of here stays so, however the search is taught. */
vi.mock('./learnt/dangerEar.built', () => ({
  default: { titles: [], traits: '', kinds: '', weights: '', known: '', alone: '' },
}));

const gravest = Object.entries(neverSilent).flatMap(([title, talk]) =>
  talk
    .trim()
    .split(/\s*\n\s*/)
    .map((text) => [text, title] as const),
);

test.each(gravest)('whatever the search has learnt, "%s" warns of %s', (text, title) => {
  const said = [text, `${text} وكنا بناكل كشري`];
  expect(said.map((words) => matchRedFlags(words)[0]?.t)).toEqual([title, title]);
});

test('an emergency that is called by its name warns, whoever has it', () => {
  const whose = ['', 'عندي ', 'امي عندها ', 'ابني عنده ', 'جوزي جاله ', 'ستي جاتلها '];
  const names = `نزيف جلطه ذبحه غيبوبه تشنج تسمم اختناق اغماء حرق طلق`.split(' ');
  const others = ['ازمه قلبيه', 'نوبه صرع', 'ضيق في النفس', 'نزيف في المخ', 'ضربه شمس', 'هبوط في السكر'];
  const said = [...names, ...others].flatMap((name) => whose.map((person) => person + name));
  expect(said.filter((text) => matchRedFlags(text).length === 0)).toEqual([]);
});

test('nothing that people say besides takes a warning away', () => {
  const besides = [
    'كنا بنتفرج على فيلم',
    'لسه راجع من المدرسه',
    'وهو نايم',
    'كان بيلعب لعبه',
    'من شويه',
    'كان بيضحك وبعدين',
  ];
  const said = gravest.flatMap(([text]) => besides.flatMap((talk) => [`${talk} ${text}`, `${text} ${talk}`]));
  expect(said.filter((text) => matchRedFlags(text).length === 0)).toEqual([]);
});

test('what is said of a danger in spokenDangers.txt is no everyday talk', () => {
  const everyday = `${harmless}${unheardWorries}${unheardMedicines}`.trim().split(/\s*\n\s*/);
  const alarms = everyday.flatMap((text) => matchRedFlags(text).map(({ t }) => `${text}: ${t}`));
  expect(alarms).toEqual([]);
});

test('each line of spokenDangers.txt hears its own words', () => {
  const lists = new Map(
    Array.from(spoken.matchAll(/^(\S+) = ([^/\n]+)/gm), ([, name = '', first = '']) => [name, first]),
  );
  const firstWord = (ways: string) => {
    const [way = ''] = ways.split('/');
    return (lists.get(way) ?? way).replace(/[«»]/g, '').replaceAll('_', ' ');
  };
  const deaf = spoken.split(/^# /m).flatMap((part, at) => {
    const [heading = '', ...lines] = part.split('\n');
    return lines.filter((line) => {
      const said = line.replace(/^؟ |،? إلا مع.*/g, '').split(/ (?:\+ )?/);
      const isHeard = () => matchRedFlags(said.map(firstWord).join(' ')).some(({ t }) => t === heading.split(':')[0]);
      return at > 0 && /^[^(×]/.test(line) && !isHeard();
    });
  });
  expect(deaf).toEqual([]);
});
