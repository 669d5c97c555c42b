import { useState } from 'preact/hooks';
import { readResume } from '../shell/resume';
import { CardLink } from './CardLink';

/** Back to the page that was read last. */
export function ResumeCard() {
  const [last] = useState(() => readResume());
  if (!last) return null;
  return (
    <CardLink
      to={last.path}
      name="كمّلي من حيث ما وقفتي"
      line={`${last.label || 'آخر صفحة فتحتيها'} — دوسي تكملي من نفس المكان.`}
      tone="is-acc"
    />
  );
}
