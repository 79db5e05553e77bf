import type { ReactNode } from 'react';
import {
  StyleSheet,
  useWindowDimensions,
  View,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { size } from '../../theme';
import { tavioColors, tavioShadows } from '../../tokens';
import type { BubbleGeometry } from './geometry';

export interface BubbleProps {
  children: ReactNode;
  /** Where the bubble stands, seen from its anchor. */
  bubblePosition: 'top' | 'bottom';
  /** Where the tail sits on the bubble. */
  tailPosition: 'left' | 'center' | 'right';
  /** Places the anchor, a point on which the tail's tip lies. */
  style?: StyleProp<ViewStyle>;
  bubbleGeometry: BubbleGeometry;
}

const SCREEN_EDGE = 20;
/** The tail reaches into the body, or a hairline would show between them. */
const OVERLAP = 2;

/** A white speech bubble that points at a spot of the screen. */
export function Bubble({
  children,
  bubblePosition,
  tailPosition,
  style,
  bubbleGeometry: geometry,
}: BubbleProps) {
  const window = useWindowDimensions();
  const room = Math.min(window.width, size.TAVIO_MAX_WIDTH) - 2 * SCREEN_EDGE;
  const isAbove = bubblePosition === 'top';

  const { TAIL_WIDTH: base, TAIL_HEIGHT: height } = geometry;
  const tip = isAbove ? height + OVERLAP : 0;
  const root = height + OVERLAP - tip;

  return (
    <View style={[styles.anchor, style]}>
      <View
        style={[
          styles.room,
          { width: room, [isAbove ? 'bottom' : 'top']: height },
          tailPosition === 'left' && { left: -geometry.TAIL_LEFT_OFFSET, alignItems: 'flex-start' },
          tailPosition === 'center' && { left: -room / 2, alignItems: 'center' },
          tailPosition === 'right' && {
            right: -geometry.TAIL_RIGHT_OFFSET,
            alignItems: 'flex-end',
          },
        ]}
      >
        <View
          style={[
            styles.body,
            {
              borderRadius: geometry.CORNER_RADIUS,
              paddingTop: geometry.CONTENT_PADDING_TOP,
              paddingBottom: geometry.CONTENT_PADDING_BOTTOM,
              paddingLeft: geometry.CONTENT_PADDING_LEFT,
              paddingRight: geometry.CONTENT_PADDING_RIGHT,
            },
          ]}
        >
          {children}
        </View>
      </View>
      <View style={[styles.tail, { left: -base / 2, [isAbove ? 'bottom' : 'top']: 0 }]}>
        <Svg aria-hidden width={base} height={height + OVERLAP}>
          <Path d={`M0 ${root}H${base}L${base / 2} ${tip}Z`} fill={tavioColors.Mono0} />
        </Svg>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  anchor: { position: 'absolute', width: 0, height: 0, overflow: 'visible' },
  room: { position: 'absolute', pointerEvents: 'box-none' },
  body: { maxWidth: '100%', backgroundColor: tavioColors.Mono0, ...tavioShadows.Strong },
  // As high as the body, or the body's shadow would fall on it.
  tail: { position: 'absolute', elevation: tavioShadows.Strong.elevation, pointerEvents: 'none' },
});
