import { useEffect, useState } from 'preact/hooks';
import { storageGet, storageSet } from '../stores/storage';
import { toMasculine } from './masculineWords';
import { refreshTexts, type TextPass, userTextSelector } from './textPipeline';

export type Gender = 'm' | 'f' | '';

const genderKey = 'kirot-gender-v1';
const genderEvent = 'kirot-gender';

/** The choice of this visit, where the device keeps nothing: else the question would come back for ever. */
let unsaved: Gender = '';

export function readGender(): Gender {
  const stored = storageGet(genderKey, unsaved);
  return stored === 'm' || stored === 'f' ? stored : '';
}

export function setGender(gender: 'm' | 'f'): void {
  unsaved = storageSet(genderKey, gender) ? '' : gender;
  dispatchEvent(new Event(genderEvent));
}

export function useGender(): Gender {
  const [gender, set] = useState(readGender);
  useEffect(() => {
    const read = () => set(readGender());
    read();
    addEventListener(genderEvent, read);
    return () => removeEventListener(genderEvent, read);
  }, []);
  return gender;
}

/** For texts that no word table can turn. */
export const pickByGender = <T>(gender: Gender, feminine: T, masculine: T): T =>
  gender === 'm' ? masculine : feminine;

/** Texts that are shown outside the page, such as notifications. */
export function rewriteForGender(title: string, body: string): [string, string] {
  return readGender() === 'm' ? [toMasculine(title), toMasculine(body)] : [title, body];
}

/** Known before the first text is drawn: a man's page does not begin in the feminine. */
let masculine = readGender() === 'm';

/** What people typed, and pages that speak to a woman whoever reads: «جوزك» is the man who reads of himself there. */
const keptSelector = `${userTextSelector}, [data-to-her]`;

/** Men read the interface in the masculine. */
export const masculinePass: TextPass = {
  id: 'gender',
  skips: (parent) => !masculine || parent.closest(keptSelector) !== null,
  apply: toMasculine,
  attributes: {
    names: ['placeholder', 'aria-label', 'title', 'alt'],
    skips: (element) => /^(?:SCRIPT|STYLE)$/.test(element.tagName) || element.closest(keptSelector) !== null,
    apply: (value) => (masculine ? toMasculine(value) : value),
  },
};

const setMasculine = (on: boolean) => {
  if (masculine === on) return;
  masculine = on;
  refreshTexts();
};

/** Keeps the wording of the whole page in step with the stored choice. Draws nothing. */
export function MasculineWording() {
  const gender = useGender();
  useEffect(() => setMasculine(gender === 'm'), [gender]);
  return null;
}
