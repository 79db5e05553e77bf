import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useEffectEvent } from 'react';

/** Calls back when the page is about to be closed, in whatever way. */
export function useGestureBackHandler(onLeave: () => void): void {
  const navigation = use(NavigationContext);
  const leave = useEffectEvent(onLeave);
  useEffect(() => navigation?.addListener('beforeRemove', () => leave()), [navigation]);
}
