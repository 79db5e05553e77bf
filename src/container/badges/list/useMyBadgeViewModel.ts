/*
 * Holds the state of the badge list: the chosen filters and the type being explained. The
 * selection becomes a request, the request decides which list is read, and the pages read so far
 * are turned into rows. While a newly chosen list loads, the last one's badges may stand in for
 * it, which is why the view is logged only for real data. Leaving the screen drops the cached
 * lists.
 */
import { useNavigation, type NavigationProp } from '@react-navigation/native';
import { useEffect, useEffectEvent, useMemo, useState } from 'react';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { getQueryClient, QUERY_KEYS, useCurrentArtistId, useRefreshControl } from '@/data';
import { useGetBadgeFilterList, useGetBadgeList } from '@/data/badges';
import { ALL_CATEGORY, type Badge, type BadgeFilters, type BadgeType } from '@/domain/badges';
import type { MainStackParamList } from '@/navigation/main/params';
import { toBadgeRows } from './badgeRows';
import {
  EVERYTHING,
  selectCategory,
  selectSubCategory,
  subCategoriesOf,
  toRequest,
} from './badgeSelection';
import { badgeTypeInfoKeyMap, isKnownType } from './badgeTypeInfo';

/**
 * One shared object, so that badgeFilters.type stays the same between renders while filters load;
 * a fresh one each time would defeat the memo of rows.
 */
const NO_FILTERS: BadgeFilters = { category: [], type: [] };
const ALL = ALL_CATEGORY.name;

export function useMyBadgeViewModel() {
  const navigation = useNavigation<NavigationProp<MainStackParamList>>();
  // Changed only through the functions of badgeSelection, which check a choice against the filters
  // and reset the sub-category when the category changes.
  const [selected, setSelected] = useState(EVERYTHING);
  const [infoType, setInfoType] = useState<BadgeType>();

  const filters = useGetBadgeFilterList();
  const badgeFilters = filters.data ?? NO_FILTERS;
  const request = toRequest(selected);
  const list = useGetBadgeList({ artistId: useCurrentArtistId(), ...request });
  const { data, isPlaceholderData } = list;
  const { isRefreshing, handleRefresh } = useRefreshControl({
    refetchFunctions: [filters.refetch, list.refetch],
  });

  // The last filter's badges, which stand in for the next one's, were counted before.
  const logView = useEffectEvent(() => {
    if (!data || isPlaceholderData) return;
    logEvent(ANALYTICS_EVENT_KEY.VIEW_ACTIVITY_BADGE_LIST, {
      badge_count: data.filteredCount,
      category: request.badgeCategory ?? ALL,
      sub_category: request.badgeSubCategory ?? ALL,
    });
  });
  // The selection is watched as well as the data. The event itself reads the request of the latest
  // render, so the logged filters match the badges counted.
  useEffect(() => logView(), [data, isPlaceholderData, selected]);

  // The next visit starts at the first page.
  useEffect(() => () => getQueryClient().removeQueries({ queryKey: QUERY_KEYS.badge.lists() }), []);

  // The request after the last badge brings nothing that a fan could wait for.
  const isAtEnd = list.isFetchingNextPage && data!.items.length >= data!.filteredCount;

  // Grouping goes through the badges once for each type, so it is repeated only when the types or
  // the data change, not when the sheet opens or closes.
  const rows = useMemo(
    () => toBadgeRows(badgeFilters.type, data?.items ?? [], data?.filteredCount ?? 0),
    [badgeFilters.type, data],
  );

  return {
    badgeFilters,
    selected,
    subCategoryItems: subCategoriesOf(badgeFilters, selected),
    badgeTotalCount: data?.totalCount ?? 0,
    rows,
    isFirstLoading: !filters.data || list.isFirstLoading,
    isFetching: filters.isFetching || (list.isFetching && !isAtEnd),
    isRefreshing,
    onRefresh: () => void handleRefresh(),
    fetchNextPage: list.fetchNextPage,

    // Choosing the current category again returns the same selection object, so the state does not
    // change and no other list is asked for. The click is logged all the same.
    onCategoryClick: (key: string) => {
      logEvent(ANALYTICS_EVENT_KEY.CLICK_BADGE_CATEGORY, { category: key });
      setSelected((before) => selectCategory(badgeFilters, before, key));
    },
    // An item that is not among the current category's sub-categories leaves the selection as it
    // was.
    onSubCategoryClick: (item: { key: string; value: string }) =>
      setSelected((before) => selectSubCategory(badgeFilters, before, item)),
    onBadgeItemPress: ({ id, badgeCategory, badgeType }: Badge) => {
      logEvent(ANALYTICS_EVENT_KEY.CLICK_ACTIVITY_BADGE_DETAIL, {
        badge_id: id,
        category: badgeCategory,
        type: badgeType,
      });
      navigation.navigate('MyBadgeDetailScreen', { id });
    },

    infoType,
    infoKeys: infoType ? badgeTypeInfoKeyMap[infoType] : [],
    closeInfo: () => setInfoType(undefined),
    // Headings carry type names worded by the server, which may include one without an explanation
    // here. Such a press is logged but opens no sheet, and infoKeys can rely on finding its type
    // in the map.
    onBadgeSectionInfoIconClick: (title: string) => {
      logEvent(ANALYTICS_EVENT_KEY.CLICK_BADGE_SECTION_DETAIL, { type: title });
      if (isKnownType(title)) setInfoType(title);
    },
    // The type is logged before it is cleared. Closing the sheet by closeInfo logs nothing.
    onBadgeSectionInfoBottomSheetCTAClick: () => {
      logEvent(ANALYTICS_EVENT_KEY.CLICK_BADGE_SECTION_DETAIL_CTA, { type: infoType });
      setInfoType(undefined);
    },
  };
}
