import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { tavioColors, tavioTypography } from '@/design-system/tokens';

/** Stands in place of a list that nobody has written to. It fills a parent that is higher. */
export function NoComments() {
  const { t } = useTranslation();
  return (
    <View style={styles.space}>
      <View style={styles.above} />
      <Text style={styles.text}>{t('COMMENT_LIST_EMPTY_PLACEHOLDER')}</Text>
      <View style={styles.below} />
    </View>
  );
}

const styles = StyleSheet.create({
  space: { flexGrow: 1, minHeight: 160 },
  above: { flexGrow: 3 },
  text: { ...tavioTypography.BodyM14, color: tavioColors.Mono500, textAlign: 'center' },
  below: { flexGrow: 4 },
});
