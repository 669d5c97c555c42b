import { createContext } from 'preact';

/**
 * What stands in front of the other pages while an emergency page is shown: the lock, or the questions to a newcomer. Such
 * a page then shows the steps itself, and leads nowhere else.
 */
export const ClosedGate = createContext<'lock' | 'questions' | undefined>(undefined);
