/*
 * Writes the held amount in its own colour inside a translated sentence.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text } from 'react-native';
import { tavioColors, tavioTypography } from '@/design-system/tokens';

/** "You Have 1200 VUNO". In other languages than English, the amount comes first. */
export function HeldAmount({ amount }: { amount: number }) {
  const { t, i18n } = useTranslation();
  // The resolved language is the one whose texts are in use: a phone set to en-US can resolve to
  // en, which a comparison with the requested language would miss.
  const isEnglish = i18n.resolvedLanguage === 'en';
  const words = t('SOLVANE_VUNO_REMAINING_2');
  return (
    <Text style={styles.text}>
      {isEnglish && words}
      <Text style={styles.amount}>{` ${amount} VUNO `}</Text>
      {!isEnglish && words}
    </Text>
  );
}

const styles = StyleSheet.create({
  text: { ...tavioTypography.BodyM16, color: tavioColors.Mono300, textAlign: 'center' },
  amount: { color: tavioColors.Violet300 },
});
