import { StyleSheet, Text, View } from 'react-native';
import { colors, tavioColors, tavioShadows, tavioTypography } from '@/design-system/tokens';
import type { Example } from './example';

function Swatches({ table }: { table: Record<string, string> }) {
  return (
    <View style={styles.swatches}>
      {Object.entries(table).map(([name, color]) => (
        <View key={name} style={styles.swatch}>
          <View style={[styles.color, { backgroundColor: color }]} />
          <Text style={styles.name} numberOfLines={1}>
            {name}
          </Text>
        </View>
      ))}
    </View>
  );
}

function Shadows() {
  return (
    <View style={styles.shadows}>
      {Object.entries(tavioShadows).map(([name, shadow]) => (
        <View key={name} style={[styles.raised, shadow]}>
          <Text style={styles.name}>{name}</Text>
        </View>
      ))}
    </View>
  );
}

export const examples: Example[] = [
  { title: 'Colours', Example: () => <Swatches table={tavioColors} /> },
  { title: 'Colours of older screens', Example: () => <Swatches table={colors} /> },
  { title: 'Shadows', Example: Shadows },
];

const styles = StyleSheet.create({
  swatches: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  swatch: { width: 72, gap: 4 },
  color: { height: 40, borderRadius: 8, borderWidth: 1, borderColor: tavioColors.Mono750 },
  name: { ...tavioTypography.CaptionR10, color: tavioColors.Mono400 },
  shadows: {
    flexDirection: 'row',
    gap: 24,
    padding: 24,
    borderRadius: 12,
    backgroundColor: tavioColors.Mono600,
  },
  raised: {
    flex: 1,
    height: 64,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    backgroundColor: tavioColors.Mono750,
  },
});
