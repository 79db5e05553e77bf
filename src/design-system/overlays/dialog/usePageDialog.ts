import { useEffect } from 'react';
import { useDialogStore } from './useDialogStore';

/** The app's dialog for the questions of one page: one that is still open leaves with its page. */
export function usePageDialog() {
  const { showDialog, onClose, resetDialog } = useDialogStore.getState();
  useEffect(() => resetDialog, [resetDialog]);
  return { showDialog, onClose };
}
