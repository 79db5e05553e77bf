import { Portal } from '@gorhom/portal';
import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import { Suspense, use, useId, useState, type ReactNode } from 'react';
import { ErrorBoundary } from '../components/failure/ErrorBoundary';

interface OverlayPortalProps {
  /** A named layer of the root or of a screen; without one the content lies above all of them. */
  layer?: 'BottomSheet' | 'Loading' | 'Collect';
  children: ReactNode;
}

/**
 * Draws its children above the screens. They stay part of the screen that shows them: its navigation
 * and its focus reach them as if they were drawn in place, and their failures are its own.
 */
export function OverlayPortal({ layer, children }: OverlayPortalProps) {
  const navigation = use(NavigationContext);
  const route = use(NavigationRouteContext);
  const id = useId();
  const [failure, setFailure] = useState<{ error: unknown }>();
  if (failure) throw failure.error;

  return (
    <Portal hostName={layer} name={id}>
      {/* The key keeps this overlay's state when another one in the same layer goes away. */}
      <NavigationContext.Provider key={id} value={navigation}>
        <NavigationRouteContext.Provider value={route}>
          <ErrorBoundary onError={(error) => setFailure({ error })} fallback={() => null}>
            <Suspense>{children}</Suspense>
          </ErrorBoundary>
        </NavigationRouteContext.Provider>
      </NavigationContext.Provider>
    </Portal>
  );
}
