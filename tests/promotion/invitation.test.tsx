/*
 * Checks who sees the banner for a first purchase. Each row signs a person in, sets the current
 * artist and renders the banner's hook against the sandbox, which is reset once before all rows.
 * The answer depends on the pair of person and artist: the same fan is invited for ondrel and not
 * for vellora.
 */
import { control } from '../harness/sandbox';
import {
  NavigationContext,
  type NavigationProp,
  type ParamListBase,
} from '@react-navigation/native';
import { QueryClientProvider } from '@tanstack/react-query';
import { renderHook, waitFor } from '@testing-library/react';
import { Suspense, type ReactNode } from 'react';
import { beforeAll, expect, test } from 'vitest';
import { useFirstPurchasePromotionBanner } from '@/container/promotion';
import { getQueryClient } from '@/data';
import type { Artist } from '@/domain/artist';
import { ArtistStore } from '@/stores';
import { signIn } from '../purchases/harness';

/**
 * The navigation is an empty object: a hook can find it in the context, but calling a method of it
 * would throw.
 */
const wrapper = ({ children }: { children: ReactNode }) => (
  <NavigationContext value={{} as NavigationProp<ParamListBase>}>
    <QueryClientProvider client={getQueryClient()}>
      <Suspense>{children}</Suspense>
    </QueryClientProvider>
  </NavigationContext>
);

beforeAll(() => control('POST', 'reset'));

test.each([
  { who: 'new@tavio.test', artist: 'vellora', isInvited: true },
  { who: 'fan@tavio.test', artist: 'vellora', isInvited: false },
  { who: 'fan@tavio.test', artist: 'ondrel', isInvited: true },
  // No pack of theirs brings the offer.
  { who: 'fan@tavio.test', artist: 'pyxane', isInvited: false },
  { who: 'offer@tavio.test', artist: 'vellora', isInvited: false },
  { who: 'collector@tavio.test', artist: 'vellora', isInvited: false },
  { who: 'elsewhere@tavio.test', artist: 'vellora', isInvited: false },
])('$who is invited to a first purchase of $artist: $isInvited', async (expected) => {
  await signIn(expected.who);
  ArtistStore.setState({ currentArtistInfo: { id: expected.artist } as Artist });
  const { result } = renderHook(useFirstPurchasePromotionBanner, { wrapper });
  // The result is null until the hook has rendered to its end, and reading the banner's field
  // before that would throw.
  await waitFor(() => expect(result.current).toBeTruthy());
  expect(result.current.isPromotionBannerVisible).toBe(expected.isInvited);
});
