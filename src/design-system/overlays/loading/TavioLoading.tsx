import { OverlayPortal } from '../OverlayPortal';
import { PureLoading, type LoadingProps } from './PureLoading';

/** Blocks the whole screen, sheets included, while something loads. */
export function TavioLoading(props: LoadingProps) {
  return (
    <OverlayPortal layer="Loading">
      <PureLoading {...props} />
    </OverlayPortal>
  );
}
