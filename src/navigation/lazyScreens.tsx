import { Suspense, type ReactElement } from 'react';
import { PageFade } from './PageFade';

/** A page whose screen loads on the first visit. */
export const LazyPage = ({ children }: { children: ReactElement }) => (
  <Suspense>
    <PageFade>{children}</PageFade>
  </Suspense>
);

/** For navigators whose screens draw their own bars and load on the first visit. */
export const lazyScreens = { screenOptions: { headerShown: false }, screenLayout: LazyPage };
