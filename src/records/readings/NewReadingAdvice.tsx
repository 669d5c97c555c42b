import { useEffect, useRef } from 'preact/hooks';
import { Callout } from '../../kit/blocks';
import { UrgentText } from '../../kit/guide/GuideText';
import { bringIntoSight } from '../../kit/intoSight';
import { pregnancyAtHome } from './pregnancyAtHome';
import { answerTo } from './readingAnswer';
import { inFull, type Reading, readingKindInfo } from './readings';
import { readingValueText } from './readingTexts';

const dayMs = 86_400_000;

interface NewReadingAdviceProps extends Pick<ReadingAdviceProps, 'pregnancy'> {
  reading: Reading | undefined;
  among: readonly Reading[];
}

/** What the guide says to a reading of today, in the tone that the number deserves. */
export function NewReadingAdvice({ reading, among, pregnancy }: NewReadingAdviceProps) {
  const box = useRef<HTMLDivElement>(null);
  const known = useRef(new Set(among.map(({ id }) => id)));
  // Below the form nobody would see it: a reading that was just saved brings it into sight. One that is the newest because
  // another was deleted does not: the way back stands in the list.
  useEffect(() => {
    if (!reading || known.current.has(reading.id)) return;
    known.current.add(reading.id);
    bringIntoSight(box.current);
  }, [reading]);
  const isNew = reading && Math.abs(Date.now() - reading.at) <= dayMs;
  return (
    // It stands there before it speaks, and the same advice to a second reading is spoken again.
    <div role="status" aria-atomic="true" ref={box}>
      {isNew && <ReadingAdvice key={reading.id} reading={reading} among={among} pregnancy={pregnancy} everyday />}
    </div>
  );
}

interface ReadingAdviceProps {
  reading: Reading;
  among?: readonly Reading[] | undefined;
  /** False: the reading is of somebody who is not pregnant. */
  pregnancy?: boolean | undefined;
  /** Also says that a number is an everyday one. */
  everyday?: boolean;
}

/** The advice alone. */
export function ReadingAdvice({ reading, among, pregnancy = true, everyday }: ReadingAdviceProps) {
  const answer = answerTo(reading, pregnancy ? (pregnancyAtHome() ? 'known' : 'unknown') : 'none', among);
  if (!answer || (answer.tone === 'info' && !everyday)) return null;
  return (
    <Callout
      tone={answer.tone}
      title={
        <>
          {readingKindInfo[reading.k].n} <bdi>{readingValueText(inFull(reading))}</bdi>
        </>
      }
    >
      <UrgentText>{answer.text}</UrgentText>
    </Callout>
  );
}
