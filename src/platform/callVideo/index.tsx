import { useEventListener } from 'expo';
import { useVideoPlayer, VideoView, type VideoPlayer, type VideoSource } from 'expo-video';
import { useEffect, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { captureRef } from 'react-native-view-shot';
import { shell } from '../shell';
import type { CallVideoProps } from './contract';

export type { CallPicture, FrameSize } from './contract';

const RETRY_AFTER_MS = 2000;

function letPlayOn(player: VideoPlayer, isAllowed: boolean) {
  player.staysActiveInBackground = isAllowed;
}
function setMuted(player: VideoPlayer, isMuted: boolean) {
  player.muted = isMuted;
}

export function CallVideo({
  ref,
  stream,
  fit = 'contain',
  isSilent = false,
  playsInBackground,
  floats,
  onFrameSize,
  onPictureInPicture,
}: CallVideoProps) {
  const view = useRef<View>(null);
  const [hasPicture, setHasPicture] = useState(false);
  const [source] = useState<VideoSource>({ uri: stream, contentType: 'hls' });
  const player = useVideoPlayer(source, (created) => created.play());

  useEffect(() => letPlayOn(player, playsInBackground), [player, playsInBackground]);
  useEffect(() => setMuted(player, isSilent), [player, isSilent]);

  // The library also tells of a first frame when the stream changes its size.
  const showPicture = () => {
    setHasPicture(true);
    if (player.videoTrack) onFrameSize(player.videoTrack.size);
  };

  // A connection that was away for too long ends the player, but not the broadcast.
  const [failures, setFailures] = useState(0);
  useEventListener(player, 'statusChange', ({ status }) => {
    if (status === 'error') setFailures((count) => count + 1);
  });
  useEffect(() => {
    if (failures === 0) return;
    const beginAgain = () => void player.replaceAsync(source).then(() => player.play());
    // Timers stand still behind other apps, also while the picture floats over them.
    if (shell.appState() !== 'active') return beginAgain();
    const timer = setTimeout(beginAgain, RETRY_AFTER_MS);
    return () => clearTimeout(timer);
  }, [player, source, failures]);

  useImperativeHandle(
    ref,
    () => ({
      takePicture: async () => {
        if (!hasPicture) throw new Error('There is no picture yet');
        return captureRef(view, { format: 'png', result: 'base64' });
      },
    }),
    [hasPicture],
  );

  return (
    <View ref={view} collapsable={false} style={StyleSheet.absoluteFill}>
      <VideoView
        player={player}
        nativeControls={false}
        contentFit={fit}
        // The default surface is a window of its own, which no picture can be taken of.
        surfaceType="textureView"
        useExoShutter={false}
        allowsPictureInPicture={floats}
        startsPictureInPictureAutomatically={floats}
        onPictureInPictureStart={() => onPictureInPicture?.(true)}
        onPictureInPictureStop={() => onPictureInPicture?.(false)}
        onFirstFrameRender={showPicture}
        style={StyleSheet.absoluteFill}
      />
    </View>
  );
}
