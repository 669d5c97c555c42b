import { Callout, SectionCard, SourceLine } from '../../kit/blocks';
import { deviceOnlyDataNote } from '../../kit/deviceOnly';
import { GuidePageFrame, GuideSourcesLine } from '../../kit/guide/GuideFrame';
import { PageChips } from '../../kit/links';
import { AddLine } from '../../kit/log/AddLine';
import { toggled } from '../../kit/log/TickList';
import { UserText } from '../../kit/UserText';
import { useStore } from '../../services/stores/store';
import { useEveryMinute } from '../../services/useEveryMinute';
import { updateTodayHabits, useDailyRecord } from './dailyRecord';
import { eveningFixedItems, mostOwnItems, ownEveningItems } from './eveningItems';
import { HabitCheckMark } from './WeekStrip';

function OwnItems() {
  const [own, update] = useStore(ownEveningItems);
  const add = (t: string) => update((fresh) => [...fresh, { id: `m${Date.now()}`, t }].slice(0, mostOwnItems));
  return (
    <>
      {own.length < mostOwnItems && (
        <AddLine name="evening" label="ضيفي حاجة" placeholder="ضيفي حاجة بتاعتك" maxLength={60} onAdd={add} />
      )}
      {own.length > 0 && (
        <button type="button" class="dz-btn is-quiet" onClick={() => update((fresh) => fresh.slice(0, -1))}>
          شيلي آخر حاجة ضفتيها
        </button>
      )}
    </>
  );
}

/** A few quiet things before sleep, ticked anew every evening. */
export function EveningRoutinePage() {
  useEveryMinute();
  const [, { ev: done = [] }] = useDailyRecord();
  const [own] = useStore(ownEveningItems);
  const items = [...eveningFixedItems, ...own];
  return (
    <GuidePageFrame title="روتين المساء" intro="قايمة صغيرة قبل النوم. علّمي على اللي عملتيه، وضيفي حاجات بتاعتك.">
      <SectionCard title={`النهاردة: ${done.length} من ${items.length}`}>
        <div class="dz-habits">
          {items.map(({ id, t }, at) => (
            <button
              key={id}
              type="button"
              aria-pressed={done.includes(id)}
              onClick={() => updateTodayHabits((day) => ({ ...day, ev: toggled(day.ev ?? [], id) }))}
            >
              <HabitCheckMark on={done.includes(id)} />
              {at < eveningFixedItems.length ? <span>{t}</span> : <UserText>{t}</UserText>}
            </button>
          ))}
        </div>
        <OwnItems />
      </SectionCard>
      <Callout tone="note" title="القايمة دي بتفيد قد إيه؟">
        مراجعة علمية لعادات النوم لقت إن تأثيرها كعلاج محدود، وإنها ممكن تبقى خطوة أولى سهلة للناس العادية. يعني القايمة
        دي عادات منظمة، مش علاج للأرق. لو النوم تاعبك من فترة طويلة، روحي للدكتور.
      </Callout>
      <PageChips
        pages={[
          ['/sleep-plan', 'خطة النوم'],
          ['/sleep', 'سجل النوم'],
          ['/adhkar-sabah', 'أذكار الصباح'],
          ['/adhkar-masa', 'أذكار المساء'],
          ['/wird', 'وِرد القرآن'],
          ['/gratitude', 'دفتر الحمد'],
        ]}
      />
      <SourceLine>{deviceOnlyDataNote}</SourceLine>
      <GuideSourcesLine
        items={[['https://pmc.ncbi.nlm.nih.gov/articles/PMC4400203/', 'مراجعة نظافة النوم (PMC4400203)']]}
      />
    </GuidePageFrame>
  );
}
