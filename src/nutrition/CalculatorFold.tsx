import type { ComponentChildren } from 'preact';
import '../kit/guide/guide.css';

/** One calculator under its name: whoever looks for another sees all the names at once. */
export const CalculatorFold = ({ name, children }: { name: string; children: ComponentChildren }) => (
  <details class="dz-fold">
    <summary>{name}</summary>
    <div>{children}</div>
  </details>
);
