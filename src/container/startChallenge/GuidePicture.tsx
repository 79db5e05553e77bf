import { Image } from 'expo-image';
import { StyleSheet } from 'react-native';
import { HostConfig } from '@/core/config';
import { PictureFrame, type PictureFrameProps } from './PictureFrame';

interface GuidePictureProps extends Omit<PictureFrameProps, 'children'> {
  file: string;
}

/** A picture across the page, from the static files. */
export const GuidePicture = ({ file, ...frame }: GuidePictureProps) => (
  <PictureFrame {...frame}>
    <Image
      source={`${HostConfig.STATIC_ASSET_URL}/assets/${file}`}
      contentFit="contain"
      accessibilityLabel=""
      transition={200}
      style={StyleSheet.absoluteFill}
    />
  </PictureFrame>
);
