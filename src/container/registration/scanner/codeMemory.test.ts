import { expect, test } from 'vitest';
import { createCodeMemory, OUT_OF_SIGHT_MS } from './codeMemory';

test('a code that was dealt with counts again only after it has been out of sight', () => {
  let now = 0;
  const codes = createCodeMemory(() => now);
  const after = (ms: number, text = 'A') => {
    now += ms;
    return codes.isNew(text);
  };

  expect(after(0)).toBe(true);
  codes.remember('A');
  expect(after(1500)).toBe(false);
  expect(after(1500)).toBe(false);
  expect(after(0, 'B')).toBe(true);
  // Nobody may have had time for it at its return, so it stays new until it is dealt with.
  expect(after(OUT_OF_SIGHT_MS)).toBe(true);
  expect(after(200)).toBe(true);

  codes.remember('A');
  now += 60_000;
  codes.countAnew();
  expect(after(1500)).toBe(false);
  codes.forgetAll();
  expect(after(0)).toBe(true);
});
