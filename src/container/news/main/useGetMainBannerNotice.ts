/*
 * Describes the request for the main banners as a query object, kept apart from the hook that
 * reads it. The hook suspends until there is an answer, so its callers have no loading state to
 * handle.
 */
import { QUERY_KEYS, useArtistSuspenseQuery, type ArtistSuspenseQueryOptions } from '@/data';
import type { Notice } from '@/domain/notices';
import { mapWhole, withParts } from '@/domain/wholeRecords';
import { getNotice } from '../noticeApi';

export const mainBannerNoticeQuery: ArtistSuspenseQueryOptions<
  { artistId?: string },
  { result: Notice[] },
  Notice[]
> = {
  queryKey: QUERY_KEYS.notice.mainBanner,
  queryFnController: getNotice().noticeControllerGetNoticeMainBanners,
  // Callers get the bare list, already taken out of the answer's result field.
  select: ({ result }) => mapWhole(result, (notice) => withParts(notice, 'id')),
};

/** The selected artist's notices of the moment. */
export function useGetMainBannerNotice() {
  const { data: noticeBanner, refetch: refetchNoticeBanner } =
    useArtistSuspenseQuery(mainBannerNoticeQuery);
  return { noticeBanner, refetchNoticeBanner };
}
