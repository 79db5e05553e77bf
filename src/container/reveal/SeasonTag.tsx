/*
 * Draws a small label whose text takes the given colour and whose background is a faint tint of
 * it.
 */
import { StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native';
import { tavioColors, tavioTypography } from '@/design-system/tokens';

/**
 * The colour needs all six digits, because two for the opacity are appended: "#112233" becomes
 * "#11223333", one fifth opaque.
 */
interface SeasonTagProps {
  /** By default the tag stands for any season. */
  season?: string;
  /** "#rrggbb" */
  colorCode?: string;
  containerStyle?: StyleProp<ViewStyle>;
}

/** A season's name in its colour. */
export const SeasonTag = ({ season = 'Season', colorCode, containerStyle }: SeasonTagProps) => (
  <View
    style={[
      styles.tag,
      { backgroundColor: colorCode ? `${colorCode}33` : '#171C20E5' },
      containerStyle,
    ]}
  >
    <Text style={[tavioTypography.CaptionSB12, { color: colorCode ?? tavioColors.Mono500 }]}>
      {season}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  tag: { alignItems: 'center', paddingVertical: 4, paddingHorizontal: 8, borderRadius: 8 },
});
