/*
 * Lets the fan choose a card to decorate, but asks about the gallery at each press before moving
 * on. While the hook reports a refusal, a prompt lies over the page.
 */
import { useTranslation } from 'react-i18next';
import { useGalleryQuestion } from '@/core/permissions';
import {
  PERMISSION_REQUEST_TYPE,
  PermissionRequestOverlay,
} from '@/design-system/overlays/permission';
import type { MainScreenProps } from '@/navigation/main/mainRoutes';
import { permissions } from '@/platform/permissions';
import { SingleSelectPage } from './SingleSelectPage';

/** The card that the fan decorates. The result goes to the gallery, which has to be open by then. */
export default function TopLoaderCollectionSelectScreen({
  navigation,
}: MainScreenProps<'TopLoaderCollectionSelectScreen'>) {
  const { t } = useTranslation();
  const gallery = useGalleryQuestion();
  // A press whose question ends in false goes nowhere. After a yes the first copy is taken,
  // however many there are.
  return (
    <>
      <SingleSelectPage
        title={t('PROOFSHOT_SELECT_PLACEHOLDER')}
        from="toploaderdeco"
        isLastMarked
        mayChoose={gallery.ask}
        onPressVossel={({ vossels }) =>
          navigation.navigate('TopLoaderScreen', { tokenId: vossels[0]!.vosselId })
        }
      />
      {gallery.isRefused && (
        <PermissionRequestOverlay
          type={PERMISSION_REQUEST_TYPE.GALLERY}
          onAllowClick={() => {
            // Forgetting the refusal takes the prompt away, so it is not left standing when the
            // fan returns from the settings.
            permissions.openAppSettings();
            gallery.forget();
          }}
          onCloseClick={gallery.forget}
        />
      )}
    </>
  );
}
