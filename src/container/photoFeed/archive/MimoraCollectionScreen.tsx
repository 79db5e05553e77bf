/*
 * Shows the selected artist's archived posts as one long list, under a banner and a header of
 * counts. The outer component logs the view and provides the waiting and failed states; the inner
 * one reads both queries, which may suspend, and so has to sit inside that Section. Pulling down
 * and the callback given to useAfterEdit run the same refresh of both queries, while reaching the
 * end only asks for more posts.
 */
import { useEffect } from 'react';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { artistQuery, useCurrentArtistId, useReadTogether, useRefreshControl } from '@/data';
import { Section, TabErrorOccurredView } from '@/design-system/components/failure';
import { LongList } from '@/design-system/components/longList';
import { useAfterEdit } from '../useAfterEdit';
import { CollectionAllItem } from './CollectionAllItem';
import { MimoraArchiveDescriptionBanner } from './MimoraArchiveDescriptionBanner';
import { MimoraArchiveSummaryHeader } from './MimoraArchiveSummaryHeader';
import { MimoraCollectionEmptyPlaceholder } from './MimoraCollectionEmptyPlaceholder';
import { MimoraCollectionSkeleton } from './MimoraCollectionSkeleton';
import { openCollectionStatus } from './openCollectionStatus';
import {
  archivedMimorasQuery,
  useGetArchivedMimoraSuspenseInfinite,
} from './useGetArchivedMimoraSuspenseInfinite';
import {
  archivedMimoraStatusQuery,
  useGetArchivedMimoraStatus,
} from './useGetArchivedMimoraStatus';

/** Three screens of cards: a fast fling outruns the list's own number of rows. */
const ROWS_READY_WITHIN = 2000;

/** The photos that fans have kept beyond their day. */
export default function MimoraCollectionScreen() {
  const artistId = useCurrentArtistId();
  // The artist's id is not sent with the event, yet it is the dependency: a change of artist while
  // the screen stays mounted counts as a new view.
  useEffect(() => logEvent(ANALYTICS_EVENT_KEY.VIEW_MIMORA, { segment: 'archive' }), [artistId]);
  return (
    <Section
      waiting={<MimoraCollectionSkeleton />}
      failed={(retry) => <TabErrorOccurredView onRefresh={retry} />}
    >
      <Archive />
    </Section>
  );
}

function Archive() {
  const artistId = useCurrentArtistId();
  // Names both queries before either hook below reads one. A hook that suspends stops the render
  // at its line, so on its own the second read could not begin until the first had answered.
  useReadTogether(artistQuery(archivedMimoraStatusQuery, artistId), archivedMimorasQuery(artistId));
  const { collectionStatus, refetchArchivedMimoraStatus } = useGetArchivedMimoraStatus();
  const { archivedMimoras, refetchArchivedMimoras, ...list } =
    useGetArchivedMimoraSuspenseInfinite();
  // Both are refetched in one go, so that the counts in the header and the rows beneath them do
  // not drift apart.
  const { isRefreshing, handleRefresh } = useRefreshControl({
    refetchFunctions: [refetchArchivedMimoraStatus, refetchArchivedMimoras],
  });
  const refresh = () => void handleRefresh();
  useAfterEdit('tab', refresh);

  // Judged by the rows and not by the counts. The empty page gets the same refresh, so the first
  // photo kept can bring the list back.
  if (archivedMimoras.length === 0) {
    return <MimoraCollectionEmptyPlaceholder isRefreshing={isRefreshing} onPullRefresh={refresh} />;
  }
  return (
    <>
      <MimoraArchiveDescriptionBanner />
      <LongList
        data={archivedMimoras}
        hasStatelessRows
        drawDistance={ROWS_READY_WITHIN}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => <CollectionAllItem data={item} />}
        ListHeaderComponent={
          <MimoraArchiveSummaryHeader
            {...collectionStatus}
            onIconButtonPressed={() => openCollectionStatus(collectionStatus)}
          />
        }
        showsVerticalScrollIndicator={false}
        refreshing={isRefreshing}
        onRefresh={refresh}
        onEndReached={list.fetchNextMimoraArchives}
        isLoadingMore={list.isLoadingMore}
      />
    </>
  );
}
