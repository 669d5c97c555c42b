// @vitest-environment happy-dom
import { render } from 'preact';
import { afterEach, expect, test } from 'vitest';
import { findRepeatedPhotoTopics, type PhotoCredit, photoKeyFor, photoTopicByKeywords, topicPhotos } from './photos';
import { PhotoCredits, TopicPhoto } from './TopicPhoto';

test.each([
  ['/hub/hear', '', 'hearaid'],
  ['/hub/skin', '', 'skin'],
  ['/hub/skin-hair', '', undefined],
  ['/hub/health-prostate', '', undefined],
  ['/hub/health-wsti', '', undefined],
  ['/hub/health-fertility', '', 'pregnancy'],
  ['/hub/blood', '', 'redcells'],
  ['/nutrition', 'التغذية', 'nutrition'],
  ['/nutrition', 'أكل الحمل', undefined],
  ['pneumonia', '', 'rspneu'],
  ['sickle', '', undefined],
])('the photo of %s %s is %s', (target, label, key) => {
  expect(photoKeyFor(target, label)).toBe(key);
});

test.each([
  ['search heart', undefined],
  ['/d/ms', 'brain'],
  ['/d/msx', undefined],
  ['تحليل دم', undefined],
  ['تحليل', 'blood'],
])('the words of %s speak of %s', (text, topic) => {
  expect(photoTopicByKeywords(text)).toBe(topic);
});

test('a photo that stands on an earlier tile is found', () => {
  const tile = (to: string) => ({ to, label: '' });
  expect(findRepeatedPhotoTopics(['/hub/skin', '/adults', '/hub/skin'].map(tile))).toEqual(new Set([2]));
});

const photos = topicPhotos as Record<string, PhotoCredit>;
afterEach(() => {
  for (const key of Object.keys(photos)) delete photos[key];
});

function show(view: preact.ComponentChild): HTMLElement {
  const page = document.createElement('div');
  render(view, page);
  return page;
}

test('a photo shows with its credit, also when asked for by another word', () => {
  photos.leaf = {
    src: '/assets/leaf.jpg',
    alt: 'ورق',
    artist: 'A',
    license: 'CC0',
    licenseUrl: '',
    source: 'https://example.org/leaf',
  };
  const page = show(<TopicPhoto topic="herbs" />);
  expect(page.querySelector('img')?.alt).toBe('ورق');
  expect([...page.querySelectorAll('a')].map((link) => link.href)).toEqual(Array(2).fill('https://example.org/leaf'));
  expect(page.textContent).toContain('تم التصغير فقط.');
  expect(show(<TopicPhoto topic="weight" />).innerHTML).toBe('');
});

test('the credits name each photo once, and who drew the other pictures', () => {
  photos.skin = { src: 's', alt: '', artist: 'Photographer', license: 'CC0', licenseUrl: '', source: 'https://a.org/' };
  const page = show(<PhotoCredits keys={['skin', undefined, 'skin', 'virus']} />);
  expect(page.textContent?.split('Photographer')).toHaveLength(2);
  expect(page.textContent).toContain('Health Icons');
  expect(show(<PhotoCredits keys={[undefined, '']} />).innerHTML).toBe('');
});
