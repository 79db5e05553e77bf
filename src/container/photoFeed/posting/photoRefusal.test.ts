/*
 * Checks which photos refusalOf turns down, and for which reason.
 */
import { expect, test } from 'vitest';
import { refusalOf } from './photoRefusal';

// 16 × 1024 × 1024 is 16,777,216, which still passes. The large GIF breaks both rules, and its
// size is named first.
test.each([
  [{ type: 'image/jpeg', size: 16_777_216 }, undefined],
  [{ type: 'image/jpeg', size: 16_777_217 }, 'exceed_size_limit'],
  [{ type: 'image/gif', size: 16_777_217 }, 'exceed_size_limit'],
  [{ type: 'image/webp', size: 1 }, 'unsupported_format'],
  [{}, undefined],
])('of a photo with %o the fan is told: %s', (details, refusal) => {
  expect(refusalOf({ uri: 'file:///photo', ...details })).toBe(refusal);
});
