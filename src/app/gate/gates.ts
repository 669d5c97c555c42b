/** The three screens that can stand in front of the app, outermost first, and the routes that each lets through. */
const gates = {
  lock: ['/emergency-numbers', '/first-aid'],
  registration: [
    '/owner',
    '/download',
    '/get',
    '/emergency',
    '/emergency-numbers',
    '/first-aid',
    '/panic',
    '/seizure',
    '/call-circle',
    '/privacy',
  ],
  gender: ['/emergency', '/emergency-numbers', '/first-aid', '/owner', '/get', '/download', '/privacy'],
} as const;

export type GateName = keyof typeof gates;

/** Whether the page of this route is shown while the gate is closed. A locked app shows nothing below its two pages. */
export function passesGate(gate: GateName, path: string): boolean {
  return gates[gate].some((route) => path === route || (gate !== 'lock' && path.startsWith(`${route}/`)));
}
