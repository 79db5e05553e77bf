import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { blockScreenCapture } from '@/platform/screenCapture';

/** No moment without paying: keeps screenshots out while the caller's page has the focus. */
export const usePreventScreenCapture = (page: string) =>
  useFocusEffect(useCallback(() => blockScreenCapture(page), [page]));
