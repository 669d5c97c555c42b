// @vitest-environment happy-dom
import { beforeEach, expect, test, vi } from 'vitest';
import { exportBackupText, readBackup } from '../../services/backup/backup';
import { takePapers, withPapers } from '../../services/backup/backupFile';
import { restoreBackup } from '../../services/backup/restore';
import { forgetPerson } from '../../services/people/personStore';
import { forgetUnnamedPapers, paperKey, readPaper } from '../../services/stores/papers';
import { normalizeAdultProfile } from '../adultRecord';
import { adultProfiles } from '../adults';
import { readChildRecord } from '../childRecord';
import { childRecords } from '../children';
import { type FamilyDocument, familyFiles } from './familyFiles';
import { countMissingPapers, movePapers } from './movePapers';

/** The other database: what it holds, and what happens while it writes. */
const disk = vi.hoisted(() => ({ papers: new Map<string, unknown>(), write: () => {} }));
vi.mock('../../services/stores/mediaDb', () => ({
  mediaEvent: 'kirot-media',
  defineMediaDb: () => ({
    get: async (_: string, key: string) => disk.papers.get(key),
    keys: async () => [...disk.papers.keys()],
    async put(_: string, value: unknown, key: string) {
      disk.write();
      disk.papers.set(key, value);
    },
    async remove(_: string, ...gone: string[]) {
      for (const key of gone) disk.papers.delete(key);
    },
  }),
}));
vi.stubGlobal('indexedDB', {});

const photo = (what: string) => `data:image/jpeg;base64,${what}`;
const paper = (id: string): FamilyDocument => ({
  ...{ id, date: '2026-12-01', cat: 'تحاليل', title: id, kind: 'image' },
  ...{ data: photo(id), size: photo(id).length },
});
const file = (who: string, ...ids: string[]) =>
  familyFiles.updateOf(who, (fresh) => ({ ...fresh, docs: ids.map(paper) }));
const contents = () => familyFiles.of('mum').docs.map(({ data }) => data);
const full = () => {
  throw new DOMException('full', 'QuotaExceededError');
};

beforeEach(() => {
  localStorage.clear();
  disk.papers.clear();
  disk.write = () => {};
  vi.useRealTimers();
});

test('papers and photos of results leave the stores, which say where they are', async () => {
  const labs = [{ id: 'blood', date: '', name: 'دم', result: '', img: photo('blood') }];
  file('mum', 'sheet-1', 'sheet-2');
  adultProfiles.save({ v: 2, adults: [normalizeAdultProfile({ id: 'mum', labs })], active: 'mum' });
  childRecords.save({ v: 2, children: [readChildRecord({ id: 'son', labs })], active: 'son' });
  await movePapers();
  expect(JSON.stringify({ ...localStorage })).not.toContain('base64');
  expect(familyFiles.of('mum').docs[0]).toMatchObject({ title: 'sheet-1', size: photo('sheet-1').length });
  expect(adultProfiles.load().adults[0]?.labs).toMatchObject([{ name: 'دم', img: '', hasPhoto: true }]);
  expect(await readPaper('mum sheet-2')).toBe(photo('sheet-2'));
  expect(await readPaper('son blood')).toBe(photo('blood'));
});

test('a device that fills up in the middle loses no paper, and the next start goes on', async () => {
  file('mum', 'sheet-1', 'sheet-2');
  disk.write = () => {
    if (disk.papers.size > 0) full();
  };
  await expect(movePapers()).rejects.toThrow();
  expect(contents()).toEqual(['', photo('sheet-2')]);
  disk.write = () => {};
  await movePapers();
  expect(contents()).toEqual(['', '']);
  expect(disk.papers.size).toBe(2);
});

test('a move that was cut off between the two places goes on; another paper under the same name is left alone', async () => {
  file('mum', 'sheet-1', 'sheet-2');
  disk.papers.set('mum sheet-1', photo('sheet-1')).set('mum sheet-2', photo('of somebody else'));
  await movePapers();
  expect(contents()).toEqual(['', photo('sheet-2')]);
  expect(await readPaper('mum sheet-2')).toBe(photo('of somebody else'));
});

test('what another tab does during the move stays done', async () => {
  file('mum', 'sheet-1', 'sheet-2');
  disk.write = () => file('mum', 'sheet-2', 'sheet-3');
  await movePapers();
  expect(familyFiles.of('mum').docs).toMatchObject([
    { id: 'sheet-2', data: '' },
    { id: 'sheet-3', data: photo('sheet-3') },
  ]);
});

