/*
 * Gathers what surrounds the cards of the current artist: filters, sorts, the event reward and the
 * state of the spin, along with what a press on each does. The choice of filter and sort comes in
 * from the caller and is turned into the parameters with which the cards are read. A press on a
 * card leads to its detail, to the list of its copies or, for the reward cell, to the claim
 * screen.
 */
import { useNavigation, type NavigationProp } from '@react-navigation/native';
import { useEffect } from 'react';
import { EventRewardItemCollection } from '@/constants/enumerations';
import { useOpenIntroduced } from '@/container/news';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { artistQuery, useCurrentArtistId, useReadTogether } from '@/data';
import { useGetVosselFilters, vosselFiltersQuery } from '@/data/cards';
import { eventRewardCheckQuery, useEventRewardCell } from '@/data/eventRewards';
import { useGetSpinStatus, useSpinEnabled } from '@/data/spin';
import { cardProperties, type VosselCollection, type VosselFilterValue } from '@/domain/cards';
import { getSpinProgressState } from '@/domain/spin';
import type { MainStackParamList } from '@/navigation/main/params';
import type { CollectFilterViewModel } from '../filter/useCollectFilter';
import { useUploadLocalPins } from './useUploadLocalPins';

export interface CollectChoice {
  filter: CollectFilterViewModel;
  /**
   * Undefined until the fan picks a sort; the first one on offer then applies.
   */
  chosenSort?: VosselFilterValue;
  setSelectedSort: (sort: VosselFilterValue) => void;
}

/** All that the page shows but the cards. */
export function useCollectVosselViewModel({ filter, chosenSort, setSelectedSort }: CollectChoice) {
  const navigation = useNavigation<NavigationProp<MainStackParamList>>();
  const openIntroduced = useOpenIntroduced();
  const artistId = useCurrentArtistId();
  useReadTogether(artistQuery(vosselFiltersQuery, artistId), eventRewardCheckQuery(artistId));

  // Counts as on as long as there is no answer.
  const { isSpinEnabled = true } = useSpinEnabled(artistId);
  const { data: spinStatus } = useGetSpinStatus(artistId);
  const { filters, sorts, refetchFilters } = useGetVosselFilters();
  const { eventRewardCell, refetchEventReward } = useEventRewardCell();
  // The choice outlives a change of artist only where the next one has it too.
  const selectedSort = sorts.find(({ value }) => value === chosenSort?.value) ?? sorts[0];
  // Serves twice: for reading the cards, and for narrowing the list of copies that a press opens.
  const applied = filter.appliedCollectFilterToQueryParams(filter.appliedCollectFilters);

  useEffect(() => logEvent(ANALYTICS_EVENT_KEY.VIEW_COLLECT), []);
  useUploadLocalPins();

  const openCollection = (collection: VosselCollection) => {
    const { collectionId, vosselCount, vossels } = collection;
    // A single copy needs no list to choose from, so it opens at once. Several go to a list, which
    // gets only those of the two filters that are set: spreading a false or undefined value adds
    // no key.
    if (vosselCount === 1) navigation.navigate('Detail', { tokenId: vossels[0]?.vosselId ?? 0 });
    else {
      navigation.navigate('VosselsInCollectionScreen', {
        collectionId,
        ...(applied.transferable && { transferable: true }),
        ...(applied.gridable && { gridable: true }),
      });
    }
    // One copy gives false, three give true.
    const properties = { ...cardProperties(collection), isduplicate: vosselCount > 1 };
    logEvent(ANALYTICS_EVENT_KEY.CLICK_VOSSEL, properties);
  };

  const openSpin = async () => {
    logEvent(ANALYTICS_EVENT_KEY.CLICK_BANNER_COLLECT, { type: 'spin' });
    // A spin under way is taken up again by its id. Without one, or while the status isn't known,
    // the fan goes by way of the introduction.
    const spinId = spinStatus?.inProgressSpinId;
    if (spinId) return navigation.navigate('SpinSelectCardScreen', { spinId });
    await openIntroduced('SPIN', {});
  };

  // Without any sort on offer the order is 'newest'. The spin state stays undefined until the
  // status is there, which keeps the banner hidden even though the spin counts as on.
  return {
    filter,
    filters,
    sorts,
    selectedSort,
    setSelectedSort,
    cardParams: { order: selectedSort?.value ?? 'newest', ...applied },
    eventRewardCell,
    refetchFunctions: [refetchFilters, refetchEventReward],
    spinState: spinStatus && getSpinProgressState(spinStatus),
    isSpinEnabled,
    openSpin,
    // The reward cell lies in the same list as the cards and is told apart by its id alone.
    onPressVossel: (collection: VosselCollection) => {
      if (collection.collectionId !== EventRewardItemCollection.ID)
        return openCollection(collection);
      logEvent(ANALYTICS_EVENT_KEY.CLICK_EVENT_REWARD);
      navigation.navigate('ManualClaimScreen');
    },
  };
}
