/*
 * Builds the sheet around the contents of the current tab, with the chosen filters in a fixed part
 * and two buttons for resetting and applying. It holds no state: choices go out through the
 * handlers and come back in `selectedCollectFilters`. Closing the sheet and applying the filters
 * are separate paths, each calling its own filter handler before `close`.
 */
import { useTranslation } from 'react-i18next';
import { useScreenDimensions } from '@/design-system/hooks/useScreenDimensions';
import { BottomSheet } from '@/design-system/overlays/sheet';
import { CollectFilterBottomSheetContent } from './CollectFilterBottomSheetContent';
import { CollectFilterBottomSheetHeader } from './CollectFilterBottomSheetHeader';
import { CollectFilterBottomSheetSelectedFilter } from './CollectFilterBottomSheetSelectedFilter';
import type { CollectFilterTab, CollectFilterVariant } from './collectFilterTabs';
import type { CollectFilterKey } from './selectedCollectFilter';
import type { CollectFilterViewModel } from './useCollectFilter';

/**
 * Takes only the handlers that work on the choice inside the sheet, together with that choice;
 * resetting the applied filters is left to the chips outside.
 */
interface CollectFilterBottomSheetProps extends Pick<
  CollectFilterViewModel,
  | 'selectedCollectFilters'
  | 'handleSelectCollectFilter'
  | 'handleRemoveCollectFilter'
  | 'handleResetCollectFilter'
  | 'handleApplyCollectFilter'
  | 'handleCloseCollectFilter'
> {
  isVisible: boolean;
  close: () => void;
  items: readonly CollectFilterTab[];
  /**
   * Picks the contents and also decides whether the sheet itself scrolls.
   */
  currentTab: CollectFilterKey;
  onPressTab: (item: CollectFilterTab) => void;
  variant: CollectFilterVariant;
}

/**
 * On a screen 800 high, the sheet is 480 high.
 */
const SHARE_OF_SCREEN = 0.6;

/** Where filters are chosen. Only its main button applies them to the grid. */
export function CollectFilterBottomSheet({
  isVisible,
  close,
  items,
  currentTab,
  onPressTab,
  variant,
  selectedCollectFilters = [],
  ...filter
}: CollectFilterBottomSheetProps) {
  const { t } = useTranslation();
  const { height } = useScreenDimensions();

  // The unit grid gets a plain title in place of the header with tabs. The reset button is
  // disabled while nothing is chosen, and its fixed basis of 35% leaves the remaining width to the
  // main button.
  return (
    <BottomSheet
      isVisible={isVisible}
      bottomSheetHeight={height * SHARE_OF_SCREEN}
      close={() => {
        // Lets the filter state deal with a close that did not come from the main button, before
        // the sheet is hidden.
        filter.handleCloseCollectFilter();
        close();
      }}
      {...(variant === 'unitGrid'
        ? { title: t('ARTIST') }
        : {
            HeaderComponent: (
              <CollectFilterBottomSheetHeader
                items={items}
                currentTab={currentTab}
                selectedCollectFilters={selectedCollectFilters}
                onPressTab={onPressTab}
              />
            ),
          })}
      // The columns of seasons scroll by themselves.
      isScrollView={currentTab !== 'season'}
      FixedContent={
        <CollectFilterBottomSheetSelectedFilter
          selectedCollectFilters={selectedCollectFilters}
          handleRemoveCollectFilter={filter.handleRemoveCollectFilter}
        />
      }
      secondaryButtonText={t('BTN_SEC')}
      secondaryButtonDisabled={selectedCollectFilters.length === 0}
      secondaryButtonClick={filter.handleResetCollectFilter}
      secondaryButtonStyle={{ flexGrow: 0, flexShrink: 0, flexBasis: '35%' }}
      ctaText={t('BTN_PRIMARY')}
      onCTAClick={() => {
        // Applies first, then calls the `close` prop directly and not the handler above, so this
        // path does not itself run `handleCloseCollectFilter` after applying. Resetting, by
        // contrast, does not call `close`.
        filter.handleApplyCollectFilter();
        close();
      }}
    >
      <CollectFilterBottomSheetContent
        items={items}
        currentTab={currentTab}
        selectedCollectFilters={selectedCollectFilters}
        handleSelectCollectFilter={filter.handleSelectCollectFilter}
      />
    </BottomSheet>
  );
}
