// @vitest-environment happy-dom
import { beforeEach, expect, test } from 'vitest';
import { readGender, setGender } from '../../services/text/gender';
import { blankRegistration, enterWithoutRegistering } from './registration';

beforeEach(() => localStorage.clear());

test('whoever says in the form that he is a man is not asked again; a choice that was made stays', () => {
  enterWithoutRegistering(blankRegistration);
  expect(readGender()).toBe('');
  enterWithoutRegistering({ ...blankRegistration, gender: 'm' });
  expect(readGender()).toBe('m');
  setGender('f');
  enterWithoutRegistering({ ...blankRegistration, gender: 'm' });
  expect(readGender()).toBe('f');
});
