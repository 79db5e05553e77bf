/*
 * Shows one row with the member's ringed avatar, their name and the title of the plan, laid out as
 * given.
 */
import { StyleSheet, Text, View } from 'react-native';
import { URIImageLoader } from '@/design-system/components/images';
import { tavioColors, tavioTypography } from '@/design-system/tokens';

interface LiveMembershipPromotionMemberCardProps {
  memberName: string;
  /**
   * Undefined when the member or their picture isn't known. The ring is drawn all the same.
   */
  avatarUrl?: string;
  productName: string;
}

/** Whose channel the plan opens. */
export const LiveMembershipPromotionMemberCard = ({
  memberName,
  avatarUrl,
  productName,
}: LiveMembershipPromotionMemberCardProps) => (
  <View style={styles.card}>
    <View style={styles.ring}>
      <URIImageLoader uri={avatarUrl} width={40} height={40} style={styles.avatar} />
    </View>
    <Text numberOfLines={1} style={styles.member}>
      {memberName}
    </Text>
    <Text style={styles.product}>{productName}</Text>
  </View>
);

/**
 * The ring's 48 points less 2 of border and 2 of padding on each side leave 40, the avatar's size,
 * so these numbers change together. A long name is cut to one line and leaves the product name its
 * width.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    borderRadius: 16,
    backgroundColor: tavioColors.Mono800,
  },
  ring: {
    width: 48,
    height: 48,
    padding: 2,
    borderWidth: 2,
    borderRadius: 24,
    borderColor: tavioColors.Violet400,
  },
  avatar: { borderRadius: 20 },
  member: { ...tavioTypography.SubtitleSB16, flex: 1 },
  product: { ...tavioTypography.BodyM14, color: tavioColors.Mono300 },
});
