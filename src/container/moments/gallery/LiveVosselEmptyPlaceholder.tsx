/*
 * Shows a picture, a heading and a line of text in place of an empty gallery, with no state of its
 * own.
 */
import { Image } from 'expo-image';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { assets } from '@/design-system/assets';
import { tavioColors, tavioTypography } from '@/design-system/tokens';

/** For a fan who hasn't taken a picture of the broadcast. Fills the list. */
export function LiveVosselEmptyPlaceholder() {
  const { t } = useTranslation();
  // The two empty views share the height that is left over as 3 to 4. Of 70 spare points, 30 go
  // above and 40 below, which puts the content a little higher than the middle. The picture has an
  // empty label because the heading already tells what it means.
  return (
    <View style={styles.page}>
      <View style={styles.above} />
      <Image source={assets.IMAGE_MELODEX_EMPTY} accessibilityLabel="" style={styles.picture} />
      <Text role="heading" style={styles.title}>
        {t('MOMENT_GALLERY_EMPTY_TITLE')}
      </Text>
      <Text style={styles.description}>{t('MOMENT_GALLERY_EMPTY_DESCRIPTION')}</Text>
      <View style={styles.below} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', paddingHorizontal: 40 },
  above: { flex: 3 },
  below: { flex: 4 },
  picture: { width: 80, height: 80, marginBottom: 20 },
  title: {
    ...tavioTypography.TitleSB20,
    marginBottom: 12,
    color: tavioColors.Mono0,
    textAlign: 'center',
  },
  description: { ...tavioTypography.BodyM14, color: tavioColors.Mono500, textAlign: 'center' },
});
