/*
 * Holds which members of the current artist the feed is narrowed down to, and turns them into ids
 * for the server. The choice lives in useStateOfArtist, so it falls back to nobody when the artist
 * changes, and the ids are worked out from it anew on each render. Applying and resetting both
 * change the state and log an event.
 */
import { useEffect } from 'react';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { useCurrentArtistId } from '@/data';
import { useGetArtistDetails } from '@/data/artist/useGetArtistDetails';
import type { ArtistMembers } from '@/domain/artist';
import { logReset } from './useMimoraTagFilter';
import { useStateOfArtist } from './useStateOfArtist';

/** What the server is told of chosen members. */
export const memberIdsOf = (members: readonly ArtistMembers[]) =>
  members.map(({ id }) => id).filter((id) => id > 0);

const NOBODY: ArtistMembers[] = [];

/** The members of the selected artist whom the feed shows, in the order of choosing. */
export function useMimoraArtistFilter() {
  const artistId = useCurrentArtistId();
  const { artistList, refetchArtistFilter } = useGetArtistDetails();
  const [selectedArtistFilter, setSelectedArtistFilter] = useStateOfArtist(NOBODY);
  // Effects run after the first render too, so a reset is logged on mount as well as on a change
  // of artist.
  useEffect(logReset, [artistId]);

  const handleApplyMemberFilter = (members: ArtistMembers[]) => {
    setSelectedArtistFilter(members);
    logEvent(ANALYTICS_EVENT_KEY.APPLY_MULTI_MEMBER_FILTER, {
      from: 'mimora',
      members: members.map(({ name }) => name),
    });
  };

  const resetArtistFilter = () => {
    setSelectedArtistFilter(NOBODY);
    logReset();
  };

  return {
    artistList,
    selectedArtistFilter,
    artistMemberIds: memberIdsOf(selectedArtistFilter),
    handleApplyMemberFilter,
    resetArtistFilter,
    refetchMimoraArtistFilter: refetchArtistFilter,
  };
}
