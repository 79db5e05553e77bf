import { Suspense, type ReactElement } from 'react';

/** For navigators whose screens draw their own bars and load on the first visit. */
export const lazyScreens = {
  screenOptions: { headerShown: false },
  screenLayout: ({ children }: { children: ReactElement }) => <Suspense>{children}</Suspense>,
};
