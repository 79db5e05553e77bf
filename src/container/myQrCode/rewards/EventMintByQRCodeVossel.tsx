/*
 * Lays two faces of a card over each other and turns them with one shared value. The turn waits
 * for useStartOfShow, which is told when both pictures have reported in and how long to delay.
 * Then the value runs from the back to the front, and the particles appear as the turn begins.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { cancelAnimation, useSharedValue, withTiming } from 'react-native-reanimated';
import { useStartOfShow } from '@/container/reveal';
import { CardParticles, TurnedFace, VosselFace } from '@/design-system/cards';
import { heightRatioForVossel } from '@/design-system/tokens';

const TURN_MS = 500;
/** In half turns, as the faces count them. */
const [BACK, FRONT] = [1, 2];

interface EventMintByQRCodeVosselProps {
  frontImage: string;
  backImage: string;
  maxWidth: number;
  /** How long its back lies up, in milliseconds. */
  delay?: number;
}

/** A card that shows its back, and then turns over to its front. */
export function EventMintByQRCodeVossel({
  frontImage,
  backImage,
  maxWidth,
  delay = 0,
}: EventMintByQRCodeVosselProps) {
  // Each face sets its own flag from the latest state, so two pictures that finish together don't
  // overwrite each other.
  const [loaded, setLoaded] = useState({ front: false, back: false });
  const hasStarted = useStartOfShow(loaded.front && loaded.back, delay);
  const turned = useSharedValue(BACK);

  // Leaving during the turn cancels the animation, so it doesn't run on for a card that is gone.
  useEffect(() => {
    if (!hasStarted) return;
    turned.set(withTiming(FRONT, { duration: TURN_MS }));
    return () => cancelAnimation(turned);
  }, [hasStarted, turned]);

  // Both faces read the same value, which keeps them in step. The back sits at 1 and the front at
  // 0: the value starts at 1 with the back up, and 2 completes a full turn, which brings the front
  // up.
  const face = { turned, perspective: 1200, width: maxWidth, style: styles.face };
  // The faces are positioned absolutely and give their parent no size, so the outer view needs
  // this one to hold the card's place in the column.
  const card = { width: maxWidth, height: maxWidth * heightRatioForVossel };
  return (
    <View style={card}>
      <TurnedFace {...face} at={1}>
        <View style={[styles.picture, card]}>
          <VosselFace
            image={backImage}
            label=""
            onLoadEnd={() => setLoaded((known) => ({ ...known, back: true }))}
          />
        </View>
      </TurnedFace>
      <TurnedFace {...face} at={0}>
        <View style={[styles.picture, card]}>
          <VosselFace
            image={frontImage}
            label=""
            onLoadEnd={() => setLoaded((known) => ({ ...known, front: true }))}
          />
        </View>
      </TurnedFace>
      {hasStarted && <CardParticles />}
    </View>
  );
}

const styles = StyleSheet.create({
  face: { position: 'absolute' },
  picture: { overflow: 'hidden', borderRadius: 8 },
});
