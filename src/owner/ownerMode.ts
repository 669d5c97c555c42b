import { isFields, parseJson, session, storageGet, storageRemove, storageSet } from '../services/stores/storage';
import { postOwnerApi } from './ownerApi';
import { notifyOwnerChange, ownerFlagKey, ownerTokenKey } from './ownerDevice';

/** The inline editor is open in this tab. */
const editorKey = 'kirot_cred';

const ownerToken = () => storageGet(ownerTokenKey);
export const isOwnerMode = (): boolean => ownerToken() !== '' && storageGet(ownerFlagKey) === '1';

export type LoginResult = 'ok' | 'locked' | 'bad' | 'err' | 'full';

/** 'err': no readable answer. 'full': the device did not keep the token. */
export async function ownerLoginCheck(password: string): Promise<LoginResult> {
  const { status, data } = await postOwnerApi({ password, remember: true, action: 'check' });
  if (status === 0) return 'err';
  if (!isFields(data) || data.ok !== true) return status === 429 ? 'locked' : 'bad';
  const { token } = data;
  const isKept =
    (typeof token !== 'string' || !token || storageSet(ownerTokenKey, token)) && storageSet(ownerFlagKey, '1');
  if (!isKept) {
    // Half a sign-in would open the page to the next person.
    exitOwnerMode();
    return 'full';
  }
  notifyOwnerChange();
  return 'ok';
}

/** The next visit asks for the password again, in every tab. */
export function exitOwnerMode(): void {
  storageRemove(ownerFlagKey);
  storageRemove(ownerTokenKey);
  session.remove(editorKey);
  notifyOwnerChange();
}

/** Once at every start. Only a plain no of the site ends owner mode: without a network it stays. */
export async function checkOwnerToken(): Promise<void> {
  if (!isOwnerMode()) return;
  const token = ownerToken();
  const { data } = await postOwnerApi({ token, action: 'check' });
  if (isFields(data) && data.ok === false && token === ownerToken()) exitOwnerMode();
}

/** From the next start on, texts of the app can be changed in place in this tab. */
export const openInlineEditor = (): boolean => session.set(editorKey, JSON.stringify({ token: ownerToken() }));
export const closeInlineEditor = (): void => session.remove(editorKey);

/** Whether the inline editor is open here. After an exit in any tab it is not: ask again before each save. */
export function isInlineEditorOpen(): boolean {
  const credential = parseJson(session.get(editorKey));
  return isFields(credential) && credential.token !== '' && credential.token === ownerToken();
}
