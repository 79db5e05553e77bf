/*
 * Runs readCode over a table of scanned texts, each paired with the result it must give.
 */
import { expect, test } from 'vitest';
import { readCode } from './readCode';

// Both checks are exact: an upper-case scheme makes the whole text a bare album serial, and a
// slash after /mint makes the address foreign.
test.each([
  ['https://tavio.test/mint?n=A1', { kind: 'card', serial: 'A1' }],
  ['https://elsewhere.test/melodex?lang=ko&n=A%2F1', { kind: 'album', serial: 'A/1' }],
  ['MLDX-0001\n', { kind: 'album', serial: 'MLDX-0001' }],
  ['HTTPS://tavio.test/mint?n=A1', { kind: 'album', serial: 'HTTPS://tavio.test/mint?n=A1' }],
  ['https://tavio.test/mint/?n=A1', 'foreign'],
  ['https://tavio.test/shop?n=A1', 'foreign'],
  ['https://tavio.test/mint', 'incorrect'],
  ['https://tavio.test/mint?n=', 'incorrect'],
  ['https://', 'incorrect'],
  ['WIFI:T:WPA;S:Home;P:secret;;', 'incorrect'],
  ['otpauth://totp/Tavio?secret=ABC', 'incorrect'],
  ['tavio://login?ticket=1', 'incorrect'],
  [' ', 'incorrect'],
])('%j', (text, code) => {
  expect(readCode(text)).toEqual(code);
});
