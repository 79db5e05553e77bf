/*
 * Checks that a second visit to somebody's profile doesn't act on an old answer about what they
 * show. A fan's page reads the visibility into the query cache, the owner then hides the badge,
 * and a new page records at each render what it would ask for. The order matters: the cache must
 * hold the old answer before the owner changes it.
 */
import { server } from '../harness/sandbox';
import { QueryClientProvider } from '@tanstack/react-query';
import { render, screen } from '@testing-library/react';
import { Suspense, type PropsWithChildren } from 'react';
import { expect, test, vi } from 'vitest';
import { getQueryClient } from '@/data';
import { useGetProfileVisibility } from '@/data/profile';
import { ArtistStore } from '@/stores';
import { renewToken } from '../wallet/signIn';

const PAPERWHALE = 1010;

const wrapper = ({ children }: PropsWithChildren) => (
  <QueryClientProvider client={getQueryClient()}>
    <Suspense>{children}</Suspense>
  </QueryClientProvider>
);

/** Says each time what a page would ask for. */
function Page({ asked }: { asked: string[] }) {
  const { userProfileVisibility, isOutdated } = useGetProfileVisibility({
    userId: PAPERWHALE,
    refetchOnMount: true,
  });
  const shown = isOutdated ? 'waits' : `badge ${userProfileVisibility.badge}`;
  asked.push(shown);
  return shown;
}

/**
 * Goes past the query client, whose cached answer therefore still says that the badge is shown.
 */
async function hide() {
  const { USER_ACCESS_TOKEN } = server.browserStart('paperwhale@tavio.test').credentials!;
  await fetch(`${server.url}/bff/v3/users/me/profile-visibility`, {
    method: 'PATCH',
    headers: { authorization: `Bearer ${USER_ACCESS_TOKEN}` },
    body: JSON.stringify({ artistId: 'vellora', badge: false }),
  });
}

test('what has been hidden since the last visit is not asked for, although it was shown then', async () => {
  await renewToken('fan@tavio.test');
  ArtistStore.setState({ currentArtistInfo: { id: 'vellora' } as never });
  const first = render(<Page asked={[]} />, { wrapper });
  await screen.findByText('badge true');
  first.unmount();
  await hide();
  // An answer of the last three seconds would still count as new.
  vi.setSystemTime(Date.now() + 3100);

  // Keeps what each render says, since the last text alone would not tell that the old badge was
  // used for a moment.
  const asked: string[] = [];
  render(<Page asked={asked} />, { wrapper });
  await screen.findByText('badge false');
  expect(asked).not.toContain('badge true');
});
