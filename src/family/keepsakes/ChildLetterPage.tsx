import { useRef, useState } from 'preact/hooks';
import { Callout } from '../../kit/blocks';
import { DateSelect } from '../../kit/DateSelect';
import { PageLink } from '../../kit/links';
import { TakeBack } from '../../kit/log/TakeBack';
import { UnreadableNote } from '../../kit/log/UnreadableNote';
import { MascotSays } from '../../kit/Mascot';
import { PageTitle } from '../../kit/PageTitle';
import { secondTapMs } from '../../kit/secondTap';
import { UserText } from '../../kit/UserText';
import { daysOf } from '../../lib/counted';
import { localDateKey } from '../../lib/dates';
import { formatDate } from '../../lib/dateText';
import type { ChildRecord } from '../../records/childRecord';
import { usePersonStore } from '../../services/people/personStore';
import { useStore } from '../../services/stores/store';
import { useTyping } from '../../services/stores/typing';
import { pickByGender, useGender } from '../../services/text/gender';
import { useEveryMinute } from '../../services/useEveryMinute';
import { celebrate, KeepsakeChildPicker, KeepsakeDisclaimer } from '../celebration';
import { playChime } from '../chime';
import {
  birthdayAt,
  childLetters,
  daysSealed,
  letterDrafts,
  longestLetter,
  nextBirthday,
  type SealedLetter,
} from './childLetters';
import { Unclaimed } from './Unclaimed';
import { keepsakeChildName, useChosenChild } from './useChosenChild';
import './keepsakes.css';

function WritingBox({ child }: { child: ChildRecord }) {
  const [stored, update] = usePersonStore(letterDrafts, child.id);
  const [draft, type] = useTyping(stored, update, `letter ${child.id}`);
  const [missing, setMissing] = useState('');
  const form = useRef<HTMLFormElement>(null);
  const sealedAt = useRef(Number.NEGATIVE_INFINITY);

  const openOn = (day: string) => {
    if (!day) return;
    type((fresh) => ({ ...fresh, open: day }));
    playChime('pop');
  };

  const seal = (event: Event) => {
    event.preventDefault();
    const body = draft.body.trim().slice(0, longestLetter);
    // A second tap of the same finger asks for nothing new.
    if (event.timeStamp - sealedAt.current < secondTapMs) return;
    const place = !body ? 'textarea' : daysSealed(draft) === undefined ? 'select' : '';
    setMissing(!place ? '' : body ? 'اختاري اليوم اللي يتفتح فيه: يوم وشهر وسنة.' : 'اكتبي الخطاب الأول.');
    if (place) {
      form.current?.querySelector<HTMLElement>(place)?.focus();
      return;
    }
    const letter = { id: Date.now().toString(36), childId: child.id, body, open: draft.open, created: localDateKey() };
    // Where the device refuses it, the notice above the page says so, and the words stay here.
    if (!childLetters.update((fresh) => [...fresh, letter])) return;
    sealedAt.current = event.timeStamp;
    type(() => ({ body: '', open: '' }));
    celebrate('الخطاب اتقفل بالحب');
  };

  return (
    <form class="dz-sec" ref={form} onSubmit={seal}>
      <textarea
        aria-label="الخطاب"
        maxLength={longestLetter}
        rows={5}
        placeholder={`اكتبي لـ ${keepsakeChildName(child.name)}... مثلا: يوم ما اتولدت كانت أحلى لحظة في حياتنا`}
        value={draft.body}
        onInput={({ currentTarget: { value } }) => type((fresh) => ({ ...fresh, body: value }))}
      />
      <div class="dz-field">
        <span>يتفتح يوم</span>
        <DateSelect
          aria-label="تاريخ الفتح"
          min={localDateKey()}
          ahead={25}
          value={draft.open}
          onChange={({ target: { value } }) => type((fresh) => ({ ...fresh, open: value }))}
        />
      </div>
      {child.birth ? (
        <div class="dz-strip">
          <button type="button" class="dz-chip" onClick={() => openOn(nextBirthday(child.birth))}>
            عيد الميلاد الجاي
          </button>
          <button type="button" class="dz-chip" onClick={() => openOn(birthdayAt(18, child.birth))}>
            عيد الميلاد الـ ١٨
          </button>
        </div>
      ) : (
        <p class="dz-small">
          اكتبي تاريخ الميلاد في <PageLink to="/child-card">سجل الطفل</PageLink> عشان أقترح عليكي عيد الميلاد الجاي.
        </p>
      )}
      <div class="dz-actions">
        <button type="submit" class="dz-btn">
          اقفلي الخطاب بالحب
        </button>
      </div>
      {missing && (
        <p class="dz-status is-error" role="alert">
          {missing}
        </p>
      )}
    </form>
  );
}

interface LetterProps {
  letter: SealedLetter;
  name: string;
  /** The newest open letter is the one to read. */
  lit: boolean;
  onDelete: () => void;
}

