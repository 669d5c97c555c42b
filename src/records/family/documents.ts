import { downscalePhoto } from '../../services/phone/files';
import type { FamilyDocument } from './familyFiles';

/** Papers as they come from the phone, and as they go back to it. */

export const familyDocCategories = ['تحاليل', 'أشعة', 'روشتة', 'تقرير دكتور', 'تطعيمات', 'تاني'] as const;

/** Letters of a data address. Larger papers would fill the device for everything else. */
export const largestDocument = 2_600_000;

const isPdf = ({ type, name }: File) => type === 'application/pdf' || (!type && /\.pdf$/i.test(name));

const dataAddressOf = (file: Blob) =>
  new Promise<string>((resolve, reject) => {
    const reader = new FileReader();
    reader.onload = () => resolve(String(reader.result));
    reader.onerror = () => reject(reader.error);
    reader.readAsDataURL(file);
  });

/** A picture as a small JPEG, a PDF as it is. Rejects anything else. */
export async function shrinkFamilyDocument(file: File): Promise<Pick<FamilyDocument, 'data' | 'kind'>> {
  if (file.type.startsWith('image/')) return { data: await downscalePhoto(file, 1200), kind: 'image' };
  if (!isPdf(file)) throw new TypeError('no picture and no PDF');
  return { data: await dataAddressOf(new Blob([file], { type: 'application/pdf' })), kind: 'file' };
}
