import { Image } from 'expo-image';
import { StyleSheet } from 'react-native';

/** The broadcast's picture, for as long as there is nothing to watch. */
export const VideoThumbnailPlaceholder = ({ thumbnailImage }: { thumbnailImage: string }) => (
  <Image source={thumbnailImage} alt="" contentFit="cover" style={StyleSheet.absoluteFill} />
);
