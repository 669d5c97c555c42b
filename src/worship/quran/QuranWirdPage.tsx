import { Fragment } from 'preact';
import { useEffect, useRef, useState } from 'preact/hooks';
import { Callout, Paragraph, SourceLine } from '../../kit/blocks';
import { GuidePageFrame } from '../../kit/guide/GuideFrame';
import { PageChips } from '../../kit/links';
import { TakeBack } from '../../kit/log/TakeBack';
import { useFocusBehind } from '../../kit/useFocusBehind';
import { toArabicDigits, toLatinDigits } from '../../lib/digits';
import { numberIn } from '../../lib/typedNumber';
import { useStoreOrMemory } from '../../services/stores/store';
import { useToday } from '../../services/useEveryMinute';
import { updateTodayHabits } from '../habits/dailyRecord';
import { loadQuranText, type QuranPageText } from './mushaf';
import { QuranTextSource } from './QuranTextSource';
import { basmala, opensWithBasmala, shownVerse } from './verses';
import { afterReading, isPage, pageOfDay, type QuranWirdProgress, quranWird } from './wird';
import './quran.css';

function MushafPage({ text, page }: { text: QuranPageText; page: number }) {
  return (
    // Like words that a person typed: nothing turns, replaces or labels them.
    <div class="dz-mushaf" lang="ar" data-user>
      {text.pages[page - 1]?.map(([surah, verse, words]) => (
        <Fragment key={`${surah}:${verse}`}>
          {verse === 1 && <h2 class="dz-sh">سورة {text.names[surah - 1]}</h2>}
          {verse === 1 && opensWithBasmala(surah) && <p>{basmala}</p>}
          {shownVerse(words)}
          {/* The number never begins a line. */}
          {'\u00a0'}
          <small>﴿{toArabicDigits(verse)}﴾</small>{' '}
        </Fragment>
      ))}
    </div>
  );
}

function useQuranText(): QuranPageText | 'loading' | 'failed' {
  const [text, setText] = useState<QuranPageText | 'loading' | 'failed'>('loading');
  useEffect(() => {
    loadQuranText().then(setText, () => setText('failed'));
  }, []);
  return text;
}

function GoToPage({ onGo }: { onGo: (page: number) => void }) {
  const [typed, setTyped] = useState('');
  const [isWrong, setWrong] = useState(false);
  const go = (event: Event) => {
    event.preventDefault();
    const page = numberIn(typed);
    setWrong(!isPage(page));
    if (!isPage(page)) return;
    setTyped('');
    onGo(page);
  };
  return (
    <form class="dz-row dz-goto" onSubmit={go}>
      <label for="wq-go">روحي لصفحة</label>
      <input
        id="wq-go"
        class="dz-ltr"
        inputMode="numeric"
        autocomplete="off"
        placeholder="1 - 604"
        value={typed}
        aria-invalid={isWrong}
        onInput={(event) => {
          setTyped(toLatinDigits(event.currentTarget.value));
          setWrong(false);
        }}
      />
      <button type="submit" class="dz-btn is-quiet">
        روحي
      </button>
      <p class={isWrong ? 'dz-status is-error' : undefined} role="status">
        {isWrong && 'الصفحات من ١ لـ ٦٠٤.'}
      </p>
    </form>
  );
}

/** A page of the Quran a day, from the first to the last and again. */
export function QuranWirdPage() {
  const [progress, update] = useStoreOrMemory(quranWird);
  // A first visit counts from page 1.
  useEffect(() => {
    quranWird.update((fresh) => fresh);
  }, []);
  const text = useQuranText();
  const top = useRef<HTMLParagraphElement>(null);

  const today = useToday();
  const page = pageOfDay(progress, today);
  const isRead = progress.doneOn === today;
  /** Where somebody was who has only turned to الكهف on a Friday. */
  const [left, leave] = useState<QuranWirdProgress>();
  const said = useRef<HTMLParagraphElement>(null);
  useFocusBehind(isRead, said);

  const markRead = () => {
    update(() => afterReading(page, today));
    updateTodayHabits((day) => ({ ...day, wq: 1 }));
  };
  const goTo = (next: number) => {
    leave(left ?? progress);
    update(() => ({ next }));
    // The field stands below the text, and the new page is read from its top.
    top.current?.focus({ preventScroll: true });
    top.current?.scrollIntoView();
  };

  return (
    <GuidePageFrame
      title="وِرد القرآن اليومي"
      intro="صفحة قرآن واحدة في اليوم، المقترح بالليل بعد العشا. ده وِرد لوحده، ومنفصل عن أذكار الصباح وأذكار المساء."
    >
      {isRead ? (
        <Callout title="قريت وِرد النهارده ✓">الصفحة الجاية بتظهر بكرة. تقدري تقري نفس الصفحة تاني تحت.</Callout>
      ) : (
        <Callout title="وِرد النهارده">
          الوقت بالليل بعد العشا اختيارك إنتي، مش حكم شرعي. اقري الصفحة وبعدين اضغطي «قريت».
        </Callout>
      )}
      <p class="dz-wp" ref={top} tabIndex={-1}>
        <b>الصفحة {toArabicDigits(page)} من ٦٠٤</b>
      </p>
      {left && (
        <TakeBack
          gone={`وِردك كان عند الصفحة ${toArabicDigits(left.next)}.`}
          onClick={() => {
            update(() => left);
            leave(undefined);
          }}
        >
          رجوع لوِردي
        </TakeBack>
      )}
      {text === 'failed' && (
        <Callout tone="warning" title="مش قادر أفتح النص">
          النص ما اتحملش. اقفلي الصفحة وافتحيها تاني، أو اقري من مصحفك.
        </Callout>
      )}
      {text === 'loading' && <Paragraph>بحمّل الصفحة...</Paragraph>}
      {typeof text === 'object' && <MushafPage text={text} page={page} />}
      {!isRead && (
        <div class="dz-actions">
          <button type="button" class="dz-btn" onClick={markRead}>
            قريت الصفحة {toArabicDigits(page)}
          </button>
        </div>
      )}
      {/* Whoever pressed the button stands far below the box that says it. */}
      <p class="dz-status is-ok" role="status" ref={said} tabIndex={-1}>
        {isRead && 'قريت وِرد النهارده'}
      </p>
      <GoToPage onGo={goTo} />
      <SourceLine>
        ده نص مكتوب مش صورة مصحف. لو عايزة صفحة المصحف نفسها استخدمي مصحفك. اللي بتوصليه بيتحفظ على جهازك بس.{' '}
        <QuranTextSource />
      </SourceLine>
      <PageChips
        pages={[
          ['/adhkar-sabah', 'أذكار الصباح'],
          ['/adhkar-masa', 'أذكار المساء'],
          ['/quran', 'التلاوة'],
        ]}
      />
    </GuidePageFrame>
  );
}
