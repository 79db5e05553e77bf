import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { EventRewardItemCollection } from '@/constants/enumerations';
import type { VosselCollection } from '@/domain/cards';
import { LoadingCells } from './LoadingCells';
import { ManualClaimButton } from './ManualClaimButton';
import { readSelection, type Selection } from './selection';
import { TavioVosselGrid } from './TavioVosselGrid';
import { VosselCell } from './VosselCell';
import { VosselListEmptyPlaceholder } from './VosselListEmptyPlaceholder';

/** A tab's page goes on under the tab bar. */
const TAB_BAR_HEIGHT = 60;

interface CollectionListProps extends Selection {
  vosselCollectionList: readonly VosselCollection[];
  /** Other cards are on their way. The list then begins at its top. */
  isLoading?: boolean;
  onPressVossel: (collection: VosselCollection) => void;
  onEndReached?: () => void;
  refreshing?: boolean;
  onRefresh?: () => void;
  /** Scrolls away. */
  ListHeaderComponent?: ReactElement;
  /** Leaves while the fan scrolls down and returns as soon as they scroll up. */
  StickyFilterComponent?: ReactElement;
  listEmptyPlaceholderText?: string;
  /** Stands in place of the placeholder. */
  ListEmptyComponent?: ReactElement;
  numColumns?: number;
  vosselWidth: number;
  /** Cards of category B show their band. */
  isBandActive?: boolean;
  paddingHorizontal?: number;
  paddingBottom?: number;
  isTabScreen?: boolean;
  /** Cells show the serial number of their first copy. */
  isVosselNumberVisible?: boolean;
  /** Cells whose first copy is listed here are dimmed. */
  dimVosselTokenIds?: readonly string[];
}

/** The fan's collections, to look at or to choose from. */
export function CollectionList({
  vosselCollectionList,
  isLoading = false,
  onPressVossel,
  selectedVossel,
  selectedCollectionId,
  StickyFilterComponent,
  listEmptyPlaceholderText,
  ListEmptyComponent = <VosselListEmptyPlaceholder text={listEmptyPlaceholderText} />,
  vosselWidth,
  isBandActive = false,
  isTabScreen = false,
  isVosselNumberVisible = false,
  dimVosselTokenIds = [],
  ...grid
}: CollectionListProps) {
  const { bottom } = useSafeAreaInsets();
  const { isMultipleSelect, isSelected, indexOf } = readSelection({
    selectedVossel,
    selectedCollectionId,
  });

  return (
    <TavioVosselGrid
      {...grid}
      data={isLoading ? [] : vosselCollectionList}
      vosselWidth={vosselWidth}
      stickyRow={StickyFilterComponent}
      renderItem={(collection) =>
        collection.collectionId === EventRewardItemCollection.ID ? (
          <ManualClaimButton size={vosselWidth} onPress={() => onPressVossel(collection)} />
        ) : (
          <VosselCell
            collection={collection}
            isSelected={isSelected(collection.collectionId)}
            isMultipleSelect={isMultipleSelect}
            selectedIndex={indexOf(collection.collectionId)}
            isBandActive={isBandActive}
            isVosselNumberVisible={isVosselNumberVisible}
            isDimmed={dimVosselTokenIds.includes(String(collection.vossels[0]?.vosselId))}
            onPress={onPressVossel}
          />
        )
      }
      ListEmptyComponent={
        isLoading ? (
          <LoadingCells width={vosselWidth} columns={grid.numColumns ?? 3} />
        ) : (
          <View style={[styles.empty, isTabScreen && { marginBottom: bottom + TAB_BAR_HEIGHT }]}>
            {ListEmptyComponent}
          </View>
        )
      }
    />
  );
}

const styles = StyleSheet.create({ empty: { flexGrow: 1 } });
