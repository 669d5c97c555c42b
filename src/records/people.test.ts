// @vitest-environment happy-dom
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { fillStorage, restartApp } from '../services/fakeDevice';

const start = async () => {
  restartApp();
  return {
    ...(await import('./adults')),
    ...(await import('./children')),
    ...(await import('./migrateLegacyCards')),
    ...(await import('../services/stores/store')),
    ...(await import('./family/familyFiles')),
    ...(await import('./tools/personalTools')),
    ...(await import('./readings/readings')),
  };
};
const put = (key: string, value: unknown) => localStorage.setItem(key, JSON.stringify(value));
const stored = (key: string) => JSON.parse(localStorage.getItem(key) ?? 'null');

beforeEach(() => localStorage.clear());
afterEach(() => vi.unstubAllGlobals());

test('an older or damaged profile reads with its gaps filled, and keeps what this version does not know', async () => {
  put('kirot-adults-v2', {
    adults: [
      null,
      {
        id: 'a',
        age: 40,
        family: 'ضغط',
        timeline: 'x',
        chronic: [null, { disease: 'سكر' }],
        famDx: ['الأم', null],
        labs: [
          { id: 'l', name: 'دم', img: 'https://elsewhere.example/x.png' },
          { id: 'm', name: 'أشعة', img: 'data:image/jpeg;base64,AA' },
        ],
        later: { kept: true },
      },
    ],
    active: 'gone',
  });
  const { adultProfiles } = await start();
  const { adults, active } = adultProfiles.load();
  expect(active).toBe('gone');
  expect(adults).toMatchObject([
    {
      id: 'a',
      v: 1,
      kind: 'man',
      name: '',
      age: '40',
      famOther: 'ضغط',
      timeline: [],
      appts: [],
      chronic: [{ id: expect.stringMatching(/./), disease: 'سكر', next: '' }],
      famDx: ['الأم'],
      labs: [{ img: '' }, { img: 'data:image/jpeg;base64,AA' }],
      later: { kept: true },
    },
  ]);
});

test('children, tools, papers and readings come clean out of storage', async () => {
  put('kirot-children-v2', {
    children: [{ id: 'c', growth: null, vac: null, meds: [7, { id: 'm', treatment: 'x' }] }],
  });
  put('kirot-ptools-v1', {
    c: { bp: [{ id: 'r', a: 120 }], meds: [{ id: 'm', log: [{ t: 1, s: 'taken' }, 5] }] },
    d: null,
  });
  put('kirot-family-v1', {
    c: {
      docs: [
        { id: 'p', data: 'data:text/html,<script>' },
        { id: 's', data: 'data:image/SVG+xml,<svg><script/></svg>' },
        { id: 'q', data: 'data:application/pdf;base64,AA' },
      ],
    },
  });
  put('kirot-readings-v1', [null, { k: 'bp', a: 0 }, { id: 'r', k: 'bp', a: 120, d: '2026-03-01', at: 5 }]);
  const { childRecords, personalTools, familyFiles, readings } = await start();
  expect(childRecords.load()).toMatchObject({
    active: 'c',
    children: [{ growth: [], labs: [], vac: {}, remind: {}, meds: [{ id: 'm', every: '8', next: '' }] }],
  });
  expect(personalTools.load()).toMatchObject({
    c: { sugar: [], vQuestions: '', bp: [{ a: '120', b: '' }], meds: [{ lead: '30', log: [{ t: 1, s: 'taken' }] }] },
  });
  expect(familyFiles.load().c?.docs.map(({ data }) => data)).toEqual(['', '', 'data:application/pdf;base64,AA']);
  expect(readings.load()).toEqual([{ id: 'r', k: 'bp', a: 120, d: '2026-03-01', at: 5 }]);
});

test('an appointment without an id is the same one after every start', async () => {
  const appts = ['عيون', 'عيون', 'سنان'].map((what) => ({ date: '2026-05-01', what }));
  put('kirot-family-v1', { c: { appts } });
  put('kirot-adults-v2', { adults: [{ id: 'a', appts }] });
  const idsOf = async () => {
    const { familyFiles, adultProfiles } = await start();
    return [familyFiles.load().c, adultProfiles.load().adults[0]].map((of) => of?.appts.map(({ id }) => id));
  };
  const [first, second] = [await idsOf(), await idsOf()];
  for (const [at, ids] of first.entries()) {
    expect(new Set(ids).size).toBe(3);
    expect([ids?.[0], ids?.[2]]).toEqual(['2026-05-01عيون', '2026-05-01سنان']);
    expect(second[at]?.[0]).toBe(ids?.[0]);
  }
});

test('a child whose id is the name of something else keeps readings like any other', async () => {
  put('kirot-children-v2', JSON.parse('{"children":[{"id":"__proto__","name":"سلمى"},{"id":"constructor"}]}'));
  const { childRecords, personalTools } = await start();
  for (const { id } of childRecords.load().children) {
    expect(personalTools.of(id).bp).toEqual([]);
    personalTools.updateOf(id, (fresh) => ({ ...fresh, vQuestions: id }));
    expect(personalTools.of(id).vQuestions).toBe(id);
  }
  expect(Object.keys(stored('kirot-ptools-v1'))).toHaveLength(2);
});

const childCard = {
  name: 'سلمى',
  weight: 9,
  vac: { 3: '2020-01-01' },
  visits: [null, { date: '2020-02-02', what: 'كحة', meds: 'شراب', notes: 'خفت' }, { what: 'برد' }],
};

