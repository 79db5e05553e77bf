import { useEffect, useRef } from 'react';
import { FlatList, StyleSheet } from 'react-native';
import type { EventProperties } from '@/core/analytics';
import type { SpecialGridFilterItem } from '../useSpecialGridFilter';
import { GridMemberFilter } from './GridMemberFilter';

interface GridMemberFilterListProps {
  filterData: SpecialGridFilterItem[];
  filterSelected?: number;
  setFilterSelected: (id: number) => void;
  logProps: EventProperties;
}

/** The members of an edition, with the chosen one in the middle. */
export function GridMemberFilterList({
  filterData,
  filterSelected = -1,
  setFilterSelected,
  logProps,
}: GridMemberFilterListProps) {
  const list = useRef<FlatList>(null);
  const count = filterData.length;

  const showMember = (index: number) =>
    list.current?.scrollToIndex({ index, viewPosition: 0.5, animated: true });
  useEffect(() => {
    if (filterSelected >= 0 && filterSelected < count) showMember(filterSelected);
  }, [filterSelected, count]);

  return (
    <FlatList
      ref={list}
      horizontal
      showsHorizontalScrollIndicator={false}
      data={filterData}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => (
        <GridMemberFilter
          id={item.id}
          image={item.image}
          label={item.value}
          selected={item.id === filterSelected}
          progress={`${item.completedSlotCount} / ${item.requiredSlotCount}`}
          logProps={{ ...logProps, member: item.value }}
          setFilterSelected={setFilterSelected}
        />
      )}
      // The member's chip has not been laid out yet.
      onScrollToIndexFailed={({ index }) => requestAnimationFrame(() => showMember(index))}
      style={styles.list}
      contentContainerStyle={styles.members}
    />
  );
}

const styles = StyleSheet.create({
  // As wide as the members, until they fill the page.
  list: { maxWidth: '100%', flexGrow: 0, flexShrink: 0, alignSelf: 'center' },
  members: { paddingHorizontal: 10 },
});
