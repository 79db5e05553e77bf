import { KeyboardEvents } from 'react-native-keyboard-controller';
import type { LeavesFocus, OnKeyboard } from './contract';

export { KeyboardAvoidingView } from 'react-native-keyboard-controller';

export const onKeyboard: OnKeyboard = (handler) => {
  const subscriptions = [
    KeyboardEvents.addListener('keyboardDidShow', () => handler(true)),
    KeyboardEvents.addListener('keyboardDidHide', () => handler(false)),
  ];
  return () => subscriptions.forEach((subscription) => subscription.remove());
};

export const leavesFocus: LeavesFocus = {};
