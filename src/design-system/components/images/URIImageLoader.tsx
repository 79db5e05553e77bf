import type { ImageContentFit } from 'expo-image';
import { memo } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { SvgUri } from 'react-native-svg';
import { getExtension } from './getExtension';
import { Picture } from './Picture';

interface Props {
  uri?: string;
  width?: number;
  height?: number;
  style?: StyleProp<ViewStyle>;
  resizeMode?: ImageContentFit;
}

/** A picture from the server, drawn as a vector when its file is one. */
export const URIImageLoader = memo(function URIImageLoader({
  uri,
  width,
  height,
  style,
  resizeMode = 'cover',
}: Props) {
  if (!uri) return null;
  if (getExtension(uri) === 'svg') {
    return <SvgUri aria-hidden uri={uri} width={width} height={height} style={style} />;
  }
  return (
    <View style={[styles.box, style]}>
      <Picture
        source={uri}
        contentFit={resizeMode}
        accessibilityLabel=""
        style={{ width: width ?? '100%', height: height ?? '100%' }}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  box: { overflow: 'hidden', alignItems: 'center', justifyContent: 'center' },
});
