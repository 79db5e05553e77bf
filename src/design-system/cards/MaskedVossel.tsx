/*
 * Shows a card's front as a checkbox whose state belongs to the parent: a press just calls
 * onPress, and the mark changes once mask comes back changed. The mask and the empty spot are
 * drawn after the touchable, so they lie over it, and both let touches through to it.
 */
import { memo } from 'react';
import {
  Image,
  StyleSheet,
  View,
  type ImageStyle,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import type { Vossel } from '@/domain/cards';
import { ICON_CHECK_VIOLET400 } from '../assets/icons';
import { TavioTouchable } from '../components/legacy/TavioTouchable';
import { colors } from '../tokens';
import { TavioVosselFront } from './TavioVosselFront';

interface MaskedVosselProps {
  vossel: Vossel;
  /** The cell's width and height. */
  containerStyle: StyleProp<ViewStyle>;
  /** Whether the card is chosen. */
  mask: boolean;
  /**
   * Called for choosing and for undoing the choice alike; the parent tells them apart by its own
   * state.
   */
  onPress: () => void;
  /** Another place or size for the check mark's spot, and for the mark. */
  checkerViewStyle?: StyleProp<ViewStyle>;
  /**
   * Used while mask is true, whereas checkerViewStyle is used while it is false. To move the mark
   * in both states, pass both.
   */
  checkerImageStyle?: StyleProp<ImageStyle>;
  isBandActive?: boolean;
}

/** A card to choose. */
export const MaskedVossel = memo(function MaskedVossel({
  vossel,
  containerStyle,
  mask,
  onPress,
  checkerViewStyle,
  checkerImageStyle,
  isBandActive,
}: MaskedVosselProps) {
  return (
    <View style={[styles.cell, containerStyle]}>
      <TavioTouchable role="checkbox" aria-checked={mask} onPress={onPress}>
        <TavioVosselFront vossel={vossel} isBandActive={isBandActive} />
      </TavioTouchable>
      {mask ? (
        <View style={styles.mask}>
          <Image source={ICON_CHECK_VIOLET400} style={[styles.check, checkerImageStyle]} />
        </View>
      ) : (
        <View style={[styles.spot, checkerViewStyle]} />
      )}
    </View>
  );
});

/**
 * Shared by the cell and the mask, so that the border follows the corner at which the cell cuts
 * its content.
 */
const CORNER = 16;

/**
 * The 19 behind the colour is a hexadecimal alpha, 25 of 255 or about 10%, so violet400 has to be
 * a six-digit hex colour.
 */
const styles = StyleSheet.create({
  cell: { overflow: 'hidden', borderRadius: CORNER },
  mask: {
    ...StyleSheet.absoluteFill,
    borderWidth: 2,
    borderRadius: CORNER,
    borderColor: colors.violet400,
    backgroundColor: `${colors.violet400}19`,
    pointerEvents: 'none',
  },
  // From the border's inner edge.
  check: { position: 'absolute', top: 10, left: 10, width: 24, height: 24, resizeMode: 'stretch' },
  spot: {
    position: 'absolute',
    top: 15,
    left: 15,
    width: 22,
    height: 22,
    borderWidth: 1,
    borderRadius: 11,
    borderColor: 'rgba(0,0,0,0.15)',
    backgroundColor: 'rgba(0,0,0,0.1)',
    pointerEvents: 'none',
  },
});
