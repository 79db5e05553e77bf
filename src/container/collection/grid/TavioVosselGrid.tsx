/*
 * Turns a flat list of cells into rows and hands these to a long list, so that one list item is a
 * whole row. The caller says how a single cell is drawn, while refreshing, the header and the
 * empty state pass through to the list.
 */
import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { LongList, type LongListProps } from '@/design-system/components/longList';
import { size } from '@/design-system/theme';
import { chunkWithPad } from '@/utils/chunkWithPad';

const { HORIZONTAL_GAP_BETWEEN_VOSSELS, VERTICAL_GAP_BETWEEN_VOSSELS, PADDING_HORIZONTAL } =
  size.vosselList;

/** Some 80 cells: pictures cost more than words, and a fast fling outruns fewer. */
const ROWS_READY_WITHIN = 2000;

interface TavioVosselGridProps<Cell> extends Pick<
  LongListProps<readonly (Cell | null)[]>,
  | 'refreshing'
  | 'onRefresh'
  | 'onEndReached'
  | 'ListHeaderComponent'
  | 'ListEmptyComponent'
  | 'stickyRow'
> {
  data: readonly Cell[];
  /** A cell's views go on with other items, so it holds no state of its own. */
  renderItem: (cell: Cell) => ReactElement;
  vosselWidth: number;
  numColumns?: number;
  paddingHorizontal?: number;
  paddingBottom?: number;
}

/** The scrolling grid under every list of cards. */
export function TavioVosselGrid<Cell>({
  data,
  renderItem,
  vosselWidth,
  numColumns = 3,
  paddingHorizontal = PADDING_HORIZONTAL,
  paddingBottom = 40,
  ...list
}: TavioVosselGridProps<Cell>) {
  // Keys are row positions, so a row keeps its key when its cells change. A null still gets a view
  // of the card's width: rows are centred, and without it a short last row would drift to the
  // middle. With neither cells nor a sticky row the bottom padding is 0, which leaves the whole
  // grown height to the content.
  return (
    <LongList
      {...list}
      data={chunkWithPad(data, numColumns, null)}
      hasStatelessRows
      drawDistance={ROWS_READY_WITHIN}
      keyExtractor={(_, index) => String(index)}
      renderItem={({ item: cells }) => (
        <View style={styles.row}>
          {cells.map((cell, column) => (
            <View key={column} style={{ width: vosselWidth }}>
              {cell && renderItem(cell)}
            </View>
          ))}
        </View>
      )}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={{
        flexGrow: 1,
        paddingHorizontal,
        paddingBottom: data.length > 0 || list.stickyRow ? paddingBottom : 0,
      }}
    />
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    justifyContent: 'center',
    gap: HORIZONTAL_GAP_BETWEEN_VOSSELS,
    paddingTop: VERTICAL_GAP_BETWEEN_VOSSELS,
  },
});
