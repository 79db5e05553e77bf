import { tavioColors } from '../tokens';

/** The text buttons of dialogs. */
export const MODAL_BUTTON_THEME = {
  Primary: { text: { color: tavioColors.Violet300 } },
  Secondary: { text: { color: tavioColors.Mono300 } },
  Link: { text: { color: tavioColors.Mono500 } },
};
