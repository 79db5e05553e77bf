/*
 * Joins the ring to its tooltip, while the parent keeps the selection. A tap reports its index
 * through `onSelect`, the parent hands it back as `selectedIndex`, and the tooltip clears it with
 * undefined once it has faded out.
 */
import { View } from 'react-native';
import { ActivityDoughnutChart, type ActivityDoughnutChartProps } from './ActivityDoughnutChart';
import { ActivityDoughnutChartTooltip } from './ActivityDoughnutChartTooltip';
import { parseChartItems } from './chartItems';

interface ChartWithTooltipProps extends Omit<ActivityDoughnutChartProps, 'onSlicePress'> {
  /** What the shares are shares of. */
  total: number;
  selectedIndex: number | undefined;
  onSelect: (index: number | undefined) => void;
  roomBeside?: number;
}

/** The ring, with a tooltip on the group that was chosen last. */
export function ChartWithTooltip({
  total,
  selectedIndex = -1,
  onSelect,
  roomBeside,
  ...chart
}: ChartWithTooltipProps) {
  const { chartData, outerRadius } = chart;
  // With nothing selected the index is -1, which finds no item and shows no tooltip. The tooltip
  // meets its wedge when `total` equals the sum of the counts, by which the ring divides.
  const selected = parseChartItems({ chartData, total })[selectedIndex];
  return (
    <View>
      <ActivityDoughnutChart {...chart} onSlicePress={(index) => onSelect(index)} />
      {selected && (
        <ActivityDoughnutChartTooltip
          selectedChartItem={selected}
          outerRadius={outerRadius}
          roomBeside={roomBeside}
          onClose={() => onSelect(undefined)}
        />
      )}
    </View>
  );
}
