import type { ComponentChildren } from 'preact';

/** Says its own «تحذير», so its sentences get none. One that follows an answer stands in a `role="status"`. */
export const WarningBox = ({ children }: { children: ComponentChildren }) => (
  <div class="dz-callout is-note" data-nowarn>
    <h3>
      <span>تحذير</span>
    </h3>
    <p>{children}</p>
  </div>
);
