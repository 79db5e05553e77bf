import { useState } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { SkeletonPlaceholder, type SkeletonPlaceholderProps } from './SkeletonPlaceholder';

interface SkeletonWrapperProps extends SkeletonPlaceholderProps {
  containerStyle?: StyleProp<ViewStyle>;
}

/** Holds a placeholder back until its width is known, and starts it afresh when the width changes. */
export function SkeletonWrapper({
  containerStyle = { flexGrow: 1, flexShrink: 1 },
  ...placeholder
}: SkeletonWrapperProps) {
  const [width, setWidth] = useState(0);
  return (
    <View style={containerStyle} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
      {width > 0 && <SkeletonPlaceholder key={width} {...placeholder} />}
    </View>
  );
}
