import { useNavigation } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet, Text } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { SCREEN_STYLE } from '@/design-system/theme';
import { tavioColors, tavioTypography } from '@/design-system/tokens';
import { ComingSoonMessage } from './ComingSoonMessage';

/** A page whose feature is on its way, with the way back. */
export default function ComingSoonScreen() {
  const navigation = useNavigation();
  const { t } = useTranslation();

  return (
    <SafeAreaView style={[SCREEN_STYLE.container, styles.page]}>
      <ComingSoonMessage />
      <Pressable accessibilityRole="button" style={styles.button} onPress={navigation.goBack}>
        <Text style={tavioTypography.SubtitleSB16}>{t('GO_BACK')}</Text>
      </Pressable>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  page: { alignItems: 'center', justifyContent: 'center', gap: 32 },
  button: {
    borderRadius: 24,
    backgroundColor: tavioColors.Mono750,
    paddingHorizontal: 28,
    paddingVertical: 12,
  },
});
