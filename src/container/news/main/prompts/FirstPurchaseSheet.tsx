/*
 * Lays out the first purchase offer: a two-part title, a description, a picture and one button. It
 * holds no state and logs nothing; openFirstPurchaseSheet supplies the picture's address and what
 * happens on acceptance.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { Picture } from '@/design-system/components/images';
import { TavioCTA } from '@/design-system/components/legacy/buttonsAndRows';
import { tavioColors, tavioTypography } from '@/design-system/tokens';

interface FirstPurchaseSheetProps {
  imageUrl: string;
  onAccept: () => void;
}

/** A better price for whoever has bought nothing yet. */
export function FirstPurchaseSheet({ imageUrl, onAccept }: FirstPurchaseSheetProps) {
  const { t } = useTranslation();
  // The title's two translations are nested in one Text, so they wrap as one sentence while only
  // the first is coloured. No space is put between them here; it has to come from the
  // translations.
  return (
    <View style={styles.sheet}>
      <Text role="heading" style={styles.title}>
        <Text style={styles.accent}>{t('FIRST_PURCHASE_BOTTOM_SHEET_TITLE_1')}</Text>
        {t('FIRST_PURCHASE_BOTTOM_SHEET_TITLE_2')}
      </Text>
      <Text style={styles.description}>{t('FIRST_PURCHASE_BOTTOM_SHEET_DESC')}</Text>
      <Picture
        source={imageUrl}
        alt=""
        contentFit="contain"
        transition={150}
        style={styles.image}
      />
      <TavioCTA
        buttonText={t('FIRST_PURCHASE_BOTTOM_SHEET_CTA')}
        onPress={onAccept}
        containerStyle={styles.buttonRow}
        buttonStyle={styles.button}
      />
    </View>
  );
}

/**
 * The dark text colours suit the light mode in which openFirstPurchaseSheet shows the sheet. At a
 * width of 358 the picture box is about 241 high.
 */
const styles = StyleSheet.create({
  sheet: { alignItems: 'center', paddingHorizontal: 16, paddingTop: 8, paddingBottom: 16 },
  title: { ...tavioTypography.TitleSB20, color: tavioColors.Mono800, textAlign: 'center' },
  accent: { color: tavioColors.Violet500 },
  description: {
    ...tavioTypography.BodyR14,
    marginTop: 8,
    color: tavioColors.Mono500,
    textAlign: 'center',
  },
  image: { width: '100%', aspectRatio: 125 / 84, marginVertical: 20, borderRadius: 12 },
  buttonRow: { width: '100%' },
  button: { width: '100%' },
});
