/*
 * Shows a pill with the artist's mark and a sentence on the vuno amount and the day of the month.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { ordinalText } from '@/core/i18n';
import { ArtistMark } from '@/design-system/components/appBar';
import { tavioColors, tavioTypography } from '@/design-system/tokens';

/**
 * Detail leaves the pill out unless the day is above 0, so there is no handling of a missing day
 * here.
 */
interface DetailPremiumVunoInfoProps {
  /** A day of the month. */
  date: number;
  vunoAmount: number;
  /**
   * Detail passes the artist's name as this id.
   */
  artistId: string;
}

/** What a premium card brings its owner each month. */
export function DetailPremiumVunoInfo({ date, vunoAmount, artistId }: DetailPremiumVunoInfoProps) {
  const { t } = useTranslation();
  // Both halves of the sentence get the ordinal day, so a translation may place it before or after
  // the amount.
  const day = { date: ordinalText(date) };
  return (
    <View style={styles.pill}>
      <ArtistMark kind="vuno-mark" artistId={artistId} size={14} />
      <Text style={styles.text}>
        {t('SPECIAL_DES1', day)} <Text style={styles.amount}>{vunoAmount}</Text>{' '}
        {t('SPECIAL_DES3', day)}
      </Text>
    </View>
  );
}

/**
 * flexShrink lets a long translation wrap beside the mark instead of pushing past the pill.
 */
const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    gap: 4,
    paddingHorizontal: 12,
    paddingVertical: 4,
    borderRadius: 14,
    backgroundColor: tavioColors.Dim50Mono650,
  },
  text: { ...tavioTypography.CaptionM12, flexShrink: 1, color: tavioColors.Mono200 },
  amount: { color: tavioColors.Violet300 },
});
