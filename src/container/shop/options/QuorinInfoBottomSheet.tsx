import { useTranslation } from 'react-i18next';
import { DotItems } from '@/design-system/components/lists';
import { BottomSheet } from '@/design-system/overlays/sheet';

interface QuorinInfoBottomSheetProps {
  isVisible: boolean;
  close: () => void;
}

/** Explains the bonus card that a purchase may bring. */
export function QuorinInfoBottomSheet({ isVisible, close }: QuorinInfoBottomSheetProps) {
  const { t } = useTranslation();
  return (
    <BottomSheet
      isVisible={isVisible}
      close={close}
      title={`${t('SHOP_BONUS_TITLE_1')} ${t('SHOP_BONUS_TITLE_2')}`}
      ctaText={t('CONFIRM')}
      onCTAClick={close}
    >
      <DotItems items={[t('SHOP_BONUS_DESC_1'), t('SHOP_BONUS_DESC_2')]} />
    </BottomSheet>
  );
}
