/*
 * Pins its children to the foot of the video on a shaded band, with a gradient above it, and lets
 * them move with the keyboard.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { EdgeGradient } from '@/design-system/components/mediaCarousel';
import { tavioColors } from '@/design-system/tokens';
import { KeyboardStickyView } from '@/platform/keyboard';

/**
 * Appends an alpha of hex 99, which is 153 / 255 = 60%, so Mono900 has to be a six-digit hex
 * colour. Band and gradient share it to meet without a seam.
 */
const SHADE = `${tavioColors.Mono900}99` as const;
/**
 * Height without the safe area: an inset of 34 makes the band 94 high, and its padding keeps the
 * children in the upper 60.
 */
const BAND = 60;

/** Keeps the comment input at the foot of the video, and above the keyboard. */
export function OverlayCommentInput({ children }: { children: ReactNode }) {
  const { bottom } = useSafeAreaInsets();
  return (
    <KeyboardStickyView offset={{ closed: 0, opened: bottom }} style={styles.foot}>
      <View style={styles.gradient}>
        <EdgeGradient position="bottom" height={96} color={SHADE} />
      </View>
      <View style={[styles.band, { height: bottom + BAND, paddingBottom: bottom }]}>
        {children}
      </View>
    </KeyboardStickyView>
  );
}

const styles = StyleSheet.create({
  foot: { position: 'absolute', left: 0, right: 0, bottom: 0, pointerEvents: 'box-none' },
  gradient: { height: 96, pointerEvents: 'none' },
  band: { justifyContent: 'center', paddingHorizontal: 16, backgroundColor: SHADE },
});
