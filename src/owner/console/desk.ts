import { createContext } from 'preact';
import { useContext, useState } from 'preact/hooks';
import type { Fields } from '../../services/stores/storage';
import type { OwnerDashboard } from '../ownerApi';
import type { ActionName } from './actions';

export interface Outcome {
  done: boolean;
  /** Why the site has not done it. '' when somebody said no to the question before. */
  why: string;
  /** The site may have done it: no answer came. */
  unsure?: boolean;
  /** What the site holds after it. */
  fresh?: OwnerDashboard | undefined;
}

/** What the cards of the owner's page share. */
export interface Desk {
  dashboard: OwnerDashboard;
  /** Asks first where it must, tells how it ended, and brings the new state of the site. */
  act(name: ActionName, fields: Fields, about?: string): Promise<Outcome>;
  /** What the site holds now; nothing when it does not say. */
  reload(): Promise<OwnerDashboard | undefined>;
  /** The title of a page. */
  labelOf(route: string): string | undefined;
}

export const OwnerDesk = createContext<Desk | undefined>(undefined);

export function useDesk(): Desk {
  const desk = useContext(OwnerDesk);
  if (!desk) throw new Error('outside the owner page');
  return desk;
}

/** One action at a time: a second tap sends nothing. */
export function useAct(): [act: Desk['act'], busy: boolean] {
  const { act } = useDesk();
  const [busy, setBusy] = useState(false);
  return [
    async (...order) => {
      if (busy) return { done: false, why: '' };
      setBusy(true);
      try {
        return await act(...order);
      } finally {
        setBusy(false);
      }
    },
    busy,
  ];
}
