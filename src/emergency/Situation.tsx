import { Fragment } from 'preact';
import { useContext } from 'preact/hooks';
import { BulletList, SectionCard, SourceLine, SubHeading } from '../kit/blocks';
import { UrgentText } from '../kit/guide/GuideText';
import { LinkRow, OutboundLink } from '../kit/links';
import { ClosedGate } from './closedGate';
import type { EmergencySituation } from './data/emergencySituations.built';
import { firstAidLessons, type LessonId } from './data/lessons';
import { LessonSteps } from './LessonSteps';
import { StepList } from './StepList';

/** The steps of a lesson, without its drawing. */
export function LessonInShort({ id }: { id: LessonId }) {
  const gate = useContext(ClosedGate);
  const lesson = firstAidLessons.find((one) => one.id === id);
  if (!lesson) return null;
  return (
    <>
      <LessonSteps {...lesson} />
      <UrgentText>{lesson.call}</UrgentText>
      {!gate && <LinkRow to={`/c/${id}`} name="الدرس كله بالرسم" />}
    </>
  );
}

function FoldedLesson({ id }: { id: LessonId }) {
  return (
    <details id={`lesson-${id}`}>
      <summary>{firstAidLessons.find((one) => one.id === id)?.name}</summary>
      <LessonInShort id={id} />
    </details>
  );
}

export function Situation({ id, name, signs, act, next = [], source, label, lessons = [], more }: EmergencySituation) {
  const gate = useContext(ClosedGate);
  return (
    <SectionCard label="طوارئ" heading={name}>
      <SubHeading>العلامات</SubHeading>
      <BulletList items={signs} />
      {/* Whoever comes here by a link knows the signs, and sees what to do. */}
      <div id={id}>
        <p class="dz-over">{name}</p>
        <SubHeading>اعمل إيه</SubHeading>
        <StepList items={act} numbered={act.length > 1} />
      </div>
      {next.map(({ heading, items }) => (
        <Fragment key={heading}>
          <SubHeading>{heading}</SubHeading>
          <StepList items={items} />
        </Fragment>
      ))}
      {lessons.map((lesson) => (
        <FoldedLesson key={lesson} id={lesson} />
      ))}
      {more && (!gate || more[0].startsWith('/first-aid')) && <LinkRow to={more[0]} name={more[1]} />}
      <SourceLine>
        <OutboundLink href={source}>{label}</OutboundLink>
      </SourceLine>
    </SectionCard>
  );
}
