import { StyleSheet, Text, View } from 'react-native';
import { tavioColors, tavioTypography } from '@/design-system/tokens';

/** The artist is live. */
export function OnAirBadge() {
  return (
    <View style={styles.badge}>
      <Text style={tavioTypography.CaptionM8}>ON AIR</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    top: 4,
    right: 0,
    paddingHorizontal: 4,
    borderRadius: 8,
    backgroundColor: tavioColors.Dim75Violet500,
  },
});
