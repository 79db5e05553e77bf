import { StyleSheet } from 'react-native';
import { Picture } from '../components/images';
import type { ThumbnailArtProps } from './thumbnailArtProps';

/** The picture of a card in a grid, whose cell may have shown another card before. */
export const ThumbnailArt = ({ source, label, onLoadEnd }: ThumbnailArtProps) => (
  <Picture
    source={source}
    recyclingKey={source}
    accessibilityLabel={label}
    onLoadEnd={onLoadEnd}
    style={StyleSheet.absoluteFill}
  />
);
