import { navigate } from '../services/route';

/** Seven taps on the product's name, or a long press, open the owner's page. */

const longPressMs = 2500;
const reach = 6;

let taps = 0;
let lastTapAt = 0;

const goToOwnerRoute = () => navigate('/owner');

function isOnLogo(x: number, y: number, target: EventTarget | null): boolean {
  const logo = document.querySelector('.dz-logo');
  if (!logo) return false;
  if (target === logo) return true;
  const box = logo.getBoundingClientRect();
  return x >= box.left - reach && x <= box.right + reach && y >= box.top - reach && y <= box.bottom + reach;
}

function countLogoTap(): void {
  const sinceLast = Date.now() - lastTapAt;
  // One tap arrives as pointer up, touch end and click.
  if (sinceLast < 120) return;
  taps = sinceLast < 3000 ? taps + 1 : 1;
  lastTapAt = Date.now();
  if (taps < 7) return;
  taps = 0;
  goToOwnerRoute();
}

export function installOwnerGestures(): void {
  let press: ReturnType<typeof setTimeout> | undefined;
  let pressedAt = { x: 0, y: 0 };
  const endPress = () => {
    clearTimeout(press);
    press = undefined;
  };
  const tap = (x: number, y: number, target: EventTarget | null) => {
    endPress();
    if (isOnLogo(x, y, target)) countLogoTap();
  };
  const listen = <Name extends keyof DocumentEventMap>(name: Name, handle: (event: DocumentEventMap[Name]) => void) =>
    document.addEventListener(name, handle, { capture: true, passive: true });

  listen('pointerup', (event) => tap(event.clientX, event.clientY, event.target));
  listen('click', (event) => tap(event.clientX, event.clientY, event.target));
  listen('touchend', ({ changedTouches: [touch], target }) => touch && tap(touch.clientX, touch.clientY, target));
  listen('pointerdown', (event) => {
    endPress();
    pressedAt = { x: event.clientX, y: event.clientY };
    if (isOnLogo(event.clientX, event.clientY, event.target)) press = setTimeout(goToOwnerRoute, longPressMs);
  });
  listen('pointermove', (event) => {
    if (press && Math.hypot(event.clientX - pressedAt.x, event.clientY - pressedAt.y) > 12) endPress();
  });
  listen('pointercancel', endPress);
}
