import { useEffect, useRef } from 'react';
import type { DialogProps } from './dialogProps';
import { useDialogStore } from './useDialogStore';

/** The app's dialog for the questions of one page: one that is still open leaves with its page. */
export function usePageDialog() {
  const { showDialog } = useDialogStore.getState();
  const own = useRef<DialogProps>(undefined);

  useEffect(
    () => () => {
      const { dialogProps, resetDialog } = useDialogStore.getState();
      // Another page may have asked something since.
      if (dialogProps === own.current) resetDialog();
    },
    [],
  );

  return {
    showDialog: (props: DialogProps) => {
      own.current = props;
      showDialog(props);
    },
    /** Also for a late answer: what somebody else asks by then stays open. */
    onClose: () => {
      const { dialogProps, onClose } = useDialogStore.getState();
      if (dialogProps === own.current) onClose();
    },
  };
}
