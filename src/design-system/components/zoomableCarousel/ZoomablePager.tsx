import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { usePaging } from '../paging/usePaging';
import type { ZoomableImageViewProps } from './ZoomableImageView';
import { useDoubleTabGesture } from './useDoubleTabGesture';
import { useZoomableImageGesture } from './useZoomableImageGesture';
import { FULL_SIZE, restingZoom, zoomAfterDoubleTap, zoomBy, type Size, type Zoom } from './zoom';

type ZoomableImage = Pick<ZoomableImageViewProps, 'imageTransformStyle' | 'onImageLoaded'>;

interface ZoomablePagerProps {
  pageCount: number;
  initialPage: number;
  isScrollable?: boolean;
  /** Whether the picture on a page zooms; by default all do. */
  isZoomable?: (page: number) => boolean;
  onPageChanged: (page: number) => void;
  /** Takes the place of the zoom by a double tap. */
  onDoubleTap?: () => void;
  /** `image` is what a page hands to its zoomable picture. */
  renderPage: (page: number, image: ZoomableImage) => ReactNode;
}

const SETTLE = { duration: 200 };
/** Pages to either side that are ready before a finger brings them into view. */
const NEIGHBOURS = 1;

/** Pages side by side, of which the one in view can be zoomed; while it is, it can't be swiped away. */
export function ZoomablePager(props: ZoomablePagerProps) {
  const [viewport, setViewport] = useState<Size>();
  return (
    <View
      style={styles.fill}
      onLayout={({ nativeEvent: { layout } }) => {
        // Browsers take the size from a page that another one covers. The pager keeps its place there.
        if (layout.height > 0) setViewport({ width: layout.width, height: layout.height });
      }}
    >
      {viewport && props.pageCount > 0 && <Pages {...props} viewport={viewport} />}
    </View>
  );
}

function Pages({
  viewport,
  pageCount,
  initialPage,
  isScrollable = true,
  isZoomable = () => true,
  onPageChanged,
  onDoubleTap,
  renderPage,
}: ZoomablePagerProps & { viewport: Size }) {
  const [page, setPage] = useState(initialPage);
  const [aspectRatios, setAspectRatios] = useState<Record<number, number>>({});
  const aspectRatio = aspectRatios[page] ?? 0;
  const canZoom = isZoomable(page);

  const zoom = useSharedValue<Zoom>(FULL_SIZE);
  const isZooming = useSharedValue(false);
  const imageTransformStyle = useAnimatedStyle(() => {
    const { scale, x, y } = zoom.get();
    return { transform: [{ translateX: x }, { translateY: y }, { scale }] };
  });

  const reportPage = (next: number) => {
    setPage(next);
    onPageChanged(next);
  };

  const paging = usePaging({
    last: pageCount - 1,
    initialPage,
    pageSize: viewport.width,
    isScrollable,
    isHeld: () => {
      'worklet';
      return zoom.get().scale > 1;
    },
    onPage: (next) => {
      'worklet';
      zoom.set(FULL_SIZE);
      scheduleOnRN(reportPage, next);
    },
  });

  const fingers = useZoomableImageGesture({
    onChange: (report) => {
      'worklet';
      const next = canZoom && zoomBy(zoom.get(), report, viewport);
      if (!next) return;
      isZooming.set(true);
      zoom.set(next);
    },
    onEnd: () => {
      'worklet';
      // The end of a tap must not stop what a double tap has begun.
      if (!isZooming.get()) return;
      isZooming.set(false);
      zoom.set(withTiming(restingZoom(zoom.get(), viewport, aspectRatio), SETTLE));
    },
  });

  const doubleTap = useDoubleTabGesture({
    onDoubleTap: () => {
      'worklet';
      if (onDoubleTap) scheduleOnRN(onDoubleTap);
      else if (canZoom) zoom.set(withTiming(zoomAfterDoubleTap(zoom.get()), SETTLE));
    },
  });

  const first = Math.max(page - NEIGHBOURS, 0);
  const shown = Array.from(
    { length: Math.min(page + NEIGHBOURS + 1, pageCount) - first },
    (_, index) => first + index,
  );

  return (
    <GestureDetector gesture={Gesture.Race(Gesture.Exclusive(paging.drag, fingers), doubleTap)}>
      <View style={styles.frame}>
        <Animated.View style={[StyleSheet.absoluteFill, paging.style]}>
          {shown.map((index) => (
            <View
              key={index}
              aria-hidden={index !== page}
              style={[styles.page, { left: index * viewport.width, width: viewport.width }]}
            >
              {renderPage(index, {
                imageTransformStyle,
                onImageLoaded: ({ source }) => {
                  const ratio = source.width / source.height || 0;
                  setAspectRatios((known) => ({ ...known, [index]: ratio }));
                },
              })}
            </View>
          ))}
        </Animated.View>
      </View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  frame: { flex: 1, overflow: 'hidden' },
  page: { position: 'absolute', top: 0, bottom: 0, overflow: 'hidden' },
});
