/*
 * Opens the detail of the pressed copy and remembers its id, so the copy is marked when the user
 * comes back. The filters from the route narrow the copies, and the app bar gets a pin button for
 * the whole collection.
 */
import { useState } from 'react';
import type { MainScreenProps } from '@/navigation/main/mainRoutes';
import { CopiesPage } from './CopiesPage';
import { usePinButton } from './usePinButton';

/** All copies of one collection, each of which has its own detail. */
export default function VosselsInCollectionScreen({
  navigation,
  route,
}: MainScreenProps<'VosselsInCollectionScreen'>) {
  const { collectionId, transferable, gridable } = route.params;
  // Local to this screen, so the mark lasts only while the screen stays mounted beneath the
  // detail.
  const [lastPressedId, setLastPressedId] = useState<number>();
  return (
    <CopiesPage
      collectionId={collectionId}
      params={{ transferable, gridable }}
      from="collect"
      selectedVosselId={lastPressedId}
      barButton={usePinButton()}
      onPressVossel={({ vosselId }) => {
        navigation.navigate('Detail', { tokenId: vosselId });
        setLastPressedId(vosselId);
      }}
    />
  );
}
