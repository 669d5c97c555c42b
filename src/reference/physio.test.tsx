// @vitest-environment happy-dom
import { render } from 'preact';
import { expect, it } from 'vitest';
import physioHand from './data/physioHand.built';
import physioLeg from './data/physioLeg.built';
import { PhysioExerciseCard } from './PhysioPage';

const e = { name: 'تمرين', goal: 'ليونة', steps: ['أول', 'تاني'], dose: 'مرة', feel: 'شد' };

function textOf(card: Parameters<typeof PhysioExerciseCard>[0]['e']): string {
  const page = document.createElement('div');
  render(<PhysioExerciseCard e={card} />, page);
  return page.textContent ?? '';
}

it('an exercise says whom it suits, and shows only the warnings that it has', () => {
  expect(textOf(e)).toContain('آمن لأغلب الناس');
  expect(textOf(e)).not.toMatch(/قفي لو|خدي بالك/);
  const limited = textOf({ ...e, everyone: false, stop: 'وجعك', caution: 'التوازن' });
  expect(limited).toMatch(/مش لكل الناس — اقرأي التنبيه.*قفي لو: وجعك.*خدي بالك: التوازن/);
});

it('what is not for everyone says for whom', () => {
  const exercises = [...physioHand.exercises, ...physioLeg.exercises];
  expect(exercises.filter((one) => one.everyone === false && !one.caution)).toEqual([]);
});
