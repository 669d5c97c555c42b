import { latinNumber } from '../../lib/digits';
import { isFields } from '../../services/stores/storage';
import { defineStore } from '../../services/stores/store';
import { fillTexts, listOf } from '../../services/stores/storedJson';
import { timeText } from './timeText';

/** A temperature, and when it was noted, as people read it: nothing sorts by it. */
export interface FeverReading {
  t: string;
  v: string;
  /** The name of the child, where there are several. */
  who?: string;
  /** The same moment in epoch milliseconds. */
  at?: number;
}

/** By the clock of the place, as the last dose beside it. What is stored stays: by it another phone knows the reading. */
export const notedAt = ({ t, at }: FeverReading): string => (typeof at === 'number' ? timeText(at) : t);

/** The newest first. */
export const feverLog = defineStore<readonly FeverReading[]>({
  key: 'kirot-fever-log',
  read: (json) =>
    listOf(json)
      .filter(isFields)
      .map((stored) => fillTexts({ t: '', v: '', who: '' }, stored))
      .filter(({ v }) => v),
});

const tenths: Readonly<Record<string, string>> = { نص: '5', نصف: '5', شرطة: '1', شرطتين: '2' };

/**
 * The temperature that was typed: «٣٨٫٩ درجة», «38-9», «٣٨ و ٩», «389» and «٣٨ ونص». A second comma ends it. Null for what no
 * body has, and for what could mean several.
 */
export function temperatureOf(typed: string): string | null {
  const text = latinNumber(typed).trim();
  const [, whole, decimals, part = decimals ?? '0'] =
    /^(\d\d)(?:\s*[.,،]\s*(\d{1,2})(?:[.,،]\d*)?|(?:\s*[/و-]\s*|\s+)(\d|نصف?|شرطة|شرطتين))?\s*(?:°|درجة|شرط)?$/.exec(
      text,
    ) ??
    // Without a point on the keypad. «382 درجة» says three digits before it.
    /^(\d\d)(\d)$/.exec(text) ??
    [];
  const degrees = Number(`${whole}.${tenths[part] ?? part}`);
  return degrees >= 30 && degrees <= 45 ? String(degrees) : null;
}

/** Why a text is not noted, with the number that is probably meant. */
export function refusedTemperature(typed: string): string {
  const [degrees] = /\d+(?:\.\d+)?/.exec(latinNumber(typed)) ?? [];
  const number = Number(degrees);
  if (number >= 93 && number <= 113) {
    return `${degrees} دي فهرنهايت، يعني ${(((number - 32) * 5) / 9).toFixed(1)} درجة. اكتبيها كده.`;
  }
  if (number >= 300 && number <= 450) return `قصدك ${number / 10}؟ اكتبيها كده.`;
  return 'اكتبي الحرارة بالأرقام، زي 38.5.';
}

export const withReading = (log: readonly FeverReading[], v: string, at = Date.now()): readonly FeverReading[] =>
  [{ t: timeText(at), v, at }, ...log].slice(0, 30);
