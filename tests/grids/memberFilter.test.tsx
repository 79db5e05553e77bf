/*
 * Renders the grid filter hook against a running sandbox server and checks which member it
 * selects, first for several starting values and then after new cards have changed the order. The
 * sandbox import has to stay on top: it starts the server and sets the global `tavio` before the
 * app's modules load.
 */
import { control } from '../harness/sandbox';
import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react';
import { Suspense, type PropsWithChildren } from 'react';
import { expect, test } from 'vitest';
import { useSpecialGridFilter } from '@/container/grids/special/useSpecialGridFilter';
import { getQueryClient, QUERY_KEYS } from '@/data';
import { ArtistStore } from '@/stores';
import { signIn } from '../wallet/signIn';

const FIRST_LIGHT = 11;

const wrapper = ({ children }: PropsWithChildren) => (
  <QueryClientProvider client={getQueryClient()}>
    <Suspense>{children}</Suspense>
  </QueryClientProvider>
);

async function shown(initialMember?: number | string) {
  const { result } = renderHook(() => useSpecialGridFilter(FIRST_LIGHT, initialMember), {
    wrapper,
  });
  // Reads `result.current` anew at each call, so it follows later renders and gives undefined
  // until the hook has a selection.
  const name = () => result.current?.filterData[result.current.filterSelected!]?.value;
  await waitFor(() => expect(name()).toBeDefined());
  return { name, result };
}

test('the member stays in view when new cards bring another one forward', async () => {
  await signIn('fan@tavio.test');
  ArtistStore.setState({
    currentArtistInfo: { id: 'vellora' } as ReturnType<
      typeof ArtistStore.getState
    >['currentArtistInfo'],
  });
  expect((await shown()).name()).toBe('Ilvane');
  expect((await shown(13)).name()).toBe('Mireth');
  // Links hold texts only, and a text is a name.
  expect((await shown('13')).name()).toBe('Ilvane');

  const { name, result } = await shown('Mireth');
  const place = result.current.filterSelected;
  for (const no of ['102d', '103d']) {
    const collectionId = `vellora-mirage01-tovelle-${no}`;
    await control('POST', 'cards', { to: 'fan@tavio.test', collectionId });
  }
  await act(() => getQueryClient().invalidateQueries({ queryKey: QUERY_KEYS.grids.all }));
  // The selection is an index. Waiting until it differs proves that the new order has arrived;
  // otherwise the name could pass on the old list.
  await waitFor(() => expect(result.current.filterSelected).not.toBe(place));
  expect(name()).toBe('Mireth');
});
