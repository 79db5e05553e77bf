import { Image } from 'expo-image';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { tavioColors, tavioTypography } from '@/design-system/tokens';
import type { IFeedItem } from '@/domain/news';
import { countHiddenImages, generateFeedImageGrid } from './feedImageGrid';

interface FeedImagesProps {
  images: IFeedItem['images'];
  onPressImage: (index: number) => void;
}

/** Up to four pictures of a post. */
export function FeedImages({ images, onPressImage }: FeedImagesProps) {
  const hidden = countHiddenImages(images);
  if (images.length === 0) return null;
  return (
    <View style={styles.grid}>
      {generateFeedImageGrid(images).map((column) => (
        <View key={column[0]} style={styles.column}>
          {column.map((index) => (
            <Pressable
              key={index}
              role="button"
              aria-label={`${index + 1} / ${images.length}`}
              onPress={() => onPressImage(index)}
              style={styles.tile}
            >
              <Image
                source={images[index]?.thumbnail}
                accessibilityLabel=""
                transition={150}
                style={styles.picture}
              />
              {index === 3 && hidden > 0 && (
                <View style={[styles.picture, styles.rest]}>
                  <Text style={tavioTypography.TitleSB20}>+{hidden}</Text>
                </View>
              )}
            </Pressable>
          ))}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  grid: {
    flexDirection: 'row',
    gap: 4,
    overflow: 'hidden',
    aspectRatio: 335 / 230,
    borderRadius: 8,
  },
  column: { flex: 1, gap: 4 },
  tile: { flex: 1, backgroundColor: tavioColors.Mono800 },
  picture: StyleSheet.absoluteFill,
  rest: { alignItems: 'center', justifyContent: 'center', backgroundColor: '#00000066' },
});
