import { endFaults, fault, received } from '../harness/sandbox';
import { afterEach, expect, test, vi } from 'vitest';
import { issueLiveToken } from '../../sandbox/world/liveTokens';

const { streamClient } = await import('@/core/live/streamClient');

const fan = { id: 'user_1001', profileImage: '' };
const { chatClient, videoClient } = streamClient;
const connect = (service: 'chat' | 'video', token = issueLiveToken(fan.id)) =>
  streamClient.connect(service, fan, token);
const operations = async (service: string) =>
  (await received(service)).map(({ operation }) => operation);

afterEach(async () => {
  await endFaults();
  await streamClient.disconnect();
});

test('disconnecting ends what is connected, once', async () => {
  expect(await connect('video')).toBe('connected');
  await streamClient.disconnect();
  await streamClient.disconnect();
  expect(await operations('chat')).toEqual([]);
  expect(await operations('video')).toEqual(['connect', 'disconnect']);
});

test('a refused token is told apart from a service that fails', async () => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  await fault({ path: '/services/chat/connect', status: 503 });
  expect(await connect('video', issueLiveToken('user_2'))).toBe('refused');
  expect(await connect('chat')).toBe('failed');
  expect([chatClient.hasUser, videoClient.hasUser]).toEqual([false, false]);
});

test('a viewer that opens right after another has closed stays connected', async () => {
  await connect('chat');
  void streamClient.disconnect();
  await connect('chat');
  expect(chatClient.hasUser).toBe(true);
});
