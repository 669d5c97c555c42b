import { isPreviewActive } from '../stores/preview';
import { shellPlugin } from './shell';

export interface WidgetCard {
  name?: string;
  blood?: string;
  allergies?: string;
  contact?: string;
}

/** Shows the emergency card on the phone's home screen, where the shell has such a widget. */
export function updateCardWidget({ name = '', blood = '', allergies = '', contact = '' }: WidgetCard): void {
  if (isPreviewActive()) return;
  try {
    const widget = shellPlugin<{ setCard(card: Required<WidgetCard>): Promise<unknown> }>('KirotCard');
    widget?.setCard?.({ name, blood, allergies, contact }).catch(() => {});
  } catch {
    // No widget: the card is still on its page.
  }
}
