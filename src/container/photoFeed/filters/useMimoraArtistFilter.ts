import { useCallback, useEffect } from 'react';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { useCurrentArtistId } from '@/data';
import { useGetArtistDetails } from '@/data/artist/useGetArtistDetails';
import type { ArtistMembers } from '@/domain/artist';
import type { ValueOf } from '@/utils/constantRecord';
import { useStateOfArtist } from './useStateOfArtist';

export const MIMORA_ARTIST_FILTER_TYPE = { MAIN: 'MAIN', POSTING: 'POSTING' } as const;
export type MIMORA_ARTIST_FILTER_TYPE = ValueOf<typeof MIMORA_ARTIST_FILTER_TYPE>;

const NOBODY: ArtistMembers[] = [];

/** The chosen members of the selected artist, in the order of choosing. Only the feed's filter logs them. */
export function useMimoraArtistFilter(
  type: MIMORA_ARTIST_FILTER_TYPE = MIMORA_ARTIST_FILTER_TYPE.MAIN,
) {
  const artistId = useCurrentArtistId();
  const { artistList, refetchArtistFilter } = useGetArtistDetails();
  const [selectedArtistFilter, setSelectedArtistFilter] = useStateOfArtist(NOBODY);
  const isLogged = type === MIMORA_ARTIST_FILTER_TYPE.MAIN;

  const handleApplyMemberFilter = (members: ArtistMembers[]) => {
    setSelectedArtistFilter(members);
    if (!isLogged) return;
    logEvent(ANALYTICS_EVENT_KEY.APPLY_MULTI_MEMBER_FILTER, {
      from: 'mimora',
      members: members.map(({ name }) => name),
    });
  };

  const logReset = useCallback(() => {
    if (isLogged) logEvent(ANALYTICS_EVENT_KEY.CLICK_MIMORA_FILTER_RESET);
  }, [isLogged]);
  useEffect(logReset, [artistId, logReset]);

  const resetArtistFilter = () => {
    setSelectedArtistFilter(NOBODY);
    logReset();
  };

  return {
    artistList,
    selectedArtistFilter,
    artistMemberIds: selectedArtistFilter.map(({ id }) => id).filter((id) => id > 0),
    handleApplyMemberFilter,
    resetArtistFilter,
    refetchMimoraArtistFilter: refetchArtistFilter,
  };
}
