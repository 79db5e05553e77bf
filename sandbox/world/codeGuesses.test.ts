import { expect, test } from 'vitest';
import { ApiError } from '../http/errors';
import { Clock } from './clock';
import { CodeGuesses } from './codeGuesses';
import type { Person } from './people';

test('who tries one wrong code after the other has to wait a minute', () => {
  const clock = new Clock();
  const guesses = new CodeGuesses(clock);
  const guesser = { id: 1 } as Person;
  const guess = (person: Person) => () =>
    guesses.lookUp(person, () => {
      throw new ApiError(404, 'NOT_FOUND');
    });

  for (let tries = 0; tries < 10; tries++) expect(guess(guesser)).toThrow('NOT_FOUND');
  expect(guess(guesser)).toThrow('TOO_MANY_REQUESTS');
  expect(guess({ id: 2 } as Person)).toThrow('NOT_FOUND');
  clock.advance(60_000);
  expect(guesses.lookUp(guesser, () => 'found')).toBe('found');
});
