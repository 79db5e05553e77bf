import type { PressableProps } from 'react-native';

/**
 * Told whenever the on-screen keyboard has come up (true) or gone (false), and how much of the app it
 * covers since. Returns the removal.
 */
export type OnKeyboard = (handler: (isUp: boolean, height: number) => void) => () => void;

/** For a button that belongs to a text field: a press on it leaves the focus, and so the keyboard. */
export type LeavesFocus = PressableProps;
