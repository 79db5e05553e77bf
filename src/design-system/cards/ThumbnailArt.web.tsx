import type { ThumbnailArtProps } from './thumbnailArtProps';

/**
 * The picture of a card in a grid. In browsers the shared image view draws itself four times for each new
 * picture, too slowly for a grid that somebody flings through.
 */
export const ThumbnailArt = ({ source, label, onLoadEnd }: ThumbnailArtProps) => (
  <img
    key={source}
    src={source}
    alt={label}
    draggable={false}
    onLoad={onLoadEnd}
    onError={onLoadEnd}
    style={{ position: 'absolute', width: '100%', height: '100%', objectFit: 'cover' }}
  />
);
