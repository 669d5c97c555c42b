/** The keys around each letter, and those that sound or look alike. */
const near: Readonly<Record<string, string>> = {
  ا: 'تلع',
  ب: 'يلت',
  ت: 'ناط',
  ث: 'صقس',
  ج: 'حد',
  ح: 'جخه',
  خ: 'حه',
  د: 'جذض',
  ذ: 'دز',
  ر: 'ىؤز',
  ز: 'وظذ',
  س: 'شيص',
  ش: 'س',
  ص: 'ضثس',
  ض: 'صظد',
  ط: 'كظت',
  ظ: 'طزض',
  ع: 'غها',
  غ: 'عف',
  ف: 'غق',
  ق: 'فثك',
  ك: 'مط',
  ل: 'اب',
  م: 'نك',
  ن: 'تم',
  ه: 'خعح',
  و: 'ةز',
  ي: 'بس',
};

/** The same text with one letter of a longer word lost, swapped with the next one, or taken for another. `at` decides which. */
export function withSlip(text: string, at: number): string {
  const words = text.split(' ');
  const long = words.flatMap((word, place) => (/^[ء-ي]{4,}$/.test(word) ? [place] : []));
  const place = long[at % long.length] ?? -1;
  const word = words[place];
  if (!word) return text;
  const letter = 1 + (Math.floor(at / 7) % (word.length - 1));
  const [before, typed = '', after] = [word.slice(0, letter), word.charAt(letter), word.slice(letter + 1)];
  const others = near[typed] ?? '';
  const other = others.charAt(Math.floor(at / 3) % others.length);
  words[place] =
    [before + after, before + after.charAt(0) + typed + after.slice(1), before + other + after][at % 3] ?? word;
  return words.join(' ');
}
