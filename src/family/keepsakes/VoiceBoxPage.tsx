import { useState } from 'preact/hooks';
import { RecordList } from '../../kit/log/RecordList';
import { MascotSays } from '../../kit/Mascot';
import { PageTitle } from '../../kit/PageTitle';
import { UserText } from '../../kit/UserText';
import type { ChildRecord } from '../../records/childRecord';
import { keepsakes } from '../../services/stores/mediaDb';
import { saveRefusedEvent } from '../../services/stores/store';
import { celebrate, KeepsakeChildPicker, KeepsakeDisclaimer } from '../celebration';
import { RecordedSound } from '../RecordedSound';
import { NotInBackup, RecordButton, RefusedRecording, SaveRecording } from '../recordings';
import { useIsOpen } from '../useIsOpen';
import { useRecorder } from '../useRecorder';
import { giveMemories, useMedia, type VoiceMemory } from './media';
import { Unclaimed } from './Unclaimed';
import { keepsakeChildName, useChosenChild } from './useChosenChild';
import { keepMemory, memoryTake, refusedMemories } from './voiceMemories';
import './keepsakes.css';

const notKept = 'الحفظ مش شغال على الجهاز ده.';

function VoiceBox({ child }: { child: ChildRecord }) {
  const [name, setName] = useState('');
  const [error, setError] = useState('');
  /** The recording that is not whole yet: the list waits for it. */
  const [current, setCurrent] = useState('');
  const recorder = useRecorder();
  const all = useMedia('voice');
  const memories = (all ?? []).filter(({ childId }) => childId === child.id);
  const isRecording = recorder.state === 'recording';

  const isOpen = useIsOpen();
  const tell = (kept: boolean) => {
    setError(kept ? '' : notKept);
    if (kept && isOpen()) celebrate('اتحفظت الذكرى');
  };

  const record = async () => {
    setError('');
    const take = memoryTake(child.id, name, (kept) => {
      // The next one may have begun, with a name of its own.
      setCurrent((id) => (id === take.id ? '' : id));
      setName((typed) => (typed === name ? '' : typed));
      tell(kept);
    });
    setCurrent(take.id);
    if (!(await recorder.start(take))) setError('الميكروفون مش متاح. اسمحي بإذن الميكروفون وجربي تاني.');
  };

  /** The list shows its change at once, and the device follows. */
  const update = (change: (fresh: VoiceMemory[]) => VoiceMemory[]) => {
    const after = change(memories);
    const gone = memories.filter((memory) => !after.includes(memory));
    if (gone.length > 0) keepsakes.remove('voice', ...gone.map(({ id }) => id)).catch(() => {});
    for (const memory of after)
      if (!memories.includes(memory)) void keepMemory(memory).then((kept) => kept || tell(false));
    return true;
  };

  const refused = Array.from(refusedMemories.values()).filter(({ childId }) => childId === child.id);
  const whole = memories
    .filter(({ id }) => id !== current && !refusedMemories.has(id))
    .sort((one, other) => Number.parseInt(other.id, 36) - Number.parseInt(one.id, 36));
  return (
    <>
      <section class="dz-sec">
        <label class="dz-field">
          <span>اسم الذكرى</span>
          <input
            maxLength={60}
            placeholder="مثلا: أول ضحكة، أول كلمة بابا"
            value={name}
            disabled={isRecording}
            onInput={(event) => setName(event.currentTarget.value)}
          />
        </label>
        <div class="dz-actions">
          <RecordButton recorder={recorder} onStart={record} />
        </div>
        <p class="dz-status is-busy is-error" role="status">
          {isRecording && (
            <span>بسجّل دلوقتي... قولي يا {child.name ? <UserText>{child.name}</UserText> : 'حبيبي'}!</span>
          )}
        </p>
        {error && (
          <p class="dz-status is-error" role="alert">
            {error}
          </p>
        )}
      </section>
      {refused.map((memory) => (
        <RefusedRecording key={memory.id} recording={memory} onTry={() => keepMemory(memory).then(tell)} />
      ))}
      <section class="dz-sec">
        <RecordList
          entries={whole}
          update={update}
          row={({ at, name }) => ({ at, name })}
          remove="امسحي"
          empty={all && 'لسه مفيش تسجيلات. أول ضحكة هتبقى أغلى تسجيل.'}
          actions={(memory) => <SaveRecording recording={memory} class="dz-do" />}
          below={(memory) => <RecordedSound key={memory.blob.size} recording={memory.blob} label={memory.name} />}
        />
      </section>
      <Unclaimed
        child={child}
        name="تسجيلات"
        kept={all ?? []}
        show={(found) =>
          found.map(({ id, name, blob }) => (
            <div key={id}>
              <UserText>{name}</UserText>
              <RecordedSound recording={blob} label={name} />
            </div>
          ))
        }
        onClaim={(found) => giveMemories(found, child.id).catch(() => dispatchEvent(new Event(saveRefusedEvent)))}
      />
    </>
  );
}

export function VoiceBoxPage() {
  const [child, picker] = useChosenChild();
  return (
    <>
      <PageTitle>علبة الذكريات الصوتية</PageTitle>
      {child && (
        <MascotSays
          say={
            <>
              ضحكة <UserText>{keepsakeChildName(child.name)}</UserText> من أحلى الأصوات في الدنيا. سجّليها هنا، وهتفضل
              على جهازك ليكم بس.
            </>
          }
        />
      )}
      <p class="dz-wp">سجّلي ضحكة طفلك أو أول كلمة. التسجيلات على جهازك بس، مابتتبعتش لأي سيرفر.</p>
      <KeepsakeChildPicker {...picker} />
      {child && <VoiceBox key={child.id} child={child} />}
      <NotInBackup />
      <KeepsakeDisclaimer />
    </>
  );
}
