import biteSteps, { type BiteSteps } from './data/biteSteps.built';
import emergencySituations from './data/emergencySituations.built';
import firstAidTopics from './data/firstAid.built';
import { firstAidLessons } from './data/lessons';
import { panicSteps } from './data/panicSteps';
import type { Step } from './data/steps';

interface Steps {
  /** As links name it: '/emergency?at=choking'. */
  id: string;
  name: string;
  steps: readonly Step[];
}

/** A birth before the ambulance comes, say. Links in its lines stay words here. */
const asStep = ({ heading, items }: { heading: string; items: readonly Step[] }): Step => [
  heading,
  ...items.flat().map((line) => line.replace(/\[(.+?)\]\(.+?\)/g, '$1')),
];

const all = (): Steps[] => [
  ...emergencySituations
    .filter(({ lessons }) => !lessons)
    .map(({ id, name, act, next = [] }) => ({ id, name, steps: [...act, ...next.map(asStep)] })),
  ...firstAidLessons.map(({ id, name, steps }) => ({ id: `lesson-${id}`, name, steps })),
  ...firstAidTopics.map(({ id, heading, lists }) => ({ id: `aid-${id}`, name: heading, steps: lists[0]?.items ?? [] })),
  {
    id: 'bites',
    name: 'لدغة أو عضة',
    steps: Object.values<BiteSteps>(biteSteps).map(({ name, urgency, steps }) => [name, ...urgency, ...steps]),
  },
  { id: 'panic', name: 'نوبة هلع', steps: panicSteps },
];

/** What is asked for comes first. */
const inOrder = (open?: string) => {
  const steps = all();
  return [...steps.filter(({ id }) => id === open), ...steps.filter(({ id }) => id !== open)];
};

/**
 * Stands in the place of an emergency page that broke, or whose code did not arrive. It leans on nothing but the texts of
 * the entry script: no part of the kit, nothing stored, no address.
 */
export function StepsInReserve({ open }: { open?: string | undefined }) {
  return (
    <>
      <a class="dz-call" href="tel:123">
        اتصل بالإسعاف <b>١٢٣</b>
      </a>
      <h1 class="dz-wh">اعمل إيه دلوقتي</h1>
      {inOrder(open).map(({ id, name, steps }) => (
        <details key={id} id={id} open={id === open}>
          <summary>{name}</summary>
          <ol class="dz-steps">
            {steps.map((step) => {
              const [act, ...how] = typeof step === 'string' ? [step] : step;
              return (
                <li key={act}>
                  {act}
                  <ul class="dz-list">
                    {how.map((line) => (
                      <li key={line}>{line}</li>
                    ))}
                  </ul>
                </li>
              );
            })}
          </ol>
        </details>
      ))}
    </>
  );
}
