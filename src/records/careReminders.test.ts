// @vitest-environment happy-dom
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { fakeBridge, fillStorage, restartApp } from '../services/fakeDevice';

const put = (key: string, value: unknown) => localStorage.setItem(key, JSON.stringify(value));

/** A child, and a grown-up with everything that can ring. */
function fillHousehold() {
  put('kirot-children-v2', { children: [{ id: 'child', name: 'سلمى', birth: '2026-02-26', vac: { 1: 'x', 2: 'x' } }] });
  put('kirot-adults-v2', { adults: [{ id: 'adult', appts: [{ id: 'visit', date: '2026-04-25', what: 'كشف عيون' }] }] });
  put('kirot-ptools-v1', {
    adult: {
      meds: [{ id: 'pill', name: 'سر', rt: '٠٨:٠٠،٢٠:٠٠', lead: '60', left: '60', perDay: '2', leftAt: '2026-04-20' }],
    },
    left: { meds: [{ id: 'orphan', rt: '09:00' }] },
  });
  localStorage.setItem('kirot-follow-adult', '1');
}

const start = async () => {
  restartApp();
  const { recordsStart } = await import('./start');
  const { forgetPerson, planPeopleReminders } = await import('../services/people/personStore');
  const { adultProfiles } = await import('./adults');
  const { childRecords } = await import('./children');
  for (const step of [...recordsStart, planPeopleReminders]) step();
  return { forgetPerson, adultProfiles, childRecords };
};

const when = (at: number) => new Date(at).toString().slice(4, 21);

beforeEach(() => {
  localStorage.clear();
  // Four days before the clock goes forward.
  vi.useFakeTimers({ now: new Date('2026-04-20T12:00') });
  fillHousehold();
});
afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
  delete window.KirotNative;
});

test('everything that the records ask for rings at its clock time', async () => {
  const pending = fakeBridge();
  await start();
  const rings = [...pending.values()].sort((one, other) => one.at - other.at);
  expect(rings.slice(0, 8).map(({ at, title, body, repeat }) => [when(at), title, body, repeat])).toEqual([
    ['Apr 20 2026 19:00', 'وقت الدوا قرّب', 'ميعاد دواكي بعد ساعة', 'day'],
    ['Apr 20 2026 20:00', 'بيلان كيروت', 'جهّزي رسالة المتابع لبكرة وابعتيها بنفسك.', 'day'],
    ['Apr 21 2026 07:00', 'وقت الدوا قرّب', 'ميعاد دواكي بعد ساعة', 'day'],
    ['Apr 23 2026 09:00', 'تطعيم سلمى بعد 3 أيام', 'سابين وسولك (حقنة) والخماسي — العمر: شهران', ''],
    ['Apr 24 2026 09:00', 'ميعاد بكره', 'كشف عيون', ''],
    ['Apr 26 2026 09:00', 'تطعيم سلمى النهارده', 'سابين وسولك (حقنة) والخماسي — العمر: شهران', ''],
    ['May 17 2026 10:00', 'راجعي مخزون الدوا', 'ممكن مخزون أحد أدويتك يخلص قريب. افتحي الموقع وراجعي.', ''],
    ['Jun 23 2026 09:00', 'تطعيم سلمى بعد 3 أيام', 'سابين وسولك والخماسي — العمر: ٤ شهور', ''],
  ]);
  // Two for each of the 15 doses ahead, two pills, refill, appointment, follow-up; nothing for somebody who is gone.
  expect(pending.size).toBe(35);
});

test('where several people have records, each reminder says whose it is', async () => {
  const pending = fakeBridge();
  const { adultProfiles } = await start();
  adultProfiles.update((fresh) => ({ ...fresh, adults: fresh.adults.map((adult) => ({ ...adult, name: 'بابا ' })) }));
  expect([...pending.values()].map(({ title }) => title)).toEqual(
    expect.arrayContaining(['وقت الدوا قرّب: بابا', 'ميعاد بكره: بابا', 'راجعي مخزون الدوا: بابا', 'بيلان كيروت: بابا']),
  );
  expect([...pending.values()].map(({ title }) => title)).not.toContain('وقت الدوا قرّب');
});

test('a given dose and a cleared birth date stop ringing', async () => {
  const pending = fakeBridge();
  const { childRecords } = await start();
  const change = (fields: object) =>
    childRecords.update((fresh) => ({ ...fresh, children: fresh.children.map((child) => ({ ...child, ...fields })) }));
  change({ vac: { 1: 'x', 2: 'x', 3: '2026-04-20' } });
  expect(pending.size).toBe(33);
  change({ birth: '' });
  expect(pending.size).toBe(5);
});

test('a removed person leaves no reminder and nothing in storage', async () => {
  const pending = fakeBridge();
  const { forgetPerson, adultProfiles } = await start();
  expect(forgetPerson('adult')).toBe(true);
  expect(pending.size).toBe(30);
  expect(forgetPerson('child')).toBe(true);
  expect(pending.size).toBe(0);
  expect(adultProfiles.load()).toEqual({ v: 2, adults: [], active: '' });
  expect(localStorage.getItem('kirot-ptools-v1')).not.toContain('pill');
  expect(localStorage.getItem('kirot-follow-adult')).toBeNull();
});

test('a device that refuses the removal keeps the person and their reminders', async () => {
  const pending = fakeBridge();
  const { forgetPerson, adultProfiles } = await start();
  fillStorage();
  expect(forgetPerson('adult')).toBe(false);
  expect([pending.size, adultProfiles.load().adults.length]).toEqual([35, 1]);
});

test('a backup in place of the records plans theirs, and damaged records silence nobody', async () => {
  const pending = fakeBridge();
  await start();
  localStorage.setItem('kirot-adults-v2', '{"adults":[{"id":"ad');
  vi.spyOn(console, 'error').mockReturnValue();
  await start();
  expect(pending.size).toBe(35);
  put('kirot-adults-v2', { adults: [] });
  await start();
  expect(pending.size).toBe(30);
});
