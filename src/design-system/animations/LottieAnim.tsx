import { shell } from '@/platform/shell';
import { useEffect, useRef } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { LottiePlayer } from './LottiePlayer';
import type { LottiePlayerHandle } from './LottiePlayerProps';
import type { AnimationSource } from './source';

interface Props {
  source: AnimationSource;
  containerStyle?: StyleProp<ViewStyle>;
}

/** A vector animation in a loop. */
export function LottieAnim({ source, containerStyle }: Props) {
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
      style={[{ width: 375 }, containerStyle]}
    />
  );
}
