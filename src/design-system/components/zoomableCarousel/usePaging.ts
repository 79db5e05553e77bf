import { Gesture } from 'react-native-gesture-handler';
import {
  Easing,
  useAnimatedReaction,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { dropPress } from '../../overlays/sheet/dropPress';

interface Paging {
  pageCount: number;
  initialPage: number;
  pageWidth: number;
  isScrollable: boolean;
  /** Asked on the UI thread when a finger comes down. */
  isHeld: () => boolean;
  /** Called on the UI thread with the page that has come into view. */
  onPage: (page: number) => void;
}

const SLOP = 10;
/** Points a second. A faster finger turns the page however far it came. */
const FLICK = 300;
/** How much of a drag past the first or last page the pages follow. */
const RESISTANCE = 0.3;
/** The page that fills so much of the view is the one that is looked at. */
const IN_VIEW = 0.6;

const easing = Easing.out(Easing.cubic);

/** Pages that follow one finger and come to rest at a whole page. All of it runs on the UI thread. */
export function usePaging(paging: Paging) {
  const { pageCount, initialPage, pageWidth, isScrollable, isHeld, onPage } = paging;
  const last = pageCount - 1;
  /** In pages, so that it holds when the view changes its width. */
  const position = useSharedValue(initialPage);
  const dragStart = useSharedValue(0);

  const style = useAnimatedStyle(() => ({
    transform: [{ translateX: -position.get() * pageWidth }],
  }));

  useAnimatedReaction(
    () => {
      const nearest = Math.round(position.get());
      return 1 - Math.abs(position.get() - nearest) >= IN_VIEW ? nearest : null;
    },
    (page, before) => {
      if (page !== null && page !== before) onPage(Math.min(Math.max(page, 0), last));
    },
  );

  const drag = Gesture.Pan()
    .enabled(isScrollable && pageCount > 1)
    .maxPointers(1)
    .activeOffsetX([-SLOP, SLOP])
    .onTouchesDown((_event, state) => {
      if (isHeld()) state.fail();
    })
    .onStart(({ translationX }) => {
      dragStart.set(position.get() + translationX / pageWidth);
    })
    .onUpdate(({ translationX }) => {
      const wanted = dragStart.get() - translationX / pageWidth;
      const within = Math.min(Math.max(wanted, 0), last);
      position.set(within + (wanted - within) * RESISTANCE);
    })
    .onEnd(({ velocityX }) => {
      scheduleOnRN(dropPress);
      const from = position.get();
      const turned = velocityX < 0 ? Math.ceil(from) : Math.floor(from);
      const nearest = Math.abs(velocityX) > FLICK ? turned : Math.round(from);
      const target = Math.min(Math.max(nearest, 0), last);
      // The curve begins three times as fast as its average, so this keeps the finger's speed.
      const duration = (3 * Math.abs(target - from) * pageWidth * 1000) / Math.abs(velocityX);
      position.set(
        withTiming(target, { duration: Math.min(Math.max(duration, 180), 320), easing }),
      );
    });

  return { style, drag };
}
