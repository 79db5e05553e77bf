/*
 * Keeps what the user has chosen among the tag groups and the self-made switch, and derives from
 * both the tag ids that posts may have. The groups come from a suspense query, so they are there
 * by the time the hook returns. The two choices are separate useStateOfArtist states, which begin
 * anew with another artist. The rules for combining them are in mimoraTags, which gets both as one
 * choice.
 */
import { queryOptions, useSuspenseQuery } from '@tanstack/react-query';
import { useEffect } from 'react';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { getLanguageHeader } from '@/core/api';
import { QUERY_KEYS, useCurrentArtistId } from '@/data';
import { getMimora, type MimoraTagFilter } from '@/domain/photoFeed';
import { chosenGroups, chosenTagIds, toggleGroup } from './mimoraTags';
import { useStateOfArtist } from './useStateOfArtist';

/** The same for every artist. */
export const mimoraTagsFilterQuery = queryOptions({
  queryKey: QUERY_KEYS.mimoras.tagsFilter(),
  queryFn: async () =>
    (await getMimora().mimoraControllerGetMimoraTagsFilter(getLanguageHeader())).data,
});

const NO_GROUPS: MimoraTagFilter[] = [];
export const logReset = () => logEvent(ANALYTICS_EVENT_KEY.CLICK_MIMORA_FILTER_RESET);

/** What kinds of pictures the feed is narrowed down to. */
export function useMimoraTagFilter() {
  const artistId = useCurrentArtistId();
  const { data: mimoraTagsFilter } = useSuspenseQuery(mimoraTagsFilterQuery);
  const [selectedFilterList, setSelectedFilterList] = useStateOfArtist(NO_GROUPS);
  const [isFilterRadioSelected, setIsFilterRadioSelected] = useStateOfArtist(false);
  useEffect(logReset, [artistId]);

  const choice = {
    groups: mimoraTagsFilter,
    selected: selectedFilterList,
    isSelfMade: isFilterRadioSelected,
  };
  return {
    mimoraTagsFilter,
    selectedFilterList,
    isFilterRadioSelected,
    selectedTagIds: chosenTagIds(choice),
    // With no group chosen this gives the names of all groups while the self-made switch is on,
    // and an empty list while it is off.
    extractFilterGroup: () => chosenGroups(choice).map(({ filterGroup }) => filterGroup),
    onPressFilterItem: (group: MimoraTagFilter) =>
      setSelectedFilterList(toggleGroup(selectedFilterList, group)),
    onPressRadioButton: () => {
      // Worked out from the state before the press, so it names the one that the press leads to: a
      // switch that is on logs 'off'.
      const status = isFilterRadioSelected ? 'off' : 'on';
      logEvent(ANALYTICS_EVENT_KEY.CLICK_MIMORA_SOURCE_FILTER, { status });
      setIsFilterRadioSelected(!isFilterRadioSelected);
    },
    resetTagFilter: () => {
      setSelectedFilterList([]);
      logReset();
    },
  };
}
