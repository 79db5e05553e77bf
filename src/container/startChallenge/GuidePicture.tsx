import { Image } from 'expo-image';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { HostConfig } from '@/core/config';

interface GuidePictureProps {
  file: string;
  /** Width over height. */
  aspectRatio: number;
  /** What the rest of the page needs. On a low screen the picture makes room for it. */
  restHeight: number;
}

const MAX_WIDTH = 375;

/** A picture across the page, from the static files. */
export function GuidePicture({ file, aspectRatio, restHeight }: GuidePictureProps) {
  const roomInHeight = useWindowDimensions().height - restHeight;
  return (
    // A phone would work out the picture's own height before it limits the width.
    <View style={[styles.frame, { maxWidth: Math.min(MAX_WIDTH, roomInHeight * aspectRatio) }]}>
      <Image
        source={`${HostConfig.STATIC_ASSET_URL}/assets/${file}`}
        contentFit="contain"
        accessibilityLabel=""
        transition={200}
        style={{ aspectRatio }}
      />
    </View>
  );
}

const styles = StyleSheet.create({ frame: { alignSelf: 'center', width: '100%' } });
