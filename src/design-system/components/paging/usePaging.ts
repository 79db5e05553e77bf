import { Gesture } from 'react-native-gesture-handler';
import {
  useAnimatedReaction,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useRest } from '../../motion/useRest';
import { dropPress } from '../../overlays/sheet/dropPress';

interface Paging {
  /** The numbers of the pages that there are. Those that come in above the first one lie below zero. */
  first?: number;
  last: number;
  initialPage: number;
  /** The pages' width, or their height when they lie one below the other. */
  pageSize: number;
  isUpright?: boolean;
  isScrollable: boolean;
  /** The page that fills so much of the view is the one that is looked at. */
  shareInView?: number;
  /** Asked on the UI thread when a finger comes down. */
  isHeld?: () => boolean;
  /** Called on the UI thread with the page that has come into view. */
  onPage: (page: number) => void;
  /** Called with the page that comes to rest, whenever a finger has let go. */
  onTurn?: (page: number) => void;
}

const SLOP = 10;
/** Points a second. A faster finger turns the page however far it came. */
const FLICK = 300;
/** How much of a drag past the first or last page the pages follow. */
const RESISTANCE = 0.3;

/** Of a busy browser, the first frame can be older than the animation, which must not run backwards. */
const easing = (progress: number) => {
  'worklet';
  return 1 - (1 - Math.max(progress, 0)) ** 3;
};

/** Milliseconds, for a gesture's own times. */
const now = () => {
  'worklet';
  return Date.now();
};

const notHeld = () => {
  'worklet';
  return false;
};

/** Pages that follow one finger and come to rest at a whole page. All of it runs on the UI thread. */
export function usePaging(paging: Paging) {
  const { first = 0, last, initialPage, pageSize, isUpright = false, isScrollable } = paging;
  const { isHeld = notHeld, shareInView = 0.6, onPage, onTurn } = paging;
  /** In pages, so that it holds when the view changes its size. */
  const position = useSharedValue(initialPage);
  /** Where it comes to rest. A finger may catch it on the way. */
  const goal = useSharedValue(initialPage);
  const dragStart = useSharedValue(0);
  const dragBegan = useSharedValue(0);
  const { noteMove, hasRested } = useRest();

  const style = useAnimatedStyle(() => {
    const shift = -position.get() * pageSize;
    return { transform: [isUpright ? { translateY: shift } : { translateX: shift }] };
  });

  useAnimatedReaction(
    () => {
      const nearest = Math.round(position.get());
      return 1 - Math.abs(position.get() - nearest) >= shareInView ? nearest : null;
    },
    (page, before) => {
      if (page !== null && page !== before) onPage(Math.min(Math.max(page, first), last));
    },
  );

  const rest = (page: number, speed: number) => {
    'worklet';
    const target = Math.min(Math.max(page, first), last);
    goal.set(target);
    // The curve begins three times as fast as its average, so this keeps the finger's speed.
    const duration = (3 * Math.abs(target - position.get()) * pageSize * 1000) / Math.abs(speed);
    position.set(withTiming(target, { duration: Math.min(Math.max(duration, 180), 320), easing }));
    if (onTurn) scheduleOnRN(onTurn, target);
  };

  const pan = Gesture.Pan()
    .enabled(isScrollable && last > first)
    .maxPointers(1)
    .onTouchesDown((_event, state) => {
      if (isHeld()) state.fail();
    })
    .onTouchesMove(noteMove)
    .onStart(({ translationX, translationY }) => {
      dragStart.set(position.get() + (isUpright ? translationY : translationX) / pageSize);
      dragBegan.set(now());
    })
    .onUpdate(({ translationX, translationY }) => {
      const wanted = dragStart.get() - (isUpright ? translationY : translationX) / pageSize;
      const within = Math.min(Math.max(wanted, first), last);
      position.set(within + (wanted - within) * RESISTANCE);
    })
    .onEnd(({ velocityX, velocityY, translationX, translationY }) => {
      scheduleOnRN(dropPress);
      // A busy browser reports a quick finger too seldom to tell its last speed.
      const moved = isUpright ? translationY : translationX;
      const average = (moved * 1000) / (now() - dragBegan.get() + 1);
      const speed = hasRested() ? 0 : (isUpright ? velocityY : velocityX) || average;
      // Each flick counts, however soon it follows the last one. One that takes the drag back turns nothing.
      const turned = goal.get() - (speed * moved > 0 ? Math.sign(speed) : 0);
      rest(Math.abs(speed) > FLICK ? turned : Math.round(position.get()), speed);
    });
  const slop: [number, number] = [-SLOP, SLOP];

  return {
    style,
    drag: isUpright ? pan.activeOffsetY(slop) : pan.activeOffsetX(slop),
    /** Goes so many pages on, or back. */
    turn: (pages: number) => rest(goal.get() + pages, 0),
  };
}
