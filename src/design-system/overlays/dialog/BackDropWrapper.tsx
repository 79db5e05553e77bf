import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useFocusBackHandler } from '../../hooks/useFocusBackHandler';
import { colors } from '../../tokens';
import { keepTouch } from './keepTouch';

export interface BackDropWrapperProps {
  children?: ReactNode;
  /** Called when the dim ground is touched or the back key is pressed. */
  onClose?: () => void;
  wrapperStyle?: StyleProp<ViewStyle>;
}

/** Dims the whole screen under its children and keeps touches and the back key from what lies below. */
export function BackDropWrapper({ children, onClose, wrapperStyle }: BackDropWrapperProps) {
  useFocusBackHandler(() => {
    onClose?.();
    return true;
  });

  return (
    <View style={[StyleSheet.absoluteFill, wrapperStyle]}>
      <View
        style={[StyleSheet.absoluteFill, styles.dim]}
        onStartShouldSetResponder={() => true}
        onResponderGrant={() => {
          keepTouch();
          onClose?.();
        }}
      />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ dim: { backgroundColor: colors.tavioDim } });
