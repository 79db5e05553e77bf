import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { useNoBackWhile } from '@/design-system/hooks/useNoBackWhile';

/** Neither the back key nor a swipe closes the page. */
export function useNoLeavingWhile(isBusy: boolean): void {
  const navigation = useNavigation();
  useNoBackWhile(isBusy);
  useEffect(() => navigation.setOptions({ gestureEnabled: !isBusy }), [navigation, isBusy]);
}
