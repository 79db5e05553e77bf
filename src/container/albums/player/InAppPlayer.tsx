/*
 * Shows the active track in a bar at the bottom of a page, with buttons to pause or resume it and
 * to close it. Track and playing state come from the playback hooks, and the presses go to the
 * shared audio player, so the bar changes when the player does and not by the press itself.
 * Closing is the exception: the closed track is also kept in local state, which hides the bar
 * without waiting for the player.
 */
import { useNavigation, type NavigationProp } from '@react-navigation/native';
import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { ANALYTICS_EVENT_KEY } from '@/core/analytics';
import { AppLogger } from '@/core/logger';
import { logOfTrack } from '@/core/playback';
import { Picture } from '@/design-system/components/images';
import { CloseIcon, PauseIcon, PlayIcon } from '@/design-system/icons';
import { tavioColors, tavioTypography } from '@/design-system/tokens';
import type { MainStackParamList } from '@/navigation/main/params';
import { audioPlayer } from '@/platform/audioPlayer';
import { useActiveTrack, useIsPlaying } from './usePlayback';

/** What plays, over the bottom of a page. It leads to the whole player. */
export function InAppPlayer() {
  const { t } = useTranslation();
  const navigation = useNavigation<NavigationProp<MainStackParamList>>();
  const track = useActiveTrack();
  const isPlaying = useIsPlaying();
  // It goes at once, although the queue takes a moment to empty, and comes back with another track.
  const [closedTrack, setClosedTrack] = useState<typeof track>();
  // Tracks are compared by identity, so only the very object that was closed stays hidden. The
  // hooks all stand above this return, since React needs them in the same order at every render.
  if (!track || track === closedTrack) return null;

  const open = () => {
    navigation.navigate('MelodexTrackScreen');
    logOfTrack(ANALYTICS_EVENT_KEY.CLICK_MELODEX_IN_APP_PLAYER);
  };
  const togglePlayPause = () => {
    // The branch and the event logged below both use the isPlaying of this render, so a press does
    // and logs what the icon showed.
    void (isPlaying ? audioPlayer.pause() : audioPlayer.play());
    logOfTrack(
      isPlaying
        ? ANALYTICS_EVENT_KEY.CLICK_MELODEX_IN_APP_PLAYER_PAUSEBUTTON
        : ANALYTICS_EVENT_KEY.CLICK_MELODEX_IN_APP_PLAYER_PLAYBUTTON,
    );
  };
  const close = () => {
    setClosedTrack(track);
    // The event is logged before the reset begins, as logOfTrack is handed no track and the reset
    // empties the queue.
    logOfTrack(ANALYTICS_EVENT_KEY.CLICK_MELODEX_IN_APP_PLAYER_CANCEL);
    audioPlayer
      .reset()
      .catch((error: unknown) => AppLogger.error('The audio player did not stop', error));
  };

  // The name has a capital because JSX takes a lower-case one for a built-in element.
  const PlayPauseIcon = isPlaying ? PauseIcon : PlayIcon;
  // The digits 00 after Mono900 are its alpha, so the token has to be a six-digit hex colour. The
  // strip runs from fully clear at the top to solid Mono900.
  return (
    <LinearGradient colors={[`${tavioColors.Mono900}00`, tavioColors.Mono900]} style={styles.strip}>
      <View style={styles.bar}>
        <Pressable role="button" onPress={open} style={styles.track}>
          <Picture source={track.artwork} accessibilityLabel="" style={styles.artwork} />
          <View style={styles.texts}>
            <Text numberOfLines={1} style={styles.title}>
              {track.title}
            </Text>
            <Text numberOfLines={1} style={styles.artist}>
              {track.artist}
            </Text>
          </View>
        </Pressable>
        <Pressable
          role="button"
          aria-label={isPlaying ? t('PAUSE') : t('PLAY')}
          onPress={togglePlayPause}
          style={styles.button}
        >
          <PlayPauseIcon width={24} />
        </Pressable>
        <Pressable role="button" aria-label={t('CLOSE')} onPress={close} style={styles.button}>
          <CloseIcon width={24} color={tavioColors.Mono300} />
        </Pressable>
      </View>
    </LinearGradient>
  );
}

/**
 * With box-none the strip takes no touches itself, so its fade and padding let them through to the
 * page, while the buttons inside still get theirs. Each icon of 24 with a padding of 10 around it
 * makes a button 44 wide.
 */
const styles = StyleSheet.create({
  strip: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    paddingTop: 24,
    paddingBottom: 12,
    paddingHorizontal: 16,
    pointerEvents: 'box-none',
  },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingRight: 4,
    borderRadius: 12,
    backgroundColor: tavioColors.Mono750,
  },
  track: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12, padding: 8 },
  artwork: { width: 40, height: 40, borderRadius: 6, backgroundColor: tavioColors.Mono700 },
  texts: { flex: 1 },
  title: { ...tavioTypography.SubtitleSB14, lineHeight: 20 },
  artist: { ...tavioTypography.CaptionR12, color: tavioColors.Mono400 },
  button: { padding: 10 },
});
