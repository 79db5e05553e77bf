import type { PressableProps } from 'react-native';

/**
 * Told whenever the on-screen keyboard has come up (true) or gone (false), and how much of the app it
 * covers since. Returns the removal.
 */
export type OnKeyboard = (handler: (isUp: boolean, height: number) => void) => () => void;

/** For a button that belongs to a text field: a press on it leaves the focus, and so the keyboard. */
export type LeavesFocus = PressableProps;

/** Input methods for Korean, Japanese and Chinese compose a text in steps before they hand it over. */
export interface Composition {
  /** Whether a text that has just been typed is such a step. */
  isComposing(text: string): boolean;
  /** Calls back when a text has been handed over. Returns the removal. */
  onComposed(handler: () => void): () => void;
}
