import { useEffect } from 'preact/hooks';
import { SectionCard, SourceLine } from '../../kit/blocks';
import type { Guide } from '../../kit/guide/blocks';
import { GuidePage } from '../../kit/guide/GuidePage';
import { TickList } from '../../kit/log/TickList';
import { useStore } from '../../services/stores/store';
import { elderMedsQuestionGroups, questionKey } from './elderMedsQuestions';
import { elderMedsTicks, tickCount } from './elderMedsTicks';

function Questions() {
  const [ticks, update] = useStore(elderMedsTicks);
  // From the first visit on the device holds a list that can be read.
  useEffect(() => {
    update((fresh) => fresh);
  }, [update]);
  return (
    <SectionCard title={`قايمة أسئلة لمراجعة الأدوية (علّمت ${tickCount(ticks)})`}>
      <SourceLine>
        الأسئلة دي من دليل «تحضير مراجعة الأدوية» من NHS اسكتلندا. علّمي اللي عايزة تسألي عنه واحفظي الصفحة. العلامات
        بتتحفظ على جهازك بس.
      </SourceLine>
      {elderMedsQuestionGroups.map(({ h, q }) => {
        const questions: readonly string[] = q;
        const keyOf = (question: string) => questionKey(h, questions.indexOf(question));
        return (
          <TickList
            key={h}
            title={h}
            count={false}
            items={questions}
            ticked={questions.filter((question) => ticks[keyOf(question)] === true)}
            onTick={(question) => update((fresh) => ({ ...fresh, [keyOf(question)]: fresh[keyOf(question)] !== true }))}
          />
        );
      })}
    </SectionCard>
  );
}

const tools = { questions: Questions };

export const ElderMedsQuestionsPage = ({ data }: { data: Guide }) => <GuidePage data={data} tools={tools} />;
