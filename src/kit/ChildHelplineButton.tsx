import { Phone } from 'lucide-preact';
import { childHelplineNumber, dialNumber } from '../services/phone/calls';

/** Calls the people who help a child in danger. */
export const ChildHelplineButton = () => (
  <button type="button" class="dz-btn" onClick={() => dialNumber(childHelplineNumber)}>
    <Phone aria-hidden="true" />
    اتصلي بـ ١٦٠٠٠
  </button>
);
