/*
 * Lays out the photo tab: a bar at the top, and below it pages that the fan switches between with
 * a tab bar. The left side of the bar opens the sheet for changing the artist, and the icon on the
 * right leads to the fan's own photos. The pages come from mimoraPages, so this component holds no
 * posts and no state of its own.
 */
import { useNavigation, type NavigationProp } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useArtistChangeBottomSheet } from '@/container/artists';
import { ANALYTICS_EVENT_KEY, logEvent, SCREEN_NAME } from '@/core/analytics';
import { AppBar, AppBarVariant } from '@/design-system/components/appBar';
import { TopTabBar, TopTabPages } from '@/design-system/components/topTabs';
import { MyPhotosIcon } from '@/design-system/icons';
import { SCREEN_STYLE } from '@/design-system/theme';
import type { MainStackParamList } from '@/navigation/main/params';
import type { MimoraTabParamList } from '@/navigation/main/params/tabs';
import { mimoraPages } from '@/navigation/tabs/mimoraPages';
import { SharedUIStore } from '@/stores';

/** What fans post: the photos of today, and those that were kept. */
export default function Mimora() {
  const { t } = useTranslation();
  // Typed for the main stack because MimoraMyScreen belongs there. An action that a nested
  // navigator doesn't know is passed up to its parent.
  const navigation = useNavigation<NavigationProp<MainStackParamList>>();
  const { openArtistChangeBottomSheet } = useArtistChangeBottomSheet();

  // Only the top edge gets safe-area padding here. The labels are keyed by page name, today and
  // archive, and the name that onSwitch reports goes into the event as it is.
  return (
    <SafeAreaView edges={['top']} style={SCREEN_STYLE.container}>
      <AppBar
        variant={AppBarVariant.ARTIST_ICON}
        onLeftClick={() => {
          // Set before the sheet opens, so the name is in the store for whatever reads it from
          // then on.
          SharedUIStore.getState().setScreenName(SCREEN_NAME.MIMORA_SCREEN);
          openArtistChangeBottomSheet();
        }}
        Icon={MyPhotosIcon}
        iconLabel={t('MIMORA_MAIN_MY_RECORD')}
        onRightClick={() => {
          navigation.navigate('MimoraMyScreen');
          logEvent(ANALYTICS_EVENT_KEY.CLICK_MIMORA_MY);
        }}
      />
      <TopTabPages<MimoraTabParamList>
        pages={mimoraPages}
        tabBar={(bar) => (
          <TopTabBar
            {...bar}
            labels={{ today: t('MIMORA_MAIN_TODAY_TAB'), archive: t('MIMORA_MAIN_ARCHIVE_TAB') }}
            onSwitch={(name) =>
              logEvent(ANALYTICS_EVENT_KEY.CLICK_MIMORA_SEGMENT, { target_segment: name })
            }
          />
        )}
      />
    </SafeAreaView>
  );
}
