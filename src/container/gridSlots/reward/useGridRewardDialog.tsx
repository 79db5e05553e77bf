import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { TavioArtistCategory } from '@/constants/enumerations';
import { CardParticles, HorizontalVosselList } from '@/design-system/cards';
import { RichText } from '@/design-system/components/richText';
import { usePageDialog } from '@/design-system/overlays/dialog';
import type { Vossel } from '@/domain/cards';
import { useArtistCategory } from '@/stores';

interface GridReward {
  reward: Vossel;
  onConfirm: () => void;
}

const CARD_WIDTH = 231;

/** Hands over the special card of a complete grid. Only the dialog's button leads on. */
export function useGridRewardDialog() {
  const { t } = useTranslation();
  const isCategoryA = useArtistCategory() === TavioArtistCategory.A;
  const { showDialog, onClose } = usePageDialog();

  const openGridRewardDialog = ({ reward, onConfirm }: GridReward) =>
    showDialog({
      title: t('SPECIALVOSSEL_MODAL_TITLE'),
      description: (
        <RichText
          i18nKey={isCategoryA ? 'SPECIALVOSSEL_MODAL_DESC' : 'SPECIALVOSSEL_MODAL_DESC_B'}
          values={{ n: reward.vunoAmount ?? 0 }}
        />
      ),
      children: <RewardCard reward={reward} />,
      buttonVariant: 'single',
      buttonText: t('SPECIALVOSSEL_BTN'),
      onPress: () => {
        onConfirm();
        onClose();
      },
    });

  return { openGridRewardDialog };
}

const RewardCard = ({ reward }: { reward: Vossel }) => (
  <View style={styles.row}>
    <HorizontalVosselList size={CARD_WIDTH} list={[reward]} containerStyle={styles.list} />
    <CardParticles />
  </View>
);

const styles = StyleSheet.create({
  row: { marginHorizontal: -16 },
  list: { height: 389, marginTop: 0, paddingTop: 16, paddingBottom: 16 },
});
