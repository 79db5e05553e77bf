/*
 * Joins the row of filter chips and the sheet where filters are chosen. Both get the same tabs and
 * the same filter state and handlers from the caller, while the open tab and the sheet's
 * visibility are kept here. Pressing a chip opens the sheet at that chip's tab, and pressing a tab
 * inside the sheet takes the same path through `showTab`.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { useBottomSheet } from '@/design-system/overlays/sheet';
import type { VosselFilterItem } from '@/domain/cards';
import { CollectFilterBottomSheet } from './CollectFilterBottomSheet';
import { CollectFilterController } from './CollectFilterController';
import {
  toCollectFilterTabs,
  type CollectFilterTab,
  type CollectFilterVariant,
} from './collectFilterTabs';
import type { CollectFilterKey } from './selectedCollectFilter';
import type { CollectFilterViewModel } from './useCollectFilter';

/**
 * Everything from `useCollectFilter` can be spread in except the two members for query params,
 * which belong to whoever fetches the cards.
 */
interface CollectFilterProps extends Omit<
  CollectFilterViewModel,
  'appliedCollectFilterToQueryParams' | 'appliedCollectFilterToQueryParamsForUnitGrid'
> {
  /** Of `useGetVosselFilters`. */
  items: readonly VosselFilterItem[];
  /** Offers to show only what can be sent, or only what fits a grid. */
  isEtcFilterVisible?: boolean;
  /** The unit grid's cards are filtered by member alone. */
  variant?: CollectFilterVariant;
}

/**
 * The chips above a grid of cards, and their sheet.
 *
 * @example <CollectFilter {...useCollectFilter({ from: 'collect' })} items={filters} />
 */
export function CollectFilter({
  items,
  isEtcFilterVisible = false,
  variant = 'default',
  from,
  ...filter
}: CollectFilterProps) {
  const { t } = useTranslation();
  // Kept above the sheet because the chips outside it set the tab too.
  const [currentTab, setCurrentTab] = useState<CollectFilterKey>('artist');
  const sheet = useBottomSheet({
    onView: () => logEvent(ANALYTICS_EVENT_KEY.VIEW_DETAIL_FILTER, { from }),
    onClose: () => logEvent(ANALYTICS_EVENT_KEY.CLICK_FILTER_CLOSE, { from }),
  });
  // Undefined when the caller does not want the extra tab.
  const etcTitle = isEtcFilterVisible ? t('OTHER') : undefined;
  const tabs = toCollectFilterTabs(items, { variant, etcTitle });

  const showTab = ({ key }: CollectFilterTab) => {
    setCurrentTab(key);
    // Events call the 'artist' tab 'member'; other keys are logged as they are.
    const type = key === 'artist' ? 'member' : key;
    logEvent(ANALYTICS_EVENT_KEY.CLICK_FILTER, { from, type });
  };

  // `from` was taken out of `filter` above, so it goes to the events and not to the children. The
  // reset handler is wrapped so that nothing the chips pass along reaches it as an argument.
  return (
    <>
      <CollectFilterController
        {...filter}
        items={tabs}
        onReset={() => filter.handleResetAppliedCollectFilter()}
        onPressFilter={(tab) => {
          // `showTab` also logs the press, so choosing a chip and switching tabs in the sheet give
          // the same kind of event.
          sheet.openBottomSheet();
          showTab(tab);
        }}
        variant={variant}
      />
      <CollectFilterBottomSheet
        {...filter}
        isVisible={sheet.isBottomSheetVisible}
        close={sheet.closeBottomSheet}
        items={tabs}
        currentTab={currentTab}
        onPressTab={showTab}
        variant={variant}
      />
    </>
  );
}
