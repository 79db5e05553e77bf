import { useState } from 'react';
import { checkPhotoLibraryPermission, isAllowed, requestPhotoLibraryPermission } from './gallery';

/** Asks whether the app may save pictures to the gallery, and keeps the answer when it is no. */
export function useGalleryQuestion() {
  const [isRefused, setIsRefused] = useState(false);
  return {
    isRefused,
    ask: async () => {
      let status = await checkPhotoLibraryPermission();
      if (!isAllowed(status) && status !== 'blocked')
        status = await requestPhotoLibraryPermission();
      setIsRefused(!isAllowed(status));
      return isAllowed(status);
    },
    forget: () => setIsRefused(false),
  };
}
