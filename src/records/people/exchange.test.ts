// @vitest-environment happy-dom
import { beforeEach, expect, test, vi } from 'vitest';
import { exportBackupText, readBackup } from '../../services/backup/backup';
import { takeRestoreNews } from '../../services/backup/undoRestore';
import { luggageOf } from '../../services/people/personStore';
import { normalizeAdultProfile } from '../adultRecord';
import { adultProfiles } from '../adults';
import { newChildRecord } from '../childRecord';
import { childRecords } from '../children';
import { familyFiles } from '../family/familyFiles';
import { withoutStoppedMedicines } from '../medicines/cameAlong';
import { scheduledMedicines } from '../medicines/scheduledMedicines';
import { readings } from '../readings/readings';
import { personalTools } from '../tools/personalTools';
import { buildAdultsExport, restoreAdultsFromText } from './adultsBackup';
import {
  buildAllRecordsExport,
  countBeside,
  countBesideKnown,
  countMissingIn,
  countOfKnown,
  importAllRecords,
} from './allRecords';
import { childrenBackupText, restoreChildren } from './childrenBackup';
import { tellWhatCame } from './startAnew';
import { takePeople } from './takePeople';

const adult = (name: string) => ({ ...normalizeAdultProfile({ name }), id: name });
const child = (name: string) => ({ ...newChildRecord(name), id: name });
const household = (...adults: string[]) =>
  adultProfiles.save({ v: 2, adults: adults.map(adult), active: adults[0] ?? '' });
const brood = (...children: string[]) =>
  childRecords.save({ v: 2, children: children.map(child), active: children[0] ?? '' });
const reading = (id: string, at: number) => ({ id, k: 'sugar' as const, a: 100, d: '2026-12-01', at });
const names = (people: readonly { name: string }[]) => people.map(({ name }) => name);

beforeEach(() => localStorage.clear());

test('the copy of one device adds to another what that one lacks, and changes nothing there', () => {
  household('بابا', 'ماما');
  brood('يوسف');
  readings.save([reading('a', 1), reading('c', 3)]);
  localStorage.setItem('kirot-ptools-v1', '{"بابا":{"vSymptoms":"دوخة"},"ماما":{"vSymptoms":"صداع"}}');
  localStorage.setItem('kirot-lock-v1', 'secret');
  localStorage.setItem('kirot-due-dismiss', '2026-12-30');
  localStorage.setItem('kirot-due-date', '2027-03-05');
  const copy = buildAllRecordsExport();
  expect(copy).not.toMatch(/secret|due-dismiss/);

  localStorage.clear();
  household('ماما', 'تيتة');
  readings.save([reading('b', 2)]);
  localStorage.setItem('kirot-ptools-v1', '{"ماما":{"vSymptoms":"كحة"}}');
  const found = importAllRecords(copy);

  expect(names(adultProfiles.load().adults)).toEqual(['ماما', 'تيتة', 'بابا']);
  expect(adultProfiles.load().active).toBe('ماما');
  expect(names(childRecords.load().children)).toEqual(['يوسف']);
  expect(localStorage.getItem('kirot-due-date')).toBe('2027-03-05');
  expect(JSON.parse(localStorage.getItem('kirot-ptools-v1') ?? '')).toEqual({
    ماما: { vSymptoms: 'كحة' },
    بابا: { vSymptoms: 'دوخة' },
  });

  // The readings wait for a yes, and then stand in the order of their time.
  expect(found).toMatchObject({ complete: true, more: 2 });
  expect(readings.load().map(({ id }) => id)).toEqual(['b']);
  expect(found?.addMore()).toBe(true);
  expect(readings.load().map(({ id }) => id)).toEqual(['a', 'b', 'c']);
  // Whoever sends it as text writes a word above it.
  expect(importAllRecords(`ده للبرنامج يا ماما:\n${copy}`)?.more).toBe(0);
});

