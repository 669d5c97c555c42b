import { expect, test, vi } from 'vitest';
import { matchRedFlags } from './redFlags';
import { neverSilent } from './unheardTalk.fixture';

/** An ear that has learnt nothing: whatever is warned of here stays so, however the search is taught. */
vi.mock('./dangerEar.built', () => ({
  default: { titles: [], traits: '', farthest: 1, kinds: [], known: '', alone: '' },
}));

test.each(
  Object.entries(neverSilent).flatMap(([title, talk]) =>
    talk
      .trim()
      .split(/\s*\n\s*/)
      .map((text) => [text, title]),
  ),
)('whatever the search has learnt, "%s" warns of %s', (text, title) => {
  const said = [text, `${text} وكنا بناكل كشري`];
  expect(said.map((words) => matchRedFlags(words)[0]?.t)).toEqual([title, title]);
});
