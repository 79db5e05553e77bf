/*
 * Lays out a title, a rich text and a picture for one feature, all taken from the introduction it
 * is given; the texts arrive as translation keys and are resolved here.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { Picture } from '@/design-system/components/images';
import { RichText } from '@/design-system/components/richText';
import { colors, typography } from '@/design-system/tokens';
import type { Introduction } from './introductions';

/** Introduces one feature of the app. */
export function AttendanceOnboardingLayout({ titleKey, descriptionKey, imageUrl }: Introduction) {
  const { t } = useTranslation();
  return (
    <View style={styles.block}>
      <Text role="heading" style={styles.title}>
        {t(titleKey)}
      </Text>
      <RichText i18nKey={descriptionKey} style={styles.description} />
      <Picture source={imageUrl} contentFit="contain" alt="" style={styles.picture} />
    </View>
  );
}

/**
 * The picture is a square of 327 at most. On a screen 320 wide the side margins leave 288, so
 * maxWidth makes it 288 by 288.
 */
const styles = StyleSheet.create({
  block: { marginBottom: 24, marginHorizontal: 16 },
  title: { ...typography.title_1, textAlign: 'center', color: colors.tavioWhite },
  description: {
    ...typography.subtitle_2,
    marginTop: 12,
    marginBottom: 32,
    textAlign: 'center',
    color: colors.tavioWhite,
  },
  picture: { alignSelf: 'center', width: 327, maxWidth: '100%', aspectRatio: 1 },
});
