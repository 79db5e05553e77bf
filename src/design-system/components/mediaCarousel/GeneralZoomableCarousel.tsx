import { useEffect, useEffectEvent, useState } from 'react';
import { useIsInFront } from '../../hooks/useIsInFront';
import { ZoomableImageView, ZoomablePager } from '../zoomableCarousel';
import { EdgeGradient } from './EdgeGradient';
import { RoomVideoItem } from './RoomVideoItem';

export interface ZoomableMediaItem {
  type: 'image' | 'video';
  url: string;
  /** Width divided by height, for a video. */
  aspectRatio: number;
}

interface GeneralZoomableCarouselProps {
  mediaList: readonly ZoomableMediaItem[];
  initialPage: number;
  /** Told of the page in view, first of the one that it opens on. */
  onIndexChanged: (index: number) => void;
}

/** Pictures that zoom and videos that play, to swipe through. */
export function GeneralZoomableCarousel({
  mediaList,
  initialPage,
  onIndexChanged,
}: GeneralZoomableCarouselProps) {
  const lastPage = Math.max(mediaList.length - 1, 0);
  // A link may bring anything as the page.
  const startPage = Number.isFinite(initialPage) ? Math.min(Math.max(initialPage, 0), lastPage) : 0;
  const [pageInView, setPageInView] = useState<number>();
  const activePage = pageInView ?? startPage;
  const isInFront = useIsInFront();

  const reportPage = useEffectEvent(onIndexChanged);
  useEffect(() => reportPage(activePage), [activePage]);

  return (
    <ZoomablePager
      pageCount={mediaList.length}
      initialPage={startPage}
      isZoomable={(page) => mediaList[page]?.type === 'image'}
      onPageChanged={setPageInView}
      renderPage={(page, image) => {
        const media = mediaList[page];
        if (media?.type === 'image') {
          return (
            <>
              <ZoomableImageView source={{ uri: media.url }} {...image} />
              <EdgeGradient position="top" />
              <EdgeGradient position="bottom" />
            </>
          );
        }
        if (media?.type !== 'video') return null;
        return (
          <RoomVideoItem
            source={media.url}
            aspectRatio={media.aspectRatio}
            isActive={isInFront && page === activePage}
          />
        );
      }}
    />
  );
}
