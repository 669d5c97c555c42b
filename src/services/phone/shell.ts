/** The optional Android shell. Every caller has a path for ordinary browsers. */

interface ShellRuntime {
  isNativePlatform?: () => boolean;
  Plugins?: Record<string, unknown>;
}

/** Notifications, printing and sharing that the shell offers without a plug-in. */
export interface NativeBridge {
  schedule?: (id: number, atMs: number, title: string, body: string, repeat: '' | 'day') => void;
  cancel?: (id: number) => void;
  notifyPermission?: () => Promise<unknown> | unknown;
  permissionState?: () => Promise<string> | string;
  print?: () => void;
  share?: (title: string, text: string) => void;
}

declare global {
  interface Window {
    KirotShell?: ShellRuntime;
    KirotNative?: NativeBridge;
    KirotOpen?: { open?: (address: string) => void };
  }
}

/** Schemes under which the shell serves the app's own files. */
const shellPageSchemes = ['kirot-app:', 'file:'];

export function isNativePlatform(): boolean {
  try {
    return window.KirotShell?.isNativePlatform?.() === true;
  } catch {
    return false;
  }
}

export function runsInNativeShell(): boolean {
  return (
    typeof window.KirotOpen?.open === 'function' || isNativePlatform() || shellPageSchemes.includes(location.protocol)
  );
}

/** The shell's page drops downloads without a word, also where the shell is nothing but the bridge. */
export const dropsDownloads = (): boolean => runsInNativeShell() || window.KirotNative !== undefined;

/** That page prints only through the shell, and older ones cannot. */
export const canPrint = (): boolean => !window.KirotNative || typeof window.KirotNative.print === 'function';

/**
 * Calls back whenever somebody returns to the page, until the returned function is called. A question of the system hides
 * nothing, it only takes the focus; the shell tells of a return by an event of its own.
 */
export function onReturn(listener: () => void): () => void {
  document.addEventListener('visibilitychange', listener);
  addEventListener('focus', listener);
  addEventListener('resume', listener);
  return () => {
    document.removeEventListener('visibilitychange', listener);
    removeEventListener('focus', listener);
    removeEventListener('resume', listener);
  };
}

/** A plug-in of the shell by name, looked up at each call. */
export function shellPlugin<T extends object>(name: string): Partial<T> | undefined {
  try {
    const plugin = window.KirotShell?.Plugins?.[name];
    return plugin && typeof plugin === 'object' ? (plugin as Partial<T>) : undefined;
  } catch {
    return undefined;
  }
}
