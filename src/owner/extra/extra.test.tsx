// @vitest-environment happy-dom
import { render } from 'preact';
import { act } from 'preact/test-utils';
import { beforeEach, expect, test, vi } from 'vitest';
import { isIntimatePage } from '../../kit/pageName';
import { registerPages } from '../../services/route';
import { siteJson } from '../../services/site';
import { bodyBlocks } from './bodyBlocks';
import { ExtraContentIndexPage } from './ExtraContentIndexPage';
import { ExtraContentPage } from './ExtraContentPage';
import { fetchExtraContent, publishedExtraPages } from './extraContent';
import { TipOfTheDayCard } from './TipOfTheDayCard';

vi.mock('../../services/site', () => ({ siteBase: '', siteJson: vi.fn() }));

const root = document.createElement('div');
const draw = async (page: preact.JSX.Element) => {
  await act(() => render(null, root));
  await act(() => render(page, root));
  await act(async () => {});
  return root;
};
const tell = (data: unknown, ok = true) => {
  vi.mocked(siteJson).mockResolvedValue({ ok, status: ok ? 200 : 500, data });
  return fetchExtraContent();
};
const page = (slug: string, more = {}) => ({ slug, title: `عن ${slug}`, body: 'نص', section: 'general', ...more });

beforeEach(async () => {
  registerPages(['/extra', '/o/:slug', '/children']);
  await tell([]);
});

test.each<[name: string, body: string, blocks: ReturnType<typeof bodyBlocks>]>([
  ['a paragraph and a list', 'أول\n\n- واحد\n- اتنين', ['أول', ['واحد', 'اتنين']]],
  ['lines of both kinds', '- واحد\nكلام', ['- واحد\nكلام']],
  ['a mark without a blank', '-واحد', ['-واحد']],
  ['any number of blank lines', 'أول\r\n\r\n \n\nتاني\n\n', ['أول', 'تاني']],
])('%s', (_, body, blocks) => expect(bodyBlocks(body)).toEqual(blocks));

test('what the site tells is shown as letters: no script, no link and no picture hides in it', async () => {
  const attack = '<img src=x onerror=alert(1)> [دوسي هنا](javascript:alert(1)) **مهم** <script>alert(1)</script>';
  await tell([
    page('x', {
      title: attack,
      body: `${attack}\n\n- ${attack}`,
      src: 'javascript:alert(1)',
      image: '//a.example/x.png',
    }),
  ]);
  for (const view of [<ExtraContentPage slug="x" />, <ExtraContentIndexPage />]) {
    const { innerHTML, textContent } = await draw(view);
    expect(textContent).toContain(attack);
    expect(innerHTML).not.toMatch(/<(?:img|script|b)\b|href="(?!#)/);
  }
  await tell([page('x', { body: 'اتصلي بالإسعاف ١٢٣', src: 'https://www.who.int/' })]);
  const links = (await draw(<ExtraContentPage slug="x" />)).querySelectorAll(
    'a[href^="tel:"], a[rel="noopener noreferrer"]',
  );
  expect(Array.from(links, (link) => link.getAttribute('href'))).toEqual(['tel:123', 'https://www.who.int/']);
});

test('hidden pages show nowhere, and pages of unknown sections come last', async () => {
  await tell([
    page('a', { section: 'magic' }),
    page('b', { status: 'hidden' }),
    page('c', { section: 'children', status: '' }),
  ]);
  const text = (await draw(<ExtraContentIndexPage />)).textContent;
  expect(text).toMatch(/الأطفال.*عن c.*مواضيع تانية.*عن a/);
  expect(text).not.toContain('عن b');
  expect((await draw(<ExtraContentPage slug="b" />)).textContent).toContain('مش موجودة أو اتشالت');
});

test('a page that the owner hides while it is open, or that this device still had, is called gone', async () => {
  await tell([page('a')]);
  expect((await draw(<ExtraContentPage slug="a" />)).textContent).toContain('نص');
  await act(async () => void (await tell([])));
  expect(root.textContent).toContain('مش موجودة أو اتشالت');
  // The start page does not offer to go on there.
  expect(isIntimatePage()).toBe(true);
});

test('without a network the pages of the last time stay, and an unknown one is not called deleted', async () => {
  await tell([page('a')]);
  expect(await tell(undefined, false)).toBe(false);
  expect(await tell({ ok: false })).toBe(false);
  expect(publishedExtraPages().map(({ slug }) => slug)).toEqual(['a']);
  expect(JSON.parse(localStorage.getItem('kirot-content-v1') ?? '')).toMatchObject([{ slug: 'a' }]);
  const { textContent } = await draw(<ExtraContentPage slug="new" />);
  expect(textContent).toContain('اتأكدي من النت');
  expect(textContent).not.toContain('اتشالت');
});

test('tips take turns from day to day', async () => {
  await tell(['a', 'b', 'c'].map((slug) => page(slug, { section: 'tips' })));
  const shown: string[] = [];
  for (const day of [1, 2, 3, 4]) {
    vi.useFakeTimers({ now: new Date(2026, 2, day, 0, 30), toFake: ['Date'] });
    shown.push((await draw(<TipOfTheDayCard />)).querySelector('h2')?.textContent ?? '');
  }
  vi.useRealTimers();
  expect(new Set(shown).size).toBe(3);
  expect(shown[3]).toBe(shown[0]);
});
