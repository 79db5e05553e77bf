import { PortalHost, PortalProvider } from '@gorhom/portal';
import type { ReactNode } from 'react';
import { Dialog, useDialogStore } from './dialog';

/**
 * The app's screens with the layers that lie above them, lowest first. Overlays that name no layer are
 * drawn above all of these, the latest on top.
 */
export function OverlayLayers({ children }: { children: ReactNode }) {
  const { isVisible, dialogProps } = useDialogStore();
  return (
    <PortalProvider>
      {children}
      <PortalHost name="BottomSheet" />
      <PortalHost name="Loading" />
      {isVisible && <Dialog {...dialogProps} />}
    </PortalProvider>
  );
}
