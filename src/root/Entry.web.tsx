import { lazy, Suspense } from 'react';
import { installPhoneControls } from '@/platform/phone';

installPhoneControls();

const TavioApp = lazy(() => import('./TavioApp').then((root) => ({ default: root.TavioApp })));

export function Entry() {
  return (
    <Suspense>
      <TavioApp />
    </Suspense>
  );
}
