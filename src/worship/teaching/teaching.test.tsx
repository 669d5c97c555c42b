// @vitest-environment happy-dom
import { render } from 'preact';
import { act } from 'preact/test-utils';
import { afterEach, expect, test } from 'vitest';
import { setGender } from '../../services/text/gender';
import { PrayerPoseDrawing } from './PrayerPoseDrawing';
import { prayerSteps } from './prayerSteps';
import { TeachPrayerPage } from './TeachPrayerPage';

const page = document.body;
afterEach(() => {
  act(() => render(null, page));
  localStorage.clear();
});

const drawn = (pose: string) => {
  render(<PrayerPoseDrawing pose={pose} />, page);
  return page.innerHTML;
};

test('each position has its own picture, and an unknown one shows the greeting', () => {
  const pictures = ['wudu', ...prayerSteps.map(({ pose }) => pose)].map(drawn);
  expect(new Set(pictures).size).toBe(9);
  expect(drawn('no such position')).toBe(drawn('tasleem'));
});

test('the page speaks to the mother, and to the father once he is known', () => {
  act(() => render(<TeachPrayerPage />, page));
  expect(page.querySelector('h1')?.textContent).toBe('كيف تعلّمين طفلك الصلاة');
  act(() => setGender('m'));
  expect(page.querySelector('h1')?.textContent).toBe('كيف تعلّم طفلك الصلاة');
  expect(page.textContent).toContain('أهم قاعدة قبل ما تبدأ:');
});

test('the washing begins at the fingertips, and whoever follows the steps reaches the end of every prayer', () => {
  act(() => render(<TeachPrayerPage />, page));
  const text = page.textContent ?? '';
  const inOrder = [
    'من أطراف الصوابع لحد بعد الكوع',
    'سُبْحَانَكَ اللَّهُمَّ وَبِحَمْدِكَ',
    'ونقوم للركعة التانية',
    'وفي آخر قعدة في أي صلاة: التشهد وبعده الصلاة الإبراهيمية',
    'وَأَشْهَدُ أَنَّ مُحَمَّدًا عَبْدُهُ وَرَسُولُهُ',
    'اللَّهُمَّ بَارِكْ عَلَى مُحَمَّدٍ',
    'السَّلَامُ عَلَيْكُمْ وَرَحْمَةُ اللَّهِ',
    'الفجر: ركعتين',
  ];
  let at = 0;
  for (const words of inOrder) {
    at = text.indexOf(words, at);
    expect(at, words).toBeGreaterThan(0);
  }
});
