import { Image } from 'expo-image';
import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { useMissingPicture } from '@/design-system/components/images';

interface PostImageProps {
  large: string;
  thumbnail: string;
  /** Nobody shall make out what it shows. */
  isHidden: boolean;
  isInView: boolean;
}

/** The whole photo, as large as the page lets it be. */
export const PostImage = memo(function PostImage({
  large,
  thumbnail,
  isHidden,
  isInView,
}: PostImageProps) {
  const { isMissing, onError } = useMissingPicture(large, isInView);
  return (
    <Image
      source={isMissing ? thumbnail : large}
      // The list has read it already. On a phone it would stay sharp, so a hidden photo goes without.
      placeholder={isHidden ? undefined : thumbnail}
      placeholderContentFit="contain"
      contentFit="contain"
      blurRadius={isHidden ? 12 : 0}
      priority={isInView ? 'high' : 'normal'}
      // A browser would leave the neighbours until they come into view.
      loading="eager"
      onError={onError}
      accessibilityLabel=""
      draggable={false}
      style={StyleSheet.absoluteFill}
    />
  );
});
