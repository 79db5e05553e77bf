/*
 * Heads the result page with the title of the vote, a button to its details, and a line with its
 * label and date. It holds no state: the texts come in ready to show, and the press is passed up
 * to the caller.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { DarkLabel } from '@/design-system/components';
import { TextButton } from '@/design-system/components/buttons';
import { colors, typography } from '@/design-system/tokens';
import type { SolvaneInfo } from '@/domain/votes';

/**
 * Asks for just the three fields it draws, so other changes to SolvaneInfo do not touch it.
 */
interface SolvaneResultTotalSummaryProps {
  solvaneInfo: Pick<SolvaneInfo, 'title' | 'labelType' | 'solvaneDate'>;
  onPressDetail: () => void;
}

/** Which vote it was, and when. */
export function SolvaneResultTotalSummary({
  solvaneInfo: { title, labelType, solvaneDate },
  onPressDetail,
}: SolvaneResultTotalSummaryProps) {
  const { t } = useTranslation();
  return (
    <View style={styles.block}>
      <View style={styles.titleRow}>
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
        <TextButton
          text={t('SOLVANE_RESULT_VIEW_DETAIL')}
          size="M14"
          color="Secondary"
          onPress={onPressDetail}
          containerStyle={styles.button}
        />
      </View>
      <View style={styles.period}>
        <DarkLabel type={labelType} />
        <Text style={styles.date}>·</Text>
        <Text style={styles.date}>{solvaneDate}</Text>
      </View>
    </View>
  );
}

/**
 * The title may shrink and the button may not, so a long title wraps within its 248 and leaves the
 * button whole.
 */
const styles = StyleSheet.create({
  block: { gap: 12, paddingHorizontal: 20 },
  titleRow: { flexDirection: 'row', justifyContent: 'space-between', gap: 8 },
  title: { ...typography.title_2, flexShrink: 1, maxWidth: 248, color: colors.tavioWhite },
  // In line with the title's first line, and its text with the page's edge.
  button: { flexShrink: 0, alignSelf: 'flex-start', marginRight: -6 },
  period: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  date: { ...typography.subtitle_3, color: colors.mono400 },
});
