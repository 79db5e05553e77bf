import type { OwnedVosselChartItem } from '@/domain/activity';

/** Angles are in degrees. They begin at 3 o'clock and grow clockwise. */
export interface ParsedChartItem extends OwnedVosselChartItem {
  /** Its share of the total, from 0 to 1. */
  percentage: number;
  startAngle: number;
  endAngle: number;
}

interface Point {
  x: number;
  y: number;
}

/** Gives each group its share of the total and its wedge. Of nothing, every share is 0. */
export function parseChartItems({
  chartData,
  total,
}: {
  chartData: readonly OwnedVosselChartItem[];
  total: number;
}): ParsedChartItem[] {
  let endAngle = 0;
  return chartData.map((item) => {
    const percentage = total > 0 ? item.count / total : 0;
    const startAngle = endAngle;
    endAngle += percentage * 360;
    return { ...item, percentage, startAngle, endAngle };
  });
}

export const sumOfCounts = (chartData: readonly OwnedVosselChartItem[]): number =>
  chartData.reduce((sum, { count }) => sum + count, 0);

/** A point on a circle, seen from its centre. */
export function getCoordinate(angle: number, radius: number): Point {
  const radians = (angle * Math.PI) / 180;
  return { x: radius * Math.cos(radians), y: radius * Math.sin(radians) };
}

/** Which wedge a point lies in, seen from the ring's centre, or -1. On a boundary the earlier one wins. */
export function wedgeAt(
  { x, y }: Point,
  items: readonly ParsedChartItem[],
  ring: { innerRadius: number; outerRadius: number },
): number {
  const distance = Math.hypot(x, y);
  if (distance < ring.innerRadius || distance > ring.outerRadius) return -1;
  const angle = ((Math.atan2(y, x) * 180) / Math.PI + 360) % 360;
  return items.findIndex(
    ({ startAngle, endAngle }) => endAngle > startAngle && startAngle <= angle && angle <= endAngle,
  );
}

/** "42.5%". An exact half is rounded up. */
export const percentText = (share: number): string =>
  `${(Math.round(share * 1000) / 10).toFixed(1)}%`;
