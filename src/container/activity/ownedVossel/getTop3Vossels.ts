import { tavioColors } from '@/design-system/tokens';
import type { OwnedVosselChartItem } from '@/domain/activity';
import { sumOfCounts } from '../doughnutChart/chartItems';

export const TOP = 3;

/** The first three groups as the server ranks them, and the cards of all others together. */
export function getTop3Vossels(groups: readonly OwnedVosselChartItem[]): OwnedVosselChartItem[] {
  const top = groups.slice(0, TOP);
  const count = sumOfCounts(groups.slice(TOP));
  if (count === 0) return top;
  return [...top, { name: 'Others', count, profileImage: '', color: tavioColors.Mono300 }];
}
