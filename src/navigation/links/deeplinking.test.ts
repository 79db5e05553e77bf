import { renderHook } from '@testing-library/react';
import { expect, it, vi } from 'vitest';
import { attribution } from '@/platform/attribution';
import { links } from '@/platform/links';
import { simulatedPhone } from '@/platform/phone/simulatedPhone';
import { SharedUIStore } from '@/stores';
import { useBrowserLinks } from './deeplinking';

/** Nobody is signed in, so a link that was followed waits here. */
const followed = () => SharedUIStore.getState().pendingDeeplink;

it('follows the start link once, and the links of the app that arrive later', async () => {
  vi.spyOn(links, 'getInitial').mockResolvedValue('tavio://shop');
  const campaigns = vi.spyOn(attribution, 'onDeepLink');
  vi.stubGlobal('open', vi.fn());

  const firstRoot = renderHook(() => useBrowserLinks());
  await vi.waitFor(() => expect(followed()).toBe('tavio://shop'));
  firstRoot.unmount();

  // A change of the language mounts the root anew.
  SharedUIStore.getState().setPendingDeeplink(undefined);
  renderHook(() => useBrowserLinks());
  simulatedPhone.openLink('https://example.test');
  await new Promise((done) => setTimeout(done));
  expect([followed(), simulatedPhone.opened]).toEqual([undefined, []]);

  simulatedPhone.openLink('tavio://live');
  await vi.waitFor(() => expect(followed()).toBe('tavio://live'));
  const tellCampaign = campaigns.mock.lastCall?.[0];
  tellCampaign?.({ status: 'FOUND', data: { deep_link_value: 'tavio://collect' } });
  await vi.waitFor(() => expect(followed()).toBe('tavio://collect'));
});
