import { memo, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { SvgUri } from 'react-native-svg';
import { colors } from '@/design-system/tokens';
import { SkeletonItem, SkeletonPlaceholder } from '../skeleton';

interface Props {
  uri: string;
  width?: number;
  height?: number;
  style?: StyleProp<ViewStyle>;
}

/** A vector picture from the server, with a shimmering placeholder until it has loaded. */
export const SvgLoader = memo(function SvgLoader({ uri, width, height, style }: Props) {
  const [isLoading, setIsLoading] = useState(true);
  return (
    <>
      <SvgUri
        aria-hidden
        uri={uri}
        width={width}
        height={height}
        style={style}
        onLoad={() => setIsLoading(false)}
      />
      {isLoading && (
        <SkeletonPlaceholder
          backgroundColor={colors.mono200}
          highlightColor={colors.mono50}
          direction="left"
          speed={800}
        >
          <SkeletonItem style={style} />
        </SkeletonPlaceholder>
      )}
    </>
  );
});
