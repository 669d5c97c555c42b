import { toLatinDigits } from './digits';

/** A telephone number in a text that somebody typed. */
export interface Phone {
  /** As phones dial it. */
  tel: string;
  /** As it was typed. */
  text: string;
}

const mobile = String.raw`01[0125]\d{8}`;
/** Without its area code: a neighbour's. */
const localLine = /^[2-9]\d{6,7}$/;
const areaCode = /^0\d{1,2}$/;
const hotline = /^1[5-9]\d{3}$/;
const wholeNumber =
  /^(?:(?:(?:\+|00)20)?0?1[0125]\d{8}|(?:(?:\+|00)200?|0)(?:2\d{8}|3\d{7}|13\d{7}|[4-9]\d{8})|0800\d{7}|[2-9]\d{6,7})$/;

/** Groups of digits. Two mobile numbers that an older version joined are two. */
const group = new RegExp(String.raw`${mobile}(?=(?:${mobile})+(?!\d))|\+?\d+`, 'g');

/** Stands between two groups of one number, and between two numbers just as well. */
const isJoint = (between: string) => /^[\s()./–-]*$/.test(between);

const isDialled = ({ tel }: { tel: string }) => tel.length >= 5 || /^1\d\d$/.test(tel);

/**
 * The numbers in what somebody typed, and the words around them. «0100-123-4567» is one number, «01001234567 -
 * 01112345678» are two: a number ends where it is whole.
 */
export function phoneParts(typed: string): (string | Phone)[] {
  const text = toLatinDigits(typed);
  const found: { tel: string; from: number; to: number }[] = [];
  for (const { 0: digits, index: from } of text.matchAll(group)) {
    const to = from + digits.length;
    const last = found[found.length - 1];
    const isNear = last !== undefined && isJoint(text.slice(last.to, from));
    const isNext = (tel: string) => wholeNumber.test(tel) || (hotline.test(tel) && hotline.test(digits));
    if (isNear && !digits.startsWith('+') && !isNext(last.tel)) Object.assign(last, { tel: last.tel + digits, to });
    else found.push({ tel: digits, from, to });
  }
  // «33456789/02»: on paper the area code often stands behind.
  for (const [at, code] of found.entries()) {
    const line = found[at - 1];
    if (!line || !areaCode.test(code.tel) || !localLine.test(line.tel) || !isJoint(text.slice(line.to, code.from)))
      continue;
    Object.assign(line, { tel: code.tel + line.tel, to: code.to });
  }
  const parts: (string | Phone)[] = [];
  let end = 0;
  for (const { tel, from, to } of found.filter(isDialled)) {
    if (from > end) parts.push(typed.slice(end, from));
    parts.push({ tel: tel.replace(/^(\+20|0020)0/, '$1'), text: typed.slice(from, to) });
    end = to;
  }
  if (end < typed.length) parts.push(typed.slice(end));
  return parts;
}

export const phonesIn = (typed: string): Phone[] => phoneParts(typed).filter((part) => typeof part === 'object');

/** An Egyptian mobile number for a phone that may be abroad: in Jeddah «012…» rings at somebody else. */
export const telLink = ({ tel }: Phone): string => `tel:${tel.replace(/^0(?=1[0125]\d{8}$)/, '+20')}`;
