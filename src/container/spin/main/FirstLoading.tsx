import { LinearLoading } from '@/design-system/components/loading';
import { useNoLeavingWhile } from './useNoLeavingWhile';

/** The page until all that it needs has been read. */
export function FirstLoading() {
  useNoLeavingWhile(true);
  return <LinearLoading />;
}
