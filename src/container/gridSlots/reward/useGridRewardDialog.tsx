/*
 * Opens a page dialog that presents a reward card and its amount. The hook returns just the
 * function that opens it; card and callback are passed with each call, so the caller keeps no
 * state for the dialog.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { TavioArtistCategory } from '@/constants/enumerations';
import { CardParticles, HorizontalVosselList } from '@/design-system/cards';
import { RichText } from '@/design-system/components/richText';
import { useScreenDimensions } from '@/design-system/hooks/useScreenDimensions';
import { usePageDialog } from '@/design-system/overlays/dialog';
import { widthRatioForVossel } from '@/design-system/tokens';
import type { Vossel } from '@/domain/cards';
import { useArtistCategory } from '@/stores';

interface GridReward {
  reward: Vossel;
  onConfirm: () => void;
}

const CARD_WIDTH = 231;
/** What title, texts and button need on a low phone. */
const REST = 300;

/** Hands over the special card of a complete grid. Only the dialog's button leads on. */
export function useGridRewardDialog() {
  const { t } = useTranslation();
  // Chooses only between two descriptions; title and button text are the same for each category.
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
        // The caller's step runs while the dialog is still open. Closing follows here, so
        // onConfirm needn't do it.
        onConfirm();
        onClose();
      },
    });

  return { openGridRewardDialog };
}

function RewardCard({ reward }: { reward: Vossel }) {
  const { height } = useScreenDimensions();
  // The height left beside REST, turned into a width, limits the card on low windows. For cards of
  // 11 to 17, a height of 600 leaves 300 and a width of about 194; a height of 800 would allow
  // 323, so CARD_WIDTH applies.
  const size = Math.min(CARD_WIDTH, (height - REST) * widthRatioForVossel);
  return (
    <View style={styles.row}>
      <HorizontalVosselList size={size} list={[reward]} containerStyle={styles.list} />
      <CardParticles />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { marginHorizontal: -16 },
  list: { marginTop: 0, paddingTop: 16, paddingBottom: 16 },
});
