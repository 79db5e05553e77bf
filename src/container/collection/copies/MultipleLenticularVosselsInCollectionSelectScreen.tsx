/*
 * Lists the copies of one collection, returns to the screen where collections are chosen and gives
 * the pressed copy to the callback from the route params.
 */
import { VosselSummariesSelectMode } from '@/domain/cards';
import type { MainScreenProps } from '@/navigation/main/mainRoutes';
import { CopiesPage } from './CopiesPage';

/** Which copy goes into a new pair. */
export default function MultipleLenticularVosselsInCollectionSelectScreen({
  navigation,
  route,
}: MainScreenProps<'MultipleLenticularVosselsInCollectionSelectScreen'>) {
  const { collectionId, onUpdateSelectedVossel } = route.params;
  return (
    <CopiesPage
      collectionId={collectionId}
      mode={VosselSummariesSelectMode.LENTICULAR}
      from="lenticular"
      onPressVossel={(copy) => {
        navigation.popTo('MultipleLenticularCollectionSelectScreen');
        // The collection's id is added from the route, as the callback receives the copy without
        // its collection.
        onUpdateSelectedVossel({ ...copy, collectionId });
      }}
    />
  );
}
