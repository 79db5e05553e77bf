import { useEvent } from 'expo';
import { useVideoPlayer, VideoView, type VideoPlayer } from 'expo-video';
import { useEffect, useEffectEvent, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { useCountAsAudible } from '../../hooks/useAudibleVideos';
import { PauseIcon, PlayIcon, SoundOffIcon, SoundOnIcon } from '../../icons';
import { size } from '../../theme';
import { useFadingControls } from './useFadingControls';
import { VideoButton } from './VideoButton';

interface RoomVideoItemProps {
  source: string;
  /** Width divided by height. */
  aspectRatio: number;
  /** Plays while its page is the one in view. */
  isActive: boolean;
}

function setMuted(player: VideoPlayer, isMuted: boolean) {
  player.muted = isMuted;
}

/** A page with a video in a loop. Its controls come at a tap. */
export function RoomVideoItem({ source, aspectRatio, isActive }: RoomVideoItemProps) {
  const { t } = useTranslation();
  const window = useWindowDimensions();
  const controls = useFadingControls();
  const [isMuted, setIsMuted] = useState(false);
  const player = useVideoPlayer(source, (created) => {
    created.loop = true;
  });
  const { isPlaying } = useEvent(player, 'playingChange', { isPlaying: player.playing });

  const onActivity = useEffectEvent(() => {
    if (isActive) return player.play();
    if (player.playing) player.pause();
    controls.hide();
  });
  useEffect(() => onActivity(), [player, isActive]);

  useEffect(() => setMuted(player, isMuted), [player, isMuted]);
  useCountAsAudible(isActive && !isMuted);

  const width = Math.min(window.width, size.TAVIO_MAX_WIDTH);
  const height = aspectRatio > 0 ? width / aspectRatio : '100%';

  return (
    <View style={styles.page}>
      <VideoView
        // For browsers the library's types ask for a class that it keeps to itself.
        player={player as never}
        nativeControls={false}
        contentFit="contain"
        // The other kind of surface lags behind a page that moves.
        surfaceType="textureView"
        style={[styles.video, { height }]}
      />
      <Pressable
        accessible={false}
        tabIndex={-1}
        onPress={controls.toggle}
        style={[StyleSheet.absoluteFill, styles.page]}
      >
        <Animated.View style={[styles.controls, { height }, controls.style]}>
          <VideoButton
            label={isPlaying ? t('PAUSE') : t('PLAY')}
            Icon={isPlaying ? PauseIcon : PlayIcon}
            iconSize={56}
            size={68}
            onPress={controls.ifSeen(() => (isPlaying ? player.pause() : player.play()))}
          />
          <VideoButton
            label={isMuted ? t('UNMUTE') : t('MUTE')}
            Icon={isMuted ? SoundOffIcon : SoundOnIcon}
            iconSize={16}
            size={28}
            hitSlop={8}
            style={styles.sound}
            onPress={controls.ifSeen(() => setIsMuted(!isMuted))}
          />
        </Animated.View>
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'center' },
  video: { width: '100%' },
  controls: { width: '100%', alignItems: 'center', justifyContent: 'center' },
  sound: { position: 'absolute', top: 16, left: 16 },
});
