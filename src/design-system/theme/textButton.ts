import { tavioColors, tavioTypography, type TavioColor, type TypeStyle } from '../tokens';

const look = (text: TavioColor) => ({
  default: { button: { backgroundColor: 'transparent' }, text: { color: tavioColors[text] } },
  pressed: { button: { backgroundColor: tavioColors.Dim50Gray650 } },
  disabled: { text: { color: tavioColors.Mono600 } },
});

export const TEXT_BUTTON_THEME = {
  Primary: look('Violet300'),
  Secondary: look('Mono300'),
  Assistive: look('Mono500'),
};

const measures = (text: TypeStyle, icon: number) => ({
  button: { paddingHorizontal: 6, paddingVertical: 4, borderRadius: 8, gap: 4 },
  text,
  icon: { width: icon, height: icon },
});

export const TEXT_BUTTON_SIZE = {
  H32: measures(tavioTypography.BodyM14, 20),
  SB16: measures(tavioTypography.SubtitleSB16, 20),
  M14: measures(tavioTypography.BodyM14, 16),
};
