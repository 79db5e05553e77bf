/*
 * Draws a profile picture inside a violet circle of a fixed outer size, so the picture has to
 * shrink: at size 40 it gets 36, which leaves a line and a gap of 1 each on either side.
 */
import { StyleSheet, View } from 'react-native';
import { ProfileImage } from '@/design-system/components/images';
import { tavioColors } from '@/design-system/tokens';

interface RingedPictureProps {
  url: string;
  /** With the ring. */
  size: number;
}

/** The picture of a member among those of fans. */
export const RingedPicture = ({ url, size }: RingedPictureProps) => (
  <View style={[styles.ring, { width: size, height: size }]}>
    <ProfileImage url={url} size={size - 4} />
  </View>
);

const styles = StyleSheet.create({
  ring: {
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 999,
    borderColor: tavioColors.Violet500,
  },
});
