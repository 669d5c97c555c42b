// @vitest-environment happy-dom
import { beforeEach, expect, test, vi } from 'vitest';
import { newRecordId } from '../../lib/ids';
import { childRecords } from '../children';
import { allDoses, isDue, nextDoses, openDoses } from './doses';
import { medicinesOfHousehold } from './medicineList';
import { scheduledMedicines } from './scheduledMedicines';

const clockOf = (at: number) => new Date(at).toTimeString().slice(0, 5);
const taken = (...clocks: string[]) =>
  clocks.map((clock) => ({ t: Date.parse(`2026-12-09T${clock}`), s: 'taken' as const }));

test.each([
  ['nothing is taken yet', '07:00', [], ['08:00', '20:00']],
  ['it was taken early', '07:50', ['06:30'], ['20:00']],
  ['nobody said anything', '09:00', [], ['08:00', '20:00']],
  ['it was taken late', '11:30', ['11:20'], ['20:00']],
  ['one is over long ago', '12:30', [], ['20:00']],
  ['both are taken', '21:00', ['08:05', '20:10'], []],
])('a medicine for eight and eight when %s', (_, now, log, open) => {
  expect(openDoses(['8:00', '20:00', 'الضهر'], taken(...log), Date.parse(`2026-12-09T${now}`)).map(clockOf)).toEqual(
    open,
  );
});

test('while the next dose may be taken, the one before it is not asked for any more', () => {
  const now = Date.parse('2026-12-09T11:30');
  expect(openDoses(['08:00', '14:00'], [], now).map(clockOf)).toEqual(['14:00']);
});

test('a dose just after midnight is asked for from half an hour before, as any other', () => {
  const openAt = (now: string) => openDoses(['00:15'], [], Date.parse(`2026-12-09T${now}`)).map(clockOf);
  expect([openAt('23:40'), openAt('23:50')]).toEqual([[], ['00:15']]);
});

beforeEach(() => localStorage.clear());

test('a medicine that stands in two lists is asked for once, and one answer counts for both', () => {
  vi.useFakeTimers({ now: new Date('2026-12-09T08:10') });
  const medicine = { id: 'a', name: 'كونكور ', times: ['08:00'] };
  localStorage.setItem('kirot-meds-v1', JSON.stringify([medicine]));
  localStorage.setItem('kirot-adults-v2', '{"v":2,"adults":[{"id":"p","name":"بابا"}],"active":"p"}');
  localStorage.setItem('kirot-ptools-v1', '{"p":{"meds":[{"id":"c","name":"كونكور","rt":"8:00"}]}}');
  const [dose, ...others] = allDoses();
  expect(others).toEqual([]);
  const takeBack = dose?.take();
  expect(allDoses()).toEqual([]);
  expect(medicinesOfHousehold()).toMatchObject([{ log: [{ s: 'taken' }] }]);
  takeBack?.();
  expect(allDoses()).toHaveLength(1);
  localStorage.setItem('kirot-meds-v1', JSON.stringify([{ ...medicine, log: [{ t: Date.now(), s: 'taken' }] }]));
  expect(allDoses()).toEqual([]);
  vi.useRealTimers();
});

test('a medicine that a copy brought a second time is asked for once, and one answer counts for both', () => {
  vi.useFakeTimers({ now: new Date('2026-12-09T08:10') });
  localStorage.setItem('kirot-adults-v2', '{"v":2,"adults":[{"id":"p","name":"ماما"}],"active":"p"}');
  const meds = [
    { id: 'old', name: 'لازيكس ٤٠', rt: '08:00,14:00' },
    { id: 'new', name: 'لازيكس 40', rt: '08:00' },
  ];
  localStorage.setItem('kirot-ptools-v1', JSON.stringify({ p: { meds } }));
  const open = () => allDoses().map(({ at }) => clockOf(at));
  expect(open()).toEqual(['08:00', '14:00']);
  const takeBack = allDoses()[0]?.take();
  expect(open()).toEqual(['14:00']);
  takeBack?.();
  expect(open()).toEqual(['08:00', '14:00']);
  vi.useRealTimers();
});

