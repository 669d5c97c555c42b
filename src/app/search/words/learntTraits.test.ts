import { expect, test, vi } from 'vitest';
import { learntTraitsOf } from './learntTraits';

vi.mock('../data/spokenDangers.txt?raw', () => {
  throw new Error('A new rule would teach the search everything anew');
});

test('what is learnt from sentences hangs on no rule', () => {
  expect(learntTraitsOf('nar we2e3').words).toEqual(['نار', 'وقع']);
});
