/*
 * Shows a tip for as long as its storage key counts as unused, and closing the tip uses the key
 * up. The key names no category although both texts depend on one, so a tip closed under one
 * category stays away under the others.
 */
import { ASYNC_STORAGE_KEY, useFirstTime } from '@/core/storage';
import { InfoIcon } from '@/design-system/icons';
import { Tooltip } from '@/design-system/overlays/tooltip';
import { useCategoryText } from './useCategoryText';

/** Tells once on each device which cards a grid takes. */
export function GridTooltip() {
  const first = useFirstTime(ASYNC_STORAGE_KEY.GRID_DETAIL_TOOLTIP_ALREADY_SHOWN);
  const title = useCategoryText('GRID_TOOLTIP_TITLE');
  const description = useCategoryText('GRID_TOOLTIP_DESC');
  return (
    <Tooltip
      isScreen
      isVisible={first.isFirstTime}
      isCloseButtonVisible
      onClose={first.endFirstTime}
      TooltipIcon={InfoIcon}
      title={title}
      description={description}
    />
  );
}
