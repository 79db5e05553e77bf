import { control, endFaults, fault } from '../harness/sandbox';
import { afterEach, expect, test, vi } from 'vitest';
import { onServiceEvent } from '@/platform/hosted/hostedService';

afterEach(endFaults);

test('an event arrives once, also when the way to the services breaks after it', async () => {
  const handler = vi.fn<(update: { updatedKeys: string[] }) => void>();
  const stop = onServiceEvent('remote-config', 'updated', handler);
  const keys = () => handler.mock.calls.flatMap(([{ updatedKeys }]) => updatedKeys);
  await new Promise((resolve) => setTimeout(resolve, 200));

  await fault({ path: '/services/events', status: 503, times: 1 });
  await control('POST', 'remote-config', { first: 1 });
  await vi.waitFor(() => expect(keys()).toEqual(['first']));
  await control('POST', 'remote-config', { second: 2 });
  await vi.waitFor(() => expect(keys()).toContain('second'), { timeout: 5000 });
  expect(keys()).toEqual(['first', 'second']);
  stop();
});
