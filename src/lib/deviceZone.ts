/** The time zone that the device is set to, 'Africa/Cairo', or '' where the browser knows none. */
export function deviceZone(): string {
  try {
    return new Intl.DateTimeFormat().resolvedOptions().timeZone ?? '';
  } catch {
    // Emergency pages open in browsers that lack it.
    return '';
  }
}
