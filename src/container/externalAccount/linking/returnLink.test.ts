/*
 * Pins down how the answer is cut out of a link, and how its state is compared with the one sent.
 */
import { expect, test } from 'vitest';
import { isSameState, readReturnLink, stateIn } from './returnLink';

const back = (query: string) => readReturnLink(`tavio://twitter-auth-callback?${query}`);

// Values stay encoded: `A%2Fb` is not turned into `A/b`. Names match whole, so `error_code=7` is
// not taken for the code.
test.each([
  ['code=A%2Fb&state=c%3D', { code: 'A%2Fb', state: 'c%3D' }],
  ['error_code=7&last_state=9&state=b&code=A#top', { code: 'A', state: 'b' }],
  ['code=&state=b', undefined],
  ['error=access_denied&state=b', undefined],
  ['code=A', undefined],
])('a link back with %s brings %o', (query, answer) => {
  expect(back(query)).toEqual(answer);
});

test('only the state that was sent along counts, however addresses write it', () => {
  // Reads as `a+b/==`. The last candidate below is malformed, so decoding throws and its raw text
  // is compared.
  const sent = stateIn('https://x.test/authorize?last_state=1&state=a%2Bb%2F%3D%3D&scope=me');
  const matches = ['a%2Bb%2F%3D%3D', 'a+b/==', 'a%2Bb', '%E0%A4%A'].map((state) =>
    isSameState(sent, state),
  );
  expect(matches).toEqual([true, true, false, false]);
  expect(isSameState(stateIn('https://x.test/authorize'), 'any')).toBe(true);
});
