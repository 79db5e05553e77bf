import { Image } from 'expo-image';
import { Animated, StyleSheet } from 'react-native';
import { size } from '@/design-system/theme';
import { tavioColors } from '@/design-system/tokens';
import { switchImageUrl } from '@/container/artists/artistImages';

interface ArtistSwitchScreenProps {
  selectedArtistName: string;
  /** The layer's opacity. */
  fadeAnim: Animated.Value;
}

/** The new artist's picture over the whole app. */
export function ArtistSwitchScreen({ selectedArtistName, fadeAnim }: ArtistSwitchScreenProps) {
  return (
    <Animated.View style={[StyleSheet.absoluteFill, styles.layer, { opacity: fadeAnim }]}>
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
