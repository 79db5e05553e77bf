import { lazy, Suspense } from 'react';
import { installPhoneControls } from '@/platform/phone';
import { TavioApp } from './TavioApp';

installPhoneControls();

const Gallery = lazy(async () => ({ default: (await import('@/gallery')).GalleryScreen }));

/** The browser build also holds the gallery of components, at an address of its own. */
export function Entry() {
  if (location.pathname !== '/gallery') return <TavioApp />;
  return (
    <Suspense>
      <Gallery />
    </Suspense>
  );
}
