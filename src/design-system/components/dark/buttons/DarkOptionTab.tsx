import { memo } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { colors, typography } from '@/design-system/tokens';

interface DarkOptionTabProps {
  optionTextList: readonly string[];
  selectedTabIdx: number;
  setSelectedTabIdx: (index: number) => void;
}

/** Tabs over a line, which is stronger below the selected one. */
export const DarkOptionTab = memo(function DarkOptionTab({
  optionTextList,
  selectedTabIdx,
  setSelectedTabIdx,
}: DarkOptionTabProps) {
  return (
    <View role="tablist" style={styles.row}>
      <View style={styles.rule} />
      {optionTextList.map((text, index) => {
        const isSelected = index === selectedTabIdx;
        return (
          <Pressable
            key={index}
            role="tab"
            aria-selected={isSelected}
            onPress={() => setSelectedTabIdx(index)}
            style={styles.tab}
          >
            <Text numberOfLines={1} style={[styles.text, isSelected && styles.selectedText]}>
              {text}
            </Text>
            {isSelected && <View style={styles.bar} />}
          </Pressable>
        );
      })}
    </View>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', height: 35 },
  rule: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    height: 2,
    backgroundColor: colors.mono800,
  },
  tab: { flexShrink: 1, alignItems: 'center', justifyContent: 'center', width: 167.5 },
  text: { ...typography.title_4, color: colors.mono600 },
  selectedText: { color: colors.mono200 },
  bar: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    height: 3,
    backgroundColor: colors.mono200,
  },
});
