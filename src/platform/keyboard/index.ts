import { KeyboardEvents } from 'react-native-keyboard-controller';
import type { Composition, LeavesFocus, OnKeyboard } from './contract';

export {
  KeyboardAvoidingView,
  KeyboardProvider,
  KeyboardStickyView,
} from 'react-native-keyboard-controller';

export const onKeyboard: OnKeyboard = (handler) => {
  const subscriptions = [
    KeyboardEvents.addListener('keyboardDidShow', ({ height }) => handler(true, height)),
    KeyboardEvents.addListener('keyboardDidHide', () => handler(false, 0)),
  ];
  return () => subscriptions.forEach((subscription) => subscription.remove());
};

export const leavesFocus: LeavesFocus = {};

/** Wide letters on their way to kana, and syllables of Pinyin with the mark between them. */
const STEP = /[\uFF21-\uFF3A\uFF41-\uFF5A]|[A-Za-z]['’]/;

// Android does not tell apps of it, so the text has to.
export const composition: Composition = {
  isComposing: (text) => STEP.test(text),
  onComposed: () => () => {},
};