test('the old cards become records under one id, whether a page or the move comes first', async () => {
  put('kirot-child-card-v1', childCard);
  put('kirot-adult-v1', { name: 'منى', timeline: null });
  const { childRecords, migrateLegacyCards } = await start();
  const shown = childRecords.load().children[0];
  expect(shown).toMatchObject({
    name: 'سلمى',
    vac: { 3: '2020-01-01' },
    growth: [{ weight: '9', height: '' }],
    illness: [
      { date: '2020-02-02', what: 'كحة', notes: 'أدوية: شراب | خفت' },
      { what: 'برد', notes: '' },
    ],
  });
  migrateLegacyCards();
  expect(stored('kirot-children-v2')).toMatchObject({ v: 2, active: shown?.id, children: [{ id: shown?.id }] });
  expect(stored('kirot-adults-v2')).toMatchObject({ adults: [{ name: 'منى', timeline: [] }] });
  // The move happens once, also when the lists are emptied later.
  put('kirot-children-v2', { children: [] });
  const later = await start();
  later.migrateLegacyCards();
  expect(later.childRecords.load().children).toEqual([]);
});

test.each([
  ['an empty list takes the card', { children: [] }, ['سلمى']],
  ['a list with children stays as it is', { children: [{ id: 'x', name: 'يوسف' }] }, ['يوسف']],
])('moving: %s', async (_, before, names) => {
  put('kirot-child-card-v1', childCard);
  put('kirot-adult-v1', { city: 'طنطا' });
  put('kirot-children-v2', before);
  (await start()).migrateLegacyCards();
  expect(stored('kirot-children-v2').children.map(({ name }: { name: string }) => name)).toEqual(names);
  expect([localStorage.getItem('kirot-adults-v2'), localStorage.getItem('kirot-migrated-v2')]).toEqual([null, '1']);
});

test('cards that come with an old backup become records too', async () => {
  put('kirot-migrated-v2', 1);
  const { restoreBackup } = await import('../services/backup/restore');
  restoreBackup(new Map([['kirot-child-card-v1', JSON.stringify(childCard)]]));
  (await start()).migrateLegacyCards();
  expect(stored('kirot-children-v2').children).toMatchObject([{ name: 'سلمى' }]);
});

test('the cards of an old backup stand beside the people who are here, once, and outdated ones stay away', async () => {
  put('kirot-children-v2', { children: [{ id: 'x', name: 'يوسف' }] });
  put('kirot-adults-v2', { adults: [{ id: 'y', name: 'هدى' }] });
  put('kirot-migrated-v2', 1);
  const { restoreBackup } = await import('../services/backup/restore');
  const cards = { 'kirot-child-card-v1': childCard, 'kirot-adult-v1': { name: 'سامي', age: '44' } };
  const backup = Object.entries(cards).map(([key, card]) => [key, JSON.stringify(card)] as const);
  const namesAfter = async (entries: readonly (readonly [string, string])[]) => {
    restoreBackup((await start()).withPeopleOfCards(new Map(entries)));
    (await start()).migrateLegacyCards();
    const people = [...stored('kirot-children-v2').children, ...stored('kirot-adults-v2').adults];
    return people.map(({ name }: { name: string }) => name);
  };
  expect(await namesAfter([...backup, ['kirot-migrated-v2', '1']])).toEqual(['يوسف', 'هدى']);
  for (let times = 0; times < 2; times++) expect(await namesAfter(backup)).toEqual(['يوسف', 'سلمى', 'هدى', 'سامي']);
});

test('a move that the device refused is tried again', async () => {
  put('kirot-child-card-v1', childCard);
  const refused = fillStorage();
  (await start()).migrateLegacyCards();
  expect(refused).toEqual(['kirot-children-v2']);
});

test.each([
  ['half of it', 'kirot-adults-v2', '{"adults":[{"name":"من'],
  ['a list under another name', 'kirot-adults-v2', '{"v":2,"people":[{"id":"a","name":"منى"}]}'],
  ['a text inside a text', 'kirot-readings-v1', '"[{\\"k\\":\\"bp\\",\\"a\\":120}]"'],
  ['a list in place of people', 'kirot-family-v1', '[{"docs":[]}]'],
  ['a text in place of what one person keeps', 'kirot-ptools-v1', '{"a":{"bp":[]},"b":"{}"}'],
])('records that cannot be read are put aside before new ones take their place: %s', async (_, key, text) => {
  localStorage.setItem(key, text);
  const { adultProfiles, readings, familyFiles, personalTools, damagedTexts } = await start();
  const store = [adultProfiles, readings, familyFiles, personalTools].find((one) => one.key === key);
  expect([...damagedTexts()]).toEqual([[key, text]]);
  store?.save(store.load() as never);
  expect([store?.isDamaged(), [...damagedTexts().values()]]).toEqual([false, [text]]);
  expect(localStorage.getItem(key)).not.toBe(text);
});

test('whom another window chooses changes nobody in this one', async () => {
  const { adultProfiles: here } = await start();
  // Both windows were opened before anybody had a record.
  expect(here.load().active).toBe('');
  put('kirot-adults-v2', { adults: [{ id: 'a' }, { id: 'b' }], active: 'a' });
  expect(here.load().active).toBe('a');
  const { adultProfiles: there } = await start();
  there.update((fresh) => ({ ...fresh, active: 'b' }));
  expect(here.load().active).toBe('a');
  // Pages read it anew as soon as the change is announced.
  const seen: string[] = [];
  here.subscribe(() => seen.push(here.load().active));
  here.update((fresh) => ({ ...fresh, active: 'b' }));
  expect(seen).toEqual(['b']);
});
