import LottieView from 'lottie-react-native';
import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import type { LottiePlayerProps } from './LottiePlayerProps';
import { readAnimation, type AnimationData } from './source';

/** Plays a vector animation from its first frame as soon as it is shown. */
export function LottiePlayer({
  source,
  loop = true,
  resizeMode = 'contain',
  style,
  onAnimationFinish,
  ref,
}: LottiePlayerProps) {
  const [read, setRead] = useState<AnimationData>();
  const finish = useEffectEvent(() => onAnimationFinish?.());
  const data = typeof source === 'function' ? read : source;

  useEffect(() => {
    if (typeof source !== 'function') return;
    let removed = false;
    readAnimation(source).then(
      (animation) => !removed && setRead(animation),
      () => !removed && finish(),
    );
    return () => {
      removed = true;
    };
  }, [source]);

  if (!data) return <View style={style} />;
  return (
    <LottieView
      ref={ref as never}
      source={data as never}
      autoPlay
      loop={loop}
      resizeMode={resizeMode}
      style={style}
      onAnimationFinish={(isCancelled) => {
        if (!isCancelled) onAnimationFinish?.();
      }}
    />
  );
}
