import { Image, StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import { SpinResultFailCard } from '@/container/reveal';
import { assets } from '@/design-system/assets';
import { TavioVosselFront } from '@/design-system/cards';
import type { Vossel } from '@/domain/cards';

interface TurnedOverCardProps {
  /** Without one, the spin would have failed here. */
  card?: Vossel | null;
  isOpen: boolean;
  /** Lets the card turn over when it opens. */
  isInView: boolean;
  /** Called when the face's picture has loaded, or has failed to. */
  onLoadEnd: () => void;
}

/** A closed card that turns over to its face. */
export function TurnedOverCard({ card, isOpen, isInView, onLoadEnd }: TurnedOverCardProps) {
  const move = isInView ? styles : undefined;
  return (
    <Animated.View style={[styles.card, isOpen && [styles.turned, move?.turning]]}>
      <Animated.View style={[styles.side, isOpen && [styles.hidden, move?.goingBack]]}>
        <Image source={assets.IMAGE_SPIN_CARD} alt="" resizeMode="contain" style={styles.picture} />
      </Animated.View>
      <Animated.View
        style={[styles.side, styles.mirrored, isOpen ? move?.comingFace : styles.hidden]}
      >
        {card ? (
          <TavioVosselFront vossel={card} isThumbnail isInfoVisible={false} onLoadEnd={onLoadEnd} />
        ) : (
          <SpinResultFailCard onImageLoadEnd={onLoadEnd} />
        )}
      </Animated.View>
    </Animated.View>
  );
}

const perspective = 400;
const closed = { transform: [{ perspective }, { rotateY: '0deg' }] };
const turned = { transform: [{ perspective }, { rotateY: '180deg' }] };
const timing = { animationDuration: 600, animationTimingFunction: 'ease-in-out' } as const;

const styles = StyleSheet.create({
  card: { flex: 1 },
  turned,
  turning: { animationName: { from: closed, to: turned }, ...timing },
  side: StyleSheet.absoluteFill,
  picture: { width: '100%', height: '100%' },
  // It reads the right way round once the card has turned.
  mirrored: { transform: [{ scaleX: -1 }] },
  hidden: { opacity: 0 },
  // Neither side shows while the card stands on its edge.
  goingBack: {
    animationName: { '0%': { opacity: 1 }, '50%': { opacity: 0 }, '100%': { opacity: 0 } },
    ...timing,
  },
  comingFace: {
    animationName: { '0%': { opacity: 0 }, '50%': { opacity: 0 }, '100%': { opacity: 1 } },
    ...timing,
  },
});
