import { PixelRatio } from 'react-native';
import type { TypeStyle } from '../tokens';

/**
 * Lets a button with one line of text fill its parent along the parent's main axis. `flex: 1` would do
 * in a browser; a phone begins with a height of 0 then, and the label runs out of the button wherever
 * it stands in a column that is as high as its content.
 */
export const fillParent = (text: TypeStyle, paddingVertical: number) => ({
  flexGrow: 1,
  flexShrink: 1,
  flexBasis: text.lineHeight * PixelRatio.getFontScale() + 2 * paddingVertical,
});
