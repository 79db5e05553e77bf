import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { tavioColors, tavioTypography } from '@/design-system/tokens';

/** Fills what a search list leaves free. It says so only when an answer has found nobody. */
export function SearchListEmptyComponent({ userExist }: { userExist: boolean }) {
  const { t } = useTranslation();
  if (userExist) return null;
  return (
    <View style={styles.column}>
      <View style={{ flex: 3 }} />
      <Text role="status" style={styles.text}>
        {t('SEARCH_NOT_FOUND')}
      </Text>
      <View style={{ flex: 4 }} />
    </View>
  );
}

const styles = StyleSheet.create({
  column: { flex: 1, alignItems: 'center' },
  text: { ...tavioTypography.BodyR14, color: tavioColors.Mono400 },
});
