/*
 * Builds a cell in the shape of a card collection that holds no copies, or gives null when nothing
 * can be claimed. Its texts are empty and its counts 0, so `collectionId` is what tells it from a
 * real collection.
 */
import { EventRewardItemCollection, TavioArtistCategory } from '@/constants/enumerations';
import type { VosselCollection } from './records';

/** The cell that stands among the user's cards while an event reward can be claimed. */
export function createEventRewardVosselCollection({
  data,
}: {
  data: { isClaimable: boolean };
}): VosselCollection | null {
  if (!data.isClaimable) return null;
  return {
    collectionId: EventRewardItemCollection.ID,
    collectionNo: '',
    season: '',
    member: '',
    class: '',
    frontImage: '',
    backImage: '',
    thumbnailImage: '',
    textColor: '#000000',
    artists: [],
    artist: { name: '', category: TavioArtistCategory.A },
    vossels: [],
    count: 0,
    vosselCount: 0,
    pinedVosselCount: 0,
    isNew: false,
    isLenticular: false,
    isPined: false,
  };
}
