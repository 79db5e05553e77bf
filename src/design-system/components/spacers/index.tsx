import { View } from 'react-native';

interface SpacerProps {
  size: number;
}

/** Empty boxes that keep neighbours apart. Touches go through them to what lies beneath. */
export function HorizontalSpacer({ size }: SpacerProps) {
  return <View style={{ width: size, pointerEvents: 'none' }} />;
}

export function VerticalSpacer({ size }: SpacerProps) {
  return <View style={{ height: size, pointerEvents: 'none' }} />;
}
