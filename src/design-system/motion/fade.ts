import { withDelay, withSequence, withTiming, type SharedValue } from 'react-native-reanimated';

type Opacities = SharedValue<number> | SharedValue<number>[];

const FADE = { duration: 300 };
const STAY_MS = 3000;

function animate(opacities: Opacities, createAnimation: () => number) {
  for (const opacity of [opacities].flat()) opacity.set(createAnimation());
}

export const fadeIn = (opacities: Opacities) => animate(opacities, () => withTiming(1, FADE));

export const fadeOut = (opacities: Opacities) => animate(opacities, () => withTiming(0, FADE));

/** For what leaves by itself after a while. */
export const fadeOutWithDelay = (opacities: Opacities) =>
  animate(opacities, () => withDelay(STAY_MS, withTiming(0, FADE)));

/** For what comes at a tap and leaves by itself. */
export const fadeInAndDelayedFadeOut = (opacities: Opacities) =>
  animate(opacities, () =>
    withSequence(withTiming(1, FADE), withDelay(STAY_MS, withTiming(0, FADE))),
  );
