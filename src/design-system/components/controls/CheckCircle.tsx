import { Pressable, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { CheckCircleIcon, CheckedCircleIcon } from '../../icons';
import { tavioColors } from '../../tokens';

interface CheckCircleProps {
  isChecked: boolean;
  /** Of the drawing. */
  width?: number;
  height?: number;
  /** Without it the mark only shows the state of what it stands on. */
  onPress?: () => void;
  /** What is agreed to or chosen. */
  'aria-label'?: string;
  containerStyle?: StyleProp<ViewStyle>;
}

/** A round check mark. */
export function CheckCircle({
  isChecked,
  width = 20,
  height = 20,
  onPress,
  'aria-label': ariaLabel,
  containerStyle,
}: CheckCircleProps) {
  const Mark = isChecked ? CheckedCircleIcon : CheckCircleIcon;
  const color = isChecked ? tavioColors.Violet500 : tavioColors.Mono600;
  const mark = <Mark width={width} height={height} color={color} />;

  if (!onPress) return <View style={[styles.box, containerStyle]}>{mark}</View>;
  return (
    <Pressable
      role="checkbox"
      aria-label={ariaLabel}
      aria-checked={isChecked}
      onPress={() => onPress()}
      style={[styles.box, containerStyle]}
    >
      {mark}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  box: { width: 24, height: 24, alignItems: 'center', justifyContent: 'center' },
});