test('a medicine that was added a moment ago asks for no dose from before', () => {
  vi.useFakeTimers({ now: new Date('2026-12-09T09:30') });
  const times = ['09:00', '20:00'];
  const added = newRecordId();
  // An older list gave its medicines no ids.
  const medicines = [
    { id: added, name: added, times },
    { name: 'old', times },
  ];
  localStorage.setItem('kirot-meds-v1', JSON.stringify(medicines));
  expect(allDoses().map(({ at, medicine }) => [clockOf(at), medicine === 'old'])).toEqual([
    ['09:00', true],
    ['20:00', false],
    ['20:00', true],
  ]);
  vi.useRealTimers();
});

test('the household’s report names what a child takes, as long as nobody else has a record', () => {
  localStorage.setItem('kirot-meds-v1', '[{"id":"m","name":"كونكور","times":["08:00"]}]');
  localStorage.setItem('kirot-ptools-v1', '{"c":{"meds":[{"id":"d","name":"فيتامين د"}]}}');
  const names = (...people: string[]) => {
    const meds = [{ id: 't', treatment: 'بخاخة', every: 'عند اللزوم', next: 'عند اللزوم' }];
    const children = people.map((id) => ({ id, name: 'ملك', meds }));
    localStorage.setItem('kirot-children-v2', JSON.stringify({ v: 2, children }));
    return medicinesOfHousehold().map(({ name }) => name);
  };
  expect(names('c')).toEqual(['كونكور', 'ملك: فيتامين د', 'ملك: بخاخة']);
  expect(names('c', 'other')).toEqual(['كونكور']);
});

test('the next medicines are those of the whole household, all that have the same time', () => {
  vi.useFakeTimers({ now: new Date('2026-12-09T09:00') });
  localStorage.setItem(
    'kirot-meds-v1',
    '[{"id":"a","name":"الضغط","times":["22:00"]},{"id":"b","name":"السكر","times":["14:00"]}]',
  );
  localStorage.setItem('kirot-adults-v2', '{"v":2,"adults":[{"id":"p","name":"بابا"}],"active":"p"}');
  localStorage.setItem('kirot-ptools-v1', '{"p":{"meds":[{"id":"c","name":"السيولة","rt":"١٤:٠٠"}]}}');
  const child = {
    id: 'k',
    name: 'يوسف',
    meds: [{ id: 'd', treatment: 'دوا الكحة', every: '8', next: '2026-12-01T21:30' }],
  };
  localStorage.setItem('kirot-children-v2', JSON.stringify({ v: 2, children: [child], active: 'k' }));

  const said = () => {
    const doses = allDoses();
    const names = (of: typeof doses) => of.map(({ medicine, who }) => `${medicine} ${who}`.trim());
    return [names(doses.filter((dose) => isDue(dose))), names(nextDoses(doses))];
  };
  expect(said()).toEqual([['دوا الكحة يوسف'], ['السكر', 'السيولة بابا']]);

  const finish = allDoses()[0]?.end?.();
  expect(said()[0]).toEqual([]);
  finish?.();
  expect(childRecords.load().children[0]?.meds[0]?.next).toBe('2026-12-01T21:30');
  const giveBack = allDoses()[0]?.take();
  expect(childRecords.load().children[0]?.meds[0]).toMatchObject({
    taken: '2026-12-09T09:00',
    next: '2026-12-09T17:00',
  });
  giveBack?.();
  expect(childRecords.load().children[0]?.meds[0]).toMatchObject({ taken: '', next: '2026-12-01T21:30' });

  vi.setSystemTime(new Date('2026-12-09T13:40'));
  const takeBack = allDoses()
    .find(({ medicine }) => medicine === 'السكر')
    ?.take();
  expect(said()[0]).toEqual(['دوا الكحة يوسف', 'السيولة بابا']);
  expect(scheduledMedicines.load()[1]?.log).toHaveLength(1);
  takeBack?.();
  expect(scheduledMedicines.load()[1]?.log).toEqual([]);
  vi.useRealTimers();
});
