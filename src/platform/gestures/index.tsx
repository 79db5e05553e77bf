import type { ViewProps, ViewStyle } from 'react-native';
import type { SecondFinger } from './contract';

export { GestureHandlerRootView } from 'react-native-gesture-handler';

/** A hand has more than one finger. */
export const wheelAsSecondFinger = (_: SecondFinger): ViewProps => ({});

/** Nor does it have a wheel. */
export const wheelAsSwipe = (_: (pages: 1 | -1) => void): ViewProps => ({});

/** A view that hides what overflows never scrolls by itself. */
export const neverScrolls: ViewStyle = {};
