/** Typed, and yet no number within these limits: the page says so instead of reckoning with it. */
export const isRefused = (typed: string, value: number, low: number, high: number): boolean =>
  typed.trim() !== '' && !(value >= low && value <= high);

export const withThousands = (value: number): string => String(Math.round(value)).replace(/(\d)(?=(\d{3})+$)/g, '$1,');
