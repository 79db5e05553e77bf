import { tavioColors, tavioTypography, type TavioColor, type TypeStyle } from '../tokens';
import { fillParent } from './fillParent';

const BORDER = 1;

const look = (background: TavioColor) => ({
  button: {
    backgroundColor: tavioColors[background],
    borderWidth: BORDER,
    borderColor: tavioColors.Mono600,
  },
  text: { color: tavioColors.Mono400 },
});

export const OUTLINED_BUTTON_THEME = {
  Assistive: { default: look('Mono700'), pressed: look('Mono650') },
};

const measures = (text: TypeStyle) => ({
  button: { borderRadius: 12, padding: 12, ...fillParent(text, 12 + BORDER) },
  text,
});

export const OUTLINED_BUTTON_SIZE = {
  M16: measures(tavioTypography.BodyM16),
  M14: measures(tavioTypography.BodyM14),
};
