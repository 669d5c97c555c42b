import type { LabResultEntry } from '../../kit/labResults';
import { defineBelongings } from '../../services/people/personStore';
import { forgetPapersOf, forgetUnnamedPapers, keepPaper, missingPapers, paperKey } from '../../services/stores/papers';
import type { Store } from '../../services/stores/store';
import { adultProfiles } from '../adults';
import { childRecords } from '../children';
import { type FamilyFilesStore, familyFiles } from './familyFiles';

/**
 * Takes photographed papers out of the stores, which share a few megabytes. A paper is first written where its record
 * stands, and leaves only when its content is kept elsewhere for certain. Whatever comes between, a closed app or a full
 * device, the paper is there, and the next change or start goes on.
 */

/** Sees a content that stands in a store. True: it leaves. */
type Visit = (key: string, content: string) => boolean;

const ofPeople = <Person extends { id: string; labs: LabResultEntry[] }>(people: Person[], leaves: Visit): Person[] =>
  people.map((person) => ({
    ...person,
    labs: person.labs.map((lab) =>
      lab.img && leaves(paperKey(person.id, lab.id), lab.img) ? { ...lab, img: '', hasPhoto: true } : lab,
    ),
  }));

const ofFiles = (files: FamilyFilesStore, leaves: Visit): FamilyFilesStore =>
  Object.fromEntries(
    Object.entries(files).map(([who, file]) => [
      who,
      file && {
        ...file,
        docs: file.docs.map((paper) =>
          paper.data && leaves(paperKey(who, paper.id), paper.data) ? { ...paper, data: '' } : paper,
        ),
      },
    ]),
  );

/** Whoever deleted papers to make room needs it now. */
const keep = (key: string, content: string) =>
  keepPaper(key, content).catch(async () => {
    await forgetUnnamedPapers(true);
    return keepPaper(key, content);
  });

async function moveOut<T>(store: Store<T>, through: (value: T, leaves: Visit) => T): Promise<void> {
  const found = new Map<string, string>();
  through(store.load(), (key, content) => {
    found.set(key, content);
    return false;
  });
  const kept = new Map<string, string>();
  try {
    for (const [key, content] of found) if (await keep(key, content)) kept.set(key, content);
  } finally {
    // Another tab may have changed the record meanwhile: what stands there now is compared with what was kept.
    if (kept.size > 0) store.update((fresh) => through(fresh, (key, content) => kept.get(key) === content));
  }
}

export async function movePapers(): Promise<void> {
  await moveOut(familyFiles, ofFiles);
  await moveOut(adultProfiles, (value, leaves) => ({ ...value, adults: ofPeople(value.adults, leaves) }));
  await moveOut(childRecords, (value, leaves) => ({ ...value, children: ofPeople(value.children, leaves) }));
}

/** How many papers the records name without their content being here. */
export async function countMissingPapers(): Promise<number> {
  const files = Object.entries(familyFiles.load()).flatMap(([who, file]) =>
    (file?.docs ?? []).filter(({ data }) => !data).map(({ id }) => paperKey(who, id)),
  );
  const photos = [...adultProfiles.load().adults, ...childRecords.load().children].flatMap(({ id: who, labs }) =>
    labs.filter(({ img, hasPhoto }) => !img && hasPhoto).map(({ id }) => paperKey(who, id)),
  );
  return (await missingPapers([...files, ...photos])).length;
}

/** Now, and after every change of a store with papers. */
export function keepPapersApart(): void {
  let last = Promise.resolve();
  const move = () => {
    last = last.then(movePapers).catch(() => {});
  };
  for (const store of [familyFiles, adultProfiles, childRecords]) store.subscribe(move);
  move();
  last = last.then(() => forgetUnnamedPapers()).catch(() => {});
}

defineBelongings({
  key: 'kirot-papers-v1',
  forget: (personId) => void forgetPapersOf(personId).catch(() => {}),
  treasure: (personId) => (familyFiles.of(personId).docs.length > 0 ? 'المستندات المتصورة' : ''),
  // Nothing rings for them.
  subscribe: () => () => {},
  isDamaged: () => false,
});
