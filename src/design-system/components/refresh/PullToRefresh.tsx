import { RefreshControl } from 'react-native';
import { tavioColors } from '../../tokens';
import type { PullToRefreshProps } from './pullToRefreshProps';

/** Goes into the `refreshControl` of a scroll view, which can then be pulled to read anew. */
export function PullToRefresh(props: PullToRefreshProps) {
  return (
    <RefreshControl
      {...props}
      colors={[tavioColors.Mono0]}
      progressBackgroundColor={tavioColors.Mono700}
    />
  );
}
