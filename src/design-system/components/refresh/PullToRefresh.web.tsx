import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';
import { tavioColors } from '../../tokens';
import { followPull } from './followPull';
import type { PullToRefreshProps } from './pullToRefreshProps';

const WHEEL = 40;
/** Where the wheel turns while the list is read. */
const RESTING_PLACE = 64;
/** The wheel follows at half the speed, as on a phone. */
const FOLLOWING = 0.5;

/** Goes into the `refreshControl` of a scroll view, which can then be pulled to read anew. */
export function PullToRefresh({
  refreshing,
  onRefresh,
  progressViewOffset = 0,
  style,
  children,
}: PullToRefreshProps) {
  const frame = useRef<View>(null);
  const [pulled, setPulled] = useState(0);
  const place = refreshing ? RESTING_PLACE : Math.min(pulled * FOLLOWING, 1.5 * RESTING_PLACE);

  const release = useEffectEvent((distance: number) => {
    setPulled(0);
    if (!refreshing && distance * FOLLOWING >= RESTING_PLACE) onRefresh();
  });
  useEffect(
    () =>
      followPull(frame.current as unknown as HTMLElement, {
        onMove: setPulled,
        onRelease: (distance) => release(distance),
      }),
    [],
  );

  return (
    <View ref={frame} style={[style, styles.frame]}>
      {children}
      <View
        role={refreshing ? 'progressbar' : undefined}
        style={[
          styles.wheel,
          pulled === 0 && styles.settling,
          {
            top: progressViewOffset - WHEEL,
            opacity: Math.min(place / RESTING_PLACE, 1),
            transform: [{ translateY: place }, { rotate: `${place * 4}deg` }],
          },
        ]}
      >
        <Animated.View style={[styles.arc, refreshing && styles.turning]} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  // The browser's own pull would load the whole page again.
  frame: { overflow: 'hidden', overscrollBehavior: 'contain' } as ViewStyle,
  wheel: {
    position: 'absolute',
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    width: WHEEL,
    height: WHEEL,
    borderRadius: WHEEL / 2,
    backgroundColor: tavioColors.Mono700,
    boxShadow: '0 2px 8px rgba(0, 0, 0, 0.3)',
    pointerEvents: 'none',
  },
  settling: { transitionProperty: 'transform, opacity', transitionDuration: '200ms' } as ViewStyle,
  arc: {
    width: 20,
    height: 20,
    borderRadius: 10,
    borderWidth: 2.5,
    borderColor: tavioColors.Mono0,
    borderRightColor: 'transparent',
  },
  turning: {
    animationName: { to: { transform: [{ rotate: '360deg' }] } },
    animationDuration: 900,
    animationTimingFunction: 'linear',
    animationIterationCount: 'infinite',
  } as ViewStyle,
});
