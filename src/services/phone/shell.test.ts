// @vitest-environment happy-dom
import { afterEach, expect, test, vi } from 'vitest';
import { dialNumber } from './calls';
import { updateCardWidget } from './cardWidget';
import { installOutsideLinkInterceptor, isOutsideLink } from './outsideLinks';
import { nativeSpeechPlugin, speechRecognitionClass } from './speech';

const shell = (plugins: Record<string, unknown>) => {
  window.KirotShell = { isNativePlatform: () => true, Plugins: plugins };
};

afterEach(() => {
  delete window.KirotShell;
  delete window.KirotOpen;
  vi.unstubAllGlobals();
});

test.each([
  ['TEL:123', true],
  ['WhatsApp://send?text=a', true],
  ['https://www.who.int/a', true],
  [' http://example.org ', true],
  ['#/d/flu', false],
  ['/vaccines', false],
  ['JavaScript:alert(1)', false],
  [`${location.origin}/x`, false],
  ['https://', false],
  [null, false],
])('%s leads outside: %s', (link, outside) => {
  expect(isOutsideLink(link)).toBe(outside);
});

test('the shell opens outside links itself, and the handlers of the link still run', () => {
  installOutsideLinkInterceptor();
  document.body.innerHTML = '<a href="tel:123"><b>call</b></a><a href="#/x">in</a>';
  const [call, inside] = document.querySelectorAll('a');
  const noted = vi.fn();
  call?.addEventListener('click', noted);
  const click = (element?: Element | null) => {
    const event = new MouseEvent('click', { bubbles: true, cancelable: true });
    element?.dispatchEvent(event);
    return event.defaultPrevented;
  };
  expect(click(call?.firstElementChild)).toBe(false);
  const open = vi.fn();
  window.KirotOpen = { open };
  expect([click(call?.firstElementChild), click(inside)]).toEqual([true, false]);
  expect(open).toHaveBeenCalledExactlyOnceWith('tel:123');
  expect(noted).toHaveBeenCalledTimes(2);
});

test('a call goes through the dialler, and by a telephone link when that fails or is missing', async () => {
  const dial = vi.fn(() => Promise.reject(new Error('no permission')));
  const page = { href: '' };
  vi.stubGlobal('location', page);
  dialNumber('letters');
  expect(page.href).toBe('');
  dialNumber('(16 000)');
  expect(page.href).toBe('tel:16000');
  shell({ KirotDial: { dial } });
  dialNumber('+20 123');
  await vi.waitFor(() => expect(page.href).toBe('tel:+20123'));
  expect(dial).toHaveBeenCalledWith({ number: '+20123' });
});

test('the home-screen card gets four texts', () => {
  const setCard = vi.fn(() => Promise.reject(new Error('no widget')));
  shell({ KirotCard: { setCard } });
  updateCardWidget({ name: 'سعاد' });
  expect(setCard).toHaveBeenCalledWith({ name: 'سعاد', blood: '', allergies: '', contact: '' });
});

test('speech comes from the shell first, then from the browser under either name', () => {
  const plugin = { start: vi.fn() };
  class Prefixed {}
  expect([nativeSpeechPlugin(), speechRecognitionClass()]).toEqual([undefined, undefined]);
  vi.stubGlobal('webkitSpeechRecognition', Prefixed);
  shell({});
  expect(nativeSpeechPlugin()).toBeUndefined();
  expect(speechRecognitionClass()).toBe(Prefixed);
  shell({ SpeechRecognition: plugin });
  expect(nativeSpeechPlugin()).toBe(plugin);
});
