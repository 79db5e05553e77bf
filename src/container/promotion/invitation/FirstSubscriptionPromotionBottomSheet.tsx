import { useTranslation } from 'react-i18next';
import { DotItems } from '@/design-system/components/lists';
import { BottomSheet } from '@/design-system/overlays/sheet';

interface FirstSubscriptionPromotionBottomSheetProps {
  isVisible: boolean;
  close: () => void;
  /** Called when the sheet has slid out after a press on its button. */
  onPress: () => void;
}

/** What a first purchase brings, and for how long. */
export function FirstSubscriptionPromotionBottomSheet({
  isVisible,
  close,
  onPress,
}: FirstSubscriptionPromotionBottomSheetProps) {
  const { t } = useTranslation();
  return (
    <BottomSheet
      isVisible={isVisible}
      close={close}
      title={t('SHOP_DETAIL_FIRST_SUBSCRIPTION_PROMOTION_BOTTOM_SHEET_TITLE')}
      ctaText={t('CONFIRM')}
      onCTAClick={onPress}
    >
      <DotItems
        items={[
          t('SHOP_DETAIL_FIRST_SUBSCRIPTION_PROMOTION_BOTTOM_SHEET_INFO_1'),
          t('SHOP_DETAIL_FIRST_SUBSCRIPTION_PROMOTION_BOTTOM_SHEET_INFO_2'),
        ]}
      />
    </BottomSheet>
  );
}
