import { useIsInFront } from '../../hooks/useIsInFront';
import { OverlayPortal } from '../OverlayPortal';
import { PureLoading, type LoadingProps } from './PureLoading';

/**
 * Blocks the whole screen, sheets included, while something loads, and leaves other pages alone that a
 * link may open meanwhile.
 */
export function TavioLoading(props: LoadingProps) {
  if (!useIsInFront()) return null;
  return (
    <OverlayPortal layer="Loading">
      <PureLoading {...props} />
    </OverlayPortal>
  );
}
