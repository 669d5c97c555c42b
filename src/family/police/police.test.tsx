// @vitest-environment happy-dom
import { render } from 'preact';
import { act } from 'preact/test-utils';
import { beforeEach, expect, test, vi } from 'vitest';
import { ParentingPolicePage } from './ParentingPolicePage';
import { policeCallScript } from './policeCallScript';

const dialled = vi.hoisted(() => vi.fn());
vi.mock('../../services/phone/calls', async (original) => ({ ...(await original<object>()), dialNumber: dialled }));

/** The shell's voice. */
const voice = {
  available: vi.fn(),
  addListener: vi.fn(),
  speak: vi.fn(),
  stop: vi.fn(),
};
let heard: (event: { id: string }) => void;

let root: HTMLElement;
beforeEach(() => {
  localStorage.clear();
  dialled.mockClear();
  for (const part of Object.values(voice)) part.mockReset();
  voice.available.mockResolvedValue({ arabic: true });
  voice.addListener.mockImplementation(async (_, handler) => {
    heard = handler;
    return { remove() {} };
  });
  voice.speak.mockResolvedValue({ started: true });
  window.KirotShell = { Plugins: { KirotTts: voice } };
  vi.spyOn(window, 'fetch').mockRejectedValue(new Error('offline'));
  root = document.body.appendChild(document.createElement('main'));
  act(() => render(<ParentingPolicePage />, root));
  return () => {
    act(() => render(null, root));
    root.remove();
  };
});

const press = (name: string) => {
  const found = Array.from(root.querySelectorAll('button')).find(
    (button) => button.getAttribute('aria-label') === name || button.textContent?.includes(name),
  );
  if (!found) throw new Error(`no button ${name}`);
  act(() => found.click());
};
const call = () => root.querySelector('dialog')?.textContent ?? '';
const answered = async (kind = 'مكالمة لولد') => {
  press(kind);
  press('رد');
  await act(() => new Promise((resolve) => setTimeout(resolve)));
};

test.each([
  ['boy', '', 'بص يا ابني انت،'],
  ['boy', '   ', 'بص يا ابني انت،'],
  ['girl', ' ليلى ', 'بصي يا ليلى،'],
  ['girl', 'ن'.repeat(25), `بصي يا ${'ن'.repeat(20)}،`],
] as const)('a %s called «%s» is spoken to', (gender, name, address) => {
  expect(policeCallScript(gender, name)).toContain(` ${address} `);
});

test('the call says the name, counts from its answer, and ends with its own words only', async () => {
  const field = root.querySelector('input') as HTMLInputElement;
  act(() => {
    field.value = 'يوسف';
    field.dispatchEvent(new Event('input', { bubbles: true }));
  });
  await answered();
  expect(call()).toContain('بخصوص: يوسف');
  expect(call()).toContain('صوت الجهاز بالاسم');
  const [[{ text, id } = { text: '', id: '' }] = []] = voice.speak.mock.calls;
  expect(text).toBe(policeCallScript('boy', 'يوسف'));
  act(() => heard({ id: 'another call' }));
  expect(call()).toContain('المكالمة جارية 00:00');
  act(() => heard({ id }));
  expect(call()).toContain('انتهت المكالمةشرطة الأطفالبخصوص: يوسفخلصت');
  press('ارجعي للاختيار');
  expect(root.querySelector('dialog')).toBeNull();
});

test('the Escape key declines a call that rings, and leaves one that was answered alone', async () => {
  const reachesBrowser = () =>
    root
      .querySelector('dialog')
      ?.dispatchEvent(new KeyboardEvent('keydown', { key: 'Escape', bubbles: true, cancelable: true }));
  press('مكالمة لولد');
  expect(reachesBrowser()).toBe(true);
  press('رد');
  expect(reachesBrowser()).toBe(false);
});

test('no button of the call dials, and the one for a child in danger does', async () => {
  await answered('مكالمة لبنت');
  press('إنهاء المكالمة');
  expect(root.querySelector('dialog [href]')).toBeNull();
  press('ارجعي للاختيار');
  press('مكالمة لبنت');
  press('رفض');
  expect(dialled).not.toHaveBeenCalled();
  press('اتصلي بـ ١٦٠٠٠');
  expect(dialled).toHaveBeenCalledWith('16000');
});

test.each([
  ['speaks no Arabic', () => voice.available.mockResolvedValue({ arabic: false })],
  ['does not begin', () => voice.speak.mockResolvedValue({})],
  ['is broken', () => voice.speak.mockRejectedValue(new Error())],
])('where the voice %s and nothing is recorded, the call ends and says so', async (_, prepare) => {
  prepare();
  await answered();
  await vi.waitFor(() => expect(call()).toContain('التسجيل مش متاح دلوقتي. جرّبي تاني.'));
});

test('who hangs up before the voice is ready hears nothing afterwards', async () => {
  let ready = (_: object) => {};
  voice.available.mockReturnValue(new Promise((resolve) => (ready = resolve)));
  await answered();
  press('إنهاء المكالمة');
  ready({ arabic: true });
  await new Promise((resolve) => setTimeout(resolve));
  expect(voice.speak).not.toHaveBeenCalled();
  expect(call()).toContain('خلصت');
});
