/*
 * Closes a result page with the day of completion above two buttons of the same row, one to start
 * again and one to share. It keeps no state: both presses go to the page, and `disabled` blocks
 * both buttons at once.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { SolidButton } from '@/design-system/components/buttons';
import { tavioColors, tavioTypography } from '@/design-system/tokens';
import { formatDate } from '@/utils/time';

interface GridCompleteFooterProps {
  completedAt: Date;
  disabled?: boolean;
  onAgainPress: () => void;
  onSharePress: () => void;
}

/** When the grid was completed, and what can be done now. */
export function GridCompleteFooter({
  completedAt,
  disabled,
  onAgainPress,
  onSharePress,
}: GridCompleteFooterProps) {
  const { t } = useTranslation();
  // The page keeps only its top edge clear of the system's bars, so the footer adds the bottom
  // inset itself. An inset of 34 gives a padding of 46, and none still gives 12.
  const { bottom } = useSafeAreaInsets();
  // The parts go in separately so that each language can put them in its own order.
  const date = t('GRID_COMPLETE_DATE', {
    y: completedAt.getFullYear(),
    m: formatDate(completedAt, 'MM'),
    d: formatDate(completedAt, 'dd'),
  });
  return (
    <View style={[styles.footer, { paddingBottom: bottom + 12 }]}>
      <Text style={styles.date}>{date}</Text>
      <View style={styles.buttons}>
        <SolidButton
          text={t('GRID_VOSSEL_CTA_AGAIN')}
          color="Secondary"
          disabled={disabled}
          onPress={onAgainPress}
        />
        <SolidButton text={t('SHARE')} disabled={disabled} onPress={onSharePress} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  footer: { gap: 20, paddingTop: 12, paddingHorizontal: 16 },
  date: { ...tavioTypography.BodyR16, color: tavioColors.Mono400, textAlign: 'center' },
  buttons: { flexDirection: 'row', gap: 15 },
});
