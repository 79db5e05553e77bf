/*
 * Draws the state of choice over a card. An unchosen card gets a check circle in the corner, a
 * chosen one a border and a tint, and in an ordered choice its number as well.
 */
import { StyleSheet, Text, View } from 'react-native';
import { CheckCircleIcon } from '@/design-system/icons';
import { tavioColors, tavioTypography } from '@/design-system/tokens';

interface VosselSelectOverlayProps {
  isSelected: boolean;
  isMultipleSelect?: boolean;
  /** The place in an ordered choice, from 0. */
  selectedIndex?: number;
}

/** Marks a chosen card, and shows where several can be chosen. */
export function VosselSelectOverlay({
  isSelected,
  isMultipleSelect = false,
  selectedIndex = -1,
}: VosselSelectOverlayProps) {
  // In a single choice the unchosen cards stay bare.
  if (!isSelected && !isMultipleSelect) return null;
  // Index 0 reads as 1. With the default of -1 a chosen card has its border and tint but no
  // number, as in a choice by ids.
  return (
    <View style={[StyleSheet.absoluteFill, styles.cover, isSelected && styles.selected]}>
      {!isSelected && (
        <View style={styles.circle}>
          <CheckCircleIcon color={tavioColors.Mono400} />
        </View>
      )}
      {isSelected && isMultipleSelect && selectedIndex >= 0 && (
        <View style={styles.order}>
          <Text style={tavioTypography.CaptionM10}>{selectedIndex + 1}</Text>
        </View>
      )}
    </View>
  );
}

/**
 * Touches pass through the cover, so they reach the cell's touchable.
 */
const styles = StyleSheet.create({
  cover: { overflow: 'hidden', borderRadius: 4, pointerEvents: 'none' },
  selected: {
    borderWidth: 2,
    borderColor: tavioColors.Violet500,
    backgroundColor: tavioColors.Dim20Violet500,
  },
  circle: { position: 'absolute', top: 6, right: 6 },
  order: {
    position: 'absolute',
    top: 4,
    right: 4,
    minWidth: 20,
    alignItems: 'center',
    paddingHorizontal: 5,
    paddingVertical: 1,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: tavioColors.Violet400,
    backgroundColor: tavioColors.Violet500,
  },
});
