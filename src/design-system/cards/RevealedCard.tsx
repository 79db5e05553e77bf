import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import { CardLight } from './CardLight';
import { VosselListItem, type VosselListItemProps } from './VosselListItem';
import { getVosselCorner } from './vosselRules';

interface RevealedCardProps extends VosselListItemProps {
  /** The cards turn over one after the other. */
  position: number;
}

/** A card that turns over to its front; from then on a light passes over it now and again. */
export function RevealedCard({ vossel, size, position }: RevealedCardProps) {
  const startsAfter = 150 + position * 200;
  const farLeft = { transform: [{ translateX: -2 * size }, { rotate: '20deg' }] };
  const farRight = { transform: [{ translateX: 2 * size }, { rotate: '20deg' }] };
  return (
    <Animated.View
      style={[
        styles.card,
        // It ends within the row's margins, which would cut it.
        {
          borderRadius: getVosselCorner(size),
          boxShadow: `0 2px 24px ${vossel.backgroundColor}80`,
          animationDelay: startsAfter,
        },
      ]}
    >
      <VosselListItem vossel={vossel} size={size} />
      <CardLight
        width={size}
        style={[
          styles.light,
          {
            animationName: { '0%': farLeft, '35%': farRight, '100%': farRight },
            animationDelay: startsAfter + 500,
          },
        ]}
      />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  card: {
    animationName: {
      from: {
        opacity: 0,
        transform: [{ perspective: 900 }, { rotateY: '-110deg' }, { scale: 0.8 }],
      },
      to: { opacity: 1, transform: [{ perspective: 900 }, { rotateY: '0deg' }, { scale: 1 }] },
    },
    animationDuration: 700,
    animationTimingFunction: 'ease-out',
    animationFillMode: 'both',
  },
  light: {
    animationDuration: 4000,
    animationIterationCount: 'infinite',
    animationTimingFunction: 'ease-in-out',
    animationFillMode: 'both',
  },
});
