import { expect, test } from 'vitest';
import { sectionOfRoute } from './SectionMarker';

test.each([
  ['/hub/men', 'men'],
  ['/hub/health-prostate', 'men'],
  ['/cx/torsion', 'men'],
  ['/women', 'women'],
  ['/hub/health-gyn', 'women'],
  ['/d/breast-cancer', 'women'],
  ['/d/breast%2Dcancer', 'women'],
  ['/hub/health-sti', ''],
  ['/hub/health-wsti', ''],
  ['/home', ''],
  ['/', ''],
])('%s is coloured for %s', (route, section) => {
  expect(sectionOfRoute(route)).toBe(section);
});
