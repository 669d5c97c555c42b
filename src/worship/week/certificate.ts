import { shortName } from '../../lib/appInfo';
import { formatDate } from '../../lib/dateText';
import { toArabicDigits } from '../../lib/digits';

/** What a certificate says. */
export interface WeekCertificate {
  habit: string;
  daysDone: number;
  /** The Saturday of the week, 'YYYY-MM-DD' */
  week: string;
  /** As typed */
  name: string;
  /** The host of the app's own site */
  site: string;
}

const width = 900;
const height = 600;
/** Between the inner frame's sides, with some air */
const room = 780;

const dark = '#123a33';
const violet = '#8b72d2';
const grey = '#5b5470';

type Line = readonly [baseline: number, color: string, weight: 400 | 700, size: number, text: string];

const linesOf = ({ habit, daysDone, week, name, site }: WeekCertificate): Line[] => [
  [130, dark, 700, 46, 'شهادة تحدي الأسبوع'],
  [200, dark, 400, 26, `${shortName} بتشكر`],
  [280, violet, 700, 52, name.trim() || 'صاحب الشهادة'],
  [350, dark, 400, 28, `على إتمام التحدي: ${habit}`],
  [400, dark, 400, 28, toArabicDigits(`${daysDone} أيام من 7 في الأسبوع اللي بدأ ${formatDate(week)}`)],
  [500, grey, 400, 20, 'شهادة تشجيعية للمتابعة الشخصية، مش شهادة طبية.'],
  [535, grey, 400, 20, site],
];

const pageFace = () => getComputedStyle(document.body).fontFamily || 'sans-serif';

/**
 * A canvas does not wait for a face that is still to come. Each alphabet of a face is a file of its own: these letters ask
 * for them.
 */
export async function certificateFaces(name: string): Promise<void> {
  const letters = `شهادة ١ Aa1 ${name}`;
  await Promise.all([400, 700].map((weight) => document.fonts.load(`${weight} 28px ${pageFace()}`, letters)));
  await document.fonts.ready;
}

export function drawWeekCertificate(canvas: HTMLCanvasElement, certificate: WeekCertificate): void {
  // Also clears it
  canvas.width = width;
  canvas.height = height;
  const context = canvas.getContext('2d');
  if (!context) return;
  context.fillStyle = '#fffaf0';
  context.fillRect(0, 0, width, height);
  for (const [inset, color, thickness] of [
    [24, violet, 8],
    [40, '#ffd166', 3],
  ] as const) {
    context.strokeStyle = color;
    context.lineWidth = thickness;
    context.strokeRect(inset, inset, width - 2 * inset, height - 2 * inset);
  }
  context.textAlign = 'center';
  context.direction = 'rtl';
  const face = pageFace();
  for (const [baseline, color, weight, size, text] of linesOf(certificate)) {
    const setSize = (px: number) => {
      context.font = `${weight} ${px}px ${face}`;
    };
    setSize(size);
    const needed = context.measureText(text).width;
    if (needed > room) setSize(Math.floor((size * room) / needed));
    context.fillStyle = color;
    // A name that is long even in small letters is squeezed.
    context.fillText(text, width / 2, baseline, room);
  }
}
