/*
 * Shows three point balances that arrive as plain numbers: the total in large type, then one row
 * for the reward part and one for what expires soon. Nothing is fetched or added up here, so the
 * figures agree only as far as the caller's do. Each goes through formatPoint, and a press on the
 * info icon is handed back to the caller, which decides what opens.
 */
import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useDebouncedPress } from '@/design-system/hooks/useDebouncedPress';
import { InfoIcon } from '@/design-system/icons';
import { tavioColors, tavioTypography } from '@/design-system/tokens';
import { formatPoint } from './pointTransactions';

interface PointSummaryProps {
  totalPointAmount: number;
  /**
   * Stands beside the fixed label "Reward Point" and is neither added to the total nor taken from
   * it here.
   */
  freePointAmount: number;
  upcomingExpiryPointAmount: number;
  onInfoIconPress: () => void;
}

/** What the fan has, and how much of it they should spend soon. */
export function PointSummary({
  totalPointAmount,
  freePointAmount,
  upcomingExpiryPointAmount,
  onInfoIconPress,
}: PointSummaryProps) {
  const { t } = useTranslation();
  // The second of two quick taps would meet the ground of the sheet, and close it.
  const openInfo = useDebouncedPress(onInfoIconPress);
  // The total stays on one line and shrinks its type to fit, so a long amount doesn't wrap. The
  // icon is 16 wide in a box of 24 by 24, and a hitSlop of 10 on each side asks for a touch area
  // of 44 by 44.
  return (
    <View style={styles.summary}>
      <Text role="heading" style={styles.title}>
        {t('POINT_DETAIL_SUMMARY_TITLE')}
      </Text>
      <Text numberOfLines={1} adjustsFontSizeToFit style={styles.total}>
        {formatPoint(totalPointAmount)}
      </Text>
      <View style={styles.row}>
        <Text style={styles.label}>Reward Point</Text>
        <Pressable
          role="button"
          aria-label={t('ABOUT', { subject: 'Reward Point' })}
          hitSlop={10}
          onPress={() => openInfo()}
          style={({ pressed }) => [styles.info, pressed && styles.pressed]}
        >
          <InfoIcon width={16} color={tavioColors.Mono500} />
        </Pressable>
        <Text style={styles.amount}>{formatPoint(freePointAmount)}</Text>
      </View>
      <View style={styles.row}>
        <Text style={styles.label}>{t('POINT_DETAIL_SUMMARY_UPCOMING_EXPIRY_POINT')}</Text>
        <Text style={styles.amount}>{formatPoint(upcomingExpiryPointAmount)}</Text>
      </View>
    </View>
  );
}

/**
 * The label may shrink and the amount grows, so the amount takes the rest of its row and ends at
 * the right edge. The minimum of 28 applies to both rows, though only one holds the 24 high icon
 * box.
 */
const styles = StyleSheet.create({
  summary: { paddingHorizontal: 16, paddingTop: 16, paddingBottom: 24 },
  title: { ...tavioTypography.BodyM14, color: tavioColors.Mono400 },
  total: {
    ...tavioTypography.LargetitleSB30,
    marginTop: 2,
    marginBottom: 16,
    color: tavioColors.Violet300,
  },
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 28 },
  label: { ...tavioTypography.BodyR14, flexShrink: 1, color: tavioColors.Mono400 },
  info: { width: 24, height: 24, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.6 },
  amount: {
    ...tavioTypography.BodyM14,
    flexGrow: 1,
    paddingLeft: 12,
    color: tavioColors.Mono200,
    textAlign: 'right',
  },
});
