import { tavioColors, tavioTypography, type TavioColor } from '../tokens';

const look = (text: TavioColor) => ({
  default: { button: { backgroundColor: 'transparent' }, text: { color: tavioColors[text] } },
  pressed: { button: { backgroundColor: tavioColors.Dim50Gray650 } },
});

export const LINK_BUTTON_THEME = {
  Primary: look('Violet300'),
  Secondary: look('Mono300'),
  Assistive: look('Mono500'),
  Blue: look('PointBlue'),
};

export const LINK_BUTTON_SIZE = {
  M14: {
    button: { paddingHorizontal: 6, paddingVertical: 4, borderRadius: 8, columnGap: 4 },
    text: tavioTypography.BodyM14,
  },
  R12: {
    button: { paddingHorizontal: 4, paddingVertical: 2, borderRadius: 6, columnGap: 4 },
    text: tavioTypography.CaptionR12,
  },
};
