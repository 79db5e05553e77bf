import { useRef } from 'react';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { useCurrentArtistId } from '@/data';
import type { ArtistMembers } from '@/domain/artist';
import type { MimoraTagFilter } from '@/domain/photoFeed';
import { useMimoraArtistFilter } from '../filters/useMimoraArtistFilter';
import { useMimoraSortFilter } from '../filters/useMimoraSortFilter';
import { useMimoraTagFilter } from '../filters/useMimoraTagFilter';
import { useStateOfArtist } from '../filters/useStateOfArtist';

interface Logged {
  artistId?: string;
  selectedFilterList?: readonly MimoraTagFilter[];
  isFilterRadioSelected?: boolean;
}

/** All that a fan chooses about the posts of today. */
export function useTodayFilters() {
  const artistId = useCurrentArtistId();
  const sort = useMimoraSortFilter();
  const members = useMimoraArtistFilter();
  const tags = useMimoraTagFilter();
  // Once they have filtered, the way back stays, also above an empty list.
  const [hasAppliedFilter, setHasAppliedFilter] = useStateOfArtist(false);
  const logged = useRef<Logged>({});

  /** Tells of the choice once its posts are there, or could not be read. */
  const logApplied = () => {
    const { selectedFilterList, isFilterRadioSelected, extractFilterGroup } = tags;
    const before = logged.current;
    logged.current = { artistId, selectedFilterList, isFilterRadioSelected };
    // Another artist begins without groups, and that counts as a choice of its own.
    if (before.artistId !== artistId || before.selectedFilterList !== selectedFilterList) {
      const properties = { types: extractFilterGroup() };
      logEvent(ANALYTICS_EVENT_KEY.APPLY_MIMORA_TYPE_FILTER, properties);
    }
    if (before.isFilterRadioSelected !== isFilterRadioSelected) {
      const status = isFilterRadioSelected ? 'on' : 'off';
      logEvent(ANALYTICS_EVENT_KEY.APPLY_MIMORA_SOURCE_FILTER, { status });
    }
  };

  return {
    ...sort,
    ...members,
    ...tags,
    artistId,
    hasAppliedFilter,
    logApplied,
    choice: {
      filter: sort.sortFilter,
      artistMemberIds: members.artistMemberIds,
      inTagIds: tags.selectedTagIds,
    },
    handleApplyMemberFilter: (chosen: ArtistMembers[]) => {
      members.handleApplyMemberFilter(chosen);
      if (chosen.length > 0) setHasAppliedFilter(true);
    },
    onPressFilterItem: (group: MimoraTagFilter) => {
      tags.onPressFilterItem(group);
      setHasAppliedFilter(true);
    },
    onPressRadioButton: () => {
      tags.onPressRadioButton();
      setHasAppliedFilter(true);
    },
    resetFilter: () => {
      tags.resetTagFilter();
      members.resetArtistFilter();
      setHasAppliedFilter(true);
    },
  };
}

export type TodayFilters = ReturnType<typeof useTodayFilters>;
