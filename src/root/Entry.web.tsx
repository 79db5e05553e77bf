import i18next from 'i18next';
import { lazy, Suspense } from 'react';
import { installPhoneControls } from '@/platform/phone';
import { TavioApp } from './TavioApp';

installPhoneControls();
// Browsers pick the shapes of Chinese characters, and screen readers the voice, by the page's language.
i18next.on('languageChanged', () => {
  document.documentElement.lang = (i18next.resolvedLanguage ?? 'en').replace('_', '-');
});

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
