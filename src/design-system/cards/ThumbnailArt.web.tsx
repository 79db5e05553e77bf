import { useMissingPicture } from '../components/images';
import type { ThumbnailArtProps } from './thumbnailArtProps';

/**
 * The picture of a card in a grid. In browsers the shared image view draws itself four times for each new
 * picture, too slowly for a grid that somebody flings through.
 */
export function ThumbnailArt({ source, label, onLoadEnd }: ThumbnailArtProps) {
  const { isMissing, foundAt, onError } = useMissingPicture(source);
  return (
    <img
      key={`${source} ${foundAt}`}
      src={source}
      alt={label}
      draggable={false}
      onLoad={onLoadEnd}
      onError={() => {
        onError();
        onLoadEnd();
      }}
      style={{
        position: 'absolute',
        width: '100%',
        height: '100%',
        objectFit: 'cover',
        // Browsers draw a broken picture and its label instead.
        opacity: isMissing ? 0 : 1,
      }}
    />
  );
}
