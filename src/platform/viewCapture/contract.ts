import type { View } from 'react-native';

/**
 * Resolves with the address of a JPEG picture of what a view shows, in the screen's own pixels. Pictures in
 * it come from React Native's `Image` with `fadeDuration={0}`: a phone can't read those of `expo-image` back.
 * The view has `collapsable={false}`.
 */
export type CaptureView = (view: View) => Promise<string>;
