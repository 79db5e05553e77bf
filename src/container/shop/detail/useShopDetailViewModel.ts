/*
 * Runs a purchase from the press to the handover of the cards, and keeps the page's state around
 * it. A press checks the mission and the sale, gets a purchase id and then has the purchase made.
 * Outside a mission the film plays while opened is set, and its end brings the dialog with the
 * cards; for a mission the fan is led back to the challenge instead. Going back is blocked during
 * the purchase, the film and the lookup of a grid.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useOpenHomeAnew } from '@/container/missionCompletion';
import { useFirstPurchasePromotionBanner } from '@/container/promotion';
import { ANALYTICS_EVENT_KEY } from '@/core/analytics';
import { isRefusedForGood } from '@/data';
import { forgetUncountedPack, isMissionOver, isPackUncounted } from '@/data/attendance';
import { tellOfGoods } from '@/data/purchases';
import { useGetServerTime, useInAppPurchase, usePostPrePurchase } from '@/data/shop';
import { useNoBackWhile } from '@/design-system/hooks/useNoBackWhile';
import { useUntilHere } from '@/design-system/hooks/useUntilHere';
import type { MainScreenProps } from '@/navigation/main/mainRoutes';
import { ToastStatus, useToastStore } from '@/stores';
import { useOneAtATime } from '@/utils/useOneAtATime';
import { isOnSale } from '../isOnSale';
import { productLog, type Bought } from './productLog';
import { useReceivedCards } from './useReceivedCards';
import { useTellOfRefund } from './useTellOfRefund';

export function useShopDetailViewModel({ navigation, route }: MainScreenProps<'ShopDetail'>) {
  const { t } = useTranslation();
  const { product, onRefresh, challengeId, stageName } = route.params;
  // The first option is chosen from the start. A product without options leaves this undefined,
  // and a press then does nothing.
  const [selectedSku, setSelectedSku] = useState(product.skus[0]);
  const [isSalesEnd, setIsSalesEnd] = useState(false);
  /** Its film is playing. */
  const [opened, setOpened] = useState<Bought>();
  const { fetchServerTime } = useGetServerTime();
  const { postPrePurchase } = usePostPrePurchase();
  const { handlePurchase } = useInAppPurchase({ onLongRefund: useTellOfRefund() });
  const openHomeAnew = useOpenHomeAnew();
  const untilHere = useUntilHere();
  const log = productLog(product, Boolean(challengeId));
  const { isPromotionBannerVisible, isEmptySubscriptionHistory, isSubscribed } =
    useFirstPurchasePromotionBanner();
  const isOffered = product.isFirstPurchase && isEmptySubscriptionHistory && !isSubscribed;
  const { showReceivedCards, isOpeningGrid } = useReceivedCards({
    navigation,
    route,
    log,
    isOffered,
  });

  const logView = useEffectEvent(() =>
    log.event(ANALYTICS_EVENT_KEY.VIEW_SHOP_DETAIL, { isfirstpurchase: product.isFirstPurchase }),
  );
  useEffect(() => logView(), []);

  /** A link may close the page before the fan has seen their cards. */
  const tellOf = (bought: Bought) => {
    // Stands in for the dialog, which would otherwise have logged the purchase when it showed the
    // cards.
    log.purchase(bought);
    tellOfGoods(bought.cards);
  };
  // The listener is there just while opened is set. The end of the film clears it before the
  // dialog comes, so leaving the page from the dialog does not log the purchase a second time.
  const onCutShort = useEffectEvent(tellOf);
  useEffect(
    () => opened && navigation.addListener('beforeRemove', () => onCutShort(opened)),
    [opened, navigation],
  );

  // A stage name counts just together with a challenge id; without one the purchase is an ordinary
  // one.
  const mission = challengeId ? stageName : undefined;
  const backToMissions = () => openHomeAnew('Start', { rewardAnimationStageName: mission });

  /** The fan may have followed a link meanwhile. The cards are theirs; the moment waits for them. */
  const handOver = async (bought: Bought) => {
    await untilHere(() => tellOf(bought));
    if (!mission) return setOpened(bought);
    // No film and no dialog follow for a mission, so the purchase has to be logged here.
    log.purchase(bought);
    backToMissions();
  };

  const [isBuying, onPurchasePress] = useOneAtATime(async () => {
    if (!selectedSku) return;
    log.option(ANALYTICS_EVENT_KEY.CLICK_SHOP_PURCHASE, selectedSku);
    let purchaseId: string | undefined;
    try {
      // Comes before the purchase id is asked for, so a fan whose mission is over is led back
      // without buying a pack for it.
      if (mission && (await isMissionOver(product.artist, mission))) return backToMissions();
      if (isOnSale(product, await fetchServerTime())) {
        purchaseId = await postPrePurchase(selectedSku.preInfo.productSkuHid);
      }
    } catch (failure) {
      // A refusal for good falls through with no purchase id and ends in the modal for a closed
      // sale. Any other failure gives a toast, and the fan can press again.
      if (!isRefusedForGood(failure)) {
        const message = t('NETWORK_CONNECTION_ERROR_TOAST_TEXT');
        return useToastStore.getState().showToast({ type: ToastStatus.INFO, message });
      }
    }
    // Asked before the purchase is made, so the answer tells of earlier packs alone. Afterwards it
    // could not be told whether this pack or an earlier one is meant.
    const isEarlierAwaited = await isPackUncounted(product.artist);
    // Whoever has followed a link meanwhile is not asked for money on another page.
    if (!navigation.isFocused()) return;
    if (!purchaseId) return setIsSalesEnd(true);
    const purchase = await handlePurchase(selectedSku, purchaseId);
    if (!purchase) return;
    // This pack counts for no mission. One that was bought for it just before still may.
    if (!mission && !isEarlierAwaited) forgetUncountedPack(product.artist);
    // Not awaited, because the handover may wait until the fan is back on this page, and isBuying
    // would keep the loading layer up until then.
    void handOver({ ...purchase, option: selectedSku });
  });
  useNoBackWhile(isBuying || Boolean(opened) || isOpeningGrid);

  return {
    selectedSku,
    setSelectedSku,
    onPurchasePress: () => void onPurchasePress(),
    isBusy: isBuying || isOpeningGrid,
    isFilmShown: Boolean(opened),
    onFilmEnd: async () => {
      await untilHere();
      // Takes away the film and the listener for a closing page. The next line still has the
      // purchase, since opened there is the value of the render that made this function.
      setOpened(undefined);
      if (opened) showReceivedCards(opened);
    },
    isPromoted: product.isFirstPurchase && isPromotionBannerVisible,
    isSalesEnd,
    onSalesEndPress: () => {
      setIsSalesEnd(false);
      onRefresh();
      navigation.goBack();
    },
    log,
  };
}
