import { StyleSheet, Text, View } from 'react-native';
import { settings } from '@/platform/settings';
import { tavioColors, tavioTypography } from '../../tokens';

/** Tells the makers' own builds from the one that fans have. */
export function FlavorRibbon() {
  const flavor = settings.get('flavor');
  if (flavor === 'prod') return null;
  return (
    <View style={styles.ribbon}>
      <Text style={styles.text}>{flavor === 'staging' ? 'STAGING' : 'DEV'}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  ribbon: {
    position: 'absolute',
    zIndex: 2,
    top: 10,
    right: -25,
    width: 120,
    height: 18,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: tavioColors.Yellow300,
    pointerEvents: 'none',
    transform: [{ rotate: '30deg' }],
  },
  text: { ...tavioTypography.CaptionM12, color: tavioColors.Mono900 },
});
