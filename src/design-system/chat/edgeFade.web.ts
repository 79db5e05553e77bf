import type { ScrollViewProps, ViewStyle } from 'react-native';

/** Browsers would move the list along with the lines that come in below. */
const staysInPlace = { overflowAnchor: 'none' } as object as ViewStyle;

export const fadedList = (_height: number): ScrollViewProps => ({
  style: staysInPlace,
});

export const fadedFrame = {
  maskImage: 'linear-gradient(transparent, #000 25%, #000 97.5%, transparent)',
} as object as ViewStyle;
