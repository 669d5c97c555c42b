import type { ComponentChildren } from 'preact';

/** The round badge that opens a page. `d` is drawn in violet lines on a field of 64 by 64. */
export const pageIconFrame = ({ d, label }: { d: ComponentChildren; label: string }) => (
  <svg
    viewBox="0 0 64 64"
    width="64"
    height="64"
    role="img"
    aria-label={label}
    style={{ display: 'block', margin: '8px auto' }}
  >
    <circle cx="32" cy="32" r="30" fill="#efe9fb" />
    <g fill="none" stroke="#6b4fb8" stroke-width="3" stroke-linecap="round" stroke-linejoin="round">
      {d}
    </g>
  </svg>
);

export const herbsIconArt = pageIconFrame({
  label: 'أيقونة الأعشاب',
  d: (
    <>
      <path d="M32 50V26" />
      <path d="M32 36C20 36 14 28 14 20C24 20 32 26 32 36Z" />
      <path d="M32 30C42 30 50 24 50 14C40 14 32 20 32 30Z" />
    </>
  ),
});

export const calculatorIconArt = pageIconFrame({
  label: 'أيقونة الحاسبة',
  d: (
    <>
      <rect x="18" y="12" width="28" height="40" rx="4" />
      <rect x="23" y="17" width="18" height="8" />
      <path d="M24 33h2m6 0h2m6 0h2M24 40h2m6 0h2m6 0h2M24 46h2m6 0h2m6 0h2" />
    </>
  ),
});

export const scaleIconArt = pageIconFrame({
  label: 'أيقونة الميزان',
  d: (
    <>
      <rect x="14" y="16" width="36" height="34" rx="6" />
      <path d="M22 28a10 10 0 0 1 20 0M32 28l5-5" />
    </>
  ),
});
