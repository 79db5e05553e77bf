import type { AnimationItem } from 'lottie-web';
import { useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';
import { View } from 'react-native';
import type { LottiePlayerProps } from './LottiePlayerProps';
import { readAnimation } from './source';

/** Plays a vector animation from its first frame, by default as soon as it is shown. */
export function LottiePlayer({
  source,
  frames,
  paused = false,
  loop = true,
  resizeMode = 'contain',
  style,
  onAnimationFinish,
  ref,
}: LottiePlayerProps) {
  const box = useRef<View>(null);
  const player = useRef<AnimationItem>(undefined);
  const finish = useEffectEvent(() => onAnimationFinish?.());
  const isPaused = useEffectEvent(() => paused);
  const picture = typeof source === 'function' || frames ? undefined : source.svg;
  const [first, last] = frames ?? [];

  useImperativeHandle(
    ref,
    () => ({
      play: (next) => {
        if (next) player.current?.playSegments([...next], true);
        else player.current?.play();
      },
    }),
    [],
  );

  useEffect(() => {
    if (picture) return;
    let removed = false;
    // Pages stay below others. There an endless animation would go on for nobody.
    const watcher = new IntersectionObserver(([entry]) => {
      if (!entry?.isIntersecting) player.current?.pause();
      else if (!isPaused()) player.current?.play();
    });
    const start = async () => {
      // The player is large, so it is fetched with the first animation that needs it.
      const [{ default: lottie }, animationData] = await Promise.all([
        import('lottie-web/build/player/lottie_light'),
        readAnimation(source),
      ]);
      if (removed) return;
      player.current = lottie.loadAnimation({
        container: box.current as unknown as Element,
        renderer: 'svg',
        loop,
        autoplay: !isPaused(),
        initialSegment: first === undefined || last === undefined ? undefined : [first, last],
        animationData,
        rendererSettings: {
          preserveAspectRatio: resizeMode === 'cover' ? 'xMidYMid slice' : 'xMidYMid meet',
        },
      });
      player.current.addEventListener('complete', finish);
      if (loop) watcher.observe(box.current as unknown as Element);
    };
    start().catch(() => !removed && finish());
    return () => {
      removed = true;
      watcher.disconnect();
      player.current?.destroy();
    };
  }, [source, picture, first, last, loop, resizeMode]);

  useEffect(() => {
    if (!paused) player.current?.play();
  }, [paused]);

  return (
    <View ref={box} aria-hidden style={style}>
      {picture && (
        <img
          alt=""
          src={`data:image/svg+xml,${encodeURIComponent(picture)}`}
          style={{ width: '100%', height: '100%', objectFit: resizeMode }}
        />
      )}
    </View>
  );
}
