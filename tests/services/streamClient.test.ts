import { expect, test } from 'vitest';
import { issueLiveToken } from '../../sandbox/world/liveTokens';
import { received } from '../harness/sandbox';

const { streamClient } = await import('@/core/live/streamClient');

const fan = { id: 'user_1001', profileImage: '' };
const operations = async (service: string) =>
  (await received(service)).map(({ operation }) => operation);

test('without chat only the video client connects, and disconnecting ends what is connected', async () => {
  await streamClient.connect(issueLiveToken(fan.id), fan, false);
  expect([streamClient.chatClient.hasUser, streamClient.videoClient.hasUser]).toEqual([
    false,
    true,
  ]);
  await streamClient.disconnect();
  await streamClient.disconnect();
  expect(await operations('chat')).toEqual([]);
  expect(await operations('video')).toEqual(['connect', 'disconnect']);
});

test('a refused token ends in a normal answer and skips the video', async () => {
  await streamClient.connect(issueLiveToken('user_2'), fan, true);
  expect(streamClient.videoClient.hasUser).toBe(false);
});

test('a viewer that opens right after another has closed stays connected', async () => {
  const token = issueLiveToken(fan.id);
  await streamClient.connect(token, fan, true);
  void streamClient.disconnect();
  await streamClient.connect(token, fan, true);
  expect([streamClient.chatClient.hasUser, streamClient.videoClient.hasUser]).toEqual([true, true]);
});
