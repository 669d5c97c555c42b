import { useEffect, useState } from 'preact/hooks';
import type { Update } from '../../services/stores/store';
import './log.css';

export interface TakeBackProps {
  /** What has just gone, for the ear too. */
  gone: string;
  onClick: () => void;
  children?: string;
}

/** The way back after a press that asked nothing. A list of entries has its own: see `RecordList`. */
export function TakeBack({ gone, onClick, children = 'إلغاء المسح' }: TakeBackProps) {
  const [said, say] = useState('');
  // A line that comes together with its words is often not read out: they follow it.
  useEffect(() => say(gone), [gone]);
  return (
    <p class="dz-info dz-row dz-gone">
      <span role="status">{said}</span>
      <button type="button" class="dz-do" onClick={onClick}>
        {children}
      </button>
    </p>
  );
}

/** Takes entries out of a stored list. All of them can come back to their places, the last one first. */
export function useTakeOut<Entry extends { id: string }>(update: Update<Entry[]>) {
  const [gone, setGone] = useState<readonly { entry: Entry; place: number }[]>([]);
  const [last] = gone;
  const takeOut = (entry: Entry, place: number) => {
    if (update((fresh) => fresh.filter(({ id }) => id !== entry.id))) setGone([{ entry, place }, ...gone]);
  };
  const takeBack = () => {
    if (!last) return;
    const { entry, place } = last;
    if (update((fresh) => [...fresh.slice(0, place), entry, ...fresh.slice(place)])) setGone(gone.slice(1));
  };
  return { last: last?.entry, takeOut, takeBack };
}
