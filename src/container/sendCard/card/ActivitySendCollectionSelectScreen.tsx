/*
 * Lets the fan choose one card and sends it to the address in the route's params. A collection
 * with a single copy is chosen on the spot, while another one opens a screen of copies that
 * answers through setChosen. The choice then goes to useSending, whose state SendingOverlays draws
 * over the page. The callback for useEndWithArtist drops the choice and the sending together, so
 * neither outlives the other.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { CollectionSelectPage, SENDABLE, useEndWithArtist } from '@/container/collection';
import { SolidButton } from '@/design-system/components/buttons';
import { tavioColors } from '@/design-system/tokens';
import { VosselSummariesSelectMode, type VosselCollection } from '@/domain/cards';
import type { MainScreenProps } from '@/navigation/main/mainRoutes';
import { SendingOverlays } from '../sending/SendingOverlays';
import { useSending } from '../sending/useSending';

/** The card that the fan sends to somebody whose profile they came from. */
export default function ActivitySendCollectionSelectScreen({
  navigation,
  route,
}: MainScreenProps<'ActivitySendCollectionSelectScreen'>) {
  const { toAddress, nickname } = route.params;
  const { t } = useTranslation();
  // A collection together with the one copy to send. While it is undefined, the button is disabled
  // and send does nothing.
  const [chosen, setChosen] = useState<VosselCollection & { vosselId: number }>();
  const sending = useSending({ properties: { type: 'user' } });
  useEndWithArtist(() => {
    setChosen(undefined);
    sending.cancel();
  });

  const choose = (collection: VosselCollection) => {
    const { collectionId, vosselCount, vossels } = collection;
    const [copy] = vossels;
    // Tested first, so pressing the chosen collection again clears it even when it has several
    // copies, and doesn't reopen their screen.
    if (collectionId === chosen?.collectionId) {
      setChosen(undefined);
    } else if (vosselCount === 1 && copy) {
      // The only copy needs no second screen. The count alone isn't enough, because the id comes
      // from the first entry of vossels, which could be absent.
      setChosen({ ...collection, vosselId: copy.vosselId });
    } else {
      // With three copies, say, the fan has to pick one. That screen calls setChosen with the same
      // shape as above, a collection plus a vosselId.
      navigation.navigate('ActivitySendVosselsInCollectionSelectScreen', {
        collectionId,
        onPressItem: setChosen,
      });
    }
  };

  const send = () => {
    if (!chosen) return;
    sending.begin({
      vossel: { ...chosen, tokenId: chosen.vosselId },
      recipient: { address: toAddress, nickname },
    });
  };

  return (
    <>
      <CollectionSelectPage
        title={t('SPIN_SELECT_VOSSEL_TITLE')}
        params={SENDABLE}
        mode={VosselSummariesSelectMode.ACTIVITY_SEND}
        selectedVossel={chosen}
        onPressVossel={choose}
        footer={
          <View style={styles.footer}>
            <SolidButton text={t('VOSSEL_FRONT_CTA')} disabled={!chosen} onPress={send} />
          </View>
        }
      />
      <SendingOverlays {...sending} />
    </>
  );
}

const styles = StyleSheet.create({
  footer: {
    flexDirection: 'row',
    paddingHorizontal: 16,
    paddingVertical: 12,
    borderTopWidth: 1,
    borderTopColor: tavioColors.Mono800,
  },
});
