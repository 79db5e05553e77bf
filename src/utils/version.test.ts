import { expect, test } from 'vitest';
import { isHigherVersion } from './version';

test.each([
  ['1.10.0', '1.9.0', true],
  ['2.17.0', '2.17.0', false],
  ['2.16.9', '2.17.0', false],
  ['', '2.17.0', false],
  ['soon', '2.17.0', false],
])('%s is higher than %s: %s', (version, than, expected) => {
  expect(isHigherVersion(version, than)).toBe(expected);
});
