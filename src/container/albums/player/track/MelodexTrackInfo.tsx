/*
 * Shows the artwork, title and artist of a track in a layout that holds its size when they are
 * missing, so the controls beneath don't jump once a track arrives.
 */
import { Image } from 'expo-image';
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { assets } from '@/design-system/assets';
import { Picture } from '@/design-system/components/images';
import { tavioColors, tavioTypography } from '@/design-system/tokens';

/**
 * All three are left out while no track is active. The blanks stand in only for undefined, whereas
 * an empty artwork also brings up the record.
 */
interface MelodexTrackInfoProps {
  artwork?: string;
  title?: string;
  artist?: string;
}

/** Without a track, a record and blanks keep its place. */
export function MelodexTrackInfo({ artwork, title = ' ', artist = ' ' }: MelodexTrackInfoProps) {
  // The frame is 271 wide, or 120 in a window of at most 320, and its aspect ratio gives the
  // height.
  const width = useWindowDimensions().width > 320 ? 271 : 120;
  return (
    <View style={styles.info}>
      <View style={[styles.frame, { width }]}>
        {artwork ? (
          <Picture source={artwork} accessibilityLabel="" style={styles.artwork} />
        ) : (
          <Image source={assets.IMAGE_MELODEX_EMPTY} accessibilityLabel="" style={styles.record} />
        )}
      </View>
      <View style={styles.texts}>
        <Text role="heading" numberOfLines={2} style={styles.title}>
          {title}
        </Text>
        <Text numberOfLines={1} style={styles.artist}>
          {artist}
        </Text>
      </View>
    </View>
  );
}

/**
 * The texts stretch over the full width, so a long title can be wider than the artwork before it
 * wraps.
 */
const styles = StyleSheet.create({
  info: { alignItems: 'center', gap: 24 },
  frame: {
    aspectRatio: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 16,
    overflow: 'hidden',
    backgroundColor: tavioColors.Dim50Mono650,
  },
  artwork: { width: '100%', height: '100%' },
  record: { width: 80, height: 80 },
  texts: { alignSelf: 'stretch', gap: 4 },
  title: { ...tavioTypography.TitleSB20, textAlign: 'center' },
  artist: { ...tavioTypography.BodyM14, textAlign: 'center', color: tavioColors.Mono300 },
});
