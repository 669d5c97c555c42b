import { dropsDownloads } from './shell';

/** Files that leave the app, and pictures that come in. */

/** 'no': this device shares nothing of the kind, or the share failed. */
export type ShareOutcome = 'shared' | 'cancelled' | 'no';

export async function shareFile(file: File, title: string): Promise<ShareOutcome> {
  const data = { files: [file], title };
  return navigator.canShare?.(data) ? share(data) : 'no';
}

export async function shareText(text: string, title: string): Promise<ShareOutcome> {
  try {
    if (window.KirotNative?.share) {
      window.KirotNative.share(title, text);
      return 'shared';
    }
  } catch {
    // The shell refused: the browser inside it may still share.
  }
  return typeof navigator.share === 'function' ? share({ title, text }) : 'no';
}

async function share(data: ShareData): Promise<ShareOutcome> {
  try {
    await navigator.share(data);
    return 'shared';
  } catch (error) {
    return (error as Error | undefined)?.name === 'AbortError' ? 'cancelled' : 'no';
  }
}

/** Downloads a file through a temporary link. */
export function saveFile(file: Blob, name: string): void {
  const link = document.createElement('a');
  link.href = URL.createObjectURL(file);
  link.download = name;
  document.body.append(link);
  link.click();
  link.remove();
  setTimeout(() => URL.revokeObjectURL(link.href), 4000);
}

/** A data address as a file. The site lets nothing fetch one, so its letters are read by hand. */
export function fileOf({ data, title }: { data: string; title: string }): File {
  const [head = '', content = ''] = data.split(',', 2);
  const type = /^data:([^;,]+)/.exec(head)?.[1] ?? '';
  const text = head.endsWith(';base64') ? atob(content) : decodeURIComponent(content);
  const bytes = Uint8Array.from(text, (letter) => letter.charCodeAt(0));
  const name = title.trim() || 'document';
  const ending = type === 'application/pdf' ? '.pdf' : type === 'image/jpeg' ? '.jpg' : '';
  return new File([bytes], /\.\w{3,4}$/.test(name) ? name : name + ending, { type });
}

/** Gives a file to the person. Where downloads are dropped it goes to the share sheet. */
export async function handOverFile(file: File, title: string): Promise<ShareOutcome | 'saved'> {
  if (dropsDownloads()) return shareFile(file, title);
  saveFile(file, file.name);
  return 'saved';
}

/** True only when the text is on the clipboard. */
export async function copyText(text: string): Promise<boolean> {
  try {
    await navigator.clipboard.writeText(text);
    return true;
  } catch {
    return copySelected(text);
  }
}

/** The way of browsers that keep the clipboard from pages: they copy what is selected. */
function copySelected(text: string): boolean {
  const before = document.activeElement;
  const field = document.createElement('textarea');
  field.value = text;
  field.readOnly = true;
  field.className = 'dz-unseen';
  document.body.append(field);
  field.select();
  let copied = false;
  try {
    copied = document.execCommand('copy');
  } catch {
    // It cannot do this either.
  }
  field.remove();
  if (before instanceof HTMLElement) before.focus({ preventScroll: true });
  return copied;
}

/** A picture as a JPEG data address, made smaller where it is larger. Rejects what is no picture. */
export async function downscalePhoto(file: Blob, longerSide = 800, quality = 0.72): Promise<string> {
  const address = URL.createObjectURL(file);
  try {
    const image = new Image();
    image.src = address;
    await image.decode();
    const scale = Math.min(1, longerSide / Math.max(image.naturalWidth, image.naturalHeight));
    const canvas = document.createElement('canvas');
    canvas.width = Math.max(1, Math.round(image.naturalWidth * scale));
    canvas.height = Math.max(1, Math.round(image.naturalHeight * scale));
    const context = canvas.getContext('2d');
    if (!context) throw new Error('no canvas');
    // A JPEG has no transparent parts: those of a scan would turn black.
    context.fillStyle = '#fff';
    context.fillRect(0, 0, canvas.width, canvas.height);
    context.drawImage(image, 0, 0, canvas.width, canvas.height);
    return canvas.toDataURL('image/jpeg', quality);
  } finally {
    URL.revokeObjectURL(address);
  }
}
