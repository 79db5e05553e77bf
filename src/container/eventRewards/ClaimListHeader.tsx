/*
 * Draws the top of the reward list: a title, the number of rewards and a boxed note about the
 * period. The count comes in as a prop and is put into the translated text as n, so this component
 * reads no data itself.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { BalancedText } from '@/design-system/components/texts';
import { colors, typography } from '@/design-system/tokens';

/** How many rewards wait, and for how long. */
export function ClaimListHeader({ claimCount }: { claimCount: number }) {
  const { t } = useTranslation();
  // The second part of the note is a Text inside a Text, so both wrap as one paragraph. Nothing is
  // put between them: a space has to come from the translations.
  return (
    <View style={styles.header}>
      <Text role="heading" style={styles.title}>
        {t('CLAIM_HEADER_TITLE')}
      </Text>
      <Text style={styles.count}>{t('CLAIM_HEADER_ACTIVE_VOSSEL_COUNT', { n: claimCount })}</Text>
      <View style={styles.period}>
        <BalancedText style={styles.description}>
          {t('CLAIM_HEADER_DESC_1')}
          <Text style={styles.strong}>{t('CLAIM_HEADER_DESC_2')}</Text>
        </BalancedText>
      </View>
    </View>
  );
}

/**
 * strong sets just a colour, since nested text takes its font from the text around it.
 */
const styles = StyleSheet.create({
  header: { alignItems: 'center', gap: 8, paddingTop: 24, paddingBottom: 32 },
  title: { ...typography.paragraph_1, color: colors.mono300, textAlign: 'center' },
  count: { ...typography.title_7, color: colors.tavioWhite },
  period: {
    marginTop: 8,
    paddingVertical: 6,
    paddingHorizontal: 12,
    borderRadius: 8,
    backgroundColor: colors.mono750,
  },
  description: { ...typography.subtitle_2, color: colors.mono300, textAlign: 'center' },
  strong: { color: colors.violet300 },
});