function Letter({ letter, name, lit, onDelete }: LetterProps) {
  const gender = useGender();
  const [shown, setShown] = useState(false);
  const left = daysSealed(letter);
  const show = () => {
    setShown(!shown);
    if (!shown) celebrate(pickByGender(gender, 'اقري بقلبك', 'اقرا بقلبك'));
  };
  return (
    <article class={`dz-letter${lit ? ' is-lit' : ''}`}>
      {left === 0 ? (
        <>
          <h2>اتفتح! كان مكتوب يتقري يوم {formatDate(letter.open)}</h2>
          <div class="dz-actions">
            <button type="button" class={`dz-btn${lit ? '' : ' is-quiet'}`} aria-expanded={shown} onClick={show}>
              {shown ? 'اقفلي تاني' : 'افتحي الخطاب'}
            </button>
          </div>
          {shown && (
            <div class="dz-body" data-user="">
              {letter.body}
            </div>
          )}
        </>
      ) : (
        <>
          <h2>
            خطاب مغلق لـ <UserText>{name}</UserText>
          </h2>
          <p>
            يتفتح يوم {formatDate(letter.open)} (باقي {daysOf(left ?? 0)})
          </p>
        </>
      )}
      <button type="button" class="dz-do" onClick={onDelete}>
        امسحي الخطاب
      </button>
    </article>
  );
}

/** Newest first; on one day the one that was sealed last. */
const byAge = (one: SealedLetter, other: SealedLetter) =>
  other.created.localeCompare(one.created) || Number.parseInt(other.id, 36) - Number.parseInt(one.id, 36);

function Letters({ child }: { child: ChildRecord }) {
  // A page that stood open overnight opens the letter in the morning.
  useEveryMinute();
  const [all, update] = useStore(childLetters);
  /** Those that were deleted can be taken back. */
  const [gone, setGone] = useState<readonly SealedLetter[]>([]);
  const letters = all.filter(({ childId }) => childId === child.id);
  const shown = [...letters, ...gone].sort(byAge);
  const lit = letters.sort(byAge).find((letter) => daysSealed(letter) === 0);

  const remove = (letter: SealedLetter) => {
    if (update((fresh) => fresh.filter(({ id }) => id !== letter.id))) setGone([...gone, letter]);
  };
  const takeBack = (letter: SealedLetter) => {
    if (update((fresh) => [...fresh, letter])) setGone(gone.filter((other) => other !== letter));
  };

  const claim = (found: readonly SealedLetter[]) => {
    const ids = found.map(({ id }) => id);
    update((fresh) => fresh.map((letter) => (ids.includes(letter.id) ? { ...letter, childId: child.id } : letter)));
  };

  return (
    <>
      <UnreadableNote of={[childLetters]} />
      {shown.length === 0 && (
        <p class="dz-empty">
          لسه مفيش خطابات لـ <UserText>{keepsakeChildName(child.name)}</UserText>. أول خطاب هيبقى كنز بعد سنين.
        </p>
      )}
      {shown.map((letter) =>
        gone.includes(letter) ? (
          <TakeBack key={letter.id} gone="الخطاب اتمسح." onClick={() => takeBack(letter)} />
        ) : (
          <Letter
            key={letter.id}
            letter={letter}
            name={keepsakeChildName(child.name)}
            lit={letter === lit}
            onDelete={() => remove(letter)}
          />
        ),
      )}
      <Unclaimed
        child={child}
        name="خطابات"
        kept={all}
        show={(found) => (
          <ul class="dz-list">
            {found.map(({ id, created }) => (
              <li key={id}>خطاب اتكتب يوم {formatDate(created)}</li>
            ))}
          </ul>
        )}
        onClaim={claim}
      />
    </>
  );
}

export function ChildLetterPage() {
  const [child, picker] = useChosenChild();
  return (
    <>
      <PageTitle>خطاب لطفلك</PageTitle>
      {child && (
        <MascotSays
          say={
            <>
              اكتبي لـ <UserText>{keepsakeChildName(child.name)}</UserText> كلام من قلبك النهارده، يتقري في عيد ميلاد
              جاي أو بعد سنين. كلامك هيفضل محفوظ على جهازك.
            </>
          }
        />
      )}
      <p class="dz-wp">
        خطاب مغلق بيتفتح في اليوم اللي تختاريه: عيد الميلاد الجاي، أو عيد الميلاد الـ ١٨. الخطابات على جهازك بس.
      </p>
      <KeepsakeChildPicker {...picker} />
      {child && (
        <div key={child.id}>
          <WritingBox child={child} />
          <Letters child={child} />
        </div>
      )}
      <Callout title="خلي منها نسخة">
        <p>
          الخطابات بتتحفظ على جهازك بس. لو مسحتي بيانات المتصفح هتمسح. الخطابات بتدخل في{' '}
          <PageLink to="/safety">النسخة الاحتياطية</PageLink>، لكن صور الألبوم والتسجيلات الصوتية لا.
        </p>
      </Callout>
      <KeepsakeDisclaimer />
    </>
  );
}
