// @vitest-environment happy-dom
import { render } from 'preact';
import { act } from 'preact/test-utils';
import { expect, test, vi } from 'vitest';
import { pageIsDrawnNext } from '../../services/idle';
import { SeasonalHeader } from '../SeasonalHeader';

test('the words have the colours of a feast only on its picture', async () => {
  vi.useFakeTimers({ now: new Date('2026-12-31T12:00'), toFake: ['Date'] });
  act(() => render(<SeasonalHeader />, document.body));
  const shown = () => [document.querySelector('header')?.dataset.occ, document.querySelector('header svg') !== null];
  await act(async () => void (await import('./scenes/GregorianNewYear')));
  expect(shown()).toEqual(['everyday', false]);
  pageIsDrawnNext();
  await vi.waitFor(() => expect(shown()).toEqual(['gregorian-new-year', true]));
});
