/*
 * Lays out the choices of a filter as chips, two to a row. Whether a chip is on is read from
 * `selected`, and a press reports the choice under the filter's own key, so the same component can
 * serve several filters.
 */
import { StyleSheet, View } from 'react-native';
import { ChipButton } from '@/design-system/components/buttons/ChipButton';
import { chunkWithPad } from '@/utils/chunkWithPad';
import type { FilterContentProps } from './filterContentProps';

/** Chips in two columns, of which any number can be on. */
export function ClassAndOnOfflineFilterContent({
  item,
  selected,
  handleSelectCollectFilter,
}: FilterContentProps) {
  // Three choices make two rows, the second filled up with null. The null is drawn as an empty
  // view with the same flex, or the last chip would stretch over the whole row.
  return (
    <View style={styles.rows}>
      {chunkWithPad(item.values, 2, null).map((row, index) => (
        <View key={index} style={styles.row}>
          {row.map((choice, column) =>
            choice ? (
              <ChipButton
                key={choice.value}
                label={choice.title}
                color="Assistive"
                activated={selected.some(({ value }) => value === choice.value)}
                onPress={() => handleSelectCollectFilter(item.key, choice)}
                style={styles.half}
              />
            ) : (
              <View key={column} style={styles.half} />
            ),
          )}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  rows: { gap: 12 },
  row: { flexDirection: 'row', gap: 12 },
  half: { flex: 1 },
});
