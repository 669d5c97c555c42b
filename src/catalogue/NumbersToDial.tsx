import { DialRow } from '../kit/DialRow';
import { toLatinDigits } from '../lib/digits';
import { ambulanceNumber, childHelplineNumber } from '../services/phone/calls';

const helplines: readonly (readonly [number: string, who: string])[] = [
  [ambulanceNumber, 'الإسعاف'],
  ['122', 'النجدة'],
  ['108', 'جرايم الإنترنت'],
  ['16328', 'الصحة النفسية'],
  ['08008880700', 'الصحة النفسية'],
  [childHelplineNumber, 'نجدة الطفل'],
  ['15115', 'مكتب شكاوى المرأة'],
];

/** The helplines that a text names, to press instead of typing. */
export function NumbersToDial({ text }: { text: string }) {
  const named: readonly string[] = toLatinDigits(text).match(/\d+/g) ?? [];
  return (
    <>
      {helplines
        .filter(([number]) => named.includes(number))
        .map(([number, who]) => (
          <DialRow key={number} who={who} number={number} />
        ))}
    </>
  );
}
