/*
 * Builds the notice sections from a table of key prefixes and counts, giving each a translated
 * heading and a disclaimer list whose own title is hidden. The translation keys are put together
 * here, so adding or removing a text in the translations also means changing its count.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { Disclaimer } from '@/design-system/components/lists';
import { tavioColors, tavioTypography } from '@/design-system/tokens';

/** Their texts are numbered from 1. */
const sections = [
  { name: 'MEMBERSHIP_NOTICE', count: 6 },
  { name: 'CHANNEL_NOTICE', count: 6 },
  { name: 'CHAT_NOTICE', count: 10 },
];
/** Through which the app sells memberships. */
const market = 'Google Play';

/** What whoever becomes a member agrees to. */
export function MembershipInfoContent() {
  const { t } = useTranslation();
  // For CHAT_NOTICE the indexes 0 to 9 give the keys CHAT_NOTICE_DESCRIPTION_1 to
  // CHAT_NOTICE_DESCRIPTION_10.
  return (
    <View style={styles.sections}>
      {sections.map(({ name, count }) => (
        <View key={name} style={styles.section}>
          <Text role="heading" style={styles.title}>
            {t(`${name}_TITLE`)}
          </Text>
          <Disclaimer
            isTitleVisible={false}
            content={Array.from({ length: count }, (_, index) => ({
              text: t(`${name}_DESCRIPTION_${index + 1}`, { market }),
            }))}
          />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  sections: { gap: 20 },
  section: { gap: 8 },
  title: { ...tavioTypography.CaptionM12, color: tavioColors.Mono400 },
});
