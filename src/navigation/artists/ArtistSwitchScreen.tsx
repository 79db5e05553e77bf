import { Image } from 'expo-image';
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle, type SharedValue } from 'react-native-reanimated';
import { size } from '@/design-system/theme';
import { tavioColors } from '@/design-system/tokens';
import { switchImageUrl } from '@/container/artists/artistImages';

interface ArtistSwitchScreenProps {
  selectedArtistName: string;
  /** The layer's opacity. */
  fadeAnim: SharedValue<number>;
}

/** The new artist's picture over the whole app. */
export function ArtistSwitchScreen({ selectedArtistName, fadeAnim }: ArtistSwitchScreenProps) {
  const fade = useAnimatedStyle(() => ({ opacity: fadeAnim.get() }));
  return (
    <Animated.View style={[StyleSheet.absoluteFill, styles.layer, fade]}>
      <Image
        source={switchImageUrl(selectedArtistName)}
        priority="high"
        cachePolicy="disk"
        contentFit="contain"
        accessibilityLabel={selectedArtistName}
        style={styles.picture}
      />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  layer: {
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: tavioColors.Mono900,
  },
  picture: { width: '100%', height: '100%', maxWidth: size.TAVIO_MAX_WIDTH },
});
