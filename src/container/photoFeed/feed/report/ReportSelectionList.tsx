/*
 * Offers the causes of a report as one button each, below a heading. A press hands over the whole
 * cause and not just its id, because the caller needs its logId for events and its reason to
 * decide on the next step.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { BottomSheetSelectButton } from '../../BottomSheetSelectButton';
import { labelKeyOf, reportCauses, type ReportCause } from './reportCauses';
import { ReportHeading } from './ReportHeading';

export function ReportSelectionList({ onPress }: { onPress: (cause: ReportCause) => void }) {
  const { t } = useTranslation();
  return (
    <View>
      <ReportHeading title={t('MIMORA_REPORT_TITLE')} description={t('MIMORA_REPORT_DESC')} />
      <View style={styles.causes}>
        {reportCauses.map((cause) => (
          <BottomSheetSelectButton
            key={cause.id}
            title={t(labelKeyOf(cause))}
            onPress={() => onPress(cause)}
          />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ causes: { gap: 8 } });
