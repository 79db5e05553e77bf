import { Suspense, useDeferredValue, type ReactNode } from 'react';

/** A large page takes a while on its first visit. The tab bar shows the press before that. */
export function TabPage({ children }: { children: ReactNode }) {
  return <Suspense>{useDeferredValue(children, null)}</Suspense>;
}