test('a deleted paper can be taken back on the same day, and is gone from the device on a later one', async () => {
  vi.useFakeTimers({ toFake: ['Date'], now: new Date('2026-12-01T12:00') });
  file('mum', 'sheet-1', 'sheet-2');
  await movePapers();
  const before = familyFiles.load();
  familyFiles.updateOf('mum', (fresh) => ({ ...fresh, docs: fresh.docs.slice(1) }));
  await forgetUnnamedPapers();
  familyFiles.save(before);
  await forgetUnnamedPapers();
  expect(disk.papers.size).toBe(2);

  familyFiles.updateOf('mum', (fresh) => ({ ...fresh, docs: fresh.docs.slice(1) }));
  vi.setSystemTime(new Date('2026-12-05T12:00'));
  await forgetUnnamedPapers();
  expect(disk.papers.size).toBe(2);
  vi.setSystemTime(new Date('2026-12-06T12:00'));
  await forgetUnnamedPapers();
  expect([...disk.papers.keys()]).toEqual(['mum sheet-2']);
});

test('records that cannot be read keep their papers', async () => {
  file('mum', 'sheet-1');
  await movePapers();
  localStorage.setItem('kirot-family-v1', localStorage.getItem('kirot-family-v1')?.slice(0, -5) ?? '');
  file('dad');
  await forgetUnnamedPapers(true);
  expect(disk.papers.size).toBe(1);
});

test('on a full device a deleted paper makes room at once', async () => {
  disk.papers.set('mum deleted', photo('deleted'));
  disk.write = () => {
    if (disk.papers.has('mum deleted')) full();
  };
  file('mum', 'sheet-1');
  await movePapers();
  expect([...disk.papers.keys()]).toEqual(['mum sheet-1']);
});

test('whoever is forgotten takes their papers along, and nobody else’s', async () => {
  adultProfiles.save({ v: 2, adults: ['mum', 'mum-2'].map((id) => normalizeAdultProfile({ id })), active: 'mum' });
  file('mum', 'sheet-1');
  file('mum-2', 'sheet-2');
  await movePapers();
  forgetPerson('mum');
  await vi.waitFor(() => expect([...disk.papers.keys()]).toEqual(['mum-2 sheet-2']));
});

test('a backup file brings the papers to an empty device, and holds no deleted one', async () => {
  file('mum', 'sheet-1', 'sheet-2');
  await movePapers();
  disk.papers.set('mum deleted', photo('deleted'));
  const { parts, said } = await withPapers(exportBackupText());
  expect(said).toContain('(2)');
  localStorage.clear();
  disk.papers.clear();

  const read = readBackup(parts.join(''));
  expect(await takePapers(read?.papers ?? [])).toBe(true);
  expect(restoreBackup(read?.entries ?? new Map())).toEqual({ is: 'done' });
  expect(familyFiles.of('mum').docs).toMatchObject([{ title: 'sheet-1' }, { title: 'sheet-2' }]);
  expect([...disk.papers]).toEqual([
    ['mum sheet-2', photo('sheet-2')],
    ['mum sheet-1', photo('sheet-1')],
  ]);
  // A copied text brings none: whoever restores it is told how many are missing.
  expect(await countMissingPapers()).toBe(0);
  disk.papers.delete('mum sheet-1');
  expect(await countMissingPapers()).toBe(1);
});

test('a backup from before, with the papers in its records, is restored and then moved', async () => {
  file('mum', 'sheet-1');
  const old = exportBackupText();
  localStorage.clear();
  restoreBackup(readBackup(old)?.entries ?? new Map());
  await movePapers();
  expect([contents(), disk.papers.size]).toEqual([[''], 1]);
});

test('a file that could not be read back leaves out the oldest papers, and says so', async () => {
  for (const id of ['a-old', 'b-new', 'c-newest']) disk.papers.set(paperKey('mum', id), photo('x'.repeat(15_000_000)));
  const { parts, said } = await withPapers('{"data":"a-old b-new c-newest"}');
  expect(Object.keys(JSON.parse(parts.join('')).papers)).toEqual(['mum c-newest', 'mum b-new']);
  expect(said).toMatch(/أحدث ورقتين.*\(1\)/);
});

test('a paper that another tab deletes during a backup leaves the file readable', async () => {
  disk.papers.set('mum gone', undefined).set('mum sheet', photo('sheet'));
  const { parts } = await withPapers('{"data":"gone sheet"}');
  expect(JSON.parse(parts.join('')).papers).toEqual({ 'mum sheet': photo('sheet') });
});

test('a copied text takes the newest papers along that fit, and says what stays behind', async () => {
  for (const id of ['a-old', 'b-new']) disk.papers.set(paperKey('mum', id), photo('x'.repeat(600)));
  const { parts, said } = await withPapers('{"data":"a-old b-new"}', 1000);
  expect(Object.keys(JSON.parse(parts.join('')).papers)).toEqual(['mum b-new']);
  expect(said).toContain('(1)');
  expect((await withPapers('{"data":"a-old b-new"}', 100)).said).toContain('(2)');
});
