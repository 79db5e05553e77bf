/*
 * Draws the strip under a badge's details: the day it was granted, then one button to save its
 * picture and one to share it. It keeps no state and hands both presses straight to its callbacks,
 * so progress and failures are the caller's to show.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { SolidButton } from '@/design-system/components/buttons';
import { tavioColors, tavioTypography } from '@/design-system/tokens';
import { convertISO8601ToFormattedDate } from '@/utils/time';

interface MyBadgeDetailFooterProps {
  grantedAt: string;
  onSaveClick: () => void;
  onShareClick: () => void;
}

export function MyBadgeDetailFooter({
  grantedAt,
  onSaveClick,
  onShareClick,
}: MyBadgeDetailFooterProps) {
  const { t } = useTranslation();
  // Year, month and day joined by dots; the translated sentence takes the result in as its date
  // parameter.
  const date = convertISO8601ToFormattedDate(grantedAt, 'yyyy.MM.dd');
  return (
    <View style={styles.footer}>
      <Text style={styles.date}>{t('MY_BADGE_DETAIL_GRANTED_AT', { date })}</Text>
      <View style={styles.buttons}>
        <SolidButton text={t('SAVE')} color="Secondary" onPress={onSaveClick} />
        <SolidButton text={t('SHARE')} onPress={onShareClick} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  footer: { gap: 16, padding: 16 },
  date: { ...tavioTypography.BodyM14, color: tavioColors.Mono500, textAlign: 'center' },
  buttons: { flexDirection: 'row', gap: 8 },
});
