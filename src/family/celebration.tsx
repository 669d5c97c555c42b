import { type ComponentChildren, render } from 'preact';
import { useLayoutEffect } from 'preact/hooks';
import { OutboundLink, PageLink } from '../kit/links';
import { PersonButtons } from '../kit/log/PersonSwitcher';
import { UnreadableNote } from '../kit/log/UnreadableNote';
import { childRecords, useChildRecords } from '../records/children';
import { playMascotSound } from '../services/audio/mascotVoice';
import { playChime } from './chime';
import { dropConfetti } from './confetti';
import './celebration.css';

/** What the pages of a child's celebrations and keepsakes share. */

const celebrationMs = 2600;

let endLast = () => {};

/**
 * Confetti, a few words and a chime, for what has truly happened. The first tap ends it, and still reaches the page.
 * `text`: names that people typed stand in `UserText`.
 */
export function celebrate(text: ComponentChildren = 'برافو!', kind: 'win' | 'vac' = 'win'): void {
  playChime('win');
  playMascotSound(kind);

  const words = document.createElement('p');
  words.className = 'dz-cheer';
  words.setAttribute('role', 'status');
  const canvas = document.createElement('canvas');
  canvas.className = 'dz-confetti';
  canvas.setAttribute('aria-hidden', 'true');
  canvas.width = innerWidth;
  canvas.height = innerHeight;
  const pen = canvas.getContext('2d');
  if (!pen) return;

  endLast();
  const end = () => {
    clearTimeout(timer);
    removeEventListener('pointerdown', end, true);
    canvas.remove();
    render(null, words);
    words.remove();
  };
  const timer = setTimeout(end, celebrationMs);
  addEventListener('pointerdown', end, true);
  endLast = end;
  if (!matchMedia('(prefers-reduced-motion: reduce)').matches) {
    document.body.append(canvas);
    dropConfetti(canvas, pen);
  }
  document.body.append(words);
  render(text, words);
}

export interface ChildPickerProps {
  /** The id of the chosen child, '' for none. */
  sel: string;
  setSel: (id: string) => void;
}

/** Whose page is this? It begins with the child that was chosen last anywhere. */
export function CelebrationChildPicker({ sel, setSel }: ChildPickerProps) {
  const [{ children, active }] = useChildRecords();
  const isKnown = (id: string) => children.some((child) => child.id === id);
  const first = isKnown(active) ? active : children[0]?.id;
  const isMissing = !isKnown(sel);
  useLayoutEffect(() => {
    if (isMissing) setSel(first ?? '');
  }, [isMissing, first, setSel]);

  if (children.length === 0) {
    return (
      <>
        <UnreadableNote of={[childRecords]} />
        <p class="dz-empty">
          لسه مسجلتيش طفل. ضيفي طفلك في <PageLink to="/child-card">سجل الطفل</PageLink> (الاسم وتاريخ الميلاد) وارجعي
          هنا.
        </p>
      </>
    );
  }
  // An only child needs no choice: the page already calls it by name.
  if (children.length === 1) return null;
  return (
    <PersonButtons
      label="الطفل"
      people={children.map(({ id, name }) => ({ id, name, nameless: 'طفل بدون اسم' }))}
      chosen={sel}
      onChoose={setSel}
    />
  );
}

export function CelebrationDisclaimer() {
  return (
    <p class="dz-small">
      ده للتوعية وللفرحة بس، مش تشخيص ومش بديل للدكتور. أي سؤال عن صحة طفلك أو الحمل اسألي الدكتور أو الصيدلي. وفي
      الطوارئ افتحي <PageLink to="/emergency-numbers">أرقام الطوارئ</PageLink>.
    </p>
  );
}

export function CelebrationSource({ t, u }: { t: string; u: string }) {
  return (
    <p class="dz-small">
      المصدر: <OutboundLink href={u}>{t}</OutboundLink>
    </p>
  );
}

/** The pages of keepsakes have the same pieces. */
export {
  CelebrationChildPicker as KeepsakeChildPicker,
  CelebrationDisclaimer as KeepsakeDisclaimer,
  CelebrationSource as KeepsakeSource,
};
