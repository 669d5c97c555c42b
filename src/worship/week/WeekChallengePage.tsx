import { useEffect, useRef } from 'preact/hooks';
import { Callout, SectionCard, SourceLine } from '../../kit/blocks';
import { deviceOnlyDataNote } from '../../kit/deviceOnly';
import { GuidePageFrame } from '../../kit/guide/GuideFrame';
import { PageLink } from '../../kit/links';
import { useHandOver } from '../../kit/log/useHandOver';
import { shortName } from '../../lib/appInfo';
import { counted } from '../../lib/counted';
import { addDays, weekStartKey } from '../../lib/dates';
import { whatsappUrl } from '../../lib/whatsapp';
import { handOverFile, shareFile } from '../../services/phone/files';
import { ownAddress } from '../../services/site';
import { useKeptText } from '../../services/stores/keptText';
import { useEveryMinute } from '../../services/useEveryMinute';
import {
  type ChallengeHabit,
  challengeHabits,
  type DailyHabitRecord,
  useDailyRecord,
  weekDayKeys,
  weekRotationIndex,
} from '../habits/dailyRecord';
import { WeekStrip } from '../habits/WeekStrip';
import { certificateFaces, drawWeekCertificate } from './certificate';
import { habitDays } from './habitDays';
import './week.css';

const daysForCertificate = 5;

const notShared = 'المشاركة مش متاحة هنا. استخدمي زر الحفظ.';

const pictureOf = (canvas: HTMLCanvasElement | null): Promise<File | undefined> =>
  new Promise((resolve) => {
    if (!canvas) return resolve(undefined);
    canvas.toBlob((image) =>
      resolve(image ? new File([image], 'kirot-week-certificate.png', { type: 'image/png' }) : undefined),
    );
  });

/** The challenge of a week, and how it went. */
function challengeOf(week: string, { days }: DailyHabitRecord) {
  const habit = challengeHabits[weekRotationIndex(challengeHabits.length, week)] as ChallengeHabit;
  const strip = habitDays(habit, weekDayKeys(week), days);
  return { habit, strip, week, daysDone: strip.filter(({ done }) => done).length };
}

function Certificate({ habit, daysDone, week }: { habit: string; daysDone: number; week: string }) {
  const [name, setName] = useKeptText('kirot-cert-name');
  const canvas = useRef<HTMLCanvasElement>(null);
  const { press, working, said } = useHandOver('شهادة تحدي الأسبوع');

  useEffect(() => {
    let isCurrent = true;
    const draw = () => {
      const certificate = { habit, daysDone, week, name, site: new URL(ownAddress()).hostname };
      if (isCurrent && canvas.current) drawWeekCertificate(canvas.current, certificate);
    };
    // A face that cannot be had leaves the phone's own.
    certificateFaces(name).then(draw, draw);
    // The app's faces come after its first page, and this may be the first.
    document.fonts.addEventListener('loadingdone', draw);
    return () => {
      isCurrent = false;
      document.fonts.removeEventListener('loadingdone', draw);
    };
  }, [habit, daysDone, week, name]);

  const save = press(async () => {
    const picture = await pictureOf(canvas.current);
    if (!picture) return '';
    const outcome = await handOverFile(picture, '');
    if (outcome === 'saved') return 'اتحفظت. بصي في التنزيلات.';
    return outcome === 'shared' ? 'اتفتحت المشاركة.' : 'الصورة ما اتحفظتش.';
  });
  const share = press(async () => {
    const picture = await pictureOf(canvas.current);
    if (!picture) return '';
    return (await shareFile(picture, '')) === 'shared' ? 'اتفتحت المشاركة.' : notShared;
  });

  return (
    <section class="dz-sec is-lit">
      <h2>{week === weekStartKey() ? 'شهادتك' : 'شهادة الأسبوع اللي فات'}</h2>
      <input
        maxLength={40}
        placeholder="اكتبي اسمك للشهادة"
        aria-label="الاسم على الشهادة"
        autocomplete="name"
        value={name}
        onInput={({ currentTarget }) => setName(currentTarget.value)}
      />
      <canvas ref={canvas} class="dz-keep" width={900} height={600} role="img" aria-label="شهادة تحدي الأسبوع" />
      <div class="dz-actions">
        <button type="button" class="dz-btn" disabled={working} onClick={save}>
          احفظي الشهادة (صورة)
        </button>
        <button type="button" class="dz-btn is-quiet" disabled={working} onClick={share}>
          شاركيها
        </button>
      </div>
      {said}
    </section>
  );
}

/** One habit a week, the same for everybody, and a certificate for those who kept it up. */
export function WeekChallengePage() {
  useEveryMinute();
  const [record] = useDailyRecord();
  const now = challengeOf(weekStartKey(), record);
  const { habit, strip, daysDone } = now;
  const daysLeft = strip.filter(({ done, today, later }) => !done && (today || later)).length;
  // Who finishes on Friday night finds the certificate on Saturday too.
  const earned = [now, challengeOf(addDays(now.week, -7), record)].find((week) => week.daysDone >= daysForCertificate);
  const invitation = `تحدي الأسبوع في ${shortName}: ${habit.label}. ابدأ معايا من هنا: ${ownAddress()}/#/week-challenge`;
  return (
    <GuidePageFrame
      title="تحدي الأسبوع"
      intro="كل الناس بتاخد نفس التحدي في نفس الأسبوع (بيتغير كل سبت). كل واحد بيتابع نفسه على جهازه، وفي الآخر شهادة تحفظيها وتشاركيها."
    >
      <SectionCard title={`تحدي الأسبوع: ${habit.label}`}>
        <WeekStrip days={strip} />
        <p class="dz-wp">
          <b>
            {daysDone} من ٧ أيام. الشهادة بتفتح عند {daysForCertificate} أيام (ده اختيارنا مش معيار علمي).
          </b>
        </p>
        <div class="dz-actions">
          <PageLink to={habit.route} class="dz-btn">
            روحي للصفحة
          </PageLink>
          <a class="dz-btn is-quiet" href={whatsappUrl(invitation)} target="_blank" rel="noopener noreferrer">
            ادعي حد على واتساب
          </a>
        </div>
        <SourceLine>
          الزر بيفتح واتساب والنص جاهز، وانتي اللي بتبعتي لمين. مفيش لوحة أسماء ولا ترتيب بين الناس لأنها محتاجة سيرفر،
          وبياناتك بتفضل على جهازك.
        </SourceLine>
      </SectionCard>
      {earned !== now && daysDone + daysLeft >= daysForCertificate && (
        <Callout title="الشهادة">كمّلي {counted(daysForCertificate - daysDone, 'يوم', 'أيام')} كمان وهتتفتح.</Callout>
      )}
      {earned && <Certificate habit={earned.habit.label} daysDone={earned.daysDone} week={earned.week} />}
      <SourceLine>{deviceOnlyDataNote}</SourceLine>
    </GuidePageFrame>
  );
}
