// @vitest-environment happy-dom
import { beforeEach, expect, test, vi } from 'vitest';
import type { AdultProfile } from '../adultRecord';
import { adultProfiles } from '../adults';
import { medicinesForDoctor } from '../medicines/medicineList';
import { factsForDoctor } from '../people/factsForDoctor';
import { lastReading, lastReadingsOf, mayBeInLog, readingsOfHousehold } from './lastReadings';

const noted = (at: string) => new Date(at).getTime();
const idAt = (at: string) => `${noted(at).toString(36)}abc`;

beforeEach(() => {
  localStorage.clear();
  vi.useFakeTimers({ now: new Date('2026-12-09T12:00') });
  const father = { id: 'p', name: 'بابا', sugarVal: '118', sugarType: 'صايم', lastSugar: '2026-12-01' };
  const chronic = [
    { id: 'c', disease: 'ضغط', treatment: 'كونكور' },
    { disease: 'سكر', treatment: 'أنسولين' },
  ];
  localStorage.setItem('kirot-adults-v2', JSON.stringify({ v: 2, adults: [{ ...father, chronic }], active: 'p' }));
  const sugar = [{ id: idAt('2026-12-09T09:00'), date: '2026-12-09', a: '٢١٠' }];
  const meds = [{ id: 'm', name: 'أنسولين', rt: '08:00,20:00' }];
  localStorage.setItem('kirot-ptools-v1', JSON.stringify({ p: { sugar, meds } }));
  const reading = { id: 'r', k: 'bp', a: 150, b: 90, d: '2026-12-09', at: noted('2026-12-09T08:00') };
  localStorage.setItem('kirot-readings-v1', JSON.stringify([reading]));
});

test('the last reading is the newest of all stores, and names its owner where several people live', () => {
  expect(lastReading()).toMatchObject({ k: 'sugar', a: 210, who: '' });
  localStorage.setItem(
    'kirot-children-v2',
    '{"v":2,"children":[{"id":"k","growth":[{"id":"g","date":"2027-12-01","weight":"12"}]}]}',
  );
  // A day that lies ahead is not newer than today.
  expect(lastReading()).toMatchObject({ who: 'بابا', page: '/adult-card?at=readings', adult: 'p' });
});

test('what is no number hides no reading before it, and a day that lies ahead none of today', () => {
  const own = (...days: [string, string][]) => {
    const sugar = days.map(([date, a], at) => ({ id: idAt(`2026-12-09T0${9 - at}:00`), date, a }));
    localStorage.setItem('kirot-ptools-v1', JSON.stringify({ p: { sugar } }));
    return lastReading('sugar')?.a;
  };
  expect(own(['2026-12-08', 'نسيت'], ['2026-12-07', '140'], ['2026-12-06', '150'])).toBe(140);
  expect(own(['2026-12-09', '160'], ['2062-12-09', '170'])).toBe(160);
});

test('a child’s weight names the child also where nobody else has a record, and leads to its card', () => {
  localStorage.clear();
  const growth = [{ id: 'g', date: '2026-12-09', weight: '6.2' }];
  localStorage.setItem('kirot-children-v2', JSON.stringify({ v: 2, children: [{ id: 'k', name: 'مليكة', growth }] }));
  expect(lastReading()).toMatchObject({ a: 6.2, who: 'مليكة', page: '/child-card?at=growth', child: 'k' });
  localStorage.setItem('kirot-children-v2', JSON.stringify({ v: 2, children: [{ id: 'k', growth }] }));
  expect(lastReading()?.who).toBe('طفلك');
});

test('an adult’s papers know what stands elsewhere in the record, and the household’s lists only where nobody else lives', () => {
  const listed = [
    { id: 'a', name: 'أسبرين', times: ['14:00'] },
    { id: 'b', name: 'كونكور', times: ['09:00'] },
  ];
  localStorage.setItem('kirot-meds-v1', JSON.stringify(listed));
  const of = () => {
    const [father] = adultProfiles.load().adults;
    if (!father) throw new Error('nobody');
    return {
      ...lastReadingsOf(father),
      medicines: medicinesForDoctor(father).map(({ name, times }) => `${name} ${times}`.trim()),
      mayBeInLog: mayBeInLog(father),
    };
  };
  expect(of()).toMatchObject({ sugar: { a: 210 }, bp: { a: 150, b: 90 }, mayBeInLog: false });
  expect(of().medicines).toEqual(['أنسولين ٨:٠٠ ص و٨:٠٠ م', 'كونكور ٩:٠٠ ص', 'أسبرين ٢:٠٠ م']);
  localStorage.setItem('kirot-children-v2', '{"v":2,"children":[{"id":"k"}]}');
  expect(of()).toMatchObject({ bp: undefined, medicines: ['أنسولين ٨:٠٠ ص و٨:٠٠ م', 'كونكور'], mayBeInLog: true });
});

test('an upper pressure that was noted alone reaches the doctor, and one that is still being typed in the card does not', () => {
  const [stored] = adultProfiles.load().adults;
  const father = { ...stored, bpSys: '17', lastBp: '2026-12-09' } as AdultProfile;
  adultProfiles.save({ v: 2, adults: [father], active: 'p' });
  const bp = [{ id: idAt('2026-12-09T10:00'), date: '2026-12-09', a: '185' }];
  localStorage.setItem('kirot-ptools-v1', JSON.stringify({ p: { bp } }));
  expect(factsForDoctor(father)).toContainEqual(['آخر ضغط', expect.stringMatching(/^185 بتاريخ/)]);
  const pressures = readingsOfHousehold().filter(({ k }) => k === 'bp');
  expect(pressures.map(({ a, b }) => [a, b])).toEqual([
    [150, 90],
    [185, undefined],
  ]);
});

test('what somebody notes while fasting is in the report and the last reading, once where the log has it too', () => {
  const days = [
    { n: 1, date: '2026-12-08', sugar: '٣١٠', sys: '16', dia: '10' },
    { n: 2, date: '2026-12-09', sys: '150', dia: '90', weight: '82' },
    { n: 3, date: '2026-12-07', sys: '185' },
  ];
  localStorage.setItem('kirot-fast-ram', JSON.stringify({ days }));
  localStorage.setItem(
    'kirot-wtrend-v1',
    '[{"id":"1","date":"2026-12-02","w":84},{"id":"2","date":"2026-12-03","waist":90},{"id":"3","date":"2026-12-10","w":83}]',
  );
  // The other unit would halve the mean.
  localStorage.setItem('kirot-ptools-v1', '{"p":{"sugar":[{"id":"s","date":"2026-12-03","a":"6.2"}]}}');
  expect(readingsOfHousehold().map(({ k, d, a }) => `${d} ${k} ${a}`)).toEqual([
    '2026-12-01 sugar 118',
    '2026-12-02 weight 84',
    '2026-12-03 sugar 112',
    '2026-12-07 bp 185',
    '2026-12-08 bp 160',
    '2026-12-08 sugar 310',
    '2026-12-09 bp 150',
    '2026-12-09 weight 82',
    '2026-12-10 weight 83',
  ]);
  // Whoever picks up the phone does not read what was noted in quiet.
  expect(lastReading('weight')).toMatchObject({ a: 82 });
  expect(lastReading('sugar')).toMatchObject({ a: 310, page: '/fasting/ramadan' });
});
