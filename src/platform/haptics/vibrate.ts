import {
  impactAsync,
  ImpactFeedbackStyle,
  notificationAsync,
  NotificationFeedbackType,
} from 'expo-haptics';

// These drive the motor itself, so the phone's setting for touch vibration doesn't silence them.
const pulses = {
  impactLight: () => impactAsync(ImpactFeedbackStyle.Light),
  impactMedium: () => impactAsync(ImpactFeedbackStyle.Medium),
  impactHeavy: () => impactAsync(ImpactFeedbackStyle.Heavy),
  notificationSuccess: () => notificationAsync(NotificationFeedbackType.Success),
  notificationError: () => notificationAsync(NotificationFeedbackType.Error),
};

export type HapticKind = keyof typeof pulses;

/** One haptic pulse, now. A device that can't give it stays still. */
export function vibrate(kind: HapticKind): void {
  pulses[kind]().catch(() => undefined);
}
