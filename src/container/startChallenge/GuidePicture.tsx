/*
 * Fills a PictureFrame with one static picture, which fades in and is fitted without cropping.
 */
import { StyleSheet } from 'react-native';
import { staticAsset } from '@/core/config';
import { Picture } from '@/design-system/components/images';
import { PictureFrame, type PictureFrameProps } from './PictureFrame';

/**
 * Children are left out because the picture itself is the frame's child.
 */
interface GuidePictureProps extends Omit<PictureFrameProps, 'children'> {
  /**
   * The file's name with its ending, as staticAsset takes it.
   */
  file: string;
}

/** A picture across the page, from the static files. */
export const GuidePicture = ({ file, ...frame }: GuidePictureProps) => (
  <PictureFrame {...frame}>
    <Picture
      source={staticAsset(file)}
      contentFit="contain"
      accessibilityLabel=""
      transition={200}
      style={StyleSheet.absoluteFill}
    />
  </PictureFrame>
);
