import { StyleSheet, Text, View, type TextStyle } from 'react-native';
import { tavioColors, tavioTypography, typography } from '@/design-system/tokens';
import type { Example } from './example';

const SAMPLES = [
  'Collect 24 cards today',
  '오늘 카드 24장을 모아요',
  '今日24枚のカードを集めよう',
  '今天收集24张卡片',
  '今天收集24張卡片',
];

function Scale({ table, samples }: { table: Record<string, TextStyle>; samples: string[] }) {
  return (
    <View style={styles.scale}>
      {Object.entries(table).map(([name, style]) => (
        <View key={name}>
          <Text style={styles.name}>{name}</Text>
          {samples.map((sample) => (
            <Text key={sample} style={style}>
              {sample}
            </Text>
          ))}
        </View>
      ))}
    </View>
  );
}

const { BodyR14, BodyM14, SubtitleSB14, SubtitleB14 } = tavioTypography;

export const examples: Example[] = [
  {
    title: 'Languages',
    Example: () => (
      <Scale table={{ BodyR14, BodyM14, SubtitleSB14, SubtitleB14 }} samples={SAMPLES} />
    ),
  },
  {
    title: 'Type scale',
    Example: () => <Scale table={tavioTypography} samples={SAMPLES.slice(0, 2)} />,
  },
  {
    title: 'Type scale of older screens',
    Example: () => <Scale table={typography} samples={SAMPLES.slice(0, 2)} />,
  },
];

const styles = StyleSheet.create({
  scale: { gap: 12 },
  name: { ...tavioTypography.CaptionR10, color: tavioColors.Mono500 },
});
