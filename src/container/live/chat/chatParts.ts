import type { StyleProp, ViewStyle } from 'react-native';
import type { AnimatedStyle } from 'react-native-reanimated';
import type { EventProperties } from '@/core/analytics';

/** Adds what the caller knows, such as whose broadcast it is. */
export type SendLogEvent = (event: string, properties?: EventProperties) => void;

/** With it the caller lets a part fade. What takes touches only at times says so in a plain style beside it. */
export type FadingStyle = StyleProp<AnimatedStyle<StyleProp<ViewStyle>>>;
