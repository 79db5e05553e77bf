import { createContext, use, useState, type ComponentType, type ReactNode } from 'react';
import { ScrollView, StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { ChipButton, type ChipButtonProps } from '../buttons/ChipButton';

export interface FilterEntry<Value = unknown> {
  label: string;
  /** Tells the entries apart. */
  value: Value;
}

interface FilterState {
  filterList: readonly FilterEntry[];
  selectedFilter: FilterEntry | undefined;
  setSelectedFilter: (entry: FilterEntry) => void;
}

const FilterContext = createContext<FilterState | undefined>(undefined);

interface ProviderProps<Value> {
  filterList: readonly FilterEntry<Value>[];
  /** What is chosen at first, while the filter keeps its choice itself; else the first entry. */
  defaultSelectedFilter?: FilterEntry<Value>;
  /** Given, the caller keeps the choice. */
  selectedFilter?: FilterEntry<Value>;
  /** Told at each press, also on what is chosen already. */
  onSelectedFilterChange?: (entry: FilterEntry<Value>) => void;
  children: ReactNode;
}

function Provider<Value>({
  filterList,
  defaultSelectedFilter = filterList[0],
  selectedFilter,
  onSelectedFilterChange,
  children,
}: ProviderProps<Value>) {
  const [own, setOwn] = useState(defaultSelectedFilter);
  const setSelectedFilter = (entry: FilterEntry<Value>) => {
    if (selectedFilter === undefined) setOwn(entry);
    onSelectedFilterChange?.(entry);
  };
  const state = { filterList, selectedFilter: selectedFilter ?? own, setSelectedFilter };
  // Entries go in and come out as they are, so the value's type holds.
  return <FilterContext value={state as FilterState}>{children}</FilterContext>;
}

function useRadioButtonFilter(): FilterState {
  const state = use(FilterContext);
  if (!state) {
    throw new Error('useRadioButtonFilter must be used within a RadioButtonFilter.Provider');
  }
  return state;
}

interface ListProps {
  FilterItem?: ComponentType<ChipButtonProps>;
  containerStyle?: StyleProp<ViewStyle>;
  filterItemColor?: ChipButtonProps['color'];
  filterItemSize?: ChipButtonProps['size'];
}

function List({
  FilterItem = ChipButton,
  containerStyle,
  filterItemColor = 'Assistive',
  filterItemSize = 'H32',
}: ListProps) {
  const { filterList, selectedFilter, setSelectedFilter } = useRadioButtonFilter();
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.list}
      contentContainerStyle={[styles.row, containerStyle]}
    >
      {filterList.map((entry) => (
        <FilterItem
          key={entry.label}
          label={entry.label}
          size={filterItemSize}
          color={filterItemColor}
          activated={entry.value === selectedFilter?.value}
          onPress={() => setSelectedFilter(entry)}
        />
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  list: { flexGrow: 0 },
  row: { flexDirection: 'row', gap: 8, paddingHorizontal: 16, paddingVertical: 8 },
});

/** A row of chips, one of which is chosen. */
export const RadioButtonFilter = { Provider, List, useRadioButtonFilter };
