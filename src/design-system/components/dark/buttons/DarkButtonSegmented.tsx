import { Fragment } from 'react';
import { Pressable, StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native';
import { colors, typography } from '@/design-system/tokens';

interface DarkButtonSegmentedProps {
  selectedTabIdx: number;
  setSelectedTabIdx: (index: number) => void;
  tabTitleList: readonly string[];
  style?: StyleProp<ViewStyle>;
  /** Told of every press, also on the selected segment. */
  onPress?: (index: number) => void;
}

/** A switch between a few views of a vote. */
export function DarkButtonSegmented({
  selectedTabIdx,
  setSelectedTabIdx,
  tabTitleList,
  style,
  onPress,
}: DarkButtonSegmentedProps) {
  return (
    <View role="tablist" style={[styles.track, style]}>
      {tabTitleList.map((title, index) => {
        const isSelected = index === selectedTabIdx;
        const touchesSelected = isSelected || index === selectedTabIdx + 1;
        return (
          <Fragment key={index}>
            <View style={[styles.divider, (index === 0 || touchesSelected) && styles.hidden]} />
            <Pressable
              role="tab"
              aria-selected={isSelected}
              onPress={() => {
                setSelectedTabIdx(index);
                onPress?.(index);
              }}
              style={[styles.segment, isSelected && styles.selected]}
            >
              <Text numberOfLines={1} style={[styles.title, isSelected && styles.selectedTitle]}>
                {title}
              </Text>
            </Pressable>
          </Fragment>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  track: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 40,
    marginHorizontal: 20,
    padding: 4,
    borderRadius: 12,
    backgroundColor: colors.mono800,
  },
  divider: { width: 1, height: 20, backgroundColor: colors.mono700 },
  hidden: { backgroundColor: 'transparent' },
  segment: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    height: 32,
    paddingHorizontal: 8,
    borderRadius: 8,
  },
  selected: { backgroundColor: colors.mono700 },
  title: { ...typography.subtitle_5, color: colors.mono600 },
  selectedTitle: { color: colors.tavioWhite },
});
