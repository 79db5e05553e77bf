/*
 * Draws a fixed list of membership benefits, each an icon in a round badge beside a translated
 * sentence. The rows come from one module-level table, so the component takes no props and nothing
 * in it depends on the selected artist.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { LiveChatIcon, PictureInPictureIcon, VideoIcon } from '@/design-system/icons';
import { tavioColors, tavioTypography } from '@/design-system/tokens';

/**
 * The text serves as translation key and as the React key of its row, so each entry needs a text
 * of its own.
 */
const benefits = [
  { Icon: LiveChatIcon, text: 'MEMBERSHIP_INFO_DESCRIPTION_1' },
  { Icon: VideoIcon, text: 'MEMBERSHIP_INFO_DESCRIPTION_2' },
  { Icon: PictureInPictureIcon, text: 'MEMBERSHIP_INFO_DESCRIPTION_3' },
];

export function MembershipBenefits() {
  const { t } = useTranslation();
  return (
    <View role="list" style={styles.benefits}>
      {benefits.map(({ Icon, text }) => (
        <View key={text} role="listitem" style={styles.benefit}>
          <View style={styles.badge}>
            <Icon width={20} height={20} color={tavioColors.Violet300} />
          </View>
          <Text style={styles.text}>{t(text)}</Text>
        </View>
      ))}
    </View>
  );
}

/**
 * The badge's radius of 18 is half its side of 36, which makes it a circle; a new size needs both
 * changed.
 */
const styles = StyleSheet.create({
  benefits: { gap: 12 },
  benefit: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  badge: {
    width: 36,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 18,
    backgroundColor: tavioColors.Mono750,
  },
  text: { ...tavioTypography.BodyM14, flex: 1, color: tavioColors.Mono200 },
});
