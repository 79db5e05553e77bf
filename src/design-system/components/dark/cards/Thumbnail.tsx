import { StyleSheet, View } from 'react-native';
import { colors } from '@/design-system/tokens';
import { URIImageLoader } from '../../images';

/** A square picture that keeps its place while it loads, or when there is none. */
export const Thumbnail = ({ uri, size }: { uri?: string; size: number }) => (
  <View style={[styles.box, { width: size, height: size }]}>
    <URIImageLoader uri={uri} width={size} height={size} />
  </View>
);

const styles = StyleSheet.create({
  box: { overflow: 'hidden', borderRadius: 8, backgroundColor: colors.mono700 },
});
