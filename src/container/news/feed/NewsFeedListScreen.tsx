/*
 * Shows the artist's posts under an app bar and plays a heart animation over them when a like has
 * been accepted. The app bar stays in place while the list sits in a section of its own, which
 * shows a skeleton during the first load and a retry view after a failure. The list's view model
 * supplies the posts and holds the flag that starts and ends the animation.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { ANALYTICS_EVENT_KEY, logEvent, SCREEN_NAME } from '@/core/analytics';
import { ANIM_HEART } from '@/design-system/assets/animations';
import { AppBar, AppBarVariant } from '@/design-system/components/appBar';
import { InlineErrorOccurredView, Section } from '@/design-system/components/failure';
import { FullScreenLottie } from '@/design-system/components/fullScreen';
import { LongList } from '@/design-system/components/longList';
import { SCREEN_STYLE } from '@/design-system/theme';
import type { MainScreenProps } from '@/navigation/main/mainRoutes';
import { SharedUIStore } from '@/stores';
import { NewsFeedItem } from './NewsFeedItem';
import { NewsFeedListSkeleton } from './NewsFeedListSkeleton';
import { useNewsFeedListViewModel } from './useNewsFeedListViewModel';

type Props = MainScreenProps<'NewsFeedListScreen'>;

/** What the selected artist has posted, newest first. */
export default function NewsFeedListScreen({ navigation }: Props) {
  const { t } = useTranslation();
  // Stands outside the section that waits, so the visit is logged even when the posts fail to
  // load.
  useEffect(() => logEvent(ANALYTICS_EVENT_KEY.VIEW_FEED), []);
  // Set on each focus and not just on mount, so the name is right again after the fan comes back
  // from a post's detail.
  useFocusEffect(() => SharedUIStore.getState().setScreenName(SCREEN_NAME.NEWS_FEED_LIST_SCREEN));

  return (
    <SafeAreaView edges={['top']} style={SCREEN_STYLE.container}>
      <AppBar variant={AppBarVariant.BACK_SHOP_VUNO} onLeftClick={navigation.goBack} />
      <Section
        waiting={<NewsFeedListSkeleton />}
        failed={(retry) => (
          <InlineErrorOccurredView
            loadedFailedTitle={t('CONTENTS_LOAD_FAILED')}
            loadedFailedDescription={t('CONTENTS_LOAD_FAILED_DESC')}
            retryButtonText={t('CONTENTS_LOAD_RETRY')}
            onRefresh={retry}
          />
        )}
      >
        <NewsFeedList navigation={navigation} />
      </Section>
    </SafeAreaView>
  );
}

/**
 * Split from the screen because its hook suspends: the section can only catch that when the hook
 * runs in a child.
 */
function NewsFeedList({ navigation }: Pick<Props, 'navigation'>) {
  // One flag serves all rows, so a row that scrolls away doesn't end the animation, and a second
  // like while it plays changes nothing.
  const list = useNewsFeedListViewModel();
  return (
    <>
      <LongList
        data={list.feedItems}
        keyExtractor={({ data }) => String(data.id)}
        renderItem={({ item }) => (
          <NewsFeedItem
            navigation={navigation}
            content={item}
            onLiked={() => list.setPlayLottie(true)}
          />
        )}
        ItemSeparatorComponent={Gap}
        contentContainerStyle={styles.content}
        refreshing={list.isRefetching}
        onRefresh={list.onRefresh}
        onEndReached={list.onPagination}
        isLoadingMore={list.isLoadingMore}
      />
      {list.playLottie && (
        <FullScreenLottie source={ANIM_HEART} onAnimationFinish={() => list.setPlayLottie(false)} />
      )}
    </>
  );
}

/**
 * Declared at module level, so the list gets the same component on each render and doesn't mount
 * the gaps anew.
 */
const Gap = () => <View style={styles.gap} />;

const styles = StyleSheet.create({
  content: { paddingHorizontal: 20, paddingVertical: 20 },
  gap: { height: 28 },
});