test('the cards of a copy from the first version join the people who are here', () => {
  household('ماما');
  brood('يوسف');
  const data = { 'kirot-child-card-v1': '{"name":"نور"}', 'kirot-adult-v1': '{"name":"بابا"}' };
  for (let times = 0; times < 2; times++) importAllRecords(JSON.stringify({ app: 'kirot', v: 1, data }));
  expect([names(adultProfiles.load().adults), names(childRecords.load().children)]).toEqual([
    ['ماما', 'بابا'],
    ['يوسف', 'نور'],
  ]);
});

const visits = (...ids: string[]) => ({ lmp: '2026-07-25', visits: ids.map((id) => ({ id, d: '2026-09-01', t: id })) });
const nights = (...days: string[]) => days.map((d) => ({ d, bed: '23:00', wake: '07:00' }));

const ofChildren = (...lines: string[]) => ({ children: lines.map((allergies, id) => ({ id, allergies })) });

test.each<[what: string, key: string, here: object, there: object, both?: object]>([
  ['a pregnancy', 'kirot-preg-v1', visits('new'), visits('old', 'older'), visits('new', 'old', 'older')],
  [
    'nights',
    'kirot-sleep-v1',
    nights('2027-01-03', '2026-12-30'),
    nights('2027-01-02', '2026-12-30', '2026-12-29'),
    nights('2027-01-03', '2027-01-02', '2026-12-30', '2026-12-29'),
  ],
  [
    'newer temperatures',
    'kirot-fever-log',
    [{ t: 'الجمعة', v: '38' }],
    [
      { t: 'السبت', v: '39' },
      { t: 'الجمعة', v: '38' },
      { t: 'الخميس', v: '37' },
    ],
    [
      { t: 'السبت', v: '39' },
      { t: 'الجمعة', v: '38' },
      { t: 'الخميس', v: '37' },
    ],
  ],
  [
    'what was noted on other days',
    'kirot-daily-v1',
    { days: { '2027-01-03': { g: ['الشاي'] } } },
    { days: { '2027-01-03': { wm: 1 }, '2026-12-30': { g: ['البحر'] } } },
    { days: { '2027-01-03': { g: ['الشاي'] }, '2026-12-30': { g: ['البحر'] } } },
  ],
  [
    'no notebook twice',
    'kirot-used-logs',
    [{ path: '/log', name: 'سجل القراءات', day: '2027-01-03' }],
    [{ path: '/log', name: 'سجل القراءات', day: '2027-01-02' }],
  ],
  ['own things of a bag', 'kirot-bag-extra', ['شاحن'], ['شال', 'شاحن'], ['شاحن', 'شال']],
  [
    'what a child has learnt',
    'kirot-hifz-v1',
    { child: '', done: { ليلى: { 1: true } } },
    { child: 'يوسف', done: { يوسف: { 2: true }, ليلى: { 3: true } } },
    { child: '', done: { ليلى: { 1: true }, يوسف: { 2: true } } },
  ],
  [
    'the meals of another day',
    'kirot-if-foodlog-v1',
    { day: '2027-01-03', rows: [] },
    { day: '2027-01-01', rows: [{ id: 'x' }] },
  ],
  [
    'what nobody here has answered about a person, and the doses that were given',
    'kirot-children-v2',
    { children: [{ id: 'يوسف', allergies: '', chronic: 'ربو', vac: { 1: '2026-01-20' } }] },
    { children: [{ id: 'يوسف', allergies: 'بنسلين', chronic: '', vac: { 1: '2026-01-21', 2: '2026-02-20' } }] },
    { children: [{ id: 'يوسف', allergies: 'بنسلين', chronic: 'ربو', vac: { 1: '2026-01-20', 2: '2026-02-20' } }] },
  ],
  [
    'an allergy that only the other phone knows',
    'kirot-children-v2',
    ofChildren('بنسلين', 'بنسلين', 'مفيش', 'بنسلين', 'بيض', 'فول', 'لا توجد حساسية'),
    ofChildren('بنسلين وسلفا', 'بيض، سلفا', 'سلفا', 'لا يوجد', 'لا يتحمل السلفا', 'فول سوداني', 'سلفا'),
    ofChildren(
      ...['بنسلين وسلفا', 'بنسلين، بيض، سلفا', 'سلفا', 'بنسلين', 'بيض، لا يتحمل السلفا', 'فول، فول سوداني', 'سلفا'],
    ),
  ],
  [
    'whom to call, and no name for a number that is another’s',
    'kirot-adults-v2',
    { adults: [{ id: 'ماما', contactName: '', contactPhone: '0100', contact2Name: '', contact2Phone: '' }] },
    { adults: [{ id: 'ماما', contactName: 'علي', contactPhone: '0122', contact2Name: 'علي', contact2Phone: '0122' }] },
    { adults: [{ id: 'ماما', contactName: '', contactPhone: '0100', contact2Name: 'علي', contact2Phone: '0122' }] },
  ],
  [
    'questions for the doctor, and no medicine a second time',
    'kirot-ptools-v1',
    { ليلى: { vQuestions: '', meds: [{ id: 'here', name: 'أوجمنتين', rt: '21:00', log: [] }] } },
    {
      ليلى: {
        vQuestions: 'لحد إمتى؟',
        meds: [{ id: 'there', name: 'اوجمنتين', rt: '21:00', log: [{ id: 'x', at: 1 }] }],
      },
    },
    {
      ليلى: {
        vQuestions: 'لحد إمتى؟',
        meds: [{ id: 'here', name: 'أوجمنتين', rt: '21:00', log: [{ id: 'x', at: 1 }] }],
      },
    },
  ],
  [
    'the later count of the tablets that are left',
    'kirot-ptools-v1',
    { ليلى: { meds: ['', '2027-06-01', '2027-09-01'].map((leftAt, id) => ({ id, left: 'here', leftAt })) } },
    { ليلى: { meds: ['2027-07-01', '2027-07-01', '2027-07-01'].map((leftAt, id) => ({ id, left: 'there', leftAt })) } },
    {
      ليلى: {
        meds: [
          { id: 0, left: 'there', leftAt: '2027-07-01' },
          { id: 1, left: 'there', leftAt: '2027-07-01' },
          { id: 2, left: 'here', leftAt: '2027-09-01' },
        ],
      },
    },
  ],
  [
    'a dose that the doctor changed',
    'kirot-ptools-v1',
    { ليلى: { meds: [{ id: 'here', name: 'كونكور', dose: 'قرص', rt: '08:00' }] } },
    { ليلى: { meds: [{ id: 'there', name: 'كونكور', dose: 'نص قرص', rt: '08:00' }] } },
    { ليلى: { meds: ['here', 'there'].map((id) => expect.objectContaining({ id })) } },
  ],
  ['no shift of another week’s plan', 'kirot-roster-v1', { plan: { a: { 0: 'منى' } } }, { plan: { a: { 3: 'علي' } } }],
  [
    'no draft of a letter that was sealed',
    'kirot-letter-drafts-v1',
    { ليلى: { body: '' } },
    { ليلى: { body: 'حبيبتي' } },
  ],
  ['settings', 'kirot-prayer-v1', { city: 'cairo' }, { city: 'giza', more: 1 }],
])('a phone that was used before takes %s from a copy, and keeps its own', (_, key, here, there, both = here) => {
  brood('يوسف', 'ليلى');
  localStorage.setItem(key, JSON.stringify(there));
  const copy = buildAllRecordsExport();
  localStorage.setItem(key, JSON.stringify(here));
  const found = importAllRecords(copy);
  expect(JSON.parse(localStorage.getItem(key) ?? '')).toEqual(here);
  expect(found?.addMore()).toBe(true);
  expect(JSON.parse(localStorage.getItem(key) ?? '')).toEqual(both);
  expect(importAllRecords(copy)?.more).toBe(0);
});

