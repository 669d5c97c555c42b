import { useEffect, useState } from 'preact/hooks';
import { PageLink } from '../kit/links';
import { storageGet } from '../services/stores/storage';

/** Browsers keep about 5.2 million letters for an app's records. */
const manyLetters = 4_200_000;
/** A photographed paper takes up to half a megabyte: some hundred of them still fit. */
const littleRoom = 50_000_000;

async function isRoomShort(): Promise<boolean> {
  const letters = Object.keys(localStorage).reduce((sum, key) => sum + key.length + storageGet(key).length, 0);
  if (letters > manyLetters) return true;
  const { quota = Number.POSITIVE_INFINITY, usage = 0 } = (await navigator.storage?.estimate?.()) ?? {};
  return quota - usage < littleRoom;
}

/** Tells whoever adds to the records that the device is nearly full, before it refuses anything. */
export function RoomNote() {
  const [isShort, setShort] = useState(false);
  useEffect(() => {
    isRoomShort().then(setShort, () => {});
  }, []);
  if (!isShort) return null;
  return (
    <p class="dz-callout is-note">
      المساحة على الموبايل قربت تخلص، وبعدها مفيش حاجة هتتحفظ. احفظي <PageLink to="/safety">نسخة احتياطية</PageLink>،
      وامسحي الصور والملفات اللي مش محتاجاها.
    </p>
  );
}
