import { Star, X } from 'lucide-preact';
import { useEffect, useState } from 'preact/hooks';
import { session } from '../../services/stores/storage';
import { FullNote } from '../FullNote';
import { useSender } from './useSender';

const openEvent = 'kirot-rate-open';
const boxId = 'kirot-fb';

export const RatingStar = ({ size = 22, filled = true }: { size?: number; filled?: boolean }) => (
  <Star class={filled ? 'site-star is-on' : 'site-star'} size={size} aria-hidden="true" />
);

export const RateSiteButton = () => (
  <div class="site-form">
    <button type="button" class="dz-chip" onClick={() => dispatchEvent(new Event(openEvent))}>
      <RatingStar /> قيّمي الموقع
    </button>
  </div>
);

/** Whatever else wants an opinion on this visit can see that the stars were offered. */
const markFeedbackPromptShown = () => session.set('kirot-fb-shown', '1');

const starCounts = [1, 2, 3, 4, 5];

function StarChoice({ stars, onChange }: { stars: number; onChange: (stars: number) => void }) {
  return (
    <div class="site-stars" role="radiogroup" aria-label="التقييم من ١ إلى ٥">
      {starCounts.map((count) => (
        <label key={count}>
          <input
            type="radio"
            name="kirot-stars"
            aria-label={`${count} من ٥`}
            checked={count === stars}
            onChange={() => onChange(count)}
          />
          <RatingStar size={32} filled={count <= stars} />
        </label>
      ))}
    </div>
  );
}

/** Asks for one to five stars. Closed, it keeps what was chosen and typed. */
export function RatingPrompt() {
  const [isOpen, setOpen] = useState(false);
  const [stars, setStars] = useState(0);
  const [comment, setComment] = useState('');
  const { state, send } = useSender('/api/rate');
  useEffect(() => {
    const open = () => {
      setOpen(true);
      markFeedbackPromptShown();
      setTimeout(() => document.getElementById(boxId)?.scrollIntoView({ block: 'center', behavior: 'smooth' }), 150);
    };
    addEventListener(openEvent, open);
    return () => removeEventListener(openEvent, open);
  }, []);
  if (!isOpen) return null;

  const isSending = state === 'sending';
  const submit = (event: Event) => {
    event.preventDefault();
    void send({ stars, comment, page: location.hash.slice(1, 60) });
  };
  return (
    <section class="dz-sec site-rating" id={boxId}>
      <div class="dz-row">
        <b>قيّمي الموقع</b>
        <button type="button" class="dz-round" aria-label="إغلاق" onClick={() => setOpen(false)}>
          <X aria-hidden="true" />
        </button>
      </div>
      {state === 'ok' ? (
        <p role="status">وصل تقييمك. شكرا إنك قلتي رأيك.</p>
      ) : (
        <form onSubmit={submit}>
          <p>تدّي الموقع كام نجمة؟</p>
          <StarChoice stars={stars} onChange={setStars} />
          <label class="dz-field">
            <span>تعليق (اختياري)</span>
            <textarea
              rows={3}
              maxLength={500}
              readOnly={isSending}
              value={comment}
              onInput={(event) => setComment(event.currentTarget.value)}
            />
          </label>
          <FullNote text={comment} most={500} />
          {stars === 0 && <p class="dz-small">اختاري عدد النجوم الأول.</p>}
          {state === 'err' && (
            <p class="dz-status is-error" role="alert">
              التقييم ماتبعتش. اتأكدي من النت وجربي تاني.
            </p>
          )}
          <div class="dz-actions">
            <button type="submit" class="dz-btn" disabled={stars === 0 || isSending}>
              {isSending ? 'بيتبعت...' : 'ابعتي التقييم'}
            </button>
            <button type="button" class="dz-btn is-quiet" onClick={() => setOpen(false)}>
              لا شكرا
            </button>
          </div>
        </form>
      )}
    </section>
  );
}
