import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native';
import { colors, typography } from '@/design-system/tokens';

/** What happens to the cards of an artist whom the user no longer follows. */
export function ConfirmUnfollowContent({ style }: { style?: StyleProp<ViewStyle> }) {
  const { t } = useTranslation();
  return (
    <View style={[styles.content, style]}>
      <Text role="heading" style={[typography.title_2, styles.text]}>
        {t('MODAL_UNFOLLOW_TITLE')}
      </Text>
      <Text style={[typography.paragraph_2, styles.text, styles.description]}>
        {t('MODAL_UNFOLLOW_DESC')}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: 8, paddingHorizontal: 24, paddingBottom: 36 },
  text: { textAlign: 'center' },
  description: { color: colors.mono300 },
});
