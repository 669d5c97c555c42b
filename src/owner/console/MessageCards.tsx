import { Star } from 'lucide-preact';
import { useState } from 'preact/hooks';
import { ChoiceRow } from '../../kit/fields';
import { UserText } from '../../kit/UserText';
import { useDesk } from './desk';
import { OwnerAnswerForm } from './OwnerAnswerForm';
import { ActButton, OwnerListCard } from './OwnerListCard';
import { dayOf, timeOf } from './when';

const PageName = ({ route }: { route: string }) => {
  const { labelOf } = useDesk();
  if (!route) return null;
  return <> — {labelOf(route.split('?')[0] ?? route) ?? <bdi dir="ltr">{route}</bdi>}</>;
};

const kinds = [
  ['اقتراح', 'اقتراحات'],
  ['شكوى', 'شكاوى'],
  ['سؤال', 'أسئلة'],
  ['رأي', 'آراء'],
] as const;

/** What visitors wrote to the owner, with the answers. */
export function OpinionsCard() {
  const { opinions } = useDesk().dashboard;
  const [chosen, setChosen] = useState<string>('all');
  const ofKind = (kind: string) => opinions.filter((opinion) => kind === 'all' || opinion.kind === kind);
  const options = [['all', 'الكل'] as const, ...kinds].map(
    ([kind, label]) => [kind as string, `${label} (${ofKind(kind).length})`] as const,
  );
  return (
    <OwnerListCard
      id="opinions"
      title="آراء وأسئلة واقتراحات وشكاوى"
      entries={ofKind(chosen)}
      empty={opinions.length === 0 ? 'مفيش رسايل لسه.' : undefined}
      keyOf={({ id }) => id}
      row={({ id, kind, text, page, created_at, answer }) => (
        <div class="ow-message">
          <p class="dz-small">
            <b>{kind}</b> — {timeOf(created_at)}
            <PageName route={page} />
          </p>
          <p class="ow-words">
            <UserText>{text}</UserText>
          </p>
          {answer && (
            <p class="ow-answer ow-words">
              <b>ردك: </b>
              <UserText>{answer}</UserText>
            </p>
          )}
          <OwnerAnswerForm id={id} answer={answer}>
            <ActButton name={answer ? 'delanswered' : 'delopinion'} fields={{ id }}>
              مسح
            </ActButton>
          </OwnerAnswerForm>
        </div>
      )}
    >
      {opinions.length > 0 && <ChoiceRow label="النوع" options={options} value={chosen} onChange={setChosen} />}
    </OwnerListCard>
  );
}

const Stars = ({ count }: { count: number }) => (
  <span class="ow-stars" role="img" aria-label={`${count} من 5`}>
    {[1, 2, 3, 4, 5].map((star) => (
      <Star key={star} aria-hidden="true" class={star <= count ? 'is-on' : undefined} />
    ))}
  </span>
);

export function RatingsCard() {
  return (
    <OwnerListCard
      id="ratings"
      title="التقييمات"
      entries={useDesk().dashboard.ratings}
      empty="مفيش تقييمات لسه."
      keyOf={({ id }) => id}
      row={({ id, stars, comment, created_at }) => (
        <>
          <span class="ow-words">
            <Stars count={stars} />
            {comment && (
              <>
                {' — '}
                <UserText>{comment}</UserText>
              </>
            )}{' '}
            <small>({dayOf(created_at)})</small>
          </span>
          <ActButton name="delrating" fields={{ id }}>
            مسح
          </ActButton>
        </>
      )}
    />
  );
}

export function ReportsCard() {
  return (
    <OwnerListCard
      id="reports"
      title="بلاغات الأخطاء"
      entries={useDesk().dashboard.reports}
      empty="مفيش بلاغات."
      keyOf={({ id }) => id}
      row={({ id, text, page, created_at }) => (
        <div class="ow-message">
          <p class="dz-small">
            {timeOf(created_at)}
            <PageName route={page} />
          </p>
          <p class="ow-words">
            <UserText>{text}</UserText>
          </p>
          <ActButton name="delreport" fields={{ id }}>
            مسح
          </ActButton>
        </div>
      )}
    />
  );
}
