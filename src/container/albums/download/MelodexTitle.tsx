/*
 * Draws the heading that the progress and complete views share. It takes a whole MelodexInfo, so
 * they can spread the album into it, but reads just the title and the artist.
 */
import { StyleSheet, Text, View } from 'react-native';
import { tavioColors, typography } from '@/design-system/tokens';
import type { MelodexInfo } from '@/domain/albums';

/** An album's name over that of its artist. */
export const MelodexTitle = ({ title, artist }: MelodexInfo) => (
  <View style={styles.block}>
    <Text role="heading" style={[typography.title_1, styles.title]}>
      {title}
    </Text>
    <Text style={[typography.paragraph_1, styles.artist]}>{artist.title}</Text>
  </View>
);

const styles = StyleSheet.create({
  block: { gap: 8, marginTop: 72, marginHorizontal: 20, marginBottom: 40 },
  title: { color: tavioColors.Mono0, textAlign: 'center' },
  artist: { color: tavioColors.Mono400, textAlign: 'center' },
});
