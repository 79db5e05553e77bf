import { useVideoPlayer, VideoView } from 'expo-video';
import { useEffect } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { useCountAsAudible } from '@/design-system/hooks/useAudibleVideos';

interface PagePlayerProps {
  videoUrl: string;
  /** Each change also overrules what the fan did with the player's controls. */
  isPaused: boolean;
  hasControls: boolean;
  allowFullScreen: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Plays a video at once, with the controls that the platform has for it. */
export default function PagePlayer({
  videoUrl,
  isPaused,
  hasControls,
  allowFullScreen,
  style,
}: PagePlayerProps) {
  const player = useVideoPlayer(videoUrl);
  useEffect(() => (isPaused ? player.pause() : player.play()), [player, isPaused]);
  useCountAsAudible(!isPaused);
  return (
    <VideoView
      // For browsers the library's types ask for a class that it keeps to itself.
      player={player as never}
      nativeControls={hasControls}
      fullscreenOptions={{ enable: allowFullScreen }}
      contentFit="contain"
      // The default surface is a window of its own, which lags behind a page that scrolls.
      surfaceType="textureView"
      style={style}
    />
  );
}
