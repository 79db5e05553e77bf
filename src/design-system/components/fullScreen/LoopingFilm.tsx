import { useEventListener } from 'expo';
import { useVideoPlayer, VideoView } from 'expo-video';
import { StyleSheet } from 'react-native';
import type { LoopingFilmProps } from './loopingFilmProps';

/** Plays a film over all of its parent, silent and without an end. */
export default function LoopingFilm({ source, onReadyForDisplay }: LoopingFilmProps) {
  const player = useVideoPlayer(source, (created) => {
    created.loop = true;
    created.muted = true;
    created.play();
  });
  useEventListener(player, 'statusChange', ({ status }) => {
    if (status === 'readyToPlay') onReadyForDisplay?.();
  });
  return (
    <VideoView
      player={player}
      nativeControls={false}
      contentFit="cover"
      // The default surface is a window of its own, which neither turns nor has round corners.
      surfaceType="textureView"
      style={StyleSheet.absoluteFill}
    />
  );
}
