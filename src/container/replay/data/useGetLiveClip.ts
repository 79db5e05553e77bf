/*
 * Reads one replay with a suspense query, so liveClip is there whenever the hook returns; a failed
 * first load is thrown while rendering.
 */
import { useSuspenseQuery } from '@tanstack/react-query';
import { QUERY_KEYS } from '@/data';
import { liveClipsApi } from '@/domain/liveClips';

/** One replay. The screen waits for it. */
export function useGetLiveClip({ id }: { id: number }) {
  const { data: liveClip } = useSuspenseQuery({
    queryKey: QUERY_KEYS.liveClips.detail({ liveClipId: id }),
    queryFn: async () => (await liveClipsApi.getLiveClip(id)).data,
  });
  return { liveClip };
}
