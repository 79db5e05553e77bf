import { ProfileImage } from '@/design-system/components/images';
import type { Me } from '@/domain/user';
import { useArtistStore } from '@/stores';

interface UserThumbnailProps {
  user: Partial<Pick<Me, 'profile'>>;
  size?: number;
}

/** How a user shows themselves to the fans of the selected artist. */
export function UserThumbnail({ user, size = 32 }: UserThumbnailProps) {
  const artistId = useArtistStore((state) => state.currentArtistInfo?.id);
  const image = user.profile?.find(({ artistName }) => artistName === artistId)?.image;
  return <ProfileImage url={image?.thumbnail} size={size} />;
}
