import { useEventListener } from 'expo';
import { useVideoPlayer, VideoView } from 'expo-video';
import { useEffect, useImperativeHandle, useRef } from 'react';
import { StyleSheet } from 'react-native';
import type { FullScreenVideoProps } from './fullScreenVideoProps';

const PROGRESS_SECONDS = 0.1;

/** Plays a video once over all of its parent. What other apps play goes on beside it. */
export function FullScreenVideo({
  sourceUri,
  paused = false,
  onVideoLoad,
  onProgress,
  onEnd,
  onError,
  videoRef,
}: FullScreenVideoProps) {
  const hasLoaded = useRef(false);
  const player = useVideoPlayer(sourceUri, (created) => {
    created.audioMixingMode = 'mixWithOthers';
    created.staysActiveInBackground = true;
    created.timeUpdateEventInterval = PROGRESS_SECONDS;
  });
  useImperativeHandle(videoRef, () => player, [player]);

  useEventListener(player, 'statusChange', ({ status, error }) => {
    if (status === 'error') onError?.(error);
    // It is ready again each time that it had to wait for the network.
    if (status !== 'readyToPlay' || hasLoaded.current) return;
    hasLoaded.current = true;
    onVideoLoad?.({ duration: player.duration });
  });
  useEventListener(player, 'timeUpdate', ({ currentTime }) => onProgress?.({ currentTime }));
  useEventListener(player, 'playToEnd', () => onEnd?.());

  useEffect(() => (paused ? player.pause() : player.play()), [player, paused]);

  return (
    <VideoView
      player={player}
      nativeControls={false}
      contentFit="cover"
      style={StyleSheet.absoluteFill}
    />
  );
}
