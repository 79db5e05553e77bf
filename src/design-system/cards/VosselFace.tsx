import { Image } from 'expo-image';
import { Suspense, useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { lazyAgain } from '@/utils/lazyAgain';
import { assets } from '../assets';
import { ErrorBoundary } from '../components/failure';
import { useMissingPicture } from '../components/images';
import { widthRatioForVossel } from '../tokens';
import { TavioVosselSkeleton } from './TavioVosselSkeleton';
import { useCardScale } from './useCardScale';

interface VosselFaceProps {
  image: string;
  label: string;
  /** The film that plays over the picture. */
  film?: string;
  /** Called when the picture has loaded, or has failed to. */
  onLoadEnd?: () => void;
  /** Draws what is printed over the art of a card that is so much larger than the design. */
  children?: (scale: number) => ReactNode;
}

const Film = lazyAgain(() => import('../components/fullScreen/LoopingFilm'));

/** One side of a card: its art, what is printed on it, and a placeholder until the art shows. */
export function VosselFace({ image, label, film, onLoadEnd, children }: VosselFaceProps) {
  const { scale, onLayout } = useCardScale();
  const [hasLoaded, setHasLoaded] = useState(false);
  const [isDisplayed, setIsDisplayed] = useState(false);
  const { isMissing, onError } = useMissingPicture(image);

  const endLoading = () => {
    setHasLoaded(true);
    onLoadEnd?.();
  };
  const showFilm = () => {
    setHasLoaded(true);
    setIsDisplayed(true);
  };

  return (
    <View onLayout={onLayout} style={styles.card}>
      <View style={[styles.art, film ? styles.film : null]}>
        <Image
          // A card whose art can't be fetched lies there closed.
          source={isMissing ? assets.IMAGE_SPIN_CARD : image}
          priority="high"
          accessibilityLabel={label}
          onError={onError}
          onLoadEnd={endLoading}
          onDisplay={() => setIsDisplayed(true)}
          style={StyleSheet.absoluteFill}
        />
        {film && (
          // The picture stays where the film can't be played.
          <ErrorBoundary retryOn={film} fallback={() => null}>
            <Suspense>
              <Film source={film} onReadyForDisplay={showFilm} />
            </Suspense>
          </ErrorBoundary>
        )}
      </View>
      {hasLoaded && children?.(scale)}
      {!isDisplayed && (
        <View style={styles.art}>
          <TavioVosselSkeleton />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { width: '100%', aspectRatio: widthRatioForVossel },
  art: StyleSheet.absoluteFill,
  // Pictures of cards have round corners of their own.
  film: { overflow: 'hidden', borderRadius: 16 },
});
