import Svg, { Path } from 'react-native-svg';
import { tavioColors } from '@/design-system/tokens';

/** A wallet with a spark: the way in through the outside provider. */
export const AbstractIcon = () => (
  <Svg width={16} height={16} viewBox="0 0 16 16" fill="none">
    <Path
      d="M12.5 5.5V4A1.5 1.5 0 0 0 11 2.5H3.5a1.5 1.5 0 0 0 0 3h9A1.5 1.5 0 0 1 14 7v5a1.5 1.5 0 0 1-1.5 1.5h-9A1.5 1.5 0 0 1 2 12V4"
      stroke={tavioColors.Mono300}
      strokeWidth={1.3}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
    <Path
      d="M10.6 7.4l.5 1.4 1.4.5-1.4.5-.5 1.4-.5-1.4-1.4-.5 1.4-.5.5-1.4z"
      fill={tavioColors.Mono300}
    />
  </Svg>
);
