import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';
import { ProfileIcon } from '@/design-system/icons';
import { tavioColors } from '@/design-system/tokens';
import { useArtistStore } from '@/stores';
import type { Me } from '@/domain/user';

interface UserThumbnailProps {
  user: Partial<Pick<Me, 'profile'>>;
  size?: number;
}

/** How a user shows themselves to the fans of the selected artist. */
export function UserThumbnail({ user, size = 32 }: UserThumbnailProps) {
  const artistId = useArtistStore((state) => state.currentArtistInfo?.id);
  const image = user.profile?.find(({ artistName }) => artistName === artistId)?.image;
  return (
    <View style={[styles.circle, { width: size, height: size, borderRadius: size / 2 }]}>
      <ProfileIcon width={size * 0.6} color={tavioColors.Mono400} />
      {image?.thumbnail ? (
        <Image source={image.thumbnail} accessibilityLabel="" style={StyleSheet.absoluteFill} />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    backgroundColor: tavioColors.Mono700,
  },
});
