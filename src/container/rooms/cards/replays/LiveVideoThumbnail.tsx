/*
 * Shows a replay's picture in a square frame, with a channel mark at the top left if the replay is
 * for connected fans and the length at the bottom right if it is known.
 */
import { StyleSheet, View } from 'react-native';
import { Picture } from '@/design-system/components/images';
import { Tag } from '@/design-system/components/tag';
import { tavioColors } from '@/design-system/tokens';
import { LiveClipAccessType } from '@/domain/liveClips';
import type { RoomVideoItem } from '@/domain/rooms';
import { formatDuration } from '@/utils/time';
import { ChannelMark } from '../author/ChannelMark';

type LiveVideoThumbnailProps = Pick<RoomVideoItem, 'thumbnailUrl' | 'duration' | 'accessType'>;

/**
 * The check against null covers undefined as well and still lets a duration of 0 show its tag.
 */
export const LiveVideoThumbnail = ({
  thumbnailUrl,
  duration,
  accessType,
}: LiveVideoThumbnailProps) => (
  <View style={styles.frame}>
    <Picture
      source={thumbnailUrl}
      accessibilityLabel=""
      transition={150}
      style={StyleSheet.absoluteFill}
    />
    {accessType === LiveClipAccessType.CONNECTED && (
      <View style={styles.mark}>
        <ChannelMark size={28} />
      </View>
    )}
    {duration != null && (
      <Tag
        text={formatDuration(duration)}
        color="Mono"
        size="H24"
        containerStyle={styles.duration}
      />
    )}
  </View>
);

/**
 * The picture is laid out absolutely and gives the frame no height, so the square comes from
 * `aspectRatio`. `overflow` cuts the picture to the round corners.
 */
const styles = StyleSheet.create({
  frame: {
    width: '100%',
    aspectRatio: 1,
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: 12,
    borderColor: tavioColors.Mono750,
    backgroundColor: tavioColors.Mono750,
  },
  mark: { position: 'absolute', top: 11, left: 11 },
  duration: { position: 'absolute', right: 11, bottom: 11 },
});
