/*
 * Frames two tabbed pages with an app bar whose left side opens the choice of artist and whose
 * right side leads to the QR scanner. The name of the open tab is kept here too, because the
 * scanner's log entry and route both carry it. A portal host laid over the whole screen lets a
 * page draw above the bar; the floating menu names it as its layer.
 */
import { PortalHost } from '@gorhom/portal';
import { useNavigation, type NavigationProp } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { CollectMelodexScreen } from '@/container/albums';
import { useArtistChangeBottomSheet } from '@/container/artists';
import { ANALYTICS_EVENT_KEY, logEvent, SCREEN_NAME } from '@/core/analytics';
import {
  ASYNC_STORAGE_BOOLEAN,
  ASYNC_STORAGE_KEY,
  getLocalAsyncStorageData,
  setLocalAsyncStorageData,
} from '@/core/storage';
import { AppBar, AppBarVariant } from '@/design-system/components/appBar';
import { TopTabPages } from '@/design-system/components/topTabs';
import { QrScanIcon } from '@/design-system/icons';
import { SCREEN_STYLE } from '@/design-system/theme';
import type { MainStackParamList } from '@/navigation/main/params';
import type { CollectTabParamList } from '@/navigation/main/params/tabs';
import { SharedUIStore } from '@/stores';
import { CollectVosselScreen } from './CollectVosselScreen';

export const CollectTabs = { TAB_VOSSEL: 'Vossel', TAB_MELODEX: 'Melodex' } as const;

/**
 * The keys are the tab names, and have to be the same words as the values of `CollectTabs`.
 */
const pages = { Vossel: CollectVosselScreen, Melodex: CollectMelodexScreen };

/** The fan's cards and albums. */
export default function CollectTabScreen() {
  const navigation = useNavigation<NavigationProp<MainStackParamList>>();
  const { openArtistChangeBottomSheet } = useArtistChangeBottomSheet();
  // Holds until a switch reports another name, so it has to match the tab that is shown at the
  // start.
  const [from, setFrom] = useState<string>(CollectTabs.TAB_VOSSEL);

  const openScanner = async () => {
    logEvent(ANALYTICS_EVENT_KEY.CLICK_QRSCAN, { from: from.toLowerCase() });
    const { QRChecked } = ASYNC_STORAGE_KEY;
    // Anything but a stored TRUE, a missing value included, counts as not knowing the scanner. The
    // first press therefore leads to the guide, and later ones to the scanner's main screen.
    const knowsScanner = (await getLocalAsyncStorageData(QRChecked)) === ASYNC_STORAGE_BOOLEAN.TRUE;
    // Not awaited, so that a slow write doesn't hold up the navigation.
    if (!knowsScanner) void setLocalAsyncStorageData(QRChecked, ASYNC_STORAGE_BOOLEAN.TRUE);
    // The route gets the tab name as it is, 'Vossel', while the log above gets 'vossel'.
    navigation.navigate(knowsScanner ? 'MintMain' : 'MintGuide', { from });
  };

  return (
    <SafeAreaView edges={['top']} style={SCREEN_STYLE.container}>
      <AppBar
        variant={AppBarVariant.ARTIST_ICON}
        onLeftClick={() => {
          // Set first, so that the store already names this screen when the sheet opens.
          SharedUIStore.getState().setScreenName(SCREEN_NAME.COLLECT_SCREEN);
          openArtistChangeBottomSheet();
        }}
        Icon={QrScanIcon}
        iconLabel="QR"
        onRightClick={() => void openScanner()}
      />
      <TopTabPages<CollectTabParamList>
        pages={pages}
        onSwitch={(name) => {
          setFrom(name);
          logEvent(ANALYTICS_EVENT_KEY.CLICK_COLLECT_TAB, { tab_name: name.toLowerCase() });
        }}
      />
      <View style={styles.layer}>
        <PortalHost name="Collect" />
      </View>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  // Above the app bar, which lies above the pages.
  layer: { ...StyleSheet.absoluteFill, zIndex: 2, pointerEvents: 'box-none' },
});
