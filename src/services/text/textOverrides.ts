import { siteBase, siteJson } from '../site';
import { parseJson, storageGet, storageSet } from '../stores/storage';
import { convertDigits } from './digitsPass';
import { toMasculine } from './masculineWords';
import { refreshTexts, sourceTextOf, type TextPass, userTextSelector } from './textPipeline';

/** Texts that the site's owner replaced: the text as the app wrote it, trimmed, to its replacement. */
export const textOverrides = new Map<string, string>();

const excluded = 'script, style, textarea, noscript, #kirot-ed, #kirot-ed *';

const isOverrideExcluded = (parent: Element | null) => !parent || parent.matches(excluded);

/** What people typed, and what dials: another number there would not be the one that is called. */
const keptWords = `${userTextSelector}, a[href^="tel:"]`;

/** Whether the owner may replace the text: not what a person typed, what dials, or what no reader sees. */
export const canBeReplaced = (node: Text): boolean =>
  !isOverrideExcluded(node.parentElement) && !node.parentElement?.closest(keptWords);

/**
 * Under which text the replacement of this one is stored. Pairs saved from a page that already showed other digits or the
 * masculine hold that form of the text.
 */
export const overriddenTextOf = (text: string): string =>
  [text, convertDigits(text), toMasculine(text), convertDigits(toMasculine(text))].find((form) =>
    textOverrides.has(form),
  ) ?? text;

const replacementOf = (text: string): string | undefined => textOverrides.get(overriddenTextOf(text));

export const overridePass: TextPass = {
  id: 'override',
  skips: (parent) => textOverrides.size === 0 || isOverrideExcluded(parent) || parent.closest(keptWords) !== null,
  apply(text) {
    const replacement = replacementOf(text.trim());
    return replacement === undefined ? text : text.replace(/\S(?:[\s\S]*\S)?/, () => replacement);
  },
};

/** What the app wrote, whatever stands there now: the text that an edit replaces. */
export const originalTextOf = (node: Text): string => sourceTextOf(node).trim();

/**
 * The replacements as they were told last: a figure that the owner has put right stays right without a network. The name
 * keeps them out of backups.
 */
const copyKey = 'kirot_texts';
const longestText = 10_000;
/** Letters. What the household writes down itself needs the device's room more. */
const longestCopy = 1_000_000;

/** Without the marks that turn a line round: beside them, 120 reads as 021. */
const inItsOrder = (text: string) => text.replace(/[\u202d\u202e]/g, '').trim();

/** Takes the pairs in the place of those that are known. False when they say nothing new, or nothing at all. */
function take(pairs: unknown): boolean {
  if (!Array.isArray(pairs)) return false;
  const before = JSON.stringify([...textOverrides]);
  textOverrides.clear();
  for (const pair of pairs) {
    if (typeof pair?.o !== 'string' || typeof pair.n !== 'string') continue;
    // A text that is gone warns nobody, and one without end stops the page.
    const replacement = inItsOrder(pair.n);
    if (replacement && replacement.length <= longestText) textOverrides.set(pair.o.trim(), replacement);
  }
  return JSON.stringify([...textOverrides]) !== before;
}

take(parseJson(storageGet(copyKey)));

function keepAndShow(): void {
  const copy = JSON.stringify(Array.from(textOverrides, ([o, n]) => ({ o, n })));
  if (copy.length <= longestCopy) storageSet(copyKey, copy);
  refreshTexts();
}

/** Fetches the owner's replacements once. */
export async function startTextOverrides(): Promise<void> {
  const { data } = await siteJson(`${siteBase}/api/overrides`, { cache: 'no-cache' });
  if (take(data)) keepAndShow();
}

/** What the site has just taken from the owner. */
export function replaceText(original: string, replacement: string): void {
  textOverrides.set(original, inItsOrder(replacement));
  keepAndShow();
}
