/*
 * Stacks a title, a square picture and a description, all centred.
 */
import { StyleSheet, Text, View } from 'react-native';
import { URIImageLoader } from '@/design-system/components/images';
import { colors, typography } from '@/design-system/tokens';
import type { PollContent } from '@/domain/votes';

/** What a poll is about, or the choice that the fan has picked. */
export function SolvanePollMainContent({ title, imageUrl, description }: PollContent) {
  // The title box and the picture have fixed heights, so the list below doesn't jump when a picked
  // choice replaces the poll. One title line takes the same 64 as two.
  return (
    <View style={styles.block}>
      <View style={styles.titleBox}>
        <Text role="heading" numberOfLines={2} style={styles.title}>
          {title}
        </Text>
      </View>
      <View style={styles.picture}>
        <URIImageLoader uri={imageUrl} width={PICTURE} height={PICTURE} />
      </View>
      <View style={styles.descriptionBox}>
        <Text style={styles.description}>{description}</Text>
      </View>
    </View>
  );
}

const PICTURE = 194;
/**
 * The block is 64 + 194 + 12 + 40 = 310 high while the description fits into 40; a longer one
 * makes it grow.
 */
const styles = StyleSheet.create({
  block: { alignItems: 'center' },
  titleBox: { height: 64, justifyContent: 'center' },
  title: { ...typography.title_2, color: colors.tavioWhite, textAlign: 'center' },
  picture: {
    width: PICTURE,
    height: PICTURE,
    borderRadius: 8,
    overflow: 'hidden',
    backgroundColor: colors.mono750,
  },
  descriptionBox: { minHeight: 40, justifyContent: 'center', marginTop: 12 },
  description: { ...typography.paragraph_2, color: colors.mono300, textAlign: 'center' },
});
