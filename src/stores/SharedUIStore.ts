import { createElement, type ReactElement } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { create, type StoreApi } from 'zustand';

interface BottomSheetStyleProps {
  containerStyle?: StyleProp<ViewStyle>;
  isLightMode?: boolean;
  /** Runs after the user has closed the sheet. */
  onBottomSheetClose?: () => void;
}

interface SharedUIState {
  bottomSheetState: boolean;
  bottomSheetContent: ReactElement;
  bottomSheetStyleProps: BottomSheetStyleProps;
  bottomToastState: boolean;
  bottomToastContent: ReactElement;
  /** The path that the bottom tabs are to open; empty for none. */
  deeplink: string;
  /** The artist of a link that leads to a tab of Home, until Home has seen to it that it stays there. */
  artistOfLinkedTab: string | undefined;
  /** A link that waits until the user's profile is known. */
  pendingDeeplink: string | undefined;
  /** The link by which X has sent the user back, until somebody deals with it. */
  twitterCallbackLink: string | undefined;
  /** The analytics name of the screen that last gained focus. */
  screenName: string | undefined;
  setBottomSheetState(isOpen: boolean): void;
  setBottomSheetContent(content: ReactElement): void;
  /** Replaces the whole record. */
  setBottomSheetStyleProps(props: BottomSheetStyleProps): void;
  setBottomToastState(isShown: boolean): void;
  setBottomToastContent(content: ReactElement): void;
  setPendingDeeplink(link: string | undefined): void;
  setScreenName(name: string | undefined): void;
  /** Leaves a waiting link: it is for the user who signs in next. */
  resetSharedUI(): void;
}

const atRest = () => ({
  bottomSheetState: false,
  bottomSheetContent: createElement(View),
  bottomSheetStyleProps: { containerStyle: {} },
  bottomToastState: false,
  bottomToastContent: createElement(View),
  deeplink: '',
  artistOfLinkedTab: undefined,
  twitterCallbackLink: undefined,
  screenName: undefined,
});

export const useSharedUIStore = create<SharedUIState>()((set) => ({
  ...atRest(),
  pendingDeeplink: undefined,
  setBottomSheetState: (bottomSheetState) => set({ bottomSheetState }),
  setBottomSheetContent: (bottomSheetContent) => set({ bottomSheetContent }),
  setBottomSheetStyleProps: (bottomSheetStyleProps) => set({ bottomSheetStyleProps }),
  setBottomToastState: (bottomToastState) => set({ bottomToastState }),
  setBottomToastContent: (bottomToastContent) => set({ bottomToastContent }),
  setPendingDeeplink: (pendingDeeplink) => set({ pendingDeeplink }),
  setScreenName: (screenName) => set({ screenName }),
  resetSharedUI: () => set(atRest()),
}));
export const SharedUIStore: StoreApi<SharedUIState> = useSharedUIStore;
