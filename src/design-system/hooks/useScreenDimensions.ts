import { Dimensions, useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/**
 * The window's measures, with a height that reaches across the safe-area insets. On phones that draw the
 * app behind the system's bars the window has that height already.
 */
export function useScreenDimensions() {
  const window = useWindowDimensions();
  const { top, bottom } = useSafeAreaInsets();
  const height = Math.min(window.height + top + bottom, Dimensions.get('screen').height);
  return { ...window, height: Math.max(height, window.height) };
}
