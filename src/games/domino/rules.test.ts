import { expect, test } from 'vitest';
import { canLay, type Domino, domino, dominoTiles, type End, type Tile } from './rules';

const begun = domino.play(domino.start(Math.random), 'show');
const game = (line: Tile[], first: Tile[], second: Tile[] = [[0, 0]], stock: Tile[] = []): Domino => ({
  ...begun,
  line,
  hands: { 1: first, 2: second },
  stock,
});

test('28 tiles are dealt, and any of them opens', () => {
  expect(dominoTiles).toHaveLength(28);
  expect(dominoTiles.slice(5, 9)).toEqual([
    [0, 5],
    [0, 6],
    [1, 1],
    [1, 2],
  ]);
  const dealt = [...begun.hands[1], ...begun.hands[2], ...begun.stock];
  expect([begun.hands[1].length, begun.hands[2].length, begun.stock.length]).toEqual([7, 7, 14]);
  expect(new Set(dealt)).toEqual(new Set(dominoTiles));
  const opened = domino.play(begun, { tile: 3 });
  expect(opened).toMatchObject({ line: [begun.hands[1][3]], player: 2, message: 'ابتدينا. الدور على اللاعب ٢.' });
});

test('each hand is shown and played only when its player has taken the phone', () => {
  expect(domino.start(Math.random).isShown).toBe(false);
  const passed = domino.play(begun, 'pass');
  expect(passed).toMatchObject({ player: 2, isShown: false });
  expect(domino.play(passed, { tile: 0 })).toBe(passed);
  expect(domino.play(domino.play(passed, 'show'), { tile: 0 })).toMatchObject({
    player: 1,
    isShown: false,
    message: 'ابتدينا. الدور على اللاعب ١.',
  });
});

test.each<[Tile, End, Tile[]]>([
  [
    [2, 5],
    'left',
    [
      [2, 5],
      [5, 4],
      [4, 6],
    ],
  ],
  [
    [5, 6],
    'left',
    [
      [6, 5],
      [5, 4],
      [4, 6],
    ],
  ],
  [
    [2, 6],
    'right',
    [
      [5, 4],
      [4, 6],
      [6, 2],
    ],
  ],
  [
    [6, 6],
    'right',
    [
      [5, 4],
      [4, 6],
      [6, 6],
    ],
  ],
])('the tile %j lies turned as it must at the %s end', (tile, end, line) => {
  const chosen = domino.play(
    game(
      [
        [5, 4],
        [4, 6],
      ],
      [[1, 1], tile],
    ),
    { tile: 1 },
  );
  expect(chosen.message).toBe('اختار تحطها فين: شمال ولا يمين.');
  expect(domino.play(chosen, { lay: end })).toMatchObject({ line, player: 2, hands: { 1: [[1, 1]] } });
});

test.each<[Tile, boolean, boolean]>([
  [[5, 6], true, true],
  [[1, 5], true, false],
  [[1, 2], false, false],
])('the tile %j opens the ends that it fits', (tile, left, right) => {
  const chosen = domino.play(
    game(
      [
        [5, 4],
        [4, 6],
      ],
      [tile],
    ),
    { tile: 0 },
  );
  expect([canLay(chosen, 'left'), canLay(chosen, 'right')]).toEqual([left, right]);
  if (!left) expect(domino.play(chosen, { lay: 'left' })).toBe(chosen);
});

test('the last tile of a hand wins', () => {
  const won = domino.play({ ...game([[5, 4]], [[4, 4]]), selected: 0 }, { lay: 'right' });
  expect(won).toMatchObject({ result: 1, player: 1, message: 'خلصت قطع اللاعب 1 — كسب!' });
});

test('a drawn tile joins the end of the hand, and the choice stays', () => {
  const drawn = domino.play(
    {
      ...game(
        [[5, 4]],
        [[1, 1]],
        [[0, 0]],
        [
          [2, 2],
          [3, 3],
        ],
      ),
      selected: 0,
    },
    'draw',
  );
  expect(drawn).toMatchObject({
    hands: {
      1: [
        [1, 1],
        [2, 2],
      ],
    },
    stock: [[3, 3]],
    selected: 0,
    player: 1,
  });
});

test.each<[string, Tile[], Tile[], Domino['result'], string]>([
  ['player 1 holds less', [[1, 1]], [[2, 2]], 1, 'اللعبة اتقفلت — كسب اللاعب ١ بأقل مجموع (2 ضد 4)'],
  ['player 2 holds less', [[3, 3]], [[2, 2]], 2, 'اللعبة اتقفلت — كسب اللاعب ٢ بأقل مجموع (4 ضد 6)'],
  ['both hold the same', [[1, 3]], [[2, 2]], 'draw', 'اللعبة اتقفلت والتعادل 4'],
  ['the other player can go on', [[1, 3]], [[2, 5]], undefined, 'الدور على اللاعب 2.'],
])(
  'when nobody has a tile that fits and the stock is empty, the round is over: %s',
  (_, first, second, result, message) => {
    const last = { ...game([[5, 5]], [...first, [5, 5]], second), selected: first.length };
    expect(domino.play(last, { lay: 'left' })).toMatchObject({ result, message });
    // The last tile of the stock ends it too.
    const drawing = game([[5, 5]], first.slice(1), second, first.slice(0, 1));
    expect(domino.play(drawing, 'draw').result).toBe(result);
  },
);

test('with an empty stock only a player without a fitting tile may pass', () => {
  const able = game([[5, 5]], [[5, 1]], [[2, 2]]);
  expect(domino.play(able, 'pass')).toMatchObject({ player: 1, message: 'معاك قطعة تنفع. حطها.' });
  const unable = game([[5, 5]], [[2, 1]], [[2, 5]]);
  expect(domino.play(unable, 'draw').player).toBe(2);
  expect(domino.play({ ...able, stock: [[0, 0]] }, 'pass').player).toBe(2);
});
