import { FlashList, type FlashListProps } from '@shopify/flash-list';
import { createElement, Fragment, isValidElement } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { tavioColors } from '../../tokens';
import { PullToRefresh } from '../refresh';
import type { LongListProps } from './longListProps';
import { ListScrollView } from './ListScrollView';
import { ScrollViewWithRow } from './ScrollViewWithRow';
import { useEndOfList } from './useEndOfList';

/** Four times the library's own, which a fast fling outruns. */
const ROWS_READY_WITHIN = 1000;

type ScrollComponent<Item> = FlashListProps<Item>['renderScrollComponent'];

/** A list of any length: only the rows near the screen exist. With `onRefresh` it can be pulled. */
export function RecycledList<Item>({
  keyExtractor,
  getItemType,
  renderItem,
  hasStatelessRows = false,
  ListHeaderComponent: header,
  stickyRow,
  refreshing,
  onRefresh,
  onScroll,
  isLoadingMore = false,
  endWithin,
  ...props
}: LongListProps<Item>) {
  const lookForEnd = useEndOfList(props.onEndReached, endWithin);
  return (
    <FlashList<Item>
      drawDistance={ROWS_READY_WITHIN}
      // What is new at the top would stay out of sight.
      maintainVisibleContentPosition={{ disabled: true }}
      {...props}
      // After a list has become shorter, the library still asks for the rows that have gone.
      keyExtractor={(item: Item | undefined, index) =>
        item === undefined ? `gone ${index}` : keyExtractor(item, index)
      }
      getItemType={(item: Item | undefined, ...place) =>
        item === undefined ? undefined : getItemType?.(item, ...place)
      }
      renderItem={
        hasStatelessRows
          ? renderItem
          : (row) => (
              <Fragment key={keyExtractor(row.item, row.index)}>{renderItem?.(row)}</Fragment>
            )
      }
      onScroll={(event) => {
        lookForEnd(event.nativeEvent);
        onScroll?.(event);
      }}
      renderScrollComponent={
        (stickyRow ? ScrollViewWithRow : ListScrollView) as ScrollComponent<Item>
      }
      {...(stickyRow
        ? {
            overrideProps: {
              header: header && (isValidElement(header) ? header : createElement(header)),
              stickyRow,
            },
          }
        : { ListHeaderComponent: header })}
      ListFooterComponent={
        isLoadingMore ? (
          <ActivityIndicator color={tavioColors.Mono400} style={styles.loadingMore} />
        ) : null
      }
      refreshControl={
        onRefresh ? (
          <PullToRefresh refreshing={refreshing ?? false} onRefresh={onRefresh} />
        ) : undefined
      }
    />
  );
}

const styles = StyleSheet.create({ loadingMore: { paddingVertical: 24 } });
