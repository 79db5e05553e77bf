import { create } from 'zustand';

export interface InAppNotification {
  id: string;
  title: string;
  body: string;
  onPress: () => void;
}

interface InAppNotificationState {
  inAppNotification: InAppNotification | undefined;
  clearInAppNotification(): void;
}

/** The banner for a push message that arrives while the app is in the foreground. */
export const useInAppNotificationStore = create<InAppNotificationState>()((set) => ({
  inAppNotification: undefined,
  clearInAppNotification: () => set({ inAppNotification: undefined }),
}));
