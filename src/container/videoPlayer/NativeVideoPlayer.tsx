/*
 * Shows one video from the route's URL, centred on the page, with a back button laid over it. The
 * player pauses whenever the page isn't in front, and the view is logged once per opening.
 */
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { useResetTrackPlayer } from '@/core/playback';
import { AppBar, AppBarVariant } from '@/design-system/components/appBar';
import PagePlayer from '@/design-system/components/dark/containers/PagePlayer';
import { useIsInFront } from '@/design-system/hooks/useIsInFront';
import { SCREEN_STYLE } from '@/design-system/theme';
import type { MainScreenProps } from '@/navigation/main/mainRoutes';

/** Plays one video, once, with the player's own controls. It rests behind other pages. */
export default function NativeVideoPlayer({
  navigation,
  route,
}: MainScreenProps<'NativeVideoPlayer'>) {
  const { url, exclusive_id } = route.params;
  // The page is a plain View without safe-area padding, so the bar has to be moved below the
  // status bar by hand.
  const { top } = useSafeAreaInsets();

  useResetTrackPlayer();
  // As an effect event it reads the id without being a dependency, so the effect below runs at
  // mount and not again.
  const onView = useEffectEvent(() =>
    logEvent(ANALYTICS_EVENT_KEY.VIEW_EXCLUSIVE_CONTENT, { exclusive_id }),
  );
  useEffect(() => onView(), []);

  return (
    <View style={[SCREEN_STYLE.container, styles.page]}>
      <PagePlayer
        videoUrl={url}
        isPaused={!useIsInFront()}
        hasControls
        allowFullScreen
        style={styles.video}
      />
      <View style={[styles.appBar, { top }]}>
        <AppBar variant={AppBarVariant.BACK} onLeftClick={navigation.goBack} />
      </View>
    </View>
  );
}

/**
 * The bar spans the full width; with box-none, touches beside its button go through to what lies
 * below.
 */
const styles = StyleSheet.create({
  page: { justifyContent: 'center' },
  video: { width: '100%', aspectRatio: 16 / 9 },
  appBar: { position: 'absolute', width: '100%', pointerEvents: 'box-none' },
});
