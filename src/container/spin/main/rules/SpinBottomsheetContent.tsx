import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { DotItems } from '@/design-system/components/lists';
import { tavioColors, tavioTypography } from '@/design-system/tokens';
import type { SpinRate } from '@/domain/spin';
import type { ValueOf } from '@/utils/constantRecord';

export const SpinBottomsheetContentType = { SPIN_TICKET: 0, SPIN_RATE: 1 } as const;
export type SpinBottomsheetContentType = ValueOf<typeof SpinBottomsheetContentType>;

/** "Aurora01 : First 58.5% / Premier 2.75%" */
export const parseSpinRateListToStringList = (spinRate: SpinRate[]): string[] =>
  spinRate.map(({ title, rates }) => {
    const chances = rates.map(({ type, rate }) => `${type} ${Number(rate)}%`);
    return `${title} : ${chances.join(' / ')}`;
  });

interface SpinBottomsheetContentProps {
  type: SpinBottomsheetContentType;
  spinRate: string[];
}

/** What tickets are, or how likely each class is. */
export function SpinBottomsheetContent({ type, spinRate }: SpinBottomsheetContentProps) {
  const { t } = useTranslation();
  if (type === SpinBottomsheetContentType.SPIN_TICKET) {
    return (
      <DotItems
        items={[
          t('SPIN_TICKET_BOTTOMSHEET_DESC_1'),
          t('SPIN_TICKET_BOTTOMSHEET_DESC_2'),
          t('SPIN_TICKET_BOTTOMSHEET_DESC_3'),
          t('SPIN_TICKET_BOTTOMSHEET_DESC_4'),
          t('SPIN_TICKET_BOTTOMSHEET_DESC_5'),
        ]}
      />
    );
  }
  return (
    <View style={styles.rates}>
      <DotItems items={spinRate} />
      <View>
        <Text style={styles.note}>{t('SPIN_RATE_DESC_1')}</Text>
        <Text style={styles.note}>{t('SPIN_RATE_DESC_2')}</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  rates: { gap: 20 },
  note: { ...tavioTypography.CaptionR12, color: tavioColors.Mono500 },
});
