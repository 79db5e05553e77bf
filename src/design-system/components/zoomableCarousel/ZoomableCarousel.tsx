import type { ImageProps } from 'expo-image';
import { ZoomableImageView } from './ZoomableImageView';
import { ZoomablePager } from './ZoomablePager';

interface ZoomableCarouselProps {
  /** One page for each, at least with the `source` of its picture. */
  imageProps: readonly ImageProps[];
  initialPage: number;
  onPageChanged: (page: number) => void;
  /** Takes the place of the zoom by a double tap. */
  onDoubleTap?: () => void;
  isScrollable?: boolean;
}

/** Pictures to swipe through, zoom and move. It fills its parent. */
export function ZoomableCarousel({ imageProps, ...pager }: ZoomableCarouselProps) {
  return (
    <ZoomablePager
      {...pager}
      pageCount={imageProps.length}
      renderPage={(page, image) => <ZoomableImageView {...imageProps[page]} {...image} />}
    />
  );
}
