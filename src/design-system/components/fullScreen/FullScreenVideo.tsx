import { useEventListener } from 'expo';
import { useVideoPlayer, VideoView } from 'expo-video';
import { useEffect, useImperativeHandle, useRef } from 'react';
import { StyleSheet } from 'react-native';
import type { FullScreenVideoProps } from './fullScreenVideoProps';

const PROGRESS_SECONDS = 0.1;

/** Plays a video once over all of its parent. */
export function FullScreenVideo({
  sourceUri,
  contentType,
  fit = 'cover',
  silencesOthers = false,
  paused = false,
  onVideoLoad,
  onProgress,
  onPlayingChange,
  onEnd,
  onError,
  videoRef,
}: FullScreenVideoProps) {
  const hasLoaded = useRef(false);
  const player = useVideoPlayer({ uri: sourceUri, contentType }, (created) => {
    created.audioMixingMode = silencesOthers ? 'auto' : 'mixWithOthers';
    created.staysActiveInBackground = true;
    created.timeUpdateEventInterval = PROGRESS_SECONDS;
  });
  useImperativeHandle(
    videoRef,
    () => ({
      seekTo: (seconds) => {
        player.currentTime = seconds;
      },
      getPosition: () => player.currentTime,
    }),
    [player],
  );

  useEventListener(player, 'statusChange', ({ status, error }) => {
    if (status === 'error') onError?.(error);
    // It is ready again each time that it had to wait for the network.
    if (status !== 'readyToPlay' || hasLoaded.current) return;
    hasLoaded.current = true;
    onVideoLoad?.({ duration: player.duration });
  });
  useEventListener(player, 'timeUpdate', ({ currentTime, bufferedPosition }) =>
    onProgress?.({ currentTime, bufferedUntil: bufferedPosition }),
  );
  useEventListener(player, 'playingChange', () => {
    // While it waits for the network, and at its end, it doesn't play either.
    const isStopped = player.status === 'readyToPlay' && !player.playing;
    if (paused ? player.playing : isStopped) onPlayingChange?.(player.playing);
  });
  useEventListener(player, 'playToEnd', () => onEnd?.());

  useEffect(() => (paused ? player.pause() : player.play()), [player, paused]);

  return (
    <VideoView
      player={player}
      nativeControls={false}
      contentFit={fit}
      // The default surface is a window of its own, which lags behind when its parent changes.
      surfaceType="textureView"
      style={StyleSheet.absoluteFill}
    />
  );
}
