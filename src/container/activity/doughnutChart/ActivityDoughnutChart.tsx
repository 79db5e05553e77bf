/*
 * Draws a ring chart in SVG and tells its parent which group was tapped. One list of shares and
 * angles, worked out from the counts at each render, serves the drawing and the search for the
 * tapped wedge, so the two agree. Groups without a count are not drawn but keep their place in
 * that list, which keeps its indexes equal to those of `chartData`.
 */
import { View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import { scheduleOnRN } from 'react-native-worklets';
import Svg, { Circle, Line } from 'react-native-svg';
import { tavioColors } from '@/design-system/tokens';
import type { OwnedVosselChartItem } from '@/domain/activity';
import { getCoordinate, parseChartItems, percentText, sumOfCounts, wedgeAt } from './chartItems';

export interface ActivityDoughnutChartProps {
  chartData: readonly OwnedVosselChartItem[];
  outerRadius: number;
  /** How thick the ring is. */
  strokeWidth: number;
  dividerColor?: string;
  dividerWidth?: number;
  onSlicePress?: (index: number, item: OwnedVosselChartItem) => void;
}

/** A ring with a wedge for each group. It is grey when there is nothing to divide. */
export function ActivityDoughnutChart({
  chartData,
  outerRadius,
  strokeWidth,
  dividerColor = tavioColors.Mono800,
  dividerWidth = 2,
  onSlicePress,
}: ActivityDoughnutChartProps) {
  const items = parseChartItems({ chartData, total: sumOfCounts(chartData) });
  // Only for drawing. `press` has to search `items`, since an index into this shorter list would
  // point at the wrong group.
  const wedges = items.filter(({ count }) => count > 0);
  const innerRadius = outerRadius - strokeWidth;
  const size = 2 * outerRadius;

  const press = (x: number, y: number) => {
    // Taps are measured from the view's top left corner, angles from the centre. With an outer
    // radius of 60, a tap at (110, 60) becomes (50, 0), which lies at 0 degrees.
    const point = { x: x - outerRadius, y: y - outerRadius };
    const index = wedgeAt(point, items, { innerRadius, outerRadius });
    // In the hole or outside the ring the index is -1, which finds no item, so the tap is dropped.
    const item = chartData[index];
    if (item) onSlicePress?.(index, item);
  };
  const tap = Gesture.Tap().onEnd(({ x, y }, isTapped) => {
    // The gesture's callback runs on the UI thread, while `press` calls React code and has to be
    // handed over to the RN thread.
    if (isTapped) scheduleOnRN(press, x, y);
  });

  // Every wedge is a circle of which only a part is drawn. As an arc, a whole ring would be nothing.
  const radius = outerRadius - strokeWidth / 2;
  // A share as a length along the middle of the ring. With a radius of 46 the whole way round is
  // about 289, and a share of 0.25 takes 72.3. A wedge is one dash of that length and a gap for
  // the rest, and the negative offset moves it clockwise to its start angle.
  const lengthOf = (share: number) => share * 2 * Math.PI * radius;
  const circle = { cx: outerRadius, cy: outerRadius, r: radius, strokeWidth, fill: 'none' };

  return (
    <GestureDetector gesture={tap} touchAction="pan-y">
      <View
        role="img"
        aria-label={items
          .map(({ name, percentage }) => `${name} ${percentText(percentage)}`)
          .join(', ')}
        style={{ width: size, height: size }}
      >
        <Svg width={size} height={size}>
          {wedges.length === 0 && <Circle {...circle} stroke={tavioColors.Mono650} />}
          {wedges.map(({ name, color, percentage, startAngle }) => (
            <Circle
              key={name}
              {...circle}
              stroke={color}
              strokeDasharray={[lengthOf(percentage), lengthOf(1 - percentage)]}
              strokeDashoffset={-lengthOf(startAngle / 360)}
            />
          ))}
          {wedges.map(({ name, startAngle }) => {
            // Each divider crosses the ring where a wedge starts. They come after all the wedges,
            // so that no wedge covers them.
            const inner = getCoordinate(startAngle, innerRadius);
            const outer = getCoordinate(startAngle, outerRadius);
            return (
              <Line
                key={name}
                x1={outerRadius + inner.x}
                y1={outerRadius + inner.y}
                x2={outerRadius + outer.x}
                y2={outerRadius + outer.y}
                stroke={dividerColor}
                strokeWidth={dividerWidth}
              />
            );
          })}
        </Svg>
      </View>
    </GestureDetector>
  );
}
