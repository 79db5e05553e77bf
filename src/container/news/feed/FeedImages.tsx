/*
 * Lays out the pictures of a post in columns and reports which one was pressed. The grid helper
 * gives indexes and not pictures, so the same number finds the thumbnail, labels the tile and goes
 * to the press handler. The only state is the measured shape of a lone picture, which replaces the
 * given ratio of the frame once the picture has loaded.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { Picture } from '@/design-system/components/images';
import { tavioColors, tavioTypography } from '@/design-system/tokens';
import type { IFeedItem } from '@/domain/news';
import { countHiddenImages, generateFeedImageGrid } from './feedImageGrid';

interface FeedImagesProps {
  images: IFeedItem['images'];
  onPressImage: (index: number) => void;
  /** Width over height of the whole. */
  aspectRatio?: number;
  /** A picture that stands alone takes its own shape, as soon as that is known. */
  keepsShape?: boolean;
  /** Of the layer on which the number of further pictures stands. */
  layerColor?: string;
}

interface Shape {
  /**
   * Kept beside the ratio, so that a shape is never applied to another picture.
   */
  picture: string | undefined;
  ratio: number;
}

/** Up to four pictures of a post. */
export function FeedImages({
  images,
  onPressImage,
  aspectRatio = 335 / 230,
  keepsShape = false,
  layerColor = '#00000066',
}: FeedImagesProps) {
  const [shape, setShape] = useState<Shape>();
  // Undefined for several pictures or without keepsShape, which also turns off the measuring in
  // onLoad.
  const picture = keepsShape && images.length === 1 ? images[0]?.thumbnail : undefined;
  // When another picture takes the place of the measured one, the frame falls back to the given
  // ratio until that one loads. A picture of 1200 by 800 then gives 1.5.
  const ownRatio = picture && shape?.picture === picture ? shape.ratio : undefined;
  // With 7 pictures this is 3, and the fourth tile, index 3, carries "+3".
  const hidden = countHiddenImages(images);
  // Stands below useState, since hooks must run in the same order on each render.
  if (images.length === 0) return null;
  return (
    <View style={[styles.grid, { aspectRatio: ownRatio ?? aspectRatio }]}>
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
              <Picture
                source={images[index]?.thumbnail}
                accessibilityLabel=""
                transition={150}
                onLoad={({ source: { width, height } }) =>
                  picture && setShape({ picture, ratio: width / height })
                }
                style={styles.picture}
              />
              {index === 3 && hidden > 0 && (
                <View style={[styles.picture, styles.rest, { backgroundColor: layerColor }]}>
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
    borderRadius: 8,
  },
  column: { flex: 1, gap: 4 },
  tile: { flex: 1, backgroundColor: tavioColors.Mono800 },
  picture: StyleSheet.absoluteFill,
  rest: { alignItems: 'center', justifyContent: 'center' },
});
