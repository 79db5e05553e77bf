import type { StyleProp, ViewProps, ViewStyle } from 'react-native';
import type { AnimatedStyle } from 'react-native-reanimated';
import type { EventProperties } from '@/core/analytics';

/** Adds what the caller knows, such as whose broadcast it is. */
export type SendLogEvent = (event: string, properties?: EventProperties) => void;

/** With it the caller lets a part fade. */
export type FadingStyle = StyleProp<AnimatedStyle<StyleProp<ViewStyle>>>;

/** For a part that takes no touches while it has faded. */
export interface FadingProps extends Pick<ViewProps, 'pointerEvents'> {
  style?: FadingStyle;
}
