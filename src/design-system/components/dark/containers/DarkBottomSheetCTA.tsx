import { memo } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { colors, typography } from '@/design-system/tokens';
import { formatNumbersOnlyWithComma } from '@/utils/numberFormat';
import { DarkCTAButton } from '../buttons/DarkCTAButton';

interface DarkBottomSheetCTAProps {
  onCTAButtonPress: () => void;
  /** "upcoming", "ongoing", "aggregating" or "ended". */
  state: string;
  /** What the fan holds. */
  vunoAmount?: number;
  containerStyle?: StyleProp<ViewStyle>;
}

const WHY_CLOSED: Partial<Record<string, string>> = {
  upcoming: 'SOLVANE_OPEN_SCHEDULE_DESCRIPTION',
  aggregating: 'SOLVANE_AGGREGATING_DESCRIPTION',
  ended: 'SOLVANE_END_DESCRIPTION',
};

/** The panel at the foot of a vote: what the fan can vote with, or why they can't vote now. */
export const DarkBottomSheetCTA = memo(function DarkBottomSheetCTA({
  onCTAButtonPress,
  state,
  vunoAmount,
  containerStyle,
}: DarkBottomSheetCTAProps) {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const isOngoing = state === 'ongoing';
  const whyClosed = WHY_CLOSED[state];

  return (
    <View style={[styles.panel, { paddingBottom: PADDING + bottom }, containerStyle]}>
      {whyClosed && <Text style={styles.text}>{t(whyClosed)}</Text>}
      {isOngoing && <HeldVuno amount={vunoAmount} />}
      <DarkCTAButton
        buttonType="primary"
        buttonText={t('SOLVANE_DO_VOTE')}
        disabled={!isOngoing}
        onPress={onCTAButtonPress}
      />
    </View>
  );
});

/** English ends its first line after the amount, all other languages before it. */
function HeldVuno({ amount = 0 }: { amount?: number }) {
  const { t, i18n } = useTranslation();
  const isEnglish = i18n.resolvedLanguage === 'en';
  return (
    <Text style={styles.text}>
      {t('SOLVANE_ONGOING_DESCRIPTION_1')}
      {isEnglish ? ' ' : ' \n'}
      <Text style={styles.amount}>
        {t('SOLVANE_ONGOING_DESCRIPTION_2', { vuno: formatNumbersOnlyWithComma(amount) })}
      </Text>
      {isEnglish && ' \n'}
      {t('SOLVANE_ONGOING_DESCRIPTION_3')}
    </Text>
  );
}

const PADDING = 24;

const styles = StyleSheet.create({
  panel: {
    gap: 24,
    width: '100%',
    padding: PADDING,
    borderTopLeftRadius: 24,
    borderTopRightRadius: 24,
    backgroundColor: colors.mono800,
    // Blocks of the page that pass below it may have its colour.
    boxShadow: '0 -4px 24px #00000080',
  },
  text: { ...typography.subtitle_1, color: colors.tavioWhite, textAlign: 'center' },
  amount: { ...typography.title_3, color: colors.tavioWhite },
});
