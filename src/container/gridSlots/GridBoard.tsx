import type { ReactElement } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

/** The numbers of slots that stand around a reward: one at each of its sides, or all around it. */
export const GridType = { CROSS: 4, SQUARE: 8 } as const;

type Cell = ReactElement | null | undefined;

function rowsOf(slots: readonly ReactElement[], reward: Cell): readonly (readonly Cell[])[] {
  const [a, b, c, d, e, f, g, h] = slots;
  if (slots.length === GridType.CROSS) {
    return [
      [null, a, null],
      [b, reward, c],
      [null, d, null],
    ];
  }
  if (slots.length === GridType.SQUARE) {
    return [
      [a, b, c],
      [d, reward, e],
      [f, g, h],
    ];
  }
  return [slots];
}

interface GridBoardProps {
  slots: readonly ReactElement[];
  reward: Cell;
  /** The position of a slot that holds `AnimatedRewardSlotBackground`, which shines behind the others. */
  glowingSlot?: number;
  style?: StyleProp<ViewStyle>;
}

/** The slots of a grid around its reward. Another number of slots stands in one row, without a reward. */
export function GridBoard({ slots, reward, glowingSlot = -1, style }: GridBoardProps) {
  const glows = (cell: Cell) => cell && cell === slots[glowingSlot];
  return (
    <View style={[styles.board, style]}>
      {rowsOf(slots, reward).map((cells, row) => (
        <View key={row} style={[styles.row, cells.some(glows) && styles.behind]}>
          {cells.map((cell, column) => (
            <View key={column} style={[styles.cell, glows(cell) && styles.behind]}>
              {cell}
            </View>
          ))}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  board: { width: '100%', gap: 8 },
  row: { flexDirection: 'row', gap: 8 },
  cell: { flex: 1 },
  behind: { zIndex: -1 },
});
