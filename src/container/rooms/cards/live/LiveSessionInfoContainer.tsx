/*
 * Stacks a broadcast's title above a row with the picture and name of its channel, and the mark if
 * the channel is joined. Both components pick their props from LiveSessionItem, so a change to
 * that type reaches them. LiveNowItem lays the block over its picture.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Picture } from '@/design-system/components/images';
import { textOverPicture } from '@/design-system/theme';
import { tavioColors, tavioTypography } from '@/design-system/tokens';
import type { LiveSessionItem } from '@/domain/liveSessions';
import { ChannelMark } from '../author/ChannelMark';

/**
 * The mark depends on the flag in the session's own channel alone.
 */
function LiveSessionChannelInfoRow({ channel }: Pick<LiveSessionItem, 'channel'>) {
  return (
    <View style={styles.row}>
      <Picture source={channel.profileImageUrl} accessibilityLabel="" style={styles.picture} />
      <View style={styles.nameRow}>
        <Text numberOfLines={1} style={styles.name}>
          {channel.name}
        </Text>
        {channel.isConnected && <ChannelMark />}
      </View>
    </View>
  );
}

/** What a broadcast is about, and whose it is. */
export const LiveSessionInfoContainer = ({
  title,
  channel,
}: Pick<LiveSessionItem, 'title' | 'channel'>) => (
  <View style={styles.block}>
    <Text numberOfLines={2} style={styles.title}>
      {title}
    </Text>
    <LiveSessionChannelInfoRow channel={channel} />
  </View>
);

/**
 * textOverPicture is spread last, so it wins where it and the typography set the same property.
 * The name and its row can both shrink, which cuts a long name before it pushes the mark away.
 */
const styles = StyleSheet.create({
  block: { gap: 8 },
  title: { ...tavioTypography.TitleSB20, ...textOverPicture },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  picture: {
    width: 24,
    height: 24,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: tavioColors.Mono650,
    backgroundColor: tavioColors.Mono700,
  },
  nameRow: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 2 },
  name: { ...tavioTypography.BodyR14, flexShrink: 1, color: tavioColors.Mono300 },
});
