import { isNativePlatform, shellPlugin } from '../../services/phone/shell';

/** What the phone's system says about the call to prayer. */
export interface AthanStatus {
  exactAlarm: boolean;
  batteryExempt: boolean;
  channelExists: boolean;
  channelImportance: number;
  channelOn: boolean;
  notifications: boolean;
  /** The app may plan again after the phone has restarted. */
  bootPermission: boolean;
  manufacturer: string;
  model: string;
  sdk: number | string;
}

interface AthanDiag {
  status(): Promise<AthanStatus>;
  /** Puts a real alarm into the system's clock, beside the app's own timers. */
  testIn(request: { seconds: number }): Promise<{ at: number; exact: boolean }>;
  openBattery(): Promise<unknown>;
}

/** Only the shell has it: a browser knows nothing of all this. */
export const athanDiagPlugin = (): Partial<AthanDiag> | undefined =>
  isNativePlatform() ? shellPlugin<AthanDiag>('AthanDiag') : undefined;
