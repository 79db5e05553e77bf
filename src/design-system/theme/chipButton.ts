import { StyleSheet } from 'react-native';
import { tavioColors, tavioTypography, type TavioColor } from '../tokens';

interface ChipColors {
  background: TavioColor;
  pressedBackground: TavioColor;
  border: TavioColor;
  content: TavioColor;
}

const look = ({ background, pressedBackground, border, content }: ChipColors) => ({
  container: (pressed: boolean) => ({
    backgroundColor: tavioColors[pressed ? pressedBackground : background],
    borderColor: tavioColors[border],
  }),
  text: { color: tavioColors[content] },
  /** For the icon that a caller hands in: the chip draws it unchanged. */
  icon: { color: tavioColors[content] },
});

/** `activated` lies over `default` while the chip is on. */
export const CHIP_BUTTON_THEME = {
  Secondary: {
    default: look({
      background: 'Mono800',
      pressedBackground: 'Mono750',
      border: 'Mono750',
      content: 'Mono400',
    }),
    activated: look({
      background: 'Mono0',
      pressedBackground: 'Mono300',
      border: 'Mono750',
      content: 'Mono750',
    }),
  },
  Assistive: {
    default: look({
      background: 'Mono700',
      pressedBackground: 'Mono650',
      border: 'Mono600',
      content: 'Mono300',
    }),
    activated: look({
      background: 'Mono0',
      pressedBackground: 'Mono300',
      border: 'Mono600',
      content: 'Mono750',
    }),
  },
};

const h32 = StyleSheet.create({
  container: {
    gap: 4,
    paddingHorizontal: 7,
    paddingVertical: 3,
    borderRadius: 12,
    borderWidth: 1,
    // A chip that shows only an icon is as high as the others.
    minHeight: tavioTypography.BodyM14.lineHeight + 8,
  },
  text: { ...tavioTypography.BodyM14, paddingHorizontal: 4 },
});

export const CHIP_BUTTON_SIZE = { H32: h32 };
