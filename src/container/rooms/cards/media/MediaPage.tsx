/*
 * Draws one page of a post's media in a given size: a picture, or a play sign that the video
 * covers while this page plays. The whole page takes presses, apart from the sound button on a
 * video. It keeps no state: the caller says which page plays and holds the muted flag.
 */
import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet, View } from 'react-native';
import { Picture } from '@/design-system/components/images';
import { VideoButton } from '@/design-system/components/mediaCarousel/VideoButton';
import { PlayIcon, SoundOffIcon, SoundOnIcon } from '@/design-system/icons';
import { tavioColors } from '@/design-system/tokens';
import type { RoomMedia } from '@/domain/rooms';
import { lazyAgain } from '@/utils/lazyAgain';

/**
 * The dynamic import lets the video module load apart from this page.
 */
const PostVideo = lazyAgain(() => import('./PostVideo'));

interface MediaPageProps extends RoomMedia {
  width: number;
  height: number;
  /** Its place among the post's media, such as "2 / 3". */
  label: string;
  /** A video plays; the others don't even load. */
  isPlaying: boolean;
  isMuted: boolean;
  /**
   * Gets the wanted state and not a toggle: a press while muted passes false.
   */
  setIsMuted: (isMuted: boolean) => void;
  onPress: () => void;
}

/** A picture or a video of a post. */
export function MediaPage({
  type,
  url,
  width,
  height,
  label,
  isPlaying,
  isMuted,
  setIsMuted,
  onPress,
}: MediaPageProps) {
  const { t } = useTranslation();
  // The order of the children matters. The play sign lies under the video and shows until that is
  // drawn. The press area lies over the video, and the sound button comes after it, as its presses
  // would otherwise go to onPress. When isPlaying ends, the video is unmounted, so a later turn
  // starts with a new player.
  return (
    <View style={[styles.page, { width, height }]}>
      {type === 'image' && (
        <Picture
          source={url}
          accessibilityLabel=""
          transition={150}
          style={StyleSheet.absoluteFill}
        />
      )}
      {type === 'video' && <PlayIcon width={48} color={tavioColors.Mono500} />}
      {type === 'video' && isPlaying && <PostVideo url={url} isMuted={isMuted} />}
      <Pressable
        role="button"
        aria-label={label}
        onPress={onPress}
        style={StyleSheet.absoluteFill}
      />
      {type === 'video' && (
        <VideoButton
          label={isMuted ? t('UNMUTE') : t('MUTE')}
          Icon={isMuted ? SoundOffIcon : SoundOnIcon}
          iconSize={20}
          size={28}
          hitSlop={16}
          style={styles.sound}
          onPress={() => setIsMuted(!isMuted)}
        />
      )}
    </View>
  );
}

/**
 * Centring is for the play sign, the one child that is not placed absolutely.
 */
const styles = StyleSheet.create({
  page: {
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: 12,
    borderColor: tavioColors.Mono750,
    backgroundColor: tavioColors.Mono800,
  },
  sound: { position: 'absolute', top: 12, left: 12 },
});
