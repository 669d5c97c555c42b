import { expect, test } from 'vitest';
import { assemblePdf, pdfFileName, textToPdfBlocks, wrapTextLines } from './pdf';

const ruler = { measureText: (text: string) => ({ width: text.length }) as TextMetrics };

test('lines break at blanks, and a word that is too long stands alone', () => {
  expect(wrapTextLines(ruler, 'one two  three\n \nincomprehensible x', 8)).toEqual([
    'one two',
    'three',
    '',
    'incomprehensible',
    'x',
  ]);
});

test('every object stands where the table of the document says, in bytes', async () => {
  const image = Uint8Array.from([0xff, 0xd8, 0x0a, 0xe9, 0xff, 0xd9]);
  const text = new TextDecoder('latin1').decode(await assemblePdf([image, image]).arrayBuffer());
  const table = text.slice(text.indexOf('\nxref\n') + 1);
  const entries = table.match(/\d{10} \d{5} [nf] \n/g) ?? [];
  expect(entries).toHaveLength(9);
  for (const [at, entry] of entries.entries()) {
    if (at > 0) expect(text.slice(Number(entry.slice(0, 10))).startsWith(`${at} 0 obj\n`)).toBe(true);
  }
  expect(text.slice(Number(/startxref\n(\d+)/.exec(table)?.[1])).startsWith('xref\n')).toBe(true);
  expect(text).toContain('/Count 2 /Kids [3 0 R 6 0 R]');
  expect(table).toContain('/Size 9 ');
});

test('the first line is the heading, and the file keeps its Arabic name', () => {
  expect(textToPdfBlocks('a\n\nb')).toEqual([
    { t: 'h', s: 'a' },
    { t: 'p', s: '' },
    { t: 'p', s: 'b' },
  ]);
  expect(pdfFileName('سجل  محمد/٣!')).toBe('سجل_محمد_٣_.pdf');
});
