/*
 * Loads a badge's picture unseen, then lets it pop up with particles around it. An empty address
 * shows the placeholder at once, and a picture reported as missing is replaced by it.
 */
import { Image } from 'expo-image';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { assets } from '@/design-system/assets';
import { CardParticles } from '@/design-system/cards';
import { useMissingPicture } from '@/design-system/components/images';

/** A badge, which comes forward once its picture is there. */
export function EventBadge({ image, width }: { image: string; width: number }) {
  const { isMissing, onError } = useMissingPicture(image);
  // Doesn't go back to false, so another badge needs a new mount to play its entrance; the modal's
  // key sees to that.
  const [hasLoaded, setHasLoaded] = useState(false);
  return (
    <View>
      <Animated.View style={hasLoaded ? styles.shown : styles.hidden}>
        <Image
          source={isMissing || !image ? assets.IMAGE_BADGE_PLACEHOLDER : image}
          contentFit="contain"
          accessibilityLabel=""
          onLoad={() => setHasLoaded(true)}
          onError={onError}
          style={{ width, height: width }}
        />
      </Animated.View>
      {hasLoaded && <CardParticles />}
    </View>
  );
}

/**
 * Hidden by opacity and not left out, because the picture has to be mounted to load. Once shown it
 * grows from 0.6 to slightly over full size at 70% of 500 ms, that is 350 ms, and settles at 1.
 */
const styles = StyleSheet.create({
  hidden: { opacity: 0 },
  shown: {
    animationName: {
      '0%': { opacity: 0, transform: [{ scale: 0.6 }] },
      '70%': { opacity: 1, transform: [{ scale: 1.06 }] },
      '100%': { opacity: 1, transform: [{ scale: 1 }] },
    },
    animationDuration: 500,
    animationTimingFunction: 'ease-out',
  },
});
