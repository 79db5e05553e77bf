import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface PullToRefreshProps {
  refreshing: boolean;
  onRefresh: () => void;
  /** How far below the list's top edge the wheel turns, where something covers that edge. */
  progressViewOffset?: number;
  /** The scroll view hands over its own style, and itself. */
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}
