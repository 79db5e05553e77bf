/*
 * Lays out the full player: a bar to go back, the active track's picture and names, and the
 * controls. The page takes no parameters and reads the track from the playback state, so it
 * follows every change of track while it is open. The controls read the same state for themselves.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { ANALYTICS_EVENT_KEY } from '@/core/analytics';
import { logOfTrack } from '@/core/playback';
import { AppBar, AppBarVariant } from '@/design-system/components/appBar';
import { SCREEN_STYLE } from '@/design-system/theme';
import { tavioColors } from '@/design-system/tokens';
import type { MainScreenProps } from '@/navigation/main/mainRoutes';
import { useActiveTrack } from '../usePlayback';
import { MelodexTrackController } from './MelodexTrackController';
import { MelodexTrackInfo } from './MelodexTrackInfo';

/** The player, with whatever track is active. */
export default function MelodexTrackScreen({ navigation }: MainScreenProps<'MelodexTrackScreen'>) {
  const track = useActiveTrack();
  const logView = useEffectEvent(() => {
    if (track) logOfTrack(ANALYTICS_EVENT_KEY.VIEW_MELODEX_SONG_PLAYMODE);
  });
  // Runs on opening and at each change of track, so a skip logs another view. If the page opens
  // before a track is active, the first run logs nothing and the next one makes up for it.
  useEffect(() => logView(), [track]);

  return (
    <LinearGradient colors={['#575968', tavioColors.Mono900]} style={SCREEN_STYLE.container}>
      <SafeAreaView style={styles.page}>
        <AppBar variant={AppBarVariant.BACK} onLeftClick={navigation.goBack} />
        <View style={styles.player}>
          <MelodexTrackInfo artwork={track?.artwork} title={track?.title} artist={track?.artist} />
          <MelodexTrackController />
        </View>
      </SafeAreaView>
    </LinearGradient>
  );
}

/**
 * The player is centred above a bottom padding of 52, which lifts it by 26.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  player: { flex: 1, justifyContent: 'center', gap: 32, paddingHorizontal: 24, paddingBottom: 52 },
});
