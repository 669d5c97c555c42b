import { useEffect, useState } from 'preact/hooks';
import { PageLink } from '../kit/links';
import { storageRemove, storageSet } from '../services/stores/storage';

/** A year of many readings a day. */
const lettersToCome = 500_000;
/** A photographed paper takes up to half a megabyte: some hundred of them still fit. */
const littleRoom = 50_000_000;

/** Browsers keep a few million letters for an app's records, each of them another number, and tell nobody. */
function isFullOfLetters(): boolean {
  const trial = 'kirot_room';
  const fits = storageSet(trial, ' '.repeat(lettersToCome));
  storageRemove(trial);
  return !fits;
}

/** What takes the room that is nearly gone: photographs have their own. */
async function whatIsTooMuch(): Promise<string> {
  if (isFullOfLetters()) return 'القرايات واليوميات القديمة';
  const { quota = Number.POSITIVE_INFINITY, usage = 0 } = (await navigator.storage?.estimate?.()) ?? {};
  return quota - usage < littleRoom ? 'الصور والملفات' : '';
}

/** Tells whoever adds to the records that the device is nearly full, before it refuses anything. */
export function RoomNote() {
  const [tooMuch, setTooMuch] = useState('');
  useEffect(() => {
    whatIsTooMuch().then(setTooMuch, () => {});
  }, []);
  if (!tooMuch) return null;
  return (
    <p class="dz-callout is-note">
      المساحة على الموبايل قربت تخلص، وبعدها مفيش حاجة هتتحفظ. احفظي <PageLink to="/safety">نسخة احتياطية</PageLink>،
      وامسحي {tooMuch} اللي مش محتاجاها.
    </p>
  );
}
