/**
 * What stands over a page goes first, as browsers do it. A page in the shell hears of the phone's Back button only by the
 * way back in its history, and would leave with the paper or the call that was open on it.
 */
export function backClosesDialogs(): void {
  window.navigation?.addEventListener('navigate', (event) => {
    const dialog = [...document.querySelectorAll('dialog')].findLast(({ open }) => open);
    if (!dialog || event.navigationType !== 'traverse' || !event.cancelable) return;
    event.preventDefault();
    // As Escape does: some ask first, or stay.
    if (dialog.dispatchEvent(new Event('cancel', { cancelable: true }))) dialog.close();
  });
}
