import { shellPlugin } from './shell';

export const ambulanceNumber = '123';
export const childHelplineNumber = '16000';

/** Calls through the shell's dialler, else through a telephone link. */
export function dialNumber(number: string | number): void {
  const digits = String(number).replace(/[^0-9+]/g, '');
  if (!digits) return;
  const openLink = () => {
    location.href = `tel:${digits}`;
  };
  try {
    const dialler = shellPlugin<{ dial(call: { number: string }): Promise<unknown> }>('KirotDial');
    if (dialler?.dial) dialler.dial({ number: digits }).catch(openLink);
    else openLink();
  } catch {
    openLink();
  }
}
