import { Phone } from 'lucide-preact';
import { GuideText } from './GuideText';

/** The one red button of the app. A plain link: it dials in every browser, and the shell hands it to the phone. */
export function AmbulanceCall({ children = 'اتصل بالإسعاف' }: { children?: string }) {
  return (
    <a class="dz-call" href="tel:123">
      {children} <b>١٢٣</b>
      <Phone aria-hidden="true" />
    </a>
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
