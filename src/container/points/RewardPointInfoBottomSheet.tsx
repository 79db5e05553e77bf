/*
 * Explains reward points in a bottom sheet with two translated points. It keeps no state: the
 * caller owns isVisible, and the sheet's own closing and the confirm button both call the same
 * close.
 */
import { useTranslation } from 'react-i18next';
import { DotItems } from '@/design-system/components/lists';
import { BottomSheet } from '@/design-system/overlays/sheet';

interface RewardPointInfoBottomSheetProps {
  isVisible: boolean;
  close: () => void;
}

/** What is special about points that were a reward. */
export function RewardPointInfoBottomSheet({ isVisible, close }: RewardPointInfoBottomSheetProps) {
  const { t } = useTranslation();
  return (
    <BottomSheet
      isVisible={isVisible}
      close={close}
      title="Reward Point"
      ctaText={t('CONFIRM')}
      onCTAClick={close}
    >
      <DotItems items={[t('POINT_DETAIL_REWARD_INFO_1'), t('POINT_DETAIL_REWARD_INFO_2')]} />
    </BottomSheet>
  );
}
