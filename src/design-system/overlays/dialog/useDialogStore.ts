import type { NavigationContext } from '@react-navigation/native';
import type { ContextType } from 'react';
import { create } from 'zustand';
import { onSignOut } from '@/core/session';
import type { DialogProps } from './dialogProps';

type Page = ContextType<typeof NavigationContext>;

interface DialogStore {
  dialogProps: DialogProps;
  /** The page that asks, if any. Behind another one its question waits out of sight. */
  page: Page;
  isVisible: boolean;
  /** Shows the dialog, or replaces the one that is shown. */
  showDialog: (props: DialogProps, page?: Page) => void;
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
  page: undefined,
  isVisible: false,
  showDialog: (dialogProps, page) => set({ dialogProps, page, isVisible: true }),
  onClose: () => set({ isVisible: false }),
  resetDialog: () => set({ dialogProps: EMPTY_DIALOG, page: undefined, isVisible: false }),
}));

// It may speak of whoever was signed in.
onSignOut(() => useDialogStore.getState().resetDialog());
