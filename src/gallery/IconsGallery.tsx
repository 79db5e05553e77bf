import { StyleSheet, Text, View } from 'react-native';
import * as icons from '@/design-system/icons';
import { tavioColors, tavioTypography } from '@/design-system/tokens';
import type { Example } from './example';

function Icons({ names }: { names: RegExp }) {
  return (
    <View style={styles.grid}>
      {Object.entries(icons)
        .filter(([name]) => names.test(name))
        .map(([name, Icon]) => (
          <View key={name} style={styles.entry}>
            <Icon />
            <Text style={styles.name}>{name}</Text>
          </View>
        ))}
    </View>
  );
}

export const examples: Example[] = [
  { title: 'Controls', Example: () => <Icons names={/(?<!Guide)Icon$/} /> },
  { title: 'Marks', Example: () => <Icons names={/Mark$/} /> },
  { title: 'Guide icons', Example: () => <Icons names={/GuideIcon$/} /> },
];

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: 16 },
  entry: { width: 80, gap: 4, alignItems: 'center' },
  name: { ...tavioTypography.CaptionM8, color: tavioColors.Mono500 },
});
