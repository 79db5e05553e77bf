/*
 * Draws a scrollable row of tabs and keeps the current one in view. Each tab's layout event stores
 * its x offset in a ref, and both that event and a press scroll the bar to the offset less a
 * margin. Which tab is current is the parent's to decide: it gets the pressed item and sends back
 * currentTab.
 */
import { useRef } from 'react';
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { tavioColors, tavioTypography } from '@/design-system/tokens';
import type { CollectFilterTab } from './collectFilterTabs';
import {
  choicesOf,
  type CollectFilterKey,
  type SelectedCollectFilters,
} from './selectedCollectFilter';

interface CollectFilterBottomSheetHeaderProps {
  items: readonly CollectFilterTab[];
  currentTab: CollectFilterKey;
  selectedCollectFilters: SelectedCollectFilters;
  onPressTab: (item: CollectFilterTab) => void;
}

/** How much of the tabs before it stays in view beside the current one. */
const PEEK = 48;

/** The sheet's tabs. A dot marks those in which something is chosen. */
export function CollectFilterBottomSheetHeader({
  items,
  currentTab,
  selectedCollectFilters,
  onPressTab,
}: CollectFilterBottomSheetHeaderProps) {
  const bar = useRef<ScrollView>(null);
  // Offsets serve scrolling alone, so they sit in a ref, where storing one causes no render.
  const places = useRef<{ [Key in CollectFilterKey]?: number }>({});
  // A tab at x 200 scrolls the bar to 152, one at x 30 to 0, since 30 - 48 is negative. A tab not
  // yet measured counts as 0, the start of the bar.
  const bringIntoView = (key: CollectFilterKey, animated: boolean) =>
    bar.current?.scrollTo({ x: Math.max(0, (places.current[key] ?? 0) - PEEK), animated });

  return (
    <ScrollView
      ref={bar}
      role="tablist"
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.bar}
      contentContainerStyle={styles.tabs}
    >
      {items.map((item) => {
        const isCurrent = item.key === currentTab;
        return (
          <Pressable
            key={item.key}
            role="tab"
            aria-selected={isCurrent}
            onLayout={({ nativeEvent }) => {
              places.current[item.key] = nativeEvent.layout.x;
              // Offsets are known only after layout, so a bar that starts on a far tab is scrolled
              // here, and without animation, as nobody pressed anything.
              if (isCurrent) bringIntoView(item.key, false);
            }}
            onPress={() => {
              onPressTab(item);
              // The press has to scroll by itself: becoming current changes only colours, which
              // moves no tab and so brings no new layout event.
              bringIntoView(item.key, true);
            }}
            style={[styles.tab, isCurrent && styles.currentTab]}
          >
            <View>
              <Text style={[styles.label, isCurrent && styles.currentLabel]}>{item.title}</Text>
              {choicesOf(selectedCollectFilters, item.key).length > 0 && (
                <View style={styles.dot} />
              )}
            </View>
          </Pressable>
        );
      })}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  bar: { flexGrow: 0, borderBottomWidth: 1, borderBottomColor: tavioColors.Mono650 },
  tabs: { flexGrow: 1, paddingHorizontal: 12 },
  tab: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 44,
    paddingHorizontal: 12,
    borderBottomWidth: 2,
    borderBottomColor: 'transparent',
  },
  currentTab: { borderBottomColor: tavioColors.Mono0 },
  label: { ...tavioTypography.SubtitleSB14, color: tavioColors.Mono500 },
  currentLabel: { color: tavioColors.Mono0 },
  dot: {
    position: 'absolute',
    top: 1,
    right: -7,
    width: 4,
    height: 4,
    borderRadius: 2,
    backgroundColor: tavioColors.Violet400,
  },
});
