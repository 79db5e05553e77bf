import { StyleSheet, View } from 'react-native';
import { ProfileIcon } from '../../icons';
import { tavioColors } from '../../tokens';
import { Picture } from './Picture';

interface ProfileImageProps {
  /** Without one the default picture shows. */
  url?: string | null;
  size: number;
}

/** A fan's picture in its circle. */
export function ProfileImage({ url, size }: ProfileImageProps) {
  return (
    <View style={[styles.circle, { width: size, height: size, borderRadius: size / 2 }]}>
      <ProfileIcon width={size * 0.6} color={tavioColors.Violet300} />
      {url ? <Picture source={url} accessibilityLabel="" style={StyleSheet.absoluteFill} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    backgroundColor: tavioColors.Violet900,
  },
});
