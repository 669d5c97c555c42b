// @vitest-environment happy-dom
import { render } from 'preact';
import { act } from 'preact/test-utils';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { localDateKey } from '../../lib/dates';
import { plainText } from '../../services/text/textPipeline';
import { type AdultProfile, normalizeAdultProfile } from '../adultRecord';
import { adultProfiles } from '../adults';
import { doseDate, isDoseGiven, readChildRecord } from '../childRecord';
import { childRecords, useActiveChild } from '../children';
import { FamilyFilesPage } from '../family/FamilyFilesPage';
import { familyFiles } from '../family/familyFiles';
import { treatmentDoses } from '../medicines/doses';
import { scheduledMedicines } from '../medicines/scheduledMedicines';
import { treatmentsForDoctor } from '../medicines/treatments';
import { personalTools } from '../tools/personalTools';
import { ChildVaccineTracker } from '../vaccines/ChildVaccineTracker';
import { upcomingChildDoses } from '../vaccines/vaccineDates';
import { AdultCardPage } from './AdultCardPage';
import { addAdultFromChild } from './addAdultFromChild';
import { buildAdultsExport } from './adultsBackup';
import { ChildCardPage } from './ChildCardPage';
import { hasLostWeight } from './ChildGrowth';
import { ChildSwitcher } from './ChildSwitcher';
import { ChildTreatments } from './ChildTreatments';
import { childRecordText } from './childRecordText';
import { RecordsSettingsSection } from './RecordsSettingsSection';
import { readingsLine, treatmentsLine } from './recordLines';

vi.mock('../../services/audio/mascotVoice', () => ({ playMascotSound: () => {} }));

let root: HTMLElement;
beforeEach(() => {
  localStorage.clear();
  root = document.body.appendChild(document.createElement('main'));
});
afterEach(() => {
  act(() => render(null, root));
  root.remove();
  vi.useRealTimers();
});

const child = readChildRecord({
  id: 'y',
  name: 'يوسف',
  birth: '2026-07-11',
  allergies: 'بيض',
  chronic: 'حساسية صدر',
  notes: 'اتولد بدري',
  vac: { 1: '2026-07-11', 14: '2026-08-01' },
  growth: [
    { id: 'b', date: '2026-12-01', weight: '7.4' },
    { id: 'a', date: '2026-08-01', height: '55' },
  ],
  illness: [{ id: 'i', date: '2026-12-02', what: 'رشح', med: 'نقط', by: 'دكتور' }],
});

test.each([
  [['7.4', '7.1'], true],
  [['7.1', '7.4'], false],
  [['7.4', ''], false],
  [['7.4'], false],
])('weights of %j: whether the child has lost some', (weights, isTold) => {
  // The newest stands first here: their days count.
  const growth = weights.map((weight, at) => ({ id: `${at}`, date: `2026-1${at}-01`, weight, height: '' })).reverse();
  expect(hasLostWeight(growth)).toBe(isTold);
});

test('a dose that was unticked by mistake has its date back when it is ticked again', () => {
  childRecords.save({ v: 2, children: [child], active: 'y' });
  act(() => render(<ChildVaccineTracker />, root));
  const rings = () => Array.from(root.querySelectorAll<HTMLInputElement>('input[type=checkbox]'));
  const vac = () => childRecords.load().children[0]?.vac;
  for (const at of [0, 13]) act(() => rings()[at]?.click());
  expect(vac()).toEqual({});
  for (const at of [0, 13]) act(() => rings()[at]?.click());
  expect(vac()).toEqual({ 1: '2026-07-11', 14: '2026-08-01' });
  // Both kinds of doses have a date to correct.
  expect(root.querySelectorAll('.is-done .dz-date')).toHaveLength(2);
});

