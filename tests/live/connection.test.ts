/*
 * Checks how a connection to a live broadcast is built up, repaired and ended, without a page
 * around it. `enter` opens one for the signed-in user and puts each state it reports into `state`,
 * which the tests poll. The sandbox slows or refuses single services and records the calls to
 * them, so that their order can be compared. `before` marks where a test's own calls begin, and
 * the clean-up disconnects the shared `streamClient` so that the next test starts without a user.
 */
import { control, countCalls, endFaults, fault, received, server } from '../harness/sandbox';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { simulatedPhone } from '@/platform/phone/simulatedPhone';
import type { LiveConnectionState } from '@/container/live/connection/openLiveConnection';
import { issueLiveToken } from '../../sandbox/world/liveTokens';

/**
 * Loaded with `await import` because static imports run first, so the sandbox harness is in place
 * before these modules are evaluated.
 */
const { openLiveConnection } = await import('@/container/live/connection/openLiveConnection');
const { streamClient } = await import('@/core/live/streamClient');

const headers = {
  authorization: `Bearer ${server.browserStart('live@tavio.test').credentials!.USER_ACCESS_TOKEN}`,
};
const me = await fetch(`${server.url}/bff/v3/users/me`, { headers });
const { profile } = (await me.json()) as { profile: { id: number } };
const user = { id: `user_${profile.id}`, profileImage: '' };

let before = 0;
let close = () => {};
let state: LiveConnectionState;

/** Enters Caswen's broadcast. */
function enter(token = issueLiveToken(user.id)) {
  const renewToken = vi.fn(async () => issueLiveToken(user.id));
  const request = { user, token, renewToken, videoCallId: 'call_501', chatChannelId: 'live-501' };
  // The callback replaces the whole state, so `state` holds the latest one. `close` is kept for
  // the test or the clean-up.
  close = openLiveConnection(request, (next) => (state = next));
  return { renewToken };
}
/**
 * Before there is a call the chain yields undefined, which compares as false.
 */
const hasJoined = () => state.call?.state.getState().callingState === 'joined';
const operations = async () => (await received('video', before)).map(({ operation }) => operation);

beforeEach(async () => {
  await control('POST', 'chat', { silent: true });
  state = { error: null };
  before = await countCalls();
  vi.spyOn(console, 'error').mockImplementation(() => {});
  vi.spyOn(console, 'log').mockImplementation(() => {});
});
afterEach(async () => {
  // Some tests have closed the connection themselves, so a second call must do no harm.
  close();
  await endFaults();
  await streamClient.disconnect();
  vi.restoreAllMocks();
});

test('a silent chat holds up no picture, and comes once the phone is online again', async () => {
  await fault({ path: '/services/chat', status: 503 });
  enter();
  await vi.waitFor(() => expect(hasJoined()).toBe(true));
  expect(state.channel).toBeUndefined();
  await endFaults();
  // Reporting the phone as online is what makes the chat try again.
  simulatedPhone.online(true);
  await vi.waitFor(() => expect(state.channel?.initialized).toBe(true));
  // Each operation appears once, so the repair of the chat did not touch the video.
  expect(await operations()).toEqual(['connect', 'join']);
});

test('the token is renewed when a service refuses it', async () => {
  // The token belongs to another user than the one who connects, so it is refused.
  const { renewToken } = enter(issueLiveToken('user_2'));
  await vi.waitFor(() => expect([hasJoined(), Boolean(state.channel)]).toEqual([true, true]));
  expect(renewToken).toHaveBeenCalled();
});

test('a token that runs out during the show is renewed', async () => {
  const { renewToken } = enter();
  await vi.waitFor(() => expect([hasJoined(), Boolean(state.channel)]).toEqual([true, true]));
  const { channel } = state;
  // Strikes one request and then lets the rest through. The message that follows gives the chat
  // something to deliver.
  await fault({ path: '/services/chat/news', status: 401, times: 1 });
  await control('POST', 'chat', { say: 'Who is there?' });
  await vi.waitFor(() => expect(streamClient.chatClient.hasUser).toBe(false));
  await fault({ path: '/services/chat/connect', status: 401, times: 1 });
  simulatedPhone.online(true);
  // Compared by identity: a new channel object must have taken the place of the old one.
  await vi.waitFor(() => expect(state.channel).not.toBe(channel));
  expect(renewToken).toHaveBeenCalledOnce();
  // The message fell into the gap, so the new channel must have loaded it.
  expect(state.channel!.state.messages.at(-1)!.text).toBe('Who is there?');
});

test('the user is disconnected before the call is left', async () => {
  enter();
  await vi.waitFor(() => expect(hasJoined()).toBe(true));
  close();
  await vi.waitFor(async () =>
    expect(await operations()).toEqual(['connect', 'join', 'disconnect', 'leave']),
  );
});

test('who leaves while it connects joins nothing', async () => {
  // Keeps the connecting under way for 200 milliseconds, so that `close` falls into the middle of
  // it.
  await fault({ path: '/services/video/connect', delayMs: 200 });
  enter();
  close();
  await vi.waitFor(async () => expect(await operations()).toEqual(['connect', 'disconnect']));
  expect([state.call, streamClient.videoClient.hasUser]).toEqual([undefined, false]);
});
