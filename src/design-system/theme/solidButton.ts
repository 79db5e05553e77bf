import { tavioColors, tavioTypography, type TavioColor, type TypeStyle } from '../tokens';
import { fillParent } from './fillParent';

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

const measures = (
  borderRadius: number,
  paddingHorizontal: number,
  paddingVertical: number,
  text: TypeStyle,
) => ({
  button: {
    borderRadius,
    paddingHorizontal,
    paddingVertical,
    ...fillParent(text, paddingVertical),
  },
  text,
});

/** Named by the height that they give where texts have their full size. */
export const SOLID_BUTTON_SIZE = {
  H52: measures(12, 16, 14, tavioTypography.SubtitleSB16),
  H44: measures(12, 16, 10, tavioTypography.SubtitleSB14),
  H32: measures(8, 12, 6, tavioTypography.CaptionSB12),
};
