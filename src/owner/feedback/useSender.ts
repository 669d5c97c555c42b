import { useCallback, useState } from 'preact/hooks';
import { siteAddress } from '../../lib/settings';
import { siteJson } from '../../services/site';
import { type Fields, isFields } from '../../services/stores/storage';

export interface Sender {
  state: 'idle' | 'sending' | 'ok' | 'err';
  /** True when the site has taken it. */
  send: (body: Fields) => Promise<boolean>;
  /** Another message may follow. */
  reset: () => void;
}

/** Sends what a visitor wrote to a service of the site, and knows how it went. */
export function useSender(path: string): Sender {
  const [state, setState] = useState<Sender['state']>('idle');
  const send = async (body: Fields) => {
    if (state === 'sending') return false;
    setState('sending');
    const { data } = await siteJson(siteAddress + path, { body, timeoutMs: 30_000 });
    const isTaken = isFields(data) && data.ok === true;
    setState(isTaken ? 'ok' : 'err');
    return isTaken;
  };
  const reset = useCallback(() => setState((now) => (now === 'sending' ? now : 'idle')), []);
  return { state, send, reset };
}
