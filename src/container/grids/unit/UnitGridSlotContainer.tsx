/*
 * Lays the slots out once for each pair and puts the chosen cards into them. It keeps no state: a
 * removal goes up through the callback, and the new pairs come back as props.
 */
import { StyleSheet, View } from 'react-native';
import type { GridSlot } from '@/domain/grids';
import { tavioColors } from '@/design-system/tokens';
import type { PlacedCard, UnitGridPairs } from './pairs';
import { VosselSlot } from './VosselSlot';

interface UnitGridSlotContainerProps {
  /** Of either pair. */
  slots: readonly GridSlot[];
  /**
   * A card is found by the index of its slot, not by the number: with slots numbered 1 and 2,
   * `pair[0]` fills number 1. A missing entry leaves the slot empty.
   */
  pairs: UnitGridPairs;
  removeVosselFromSlot: (card: PlacedCard) => void;
}

/** The slots of both pairs, side by side. */
export const UnitGridSlotContainer = ({
  slots,
  pairs,
  removeVosselFromSlot,
}: UnitGridSlotContainerProps) => (
  <View style={styles.row}>
    {pairs.map((pair, at) => (
      <View key={at} style={styles.pair}>
        {slots.map(({ no }, slot) => (
          <VosselSlot
            key={no}
            slotNumber={no}
            card={pair[slot]}
            turnsLeft={at === 0}
            onRemove={removeVosselFromSlot}
          />
        ))}
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8, paddingHorizontal: 16 },
  pair: {
    flex: 1,
    flexDirection: 'row',
    gap: 8,
    padding: 7,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: tavioColors.Mono750,
  },
});
