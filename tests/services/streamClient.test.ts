import { endFaults, fault, received } from '../harness/sandbox';
import { afterEach, expect, test, vi } from 'vitest';
import { issueLiveToken } from '../../sandbox/world/liveTokens';

const { streamClient } = await import('@/core/live/streamClient');

const fan = { id: 'user_1001', profileImage: '' };
const { chatClient, videoClient } = streamClient;
const hasUser = () => [chatClient.hasUser, videoClient.hasUser];
const operations = async (service: string) =>
  (await received(service)).map(({ operation }) => operation);

afterEach(async () => {
  await endFaults();
  await streamClient.disconnect();
});

test('without chat only the video client connects, and disconnecting ends what is connected', async () => {
  expect(await streamClient.connect(issueLiveToken(fan.id), fan, false)).toBe('connected');
  expect(hasUser()).toEqual([false, true]);
  await streamClient.disconnect();
  await streamClient.disconnect();
  expect(await operations('chat')).toEqual([]);
  expect(await operations('video')).toEqual(['connect', 'disconnect']);
});

test('a refused token is told apart from a service that fails', async () => {
  const error = vi.spyOn(console, 'error').mockImplementation(() => {});
  expect(await streamClient.connect(issueLiveToken('user_2'), fan, true)).toBe('refused');
  expect(hasUser()).toEqual([false, false]);

  await fault({ path: '/services/chat/connect', status: 503 });
  expect(await streamClient.connect(issueLiveToken(fan.id), fan, true)).toBe('failed');
  expect(hasUser()).toEqual([false, true]);
  await endFaults();
  expect(await streamClient.connect(issueLiveToken(fan.id), fan, true)).toBe('connected');
  expect(hasUser()).toEqual([true, true]);
  error.mockRestore();
});

test('a viewer that opens right after another has closed stays connected', async () => {
  const token = issueLiveToken(fan.id);
  await streamClient.connect(token, fan, true);
  void streamClient.disconnect();
  await streamClient.connect(token, fan, true);
  expect(hasUser()).toEqual([true, true]);
});
