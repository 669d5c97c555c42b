import { defineStore } from '../../../services/stores/store';
import { fieldsOf, textOf } from '../../../services/stores/storedJson';

export const narrators = ['بابا', 'ماما', 'جدة', 'جدو'] as const;

/** In minutes; 0 lets a story play to its end. */
export const sleepTimers = [0, 15, 30, 45] as const;

export interface VoiceStoriesSettings {
  /** Who reads. */
  who: string;
  /** One of `sleepTimers`. */
  timer: number;
}

export const voiceStories = defineStore<VoiceStoriesSettings>({
  key: 'kirot-voicestories-v1',
  read(json) {
    const { who, timer } = fieldsOf(json);
    return { who: textOf(who, narrators[0]), timer: sleepTimers.find((minutes) => minutes === timer) ?? 0 };
  },
});
