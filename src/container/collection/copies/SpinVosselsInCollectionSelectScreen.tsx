/*
 * Lists the copies of one collection, narrowed by `SENDABLE`, and hands the pressed one back to
 * the spin screen as a route param.
 */
import type { MainScreenProps } from '@/navigation/main/mainRoutes';
import { copyAsVossel } from '../select/asVossel';
import { SENDABLE } from '../select/sendable';
import { CopiesPage } from './CopiesPage';

/** Which copy the fan gives for a spin. */
export default function SpinVosselsInCollectionSelectScreen({
  navigation,
  route,
}: MainScreenProps<'SpinVosselsInCollectionSelectScreen'>) {
  return (
    <CopiesPage
      collectionId={route.params.collectionId}
      params={SENDABLE}
      from="spin"
      onPressVossel={(copy, collection) => {
        const selectedVossel = copyAsVossel(collection, copy);
        // With `merge`, the other params of the spin screen stay and `selectedVossel` alone is
        // replaced.
        navigation.popTo('SpinScreen', { selectedVossel }, { merge: true });
      }}
    />
  );
}
