/*
 * Builds the scrolling news page out of the sections that the news query returns. The same list is
 * walked twice, once for banners and once for previews, with the notice banners between them, so
 * the kind of a section decides its place before its position in the list does. A list of feed,
 * bar, banner is drawn as bar, banner, notices, feed. Pulling the page reruns the caller's reads
 * together with its own two.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { useCurrentArtistId, useReadTogether, useRefreshControl } from '@/data';
import { PullToRefresh } from '@/design-system/components/refresh';
import type { NewsSection } from '@/domain/newsSections';
import { MainBanners } from './banners/MainBanners';
import { MainNoticeCarousel } from './carousel/MainNoticeCarousel';
import { NoticeBanners } from './carousel/NoticeBanners';
import { mainNewsQueries } from './mainNewsQueries';
import { MainTabSkeleton } from './MainTabSkeleton';
import { MainExclusiveSection } from './previews/MainExclusiveSection';
import { MainFeedSection } from './previews/MainFeedSection';
import { useChallengesIfKnown } from './useChallengesIfKnown';
import { useGetMainBannerNotice } from './useGetMainBannerNotice';
import { useGetNews } from './useGetNews';

interface MainTabContentProps {
  /** What is read anew along with the news when the page is pulled. */
  refetchFunctions: (() => Promise<unknown>)[];
  onLayout: () => void;
  /** Something floats over its end. */
  isEndCovered: boolean;
}

/** The artist's news: first what is advertised, then the notices, then a look into the lists. */
export function MainTabContent({ refetchFunctions, onLayout, isEndCovered }: MainTabContentProps) {
  useReadTogether(...mainNewsQueries(useCurrentArtistId()));
  const { news, refetchNews } = useGetNews();
  const { noticeBanner, refetchNoticeBanner } = useGetMainBannerNotice();
  const { challengeList, isReading } = useChallengesIfKnown();
  const { isRefreshing, handleRefresh } = useRefreshControl({
    refetchFunctions: [...refetchFunctions, refetchNews, refetchNoticeBanner],
  });
  // Stands below the hooks so that their order is the same on each render. While the skeleton is
  // up there is no ScrollView, and onLayout isn't called.
  if (isReading) return <MainTabSkeleton />;

  // A bar is drawn even without contents, since MainBanners can still have an offer or a follow
  // card to show. Other types fall through and draw nothing.
  const drawBanner = (section: NewsSection, index: number) => {
    switch (section.type) {
      case 'bar':
        return <MainBanners key={index} section={section} challengeList={challengeList} />;
      case 'banner':
        return <MainNoticeCarousel key={index} section={section} />;
    }
  };
  // Missing and empty contents both give null, so no preview appears without entries. Its index
  // keys can't clash with those of the banners, because the two results are separate arrays.
  const drawPreview = (section: NewsSection, index: number) => {
    if (!section.contents?.length) return null;
    switch (section.type) {
      case 'feed':
        return <MainFeedSection key={index} section={section} />;
      case 'exclusive':
        return <MainExclusiveSection key={index} section={section} />;
    }
  };

  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      contentContainerStyle={[styles.content, isEndCovered && styles.coveredEnd]}
      onLayout={onLayout}
      refreshControl={
        <PullToRefresh refreshing={isRefreshing} onRefresh={() => void handleRefresh()} />
      }
    >
      {news.sections.map(drawBanner)}
      {noticeBanner.length > 0 && <NoticeBanners data={noticeBanner} />}
      {news.sections.map(drawPreview)}
    </ScrollView>
  );
}

/**
 * coveredEnd comes later in the style list, so its 96 replaces the 40 while something floats over
 * the end.
 */
const styles = StyleSheet.create({
  content: { paddingTop: 16, paddingBottom: 40 },
  coveredEnd: { paddingBottom: 96 },
});
