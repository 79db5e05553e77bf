/*
 * Tells the fan to charge points before making a moment, and offers to do so now or to cancel. The
 * callbacks are passed straight on, so what a purchase or a cancellation leads to, closing the
 * dialog included, is up to the caller.
 */
import { Image } from 'expo-image';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { assets } from '@/design-system/assets';
import { SolidButton } from '@/design-system/components/buttons';
import { RichText } from '@/design-system/components/richText';
import { Dialog } from '@/design-system/overlays/dialog';

interface LiveVosselPointPurchaseDialogProps {
  onView: () => void;
  onPurchaseButtonPress: () => void;
  onCancelButtonPress: () => void;
}

export function LiveVosselPointPurchaseDialog({
  onView,
  onPurchaseButtonPress,
  onCancelButtonPress,
}: LiveVosselPointPurchaseDialogProps) {
  const { t } = useTranslation();
  // The dialog's own buttons are switched off, because the two stacked below the coin take their
  // place.
  return (
    <Dialog
      title={<RichText i18nKey="CHARGE_POINT" />}
      description={t('MOMENT_CHARGE_POINT_DESCRIPTION')}
      buttonVariant="none"
      onView={onView}
    >
      <Image source={assets.IMAGE_POINT_COIN} accessibilityLabel="" style={styles.coin} />
      <View style={styles.buttons}>
        <SolidButton text={t('CHARGE_NOW')} onPress={onPurchaseButtonPress} />
        <SolidButton text={t('CANCEL')} color="Secondary" onPress={onCancelButtonPress} />
      </View>
    </Dialog>
  );
}

const styles = StyleSheet.create({
  coin: { width: 120, height: 120, alignSelf: 'center', marginVertical: 28 },
  buttons: { paddingTop: 16, gap: 16 },
});
