import { PortalHost, PortalProvider } from '@gorhom/portal';
import { NavigationContext } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { late } from '@/core/firstScreen';
import { launchScreen } from '@/platform/launchScreen';
import { useSharedUIStore } from '@/stores/SharedUIStore';
import { useToastStore } from '@/stores/toastStore';
import { Dispensable } from '../components/failure/Dispensable';
import { useDialogStore } from './dialog/useDialogStore';

const Dialog = late(async () => (await import('./dialog')).Dialog);
const TavioBottomSheet = late(async () => (await import('./sheet')).TavioBottomSheet);
/** Its time begins when it can be seen. */
const Toast = late(async () => {
  const toast = await import('./toast');
  await launchScreen.isHidden;
  return toast.Toast;
});

/**
 * The app's screens with the layers that lie above them, lowest first. Overlays that name no layer are
 * drawn above all of these, the latest on top.
 */
export function OverlayLayers({ children }: { children: ReactNode }) {
  const { isVisible, dialogProps, page } = useDialogStore();
  const isSheetOpen = useSharedUIStore((state) => state.bottomSheetState);
  const isToastVisible = useToastStore((state) => state.isVisible);
  return (
    <PortalProvider>
      {children}
      <PortalHost name="BottomSheet" />
      {isSheetOpen && (
        <Dispensable onFailure={() => useSharedUIStore.getState().setBottomSheetState(false)}>
          <TavioBottomSheet />
        </Dispensable>
      )}
      <PortalHost name="Loading" />
      {isVisible && (
        <Dispensable onFailure={() => useDialogStore.getState().resetDialog()}>
          <NavigationContext value={page}>
            <Dialog {...dialogProps} />
          </NavigationContext>
        </Dispensable>
      )}
      {isToastVisible && (
        <Dispensable onFailure={() => useToastStore.getState().resetToast()}>
          <Toast />
        </Dispensable>
      )}
    </PortalProvider>
  );
}
