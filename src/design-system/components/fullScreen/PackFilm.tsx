import { StyleSheet, View } from 'react-native';
import { staticAsset } from '@/core/config';
import { tavioColors } from '../../tokens';
import { FullScreenVideo } from './FullScreenVideo';
import { useEndOfFilm } from './useEndOfFilm';

interface PackFilmProps {
  /** Each artist has a film of their own. */
  artist: string;
  /** Called in any case, also when the film can't be played. */
  onEnd: () => void;
}

/** A card pack is torn open, over all of its parent. The cards follow. */
export function PackFilm({ artist, onEnd }: PackFilmProps) {
  return (
    <View style={styles.film}>
      <FullScreenVideo
        sourceUri={staticAsset(`shop-purchase-${artist}.mp4`)}
        {...useEndOfFilm(onEnd)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  film: { ...StyleSheet.absoluteFill, backgroundColor: tavioColors.Mono900 },
});
