import { userTextSelector } from './textPipeline';

/** Phrases that forbid or warn. One of them anywhere in a sentence puts the label in front of it. */
// arabic-lint: skip
const prohibitions = [
  'ممنوع',
  'ماتديش',
  'ماتديهوش',
  'ماتديلوش',
  'ماتاخد',
  'متاخد',
  'ماتتاخدش',
  'مايتاخدش',
  'ماياخدوش',
  'ماتاخدوش',
  'من غير أسبرين',
  'متوقفش',
  'ماتوقفش',
  'ماتوقفيش',
  'ماتبطلش',
  'تجنب',
  'تجنبي',
  'ابعد عن',
  'ابعدي عن',
  'بلاش',
  'غير آمن',
  'مش آمن',
  'ماتستخدمش',
  'ماتستخدميش',
  'ماتحطش',
  'ماتحطيش',
  'ماتفقعيهاش',
  'ماتخفضش',
  'لا تاخد',
  'لا تستخدم',
  'مش موصى',
  'ما ينفعش',
  'ماينفعش',
  'ماتشربش',
  'ماتاكلش',
  'ماتاكليش',
  'ماتشربيش',
  'متعملش',
  'ماتعملش',
  'ماتعملوش',
  'متحطش',
  'متدخلش',
  'ماتدخلش',
  'ماتدخليش',
  'ماتحاولش',
  'متحاولش',
  'ماتحركش',
  'متحركش',
  'ماتسيبش',
  'ماتخليش',
  'ماتفتحش',
  'ماتضغطش',
  'ماتضغطيش',
  'ماتشدش',
  'بتزود خطر',
  'مضر',
  'تداخل',
  'بحذر',
  'احذر',
  'ممكن يقلل مفعول',
  'بيضعف تأثير',
  'ممكن تأثر على النتيجة',
  'ممكن تأثر',
];

const prohibitionPattern = new RegExp(prohibitions.join('|'));
const warningLabelTargets = ['li', 'p.dz-wp', 'dd'].map((text) => `#root ${text}:not([data-warn])`).join();
const neverInside = `a, button, nav, header, footer, label, select, [data-nowarn], ${userTextSelector}`;
const neverAround = `li, ul, ol, .kirot-warn, button, input, select, textarea, ${userTextSelector}`;

function warns(element: Element): boolean {
  const text = (element.textContent ?? '').replace(/[\u064b-\u0652]/g, '');
  if (text.length < 12 || text.length > 700) return false;
  element.setAttribute('data-warn', '1');
  if (/^\s*(?:المصدر|المصادر|آخر تحضير)/.test(text)) return false;
  const linked = [...element.querySelectorAll('a')].reduce((sum, link) => sum + (link.textContent?.length ?? 0), 0);
  return linked <= text.length / 2 && prohibitionPattern.test(text);
}

/** One pass over the page. An element is examined once, and again only when its text has changed. */
export function addWarningLabels(): void {
  for (const element of document.querySelectorAll(warningLabelTargets)) {
    if (element.closest(neverInside) || element.querySelector(neverAround) || !warns(element)) continue;
    const label = document.createElement('strong');
    label.className = 'kirot-warn';
    label.textContent = 'تحذير';
    element.prepend(label);
  }
}

/**
 * A list that draws its rows again keeps its elements: their labels belong to the old texts. What the owner or a
 * browser's translator made of a label or a sentence changes nothing about it.
 */
function forgetDecisionAround(changed: Node): void {
  const around = changed instanceof Element ? changed : changed.parentElement;
  const element = around?.closest('[data-warn]');
  if (!element || around?.closest('.kirot-warn') || element.querySelector('font')) return;
  element.removeAttribute('data-warn');
  element.querySelector(':scope > .kirot-warn')?.remove();
}

/** Puts «تحذير» before sentences that forbid something, on every page from now on. */
export function installWarningLabels(): void {
  let pending: MutationRecord[] | undefined;
  const observer = new MutationObserver((changes) => {
    if (pending) {
      pending.push(...changes);
      return;
    }
    pending = changes;
    setTimeout(() => {
      for (const { target } of [...(pending ?? []), ...observer.takeRecords()]) forgetDecisionAround(target);
      pending = undefined;
      addWarningLabels();
      observer.takeRecords();
    }, 150);
  });
  addWarningLabels();
  observer.observe(document.body, { childList: true, subtree: true, characterData: true });
}
