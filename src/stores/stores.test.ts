import { expect, test } from 'vitest';
import {
  AuthStore,
  MimoraScreenUpdateStore,
  SharedUIStore,
  ToastStatus,
  UserAuthState,
  useToastStore,
} from './index';

test('signing out keeps a waiting link and clears the rest of the shared state', () => {
  const { setBottomSheetStyleProps, setBottomSheetState, resetSharedUI } = SharedUIStore.getState();
  SharedUIStore.setState({ deeplink: '/shop', pendingDeeplink: 'tavio://my', screenName: 'HOME' });
  setBottomSheetStyleProps({ isLightMode: true });
  setBottomSheetStyleProps({ containerStyle: { padding: 1 } });
  expect(SharedUIStore.getState().bottomSheetStyleProps).toEqual({
    containerStyle: { padding: 1 },
  });
  setBottomSheetState(true);
  resetSharedUI();
  expect(SharedUIStore.getState()).toMatchObject({
    bottomSheetState: false,
    bottomSheetStyleProps: { containerStyle: {} },
    deeplink: '',
    pendingDeeplink: 'tavio://my',
    screenName: undefined,
  });

  AuthStore.setState({ userState: UserAuthState.USER_ONBOARDED, tavioToken: 'token' });
  AuthStore.getState().resetAuth();
  expect(AuthStore.getState()).toMatchObject({
    userState: UserAuthState.USER_NO_DATA,
    tavioToken: null,
  });
});

test('only a toast that asks for it stays', () => {
  const { showToast, resetToast } = useToastStore.getState();
  showToast({ type: ToastStatus.INFO, message: 'a', persist: true });
  resetToast();
  expect(useToastStore.getState()).toMatchObject({ type: 'success', message: '', persist: true });
  showToast({ type: ToastStatus.INFO, message: 'b' });
  expect(useToastStore.getState()).toMatchObject({ isVisible: true, message: 'b', persist: false });
});

test('the screen of the user’s own posts lowers only its own flag', () => {
  const { setIsEdited, resetMyScreen, resetMainScreen } = MimoraScreenUpdateStore.getState();
  const flags = () => {
    const { isEdited, isMyEdited } = MimoraScreenUpdateStore.getState();
    return [isEdited, isMyEdited];
  };
  setIsEdited(true);
  resetMyScreen();
  expect(flags()).toEqual([true, false]);
  setIsEdited(true);
  resetMainScreen();
  expect(flags()).toEqual([false, false]);
});
