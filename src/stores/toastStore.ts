import { create } from 'zustand';
import type { ValueOf } from '@/utils/constantRecord';

export const ToastStatus = { SUCCESS: 'success', INFO: 'info' } as const;
export type ToastStatus = ValueOf<typeof ToastStatus>;

interface ToastState {
  type: ToastStatus;
  message: string;
  isVisible: boolean;
  /** A persistent toast stays until somebody calls `onClose`. */
  persist: boolean;
  showToast(toast: { type: ToastStatus; message: string; persist?: boolean }): void;
  onClose(): void;
  resetToast(): void;
}

/** The one toast of the app. A new one replaces the message on screen. */
export const useToastStore = create<ToastState>()((set) => ({
  type: ToastStatus.SUCCESS,
  message: '',
  isVisible: false,
  persist: false,
  showToast: ({ type, message, persist = false }) =>
    set({ type, message, persist, isVisible: true }),
  onClose: () => set({ isVisible: false }),
  resetToast: () => set({ type: ToastStatus.SUCCESS, message: '', isVisible: false }),
}));
