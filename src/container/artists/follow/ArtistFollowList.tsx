import { ArtistsHeading } from '../ArtistsHeading';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { DefaultImageTitleCard } from '@/design-system/components';
import { ErrorOccurredContent } from '@/design-system/components/failure';
import { SkeletonItem, SkeletonPlaceholder } from '@/design-system/components/skeleton';
import { colors } from '@/design-system/tokens';
import type { Artist } from '@/domain/artist';
import { useOneAtATime } from '@/utils/useOneAtATime';
import type { useFollowedArtists } from './useFollowedArtists';

interface ArtistFollowListProps extends Pick<
  ReturnType<typeof useFollowedArtists>,
  'artistList' | 'artistFollowStatus' | 'isArtistListMissing' | 'refetchArtistList'
> {
  /** Further presses on the same artist wait for what it returns. */
  onArtistPress: (artist: Artist, position: number) => Promise<unknown> | void;
}

/** Every artist to follow or to unfollow, under the question whom the user likes. */
export function ArtistFollowList({
  artistList,
  artistFollowStatus,
  isArtistListMissing,
  refetchArtistList,
  onArtistPress,
}: ArtistFollowListProps) {
  const { t } = useTranslation();
  if (isArtistListMissing)
    return <ErrorOccurredContent onRefresh={() => void refetchArtistList()} />;
  return (
    <>
      <ArtistsHeading
        title={t('ARTIST_FOLLOW_TITLE')}
        description={t('ARTIST_FOLLOW_DESCRIPTION')}
      />
      {artistList ? (
        artistList.map((artist, position) => (
          <ArtistCard
            key={artist.id}
            artist={artist}
            isFollowing={artistFollowStatus.includes(artist.name)}
            onPress={async () => onArtistPress(artist, position)}
          />
        ))
      ) : (
        <ArtistCardsSkeleton />
      )}
    </>
  );
}

interface ArtistCardProps {
  artist: Artist;
  isFollowing: boolean;
  onPress: () => Promise<unknown>;
}

function ArtistCard({ artist, isFollowing, onPress }: ArtistCardProps) {
  const [, press] = useOneAtATime(onPress);
  return (
    <DefaultImageTitleCard
      type="follow"
      artistName={artist.title}
      imageSrc={artist.logoImgUrl}
      isFollowing={isFollowing}
      onPress={() => void press()}
      containerStyle={styles.card}
    />
  );
}

/** Two artists on their way. */
export function ArtistCardsSkeleton() {
  return (
    <SkeletonPlaceholder
      backgroundColor={colors.mono700}
      highlightColor={colors.mono600}
      direction="left"
      speed={800}
    >
      <SkeletonItem style={styles.placeholders}>
        <SkeletonItem style={styles.placeholder} />
        <SkeletonItem style={styles.placeholder} />
      </SkeletonItem>
    </SkeletonPlaceholder>
  );
}

const styles = StyleSheet.create({
  card: { backgroundColor: colors.mono800, borderColor: colors.mono700 },
  placeholders: { gap: 8, height: 152 },
  placeholder: { height: 68, borderRadius: 12 },
});
