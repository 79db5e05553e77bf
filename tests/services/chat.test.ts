import { expect, test } from 'vitest';
import { issueLiveToken } from '../../sandbox/world/liveTokens';
import { RECORDED_CHAT } from '../../sandbox/world/seed/liveChat/recorded';
import '../harness/sandbox';

const { createChatClient } = await import('@/platform/chat');

const FAN = 'user_1001';

async function enter(userId: string, id: string) {
  const client = createChatClient('key', () => {});
  await client.connectUser({ id: userId, profileImage: '' }, issueLiveToken(userId));
  const [channel] = await client.queryChannels({ cid: `livestream:${id}`, member: userId });
  await channel?.watch();
  return { client, channel: channel! };
}

test('a recorded chat opens at what the user has not read, and can be read both ways from there', async () => {
  const { channel } = await enter(FAN, RECORDED_CHAT);
  const unread = channel.state.firstUnreadId!;
  const later = await channel.query({ from: unread, limit: 2000 });
  const earlier = await channel.query({ before: unread, limit: 2000 });
  expect([earlier.length, later.length, later[0]!.id]).toEqual([700, 1300, unread]);
  expect(later.slice(-100)).toEqual(channel.state.messages);

  await channel.markRead();
  const again = await enter(FAN, RECORDED_CHAT);
  expect(again.channel.state.firstUnreadId).toBeUndefined();
});
