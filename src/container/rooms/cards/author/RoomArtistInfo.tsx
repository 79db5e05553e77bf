/*
 * Lays out a member's picture beside two lines of text, the name with an optional mark and the age
 * of the post, all inside one button. It keeps no state, so the caller decides about the mark and
 * what a press does.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { Picture } from '@/design-system/components/images';
import { Age } from '@/design-system/components/texts';
import { tavioColors, tavioTypography } from '@/design-system/tokens';
import type { RoomArtist } from '@/domain/rooms';
import { ChannelMark } from './ChannelMark';

interface RoomArtistInfoProps {
  artist: RoomArtist;
  createdAt: string;
  /** The fan has joined the member's channel. */
  isConnected: boolean;
  /**
   * The row is a button in any case, even where the handler then does nothing, as CardAuthor's
   * does for a member without a channel.
   */
  onPress: () => void;
}

/** Which member posted something, and how long ago. */
export function RoomArtistInfo({ artist, createdAt, isConnected, onPress }: RoomArtistInfoProps) {
  return (
    <Pressable role="button" onPress={onPress} style={styles.row}>
      <Picture source={artist.profileImageUrl} accessibilityLabel="" style={styles.picture} />
      <View style={styles.texts}>
        <View style={styles.nameRow}>
          <Text numberOfLines={1} style={styles.name}>
            {artist.name}
          </Text>
          {isConnected && <ChannelMark />}
        </View>
        <Age of="live" since={createdAt} style={styles.age} />
      </View>
    </Pressable>
  );
}

/**
 * The texts, the name row and the name can all shrink, so a long name is cut at one line and
 * leaves the mark its place. A radius of 18 is half of 36, which makes the picture round.
 */
const styles = StyleSheet.create({
  row: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 8 },
  picture: {
    width: 36,
    height: 36,
    borderWidth: 1,
    borderRadius: 18,
    borderColor: tavioColors.Mono600,
    backgroundColor: tavioColors.Mono700,
  },
  texts: { flexShrink: 1 },
  nameRow: { flexDirection: 'row', alignItems: 'center', gap: 2 },
  name: { ...tavioTypography.BodyM14, flexShrink: 1 },
  age: { ...tavioTypography.CaptionR12, color: tavioColors.Mono500 },
});
