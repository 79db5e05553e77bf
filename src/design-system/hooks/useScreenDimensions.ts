import { useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** The window's measures, with a height that reaches across the safe-area insets. */
export function useScreenDimensions() {
  const window = useWindowDimensions();
  const { top, bottom } = useSafeAreaInsets();
  return { ...window, height: window.height + top + bottom };
}
