import { useRef, useState } from 'preact/hooks';
import { Callout } from '../../kit/blocks';
import { FileButton } from '../../kit/FileButton';
import { MascotSays } from '../../kit/Mascot';
import { PageTitle } from '../../kit/PageTitle';
import { UserText } from '../../kit/UserText';
import { useFocusBehind } from '../../kit/useFocusBehind';
import { localDateKey } from '../../lib/dates';
import { ageInMonths, type ChildRecord } from '../../records/childRecord';
import { childRecords } from '../../records/children';
import { fileOf, handOverFile } from '../../services/phone/files';
import { keepsakes } from '../../services/stores/mediaDb';
import { saveRefusedEvent } from '../../services/stores/store';
import { celebrate, KeepsakeChildPicker, KeepsakeDisclaimer } from '../celebration';
import { downscalePhotoToJpeg, shareCanvasPng } from '../picture';
import { useIsOpen } from '../useIsOpen';
import { type AlbumSlot, albumSlotDate, albumSlotLabel, albumSlotsOf } from './albumSlots';
import { drawAlbum } from './drawAlbum';
import { type AlbumPhoto, givePhotos, useMedia } from './media';
import { Unclaimed } from './Unclaimed';
import { keepsakeChildName, useChosenChild } from './useChosenChild';
import './keepsakes.css';

const notKept = (error: unknown) =>
  (error as Error | null)?.name === 'QuotaExceededError'
    ? 'الصورة دي مش راضية تتحفظ. الجهاز مليان: فضي مساحة وجربي تاني.'
    : 'الصورة دي مش راضية تتحفظ. جربي صورة تانية.';

interface SlotProps {
  child: ChildRecord;
  slot: AlbumSlot;
  photo: AlbumPhoto | undefined;
}

function Slot({ child, slot: { k, l }, photo }: SlotProps) {
  const [working, setWorking] = useState(false);
  const [failure, setFailure] = useState('');
  /** What was deleted last can be taken back. */
  const [gone, setGone] = useState<AlbumPhoto>();
  /** So can the one whose place another has taken. */
  const [replaced, setReplaced] = useState<AlbumPhoto>();
  const isOpen = useIsOpen();
  const name = keepsakeChildName(child.name);

  const isGone = gone !== undefined && !photo;
  const next = useRef<HTMLButtonElement>(null);
  useFocusBehind(isGone, next);

  const remove = (kept: AlbumPhoto) => {
    setFailure('');
    keepsakes.remove('photos', kept.id).then(
      () => setGone(kept),
      () => setFailure('الصورة ما اتمسحتش. جربي تاني.'),
    );
  };
  const takeBack = (kept: AlbumPhoto) =>
    keepsakes.put('photos', kept, kept.id).then(
      () => photo && setReplaced(photo),
      (error) => setFailure(notKept(error)),
    );

  const add = async (file: File) => {
    setWorking(true);
    setFailure('');
    try {
      const id = `${child.id}:${k}`;
      const kept: AlbumPhoto = {
        id,
        childId: child.id,
        month: k,
        img: await downscalePhotoToJpeg(file),
        at: localDateKey(),
      };
      await keepsakes.put('photos', kept, id);
      if (photo) setReplaced(photo);
      if (isOpen()) {
        celebrate(
          <>
            صورة جديدة لـ <UserText>{name}</UserText>
          </>,
        );
      }
    } catch (error) {
      setFailure(notKept(error));
    }
    setWorking(false);
  };

  return (
    <li>
      {photo && <img src={photo.img} alt={`صورة ${name} (${l})`} data-user="" />}
      {isGone && (
        <button ref={next} type="button" class="dz-blank" onClick={() => takeBack(gone)}>
          إلغاء المسح
        </button>
      )}
      {!photo && !isGone && <span class="dz-blank" aria-hidden="true" />}
      <b>{l}</b>
      <span class="dz-small">{albumSlotDate(k, child.birth)}</span>
      <FileButton accept="image/*" label={`صورة ${l}`} disabled={working} onFile={add}>
        {photo ? 'غيّري' : 'ضيفي صورة'}
      </FileButton>
      {photo && (
        <button ref={next} type="button" class="dz-do" aria-label={`امسحي صورة ${l}`} onClick={() => remove(photo)}>
          امسحي
        </button>
      )}
      {isGone && <p role="status">اتمسحت.</p>}
      {photo && replaced && (
        <button type="button" class="dz-do" aria-label={`إلغاء تغيير صورة ${l}`} onClick={() => takeBack(replaced)}>
          إلغاء التغيير
        </button>
      )}
      {failure && (
        <p class="dz-status is-error" role="alert">
          {failure}
        </p>
      )}
    </li>
  );
}

interface Album {
  canvas: HTMLCanvasElement;
  picture: string;
}

