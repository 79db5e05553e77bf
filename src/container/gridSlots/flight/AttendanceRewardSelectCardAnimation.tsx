import { CardFlight } from './CardFlight';
import type { WindowLayout } from './flightPath';

interface AttendanceRewardSelectCardAnimationProps {
  visible: boolean;
  targetLayout?: WindowLayout;
  imageUrl?: string;
  onArrival?: () => void;
  onAnimationComplete?: () => void;
}

/** Flies a mission's reward into its slot each time that it becomes visible. */
export function AttendanceRewardSelectCardAnimation({
  visible,
  targetLayout,
  imageUrl,
  ...callbacks
}: AttendanceRewardSelectCardAnimationProps) {
  if (!visible || !targetLayout || !imageUrl) return null;
  return (
    <CardFlight key={imageUrl} imageUrl={imageUrl} targetLayout={targetLayout} {...callbacks} />
  );
}
