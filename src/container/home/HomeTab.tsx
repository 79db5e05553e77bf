/*
 * Puts the home page together from backdrop, app bar and tab pages. Without an artist it shows a
 * loading sign; with one, it holds the pages back while the start challenge is awaited, because
 * the answer decides which tab comes first. The tab bar reports the open tab through
 * setSelectedTab, and that state feeds both the backdrop and the decision to wait.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useArtistChangeBottomSheet } from '@/container/artists';
import { mainNewsQueries } from '@/container/news';
import { logAppsFlyerEvent } from '@/core/analytics';
import { useCurrentArtistId, useReadTogether } from '@/data';
import { AppBar, AppBarVariant } from '@/design-system/components/appBar';
import { TopTabPages } from '@/design-system/components/topTabs';
import { TavioLoading } from '@/design-system/overlays/loading';
import { SCREEN_STYLE } from '@/design-system/theme';
import type { HomeTabParamList } from '@/navigation/main/params/tabs';
import { homePages } from '@/navigation/tabs/homePages';
import { useArtistStore } from '@/stores';
import { ArtistHeaderImage } from './ArtistHeaderImage';
import { HomeSkeleton } from './HomeSkeleton';
import { HomeTabBar } from './HomeTabBar';
import { TopTabs } from './TopTabs';
import { useStartChallenge } from './useStartChallenge';

/** What the selected artist has for the fan today. */
export default function HomeTab() {
  // The inner component's hooks work with the current artist, so it is mounted once there is one.
  // Hooks can't be skipped within a single component, hence the two.
  const hasArtist = useArtistStore(({ currentArtistInfo }) => currentArtistInfo !== undefined);
  return hasArtist ? <PureHomeTab /> : <TavioLoading />;
}

function PureHomeTab() {
  const { openArtistChangeBottomSheet } = useArtistChangeBottomSheet();
  // The news come along with what tells whether they are in front.
  useReadTogether(...mainNewsQueries(useCurrentArtistId()));
  const start = useStartChallenge();
  const [selectedTab, setSelectedTab] = useState('');
  // Once a tab has been reported, a new 'awaited' no longer brings the skeleton back. It would
  // unmount the pages, and the fan would lose the open tab.
  const isWaiting = start.reading === 'awaited' && selectedTab === '';
  useEffect(() => logAppsFlyerEvent('af_content_view_main'), []);

  return (
    <View style={SCREEN_STYLE.container}>
      <ArtistHeaderImage
        selectedTab={selectedTab}
        rewardMemberColor={start.challenge?.rewardMemberColor}
      />
      <SafeAreaView edges={['top']} style={styles.page}>
        <AppBar
          variant={AppBarVariant.ARTIST_SHOP_VUNO}
          onLeftClick={openArtistChangeBottomSheet}
        />
        {isWaiting ? (
          <HomeSkeleton />
        ) : (
          <TopTabPages<HomeTabParamList>
            pages={homePages}
            initialRouteName={start.isStartShown ? TopTabs.TAB_START : TopTabs.TAB_MAIN}
            tabBar={(bar) => <HomeTabBar {...bar} start={start} onTabChange={setSelectedTab} />}
          />
        )}
      </SafeAreaView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
});
