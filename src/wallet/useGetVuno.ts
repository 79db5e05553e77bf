import { useQuery } from '@tanstack/react-query';
import { QUERY_KEYS, useGetMe } from '@/data';
import { useArtistStore } from '@/stores';
import { readVunoBalance } from './readVunoBalance';

const REPEAT_MS = 20_000;

/** The user's balance of the current artist's token. */
export function useGetVuno() {
  const vunoTokenId = useArtistStore((state) => state.currentArtistInfo?.vunoTokenId) ?? 0;
  const address = useGetMe().meData?.address ?? '';
  const enabled = vunoTokenId !== 0 && address !== '';

  const { data, isLoading, isError } = useQuery({
    queryKey: QUERY_KEYS.vuno({ address, vunoTokenId }),
    queryFn: () => readVunoBalance(address, vunoTokenId),
    enabled,
    refetchInterval: REPEAT_MS,
    // The next read comes soon enough.
    retry: false,
    // Without a connection the read fails, so that nobody takes an unknown balance for none.
    networkMode: 'always',
  });
  return {
    vunoAmount: data,
    isVunoAmountFirstFetchingOrError: enabled && (isLoading || isError),
  };
}
