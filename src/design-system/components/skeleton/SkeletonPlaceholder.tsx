import { createContext, use, useRef, useState, type PropsWithChildren } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { LinearGradient } from 'expo-linear-gradient';
import Animated from 'react-native-reanimated';
import { tavioColors } from '../../tokens';

export interface SkeletonPlaceholderProps extends PropsWithChildren {
  /** Default: those of blocks that lie on a page. */
  backgroundColor?: string;
  highlightColor?: string;
  /** Where the highlight moves to; default "right". */
  direction?: 'left' | 'right';
  /** Milliseconds that the highlight takes to cross the placeholder; default 800. */
  speed?: number;
}

interface Shimmer extends Required<Omit<SkeletonPlaceholderProps, 'children'>> {
  width: number;
  /** Gives how far a block stands from the placeholder's left edge. */
  measure: (block: View | null, done: (left: number) => void) => void;
}

const ShimmerContext = createContext<Shimmer | null>(null);

/** Lays out blocks in place of content that is on its way; one highlight sweeps over all of them. */
export function SkeletonPlaceholder({
  backgroundColor = tavioColors.Mono800,
  highlightColor = tavioColors.Mono700,
  direction = 'right',
  speed = 800,
  children,
}: SkeletonPlaceholderProps) {
  const frame = useRef<View>(null);
  const [width, setWidth] = useState(0);
  const measure: Shimmer['measure'] = (block, done) => {
    if (frame.current) block?.measureLayout(frame.current, done);
  };

  return (
    <View ref={frame} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
      <ShimmerContext value={{ backgroundColor, highlightColor, direction, speed, width, measure }}>
        {children}
      </ShimmerContext>
    </View>
  );
}

interface SkeletonItemProps extends PropsWithChildren {
  style?: StyleProp<ViewStyle>;
}

/** A block of the placeholder; one with children only lays them out. */
export function SkeletonItem({ style, children }: SkeletonItemProps) {
  return children ? <View style={style}>{children}</View> : <SkeletonBlock style={style} />;
}

function SkeletonBlock({ style }: { style?: StyleProp<ViewStyle> }) {
  const block = useRef<View>(null);
  const [left, setLeft] = useState(0);
  const shimmer = use(ShimmerContext);
  if (!shimmer) return null;
  const { backgroundColor, highlightColor, direction, speed, width, measure } = shimmer;
  const [from, to] = direction === 'left' ? [width, -width] : [-width, width];

  return (
    <View
      ref={block}
      onLayout={() => measure(block.current, setLeft)}
      style={[style, styles.block, { backgroundColor }]}
    >
      <Animated.View
        style={[
          styles.highlight,
          {
            left: -left,
            width,
            animationName: {
              from: { transform: [{ translateX: from }] },
              to: { transform: [{ translateX: to }] },
            },
            animationDuration: speed,
            animationTimingFunction: 'linear',
            animationIterationCount: 'infinite',
          },
        ]}
      >
        <LinearGradient
          colors={[backgroundColor, highlightColor, backgroundColor]}
          start={{ x: 0, y: 0 }}
          end={{ x: 1, y: 0 }}
          style={styles.gradient}
        />
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { overflow: 'hidden' },
  highlight: { position: 'absolute', top: 0, bottom: 0 },
  gradient: { flex: 1 },
});
