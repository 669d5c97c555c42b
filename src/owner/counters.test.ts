// @vitest-environment happy-dom
import { beforeEach, expect, test, vi } from 'vitest';
import { beacon } from '../services/site';
import { flushPageTime, reportSearchHit, reportSearchNoResult, startPageCounters } from './counters';

vi.mock('../services/site', () => ({ beacon: vi.fn() }));

/** The quiet moment in which the sections are looked up. */
const idle = vi.hoisted(() => ({ comes: () => {} }));
vi.mock('../services/idle', () => ({
  whenIdle: () =>
    new Promise<void>((resolve) => {
      idle.comes = resolve;
    }),
}));

let now = Date.parse('2026-03-01T12:00:00');
const pass = (seconds: number) => {
  now += seconds * 1000;
};

function open(route: string) {
  location.hash = route;
  dispatchEvent(new Event('hashchange'));
}

function show(state: 'visible' | 'hidden') {
  Object.defineProperty(document, 'visibilityState', { value: state, configurable: true });
  document.dispatchEvent(new Event('visibilitychange'));
}

const sent = () => vi.mocked(beacon).mock.calls.map(([, body]) => body);

startPageCounters();
beforeEach(() => {
  vi.spyOn(Date, 'now').mockImplementation(() => now);
  localStorage.clear();
  // The start page is what every test begins with.
  open('/');
  flushPageTime();
  show('hidden');
  show('visible');
  sessionStorage.clear();
  vi.clearAllMocks();
});

test('a route counts once a session, and each stretch of reading by itself', async () => {
  open('/d/asthma?x=1');
  idle.comes();
  await vi.waitFor(() => expect(sent()).toEqual([{ page: '/d/asthma', section: 'الأطفال' }]));
  pass(5);
  show('hidden');
  dispatchEvent(new Event('pagehide'));
  pass(600);
  show('visible');
  pass(3);
  open('/vaccines');
  open('/d/asthma');
  pass(1);
  show('hidden');
  expect(sent().slice(1)).toEqual([
    { page: '/d/asthma', sec: 5, section: 'الأطفال' },
    { page: '/d/asthma', sec: 3, section: 'الأطفال' },
    { page: '/vaccines', section: 'صفحات عامة' },
  ]);
});

test('a visit that ends before the sections are known is counted all the same', () => {
  open('/cx/gout');
  pass(4);
  dispatchEvent(new Event('pagehide'));
  expect(sent()).toEqual([
    { page: '/cx/gout', section: 'صفحات عامة' },
    { page: '/cx/gout', sec: 4, section: 'صفحات عامة' },
  ]);
});

test('nothing is sent from the device of the owner, from the moment that it is one', () => {
  open('/bites');
  vi.clearAllMocks();
  pass(30);
  localStorage.setItem('kirot-owner-v1', '1');
  open('/owner');
  reportSearchHit('ضغط');
  dispatchEvent(new Event('pagehide'));
  expect(sent()).toEqual([]);
});

test('a search is reported once to each list, cut to its beginning', () => {
  for (const query of ['ض', ' ضغط ', 'ضغط', 'س'.repeat(200)]) reportSearchHit(query);
  reportSearchNoResult('ضغط');
  expect(vi.mocked(beacon).mock.calls).toEqual([
    ['/api/searchhit', { q: 'ضغط' }],
    ['/api/searchhit', { q: 'س'.repeat(120) }],
    ['/api/noresult', { q: 'ضغط' }],
  ]);
});

test.each([
  ['دكتور قلب 01012345678', 'دكتور قلب'],
  ['كلموا بابا على ٠١٠ ١٢٣٤ ٥٦٧٨ ضروري', 'كلموا بابا على ضروري'],
  ['ابني سخن ۰۱۰۱۲۳۴۵۶۷۸', 'ابني سخن'],
  ['\u202a+20 (10) 1234-5678\u202c كحة', 'كحة'],
  [`${'س'.repeat(110)} 01012345678`, 'س'.repeat(110)],
  ['ضغط 140/90 و سكر 250', 'ضغط 140/90 و سكر 250'],
])('of «%s» no telephone number is sent', (typed, sentWords) => {
  reportSearchHit(typed);
  reportSearchNoResult('01012345678');
  expect(vi.mocked(beacon).mock.calls.map(([, body]) => body)).toEqual([{ q: sentWords }]);
});
