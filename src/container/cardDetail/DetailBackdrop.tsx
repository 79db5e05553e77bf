/*
 * Provides the gradient behind a single card and the safe area container laid inside it. They are
 * separate so that the content can be swapped, for a loading view say, while the gradient stays
 * mounted.
 */
import { LinearGradient } from 'expo-linear-gradient';
import type { PropsWithChildren } from 'react';
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { SCREEN_STYLE } from '@/design-system/theme';
import { tavioColors } from '@/design-system/tokens';

/** The dark room in which single cards are shown. */
export const DetailBackdrop = ({ children }: PropsWithChildren) => (
  <LinearGradient colors={[tavioColors.Mono900, '#595F64']} style={styles.room}>
    {children}
  </LinearGradient>
);

/** What stands in the room. */
export const DetailContent = ({ children }: PropsWithChildren) => (
  <SafeAreaView style={[SCREEN_STYLE.container, styles.content]}>{children}</SafeAreaView>
);

/**
 * The transparent background comes after the shared container style and overrides any colour
 * there, which would otherwise hide the gradient.
 */
const styles = StyleSheet.create({
  room: { flex: 1 },
  content: { backgroundColor: 'transparent' },
});
