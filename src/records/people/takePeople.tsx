import type { ComponentChildren } from 'preact';
import { PageLink } from '../../kit/links';
import { UserText } from '../../kit/UserText';
import { counted } from '../../lib/counted';
import { parseCopy } from '../../services/backup/backup';
import { papersOf, takePapers } from '../../services/backup/backupFile';
import { takeLuggage } from '../../services/people/personStore';
import { resumeReminders } from '../../services/reminders/planReminders';
import { adultProfiles } from '../adults';
import { childRecords } from '../children';
import { countMissingPapers } from '../family/movePapers';
import { restoreAdultsFromText } from './adultsBackup';
import { countBesideKnown, countOfKnown } from './allRecords';
import { restoreChildren } from './childrenBackup';
import { readExchange } from './exchange';
import { saidOfTwins } from './startAnew';

export interface TakenPeople {
  /** False: the device did not keep them. */
  kept: boolean;
  said: ComponentChildren;
}

/** A file that broke off on its way, or a text that was not copied to its end. */
const isCutOff = (text: string) => /\{"app":"kirot/.test(text) && parseCopy(text) === undefined;

const notKept = { kept: false, said: 'ما اتحفظش على الجهاز. المكتوب لسه هنا.' };

function takeAdults(text: string): TakenPeople | undefined {
  const before = new Set(adultProfiles.load().adults.map(({ id }) => id));
  const outcome = restoreAdultsFromText(text, adultProfiles.update);
  if (outcome === 'no') return undefined;
  if (outcome === 'refused') return notKept;
  const added = adultProfiles.load().adults.filter(({ id }) => !before.has(id));
  const names = added.map(({ name }) => name.trim() || 'ملف من غير اسم').join('، ');
  return {
    kept: true,
    said: (
      <span>
        اتسترجعت البيانات.{' '}
        {names ? (
          <>
            الملفات اللي اتضافت: <UserText>{names}</UserText>.
          </>
        ) : (
          'كلهم موجودين أصلا.'
        )}
      </span>
    ),
  };
}

function takeChildren(text: string): TakenPeople | undefined {
  const found = restoreChildren(text);
  if (!found?.kept) return found && notKept;
  return {
    kept: true,
    said: `اتضاف ${counted(found.added, 'طفل', 'أطفال')}${found.rest ? `، و${found.rest} موجودين أصلًا` : ''}.`,
  };
}

/** A copy of some people, and not of all records. */
export function holdsPeople(text: string): boolean {
  const file = readExchange(text);
  return Boolean(file?.adults ?? file?.children ?? file?.profile);
}

/** Adds the people of a copy that holds adults or children. Nothing for any other text. */
export async function takePeople(text: string): Promise<TakenPeople | undefined> {
  if (isCutOff(text)) return { kept: false, said: 'النسخة وصلت ناقصة. انقليها تاني من الأول.' };
  const file = readExchange(text);
  // They come first: a photo is looked for when its record is shown.
  const complete = await takePapers(papersOf(file));
  // What is kept for somebody who is not there yet waits for them, so a full phone can try again.
  if (!takeLuggage(file?.luggage)) return notKept;
  const taken = takeAdults(text) ?? takeChildren(text);
  if (!taken?.kept) return taken;
  void resumeReminders();
  const missing = await countMissingPapers().catch(() => 0);
  const papers = !complete
    ? ' الأوراق المتصورة ما دخلتش كلها: فضي مساحة على الموبايل، واسترجعي الملف تاني.'
    : missing > 0 && ` الأوراق المتصورة (${missing}) ما جتش: دي بتيجي من الملف بس، مش من النص.`;
  const [{ children }, { adults }] = [childRecords.load(), adultProfiles.load()];
  const leftOut =
    countOfKnown(file?.children, children) +
    countOfKnown(file?.adults, adults) +
    countBesideKnown(
      file?.luggage,
      [...children, ...adults].map(({ id }) => id),
    );
  return {
    ...taken,
    said: (
      <span>
        {taken.said}
        {leftOut > 0 && (
          <>
            {' '}
            وفي النسخة حاجات متسجلة ليهم مش موجودة هنا ({leftOut})، وما دخلتش. عشان تدخل، هاتي «ملف كل الملفات» من
            الموبايل التاني، واسترجعيه من <PageLink to="/my-files?at=move">ملفاتي الصحية</PageLink>.
          </>
        )}
        {papers}
        {saidOfTwins()}
      </span>
    ),
  };
}
