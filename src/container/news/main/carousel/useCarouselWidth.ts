import { useSafeAreaFrame } from 'react-native-safe-area-context';
import { size } from '@/design-system/theme';

/** The screen's width, as far as content goes. */
export const useCarouselWidth = () => Math.min(size.TAVIO_MAX_WIDTH, useSafeAreaFrame().width);