function AlbumPicture({ child, photos }: { child: ChildRecord; photos: readonly AlbumPhoto[] }) {
  const [album, setAlbum] = useState<Album>();
  const [working, setWorking] = useState(false);
  const [message, setMessage] = useState('');
  const isOpen = useIsOpen();
  const name = keepsakeChildName(child.name);

  const draw = async () => {
    setWorking(true);
    setMessage('');
    try {
      const canvas = await drawAlbum(name, new Map(photos.map(({ month, img }) => [month, img])));
      if (!isOpen()) return;
      setAlbum({ canvas, picture: canvas.toDataURL('image/png') });
      celebrate(
        <>
          ألبوم <UserText>{name}</UserText> جاهز
        </>,
      );
    } catch {
      setMessage('الصورة مش جاهزة.');
    }
    setWorking(false);
  };

  return (
    <>
      <div class="dz-actions">
        <button type="button" class="dz-btn" disabled={working} onClick={draw}>
          اعملي ألبوم أول سنة
        </button>
      </div>
      {album && (
        <>
          <img class="dz-picture" src={album.picture} alt={`ألبوم أول سنة لـ ${name}`} data-user="" />
          <div class="dz-actions">
            <button
              type="button"
              class="dz-btn"
              onClick={() => shareCanvasPng(album.canvas, 'kirot-first-year.png', setMessage)}
            >
              شاركي / احفظي الألبوم
            </button>
          </div>
        </>
      )}
      <p class="dz-status" role="status">
        {message}
      </p>
    </>
  );
}

/** Browsers drop downloads that begin at the same moment. */
const betweenFilesMs = 400;

/** Every photo as a file of its own: the picture of the album shows them small, and no birthdays. */
function SavePhotos({ photos }: { photos: readonly AlbumPhoto[] }) {
  const [working, setWorking] = useState(false);
  const [failed, setFailed] = useState(false);
  const save = async () => {
    setWorking(true);
    const { children } = childRecords.load();
    let outcome = '';
    for (const { img, month, childId } of photos) {
      const name = keepsakeChildName(children.find(({ id }) => id === childId)?.name ?? '');
      outcome = await handOverFile(fileOf({ data: img, title: `${name} ${albumSlotLabel(month)}` }), name);
      if (outcome === 'no' || outcome === 'cancelled') break;
      await new Promise((resolve) => setTimeout(resolve, betweenFilesMs));
    }
    setFailed(outcome === 'no');
    setWorking(false);
  };
  return (
    <>
      <div class="dz-actions">
        <button type="button" class="dz-btn is-quiet" disabled={working} onClick={save}>
          احفظي كل الصور كملفات ({photos.length})
        </button>
      </div>
      {failed && (
        <p class="dz-status is-error" role="alert">
          الجهاز ده مش بيحفظ ملفات من التطبيق.
        </p>
      )}
    </>
  );
}

export function FirstYearAlbumPage() {
  const [child, picker] = useChosenChild();
  const all = useMedia('photos') ?? [];
  const photos = all.filter(({ childId }) => childId === child?.id);
  const months = ageInMonths(child?.birth ?? '') ?? 0;
  const hasPlace = ({ month }: AlbumPhoto) => !photos.some((photo) => photo.month === month);
  return (
    <>
      <PageTitle>ألبوم الذكريات</PageTitle>
      {child && (
        <MascotSays
          say={
            <>
              ألبوم <UserText>{keepsakeChildName(child.name)}</UserText>:{' '}
              {months < 12
                ? 'صورة كل شهر، وفي آخر السنة هدية تفرّح العيلة كلها.'
                : 'صورة كل عيد ميلاد، ولسه فيه مكان لصور أول سنة.'}
            </>
          }
        />
      )}
      <p class="dz-wp">
        صورة لكل مرحلة: أول يوم، أول أسبوع، أسبوعين، كل شهر من أول سنة، وبعدها كل عيد ميلاد. الصور بتتحفظ على جهازك بس،
        ومابتتبعتش لأي حد.
      </p>
      <KeepsakeChildPicker {...picker} />
      {child && (
        <>
          <ul class="dz-photos">
            {albumSlotsOf(
              months,
              photos.map(({ month }) => month),
            ).map((slot) => (
              <Slot
                key={`${child.id}:${slot.k}`}
                child={child}
                slot={slot}
                photo={photos.find(({ month }) => month === slot.k)}
              />
            ))}
          </ul>
          <AlbumPicture key={child.id} child={child} photos={photos} />
          <Unclaimed
            child={child}
            name="صور"
            kept={all.filter(hasPlace)}
            show={(found) => (
              <ul class="dz-photos">
                {found.map(({ id, img, month }) => (
                  <li key={id}>
                    <img src={img} alt={albumSlotLabel(month)} />
                  </li>
                ))}
              </ul>
            )}
            onClaim={(found) => givePhotos(found, child.id).catch(() => dispatchEvent(new Event(saveRefusedEvent)))}
          />
        </>
      )}
      <Callout title="الصور مش بتدخل في النسخة الاحتياطية">
        <p>الصور محفوظة على الجهاز ده بس. لو بيانات التطبيق أو المتصفح اتمسحت، بتتمسح معاها.</p>
        {all.length > 0 && <SavePhotos photos={all} />}
      </Callout>
      <KeepsakeDisclaimer />
    </>
  );
}
