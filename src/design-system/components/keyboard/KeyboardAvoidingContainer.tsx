import type { ReactNode } from 'react';
import type { StyleProp, ViewProps, ViewStyle } from 'react-native';
import { KeyboardAvoidingView } from '@/platform/keyboard';

type Behavior = 'height' | 'padding' | 'position';

interface KeyboardAvoidingContainerProps {
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  pointerEvents?: ViewProps['pointerEvents'];
  /** Room between the keyboard and the content. */
  keyboardVerticalAndroidOffset?: number;
  customBehavior?: { android?: Behavior; ios?: Behavior };
  /** Of no use here: the app runs on Android. */
  keyboardVerticalIosOffset?: number;
}

/** Keeps its content out of the keyboard's way. */
export function KeyboardAvoidingContainer({
  children,
  style,
  pointerEvents,
  keyboardVerticalAndroidOffset = 10,
  customBehavior,
}: KeyboardAvoidingContainerProps) {
  return (
    <KeyboardAvoidingView
      // This changes nothing while the keyboard is down, and follows it as it comes and goes.
      behavior={customBehavior?.android ?? 'height'}
      keyboardVerticalOffset={keyboardVerticalAndroidOffset}
      pointerEvents={pointerEvents}
      style={style}
    >
      {children}
    </KeyboardAvoidingView>
  );
}
