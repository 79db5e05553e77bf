import { Pressable, StyleSheet, Text, View } from 'react-native';
import { colors, typography } from '../../tokens';

interface ButtonSegmentedProps {
  tabTitleList: readonly string[];
  selectedTabIdx: number;
  setSelectedTabIdx: (index: number) => void;
}

const GAP = 3;

/** A switch between a few views. */
export function ButtonSegmented({
  tabTitleList,
  selectedTabIdx,
  setSelectedTabIdx,
}: ButtonSegmentedProps) {
  const count = tabTitleList.length;
  const width = (327 - GAP * (count - 1)) / count;
  return (
    <View role="tablist" style={styles.track}>
      {tabTitleList.map((title, index) => (
        <Pressable
          key={title}
          role="tab"
          aria-selected={index === selectedTabIdx}
          onPress={() => setSelectedTabIdx(index)}
          style={[styles.segment, { width }, index === selectedTabIdx && styles.selected]}
        >
          <Text numberOfLines={1} style={styles.title}>
            {title}
          </Text>
        </Pressable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  track: {
    flexDirection: 'row',
    gap: GAP,
    width: 335,
    height: 40,
    padding: 4,
    borderRadius: 12,
    backgroundColor: colors.mono200,
  },
  segment: { alignItems: 'center', justifyContent: 'center', borderRadius: 8 },
  selected: { backgroundColor: 'white' },
  title: { ...typography.title_4, color: colors.mono900 },
});
