import { isNativePlatform, shellPlugin } from './shell';

/** Two sources of speech recognition, looked up whenever they are needed. Neither records anything. */

export interface NativeSpeechPlugin {
  requestPermissions(): Promise<{ speechRecognition?: string; permission?: string }>;
  start(options: {
    language: string;
    maxResults: number;
    partialResults: boolean;
    prompt: string;
    popup: boolean;
  }): Promise<{ matches?: string[] }>;
  stop(): Promise<void>;
}

export interface SpeechRecogniser {
  lang: string;
  interimResults: boolean;
  continuous: boolean;
  maxAlternatives: number;
  onstart: (() => void) | null;
  onresult: ((event: { results?: ArrayLike<ArrayLike<{ transcript?: string }>> }) => void) | null;
  onerror: ((event: { error?: string }) => void) | null;
  onend: (() => void) | null;
  start(): void;
  stop(): void;
}

export function nativeSpeechPlugin(): Partial<NativeSpeechPlugin> | undefined {
  return isNativePlatform() ? shellPlugin<NativeSpeechPlugin>('SpeechRecognition') : undefined;
}

export function speechRecognitionClass(): (new () => SpeechRecogniser) | undefined {
  if (typeof window === 'undefined') return undefined;
  const names = window as unknown as Record<string, (new () => SpeechRecogniser) | undefined>;
  return names.SpeechRecognition ?? names.webkitSpeechRecognition;
}

export const voicePrivacyNote =
  'الصوت بيتحول لنص عن طريق خدمة التعرف على الكلام في متصفحك أو جهازك؛ إحنا مش بنسجل الصوت ولا بنحفظه.';
