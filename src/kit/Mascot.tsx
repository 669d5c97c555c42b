import type { ComponentChildren } from 'preact';
import { useGender } from '../services/text/gender';
import pictures from './pictures/mascot.pictures.json?sheet';
import { StaticSvg } from './StaticSvg';

/** The smiling doctor who speaks for the guide. */
export function MascotFigure({ size = 92 }: { size?: number }) {
  return (
    <span class="dz-mascot" style={{ inlineSize: `${size}px`, blockSize: `${size}px` }}>
      <StaticSvg markup={pictures.doctor ?? ''} />
    </span>
  );
}

export function MascotSays({ say, size }: { say: ComponentChildren; size?: number }) {
  return (
    <div class="dz-says">
      <MascotFigure size={size} />
      <div class="dz-bubble" role="status">
        {say}
      </div>
    </div>
  );
}

/** What a husband should know. Only men see it. */
export function PartnerNote({ children }: { children: ComponentChildren }) {
  if (useGender() !== 'm') return null;
  return (
    <aside class="dz-callout is-info">
      <h3>ما تمر به زوجتك</h3>
      {children}
    </aside>
  );
}
