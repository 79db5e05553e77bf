import LottieView from 'lottie-react-native';
import {
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useRef,
  useState,
  type ComponentRef,
} from 'react';
import { View } from 'react-native';
import type { Frames, LottiePlayerProps } from './LottiePlayerProps';
import { readAnimation, type AnimationData } from './source';

/** As the library wants it. */
const ALL: Frames = [-1, -1];

/** Plays a vector animation from its first frame, by default as soon as it is shown. */
export function LottiePlayer({
  source,
  frames = ALL,
  paused = false,
  keepsPictures = true,
  loop = true,
  resizeMode = 'contain',
  style,
  onAnimationFinish,
  ref,
}: LottiePlayerProps) {
  const [read, setRead] = useState<AnimationData>();
  const view = useRef<ComponentRef<typeof LottieView>>(null);
  const finish = useEffectEvent(() => onAnimationFinish?.());
  const data = typeof source === 'function' ? read : source;
  const [first, last] = frames;

  useImperativeHandle(ref, () => ({ play: (next = ALL) => view.current?.play(...next) }), []);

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

  useEffect(() => {
    if (data && !paused) view.current?.play(first, last);
  }, [data, paused, first, last]);

  if (!data) return <View style={style} />;
  return (
    <LottieView
      ref={view}
      source={data as never}
      cacheComposition={keepsPictures}
      loop={loop}
      resizeMode={resizeMode}
      style={style}
      onAnimationFinish={(isCancelled) => {
        if (!isCancelled) onAnimationFinish?.();
      }}
      onAnimationFailure={() => onAnimationFinish?.()}
    />
  );
}
