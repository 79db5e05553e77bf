/*
 * Gives a card's detail the state and the press handler for its pair button. The partner is looked
 * up by the card's `lenticularPairTokenId`, and whether that lookup has a card decides if a press
 * parts the pair or opens the screen where a second card is chosen. Parting goes through
 * `useOneAtATime`, whose pending flag is returned beside the handler, and the card is fetched
 * again whether the deletion succeeds or fails.
 */
import { useNavigation, type NavigationProp } from '@react-navigation/native';
import { useDeferredValue } from 'react';
import { useTranslation } from 'react-i18next';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { useGetVosselOwnedByMeByTokenId } from '@/data/cards';
import { pairProperties, type VosselEntity } from '@/domain/cards';
import type { MainStackParamList } from '@/navigation/main/params';
import { ToastStatus, useToastStore, VosselVisualEffectStore } from '@/stores';
import { useOneAtATime } from '@/utils/useOneAtATime';
import { useDeleteLenticular } from './lenticularMutations';

interface VosselLenticularOptions {
  vossel: VosselEntity | null;
  refetchVossel: () => Promise<unknown>;
}

/** The lenticular button of a card's detail: it starts a pair, or parts the one that is there. */
export function useVosselLenticular({ vossel, refetchVossel }: VosselLenticularOptions) {
  const { t } = useTranslation();
  const navigation = useNavigation<NavigationProp<MainStackParamList>>();
  const showToast = useToastStore((state) => state.showToast);
  const { deleteLenticular } = useDeleteLenticular();
  // Deferred, or the page would give way to its loading view whenever a pair comes or goes.
  const partnerTokenId = useDeferredValue(vossel?.lenticularPairTokenId);
  const { vosselData: vosselToOverlay } = useGetVosselOwnedByMeByTokenId(partnerTokenId);

  const log = (status: 'on' | 'off') =>
    logEvent(ANALYTICS_EVENT_KEY.CLICK_LENTICULAR, { status, from: 'vossel_detail' });

  const deleteLenticularPair = async (base: VosselEntity, overlay: VosselEntity) => {
    try {
      await deleteLenticular(base.tokenId);
    } catch {
      // It may have parted all the same, now or from another device.
      void refetchVossel();
      return showToast({ type: ToastStatus.INFO, message: t('LENTICULAR_DELETE_ERROR') });
    }
    const properties = { status: 'off', ...pairProperties(base, overlay) };
    logEvent(ANALYTICS_EVENT_KEY.APPLY_LENTICULAR, properties);
    // Awaited, so the success toast comes only once the refetch has settled.
    await refetchVossel();
    showToast({ type: ToastStatus.SUCCESS, message: t('LENTICULAR_DELETE_SUCCESS') });
  };

  const [isPendingDeleteLenticular, part] = useOneAtATime(deleteLenticularPair);

  return {
    vosselToOverlay,
    isPendingDeleteLenticular,
    onPressLenticularIcon: async () => {
      if (!vossel) return;
      // Decided by the partner card and not by the pair's id, since `part` needs both cards for
      // its event. `deleteLenticularPair` catches a failed deletion, so 'off' is logged for the
      // press even then, while `APPLY_LENTICULAR` is logged only on success.
      if (vosselToOverlay) {
        await part(vossel, vosselToOverlay);
        return log('off');
      }
      log('on');
      // `getState()` writes to the store without subscribing this hook to it.
      VosselVisualEffectStore.getState().setOriginalVossel(vossel);
      const baseVossel = { vosselId: vossel.tokenId, collectionId: vossel.collectionId };
      navigation.navigate('DetailLenticularCollectionSelectScreen', { baseVossel });
    },
  };
}
