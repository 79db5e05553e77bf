/*
 * Keeps up to two choices, each a collection with one copy of it, in the order in which they were
 * pressed. A press on a collection takes it out again, adds its single copy at once, or opens a
 * second screen that hands a copy back through a callback. Applying turns the pair into cards,
 * puts the first in a store and passes the second along with the route. A change of artist empties
 * the list.
 */
import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { LenticularFromType } from '@/container/cardDetail';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { pairProperties, type VosselCollection, type VosselCopy } from '@/domain/cards';
import type { MainScreenProps } from '@/navigation/main/mainRoutes';
import { ToastStatus, useToastStore, VosselVisualEffectStore } from '@/stores';
import { copyAsVossel } from './asVossel';
import { useEndWithArtist } from './useEndWithArtist';

interface Choice {
  collection: VosselCollection;
  copy: VosselCopy;
}

const isOf =
  ({ collectionId }: VosselCollection) =>
  ({ collection }: Choice) =>
    collection.collectionId === collectionId;

/** The two cards of a new pair, in the order in which the fan chose them. */
export function useLenticularPick({
  navigation,
}: MainScreenProps<'MultipleLenticularCollectionSelectScreen'>) {
  const { t } = useTranslation();
  const showToast = useToastStore((state) => state.showToast);
  const [choices, setChoices] = useState<readonly Choice[]>([]);
  useEndWithArtist(() => setChoices([]));
  useEffect(() => logEvent(ANALYTICS_EVENT_KEY.VIEW_LENTICULAR_VOSSEL_SELECT), []);

  /** A third card, or another copy of a chosen one, changes nothing. */
  const add = (collection: VosselCollection, copy: VosselCopy) =>
    setChoices((latest) =>
      latest.length === 2 || latest.some(isOf(collection))
        ? latest
        : [...latest, { collection, copy }],
    );

  const onPressVossel = (collection: VosselCollection) => {
    const { collectionId, vosselCount, vossels } = collection;
    if (choices.some(isOf(collection))) {
      // When the first choice goes, the second moves up and becomes the base card.
      setChoices((latest) => latest.filter((choice) => !isOf(collection)(choice)));
    } else if (choices.length === 2) {
      showToast({ type: ToastStatus.INFO, message: t('SELECT_VOSSEL_LIMIT_ERROR') });
    } else if (vosselCount === 1) {
      // Counts on a collection of one copy to list that copy.
      add(collection, vossels[0]!);
    } else {
      navigation.navigate('MultipleLenticularVosselsInCollectionSelectScreen', {
        collectionId,
        // The fan may pick the copy long after this render. `add` checks the latest state, so the
        // limit of two still holds then.
        onUpdateSelectedVossel: (copy) => add(collection, copy),
      });
    }
  };

  const onApply = () => {
    // With fewer than two choices `overlay` is undefined, and the next line leaves before the
    // store or the route is touched.
    const [base, overlay] = choices.map(({ collection, copy }) => copyAsVossel(collection, copy));
    if (!base || !overlay) return;
    // Comes before the navigation, so that the base is in the store when the preview first
    // renders.
    VosselVisualEffectStore.getState().setOriginalVossel(base);
    navigation.navigate('LenticularPreview', {
      vosselToOverlay: overlay,
      from: LenticularFromType.COLLECT_FAB,
    });
    const properties = pairProperties(base, overlay);
    logEvent(ANALYTICS_EVENT_KEY.CLICK_LENTICULAR_VOSSEL_SELECT_CTA, properties);
  };

  return {
    selectedCollections: choices.map(({ collection }) => collection),
    onPressVossel,
    onBack: () => logEvent(ANALYTICS_EVENT_KEY.CLICK_LENTICULAR_VOSSEL_SELECT_BACK),
    onReset: () => {
      setChoices([]);
      logEvent(ANALYTICS_EVENT_KEY.CLICK_LENTICULAR_VOSSEL_SELECT_RESET);
    },
    onApply,
  };
}
