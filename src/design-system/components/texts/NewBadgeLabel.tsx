import { StyleSheet, Text, type StyleProp, type TextStyle } from 'react-native';
import { tavioColors, tavioTypography } from '../../tokens';

/** Marks what has come out lately. */
export const NewBadgeLabel = ({ style }: { style?: StyleProp<TextStyle> }) => (
  <Text allowFontScaling={false} style={[styles.label, style]}>
    New
  </Text>
);

const styles = StyleSheet.create({
  label: {
    ...tavioTypography.CaptionM10,
    zIndex: 1,
    paddingHorizontal: 5,
    paddingVertical: 1,
    borderWidth: 1,
    borderRadius: 6,
    borderColor: tavioColors.Violet400,
    backgroundColor: tavioColors.Violet500,
  },
});