test.each([
  ['a vaccination', () => <ChildVaccineTracker />, 'ميعادها '],
  ['an appointment', () => <AdultCardPage />, '11 سبتمبر 2026'],
])('a card that stood open overnight knows that the day of %s has come', (_, card, before) => {
  vi.setSystemTime(new Date('2026-09-10T22:00'));
  childRecords.save({ v: 2, children: [readChildRecord({ id: 'y', birth: '2026-07-11' })], active: 'y' });
  const appts = [{ id: 'a', date: '2026-09-11', what: 'كشف' }];
  adultProfiles.save({ v: 2, adults: [normalizeAdultProfile({ id: 'm', appts })], active: 'm' });
  act(() => render(card(), root));
  expect(root.textContent).toContain(`${before}بكرة`);
  vi.setSystemTime(new Date('2026-09-11T07:00'));
  act(() => void document.dispatchEvent(new Event('visibilitychange')));
  expect(root.textContent).toContain(`${before}النهارده`);
});

function Treatments() {
  const [child, update] = useActiveChild();
  return child ? <ChildTreatments child={child} update={update} /> : null;
}

const fill = (selector: string, value: string) =>
  act(() => {
    const field = root.querySelector(`form ${selector}`) as HTMLInputElement;
    field.value = value;
    field.dispatchEvent(new Event(field.tagName === 'SELECT' ? 'change' : 'input', { bubbles: true }));
  });
const save = () => act(() => root.querySelector<HTMLButtonElement>('form [type=submit]')?.click());

test('a dose is called a dose, also where nobody wrote down its hours, and only the end of a treatment its end', () => {
  const meds = [
    { id: 'a', treatment: 'دوا الكحة' },
    { id: 'b', treatment: 'نقط', every: '8', next: '2026-12-01T08:00' },
  ];
  childRecords.save({ v: 2, children: [readChildRecord({ id: 'y', meds })], active: 'y' });
  act(() => render(<Treatments />, root));
  const press = (words: string, at = 0) =>
    act(() => [...root.querySelectorAll('button')].filter((button) => button.textContent === words)[at]?.click());
  const said = () => root.querySelector('.dz-gone [role=status]')?.textContent;
  press('اتاخدت دلوقتي', 0);
  expect(said()).toBe('اتسجلت.');
  press('اتاخدت دلوقتي', 1);
  expect(said()).toBe('اتسجلت.');
  press('العلاج خلص');
  expect(said()).toBe('العلاج خلص.');
});

test('a dose that two quick taps noted is gone with one press', () => {
  vi.useFakeTimers({ now: new Date('2026-12-01T09:00'), toFake: ['Date'] });
  const given = { taken: '2026-12-01T00:00', next: '2026-12-01T08:00' };
  const meds = [{ id: 'a', treatment: 'نقط', every: '8', ...given }];
  childRecords.save({ v: 2, children: [readChildRecord({ id: 'y', meds })], active: 'y' });
  act(() => render(<Treatments />, root));
  const press = (words: string) =>
    act(() => [...root.querySelectorAll('button')].find(({ textContent }) => textContent === words)?.click());
  const kept = () => childRecords.load().children[0]?.meds[0];
  press('اتاخدت دلوقتي');
  vi.setSystemTime(Date.now() + 300);
  press('اتاخدت دلوقتي');
  expect(kept()).toMatchObject({ taken: '2026-12-01T09:00', next: '2026-12-01T17:00' });
  press('إلغاء');
  expect(kept()).toMatchObject(given);
});

test('a treatment is noted with the hours that somebody chose, never with others', () => {
  childRecords.save({ v: 2, children: [readChildRecord({ id: 'y' })], active: 'y' });
  act(() => render(<Treatments />, root));
  const kept = () => childRecords.load().children[0]?.meds.map(({ every }) => every);
  fill('input', 'التهاب الودن');
  save();
  expect(root.querySelector('form [role=status]')?.textContent).toBe('اختاري الدوا بيتاخد كل كام ساعة.');
  expect(kept()).toEqual([]);
  fill('select', '12');
  save();
  expect(kept()).toEqual(['12']);
});

