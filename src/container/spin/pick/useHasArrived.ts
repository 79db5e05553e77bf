import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useEffect, useState } from 'react';
import type { MainStackParamList } from '@/navigation/main/params';

/** Browsers don't tell the end of a transition, and it may have passed before the page had loaded. */
const LIMIT_MS = 500;

/** Whether the page has slid in. */
export function useHasArrived(): boolean {
  const navigation = useNavigation<NativeStackNavigationProp<MainStackParamList>>();
  const [hasArrived, setHasArrived] = useState(false);
  useEffect(() => {
    const arrive = () => setHasArrived(true);
    const timer = setTimeout(arrive, LIMIT_MS);
    const stop = navigation.addListener('transitionEnd', arrive);
    return () => {
      clearTimeout(timer);
      stop();
    };
  }, [navigation]);
  return hasArrived;
}
