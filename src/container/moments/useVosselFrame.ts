import { useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { calculateVosselMaxSize } from '@/design-system/cards';
import { size } from '@/design-system/theme';

const MARGIN = 40;

/** The largest card between the app bar and what stands below it, which is so high. */
export function useVosselFrame(heightBelow: number) {
  const { width, height } = useWindowDimensions();
  const { top, bottom } = useSafeAreaInsets();
  const room = height - size.TAVIO_TOP_APP_BAR_HEIGHT - heightBelow - top - bottom;
  return calculateVosselMaxSize(
    Math.min(width, size.TAVIO_MAX_WIDTH) - 2 * MARGIN,
    room - 2 * MARGIN,
  );
}
