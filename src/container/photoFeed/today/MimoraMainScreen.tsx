/*
 * Shows today's posts as a grid with the best posts and filters on top, and decides between
 * skeleton, empty page, failure and grid. The screen names the queries and logs visits. Inside it,
 * one component holds filters and best posts, and a section below reads the posts for the current
 * choice. That split lets the filters outlive a list that is loading or has failed.
 */
import type { BottomTabScreenProps } from '@react-navigation/bottom-tabs';
import { hashKey } from '@tanstack/react-query';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { artistQuery, useCurrentArtistId, useReadTogether, useRefreshControl } from '@/data';
import { artistMembersQuery } from '@/data/artist/useGetArtistDetails';
import { bestMimorasQuery, useGetBestMimoras } from '@/data/photoFeed';
import {
  Section,
  TabErrorOccurredView,
  withSuspenseFallback,
} from '@/design-system/components/failure';
import { FilterType } from '@/domain/photoFeed';
import type { AttendanceMissionParams } from '@/navigation/main/params/common';
import type { MimoraTabParamList } from '@/navigation/main/params/tabs';
import { mimoraTagsFilterQuery } from '../filters/useMimoraTagFilter';
import { useAfterEdit } from '../useAfterEdit';
import { EmptyMimoras, MimoraMainEmptyPlaceholder } from './EmptyMimoras';
import { MimoraGrid } from './MimoraGrid';
import { MimoraMainSkeleton } from './MimoraMainSkeleton';
import { MimoraPostingButton } from './MimoraPostingButton';
import { firstMimorasQuery, useGetMimorasSuspenseInfinite } from './useGetMimorasSuspenseInfinite';
import { useMimoraVisits } from './useMimoraVisits';
import { useTodayFilters, type TodayFilters } from './useTodayFilters';

/** What fans have posted today. */
export default function MimoraMainScreen(props: BottomTabScreenProps<MimoraTabParamList, 'today'>) {
  const artistId = useCurrentArtistId();
  // Named here, above the boundary in which the page waits, so the reads need not begin one after
  // another as the components below come to them. The first posts are those of the newest order
  // with no member or tag chosen.
  useReadTogether(
    firstMimorasQuery(artistId),
    artistQuery(bestMimorasQuery, artistId),
    artistQuery(artistMembersQuery, artistId),
    mimoraTagsFilterQuery,
  );
  useMimoraVisits(props);
  return (
    <View style={styles.page}>
      <Today {...props.route.params} />
    </View>
  );
}

const Today = withSuspenseFallback(
  (mission: AttendanceMissionParams) => {
    // Held outside the section, so a retry or a failed list does not lose the choice. The record
    // of what was last logged lives in here too, and therefore carries over between the grid and
    // its failed form.
    const filters = useTodayFilters();
    const best = useGetBestMimoras();
    return (
      <>
        <Section
          waiting={<MimoraMainSkeleton />}
          failed={(retry) => <FailedPosts filters={filters} best={best} onRefresh={retry} />}
          retryOn={hashKey([filters.choice])}
        >
          <Posts filters={filters} best={best} />
        </Section>
        <MimoraPostingButton {...mission} />
      </>
    );
  },
  MimoraMainSkeleton,
  { isTabScreen: true },
);

interface PostsProps {
  filters: TodayFilters;
  best: ReturnType<typeof useGetBestMimoras>;
}

/**
 * Reads the posts and may suspend, in which case the section shows the skeleton. The best posts
 * come from the parent, with their refetch, so one pull renews both along with the members'
 * filter.
 */
function Posts({ filters, best: { bestPost, refetchBestPost } }: PostsProps) {
  const { mimoras, isChanging, refetchMimoras, fetchNextMimoras } = useGetMimorasSuspenseInfinite(
    filters.choice,
  );
  const { isRefreshing, handleRefresh } = useRefreshControl({
    refetchFunctions: [refetchMimoras, refetchBestPost, filters.refetchMimoraArtistFilter],
  });
  const refresh = () => void handleRefresh();
  useAfterEdit('tab', refresh);
  // While the old posts still stand in for the new ones, the choice is not yet settled and nothing
  // is logged.
  useLogApplied(filters, !isChanging);

  // The empty page has no filters, so it is shown only to a fan who has not used any. After a
  // reset the mark stays set, and the grid with its filters remains.
  if (mimoras.length === 0 && bestPost.length === 0 && !filters.hasAppliedFilter) {
    return <MimoraMainEmptyPlaceholder isRefreshing={isRefreshing} onPullToRefresh={refresh} />;
  }
  return (
    <MimoraGrid
      posts={mimoras}
      bestPost={bestPost}
      filters={filters}
      isChanging={isChanging}
      onEndReached={fetchNextMimoras}
      refreshing={isRefreshing}
      onRefresh={refresh}
      ListEmptyComponent={<EmptyMimoras />}
    />
  );
}

/** Below the filters, which may lead to posts that can be read. */
function FailedPosts({ filters, best, onRefresh }: PostsProps & { onRefresh: () => void }) {
  // A failure settles the choice as well, so it is logged without waiting.
  useLogApplied(filters, true);
  const failure = <TabErrorOccurredView onRefresh={onRefresh} />;
  // With no filter used and the order at its start value, the failure takes the whole section. The
  // order is tested by itself because changing it does not set the applied mark.
  if (!filters.hasAppliedFilter && filters.sortFilter === FilterType.NEW) return failure;
  return (
    <MimoraGrid
      posts={[]}
      bestPost={best.bestPost}
      filters={filters}
      ListEmptyComponent={failure}
    />
  );
}

/**
 * The event function reads the latest filters, while the listed values decide when it runs. It may
 * run more often than there is something to tell: choosing a member unsettles and settles the
 * list, but neither tags nor switch have changed, so the comparison in logApplied sends nothing.
 */
function useLogApplied(
  { artistId, selectedFilterList, isFilterRadioSelected, ...filters }: TodayFilters,
  isSettled: boolean,
) {
  const log = useEffectEvent(filters.logApplied);
  useEffect(() => {
    if (isSettled) log();
  }, [isSettled, artistId, selectedFilterList, isFilterRadioSelected]);
}

const styles = StyleSheet.create({ page: { flex: 1 } });
