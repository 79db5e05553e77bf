import type { ReactNode, WheelEvent } from 'react';
import { StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';
import type { SecondFinger } from './contract';

/** Gestures need a common root on a phone only, and the library of gestures is large. */
export const GestureHandlerRootView = ({ children }: { children: ReactNode }) => (
  <View style={styles.root}>{children}</View>
);

/** How far the wheel turns to double the distance of the fingers, and to turn them by a radian. */
const DOUBLING = 400;
const RADIAN = 800;

/**
 * For a view whose gesture takes two fingers: people at a desk spread them with the mouse's wheel, and turn
 * them with the wheel while they hold Shift.
 */
export const wheelAsSecondFinger = ({ onSpread, onTurn }: SecondFinger): ViewProps => {
  const onWheel = ({ shiftKey, deltaX, deltaY }: WheelEvent) => {
    // Some browsers let Shift swap the wheel's axes.
    if (shiftKey) onTurn?.((deltaX || deltaY) / RADIAN);
    else onSpread(2 ** (-deltaY / DOUBLING));
  };
  return { onWheel } as ViewProps;
};

/** A wheel that has stood still for so long is turned anew. One that never stops turns a page now and then. */
const STILL_MS = 120;
const LONG_TURN_MS = 700;
const lastSwipe = { at: -Infinity, turnedAt: -Infinity };

/** For pages that a finger swipes up and down, one at a time. */
export const wheelAsSwipe = (onSwipe: (pages: 1 | -1) => void): ViewProps => {
  const onWheel = ({ deltaY, timeStamp }: WheelEvent) => {
    const { at, turnedAt } = lastSwipe;
    lastSwipe.at = timeStamp;
    if (deltaY === 0 || (timeStamp - at < STILL_MS && timeStamp - turnedAt < LONG_TURN_MS)) return;
    lastSwipe.turnedAt = timeStamp;
    onSwipe(deltaY > 0 ? 1 : -1);
  };
  return { onWheel } as ViewProps;
};

/** Browsers scroll what overflows into view for the focus, also where it is hidden, but not where it is clipped. */
export const neverScrolls = { overflow: 'clip' } as object as ViewStyle;

const styles = StyleSheet.create({ root: { flex: 1 } });
