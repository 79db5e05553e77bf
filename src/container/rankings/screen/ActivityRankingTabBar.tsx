/*
 * Draws a row of equally wide tabs, one for each ranking kind in the order given. It keeps no
 * state: the parent passes the selected kind in and hears of each press through setSelectedTab, so
 * the mark moves only once the parent passes another kind.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { tavioColors, tavioTypography } from '@/design-system/tokens';
import { getActivityRankKindTitle, type ActivityRankKind } from '@/domain/rankings';

interface ActivityRankingTabBarProps {
  tabTitleList: readonly ActivityRankKind[];
  selectedTab: ActivityRankKind;
  /** Called at each press, also on the selected tab. */
  setSelectedTab: (kind: ActivityRankKind) => void;
}

export const ActivityRankingTabBar = ({
  tabTitleList,
  selectedTab,
  setSelectedTab,
}: ActivityRankingTabBarProps) => (
  <View role="tablist" style={styles.bar}>
    {tabTitleList.map((kind) => {
      // Decides three things together: what screen readers are told, the colour of the title and
      // whether the mark is drawn.
      const isSelected = kind === selectedTab;
      return (
        <Pressable
          key={kind}
          role="tab"
          aria-selected={isSelected}
          onPress={() => setSelectedTab(kind)}
          style={styles.tab}
        >
          <Text style={[styles.title, isSelected && styles.selectedTitle]}>
            {getActivityRankKindTitle(kind)}
          </Text>
          {isSelected && <View style={styles.mark} />}
        </Pressable>
      );
    })}
  </View>
);

/**
 * The mark is 2 high and starts 1 below its tab, so half of it covers the bar's border, which is 1
 * wide.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    borderBottomWidth: 1,
    borderBottomColor: tavioColors.Dim50Gray650,
  },
  tab: { flex: 1, alignItems: 'center', paddingVertical: 12 },
  title: { ...tavioTypography.SubtitleSB16, color: tavioColors.Mono500 },
  selectedTitle: { color: tavioColors.Mono0 },
  /** Lies over the bar's own line. */
  mark: {
    position: 'absolute',
    right: 0,
    bottom: -1,
    left: 0,
    height: 2,
    backgroundColor: tavioColors.Mono0,
  },
});