test('a medicine that is given when needed never rings, and stands with the doctor until it ends', () => {
  childRecords.save({ v: 2, children: [readChildRecord({ id: 'y' })], active: 'y' });
  act(() => render(<Treatments />, root));
  const press = (words: string) =>
    act(() => [...root.querySelectorAll('button')].find(({ textContent }) => textContent === words)?.click());
  const forDoctor = () =>
    treatmentsForDoctor(childRecords.load().children[0]?.meds ?? []).map(({ name, times }) => `${name} ${times}`);
  fill('div + div input', 'بخاخة');
  fill('select', 'عند اللزوم');
  save();
  expect(forDoctor()).toEqual(['بخاخة عند اللزوم']);
  press('العلاج خلص');
  expect(forDoctor()).toEqual([]);
  press('اتاخدت دلوقتي');
  expect(forDoctor()).toEqual(['بخاخة عند اللزوم']);
  expect(treatmentDoses()).toEqual([]);
  const listed = root.querySelector('.dz-records')?.textContent;
  expect(listed).toContain('عند اللزوم');
  expect(listed).not.toMatch(/الجرعة الجاية|تنبيه/);
  act(() => render(<>{treatmentsLine(childRecords.load().children[0] ?? child)}</>, root));
  expect(root.textContent).toBe('عند اللزوم: بخاخة');
});

test.each([
  ['08:45', ['2026-12-01T16:45']],
  // It is 9 in the morning: a slip to the evening would delay the next dose by half a day.
  ['21:00', []],
])('a dose that was given at %s', (time, next) => {
  vi.useFakeTimers({ now: new Date('2026-12-01T09:00'), toFake: ['Date'] });
  childRecords.save({ v: 2, children: [readChildRecord({ id: 'y' })], active: 'y' });
  act(() => render(<Treatments />, root));
  fill('input', 'التهاب الودن');
  fill('select', '8');
  for (const [name, value] of Object.entries({ اليوم: '1', الشهر: '12', السنة: '2026', الساعة: time })) {
    fill(`[aria-label="${name}"]`, value);
  }
  save();
  expect(childRecords.load().children[0]?.meds.map((entry) => entry.next)).toEqual(next);
});

test('the vaccinations of a schoolchild are noted in one step, without a false date, and taken back as quickly', () => {
  const own = { 1: '2017-03-05' };
  childRecords.save({ v: 2, active: 'y', children: [{ ...child, birth: '2017-03-05', vac: own }] });
  act(() => render(<ChildVaccineTracker />, root));
  const record = () => childRecords.load().children[0] as typeof child;
  const press = (name: string) =>
    act(() =>
      Array.from(root.querySelectorAll('button'))
        .find(({ textContent }) => textContent === name)
        ?.click(),
    );
  const ring = (at: number) => act(() => root.querySelectorAll<HTMLInputElement>('input[type=checkbox]')[at]?.click());
  const ahead = upcomingChildDoses(record());

  press('كلهم اتاخدوا');
  expect(record().vac[1]).toBe('2017-03-05');
  expect([doseDate(record(), 8), isDoseGiven(record(), 8)]).toEqual(['', true]);
  // What is still to come rings as before.
  expect(upcomingChildDoses(record())).toEqual(ahead);
  expect(childRecordText(record())).not.toContain(localDateKey());
  press('رجّعيهم زي ما كانوا');
  expect(record().vac).toEqual(own);

  ring(7);
  expect(doseDate(record(), 8)).toBe('');
  press('اتاخد النهارده');
  expect(doseDate(record(), 8)).toBe(localDateKey());
  // A dose that is not due yet, or only just, was given today.
  ring(16);
  expect(doseDate(record(), 17)).toBe(localDateKey());
});

test('a child that has grown up takes along what is known', () => {
  expect(addAdultFromChild(child)).toBe(true);
  const { adults, active } = adultProfiles.load();
  expect(adults[0]).toMatchObject({
    id: active,
    name: 'يوسف',
    allergies: 'بيض',
    pastIll: 'اتولد بدري',
    hasChronic: 'yes',
    chronic: [{ disease: 'حساسية صدر' }],
    timeline: [{ date: '2026-12-02', what: 'رشح', med: 'نقط', by: 'دكتور' }],
  });
});

