import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useRef } from 'react';
import type { DialogProps } from './dialogProps';
import { useDialogStore } from './useDialogStore';

/**
 * The app's dialog for the questions of one page. One that is still open waits while another page is in
 * front, and leaves with its own.
 */
export function usePageDialog() {
  const page = use(NavigationContext);
  const own = useRef<DialogProps>(undefined);
  const hasClosed = useRef(false);

  useEffect(() => {
    hasClosed.current = false;
    return () => {
      hasClosed.current = true;
      const { dialogProps, resetDialog } = useDialogStore.getState();
      // Another page may have asked something since.
      if (dialogProps === own.current) resetDialog();
    };
  }, []);

  return {
    showDialog: (props: DialogProps) => {
      if (hasClosed.current) return;
      own.current = props;
      useDialogStore.getState().showDialog(props, page);
    },
    /** Also for a late answer: what somebody else asks by then stays open. */
    onClose: () => {
      const { dialogProps, onClose } = useDialogStore.getState();
      if (dialogProps === own.current) onClose();
    },
  };
}
