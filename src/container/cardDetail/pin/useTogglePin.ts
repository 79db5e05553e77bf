import { useTranslation } from 'react-i18next';
import { ASYNC_STORAGE_KEY, useUpdateAsyncStorageJson } from '@/core/storage';
import { usePostFavorite } from '@/data/cards';
import { usePageDialog } from '@/design-system/overlays/dialog';
import type { VosselCollection } from '@/domain/cards';
import { ToastStatus, useToastStore } from '@/stores';
import { withPin, type PinedVosselEntry } from './pinedVosselList';

/** At so many pins of one artist, a further one takes the place of the oldest. */
export const MAX_PIN_VOSSELS_PER_ARTIST = 9;

type Pinnable = Pick<VosselCollection, 'collectionId' | 'frontImage' | 'isPined'>;

/**
 * What every pin button does. Before it pins one more than `MAX_PIN_VOSSELS_PER_ARTIST`, it asks with
 * `showPinLimit`.
 */
export function useTogglePin() {
  const { t } = useTranslation();
  const showToast = useToastStore((state) => state.showToast);
  const { showDialog, onClose } = usePageDialog();
  const { postFavorite } = usePostFavorite();
  const { mutate: changePinedVossels } = useUpdateAsyncStorageJson<PinedVosselEntry[]>(
    ASYNC_STORAGE_KEY.PinedVossel,
    [],
  );

  const showPinError = ({ isPined }: Pick<Pinnable, 'isPined'>) => {
    const key = isPined ? 'COLLECT_BOOKMARK_DELETE_ERROR' : 'COLLECT_BOOKMARK_ADD_ERROR';
    showToast({ type: ToastStatus.INFO, message: t(key) });
  };

  /** Pins a collection or takes its pin away, and tells the fan. Gives whether the server took it. */
  const togglePin = async ({ collectionId, frontImage, isPined }: Pinnable): Promise<boolean> => {
    const isFavorite = !isPined;
    const isTaken = await postFavorite({ collectionId, isFavorite }).then(
      () => true,
      () => false,
    );
    if (isTaken) {
      changePinedVossels((list) => withPin(list, { collectionId, frontImage }, isFavorite));
      const key = isFavorite ? 'COLLECT_BOOKMARK_ADD_SUCCESS' : 'COLLECT_BOOKMARK_DELETE_SUCCESS';
      showToast({ type: ToastStatus.SUCCESS, message: t(key) });
    } else {
      showPinError({ isPined });
    }
    return isTaken;
  };

  const showPinLimit = (onConfirm: () => void) =>
    showDialog({
      title: t('COLLECT_LIMIT_DIALOG_TITLE'),
      description: t('COLLECT_LIMIT_DIALOG_DESC'),
      buttonVariant: 'double',
      onLeftButtonPress: onClose,
      onRightButtonPress: () => {
        // While the server thinks, "Cancel" would promise what it can't keep.
        onClose();
        onConfirm();
      },
    });

  return { togglePin, showPinLimit, showPinError };
}
