import { Phone } from 'lucide-preact';

/** Whom a number reaches, and the number to press. Read aloud, the link says both. */
export function DialRow({ who, number }: { who: string; number: string }) {
  return (
    <div class="dz-tel">
      {who}
      <a href={`tel:${number}`} aria-label={`اتصلي: ${who} ${number}`}>
        <Phone aria-hidden="true" />
        <code>{number}</code>
      </a>
    </div>
  );
}
