import { Image } from 'expo-image';
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { tavioColors, tavioTypography } from '@/design-system/tokens';

interface MelodexTrackInfoProps {
  artwork?: string;
  title?: string;
  artist?: string;
}

/** Without a track, blanks keep its place. */
export function MelodexTrackInfo({ artwork, title = ' ', artist = ' ' }: MelodexTrackInfoProps) {
  const width = useWindowDimensions().width > 320 ? 271 : 120;
  return (
    <View style={styles.info}>
      <Image source={artwork} accessibilityLabel="" style={[styles.artwork, { width }]} />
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

const styles = StyleSheet.create({
  info: { alignItems: 'center', gap: 24 },
  artwork: { aspectRatio: 1, borderRadius: 16, backgroundColor: tavioColors.Mono700 },
  texts: { alignSelf: 'stretch', gap: 4 },
  title: { ...tavioTypography.TitleSB20, textAlign: 'center' },
  artist: { ...tavioTypography.BodyM14, textAlign: 'center', color: tavioColors.Mono300 },
});
