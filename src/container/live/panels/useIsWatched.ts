import { useEffect, useState } from 'react';
import { useIsInFront } from '@/design-system/hooks/useIsInFront';
import { shell } from '@/platform/shell';

/** Whether the caller's page is the one that the fan looks at: not below another, nor in the background. */
export function useIsWatched(): boolean {
  const isInFront = useIsInFront();
  const [isActive, setIsActive] = useState(true);
  useEffect(() => shell.onAppState((state) => setIsActive(state === 'active')), []);
  return isInFront && isActive;
}
