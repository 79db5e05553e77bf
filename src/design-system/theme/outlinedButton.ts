import { tavioColors, tavioTypography, type TavioColor } from '../tokens';

const look = (background: TavioColor) => ({
  button: {
    backgroundColor: tavioColors[background],
    borderWidth: 1,
    borderColor: tavioColors.Mono600,
  },
  text: { color: tavioColors.Mono400 },
});

export const OUTLINED_BUTTON_THEME = {
  Assistive: { default: look('Mono700'), pressed: look('Mono650') },
};

const button = { borderRadius: 12, padding: 12 };

export const OUTLINED_BUTTON_SIZE = {
  M16: { button, text: tavioTypography.BodyM16 },
  M14: { button, text: tavioTypography.BodyM14 },
};
