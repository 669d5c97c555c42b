import { isIntimatePage, lastOpenToAll } from '../kit/pageName';
import { navigate, useRoutePath } from '../services/route';
import { forget, forgetTyped } from './scrollMemory';

/** `d`: the path data of a 24-unit line icon. */
export const bottomNavItems = [
  {
    to: '/',
    label: 'اليوم',
    d: 'M16 12a4 4 0 1 1-8 0 4 4 0 0 1 8 0ZM12 2v2M12 20v2M4.93 4.93l1.41 1.41M17.66 17.66l1.41 1.41M2 12h2M20 12h2M6.34 17.66l-1.41 1.41M19.07 4.93l-1.41 1.41',
  },
  {
    to: '/home',
    label: 'الدليل',
    d: 'M12 5v16M20 18a2 2 0 0 0 2-2V5a2 2 0 0 0-2-2h-4a4 4 0 0 0-4 2 4 4 0 0 0-4-2H4a2 2 0 0 0-2 2v11a2 2 0 0 0 2 2h4a5 5 0 0 1 4 3 5 5 0 0 1 4-3Z',
  },
  { to: '/search', label: 'بحث', d: 'm21 21-4.34-4.34M19 11a8 8 0 1 1-16 0 8 8 0 0 1 16 0Z' },
  {
    to: '/emergency',
    label: 'طوارئ',
    d: 'M7 18v-6a5 5 0 1 1 10 0v6M5 21a1 1 0 0 0 1 1h12a1 1 0 0 0 1-1v-1a2 2 0 0 0-2-2H7a2 2 0 0 0-2 2ZM21 12h1M18.5 4.5 18 5M2 12h1M12 2v1M4.93 4.93l.7.7M12 12v6',
  },
] as const;

/** Who takes over the phone on the start page and presses Back does not see what was read there before. */
async function leaveIntimatePages(): Promise<void> {
  const before = lastOpenToAll();
  // At least the last one goes.
  if (!before?.sameDocument) return navigate('/', { replace: true });
  await navigation.traverseTo(before.key).finished;
  // Also from the start page itself: the pages ahead of it go.
  navigation.navigate('#/', { history: 'push' });
}

function leaveFor(to: string, event: Event): void {
  forgetTyped();
  // Another emergency may have other steps than those that somebody read before.
  if (to === '/emergency') forget(to);
  if (to !== '/' || !isIntimatePage()) return;
  event.preventDefault();
  void leaveIntimatePages();
}

export function BottomNav() {
  const path = useRoutePath();
  const isCurrent = (to: string) => (to === '/' ? path === '/' : `${path}/`.startsWith(`${to}/`));
  return (
    <nav class="dz-bnav" aria-label="تنقل سريع">
      {bottomNavItems.map(({ to, label, d }) => (
        <a
          key={to}
          href={`#${to}`}
          class={isCurrent(to) ? 'on' : undefined}
          aria-current={isCurrent(to) ? 'page' : undefined}
          onClick={to === path ? undefined : (event) => leaveFor(to, event)}
        >
          <svg
            viewBox="0 0 24 24"
            fill="none"
            stroke="currentColor"
            stroke-width="2"
            stroke-linecap="round"
            stroke-linejoin="round"
            aria-hidden="true"
          >
            <path d={d} />
          </svg>
          {label}
        </a>
      ))}
    </nav>
  );
}
