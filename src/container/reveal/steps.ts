import {
  Easing,
  withDelay,
  withSequence,
  withTiming,
  type AnimationCallback,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { vibrate } from '@/platform/haptics';
import type { Reveal } from './useReveal';

// The steps of a reveal. Each starts at once and resolves at its end.

const whenEnded = (start: (onEnd: AnimationCallback) => void) =>
  new Promise<void>((resolve) =>
    start(() => {
      'worklet';
      scheduleOnRN(resolve);
    }),
  );

/** Lets the light flash up before there is a card. */
export const startFirstBlurBackgroundAnimation = ({ blurOpacity }: Reveal) =>
  whenEnded((onEnd) =>
    blurOpacity.set(
      withSequence(withTiming(1, { duration: 830 }), withTiming(0, { duration: 670 }, onEnd)),
    ),
  );

/** The card appears, swells up and settles. By default it then turns once. */
export function startFirstVosselAnimation(
  { cardOpacity, cardWidth, turn, widths }: Reveal,
  { isRotate = true } = {},
) {
  const appearsAt = 250;
  const hasAppearedAt = appearsAt + 910;
  const turnsAt = hasAppearedAt + 670 + 330 + 300;

  setTimeout(() => vibrate('notificationSuccess'), appearsAt);
  cardOpacity.set(withDelay(appearsAt, withTiming(1, { duration: 910 })));
  const hasSettled = whenEnded((onEnd) =>
    cardWidth.set(
      withDelay(
        hasAppearedAt,
        withSequence(
          withTiming(widths.peak, { duration: 670 }),
          withTiming(widths.settled, { duration: 330 }, onEnd),
        ),
      ),
    ),
  );
  if (!isRotate) return hasSettled;
  return whenEnded((onEnd) =>
    turn.set(withDelay(turnsAt, withTiming(1, { duration: 1000, easing: Easing.linear }, onEnd))),
  );
}

/** The light comes back behind the card, and stays. */
export function startAvailableVosselBlurAnimation({ blurOpacity, blurWidth, widths }: Reveal) {
  const timing = { duration: 500 };
  blurWidth.set(withTiming(widths.settled, timing));
  return whenEnded((onEnd) => blurOpacity.set(withTiming(1, timing, onEnd)));
}

/** The texts and buttons appear; then the card makes room for them. */
export async function startResultLayoutAnimation(reveal: Reveal) {
  const timing = { duration: 300 };
  await whenEnded((onEnd) =>
    reveal.layoutOpacity.set(withDelay(200, withTiming(1, timing, onEnd))),
  );
  reveal.cardWidth.set(withTiming(reveal.widths.final, timing));
  reveal.blurWidth.set(withTiming(reveal.widths.final, timing));
  await whenEnded((onEnd) => reveal.moved.set(withTiming(1, timing, onEnd)));
}
