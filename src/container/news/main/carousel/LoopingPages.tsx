import type { ReactElement } from 'react';
import { Carousel, type CarouselPanGesture } from 'react-native-reanimated-carousel';
import { scheduleOnRN } from 'react-native-worklets';
import { useIsInFront } from '@/design-system/hooks/useIsInFront';
import { dropPress } from '@/design-system/overlays/sheet/dropPress';

const PAGE_MS = 4000;
/** Below it the finger may still press, or scroll the tab up and down. */
const DRAG_SLOP = 10;

function shareTouches(gesture: CarouselPanGesture) {
  gesture.config.touchAction = 'pan-y';
  gesture.activeOffsetX([-DRAG_SLOP, DRAG_SLOP]).onEnd(() => {
    'worklet';
    scheduleOnRN(dropPress);
  });
}

interface LoopingPagesProps<Item> {
  data: Item[];
  keyOf: (item: Item) => string;
  renderPage: (item: Item, index: number) => ReactElement;
  width: number;
  height: number;
  /** Goes on by itself, and after the last page to the first. */
  isLooping?: boolean;
  onSnapToItem?: (index: number) => void;
}

/** Pages as wide as the screen, which turn by themselves while the tab is in front. */
export function LoopingPages<Item>({
  data,
  keyOf,
  renderPage,
  width,
  height,
  isLooping = true,
  onSnapToItem,
}: LoopingPagesProps<Item>) {
  const isInFront = useIsInFront();
  return (
    <Carousel
      data={data}
      keyExtractor={keyOf}
      renderItem={({ item, index }) => renderPage(item, index)}
      itemSize={width}
      style={{ width, height }}
      loop={isLooping}
      autoplay={isLooping && isInFront}
      autoplayInterval={PAGE_MS}
      snapMode="page"
      onConfigurePanGesture={shareTouches}
      onSnapToItem={onSnapToItem}
    />
  );
}
