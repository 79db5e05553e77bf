import type { ReactNode, Ref } from 'react';
import { PixelRatio, StyleSheet, View } from 'react-native';
import { momentSize } from '../moment';

const CORNER_PIXELS = 60;

interface CroppedScreenshotProps {
  /** The view that is captured. */
  cardRef: Ref<View>;
  /** Gets the width of the card. */
  children: (width: number) => ReactNode;
}

/** What lies in the frame, once more: unseen, in a card's full size and with round corners. */
export function CroppedScreenshot({ cardRef, children }: CroppedScreenshotProps) {
  const pixelRatio = PixelRatio.get();
  const card = momentSize(pixelRatio);
  return (
    <View aria-hidden style={styles.unseen}>
      <View ref={cardRef} collapsable={false} style={[styles.card, card]}>
        {/* The corners of the captured view itself would stay square. */}
        <View style={[styles.round, { borderRadius: CORNER_PIXELS / pixelRatio }]}>
          {children(card.width)}
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  unseen: { ...StyleSheet.absoluteFill, overflow: 'hidden', opacity: 0, pointerEvents: 'none' },
  card: { position: 'absolute', top: 0, left: 0 },
  round: { ...StyleSheet.absoluteFill, overflow: 'hidden' },
});