test.each([
  ['all', [true], ['new', 'stopped', 'added']],
  ['one of them', [false, false, true], ['new', 'added']],
])('of medicines that this phone does not have, those ring that are still taken: %s', (_, answers, kept) => {
  household('ماما');
  const keep = (...ids: string[]) =>
    localStorage.setItem('kirot-ptools-v1', JSON.stringify({ ماما: { meds: ids.map((id) => ({ id, name: id })) } }));
  keep('new', 'stopped', 'added');
  const copy = buildAllRecordsExport();
  keep('new');
  const question = vi.fn(() => answers.shift());
  vi.stubGlobal('confirm', question);
  withoutStoppedMedicines(() => importAllRecords(copy)?.addMore() ?? false);
  expect(question.mock.calls[0]).toEqual([expect.stringContaining(' stopped، added.')]);
  expect(names(personalTools.of('ماما').meds)).toEqual(kept);
});

test.each([
  ['ليلى', /^بياناتك رجعت من النسخة\. وفيه ملفين باسم ليلى:/],
  ['ليلي', /^بياناتك رجعت من النسخة\. وفيه ملفين باسم ليلي:/],
  ['نور', /^done$/],
])('a family that knew %s on both phones hears of two files', async (name, news) => {
  childRecords.save({ v: 2, children: [child('ليلى'), { ...child(name), id: 'other' }], active: '' });
  await tellWhatCame({});
  expect(takeRestoreNews()).toMatch(news);
});

