/*
 * Shows a picture and a line of text in place of a list without cards, held in position by two
 * flexible spacers.
 */
import { useTranslation } from 'react-i18next';
import { Image, StyleSheet, Text, View } from 'react-native';
import { assets } from '@/design-system/assets';
import { tavioColors, tavioTypography } from '@/design-system/tokens';

interface VosselListEmptyPlaceholderProps {
  /**
   * The translated default stands in when this is left out.
   */
  text?: string;
}

/** Stands a little above the middle of the height that it is given. */
export function VosselListEmptyPlaceholder({ text }: VosselListEmptyPlaceholderProps) {
  const { t } = useTranslation();
  // The spacers share the free height 3 to 4: of 700 points, 300 go above and 400 below.
  return (
    <View style={styles.column}>
      <View style={{ flex: 3 }} />
      <Image
        source={assets.IMAGE_EMPTY_VOSSEL}
        alt=""
        resizeMode="contain"
        style={styles.picture}
      />
      <Text style={styles.text}>{text ?? t('COLLECT_EMPTY_TITLE')}</Text>
      <View style={{ flex: 4 }} />
    </View>
  );
}

const styles = StyleSheet.create({
  column: { flex: 1, alignItems: 'center' },
  picture: { width: 80, height: 80, marginBottom: 32 },
  text: { ...tavioTypography.BodyR14, color: tavioColors.Mono400 },
});
