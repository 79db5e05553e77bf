/*
 * Fills the reward list when it has no rows: a picture and one translated line below it, centred
 * in the space that is left under the header.
 */
import { useTranslation } from 'react-i18next';
import { Image, StyleSheet, Text, View } from 'react-native';
import { assets } from '@/design-system/assets';
import { colors, typography } from '@/design-system/tokens';

export function ClaimListEmpty() {
  const { t } = useTranslation();
  return (
    <View style={styles.block}>
      <Image source={assets.IMAGE_EMPTY_CLAIM_VOSSEL} alt="" style={styles.picture} />
      <Text style={styles.text}>{t('CLAIM_EMPTY_TITLE')}</Text>
    </View>
  );
}

/**
 * flexGrow only centres the block because the list's content container in ManualClaim grows as
 * well.
 */
const styles = StyleSheet.create({
  block: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 20 },
  picture: { width: 100, height: 100 },
  text: { ...typography.paragraph_1, color: colors.mono500, textAlign: 'center' },
});
