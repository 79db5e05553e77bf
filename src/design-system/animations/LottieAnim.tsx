import { shell } from '@/platform/shell';
import { useEffect, useRef } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { LottiePlayer } from './LottiePlayer';
import type { LottiePlayerHandle } from './LottiePlayerProps';
import type { AnimationSource } from './source';

interface Props {
  source: AnimationSource;
  containerStyle?: StyleProp<ViewStyle>;
}

/** A vector animation in a loop. */
export function LottieAnim({ source, containerStyle }: Props) {
  const { height } = StyleSheet.flatten(containerStyle) ?? {};
  const player = useRef<LottiePlayerHandle>(null);

  // The phone may stop animations while the app is in the background.
  useEffect(
    () =>
      shell.onAppState((state) => {
        if (state === 'active') player.current?.play();
      }),
    [],
  );

  return (
    <LottiePlayer
      ref={player}
      source={source}
      resizeMode="cover"
      // On a phone the player has no height of its own; the canvases are squares.
      style={[{ width: 375 }, height === undefined && { aspectRatio: 1 }, containerStyle]}
    />
  );
}
