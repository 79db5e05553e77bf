/*
 * Stacks what one cell of the grid shows: the picture, then the selection mark, the badges and an
 * optional dim layer. Later layers paint over earlier ones, so dimming covers the marks and badges
 * too. Everything comes in through props, and a press hands the whole collection back.
 */
import { StyleSheet, View } from 'react-native';
import { TavioVosselThumbnail } from '@/design-system/cards';
import { TavioTouchable } from '@/design-system/components';
import { tavioColors, widthRatioForVossel } from '@/design-system/tokens';
import type { VosselCollection } from '@/domain/cards';
import { VosselBadgeOverlay } from './VosselBadgeOverlay';
import { VosselSelectOverlay } from './VosselSelectOverlay';

interface VosselCellProps {
  collection: VosselCollection;
  isSelected: boolean;
  isMultipleSelect: boolean;
  /**
   * From 0; a negative index shows no number.
   */
  selectedIndex: number;
  isBandActive: boolean;
  isVosselNumberVisible: boolean;
  isDimmed: boolean;
  onPress: (collection: VosselCollection) => void;
}

/** One collection of the fan. */
export function VosselCell({
  collection,
  isSelected,
  isMultipleSelect,
  selectedIndex,
  isBandActive,
  isVosselNumberVisible,
  isDimmed,
  onPress,
}: VosselCellProps) {
  // Dimming is only a look, as the press handler stays in place. The number badge takes the first
  // copy, and a collection with no copies listed gets no such badge.
  return (
    <TavioTouchable
      role="button"
      aria-label={`${collection.member} ${collection.collectionNo}`}
      aria-selected={isSelected}
      onPress={() => onPress(collection)}
      style={styles.cell}
    >
      <TavioVosselThumbnail vossel={collection} isBandActive={isBandActive} />
      <VosselSelectOverlay
        isSelected={isSelected}
        isMultipleSelect={isMultipleSelect}
        selectedIndex={selectedIndex}
      />
      <VosselBadgeOverlay
        isNew={collection.isNew}
        isPined={collection.isPined}
        isLenticular={collection.isLenticular}
        count={collection.count}
        vosselNo={isVosselNumberVisible ? collection.vossels[0]?.vosselNo : undefined}
      />
      {isDimmed && <View style={[StyleSheet.absoluteFill, styles.dim]} />}
    </TavioTouchable>
  );
}

/**
 * The cell's height follows from the width around it, and the absolute layers fill that box.
 */
const styles = StyleSheet.create({
  cell: { aspectRatio: widthRatioForVossel },
  dim: { borderRadius: 3, backgroundColor: tavioColors.Dim70Mono800 },
});
