import type { Advice } from '../../lib/danger/danger';
import { GuideText, ListLines } from './GuideText';

const faceOf = { ambulance: 'warning', emergency: 'warning', today: 'note', week: 'note' } as const;

/** When to look for help: the same faces everywhere, the gravest first. A level without signs is left out. */
export function WhenToSeek({ advice }: { advice: readonly Advice[] }) {
  return (
    <div class="dz-when">
      {advice.map(({ urgency, opening, signs }) => (
        <aside key={opening} class={`dz-callout is-${faceOf[urgency]}`}>
          <h2>
            <span>
              <GuideText>{opening}</GuideText>
            </span>
          </h2>
          {signs.length > 0 && <ListLines items={signs} />}
        </aside>
      ))}
    </div>
  );
}
