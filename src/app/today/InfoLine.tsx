import type { ComponentChildren } from 'preact';
import { PageLink } from '../../kit/links';
import { arabicMonthNames, parseDateParts } from '../../lib/dateText';
import { pageExists } from '../../services/route';

interface InfoLineProps {
  label: string;
  /** All of the line leads there. */
  to?: string;
  /** Runs before the page opens. */
  onOpen?: () => void;
  children: ComponentChildren;
}

/** One fact of the day. */
export function InfoLine({ label, to, onOpen, children }: InfoLineProps) {
  const words = (
    <>
      <b>{label}</b> {children}
    </>
  );
  if (!to || !pageExists(to)) return <div class="dz-info">{words}</div>;
  return (
    <a class="dz-info dz-link" href={`#${to}`} onClick={onOpen}>
      <span class="dz-lt">{words}</span>
    </a>
  );
}

/** Says where to enter what would stand here. Without that page there is nothing to say. */
export function Invitation({ before, to, page }: { before: string; to: string; page: string }) {
  if (!pageExists(to)) return null;
  return (
    <p class="dz-info">
      {before} <PageLink to={to}>{page}</PageLink> عشان تظهر هنا.
    </p>
  );
}

/** «8 ديسمبر», which stays on one line, or '' for a day that nobody can read. */
export function dayText(date: string): string {
  const [, month, day] = parseDateParts(date);
  return day && `${day}\u00a0${arabicMonthNames[Number(month) - 1]}`;
}
