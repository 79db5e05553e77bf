/*
 * Shows a row of tabs and, for a tab that has them, a row of chips that narrow it down. Neither
 * row keeps a selection of its own. A press reports an id to the parent, and the highlight moves
 * only when the parent passes the new id back. Both rows scroll sideways when they are wider than
 * the screen.
 */
import { useTranslation } from 'react-i18next';
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { ChipButton } from '@/design-system/components/buttons';
import { tavioColors, tavioTypography } from '@/design-system/tokens';
import { FILTER, TAB_LIST, type TabId } from './historyTypes';

interface TabsProps {
  selectedTab: TabId;
  /** Its id; none where the tab has no chips. */
  selectedFilter: string | undefined;
  /** Called at each press, also on the selected tab. */
  setSelectedTab: (tab: TabId) => void;
  setSelectedFilter: (filter: string) => void;
}

/** What kind of things the history shows. */
export function Tabs({
  selectedTab,
  selectedFilter,
  setSelectedTab,
  setSelectedFilter,
}: TabsProps) {
  // Only the chips' labels are translation keys. Those of the tabs are drawn as they stand.
  const { t } = useTranslation();
  // Undefined for a tab without chips, and the second row is then left out altogether.
  const chips = FILTER[selectedTab];
  return (
    <View>
      <View style={styles.bar}>
        <ScrollView
          horizontal
          role="tablist"
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={styles.tabs}
        >
          {TAB_LIST.map(({ id, label }) => (
            <Tab
              key={id}
              label={label}
              isSelected={id === selectedTab}
              onPress={() => setSelectedTab(id)}
            />
          ))}
        </ScrollView>
      </View>
      {chips && (
        <ScrollView
          horizontal
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={styles.chips}
        >
          {chips.map(({ id, label }) => (
            <ChipButton
              key={id}
              size="H32"
              label={t(label)}
              activated={id === selectedFilter}
              onPress={() => setSelectedFilter(id)}
            />
          ))}
        </ScrollView>
      )}
    </View>
  );
}

interface TabProps {
  label: string;
  isSelected: boolean;
  onPress: () => void;
}

/**
 * The mark below the label takes up its height of 2 on every tab and merely gains a colour on the
 * selected one, so nothing shifts when the selection moves.
 */
const Tab = ({ label, isSelected, onPress }: TabProps) => (
  <Pressable role="tab" aria-selected={isSelected} onPress={onPress}>
    <View style={styles.tab}>
      <Text style={[styles.label, isSelected && styles.selectedLabel]}>{label}</Text>
    </View>
    <View style={[styles.mark, isSelected && styles.selectedMark]} />
  </Pressable>
);

/**
 * The line under the tabs belongs to the view around the scrolling row, so it spans the full width
 * and stays put while the tabs scroll.
 */
const styles = StyleSheet.create({
  bar: { borderBottomWidth: 1, borderBottomColor: tavioColors.Mono700 },
  tabs: { gap: 20, paddingHorizontal: 16 },
  tab: { height: 48, justifyContent: 'center' },
  label: { ...tavioTypography.SubtitleSB16, color: tavioColors.Mono500 },
  selectedLabel: { color: tavioColors.Mono0 },
  mark: { height: 2 },
  selectedMark: { backgroundColor: tavioColors.Mono0 },
  chips: { gap: 8, paddingTop: 12, paddingHorizontal: 16 },
});