test('what is typed on the card is kept when the page goes away in the middle', () => {
  adultProfiles.save({ v: 2, adults: [], active: '' });
  act(() => render(<AdultCardPage />, root));
  act(() => root.querySelector<HTMLButtonElement>('.dz-people button')?.click());
  const name = Array.from(root.querySelectorAll('label')).find((label) => label.textContent === 'الاسم');
  const field = name?.querySelector('input') as HTMLInputElement;
  act(() => {
    field.value = 'ستي أم محمد';
    field.dispatchEvent(new Event('input', { bubbles: true }));
  });
  act(() => render(null, root));
  expect(adultProfiles.load().adults[0]?.name).toBe('ستي أم محمد');
});

test('whoever gives two people one name is asked to tell them apart', () => {
  const adults = ['محمد أحمد', 'محمد احمد', 'منى'].map((name) => normalizeAdultProfile({ id: name, name }));
  const said = (active: string) => {
    adultProfiles.save({ v: 2, adults, active });
    act(() => render(<AdultCardPage />, root));
    return root.textContent?.includes('فيه ملف تاني بالاسم ده');
  };
  expect(['محمد احمد', 'منى'].map(said)).toEqual([true, false]);
});

test('a copy of the adults fills the empty page, which says who came', async () => {
  adultProfiles.save({ v: 2, adults: [normalizeAdultProfile({ id: 'a', name: 'بابا' })], active: 'a' });
  const copy = buildAdultsExport();
  adultProfiles.save({ v: 2, adults: [], active: '' });
  act(() => render(<AdultCardPage />, root));
  const field = root.querySelector<HTMLTextAreaElement>('details[open] textarea');
  if (!field) throw new Error('no field for the copy');
  act(() => {
    field.value = copy;
    field.dispatchEvent(new Event('input', { bubbles: true }));
  });
  const restore = Array.from(root.querySelectorAll('button')).find(({ textContent }) => textContent === 'استرجاع');
  act(() => restore?.click());
  await vi.waitFor(() =>
    expect(root.querySelector('.dz-people + [role=status]')?.textContent).toBe(
      'اتسترجعت البيانات. الملفات اللي اتضافت: بابا.',
    ),
  );
  expect(root.querySelector('.dz-people [aria-pressed=true]')?.textContent).toContain('بابا');
});

test('a copy of some people is no whole copy: they come only when somebody says so', async () => {
  adultProfiles.save({ v: 2, adults: [normalizeAdultProfile({ id: 'a', name: 'بابا' })], active: 'a' });
  const copy = buildAdultsExport();
  adultProfiles.save({ v: 2, adults: [], active: '' });
  act(() => render(<RecordsSettingsSection />, root));
  const press = (name: string) =>
    act(() =>
      Array.from(root.querySelectorAll('button'))
        .find(({ textContent }) => textContent === name)
        ?.click(),
    );
  const field = root.querySelector('textarea') as HTMLTextAreaElement;
  act(() => {
    field.value = copy;
    field.dispatchEvent(new Event('input', { bubbles: true }));
  });
  press('استرجاع من النص');
  expect(root.querySelector('[role=status]')?.textContent).toContain('الملف ده مش نسخة كاملة من الموقع.');
  expect(adultProfiles.load().adults).toEqual([]);
  press('ضيفيهم للي عندك');
  await vi.waitFor(() => expect(root.querySelector('[role=status]')?.textContent).toContain('بابا'));
});

test.each([
  ['08:59', 'التذكير متظبط تلقائي'],
  ['09:01', 'مفيش تذكير جاي. كلمي وحدة الصحة.'],
])('on the day of a vaccination at %s its line says: %s', (clock, words) => {
  vi.useFakeTimers({ now: new Date(`2026-07-11T${clock}`) });
  childRecords.save({ v: 2, children: [{ ...child, vac: {} }], active: 'y' });
  act(() => render(<ChildVaccineTracker />, root));
  const line = root.querySelector('.dz-track li')?.textContent;
  expect(line).toContain('ميعادها النهارده.');
  expect(line).toContain(words);
});

