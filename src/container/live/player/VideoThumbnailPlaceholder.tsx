import { StyleSheet, View } from 'react-native';
import { Picture } from '@/design-system/components/images';
import { useFadeOut } from '@/design-system/motion/useFadeOut';

/** The broadcast's picture, for as long as there is nothing to watch. It melts into the show. */
export const VideoThumbnailPlaceholder = ({ thumbnailImage }: { thumbnailImage: string }) => (
  <View ref={useFadeOut()} style={StyleSheet.absoluteFill}>
    <Picture source={thumbnailImage} alt="" contentFit="cover" style={StyleSheet.absoluteFill} />
  </View>
);
