import { Play, Square } from 'lucide-preact';
import type { ComponentChildren } from 'preact';
import { stopSound } from '../../services/audio/player';
import type { BedtimeSound } from './useBedtimeSound';
import './bedtime.css';

export interface BedtimeDockProps {
  sound: BedtimeSound;
  /** What the button says in silence. */
  label: ComponentChildren;
  /** What stands above it meanwhile. */
  starting: ComponentChildren;
  playing: ComponentChildren;
}

/** The one button that starts and stops, however long the list above it is. */
export function BedtimeDock({ sound, label, starting, playing }: BedtimeDockProps) {
  const { state, message, play } = sound;
  const busy = state !== 'idle';
  return (
    <div class="dz-dock">
      <p class={`dz-status${busy ? ' is-busy' : message.failed ? ' is-error' : ''}`} role="status">
        {state === 'idle' ? message.text : <span>{state === 'starting' ? starting : playing}</span>}
      </p>
      <button type="button" class="dz-btn" onClick={state === 'playing' ? stopSound : play}>
        {state === 'playing' ? <Square aria-hidden="true" /> : <Play aria-hidden="true" />}
        {state === 'playing' ? 'إيقاف' : label}
      </button>
    </div>
  );
}
