/** The ten Arabic-Indic digits: the digit of d stands at index d. */
export const ARDIG = '٠١٢٣٤٥٦٧٨٩';

/**
 * Among Arabic digits a point looks like one more of them, the zero. Their own decimal sign looks like a comma, so a narrow
 * space parts the thousands.
 */
export const withArabicSigns = (text: string): string =>
  text.replace(/([0-9٠-٩])[,٬](?=[0-9٠-٩]{3}(?![0-9٠-٩]))/g, '$1\u202f').replace(/([0-9٠-٩])\.(?=[0-9٠-٩])/g, '$1٫');

export function toArabicDigits(value: unknown): string {
  return withArabicSigns(String(value ?? '')).replace(/[0-9]/g, (digit) => ARDIG[Number(digit)] ?? digit);
}

/** 7 as '07', for dates and clock times. */
export const padTwoDigits = (value: number | string): string => String(value).padStart(2, '0');

/** Reads what people type on an Arabic keyboard: Arabic-Indic and Persian digits become Latin. */
export function toLatinDigits(text: string): string {
  return text
    .replace(/[٠-٩]/g, (digit) => String(digit.charCodeAt(0) - 0x660))
    .replace(/[۰-۹]/g, (digit) => String(digit.charCodeAt(0) - 0x6f0));
}

/** What an Arabic keyboard writes inside a number, as Latin digits and a point. Everything else stays as typed. */
export const latinNumber = (typed: string): string => toLatinDigits(typed).replace(/٫/g, '.');
