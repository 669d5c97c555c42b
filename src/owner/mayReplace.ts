import { ownWords, plainText } from '../services/text/textPipeline';

/** Before a text is sent. Another phone may have changed it since it was opened here: then the owner decides. */
export const mayReplace = (what: string, now: string, opened: string, typed: string): boolean =>
  [opened, typed].some((text) => text.trim() === now.trim()) ||
  confirm(plainText(`${what} اتغير بعد ما فتحته هنا، وبقى: «${ownWords(now)}». تحط اللي كتبته مكانه؟`));
