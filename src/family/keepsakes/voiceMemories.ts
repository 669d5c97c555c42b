import { localDateKey } from '../../lib/dates';
import { keepsakes } from '../../services/stores/mediaDb';
import { saveRefusedEvent } from '../../services/stores/store';
import type { Take } from '../useRecorder';
import type { VoiceMemory } from './media';

/** Recordings that the device refused. They wait for another try until the app is closed. */
export const refusedMemories = new Map<string, VoiceMemory>();

/** False when the device has no room: the memory then waits among the refused ones. */
export async function keepMemory(memory: VoiceMemory): Promise<boolean> {
  try {
    await keepsakes.put('voice', memory, memory.id);
    refusedMemories.delete(memory.id);
    return true;
  } catch {
    refusedMemories.set(memory.id, memory);
    dispatchEvent(new Event(saveRefusedEvent));
    return false;
  }
}

/**
 * A recording that is stored under one id from its first seconds on: a tab that closes in the middle costs the last few.
 * `onKept` learns whether the whole was kept.
 */
export function memoryTake(childId: string, name: string, onKept: (kept: boolean) => void): Take & { id: string } {
  const id = Date.now().toString(36);
  const memory = { id, childId, name: name.trim() || 'ذكرى صوتية', at: localDateKey() };
  let writing: Promise<void> | undefined;
  return {
    id,
    onPart(blob) {
      // A slow phone skips a part: the next one holds it as well.
      writing ??= keepsakes
        .put('voice', { ...memory, blob }, id)
        .catch(() => {})
        .finally(() => {
          writing = undefined;
        });
    },
    async onEnd(blob) {
      await writing;
      onKept(await keepMemory({ ...memory, blob }));
    },
  };
}
