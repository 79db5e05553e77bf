/*
 * Puts the member's name in a small rounded label above the centred heading of the promotion page.
 * The name comes from the caller, the heading from the translations.
 */
import { StyleSheet, Text, View } from 'react-native';
import { RichText } from '@/design-system/components/richText';
import { tavioColors, tavioTypography } from '@/design-system/tokens';

/** For whom the offer is, and whose channel it opens. */
export const LiveMembershipPromotionHeader = ({ memberName }: { memberName: string }) => (
  <View style={styles.header}>
    <Text style={styles.member}>{memberName}</Text>
    <RichText
      role="heading"
      i18nKey="LIVE_MEMBERSHIP_FIRST_PURCHASE_PROMOTION_TITLE"
      style={styles.title}
    />
  </View>
);

/**
 * The label is a Text with its own background, which iOS rounds only when the text also hides its
 * overflow.
 */
const styles = StyleSheet.create({
  header: { alignItems: 'center', gap: 12 },
  member: {
    ...tavioTypography.SubtitleSB14,
    overflow: 'hidden',
    paddingHorizontal: 12,
    paddingVertical: 2,
    borderRadius: 14,
    color: tavioColors.Violet900,
    backgroundColor: tavioColors.Violet200,
  },
  /** Clear of the confetti on both sides. */
  title: {
    ...tavioTypography.TitleSB20,
    maxWidth: 260,
    color: tavioColors.Mono0,
    textAlign: 'center',
  },
});
