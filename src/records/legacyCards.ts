import { localDateKey } from '../lib/dates';
import { notificationId } from '../services/reminders/notifications';
import { type Fields, isFields } from '../services/stores/storage';
import { textOf } from '../services/stores/storedJson';
import { type AdultProfile, normalizeAdultProfile } from './adultRecord';
import { type ChildRecord, newChildId, readChildRecord } from './childRecord';

/** The first version kept one card for one child and one for one adult. */

/** The same card always becomes the same person: whoever restores it twice has nobody twice. */
const idOfCard = (card: Fields): string => `card-${notificationId(JSON.stringify(card))}`;

/** The child of a card, or nothing when the card is empty. */
export function childOfLegacyCard(card: unknown): ChildRecord | undefined {
  if (!isFields(card)) return undefined;
  const { name, birth, allergies, notes, vac, weight, height } = card;
  const measured = textOf(weight) || textOf(height);
  const visits = Array.isArray(card.visits) ? card.visits.filter(isFields) : [];
  const child = readChildRecord({
    id: idOfCard(card),
    name,
    birth,
    allergies,
    notes,
    vac,
    growth: measured ? [{ id: newChildId(), date: localDateKey(), weight, height }] : [],
    illness: visits.map((visit) => ({
      id: newChildId(),
      date: visit.date,
      what: visit.what,
      notes: [textOf(visit.meds) && `أدوية: ${textOf(visit.meds)}`, textOf(visit.notes)].filter(Boolean).join(' | '),
    })),
  });
  const holdsSomething =
    child.name || child.birth || child.growth.length || child.illness.length || Object.keys(child.vac).length;
  return holdsSomething ? child : undefined;
}

/** The adult of a card, or nothing when the card says nothing about anybody. */
export function adultOfLegacyCard(card: unknown): AdultProfile | undefined {
  if (!isFields(card)) return undefined;
  const adult = normalizeAdultProfile({ ...card, id: textOf(card.id) || idOfCard(card) });
  return adult.name || adult.age || adult.chronic.length || adult.allergies ? adult : undefined;
}
