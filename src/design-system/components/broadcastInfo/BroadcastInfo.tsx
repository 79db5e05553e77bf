import { Image } from 'expo-image';
import { StyleSheet, Text, View } from 'react-native';
import type { LiveChannel } from '@/domain/liveSessions';
import { IMAGE_CHANNEL_CONNECT } from '../../assets/images';
import { textOverPicture } from '../../theme';
import { tavioColors, tavioTypography } from '../../tokens';
import { ProfileImage } from '../images';

interface BroadcastInfoProps {
  title: string;
  channel: Pick<LiveChannel, 'name' | 'profileImageUrl' | 'isConnected'>;
  /** The text to show, such as "Started 5m ago". */
  createdAt: string;
}

/** Says which broadcast it is, whose, and from when. */
export function BroadcastInfo({ title, channel, createdAt }: BroadcastInfoProps) {
  return (
    <View style={styles.block}>
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      <View style={styles.row}>
        <ProfileImage url={channel.profileImageUrl} size={36} />
        <View style={styles.column}>
          <View style={styles.name}>
            <Text style={styles.nameText}>{channel.name}</Text>
            {channel.isConnected && (
              <Image source={IMAGE_CHANNEL_CONNECT} alt="" style={styles.mark} />
            )}
          </View>
          <Text style={styles.time}>{createdAt}</Text>
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 12, marginHorizontal: 16 },
  title: { ...tavioTypography.TitleM18, ...textOverPicture, color: tavioColors.Mono0 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  column: { flexShrink: 1 },
  name: { flexDirection: 'row', alignItems: 'center', gap: 2 },
  nameText: { ...tavioTypography.BodyM14, ...textOverPicture, color: tavioColors.Mono0 },
  mark: { width: 12, height: 12 },
  time: { ...tavioTypography.CaptionR12, color: tavioColors.Mono400 },
});
