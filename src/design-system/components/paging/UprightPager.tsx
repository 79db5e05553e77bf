import { useDeferredValue, useEffect, useEffectEvent, useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { neverScrolls, wheelAsSwipe } from '@/platform/gestures';
import { goTo, keepPlace, slotsFrom } from './slots';
import { usePaging } from './usePaging';

interface UprightPagerProps<Item extends { id: number }> {
  /** May grow at both ends, and lose items: the one in view stays where it is. */
  items: readonly Item[];
  initialIndex?: number;
  /** Told of each item that comes into view, first of the one that it opens on. */
  onItemInView?: (item: Item) => void;
  /** Told where the pager comes to rest after each swipe, also after one against its end. */
  onSwipe?: (index: number) => void;
  renderItem: (item: Item, isInView: boolean) => ReactNode;
}

/** So many items above and below are drawn before a finger brings them into view, even a quick one. */
const READY = 2;

/** Items as high as the pager, one below the other; a swipe turns to the next. It fills its parent. */
export function UprightPager<Item extends { id: number }>(props: UprightPagerProps<Item>) {
  const [height, setHeight] = useState(0);
  return (
    <View
      style={styles.frame}
      onLayout={({ nativeEvent: { layout } }) => {
        // Browsers take the height from a page that another one covers. The pager keeps its place there.
        if (layout.height > 0) setHeight(layout.height);
      }}
    >
      {height > 0 && props.items.length > 0 && <Pages {...props} height={height} />}
    </View>
  );
}

function Pages<Item extends { id: number }>({
  items,
  initialIndex = 0,
  onItemInView,
  onSwipe,
  renderItem,
  height,
}: UprightPagerProps<Item> & { height: number }) {
  const keys = items.map(({ id }) => id);
  const [known, setSlots] = useState(() => slotsFrom(keys, initialIndex));
  const slots = keepPlace(known, keys);
  if (slots !== known) setSlots(slots);
  const { first, current } = slots;

  const inView = items[current - first]!;
  const reportItem = useEffectEvent(() => onItemInView?.(inView));
  useEffect(() => reportItem(), [inView.id]);

  // While the pager is on its way, those around its goal are drawn already.
  const [goal, setGoal] = useState(0);
  const show = (slot: number) => setSlots((before) => goTo(before, slot));
  const paging = usePaging({
    isUpright: true,
    isScrollable: true,
    shareInView: 0.8,
    first,
    last: first + items.length - 1,
    initialPage: 0,
    pageSize: height,
    onPage: (slot) => {
      'worklet';
      scheduleOnRN(show, slot);
    },
    onTurn: (slot) => {
      setGoal(slot);
      onSwipe?.(slot - first);
    },
  });

  // The item that the pager opens on comes first, its neighbours right after.
  const ready = useDeferredValue(READY, 0);
  const start = Math.max(Math.min(current, goal) - first - ready, 0);
  const end = Math.max(current, goal) - first + ready + 1;

  return (
    <GestureDetector gesture={paging.drag}>
      <View {...wheelAsSwipe(paging.turn)} style={[styles.frame, neverScrolls]}>
        <Animated.View style={[StyleSheet.absoluteFill, paging.style]}>
          {items.slice(start, end).map((item, index) => (
            <View
              key={item.id}
              aria-hidden={item !== inView}
              style={[styles.page, { top: (first + start + index) * height, height }]}
            >
              {renderItem(item, item === inView)}
            </View>
          ))}
        </Animated.View>
      </View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1, overflow: 'hidden' },
  page: { position: 'absolute', left: 0, right: 0, overflow: 'hidden' },
});
