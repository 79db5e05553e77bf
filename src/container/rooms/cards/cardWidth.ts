import { useWindowDimensions } from 'react-native';
import { size } from '@/design-system/theme';

/** Between the margins of the screen. */
export const CARD_MARGIN = 16;

export const useCardWidth = (): number =>
  Math.min(useWindowDimensions().width, size.TAVIO_MAX_WIDTH) - 2 * CARD_MARGIN;
