import { KeyboardEvents } from 'react-native-keyboard-controller';
import type { LeavesFocus, OnKeyboard } from './contract';

export { KeyboardAvoidingView, KeyboardProvider } from 'react-native-keyboard-controller';

export const onKeyboard: OnKeyboard = (handler) => {
  const subscriptions = [
    KeyboardEvents.addListener('keyboardDidShow', ({ height }) => handler(true, height)),
    KeyboardEvents.addListener('keyboardDidHide', () => handler(false, 0)),
  ];
  return () => subscriptions.forEach((subscription) => subscription.remove());
};

export const leavesFocus: LeavesFocus = {};
