import { frame, openPicture, type Pen, pictureInk, say, star, written } from '../picture';
import { albumSlotLabel, albumSlots } from './albumSlots';

async function loadImage(address: string): Promise<HTMLImageElement | undefined> {
  const image = new Image();
  image.src = address;
  return image.decode().then(
    () => image,
    () => undefined,
  );
}

/** The middle of the photo, as large as the place. */
function cover(pen: Pen, photo: HTMLImageElement, x: number, y: number, width: number, height: number): void {
  const scale = Math.max(width / photo.naturalWidth, height / photo.naturalHeight);
  const [shownWidth, shownHeight] = [width / scale, height / scale];
  const left = (photo.naturalWidth - shownWidth) / 2;
  const top = (photo.naturalHeight - shownHeight) / 2;
  pen.drawImage(photo, left, top, shownWidth, shownHeight, x, y, width, height);
}

/** The first year on one sheet, read from the right. `photos`: data addresses by slot; a missing one is a pale star. */
export async function drawAlbum(name: string, photos: ReadonlyMap<number, string>): Promise<HTMLCanvasElement> {
  const title = `ألبوم أول سنة لـ ${name}`;
  const pen = await openPicture(1080, 1930, title);
  const { violet, soft, ink } = pictureInk;
  frame(pen, 40);
  say(pen, title, 540, 128, { size: 60, colour: violet, width: 900 });
  say(pen, 'كل شهر حكاية، وكل حكاية حب', 540, 180, { size: 32, colour: soft, face: 'IBM Plex Sans Arabic' });

  const [width, height, white] = [290, 270, 10];
  for (const [at, { k }] of albumSlots.entries()) {
    const x = 84 + 311 * (2 - (at % 3));
    const y = 208 + 332 * Math.floor(at / 3);
    pen.save();
    pen.shadowColor = 'rgba(90, 50, 90, .25)';
    pen.shadowBlur = 14;
    pen.shadowOffsetY = 4;
    pen.fillStyle = '#fff';
    pen.fillRect(x, y, width, height);
    pen.restore();

    const place = [x + white, y + white, width - 2 * white, height - 2 * white] as const;
    const address = photos.get(k);
    const photo = address && (await loadImage(address));
    if (photo) cover(pen, photo, ...place);
    else {
      pen.fillStyle = '#f3ecfb';
      pen.fillRect(...place);
      star(pen, x + width / 2, y + height / 2, 34, '#ddcdf3');
    }
    say(pen, written(albumSlotLabel(k)), x + width / 2, y + height + 38, { size: 28, colour: ink, face: 'Readex Pro' });
  }
  return pen.canvas;
}
