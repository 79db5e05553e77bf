/*
 * Offers the collections that match SENDABLE and brings one copy to the spin screen, by way of a
 * further screen if there are several.
 */
import { useTranslation } from 'react-i18next';
import type { MainScreenProps } from '@/navigation/main/mainRoutes';
import { copyAsVossel } from './asVossel';
import { SENDABLE } from './sendable';
import { SingleSelectPage } from './SingleSelectPage';

/** The card that the fan gives for a spin. */
export default function SpinCollectionSelectScreen({
  navigation,
}: MainScreenProps<'SpinCollectionSelectScreen'>) {
  const { t } = useTranslation();
  return (
    <SingleSelectPage
      title={t('SPIN_SELECT_VOSSEL_TITLE')}
      from="spin"
      params={SENDABLE}
      onPressVossel={(collection) => {
        const { collectionId, vosselCount, vossels } = collection;
        // With 3 copies the fan still has to choose one; a single copy goes straight back.
        if (vosselCount > 1) {
          navigation.navigate('SpinVosselsInCollectionSelectScreen', { collectionId });
        } else {
          const selectedVossel = copyAsVossel(collection, vossels[0]!);
          // Returns to the spin screen and merges the card into its params.
          navigation.popTo('SpinScreen', { selectedVossel }, { merge: true });
        }
      }}
    />
  );
}
