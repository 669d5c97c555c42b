import { beforeEach, expect, test, vi } from 'vitest';
import { readGender } from '../../../services/text/gender';
import { normalizeArabicQuestion } from '../words/questionText';
import { lightStem, tokenizeQuestion } from './questionStems';
import { symptomPageIndex } from './symptomIndex';
import { matchSymptoms } from './symptomMatcher';
import { symptomSynonyms } from './symptomSynonyms';

vi.mock('../../../services/text/gender', () => ({ readGender: vi.fn(() => '') }));
beforeEach(() => vi.mocked(readGender).mockReturnValue(''));

test.each([
  ['والصداع', 'صداع'],
  ['الدورات', 'دور'],
  ['صدري', 'صدر'],
  ['سخونيه', 'سخوني'],
  ['للركبه', 'ركب'],
])('the stem of %s is %s', (word, stem) => expect(lightStem(word)).toBe(stem));

test.each([
  ['إزاي أعرف إن عندي سكّر؟', 'ازاي اعرف ان عندي سكر', ['ازا', 'اعرف', 'ان', 'سكر']],
  ['عندي صداع في راسي', 'عندي صداع في راسي', ['صداع', 'راس']],
  ['٣ أيام', 'ايام', ['ايام']],
  ['CBC test', 'CBC test', ['CBC', 'test']],
  ['والمستشفيات', 'والمستشفيات', ['مستشف']],
  ['احيانا', 'احيانا', ['احيان']],
  ['؟!', '', []],
])('%s is read as its telling stems', (text, plain, stems) => {
  expect(normalizeArabicQuestion(text)).toBe(plain);
  expect(tokenizeQuestion(text)).toEqual(stems);
});

test('words for the same complaint share their stems', () => {
  expect(symptomSynonyms.get('حرار')).toEqual(['حم', 'حرار', 'سخون']);
  expect(symptomSynonyms.get('نفس')).toEqual(['نفس', 'تنفس']);
});

test('every page of the catalogues that lists symptoms can be matched', () => {
  const { IDX, DF } = symptomPageIndex();
  expect(IDX).toHaveLength(332);
  expect(DF.get('صداع')).toBe(IDX.filter(({ set }) => set.has('صداع')).length);
  expect(symptomPageIndex().IDX).toBe(IDX);
});

test('a description finds the pages whose symptoms are closest', () => {
  const [best, ...others] = matchSymptoms('حرقان في البول');
  expect(best).toMatchObject({ route: '/d/uti', why: ['حرقان في البول.'], doc: 'دكتور باطنة أو طبيب الأسرة' });
  expect(others.length).toBeLessThan(6);
  expect(matchSymptoms('عندي من يومين')).toEqual([]);
  expect(matchSymptoms('قطقط')).toEqual([]);
});

test('men are not shown the pages of women, nor women those of men', () => {
  const found = (text: string, gender: '' | 'f' | 'm') => {
    vi.mocked(readGender).mockReturnValue(gender);
    return matchSymptoms(text).map(({ route }) => route);
  };
  const women = '/cx/vaginaldryness';
  const men = '/cx/torsion';
  expect([found('حكة وحرقان في المهبل', ''), found('ألم مفاجئ في الخصية', '')]).toEqual([
    expect.arrayContaining([women]),
    expect.arrayContaining([men]),
  ]);
  expect(found('حكة وحرقان في المهبل', 'm')).not.toContain(women);
  expect(found('ألم مفاجئ في الخصية', 'f')).not.toContain(men);
  // Only the women's hub lists these, but he or his child may have them too.
  expect(found('ابني عنده حرقان في البول', 'm')[0]).toBe('/d/uti');
  expect(found('احمرار وحكة في راس القضيب', 'm')).toContain('/d/candida');
});
