/*
 * Lists the copies of one collection for the second place in a pair and moves on to the preview
 * with the pressed one. `copyAsVossel` joins the copy and its collection into the card that the
 * preview takes, while the callback from the route params gets the id alone.
 */
import { LenticularFromType } from '@/container/cardDetail';
import { VosselSummariesSelectMode } from '@/domain/cards';
import type { MainScreenProps } from '@/navigation/main/mainRoutes';
import { copyAsVossel } from '../select/asVossel';
import { CopiesPage } from './CopiesPage';

/** Which copy becomes the second card of a pair. From its preview, back leads past this page. */
export default function DetailLenticularVosselsCollectionSelectScreen({
  navigation,
  route,
}: MainScreenProps<'DetailLenticularVosselsInCollectionSelectScreen'>) {
  // `previousSelectedVosselId` only marks a copy in the grid.
  const { collectionId, previousSelectedVosselId, onUpdateSelectedVosselId } = route.params;
  return (
    <CopiesPage
      collectionId={collectionId}
      mode={VosselSummariesSelectMode.LENTICULAR}
      from="lenticular"
      selectedVosselId={previousSelectedVosselId}
      onPressVossel={(copy, collection) => {
        navigation.replace('LenticularPreview', {
          vosselToOverlay: copyAsVossel(collection, copy),
          from: LenticularFromType.VOSSEL_DETAIL,
        });
        // Called after `replace`, when the move to the preview has already been requested.
        onUpdateSelectedVosselId(copy.vosselId);
      }}
    />
  );
}
