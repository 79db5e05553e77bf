import { Suspense, type ReactElement } from 'react';
import { PageFrame } from './PageFrame';

/** A page whose screen loads on the first visit. */
export const LazyPage = ({ children }: { children: ReactElement }) => (
  <Suspense>
    <PageFrame>{children}</PageFrame>
  </Suspense>
);

/** For navigators whose screens draw their own bars and load on the first visit. */
export const lazyScreens = { screenOptions: { headerShown: false }, screenLayout: LazyPage };
