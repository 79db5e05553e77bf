/*
 * Lists the copies of one collection and hands the pressed one to the callback in the route's
 * params. It keeps no choice of its own: the screen that passed the callback holds it.
 */
import { CopiesPage, SENDABLE } from '@/container/collection';
import { VosselSummariesSelectMode } from '@/domain/cards';
import type { MainScreenProps } from '@/navigation/main/mainRoutes';

/** Which copy of a collection the fan sends. */
export default function ActivitySendVosselsInCollectionSelectScreen({
  navigation,
  route,
}: MainScreenProps<'ActivitySendVosselsInCollectionSelectScreen'>) {
  const { collectionId, onPressItem } = route.params;
  return (
    <CopiesPage
      collectionId={collectionId}
      params={SENDABLE}
      mode={VosselSummariesSelectMode.ACTIVITY_SEND}
      onPressVossel={({ vosselId }, collection) => {
        // The answer goes out before the screen closes, so the choice is already set when the fan
        // is back.
        onPressItem({ ...collection, vosselId });
        navigation.goBack();
      }}
    />
  );
}
