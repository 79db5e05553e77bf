import type { ReactNode } from 'react';
import {
  Pressable,
  StyleSheet,
  type GestureResponderEvent,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { ChevronRightIcon } from '../../icons';
import { tavioColors } from '../../tokens';

export interface PointColorButtonProps {
  /** The label. */
  children: ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
  onPress?: (event: GestureResponderEvent) => void;
}

/** A violet pill that leads to the points. */
export function PointColorButton({ children, containerStyle, onPress }: PointColorButtonProps) {
  return (
    <Pressable role="button" onPress={onPress} style={[styles.pill, containerStyle]}>
      {children}
      <ChevronRightIcon width={16} height={16} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  pill: {
    zIndex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    gap: 4,
    paddingHorizontal: 20,
    paddingVertical: 12,
    borderRadius: 25,
    borderWidth: 1,
    borderColor: tavioColors.Violet500,
    backgroundColor: tavioColors.Violet900,
  },
});
