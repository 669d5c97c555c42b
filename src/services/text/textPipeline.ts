/**
 * The page's texts on their way to the eye. The app writes a text, the owner may have replaced it, men read it in the
 * masculine, and its digits become Arabic-Indic: always in this order, in one write, by one observer. Passes with
 * observers of their own would undo each other's writes for ever, so nothing else may edit texts that the app drew.
 */

export interface TextPass {
  id: 'override' | 'gender' | 'digits';
  /** Whether texts directly inside this element stay as they are. */
  skips(parent: Element): boolean;
  apply(text: string, node: Text): string;
  /** Also changes these attributes. */
  attributes?: { names: readonly string[]; skips(element: Element): boolean; apply(value: string): string };
}

interface Written {
  /** What the app wrote. */
  source: string;
  /** What stands in the document in its place. */
  written: string;
}

/** People's own words: only their digits change. */
export const userTextSelector = '[data-user]';

/** What a browser's translator wrote: the app itself draws no such element. */
const isTranslated = (element: Element) => element.tagName === 'FONT';

const order = ['override', 'gender', 'digits'];
let passes: TextPass[] = [];
const texts = new WeakMap<Text, Written>();
const attributes = new WeakMap<Element, Map<string, Written>>();

/** A value that equals what we wrote is our own echo; anything else is new from the app. */
const sourceOf = (current: string, known: Written | undefined) => (known?.written === current ? known.source : current);

export function sourceTextOf(node: Text): string {
  return sourceOf(node.data, texts.get(node));
}

function passed(source: string, parent: Element, node: Text): string {
  let written = source;
  for (const pass of passes) if (!pass.skips(parent)) written = pass.apply(written, node);
  return written;
}

/** A choice in a list whose value stands in its text alone: the app gets back what it wrote, not what people see. */
function keepValue(choice: Element): void {
  if (choice instanceof HTMLOptionElement && !choice.hasAttribute('value')) choice.setAttribute('value', choice.value);
}

function renderText(node: Text): void {
  const parent = node.parentElement;
  if (!parent || isTranslated(parent) || !node.data.trim()) return;
  const source = sourceTextOf(node);
  const written = passed(source, parent, node);
  if (written === source) texts.delete(node);
  else texts.set(node, { source, written });
  if (node.data === written) return;
  keepValue(parent);
  node.data = written;
}

function renderAttributes(element: Element): void {
  for (const { attributes: rule } of passes) {
    if (!rule || rule.skips(element)) continue;
    for (const name of rule.names) {
      const current = element.getAttribute(name);
      if (!current) continue;
      const known = attributes.get(element) ?? new Map<string, Written>();
      const source = sourceOf(current, known.get(name));
      const written = rule.apply(source);
      if (written === source) known.delete(name);
      else attributes.set(element, known.set(name, { source, written }));
      if (current !== written) element.setAttribute(name, written);
    }
  }
}

/** Renders every text below a node again, or the node itself. */
export function renderTextsIn(root: Node): void {
  if (root instanceof Text) renderText(root);
  if (!(root instanceof Element)) return;
  const found: Text[] = [];
  const walker = document.createTreeWalker(root, NodeFilter.SHOW_TEXT | NodeFilter.SHOW_ELEMENT);
  for (let node: Node | null = root; node; node = walker.nextNode()) {
    if (node instanceof Text) found.push(node);
    else renderAttributes(node as Element);
  }
  for (const node of found) renderText(node);
}

/** After a pass changed its mind: another gender, a new replacement. */
export const refreshTexts = () => renderTextsIn(document.body);

/** Two characters that no text holds: Unicode keeps them for the inside of programs. */
const [ownStart, ownEnd] = ['\ufdd0', '\ufdd1'];

/** Marks what a person typed inside a text that goes through `plainText`. On a page `<UserText>` does this. */
export const ownWords = (text: string): string => ownStart + text + ownEnd;

/**
 * A text that leaves the page, as the page would show it: to a file, to paper, to another app. Line by line, as an owner
 * replaces texts. It is the last step: the marks of people's own words are gone after it.
 */
export function plainText(text: string): string {
  const app = document.createElement('p');
  const own = document.createElement('p');
  own.dataset.user = '';
  const shown = (source: string, parent: Element) => {
    if (!source.trim()) return source;
    parent.textContent = source;
    return passed(source, parent, parent.firstChild as Text);
  };
  return text
    .split(/(\ufdd0[^\ufdd1]*\ufdd1|\n)/)
    .map((part) => (part.startsWith(ownStart) ? shown(part.slice(1, -1), own) : shown(part, app)))
    .join('');
}

/** Starts with the given passes, for the life of the page. */
export function startTextPipeline(...given: TextPass[]): void {
  passes = given.sort((a, b) => order.indexOf(a.id) - order.indexOf(b.id));
  const observer = new MutationObserver((changes) => {
    for (const { type, target, addedNodes } of changes) {
      if (type === 'characterData') renderTextsIn(target);
      else if (type === 'attributes') renderAttributes(target as Element);
      else for (const node of addedNodes) renderTextsIn(node);
    }
    observer.takeRecords();
  });
  refreshTexts();
  observer.observe(document.body, {
    subtree: true,
    childList: true,
    characterData: true,
    attributeFilter: passes.flatMap((pass) => [...(pass.attributes?.names ?? [])]),
  });
}
