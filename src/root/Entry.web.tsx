import { lazy, Suspense } from 'react';
import { installPhoneControls } from '@/platform/phone';

installPhoneControls();

const Shown = lazy(async () =>
  location.pathname === '/gallery'
    ? { default: (await import('@/gallery')).GalleryScreen }
    : { default: (await import('./TavioApp')).TavioApp },
);

export function Entry() {
  return (
    <Suspense>
      <Shown />
    </Suspense>
  );
}