test('whose dose was changed on the other phone hears that the old one is still there', async () => {
  brood('يوسف');
  const meds = ['لازيكس ٤٠', 'كونكور', 'لازيكس 40'].map((name, at) => ({
    id: `m${at}`,
    name,
    dose: at ? 'قرص' : 'قرصين',
  }));
  const insulin = ['08:00', '20:00'].map((rt) => ({ id: rt, name: 'ميكستارد', rt }));
  localStorage.setItem('kirot-ptools-v1', JSON.stringify({ يوسف: { meds: [...meds, ...insulin] } }));
  await tellWhatCame({});
  expect(takeRestoreNews()).toMatch(/دوا متسجل مرتين.*: لازيكس ٤٠ \(قرصين\)\.$/);
});

test('a backup that replaces all records is told from them by what it lacks', () => {
  household('بابا');
  readings.save([reading('a', 1)]);
  const copy = exportBackupText();
  const missing = () => countMissingIn(readBackup(copy)?.entries ?? new Map());
  const beside = () => countBeside(readBackup(copy)?.entries ?? new Map());
  expect([missing(), beside()]).toEqual([0, 0]);
  household('بابا', 'ماما');
  readings.save([reading('a', 1), reading('b', 2)]);
  // No backup replaces what it does not name.
  brood('يوسف');
  localStorage.setItem('kirot-prayer-v1', '{"city":"cairo"}');
  expect([missing(), beside()]).toEqual([2, 1]);

  // Where only children have a record, their notes still take the place of those of the adults here.
  localStorage.clear();
  brood('يوسف');
  personalTools.updateOf('يوسف', (fresh) => ({ ...fresh, vSymptoms: 'كحة' }));
  const childrenAlone = readBackup(exportBackupText())?.entries ?? new Map();
  localStorage.clear();
  household('ماما');
  personalTools.updateOf('ماما', (fresh) => ({ ...fresh, vSymptoms: 'دوخة' }));
  expect(countMissingIn(childrenAlone)).toBe(1);
});

const lila = (vac: object) => ({ v: 2, children: [{ ...child('ليلى'), vac }], active: '' });
const fast = (...dates: string[]) => ({ setup: { age: '30' }, days: dates.map((date, at) => ({ n: at + 1, date })) });

test.each<[what: string, key: string, inBackup: object | string, here: object | string, lost: number, stay: number]>([
  ['the days of a fast', 'kirot-fast-ram', fast('2026-12-20'), fast('2026-12-20', '2026-12-21'), 1, 2],
  ['the doses of a child', 'kirot-children-v2', lila({ 1: '2026-03-03' }), lila({ 1: '2026-03-03', 2: {} }), 1, 1],
  ['a pregnancy by its date', 'kirot-preg-v1', { lmp: '', remind: true }, { lmp: '2026-08-01', remind: true }, 1, 1],
  ['the last period alone', 'kirot-preg-lmp', '', '2026-08-01', 1, 1],
  ['settings', 'kirot-prayer-v1', { city: 'cairo' }, { city: 'giza', more: 1 }, 0, 0],
])('before a restore, %s are counted: lost where it replaces them, or left', (_, key, inBackup, here, lost, stay) => {
  const textOf = (stored: object | string) => (typeof stored === 'string' ? stored : JSON.stringify(stored));
  localStorage.setItem(key, textOf(here));
  expect(countMissingIn(new Map([[key, textOf(inBackup)]]))).toBe(lost);
  expect(countBeside(new Map())).toBe(stay);
});

