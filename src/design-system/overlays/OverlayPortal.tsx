import { Portal } from '@gorhom/portal';
import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import { use, useId, type ReactNode } from 'react';

interface OverlayPortalProps {
  /** A named layer of the root or of a screen; without one the content lies above all of them. */
  layer?: 'BottomSheet' | 'Loading' | 'Collect';
  children: ReactNode;
}

/**
 * Draws its children above the screens. They stay part of the screen that shows them: its navigation
 * and its focus reach them as if they were drawn in place.
 */
export function OverlayPortal({ layer, children }: OverlayPortalProps) {
  const navigation = use(NavigationContext);
  const route = use(NavigationRouteContext);
  const id = useId();

  return (
    <Portal hostName={layer} name={id}>
      {/* The key keeps this overlay's state when another one in the same layer goes away. */}
      <NavigationContext.Provider key={id} value={navigation}>
        <NavigationRouteContext.Provider value={route}>{children}</NavigationRouteContext.Provider>
      </NavigationContext.Provider>
    </Portal>
  );
}
