import { cubicBezier } from 'react-native-reanimated';
import { widthRatioForVossel } from '@/design-system/tokens';

export const GRADIENT_SLOT_BORDER_RADIUS = 8;
export const GRADIENT_SLOT_BORDER_WIDTH = 1;

/** The box of every cell of a grid, as wide as its place in the row. */
export const slotBox = {
  width: '100%',
  aspectRatio: widthRatioForVossel,
  borderRadius: GRADIENT_SLOT_BORDER_RADIUS,
  overflow: 'hidden',
} as const;

/** Goes to another size and back, each way in half a second and slowing down at its end. */
export const pulseTo = (scale: number) =>
  ({
    animationName: {
      '0%': { transform: [{ scale: 1 }] },
      '50%': { transform: [{ scale }] },
      '100%': { transform: [{ scale: 1 }] },
    },
    animationDuration: 1000,
    animationIterationCount: 'infinite',
    animationTimingFunction: cubicBezier(1 / 3, 2 / 3, 2 / 3, 1),
  }) as const;
