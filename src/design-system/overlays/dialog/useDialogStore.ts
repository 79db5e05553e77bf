import { create } from 'zustand';
import { onSignOut } from '@/core/session';
import type { DialogProps } from './dialogProps';

interface DialogStore {
  dialogProps: DialogProps;
  isVisible: boolean;
  /** Shows the dialog, or replaces the one that is shown. */
  showDialog: (props: DialogProps) => void;
  /** Hides the dialog; every button that ends it calls this. */
  onClose: () => void;
  resetDialog: () => void;
}

const EMPTY_DIALOG: DialogProps = {
  title: '',
  description: '',
  buttonVariant: 'single',
  buttonText: '',
  onPress: () => {},
};

/** The one app-wide dialog, which the root draws above every screen. */
export const useDialogStore = create<DialogStore>()((set) => ({
  dialogProps: EMPTY_DIALOG,
  isVisible: false,
  showDialog: (dialogProps) => set({ dialogProps, isVisible: true }),
  onClose: () => set({ isVisible: false }),
  resetDialog: () => set({ dialogProps: EMPTY_DIALOG, isVisible: false }),
}));

// It may speak of whoever was signed in.
onSignOut(() => useDialogStore.getState().resetDialog());
