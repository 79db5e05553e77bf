import type { StyleProp, ViewStyle } from 'react-native';
import { Tag } from '@/design-system/components/tag';

/** Marks a broadcast that is on air. */
export const LiveStateLabel = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <Tag text="Live" color="Red" size="H28" containerStyle={style} />
);