test('behind a vaccination that was missed, the next one by the schedule is named too', () => {
  vi.useFakeTimers({ now: new Date('2026-09-20T10:00') });
  childRecords.save({ v: 2, children: [{ ...child, vac: { 1: 'x', 2: 'x' } }], active: 'y' });
  act(() => render(<ChildVaccineTracker />, root));
  const doses = Array.from(root.querySelectorAll('.dz-track li'));
  expect(doses.findIndex((dose) => dose.getAttribute('aria-current'))).toBe(2);
  expect(doses.findIndex(({ textContent }) => textContent?.includes('(التطعيم الجاي)'))).toBe(3);
});

test('a child that was added is announced', () => {
  act(() => render(<ChildSwitcher />, root));
  const name = root.querySelector('input') as HTMLInputElement;
  act(() => {
    name.value = 'ليلى';
    name.dispatchEvent(new Event('input', { bubbles: true }));
  });
  act(() => root.querySelector<HTMLButtonElement>('button[type=submit]')?.click());
  expect(root.querySelector('[role=status]')?.textContent).toBe('اتضاف سجل ليلى.');
});

test('an old reading that is written down today does not stand as the newest', () => {
  const reading = (date: string, a: string) => ({ id: date, date, a, b: '', kind: '' });
  const sugar = [reading('2025-01-01', '250'), reading('2026-12-01', '110')];
  personalTools.updateOf('g', (fresh) => ({ ...fresh, sugar }));
  expect(readingsLine(personalTools.of('g'))).toBe('السكر 110');
});

test('a card names the medicines of its owner, and of the whole house only where nobody has a list', () => {
  const [granny, son] = ['g', 's'].map((id) => normalizeAdultProfile({ id, name: id }));
  scheduledMedicines.save([{ id: 'm', name: 'أنسولين', times: ['08:00'], note: '', log: [] }]);
  localStorage.setItem('kirot-ptools-v1', '{"g":{"meds":[{"id":"w","name":"وارفارين"}]}}');
  const medicinesOf = (adults: AdultProfile[], active: string) => {
    adultProfiles.save({ v: 2, adults, active });
    act(() => render(<AdultCardPage key={active} />, root));
    const row = Array.from(root.querySelectorAll('#card dt')).find(({ textContent }) => textContent === 'أدوية:');
    return row?.nextElementSibling?.textContent;
  };
  if (!granny || !son) throw new Error('nobody');
  expect(medicinesOf([granny, son], 'g')).toBe('وارفارين');
  expect(medicinesOf([granny, son], 's')).toBe('أنسولين (أدوية البيت كله)');
  expect(medicinesOf([granny], 'g')).toBe('وارفارين، أنسولين');
  // A grandchild's record takes nothing off her card.
  childRecords.save({ v: 2, children: [readChildRecord({ id: 'y' })], active: 'y' });
  expect(medicinesOf([granny], 'g')).toBe('وارفارين، في البيت كمان: أنسولين');
});

