/*
 * Draws an empty slot as a faint wash of the season's colour with the number in its middle and the
 * fading edge on top. The two digits added to the colour are its opacity: 0D is 13 of 255, about
 * 5%, and 1A about 10%.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { GradientSlotBorder } from './GradientSlotBorder';
import { SlotNumber } from './SlotNumber';
import { slotBox } from './slotStyle';

interface GridSlotItemProps {
  /** 0 keeps a place in the row free. */
  slotNumber: number;
  /** Six hex digits after "#". */
  seasonColor: string;
}

/** A slot without a card. */
export function GridSlotItem({ slotNumber, seasonColor }: GridSlotItemProps) {
  // The bare box still takes its width and height, so the other slots of the row keep theirs.
  if (slotNumber === 0) return <View style={slotBox} />;
  return (
    <LinearGradient
      colors={[`${seasonColor}0D`, `${seasonColor}1A`, `${seasonColor}00`]}
      style={styles.slot}
    >
      <SlotNumber slotNumber={slotNumber} />
      <GradientSlotBorder borderColor={seasonColor} />
    </LinearGradient>
  );
}

const styles = StyleSheet.create({ slot: { ...slotBox, justifyContent: 'center' } });
