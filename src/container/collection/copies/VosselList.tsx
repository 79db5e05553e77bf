/*
 * Draws the copies of one collection as touchable thumbnails in a grid. The copies share the
 * collection's picture, so the serial number, the badges and the selection mark are what sets them
 * apart. It keeps no state: the caller passes the selected copy in and hears of presses through a
 * callback, and the props for refreshing and the list header go straight on to the grid.
 */
import type { ReactElement } from 'react';
import { StyleSheet } from 'react-native';
import {
  getDefaultVosselWidth,
  getFormattedVosselNumber,
  TavioVosselThumbnail,
} from '@/design-system/cards';
import { TavioTouchable } from '@/design-system/components';
import { widthRatioForVossel } from '@/design-system/tokens';
import type { VosselCollection, VosselCopy } from '@/domain/cards';
import { TavioVosselGrid } from '../grid/TavioVosselGrid';
import { VosselBadgeOverlay } from '../grid/VosselBadgeOverlay';
import { VosselSelectOverlay } from '../grid/VosselSelectOverlay';

interface VosselListProps {
  /** The collection whose copies are listed. */
  vosselList: VosselCollection;
  onPressVossel: (copy: VosselCopy) => void;
  /**
   * Compared by `vosselId` alone, so an object from an earlier fetch still marks its copy.
   */
  selectedVossel?: Pick<VosselCopy, 'vosselId'>;
  refreshing?: boolean;
  onRefresh?: () => void;
  ListHeaderComponent?: ReactElement;
  numColumns?: number;
  /**
   * Without it, the width is worked out from `numColumns`. That default reads `numColumns`, which
   * therefore has to stay before it in the destructured props.
   */
  vosselWidth?: number;
}

/** The copies that the fan owns of one collection, told apart by their serial numbers. */
export function VosselList({
  vosselList: collection,
  onPressVossel,
  selectedVossel,
  numColumns = 3,
  vosselWidth = getDefaultVosselWidth(numColumns),
  ...grid
}: VosselListProps) {
  return (
    <TavioVosselGrid
      {...grid}
      data={collection.vossels}
      numColumns={numColumns}
      vosselWidth={vosselWidth}
      renderItem={(copy) => {
        // With nothing selected this compares an id with undefined, so no copy is marked.
        const isSelected = copy.vosselId === selectedVossel?.vosselId;
        return (
          <TavioTouchable
            role="button"
            aria-label={`#${getFormattedVosselNumber(copy.vosselNo)}`}
            aria-selected={isSelected}
            onPress={() => onPressVossel(copy)}
            style={styles.copy}
          >
            <TavioVosselThumbnail vossel={collection} />
            <VosselSelectOverlay isSelected={isSelected} />
            <VosselBadgeOverlay
              isNew={copy.isNew}
              isLenticular={copy.isLenticular}
              vosselNo={copy.vosselNo}
            />
          </TavioTouchable>
        );
      }}
    />
  );
}

/**
 * The height follows from the width that the grid gives, in the ratio of a card.
 */
const styles = StyleSheet.create({ copy: { aspectRatio: widthRatioForVossel } });
