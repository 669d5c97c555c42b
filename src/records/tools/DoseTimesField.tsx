import { TimeField } from '../../kit/log/fields';
import type { OwnField } from '../../kit/log/fieldTable';
import { mostDoseTimes } from '../medicines/medicineTimes';

const isClock = (text: string) => /^\d\d:\d\d$/.test(text);

/** '08:00,20:00', chosen one by one: a typed 9 could be the morning or the evening. */
export const DoseTimesField: OwnField = ({ label, value, onChange, invalid }) => {
  const times = value.split(',').filter(isClock);
  const change = (at: number, time: string) =>
    onChange(
      [...times.slice(0, at), time, ...times.slice(at + 1)]
        .filter((one, place, all) => one && all.indexOf(one) === place)
        .join(','),
    );
  return (
    // biome-ignore lint/a11y/useSemanticElements: a fieldset cannot be laid out as a row everywhere
    <div class="dz-field" role="group" aria-label={label}>
      <span>{label}</span>
      <div class="dz-times">
        {[...times, ''].slice(0, mostDoseTimes).map((time, at) => (
          <TimeField
            key={at}
            label={`وقت ${at + 1}`}
            step={30}
            value={time}
            invalid={invalid}
            onChange={(next) => change(at, next)}
          />
        ))}
      </div>
    </div>
  );
};