test.each([
  [{ last: '2027-10-10' }, { last: '2027-10-10' }],
  [{}, { last: '2027-05-03', len: '43', past: '43, 72' }],
])("a mother's cycle %o is never reckoned with her daughter's", (here, kept) => {
  const data = { 'kirot-cyc-last': '2027-05-03', 'kirot-cyc-len': '43', 'kirot-cyc-past': '43, 72' };
  for (const [part, text] of Object.entries(here)) localStorage.setItem(`kirot-cyc-${part}`, text);
  importAllRecords(JSON.stringify({ app: 'kirot', v: 1, data }));
  const parts = ['last', 'len', 'past'].map((part) => [part, localStorage.getItem(`kirot-cyc-${part}`)] as const);
  expect(Object.fromEntries(parts.filter(([, text]) => text !== null))).toEqual(kept);
});

test('what no store can read stays out, and so does any other text', () => {
  const copy = (data: unknown, app = 'kirot') => JSON.stringify({ app, v: 1, data });
  expect(importAllRecords(copy({ 'kirot-meds-v1': '{"not":"a list"}', 'kirot-lock-v1': 'x' }))?.more).toBe(0);
  expect(localStorage.length).toBe(0);
  expect(scheduledMedicines.load()).toEqual([]);
  for (const text of ['', 'null', copy([]), copy('x'), copy({}, 'other'), buildAdultsExport(), childrenBackupText()]) {
    expect(importAllRecords(text)).toBeUndefined();
  }
});

test('a text with thousands of people adds nobody', async () => {
  brood('يوسف');
  const children = Array.from({ length: 3000 }, (_, at) => child(`${at}`));
  const data = { 'kirot-children-v2': JSON.stringify({ v: 2, children, active: '' }) };
  expect(importAllRecords(JSON.stringify({ app: 'kirot', v: 1, data }))).toBeUndefined();
  for (const kind of ['adults', 'children']) {
    expect(await takePeople(JSON.stringify({ app: 'kirot-health', kind, v: 2, [kind]: children }))).toBeUndefined();
  }
  expect(names(childRecords.load().children)).toEqual(['يوسف']);
  expect(adultProfiles.load().adults).toEqual([]);
});

test('a copy of the adults adds those who are missing', () => {
  household('بابا', 'ماما');
  const copy = buildAdultsExport();
  household('ماما');
  expect(restoreAdultsFromText(copy, adultProfiles.update)).toBe('done');
  expect(names(adultProfiles.load().adults)).toEqual(['ماما', 'بابا']);
  // A new phone's calendar knows an appointment by its person too: so a single profile keeps its id where it is free.
  household();
  const alone = JSON.stringify({ app: 'kirot-health', kind: 'adult', profile: adult('ماما') });
  expect(restoreAdultsFromText(alone, adultProfiles.update)).toBe('done');
  expect(adultProfiles.load().adults[0]?.id).toBe('ماما');
  household('ماما', 'بابا');
  const one = JSON.stringify({ app: 'kirot-health', kind: 'adult', profile: adult('ماما') });
  expect(restoreAdultsFromText(one, adultProfiles.update)).toBe('done');
  const { adults, active } = adultProfiles.load();
  expect(names(adults)).toEqual(['ماما', 'بابا', 'ماما']);
  expect(active).toBe(adults[2]?.id);
  expect(restoreAdultsFromText(buildAllRecordsExport(), adultProfiles.update)).toBe('no');
});

