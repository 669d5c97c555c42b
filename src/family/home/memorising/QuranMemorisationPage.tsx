import { UnreadableNote } from '../../../kit/log/UnreadableNote';
import { useHandOver } from '../../../kit/log/useHandOver';
import { PageTitle } from '../../../kit/PageTitle';
import { UserText } from '../../../kit/UserText';
import { counted } from '../../../lib/counted';
import { localDateKey } from '../../../lib/dates';
import { formatDate } from '../../../lib/dateText';
import { useChildRecords } from '../../../records/children';
import { useStore } from '../../../services/stores/store';
import { ChildNamePicker } from '../ChildNamePicker';
import { cheer } from '../cheer';
import { HomeDisclaimer } from '../HomeDisclaimer';
import { HomeProgressBar } from '../HomeProgressBar';
import { keyIn, namedChildren, ownerOf, takeOver } from '../whose';
import { hifz } from './hifzStore';
import {
  hifzCertificateLine,
  hifzCertificateText,
  juzProgress,
  juzSurahLists,
  nextSurah,
  surahTeachingPath,
  withSurah,
} from './memorising';
import '../home.css';

export function QuranMemorisationPage() {
  const [kept, update] = useStore(hifz);
  const named = namedChildren(useChildRecords()[0]);
  const owner = ownerOf(kept, named, 'طفلي');
  const stars = takeOver(kept.done, named);
  const key = keyIn(stars, owner);
  const memorised = stars[key] ?? {};
  const next = nextSurah(memorised);
  const knowsJuz30 = juzProgress(memorised, 30).pct === 100;
  const { copy, said } = useHandOver('شهادة حفظ جزء عمّ');

  const tick = (surah: number) =>
    update((fresh) => {
      const done = takeOver(fresh.done, named);
      return { child: owner.child, who: owner.who, done: { ...done, [key]: withSurah(done[key] ?? {}, surah) } };
    });

  return (
    <>
      <PageTitle>حفظ القرآن للصغار</PageTitle>
      <p class="dz-wp">
        لكل طفل السور اللي حفظها، ونجمة على كل سورة، وشهادة لما الجزء يخلص. كله على جهازك، ومفيش أي تسجيل صوتي جديد —
        الطفل بيسمّع لأهله.
      </p>
      <UnreadableNote of={[hifz]} />
      <ChildNamePicker
        title="مين بيحفظ؟"
        among={named}
        owner={owner}
        typed={kept.who}
        onChoose={(whose) => update((fresh) => ({ ...fresh, ...whose }))}
      >
        <p>
          <UserText>{owner.name}</UserText>: اتحفظ <b>{counted(Object.keys(memorised).length, 'سورة', 'سور')}</b>
          {next ? ` — اللي بعدها: ${next.name}` : ' — خلّص الطريق كله!'}
        </p>
      </ChildNamePicker>

      <h2 class="dz-wh">النجوم</h2>
      <div class="dz-counts">
        {([30, 29, 28] as const).map((juz) => {
          const { got, total, pct } = juzProgress(memorised, juz);
          return (
            <div key={juz}>
              <span>جزء {juz}</span>
              <b>
                <bdi>
                  {got}/{total}
                </bdi>
              </b>
              <HomeProgressBar pct={pct} label={`جزء ${juz}`} />
            </div>
          );
        })}
      </div>
      {knowsJuz30 ? (
        <section class="dz-sec is-lit">
          <h2>شهادة حفظ جزء عمّ</h2>
          <p class="dz-wp">
            <UserText>{owner.name}</UserText> {hifzCertificateLine}
          </p>
          <p class="dz-small">{formatDate(localDateKey())}</p>
          <div class="dz-actions">
            <button
              type="button"
              class="dz-btn"
              onClick={copy(() => hifzCertificateText(owner.name), cheer('الشهادة اتنسخت'))}
            >
              انسخي الشهادة
            </button>
          </div>
          {said}
        </section>
      ) : (
        <p class="dz-small">لما جزء عمّ يخلص كله، الشهادة بتطلع هنا لوحدها.</p>
      )}

      <h2 class="dz-wh">السور — دوسي على السورة لما يسمّعها كاملة</h2>
      <div class="dz-surahs">
        {surahTeachingPath.map(({ n, name: surah, ayahs }) => (
          <button
            key={n}
            type="button"
            class={n === next?.n ? 'is-next' : undefined}
            aria-pressed={n in memorised}
            onClick={() => tick(n)}
          >
            <span>
              <b>{surah}</b>
              <small>
                {counted(ayahs, 'آية', 'آيات')} · رقمها في المصحف {n}
              </small>
            </span>
            <span aria-hidden="true">{n in memorised ? '★' : '☆'}</span>
          </button>
        ))}
      </div>

      <h2 class="dz-wh">الجزء كامل — ٢٩ و٢٨</h2>
      {([29, 28] as const).map((juz) => (
        <section key={juz}>
          <h3>جزء {juz}</h3>
          <div class="dz-strip">
            {juzSurahLists[juz].map(({ n, name: surah }) => (
              <button key={n} type="button" class="dz-chip" aria-pressed={n in memorised} onClick={() => tick(n)}>
                {n in memorised ? `★ ${surah}` : surah}
              </button>
            ))}
          </div>
        </section>
      ))}
      <HomeDisclaimer>
        الطفل يسمّع السورة للأهل، وبعد ما تخلص كاملة الأهل يدوسوا عليها وتاخد نجمة. مفيش تسجيل صوتي ولا تحميل، والنتايج
        محفوظة على الجهاز بس.
      </HomeDisclaimer>
    </>
  );
}
