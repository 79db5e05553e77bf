/*
 * Lays a button over the foot of the page, on a gradient that runs from fully transparent Mono900
 * to the solid colour, so that cards fade out as they scroll beneath it.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';
import { SolidButton } from '@/design-system/components/buttons';
import { tavioColors } from '@/design-system/tokens';

interface SpinSelectCardCTAProps {
  text: string;
  disabled?: boolean;
  onClick: () => void;
}

/** The button below the cards of a round, which scroll away under it. */
export const SpinSelectCardCTA = ({ text, disabled, onClick }: SpinSelectCardCTAProps) => (
  <LinearGradient colors={[`${tavioColors.Mono900}00`, tavioColors.Mono900]} style={styles.bar}>
    <SolidButton
      text={text}
      disabled={disabled}
      containerStyle={styles.button}
      onPress={() => onClick()}
    />
  </LinearGradient>
);

/**
 * With box-none the bar takes no touches itself: cards under the gradient can still be tapped, and
 * the button inside it can still be pressed.
 */
const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    bottom: 0,
    width: '100%',
    alignItems: 'center',
    paddingVertical: 12,
    pointerEvents: 'box-none',
  },
  button: { flexGrow: 0, flexBasis: 'auto', width: 164 },
});
