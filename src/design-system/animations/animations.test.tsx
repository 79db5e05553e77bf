import { cleanup, render, waitFor } from '@testing-library/react';
import type { AnimationItem } from 'lottie-web';
import lottie from 'lottie-web/build/player/lottie_light';
import { afterEach, expect, test, vi } from 'vitest';
import { simulatedPhone } from '@/platform/phone/simulatedPhone';
import { LottieAnim, LottiePlayer, type AnimationData } from './index';

afterEach(cleanup);

const animation = (frames: number): AnimationData => ({
  v: '5.7.4',
  fr: 30,
  ip: 0,
  op: frames,
  w: 10,
  h: 10,
  assets: [],
  layers: [],
});

test('an animation that stood still in the background runs again in the foreground', async () => {
  const load = vi.spyOn(lottie, 'loadAnimation');
  render(<LottieAnim source={animation(300)} />);
  await waitFor(() => expect(load).toHaveReturned());
  const player: AnimationItem = load.mock.results[0]?.value;
  simulatedPhone.appState('background');
  player.pause();
  simulatedPhone.appState('active');
  expect(player.isPaused).toBe(false);
});

test('an animation played once reports its end, also when its data can’t be read', async () => {
  const played = vi.fn();
  const missing = vi.fn();
  render(
    <>
      <LottiePlayer
        source={async () => ({ default: animation(3) })}
        loop={false}
        onAnimationFinish={played}
      />
      <LottiePlayer
        source={() => Promise.reject(new Error('offline'))}
        loop={false}
        onAnimationFinish={missing}
      />
    </>,
  );
  await waitFor(() => expect(played).toHaveBeenCalledTimes(1));
  expect(missing).toHaveBeenCalledTimes(1);
});
