/*
 * Chooses the success or the failure texts by whether there is a collectionId, and colours that id
 * within its sentence.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { tavioColors, tavioTypography } from '@/design-system/tokens';

/** Says what was won, or that nothing was. */
export function SpinResultTitle({ collectionId }: { collectionId?: string }) {
  const { t } = useTranslation();
  // The id is nested as a Text between two translated halves, so that all three wrap as one
  // paragraph. JSX adds no space between them; any gap must come from the translations.
  return (
    <View style={styles.texts}>
      <Text role="heading" style={styles.title}>
        {t(collectionId ? 'SPIN_RESULT_SUCCESS_TITLE' : 'SPIN_RESULT_FAIL_TITLE')}
      </Text>
      {collectionId ? (
        <Text style={styles.description}>
          {t('SPIN_RESULT_SUCCESS_DESC_1')}
          <Text style={styles.card}>{collectionId}</Text>
          {t('SPIN_RESULT_SUCCESS_DESC_2')}
        </Text>
      ) : (
        <Text style={styles.description}>{t('SPIN_RESULT_FAIL_DESC')}</Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  texts: { gap: 12, paddingHorizontal: 40 },
  title: { ...tavioTypography.LargetitleSB24, textAlign: 'center' },
  description: { ...tavioTypography.BodyM14, color: tavioColors.Mono400, textAlign: 'center' },
  card: { color: tavioColors.Violet300 },
});
