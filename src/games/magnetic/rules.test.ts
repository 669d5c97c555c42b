import { expect, test } from 'vitest';
import { type Magnet, type Magnetic, magnetic } from './rules';

const [red, blue] = [() => 0.2, () => 0.7];
const magnet = (x: number, y: number, pole: Magnet['pole']): Magnet => ({ id: -x * 100 - y, x, y, pole });
const game = (...magnets: Magnet[]): Magnetic => ({ ...magnetic.start(red), magnets });

test('a piece inside the rope stays, with the pole that chance gives it', () => {
  const next = magnetic.play(game(), { x: 96, y: 50 }, blue);
  expect(next).toMatchObject({ hands: { 1: 9, 2: 10 }, player: 2, message: 'ثبتت. الدور على اللاعب 2.' });
  expect(next.magnets).toMatchObject([{ x: 96, y: 50, pole: -1 }]);
  expect(magnetic.play(next, { x: 50, y: 50 }, red).magnets[1]).toMatchObject({ pole: 1 });
});

test.each([
  ['on the rope', { x: 96.1, y: 50 }, 'حط القطعة جوه الدايرة.'],
  ['on a piece', { x: 50, y: 54.4 }, 'في قطعة هنا خلاص — اختار مكان تاني.'],
])('a piece %s is refused', (_, point, message) => {
  const before = game(magnet(50, 50, 1));
  expect(magnetic.play(before, point, red)).toEqual({ ...before, message });
});

test.each([
  ['opposite poles 10.9 apart stick', [magnet(50, 50, -1)], { x: 50, y: 60.9 }, 2],
  ['opposite poles 11 apart do not', [magnet(50, 50, -1)], { x: 50, y: 61 }, 0],
  ['equal poles 5 apart do not', [magnet(50, 50, 1)], { x: 50, y: 55 }, 0],
  ['a chain hangs together', [magnet(50, 50, -1), magnet(50, 40, 1), magnet(50, 31, 1)], { x: 50, y: 60 }, 3],
])('%s', (_, magnets, point, stuck) => {
  const next = magnetic.play({ ...game(...magnets), hands: { 1: 7, 2: 4 } }, point, red);
  expect(next.hands).toEqual({ 1: stuck ? 7 + stuck : 6, 2: 4 });
  expect(next.magnets).toHaveLength(stuck ? magnets.length + 1 - stuck : magnets.length + 1);
  if (stuck) expect(next.message).toMatch(/^اتعلقوا! .* رجعوا للاعب 1\. الدور على اللاعب 2\.$/);
  expect(next.player).toBe(2);
});

test('the last piece of a hand wins, and then only a new game answers', () => {
  const won = magnetic.play({ ...game(), hands: { 1: 1, 2: 3 } }, { x: 50, y: 50 }, red);
  expect(won).toMatchObject({ result: 1, player: 1, message: 'اللاعب 1 خلّص قطعه — كسب!' });
  expect(magnetic.play(won, { x: 20, y: 50 }, red)).toBe(won);
  const hard = magnetic.start(red, { ...won, isHard: true });
  expect(hard).toMatchObject({ isHard: true, hands: { 1: 10, 2: 10 }, magnets: [], result: undefined });
});