test('a copy of the children adds those who are missing, and counts the others', () => {
  brood('يوسف', 'ليلى');
  const copy = childrenBackupText();
  expect(restoreChildren(copy)).toEqual({ added: 0, rest: 2, kept: true });
  brood('ليلى');
  expect(restoreChildren(copy.replace('"children":[', '"children":[null,{"id":"x"},'))).toEqual({
    added: 2,
    rest: 2,
    kept: true,
  });
  expect(childRecords.load().children.map(({ id, growth }) => [id, growth])).toEqual([
    ['ليلى', []],
    ['x', []],
    ['يوسف', []],
  ]);
  expect(restoreChildren(buildAllRecordsExport())).toBeUndefined();
});

test('what a copy holds of a child who is here stays behind, and is counted', () => {
  const weighed = (...weights: string[]) => {
    const growth = weights.map((weight) => ({ id: weight, date: '2026-02-05', weight, height: '' }));
    return [{ ...child('يوسف'), growth, vac: weights.length > 1 ? { 3: '2026-01-20' } : {} }];
  };
  expect(countOfKnown([...weighed('2.1', '4.1'), child('ليلى')], weighed('2.1'))).toBe(2);
  expect(countOfKnown(weighed('2.1'), weighed('2.1', '4.1'))).toBe(0);

  const measured = (...ids: string[]) => {
    const bp = ids.map((id) => ({ id, date: '2027-01-22', a: '155', b: '88', kind: '' }));
    personalTools.updateOf('يوسف', (fresh) => ({ ...fresh, bp }));
    return luggageOf(['يوسف']);
  };
  const there = measured('x', 'y');
  measured('x');
  expect(countBesideKnown(there, ['يوسف'])).toBe(1);
  expect(countBesideKnown(undefined, ['يوسف'])).toBe(0);
});

test.each([
  ['adults', household, buildAdultsExport],
  ['children', brood, childrenBackupText],
])(
  'a copy of the %s brings their medicines, readings, diary and papers, and changes no others',
  async (_, fill, copyOf) => {
    fill('هدى', 'سلمى');
    const kept = {
      meds: [{ id: 'm', name: 'ضغط' }],
      bp: [{ id: 'r', a: '120', b: '80' }],
      diary: [{ id: 'd', text: 'صداع' }],
    };
    for (const id of ['هدى', 'سلمى', 'حد تاني'])
      personalTools.updateOf(id, (fresh) => ({ ...fresh, ...kept }) as never);
    familyFiles.save({ هدى: { docs: [{ id: 'paper', title: 'أشعة' }] } } as never);
    const copy = copyOf();
    expect(copy).not.toContain('حد تاني');
    expect(await takePeople(copy.slice(0, -9))).toMatchObject({ kept: false, said: expect.stringContaining('ناقصة') });

    localStorage.clear();
    personalTools.updateOf('سلمى', (fresh) => ({ ...fresh, vSymptoms: 'كحة' }));
    expect(await takePeople(copy)).toMatchObject({ kept: true });
    expect(personalTools.of('هدى')).toMatchObject(kept);
    expect(familyFiles.of('هدى').docs).toMatchObject([{ title: 'أشعة' }]);
    expect(personalTools.of('سلمى')).toMatchObject({ vSymptoms: 'كحة', meds: [] });

    // Copies of older versions hold the people alone.
    localStorage.clear();
    const { luggage: _luggage, ...older } = JSON.parse(copy);
    expect(await takePeople(JSON.stringify(older))).toMatchObject({ kept: true });
    expect(personalTools.load()).toEqual({});
  },
);

test('a fever that both phones know stays one reading, also once somebody said whose it is', () => {
  const noted = { t: '٢ فبراير ٢٠٢٨، ١٠:٣٤ ص', v: '39.1', at: 1 };
  const older = { t: '١ فبراير ٢٠٢٨، ٩:٠٠ م', v: '38' };
  localStorage.setItem(
    'kirot-fever-log',
    JSON.stringify([
      { ...noted, who: 'عمر' },
      { ...older, who: '' },
    ]),
  );
  const copy = buildAllRecordsExport();
  localStorage.setItem('kirot-fever-log', JSON.stringify([noted, older]));
  importAllRecords(copy);
  expect(JSON.parse(localStorage.getItem('kirot-fever-log') ?? '')).toHaveLength(2);
});