test('what was noted a moment ago stands in the summary that goes to the doctor', () => {
  const sent = () => {
    const links = root.querySelectorAll<HTMLAnchorElement>('a[href^="https://wa.me/"]');
    return plainText(decodeURIComponent(links[links.length - 1]?.href ?? ''));
  };
  const date = localDateKey();
  adultProfiles.save({ v: 2, adults: [normalizeAdultProfile({ id: 'a' })], active: 'a' });
  act(() => render(<AdultCardPage />, root));
  act(() => {
    const noted = { bp: [{ id: 'r', date, a: '160', b: '100' }], meds: [{ id: 'm', name: 'كونكور' }] };
    localStorage.setItem('kirot-ptools-v1', JSON.stringify({ a: noted }));
    dispatchEvent(new Event('kirot-ptools'));
  });
  expect(sent()).toMatch(/آخر ضغط: 160\/100[\s\S]*الأدوية: كونكور/);

  const meds = [
    { id: 'now', treatment: 'شراب', dose: '٥ مل', every: '12', next: `${date}T20:00` },
    { id: 'begins', treatment: 'مضاد حيوي', every: '12', date },
    { id: 'over', treatment: 'نقط', date, taken: `${date}T08:00` },
    { id: 'old', treatment: 'مرهم', date: '2025-01-01' },
  ];
  childRecords.save({ v: 2, children: [readChildRecord({ id: 'y', meds })], active: 'y' });
  act(() => render(<ChildCardPage />, root));
  expect(sent()).toContain('الأدوية: شراب - ٥ مل - كل 12 ساعة، مضاد حيوي - كل 12 ساعة\n');
  // Whoever takes over tomorrow reads the same list.
  expect(root.textContent).toContain('زي ما هو مسجل: شراب - ٥ مل - كل 12 ساعة، مضاد حيوي - كل 12 ساعة\n');
});

test('the record of a child as text', () => {
  const lines = plainText(childRecordText(child)).split('\n');
  expect(lines.slice(0, 11)).toEqual([
    'السجل الصحي للطفل: يوسف',
    'تاريخ الميلاد: 2026-07-11',
    '',
    'الوزن والطول:',
    '- 2026-08-01: وزن - كجم، طول 55 سم',
    '- 2026-12-01: وزن 7.4 كجم، طول - سم',
    '',
    'أمراض مزمنة: حساسية صدر',
    'حساسية: بيض',
    '',
    'سجل الأمراض:',
  ]);
  expect(lines[11]).toBe('- 2026-12-02: رشح (دوا: نقط | بنصيحة: دكتور)');
  expect(lines.filter((line) => line.includes('اتأخد'))).toEqual([
    '- الكبد الوبائي ب (عند الولادة (أول ٢٤ ساعة)): اتأخد 2026-07-11',
  ]);
  expect(lines.slice(-3)).toEqual(['ملاحظات: اتولد بدري', '', 'معلومات منظمة من الأسرة، مش تقييم طبي.']);
});

test('a pressure typed with a stroke into the card fills both numbers, and never becomes 12080', () => {
  adultProfiles.save({ v: 2, adults: [normalizeAdultProfile({ id: 'a', lastBp: '2026-12-01' })], active: 'a' });
  act(() => render(<AdultCardPage />, root));
  const upper = Array.from(root.querySelectorAll('label')).find(({ textContent }) =>
    textContent?.includes('الانقباضي'),
  );
  const field = upper?.querySelector('input') as HTMLInputElement;
  act(() => {
    field.value = '١٢٠/٨٠';
    field.dispatchEvent(new Event('input', { bubbles: true }));
  });
  act(() => render(null, root));
  expect(adultProfiles.load().adults[0]).toMatchObject({ bpSys: '120', bpDia: '80' });
});

test('photographed papers are found among the results too, in the file of the same person', () => {
  const adults = ['mum', 'dad'].map((id) => normalizeAdultProfile({ id, name: id }));
  adultProfiles.save({ v: 2, adults, active: 'dad' });
  const paper = { id: 'p', date: '2026-12-01', cat: 'تحاليل', title: 'صورة دم', kind: 'image', data: '', size: 9 };
  familyFiles.updateOf('dad', (fresh) => ({ ...fresh, docs: [paper] }));
  act(() => render(<AdultCardPage />, root));
  const leads = Array.from(root.querySelectorAll('button')).find((button) => /المتصورة/.test(button.textContent ?? ''));
  act(() => leads?.click());
  expect(location.hash).toBe('#/family?at=papers');
  act(() => render(<FamilyFilesPage />, root));
  expect(root.querySelector('#papers')?.textContent).toContain('صورة دم');
});
