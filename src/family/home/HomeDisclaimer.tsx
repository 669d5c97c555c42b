import type { ComponentChildren } from 'preact';

/** Closes each tool: what it is, and what it is not. */
export const HomeDisclaimer = ({ children }: { children?: ComponentChildren }) => (
  <p class="dz-small dz-end">
    {children ??
      'الصفحة دي ترتيب وتنظيم لبيتك، مش تشخيص ومش بديل عن الدكتور. أي حاجة عن صحة حد في البيت اسألي الدكتور أو الصيدلي.'}
  </p>
);
