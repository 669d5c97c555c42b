import { Phone } from 'lucide-preact';
import { toArabicDigits } from '../../lib/digits';
import { ambulanceAbroad, ambulanceNumber } from '../../services/phone/calls';
import { GuideText } from './GuideText';

const Call = ({ number, children }: { number: string; children: string }) => (
  <a class="dz-call" href={`tel:${number}`}>
    {children} <b>{toArabicDigits(number)}</b>
    <Phone aria-hidden="true" />
  </a>
);

/**
 * The one red button of the app. A plain link: it dials in every browser, and the shell hands it to the phone. Abroad there
 * are two, and both name their land. Egypt's stands first: there, many set another zone by hand to have the hour right.
 */
export function AmbulanceCall({ children = 'اتصل بالإسعاف' }: { children?: string }) {
  const abroad = ambulanceAbroad();
  if (!abroad) return <Call number={ambulanceNumber}>{children}</Call>;
  return (
    <>
      <Call number={ambulanceNumber}>إسعاف مصر</Call>
      <Call number={abroad.number}>{`إسعاف ${abroad.land}`}</Call>
    </>
  );
}

/** What stands at the top of a page for emergencies: the call, then the warning. */
export function AmbulanceWarning({ title, children }: { title: string; children: string }) {
  return (
    <section role="alert">
      <AmbulanceCall />
      <p class="dz-wp">
        <b>{title}:</b> <GuideText>{children}</GuideText>
      </p>
    </section>
  );
}
