import { useTranslation } from 'react-i18next';
import { Image, StyleSheet, Text, View } from 'react-native';
import { assets } from '@/design-system/assets';
import { tavioColors, tavioTypography } from '@/design-system/tokens';

/** Stands where a feature is on its way. It goes when the last one has come. */
export function ComingSoonMessage() {
  const { t } = useTranslation();
  return (
    <View style={styles.message}>
      <Image source={assets.IMAGE_EMPTY_CLAIM_VOSSEL} style={styles.picture} alt="" />
      <Text style={styles.text}>{t('SOLVANE_UPCOMING_VOTE_SIMPLE')}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  message: { alignItems: 'center', gap: 16 },
  picture: { width: 100, height: 100 },
  text: { ...tavioTypography.SubtitleSB16, color: tavioColors.Mono300 },
});
