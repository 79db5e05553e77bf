import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import {
  DarkImageTitleContainer,
  DarkTimeStampFullWidth,
  SolvaneMainInfoContainer,
} from '@/design-system/components';
import type { SolvaneInfo } from '@/domain/votes';

/** A description longer than this takes up room below its block. */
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
        outerContainerStyle={styles.info}
      />
      <DarkTimeStampFullWidth
        isActive={solvaneInfo.isActive}
        timeStampInfoText={timeStampInfoText}
        disabled={timeStampInfoText === t('SOLVANE_END')}
        containerStyle={{ marginTop: subText.length > LONG_TEXT ? 48 : 32 }}
      />
    </>
  );
}

const styles = StyleSheet.create({ info: { marginTop: 13 } });
