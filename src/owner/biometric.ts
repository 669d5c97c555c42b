import { appName } from '../lib/appInfo';
import { biometricStorageKey } from '../services/lock/lockRecord';
import { runsInNativeShell, shellPlugin } from '../services/phone/shell';
import { isFields, parseJson, storageRemove, storageSet } from '../services/stores/storage';

/**
 * The owner's page opens with a fingerprint in place of the password. It is a door of this device alone: behind it stands
 * the token, and the site decides by that.
 */

/** The shell's prompt. It fails when the check fails or is refused. */
interface BiometricPlugin {
  isAvailable(): Promise<{ available: boolean }>;
  authenticate(prompt: { reason: string; cancel: string; title: string }): Promise<unknown>;
}

const loadBiometricPlugin = () => shellPlugin<BiometricPlugin>('KirotBiometric');

export const biometricWord = runsInNativeShell() ? 'بصمة الصباع' : 'بصمة الصباع أو التعرف على الوش';

export function hasBiometricUnlock(): boolean {
  try {
    return localStorage.getItem(biometricStorageKey) !== null;
  } catch {
    return false;
  }
}

export const removeBiometricUnlock = (): boolean => storageRemove(biometricStorageKey);

function storedUnlock(): { kind: 'native' } | { kind: 'webauthn'; id: string } | undefined {
  try {
    const stored = parseJson(localStorage.getItem(biometricStorageKey));
    if (!isFields(stored)) return undefined;
    if (stored.kind === 'native') return { kind: 'native' };
    return { kind: 'webauthn', id: typeof stored.id === 'string' ? stored.id : '' };
  } catch {
    return undefined;
  }
}

const randomBytes = (count: number) => crypto.getRandomValues(new Uint8Array(count));
const toBase64 = (bytes: ArrayBuffer) => btoa(String.fromCharCode(...new Uint8Array(bytes)));
const fromBase64 = (text: string) => Uint8Array.from(atob(text), (letter) => letter.charCodeAt(0));

async function promptInShell(reason: string): Promise<boolean> {
  const plugin = loadBiometricPlugin();
  if (!plugin?.authenticate) return false;
  await plugin.authenticate({ reason, cancel: 'إلغاء', title: 'بصمة لوحة المالك' });
  return true;
}

/** Any failure is a no. */
async function succeeds(check: () => Promise<boolean>): Promise<boolean> {
  try {
    return await check();
  } catch {
    return false;
  }
}

export const isBiometricAvailable = (): Promise<boolean> =>
  succeeds(async () => {
    if (runsInNativeShell()) return (await loadBiometricPlugin()?.isAvailable?.())?.available === true;
    if (!window.PublicKeyCredential || !navigator.credentials) return false;
    return PublicKeyCredential.isUserVerifyingPlatformAuthenticatorAvailable();
  });

async function register(): Promise<string> {
  const { hostname } = location;
  // A credential is bound to a name: a bare address has none.
  const isAddress = /^\d+\.\d+\.\d+\.\d+$/.test(hostname);
  const credential = await navigator.credentials.create({
    publicKey: {
      challenge: randomBytes(32),
      rp: { name: appName, ...(!isAddress && { id: hostname }) },
      user: { id: randomBytes(16), name: 'owner', displayName: 'صاحب التطبيق' },
      pubKeyCredParams: [
        { type: 'public-key', alg: -7 },
        { type: 'public-key', alg: -257 },
      ],
      authenticatorSelection: {
        authenticatorAttachment: 'platform',
        userVerification: 'required',
        residentKey: 'preferred',
      },
      timeout: 60_000,
      attestation: 'none',
    },
  });
  return credential ? toBase64((credential as PublicKeyCredential).rawId) : '';
}

export const enrolBiometricUnlock = (): Promise<boolean> =>
  succeeds(async () => {
    if (runsInNativeShell()) {
      const passed = await promptInShell('تفعيل فتح لوحة المالك بالبصمة');
      return passed && storageSet(biometricStorageKey, JSON.stringify({ kind: 'native' }));
    }
    const id = await register();
    return id !== '' && storageSet(biometricStorageKey, JSON.stringify({ kind: 'webauthn', id }));
  });

export const unlockWithBiometric = (): Promise<boolean> =>
  succeeds(async () => {
    const stored = storedUnlock();
    if (stored?.kind === 'native') return promptInShell('افتح لوحة المالك');
    if (!stored?.id) return false;
    const assertion = await navigator.credentials.get({
      publicKey: {
        challenge: randomBytes(32),
        allowCredentials: [{ type: 'public-key', id: fromBase64(stored.id) }],
        userVerification: 'required',
        timeout: 60_000,
      },
    });
    return assertion !== null;
  });
