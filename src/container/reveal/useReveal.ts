import { useWindowDimensions } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { size } from '@/design-system/theme';

/** The widths that a won card goes through, in a window so wide. */
function getRevealWidths(windowWidth: number) {
  const first = Math.min(windowWidth, size.TAVIO_MAX_WIDTH) - 248;
  const peak = Math.min((first * 283) / 127, 360);
  return { first, peak, settled: peak - 20, final: peak - 60 };
}

/** All that moves while a won card is revealed. The steps animate it, the views follow it. */
export function useReveal() {
  const widths = getRevealWidths(useWindowDimensions().width);
  return {
    widths,
    cardOpacity: useSharedValue(0),
    cardWidth: useSharedValue(widths.first),
    /** From 0 to 1 in one full turn. */
    turn: useSharedValue(0),
    blurOpacity: useSharedValue(0),
    /** Of the card for which the light behind it is large enough. */
    blurWidth: useSharedValue(widths.first),
    /** Of the texts and buttons around the card. */
    layoutOpacity: useSharedValue(0),
    /** How far the card has come from the middle of the window to its place below the title. */
    moved: useSharedValue(0),
  };
}

export type Reveal = ReturnType<typeof useReveal>;
