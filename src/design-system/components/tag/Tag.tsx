import type { ReactNode } from 'react';
import { StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native';
import { tavioColors, tavioTypography } from '../../tokens';

const COLOR = {
  Red: { backgroundColor: tavioColors.Red500, borderColor: tavioColors.Red400 },
  Violet: { backgroundColor: tavioColors.Violet500, borderColor: tavioColors.Violet400 },
  Mono: { backgroundColor: tavioColors.Mono900, borderColor: tavioColors.Mono800 },
  Mono600: { backgroundColor: tavioColors.Mono600, borderColor: tavioColors.Mono500 },
};

const SIZE = {
  H28: {
    box: { paddingHorizontal: 5, borderRadius: 8 },
    text: { ...tavioTypography.BodyM14, marginHorizontal: 2 },
    icon: 16,
  },
  H24: {
    box: { paddingHorizontal: 2, borderRadius: 6 },
    text: { ...tavioTypography.CaptionM12, marginHorizontal: 3 },
    icon: 14,
  },
  H20: {
    box: { paddingHorizontal: 2, borderRadius: 6 },
    text: { ...tavioTypography.CaptionM10, marginHorizontal: 3 },
    icon: 14,
  },
};

interface TagProps {
  text: string;
  color?: keyof typeof COLOR;
  size?: keyof typeof SIZE;
  iconLeft?: ReactNode;
  iconRight?: ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
}

/** A small label on a picture or beside a title. */
export function Tag({
  text,
  color = 'Violet',
  size = 'H20',
  iconLeft,
  iconRight,
  containerStyle,
}: TagProps) {
  const { box, text: type, icon } = SIZE[size];
  const iconBox = [styles.icon, { width: icon, height: icon }];
  return (
    <View style={[styles.tag, box, COLOR[color], containerStyle]}>
      {iconLeft && <View style={iconBox}>{iconLeft}</View>}
      <Text style={type}>{text}</Text>
      {iconRight && <View style={iconBox}>{iconRight}</View>}
    </View>
  );
}

const styles = StyleSheet.create({
  tag: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: 1,
    borderWidth: 1,
  },
  icon: { alignItems: 'center', justifyContent: 'center' },
});
