import { useEffect, useRef, useState } from 'preact/hooks';
import { Callout } from '../../kit/blocks';
import { ChoiceRow } from '../../kit/fields';
import type { Guide } from '../../kit/guide/blocks';
import { GuidePage } from '../../kit/guide/GuidePage';
import { UrgentText } from '../../kit/guide/GuideText';
import { bringIntoSight } from '../../kit/intoSight';
import { EntryForm } from '../../kit/log/EntryForm';
import type { FieldProps } from '../../kit/log/fields';
import { RecordList } from '../../kit/log/RecordList';
import { UserText } from '../../kit/UserText';
import { useFocusBehind } from '../../kit/useFocusBehind';
import { useChildRecords } from '../../records/children';
import { useStore } from '../../services/stores/store';
import { type FeverReading, feverLog, notedAt, refusedTemperature, temperatureOf, withReading } from './feverLog';
import bands from './feverReading.built';

/** What is typed stays as it is; only what is noted becomes a number. */
const TemperatureField = ({ label, value, onChange, invalid }: FieldProps) => (
  <label class="dz-num">
    <span>{label}</span>
    <input
      inputMode="decimal"
      autocomplete="off"
      placeholder="مثلا ٣٨٫٢"
      value={value}
      aria-invalid={invalid}
      onInput={(event) => onChange(event.currentTarget.value)}
    />
  </label>
);

const fields = { typed: { kind: TemperatureField, label: 'الحرارة' } };

/** Two equal readings of one minute are two entries all the same. */
const withIds = (log: readonly FeverReading[]) =>
  log.map((reading, at) => {
    const older = log.slice(at + 1).filter(({ t, v }) => t === reading.t && v === reading.v);
    return { ...reading, id: `${reading.t} ${reading.v} ${older.length}` };
  });

/** Above the log nobody would look again: what cannot wait is said beside the number that was just noted. */
function FeverAdvice({ degrees, at }: { degrees: string; at: number }) {
  const box = useRef<HTMLDivElement>(null);
  const advice = degrees && bands.find(({ below }) => Number(degrees) < below)?.advice;
  useEffect(() => {
    if (at && advice) bringIntoSight(box.current);
  }, [at, advice]);
  return (
    <div role="status" aria-atomic="true" ref={box}>
      {advice && (
        // The same advice to a second reading is spoken again.
        <Callout key={at} tone="warning" title={`${degrees}°`}>
          <UrgentText>{advice}</UrgentText>
        </Callout>
      )}
    </div>
  );
}

/** One night, several hot children: the log tells them apart. Asked of the reading that was just noted. */
function WhoseReading({ onChoose }: { onChoose: (name: string) => void }) {
  const [{ children }] = useChildRecords();
  const names = Array.from(new Set(children.map(({ name }) => name.trim()).filter(Boolean)));
  if (names.length < 2) return null;
  return (
    <div class="dz-field">
      <span>حرارة مين؟</span>
      <ChoiceRow
        label="حرارة مين؟"
        options={names.map((name) => [name, <UserText key={name}>{name}</UserText>])}
        value=""
        onChange={onChoose}
      />
    </div>
  );
}

function FeverLog() {
  const [log, update] = useStore(feverLog);
  const [noted, setNoted] = useState({ degrees: '', at: 0 });
  useFocusBehind(log[0]?.who);
  return (
    <>
      <EntryForm
        strip
        fields={fields}
        check={({ typed }) => temperatureOf(typed) === null && ['typed', refusedTemperature(typed)]}
        saved={() => `اتسجلت: ${feverLog.load()[0]?.v}°`}
        onSave={({ typed }) => {
          const degrees = temperatureOf(typed) ?? '';
          // A full phone keeps no reading, and the child is as hot.
          setNoted({ degrees, at: Date.now() });
          return update((fresh) => withReading(fresh, degrees));
        }}
      />
      {noted.at > 0 && log[0]?.v === noted.degrees && !log[0].who && (
        <WhoseReading
          onChoose={(who) => update(([newest, ...older]) => (newest ? [{ ...newest, who }, ...older] : []))}
        />
      )}
      <FeverAdvice {...noted} />
      <RecordList
        entries={withIds(log)}
        update={(change) => update((fresh) => change(withIds(fresh)).map(({ id, ...reading }) => reading))}
        row={(reading) => ({ name: reading.who, value: <>{reading.v}°</>, note: <>{notedAt(reading)}</> })}
      />
    </>
  );
}

const tools = { log: FeverLog };

export const ChildFeverPage = ({ data }: { data: Guide }) => <GuidePage data={data} tools={tools} />;
