/*
 * Signs out between the start and the end of a round, and checks that its end reaches nobody.
 */
import { expect, test } from 'vitest';
import { AuthStore, UserAuthState } from '@/core/session';
import { runningRound, type SpinRoundStatus } from './runningRound';

test('a round that was running at the sign-out is not shown to whoever comes next', async () => {
  AuthStore.setState({ userState: UserAuthState.USER_ONBOARDED });
  // Replaced by the promise's resolver as soon as start calls the run, so the test decides when
  // the round ends.
  let end = (_spinId: string) => {};
  const card = {} as Parameters<typeof runningRound.start>[0]['selectedVossel'];
  const round = runningRound.start(
    { selectedVossel: card, confirmed: true },
    () => new Promise((resolve) => (end = resolve)),
  );
  AuthStore.getState().resetAuth();

  // Followed only after the sign-out: a round still held would be told at once, and a late success
  // on its end.
  const told: SpinRoundStatus[] = [];
  const unfollow = runningRound.follow((status) => told.push(status));
  end('1');
  await round;
  expect(told).toEqual([]);
  expect(runningRound.isThere()).toBe(false);
  unfollow();
});
