import type { ComponentType } from 'react';
import { View } from 'react-native';
import type { KeyboardStickyViewProps } from 'react-native-keyboard-controller';
import { simulatedPhone } from '../phone/simulatedPhone';
import type { Composition, LeavesFocus, OnKeyboard } from './contract';

// The browser itself makes the page smaller, so here this view avoids nothing.
export { KeyboardAvoidingView } from 'react-native';
export { Fragment as KeyboardProvider } from 'react';
export const KeyboardStickyView = View as ComponentType<KeyboardStickyViewProps>;

const handlers = new Set<Parameters<OnKeyboard>[0]>();
let removeBackHandler: (() => void) | undefined;

const isTextField = (target: EventTarget | null) =>
  target instanceof HTMLElement && target.matches('input, textarea');

function hide() {
  if (!removeBackHandler) return false;
  removeBackHandler();
  removeBackHandler = undefined;
  handlers.forEach((handler) => handler(false, 0));
  return true;
}

function show({ target }: Event) {
  if (removeBackHandler || !isTextField(target)) return;
  removeBackHandler = simulatedPhone.onBack(hide);
  // The browser makes the page smaller, so the keyboard covers nothing of it.
  handlers.forEach((handler) => handler(true, 0));
}

// No browser tells whether its keyboard is up. It counts as up from a touch on a text field until the
// field loses the focus or the back key closes it, as on a phone.
document.addEventListener('focusin', show);
document.addEventListener('click', show);
document.addEventListener('focusout', (event) => {
  if (!isTextField(event.relatedTarget)) hide();
});

export const onKeyboard: OnKeyboard = (handler) => {
  handlers.add(handler);
  return () => void handlers.delete(handler);
};

const browserOnly = { onMouseDown: (event: Event) => event.preventDefault() };
export const leavesFocus: LeavesFocus = browserOnly as object;

let isComposing = false;
document.addEventListener('compositionstart', () => (isComposing = true), true);
document.addEventListener('compositionend', () => (isComposing = false), true);

export const composition: Composition = {
  isComposing: () => isComposing,
  onComposed: (handler) => {
    document.addEventListener('compositionend', handler);
    return () => document.removeEventListener('compositionend', handler);
  },
};
