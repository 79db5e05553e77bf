/*
 * Runs the hook for one owned card against the sandbox, without a browser page, and checks which
 * failed refetch reaches the error boundary. The card is loaded first, so the query client already
 * holds it when the faults begin. A 400 on its path must leave `hasFailed` false, while a 404 must
 * set it.
 */
import { control, endFaults, fault } from '../harness/sandbox';
import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react';
import { Suspense, type PropsWithChildren } from 'react';
import { expect, test, vi } from 'vitest';
import { getQueryClient } from '@/data';
import { useGetVosselOwnedByMeByTokenId } from '@/data/cards';
import { ErrorBoundary } from '@/design-system/components/failure';
import { signIn } from '../wallet/signIn';

test('a card that has left meanwhile is not shown from memory, an outage takes none away', async () => {
  // React reports what the boundary catches.
  vi.spyOn(console, 'error').mockImplementation(() => undefined);
  await signIn('fan@tavio.test');
  const { tokenIds } = await control<{ tokenIds: [number] }>('POST', 'cards', {
    to: 'fan@tavio.test',
  });
  let hasFailed = false;
  const wrapper = ({ children }: PropsWithChildren) => (
    <QueryClientProvider client={getQueryClient()}>
      <ErrorBoundary onError={() => (hasFailed = true)} fallback={() => null}>
        <Suspense>{children}</Suspense>
      </ErrorBoundary>
    </QueryClientProvider>
  );
  const { result } = renderHook(() => useGetVosselOwnedByMeByTokenId(tokenIds[0]), { wrapper });
  // The faults may only start after this: a first read that failed would have no card in memory to
  // test.
  await waitFor(() => expect(result.current?.vosselData?.tokenId).toBe(tokenIds[0]));

  const path = `/bff/v3/owned-by/me/${tokenIds[0]}`;
  await fault({ path, status: 400 });
  await act(() => result.current.refetchVossel());
  expect(hasFailed).toBe(false);
  // Ends the 400 before the 404 is set on the same path, so that the second refetch meets only the
  // new answer.
  await endFaults();
  await fault({ path, status: 404 });
  await act(() => result.current.refetchVossel());
  await waitFor(() => expect(hasFailed).toBe(true));
});
