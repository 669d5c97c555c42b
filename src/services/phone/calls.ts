import { deviceZone } from '../../lib/deviceZone';
import { shellPlugin } from './shell';

export const ambulanceNumber = '123';

/** Egypt's number is answered in Egypt alone. What helps where this phone's clock says that it is, if the app knows it. */
export function ambulanceAbroad(): { land: string; number: string } | undefined {
  const zone = deviceZone();
  if (zone === 'Asia/Riyadh') return { land: 'السعودية', number: '997' };
  return zone.startsWith('Europe/') ? { land: 'أوروبا', number: '112' } : undefined;
}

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
