/*
 * Draws a chip for each kind of text and a round swatch that steps through the colours. It keeps
 * no state: presses go up through the callbacks, and the change comes back in the props.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { ChipButton } from '@/design-system/components/buttons';
import { TALLER_TOUCH_AREA } from '@/design-system/theme';
import { tavioColors } from '@/design-system/tokens';
import { DecoType, nextColor, type DecoColor } from './decoration';

/** The same in every language. */
const LABELS = { [DecoType.NICKNAME]: 'Nickname', [DecoType.TIMESTAMP]: 'Timestamp' };

export interface LiveVosselDecoButtonsProps {
  /**
   * The owner has to pass a new set for a change, not alter this one.
   */
  activeDecos: ReadonlySet<DecoType>;
  onPressDecoButton: (deco: DecoType) => void;
  selectedColor: DecoColor;
  /**
   * Receives the colour that follows, already worked out, and not a request to advance.
   */
  onColorChange: (color: DecoColor) => void;
}

/** Which texts the card has, and their colour. */
export function LiveVosselDecoButtons({
  activeDecos,
  onPressDecoButton,
  selectedColor,
  onColorChange,
}: LiveVosselDecoButtonsProps) {
  // The chips stand in the order of DecoType's entries. The swatch wraps round: after the eighth
  // colour, at index 7, (7 + 1) % 8 leads back to the first.
  return (
    <View style={styles.row}>
      {Object.values(DecoType).map((deco) => (
        <ChipButton
          key={deco}
          label={LABELS[deco]}
          activated={activeDecos.has(deco)}
          onPress={() => onPressDecoButton(deco)}
        />
      ))}
      <View style={styles.divider} />
      <Pressable
        role="button"
        aria-label={selectedColor}
        hitSlop={TALLER_TOUCH_AREA}
        onPress={() => onColorChange(nextColor(selectedColor))}
        style={[styles.color, { backgroundColor: selectedColor }]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 16,
    paddingVertical: 18,
  },
  divider: { width: 1, height: 24, backgroundColor: tavioColors.Mono800 },
  color: {
    width: 24,
    height: 24,
    marginLeft: 2,
    borderRadius: 12,
    borderWidth: 2,
    borderColor: tavioColors.Mono500,
  },
});
