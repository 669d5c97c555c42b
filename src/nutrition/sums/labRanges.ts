import { latinNumber } from '../../lib/digits';

/** Where a laboratory value is usual. Both limits belong to the range, unless `hiExcl` leaves the upper one out. */
export interface LabRange {
  lo?: number;
  hi?: number;
  hiExcl?: true;
  text: string;
}

export const labRangeBetween = (lo: number, hi: number, unit: string): LabRange => ({
  lo,
  hi,
  text: `من ${lo} لـ ${hi} ${unit}`,
});

export const labRangeBelow = (hi: number, unit: string): LabRange => ({
  hi,
  hiExcl: true,
  text: `أقل من ${hi} ${unit}`,
});

/** The number that was typed, or null. A comma is a decimal sign, never one of thousands. */
export function parseLabNumber(typed: string): number | null {
  const text = latinNumber(typed).replace(/[,،]/g, '.').trim();
  return /^-?\d*\.?\d+$/.test(text) ? Number(text) : null;
}

export const isOutsideLabRange = (value: number, { lo, hi, hiExcl }: LabRange): boolean =>
  (lo !== undefined && value < lo) || (hi !== undefined && (hiExcl ? value >= hi : value > hi));

/**
 * Sheets that count in thousands print 7.5 for 7500, and 1200 for more than a million platelets: the number that is meant,
 * where the one typed can hardly be. After chemotherapy 900 white cells are just that.
 */
export const meantInThousands = (value: number, { lo = 0 }: LabRange): number | null =>
  lo >= 1000 && value > 0 && value < Math.max(500, lo / 50) ? Math.round(value * 1000) : null;

/** The unit of another country's sheets, for a number that can hardly be in the unit of the range. */
export interface OtherUnit {
  unit: string;
  /** Numbers below this, or from this on, are read in the other unit. */
  below?: number;
  from?: number;
  toRange: (value: number) => number;
}

export const meantInOtherUnit = (value: number, other: OtherUnit | undefined): number | null =>
  other && value > 0 && (value < (other.below ?? 0) || value >= (other.from ?? Number.POSITIVE_INFINITY))
    ? Number(other.toRange(value).toPrecision(3))
    : null;

/** «4,500» was read as 4.5, and this test counts in thousands: the reader should know. */
export const looksLikeThousands = (typed: string, { lo = 0 }: LabRange): boolean => /[,،]/.test(typed) && lo >= 1000;
