import type { ForMeProfile } from './forMeProfile';
import { ageRules, forMeConditionChips } from './forMeTables';

export interface ForMeSuggestion {
  to: string;
  t: string;
  why: string;
}

/** The pages that fit somebody, each with the reason. The first reason for a page counts. */
export function suggestionsFor({ age, sex, preg, cond }: ForMeProfile): ForMeSuggestion[] {
  const years = Number.parseInt(age, 10);
  const found = new Map<string, ForMeSuggestion>();
  const add = (to: string, t: string, why: string) => {
    if (!found.has(to)) found.set(to, { to, t, why });
  };
  for (const { from, to, route, label, why } of ageRules) {
    if (years >= from && years <= to) add(route, label, why ?? `السن ${years}`);
  }
  if (sex === 'f' && !(years < 12)) {
    add('/women-protect', 'دليل الحماية والفحص', 'ست');
    add('/cycle-calc', 'حاسبة الدورة', 'ست');
  }
  if (preg === 'p') {
    add('/pregnancy-follow', 'متابعة الحمل', 'حامل');
    add('/pregnancy-tips', 'نصايح الحمل', 'حامل');
    add('/pregnancy-care', 'رعاية الحمل', 'حامل');
  }
  if (preg === 'b') {
    add('/postpartum', 'بعد الولادة', 'مرضعة أو بعد الولادة');
    add('/baby-log', 'سجل الطفل الرضيع', 'مرضعة أو بعد الولادة');
  }
  for (const [code, label, route] of forMeConditionChips) {
    if (cond.includes(code)) add(route, label, `اخترتي: ${label}`);
  }
  add('/yomi', 'يومي: راحتك اليومية', 'للكل');
  add('/emergency-numbers', 'أرقام الطوارئ', 'للكل');
  return [...found.values()];
}
