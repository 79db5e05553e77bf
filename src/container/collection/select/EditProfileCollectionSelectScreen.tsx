/*
 * Hands the pressed collection to the profile editor as a card. It is converted as a whole, so
 * there is no step for choosing among copies, and a count above 1 changes nothing here.
 */
import { useTranslation } from 'react-i18next';
import type { MainScreenProps } from '@/navigation/main/mainRoutes';
import { collectionAsVossel } from './asVossel';
import { SingleSelectPage } from './SingleSelectPage';

/** The card that the fan's profile picture is cut from. */
export default function EditProfileCollectionSelectScreen({
  navigation,
}: MainScreenProps<'EditProfileCollectionSelectScreen'>) {
  const { t } = useTranslation();
  return (
    <SingleSelectPage
      title={t('MY_PAGE_PROFILE_IMAGE_SELECT_VOSSEL')}
      from="profilepicture"
      isLastMarked
      onPressVossel={(collection) =>
        navigation.navigate('EditProfileScreen', { vossel: collectionAsVossel(collection) })
      }
    />
  );
}
