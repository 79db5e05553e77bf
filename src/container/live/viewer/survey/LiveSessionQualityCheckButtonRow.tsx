/*
 * Offers the two answers of the survey side by side and turns a press into a value of
 * `LiveSessionQualityCheckType`. Storing, logging and closing are left to the caller.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { DissatisfiedIcon, SatisfiedIcon } from '@/design-system/icons';
import { tavioColors } from '@/design-system/tokens';
import { LiveSessionQualityCheckButton } from './LiveSessionQualityCheckButton';
import { LiveSessionQualityCheckType } from './qualityCheckTypes';

interface LiveSessionQualityCheckButtonRowProps {
  /**
   * Receives the answer itself, not a press event. The same value ends up in the analytics event,
   * so changing the strings behind the type changes what is logged.
   */
  onPress: (answer: LiveSessionQualityCheckType) => void;
}

export function LiveSessionQualityCheckButtonRow({
  onPress,
}: LiveSessionQualityCheckButtonRowProps) {
  const { t } = useTranslation();
  // Each tile's border is also its pressed colour, which is why the two come as a pair from one
  // colour family: violet for satisfied, red for unsatisfied.
  return (
    <View style={styles.row}>
      <LiveSessionQualityCheckButton
        text={t('LIVE_SESSION_QUALITY_CHECK_SATISFIED')}
        icon={<SatisfiedIcon width={40} height={40} color={tavioColors.Violet300} />}
        backgroundColor={tavioColors.Violet900}
        borderColor={tavioColors.Violet800}
        onPress={() => onPress(LiveSessionQualityCheckType.SATISFIED)}
      />
      <LiveSessionQualityCheckButton
        text={t('LIVE_SESSION_QUALITY_CHECK_UNSATISFIED')}
        icon={<DissatisfiedIcon width={40} height={40} color={tavioColors.Red400} />}
        backgroundColor={tavioColors.Red900}
        borderColor={tavioColors.Red800}
        onPress={() => onPress(LiveSessionQualityCheckType.UNSATISFIED)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12, paddingVertical: 16, paddingHorizontal: 4 },
});
