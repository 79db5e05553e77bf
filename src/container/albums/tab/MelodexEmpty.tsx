import { useTranslation } from 'react-i18next';
import { Image, StyleSheet, Text, View } from 'react-native';
import { assets } from '@/design-system/assets';
import { tavioColors, tavioTypography } from '@/design-system/tokens';

/** Tells how the first album comes here. */
export function MelodexEmpty() {
  const { t } = useTranslation();
  return (
    <>
      <View style={styles.above} />
      <View style={styles.message}>
        <Image source={assets.IMAGE_MELODEX_EMPTY} alt="" style={styles.picture} />
        <Text style={styles.title}>{t('MELODEX_EMPTY_TITLE')}</Text>
        <Text style={styles.description}>{t('MELODEX_EMPTY_DESC')}</Text>
      </View>
      <View style={styles.below} />
    </>
  );
}

const styles = StyleSheet.create({
  above: { flexGrow: 3 },
  below: { flexGrow: 4 },
  message: { alignItems: 'center', gap: 8 },
  picture: { width: 80, height: 80 },
  title: { ...tavioTypography.TitleSB18, textAlign: 'center' },
  description: { ...tavioTypography.BodyM14, color: tavioColors.Mono400, textAlign: 'center' },
});
