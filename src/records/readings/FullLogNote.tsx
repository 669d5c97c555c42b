import { useState } from 'preact/hooks';
import { Callout } from '../../kit/blocks';
import { shareOutcomes, useHandOver } from '../../kit/log/useHandOver';
import { localDateKey } from '../../lib/dates';
import { handOverFile } from '../../services/phone/files';
import { isLogFilling, readingsTable } from './fullReadings';
import { mostReadings, readings, readingsTakenOut } from './readings';

/** The log holds so many readings. Before the oldest ones go, they can be taken out as a file. */
export function FullLogNote() {
  // It stays until the page is left: its last words say what came of the file.
  const [isFilling] = useState(() => isLogFilling(readings.load(), readingsTakenOut.load()));
  const { press, said, working } = useHandOver('قراءات الضغط والسكر والوزن');
  if (!isFilling) return null;
  const takeOut = press(async () => {
    const takenAt = Date.now();
    // The mark at its beginning tells table programs that the letters are Arabic.
    const text = `\ufeff${readingsTable(readings.load())}`;
    const file = new File([text], `kirot-readings-${localDateKey()}.csv`, { type: 'text/csv' });
    const outcome = await handOverFile(file, file.name);
    if (outcome === 'saved' || outcome === 'shared') readingsTakenOut.save(takenAt);
    return outcome === 'saved' ? 'بدأ تنزيل الملف.' : shareOutcomes[outcome];
  });
  return (
    <Callout title="السجل قرب يتملي">
      <p>
        السجل بياخد {mostReadings} قراية، وفيه دلوقتي {readings.load().length}. لما يتملي، كل قراية جديدة هتمسح أقدم
        واحدة. احفظي القرايات في ملف عشان القديم يفضل معاكي.
      </p>
      <div class="dz-actions">
        <button type="button" class="dz-btn is-quiet" disabled={working} onClick={takeOut}>
          احفظي القرايات في ملف
        </button>
      </div>
      {said}
    </Callout>
  );
}
