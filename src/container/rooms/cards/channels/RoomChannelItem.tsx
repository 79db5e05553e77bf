/*
 * Draws one pressable entry of a horizontal row: a circle with a title below it. The thumbnail
 * decides between a picture and a plus sign, and RoomChannelList uses both forms, for channels and
 * for a free slot.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { Picture } from '@/design-system/components/images';
import { AddIcon } from '@/design-system/icons';
import { tavioColors, tavioTypography } from '@/design-system/tokens';
import { ChannelMark } from '../author/ChannelMark';

/**
 * The least width and not a fixed one: the title has no limit of lines, so a longer one can widen
 * its item.
 */
export const ROOM_CHANNEL_ITEM_WIDTH = 80;

interface RoomChannelItemProps {
  /** Without one it is a place that can be filled. */
  thumbnailUrl?: string;
  title: string;
  isConnected?: boolean;
  onPress: () => void;
}

/**
 * The thumbnail is tested for truthiness, so an empty address counts as none and gives the plus
 * sign.
 */
export const RoomChannelItem = ({
  thumbnailUrl,
  title,
  isConnected = false,
  onPress,
}: RoomChannelItemProps) => (
  <Pressable
    role="button"
    onPress={onPress}
    style={({ pressed }) => [styles.item, pressed && styles.pressed]}
  >
    {thumbnailUrl ? (
      <Picture
        source={thumbnailUrl}
        accessibilityLabel=""
        style={[styles.circle, styles.picture]}
      />
    ) : (
      <View style={styles.circle}>
        <AddIcon width={20} color={tavioColors.Mono500} />
      </View>
    )}
    <View style={styles.titleRow}>
      <Text style={styles.title}>{title}</Text>
      {isConnected && <ChannelMark />}
    </View>
  </Pressable>
);

/**
 * Both forms share the box of 60 by 60, so the titles stand at one height. The picture's border
 * lies inside that box and doesn't enlarge it.
 */
const styles = StyleSheet.create({
  item: { minWidth: ROOM_CHANNEL_ITEM_WIDTH, alignItems: 'center', gap: 4, paddingVertical: 4 },
  pressed: { opacity: 0.7 },
  circle: {
    width: 60,
    height: 60,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 30,
    backgroundColor: tavioColors.Mono700,
  },
  picture: { borderWidth: 1, borderColor: tavioColors.Mono600 },
  titleRow: { flexDirection: 'row', alignItems: 'center', gap: 2 },
  title: { ...tavioTypography.CaptionM12, color: tavioColors.Mono500 },
});
