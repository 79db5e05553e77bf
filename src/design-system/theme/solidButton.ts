import { tavioColors, tavioTypography, type TavioColor } from '../tokens';

const look = (background: TavioColor, text: TavioColor) => ({
  button: { backgroundColor: tavioColors[background] },
  text: { color: tavioColors[text] },
});

export const SOLID_BUTTON_THEME = {
  Primary: {
    default: look('Violet500', 'Mono0'),
    pressed: look('Violet700', 'Mono0'),
    disabled: look('Mono600', 'Mono500'),
  },
  Secondary: {
    default: look('Mono650', 'Mono200'),
    pressed: look('Mono700', 'Mono200'),
    disabled: look('Mono700', 'Mono600'),
  },
};

/** Named by the height that they give where texts have their full size. */
export const SOLID_BUTTON_SIZE = {
  H52: {
    button: { borderRadius: 12, paddingHorizontal: 16, paddingVertical: 14 },
    text: tavioTypography.SubtitleSB16,
  },
  H44: {
    button: { borderRadius: 12, paddingHorizontal: 16, paddingVertical: 10 },
    text: tavioTypography.SubtitleSB14,
  },
  H32: {
    button: { borderRadius: 8, paddingHorizontal: 12, paddingVertical: 6 },
    text: tavioTypography.CaptionSB12,
  },
};
