import { useState } from 'react';
import { useReachability } from '@/core/reachability';

/** Whether the network has been lost since the page opened, until the fan has tried again. */
export function useLostConnection() {
  const isConnected = useReachability();
  const [known, setKnown] = useState<typeof isConnected>();
  const [isLost, setIsLost] = useState(false);
  if (known !== isConnected) {
    setKnown(isConnected);
    if (isConnected === false) setIsLost(true);
  }
  return { isConnected, isLost, forgetLoss: () => setIsLost(false) };
}
