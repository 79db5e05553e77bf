import { useSuspenseQuery } from '@tanstack/react-query';
import { QUERY_KEYS } from '@/data';
import { getGrid } from '@/domain/grids';

/** How far the grid is filled to which a card belongs. */
export function useGetGridStatusCount({ tokenId }: { tokenId: number }) {
  const asked = { tokenId: String(tokenId) };
  const { data } = useSuspenseQuery({
    queryKey: QUERY_KEYS.grids.statusCount(asked),
    queryFn: async () => (await getGrid().gridControllerGetGridStatusCount(asked)).data,
  });
  return data;
}
