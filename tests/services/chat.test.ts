import { expect, test, vi } from 'vitest';
import type { ChatEvent } from '@/platform/chat';
import { issueLiveToken } from '../../sandbox/world/liveTokens';
import { RECORDED_CHAT } from '../../sandbox/world/seed/liveChat/recorded';
import { control, endFaults, fault, server } from '../harness/sandbox';

const { createChatClient, SlowModeError } = await import('@/platform/chat');

const ON_AIR = 'live-501';
const sandbox = (does: object) => control('POST', 'chat', does);

async function idOf(email: string): Promise<string> {
  const { USER_ACCESS_TOKEN: token } = server.browserStart(email).credentials!;
  const headers = { authorization: `Bearer ${token}` };
  const answer = await fetch(`${server.url}/bff/v3/users/me`, { headers });
  const { profile } = (await answer.json()) as { profile: { id: number } };
  return `user_${profile.id}`;
}

/** Somebody on a phone of their own. */
async function enter(email: string, chat = ON_AIR) {
  const id = await idOf(email);
  const client = createChatClient('key', () => {});
  await client.connectUser({ id, profileImage: '' }, issueLiveToken(id));
  const [channel] = await client.queryChannels({ cid: `livestream:${chat}`, member: id });
  await channel?.watch();
  const heard: ChatEvent[] = [];
  client.on('all', (event) => heard.push(event));
  const texts = () => channel!.state.messages.map(({ text }) => text);
  return { id, client, channel: channel!, heard, texts };
}

test('a lost connection loses no message, and a lost answer doubles none', async () => {
  await sandbox({ silent: true });
  const haneul = await enter('haneul@tavio.test');
  const pado = await enter('pado@tavio.test');

  await fault({ path: '/services/chat/news', drop: true });
  await sandbox({ say: 'one' });
  await fault({ path: '/services/chat/send', lose: true, times: 1 });
  await expect(haneul.channel.send('two')).rejects.toThrow();
  await haneul.channel.send('two');
  await sandbox({ say: 'three' });
  await endFaults();
  await vi.waitFor(() => expect(pado.texts().slice(-3)).toEqual(['one', 'two', 'three']), 10_000);
  await pado.client.disconnectUser();
  await haneul.client.disconnectUser();
});

test('who writes the same twice is read twice, also while the first is on its way', async () => {
  await sandbox({ silent: true });
  const { channel, client, texts } = await enter('haneul@tavio.test');
  await fault({ path: '/services/chat/send', delayMs: 200 });
  await Promise.all([channel.send('haha'), channel.send('haha')]);
  await endFaults();
  await vi.waitFor(() => expect(texts().slice(-2)).toEqual(['haha', 'haha']));
  await client.disconnectUser();
});

test('slow mode refuses what comes too soon, and says for how long', async () => {
  await sandbox({ silent: true, slowModeSeconds: 30 });
  const { channel, client } = await enter('haneul@tavio.test');
  await channel.send('first');
  await expect(channel.send('second')).rejects.toBeInstanceOf(SlowModeError);
  expect(channel.state.slowModeEndsAt! - Date.now()).toBeGreaterThan(25_000);
  await sandbox({ slowModeSeconds: 0 });
  await client.disconnectUser();
});

test('a like reaches the fan whose message it was, a ban everybody', async () => {
  await sandbox({ silent: true });
  const haneul = await enter('haneul@tavio.test');
  const pado = await enter('pado@tavio.test');
  await haneul.channel.send('hello');
  await sandbox({ like: 'haneul@tavio.test' });
  await sandbox({ ban: 'pado@tavio.test', until: '2030-01-01T00:00:00Z' });

  const ban = { type: 'user.banned', user: { id: pado.id }, expiration: '2030-01-01T00:00:00Z' };
  await vi.waitFor(() => expect(pado.heard.at(-1)).toEqual(ban), 10_000);
  await vi.waitFor(() => expect(haneul.heard.at(-1)).toEqual(ban), 10_000);
  await expect(pado.channel.send('but')).rejects.toThrow('BANNED');
  const likes = haneul.heard.filter(({ type }) => type === 'artist-like');
  expect(likes.map(({ text }) => JSON.parse(text!) as object)).toMatchObject([{ text: 'hello' }]);
  expect(pado.heard.some(({ type }) => type === 'artist-like')).toBe(false);
  await pado.client.disconnectUser();
  await haneul.client.disconnectUser();
});

test('a recorded chat opens at what the fan has not read, and can be read both ways from there', async () => {
  const { channel } = await enter('fan@tavio.test', RECORDED_CHAT);
  const unread = channel.state.firstUnreadId!;
  const later = await channel.query({ from: unread, limit: 2000 });
  const earlier = await channel.query({ before: unread, limit: 2000 });
  expect([earlier.length, later.length, later[0]!.id]).toEqual([700, 1300, unread]);
  expect(later.slice(-100)).toEqual(channel.state.messages);

  await channel.markRead();
  const again = await enter('fan@tavio.test', RECORDED_CHAT);
  expect(again.channel.state.firstUnreadId).toBeUndefined();
});

test('who has not joined the member’s channel finds no chat', async () => {
  expect((await enter('fan@tavio.test')).channel).toBeUndefined();
});
