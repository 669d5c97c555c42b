import { isFields } from '../../services/stores/storage';
import { readChildRecord } from '../childRecord';
import { childRecords } from '../children';
import { peopleText, readExchange } from './exchange';

export const childrenBackupText = (): string => peopleText('children', childRecords.load().children);

/** How many children came, and how many were there or cannot be read; nothing when the text is no backup of them. */
export function restoreChildren(text: string): { added: number; rest: number; kept: boolean } | undefined {
  const listed = readExchange(text)?.children;
  if (!Array.isArray(listed)) return undefined;
  let added = 0;
  const kept = childRecords.update((fresh) => {
    const known = new Set(fresh.children.map(({ id }) => id));
    const children = listed
      .filter((child) => isFields(child) && typeof child.id === 'string' && child.id)
      .map(readChildRecord)
      .filter(({ id }) => !known.has(id) && known.add(id));
    added = children.length;
    return {
      ...fresh,
      children: [...fresh.children, ...children],
      active: fresh.active || (children[0]?.id ?? ''),
    };
  });
  return { added, rest: listed.length - added, kept };
}
