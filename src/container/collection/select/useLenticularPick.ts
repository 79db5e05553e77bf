import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { LenticularFromType } from '@/container/cardDetail';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { pairProperties, type VosselCollection, type VosselCopy } from '@/domain/cards';
import type { MainScreenProps } from '@/navigation/main/mainRoutes';
import { ToastStatus, useToastStore, VosselVisualEffectStore } from '@/stores';
import { copyAsVossel } from './asVossel';

interface Pick {
  collection: VosselCollection;
  copy: VosselCopy;
}

const isOf =
  ({ collectionId }: VosselCollection) =>
  ({ collection }: Pick) =>
    collection.collectionId === collectionId;

/** The two cards of a new pair, in the order in which the fan chose them. */
export function useLenticularPick({
  navigation,
}: MainScreenProps<'MultipleLenticularCollectionSelectScreen'>) {
  const { t } = useTranslation();
  const showToast = useToastStore((state) => state.showToast);
  const [picks, setPicks] = useState<readonly Pick[]>([]);
  useEffect(() => logEvent(ANALYTICS_EVENT_KEY.VIEW_LENTICULAR_VOSSEL_SELECT), []);

  const add = (collection: VosselCollection, copy: VosselCopy) =>
    setPicks((latest) =>
      // A copy that is pressed twice comes twice.
      latest.length === 2 || latest.some(isOf(collection))
        ? latest
        : [...latest, { collection, copy }],
    );

  const onPressVossel = (collection: VosselCollection) => {
    const { collectionId, vosselCount, vossels } = collection;
    if (picks.some(isOf(collection))) {
      setPicks((latest) => latest.filter((pick) => !isOf(collection)(pick)));
    } else if (picks.length === 2) {
      showToast({ type: ToastStatus.INFO, message: t('SELECT_VOSSEL_LIMIT_ERROR') });
    } else if (vosselCount === 1) {
      add(collection, vossels[0]!);
    } else {
      navigation.navigate('MultipleLenticularVosselsInCollectionSelectScreen', {
        collectionId,
        onUpdateSelectedVossel: (copy) => add(collection, copy),
      });
    }
  };

  const onApply = () => {
    const [base, overlay] = picks.map(({ collection, copy }) => copyAsVossel(collection, copy));
    if (!base || !overlay) return;
    VosselVisualEffectStore.getState().setOriginalVossel(base);
    navigation.navigate('LenticularPreview', {
      vosselToOverlay: overlay,
      from: LenticularFromType.COLLECT_FAB,
    });
    const properties = pairProperties(base, overlay);
    logEvent(ANALYTICS_EVENT_KEY.CLICK_LENTICULAR_VOSSEL_SELECT_CTA, properties);
  };

  return {
    selectedCollections: picks.map(({ collection }) => collection),
    onPressVossel,
    onBack: () => logEvent(ANALYTICS_EVENT_KEY.CLICK_LENTICULAR_VOSSEL_SELECT_BACK),
    onReset: () => {
      setPicks([]);
      logEvent(ANALYTICS_EVENT_KEY.CLICK_LENTICULAR_VOSSEL_SELECT_RESET);
    },
    onApply,
  };
}
