import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import {
  DarkImageTitleContainer,
  DarkTimeStampFullWidth,
  SolvaneMainInfoContainer,
} from '@/design-system/components';
import type { SolvaneInfo } from '@/domain/votes';

const INFO_HEIGHT = 76;
/** A description longer than this gets more room above the time. */
const LONG_TEXT = 72;

interface SolvaneMainInfoProps {
  solvaneInfo: SolvaneInfo;
  pollsLength: number;
}

/** What the vote is about, and how long it is open. */
export function SolvaneMainInfo({ solvaneInfo, pollsLength }: SolvaneMainInfoProps) {
  const { t } = useTranslation();
  const { subText, timeStampInfoText } = solvaneInfo;
  return (
    <>
      <DarkImageTitleContainer imageUrl={solvaneInfo.imgUrl} titleText={solvaneInfo.title} />
      <SolvaneMainInfoContainer
        subText={subText}
        labelType={solvaneInfo.labelType}
        pollsLength={pollsLength}
        ongoingPollIdx={solvaneInfo.ongoingPollIdx}
        outerContainerStyle={[
          styles.info,
          { minHeight: INFO_HEIGHT + (subText.length > LONG_TEXT ? 48 : 32) },
        ]}
      />
      <DarkTimeStampFullWidth
        isActive={solvaneInfo.isActive}
        timeStampInfoText={timeStampInfoText}
        disabled={timeStampInfoText === t('SOLVANE_END')}
      />
    </>
  );
}

const styles = StyleSheet.create({
  // As high as a very long description, which would else run into the time.
  info: { height: 'auto', marginTop: 13, paddingBottom: 16 },
});
