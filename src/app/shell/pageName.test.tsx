// @vitest-environment happy-dom
import { render } from 'preact';
import { act } from 'preact/test-utils';
import { beforeEach, expect, test } from 'vitest';
import { PageTitle } from '../../kit/PageTitle';
import { appName } from '../../lib/appInfo';
import { registerPages } from '../../services/route';
import { FavouriteStar } from './FavouriteStar';
import { favouritesStore } from './favourites';
import { readResume, useResumeRecorder } from './resume';

function Screen({ path, title, intimate }: { path: string; title?: string; intimate?: boolean }) {
  useResumeRecorder(path);
  return (
    <>
      <FavouriteStar path={path} />
      {title && (
        <PageTitle key={path} intimate={intimate}>
          {title}
        </PageTitle>
      )}
    </>
  );
}

const show = (screen: Parameters<typeof Screen>[0]) =>
  act(() => {
    location.hash = screen.path;
    render(<Screen {...screen} />, document.body);
  });

beforeEach(() => {
  render(null, document.body);
  localStorage.clear();
  document.title = 'دليل';
  registerPages(['/a', '/b']);
});

test('a page that arrives late gives its name to the browser and the star, and the offer to go on leads to it', async () => {
  await show({ path: '/a' });
  await act(() => document.querySelector('button')?.click());
  expect([document.title, favouritesStore.load(), readResume()]).toEqual(['دليل', [{ to: '/a', label: '/a' }], null]);

  await show({ path: '/a', title: 'السكر' });
  expect([document.title, favouritesStore.load(), readResume()]).toMatchObject([
    `السكر — ${appName}`,
    [{ to: '/a', label: 'السكر' }],
    { path: '/a', label: '' },
  ]);

  await show({ path: '/b' });
  expect([document.title, readResume()]).toMatchObject(['دليل', { path: '/a' }]);
});

test('an intimate page leaves no trace in the browser and the offer to go on', async () => {
  await show({ path: '/a', title: 'سرعة القذف', intimate: true });
  expect(document.title).toBe(`الدليل — ${appName}`);
  expect(readResume()).toBeNull();
  // The offer stays with the page that was read before, also where it has a name for the intimate one.
  await show({ path: '/b', title: 'السكر' });
  registerPages(['/b', '/mental', '/youth-mental']);
  // An old address that leads to the page never gets a name.
  await show({ path: '/youth-mental' });
  await show({ path: '/mental' });
  await show({ path: '/mental', title: 'الصحة النفسية', intimate: true });
  await show({ path: '/mental' });
  expect(readResume()).toMatchObject({ path: '/b' });
});
