/*
 * Takes the pressed collection back to the camera screen, along with the params this screen was
 * opened with.
 */
import { useTranslation } from 'react-i18next';
import type { MainScreenProps } from '@/navigation/main/mainRoutes';
import { SingleSelectPage } from './SingleSelectPage';

/** The card that lies over the camera's picture. */
export default function ProofshotCollectionSelectScreen({
  navigation,
  route,
}: MainScreenProps<'ProofshotCollectionSelectScreen'>) {
  const { t } = useTranslation();
  // The id only marks the current card here and is kept out of what goes back.
  const { selectedCollectionId, ...mission } = route.params;
  // With merge, the camera screen's other params survive.
  return (
    <SingleSelectPage
      title={t('PROOFSHOT_SELECT_PLACEHOLDER')}
      from="proofshots"
      selectedCollectionId={selectedCollectionId}
      onPressVossel={(vosselToOverlay) =>
        navigation.popTo('EtiquetteCameraScreen', { ...mission, vosselToOverlay }, { merge: true })
      }
    />
  );
}
