// @vitest-environment happy-dom
import { render } from 'preact';
import { act } from 'preact/test-utils';
import { expect, test } from 'vitest';
import { QuizPage } from './QuizPage';
import { quizCatalogue } from './quizCatalogue';
import { quizPlaces } from './quizPlaces';

const page = document.body;
const quiz = quizCatalogue.babycare;
const statuses = () => Array.from(page.querySelectorAll('[role=status]'), ({ textContent }) => textContent);
const buttons = () => Array.from(page.querySelectorAll('button'));
const closed = () => buttons().filter((button) => button.getAttribute('aria-disabled') === 'true');
const press = (text: string) =>
  act(() =>
    buttons()
      .find(({ textContent }) => textContent === text)
      ?.click(),
  );

test('a choice is known by its text', () => {
  const questions = Object.values(quizCatalogue).flatMap(({ qs }) => qs);
  expect(questions.filter(({ ok, bad }) => new Set([ok, ...bad]).size < 4)).toEqual([]);
});

test('the reason comes at once, right or wrong; all answers give the score, and it can start anew', async () => {
  await act(() => render(<QuizPage data={quiz} source={quizPlaces.babycare} />, page));
  const [first, second, ...others] = quiz.qs;
  const places = buttons().map(({ textContent }) => textContent);
  expect(quiz.qs.map(({ ok }, at) => places.indexOf(ok) - 4 * at)).toEqual([0, 1, 2, 3, 0]);
  await press(first?.ok ?? '');
  await press(second?.bad[0] ?? '');
  expect(statuses().slice(0, 3)).toEqual([`صح. ${first?.why}`, `مش دي. ${second?.why}`, '']);
  const marked = buttons().flatMap(({ dataset, textContent }) => (dataset.mark ? [[dataset.mark, textContent]] : []));
  expect(marked.sort()).toEqual(
    [
      ['right', first?.ok],
      ['wrong', second?.bad[0]],
      ['right', second?.ok],
    ].sort(),
  );
  // The answers keep the focus and say nothing more.
  expect(closed()).toHaveLength(8);
  await press(first?.bad[0] ?? '');
  expect(statuses()[0]).toBe(`صح. ${first?.why}`);

  for (const { ok } of others) await press(ok);
  expect(
    buttons()
      .slice(0, -1)
      .map(({ textContent }) => textContent),
  ).toEqual(places);
  expect(statuses().pop()).toBe('النتيجة: 4 من 5.');
  await press('جربي تاني');
  expect(statuses().join('')).toBe('');
  expect(closed()).toEqual([]);
});
