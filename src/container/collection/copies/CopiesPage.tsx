/*
 * Shows the copies of one collection in a grid and hands the pressed copy to the caller, together
 * with its collection. The first collection in the query's result feeds the title, the count, the
 * grid and the optional bar button; when there is none, a placeholder takes their place. The
 * events for viewing, going back and choosing all pass through one local function, which stays
 * silent without `from`.
 */
import { useEffect, useEffectEvent } from 'react';
import { useWindowDimensions } from 'react-native';
import { ANALYTICS_EVENT_KEY, logEvent, type EventProperties } from '@/core/analytics';
import { useGetVosselSummaries } from '@/data/cards';
import { getDefaultVosselWidthWithMaxWidth } from '@/design-system/cards';
import { withSuspenseFallback } from '@/design-system/components/failure';
import { LoadingPage } from '@/design-system/components/loading';
import { useIfStillHere } from '@/design-system/hooks/useIfStillHere';
import { useIsInFront } from '@/design-system/hooks/useIsInFront';
import {
  cardProperties,
  type VosselCollection,
  type VosselCopy,
  type VosselSummariesParams,
  type VosselSummariesSelectMode,
} from '@/domain/cards';
import { VosselListEmptyPlaceholder } from '../grid/VosselListEmptyPlaceholder';
import { VosselListHeader, VosselListHeaderType } from '../grid/VosselListHeader';
import { SelectPage, type SelectPageBar } from '../select/SelectPage';
import { VosselList } from './VosselList';

interface CopiesPageProps {
  collectionId: string;
  /** Which copies can be chosen at all. */
  params?: VosselSummariesParams;
  mode?: VosselSummariesSelectMode;
  /** Tells in events what the copy is for. Without it there are none. */
  from?: string;
  /**
   * Marks one copy in the grid; if the id is absent or no longer among the copies, none is marked.
   */
  selectedVosselId?: number;
  onPressVossel: (copy: VosselCopy, collection: VosselCollection) => void;
  /** What can be done with the whole collection. */
  barButton?: (collection: VosselCollection) => SelectPageBar;
}

function Copies({
  collectionId,
  params,
  mode,
  from,
  selectedVosselId,
  onPressVossel,
  barButton,
}: CopiesPageProps) {
  const { width } = useWindowDimensions();
  // The refresh indicator needs this as well as a running refetch, so a refetch behind another
  // screen does not show it.
  const isInFront = useIsInFront();
  const ifStillHere = useIfStillHere();
  // `params` is spread last, so whatever it holds wins over the order and the ids given here.
  const { data, isRefetching, refetch } = useGetVosselSummaries(
    { order: 'newest', collectionIds: [collectionId], ...params },
    mode,
  );
  // None is left once the last copy was sent or paired.
  const [collection] = data;

  // The card's properties are added only while there is a collection, so the events for viewing
  // and going back still work on the empty page. `properties` comes last and wins where keys are
  // the same.
  const log = (event: string, properties?: EventProperties) => {
    if (!from) return;
    logEvent(event, { from, ...(collection && cardProperties(collection)), ...properties });
  };
  // As an effect event it reads the current `from` and collection without being a dependency, so
  // the effect can keep its empty list and does not log again when data is refetched.
  const logView = useEffectEvent(() => log(ANALYTICS_EVENT_KEY.VIEW_VOSSEL_SELECT_SERIAL));
  useEffect(() => logView(), []);
  const onBack = () => log(ANALYTICS_EVENT_KEY.CLICK_VOSSEL_SELECT_SERIAL_BACK);

  if (!collection) {
    return (
      <SelectPage onBack={onBack}>
        <VosselListEmptyPlaceholder />
      </SelectPage>
    );
  }
  // `barButton` is called on each render with the current collection, so the button follows what a
  // refetch brings.
  return (
    <SelectPage title={collection.collectionNo} onBack={onBack} {...barButton?.(collection)}>
      <VosselListHeader
        count={collection.vosselCount}
        type={VosselListHeaderType.DUPLICATED_VOSSELS}
      />
      <VosselList
        vosselList={collection}
        vosselWidth={getDefaultVosselWidthWithMaxWidth(width)}
        selectedVossel={collection.vossels.find(({ vosselId }) => vosselId === selectedVosselId)}
        refreshing={isRefetching && isInFront}
        onRefresh={() => void refetch()}
        onPressVossel={(copy) =>
          ifStillHere(() => {
            // The caller gets the choice first and the event is logged after it, so an error
            // thrown by the caller would leave the press unlogged.
            onPressVossel(copy, collection);
            log(ANALYTICS_EVENT_KEY.CLICK_VOSSEL_SELECT_SERIAL, { serialno: copy.vosselNo });
          })
        }
      />
    </SelectPage>
  );
}

/** The copies of one collection, of which the fan takes one. */
export const CopiesPage = withSuspenseFallback(Copies, LoadingPage);
