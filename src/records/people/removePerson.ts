import { forgetPerson, treasuresOf } from '../../services/people/personStore';
import { plainText } from '../../services/text/textPipeline';

/** Asks, forgets the person, and shows who is left: the page speaks of somebody else then. */
export async function removePerson(id: string, question: string): Promise<void> {
  const treasures = await treasuresOf(id);
  const warning = treasures.length > 0 ? ` هيتمسح معاه كمان: ${treasures.join(' و')}، ومش هيرجعوا تاني.` : '';
  if (!confirm(plainText(question + warning)) || !forgetPerson(id)) return;
  document.querySelector('.dz-people')?.scrollIntoView({ block: 'center' });
  document.querySelector('main')?.focus({ preventScroll: true });
}
