/*
 * Draws three rows of card-shaped placeholders, each row a skeleton item that holds one smaller
 * item per column. The caller gives the card width and the number of columns, and the height
 * follows from the aspect ratio.
 */
import { StyleSheet } from 'react-native';
import { SkeletonItem, SkeletonWrapper } from '@/design-system/components/skeleton';
import { size } from '@/design-system/theme';
import { widthRatioForVossel } from '@/design-system/tokens';

const { HORIZONTAL_GAP_BETWEEN_VOSSELS, VERTICAL_GAP_BETWEEN_VOSSELS } = size.vosselList;
/**
 * Fixed, whatever the height of the screen: with 3 columns it makes 9 placeholders.
 */
const ROWS = 3;

/** Stand in the place of cards that are on their way. */
export const LoadingCells = ({ width, columns }: { width: number; columns: number }) => (
  <SkeletonWrapper direction="left">
    {Array.from({ length: ROWS }, (_, row) => (
      <SkeletonItem key={row} style={styles.row}>
        {Array.from({ length: columns }, (_, column) => (
          <SkeletonItem key={column} style={[styles.card, { width }]} />
        ))}
      </SkeletonItem>
    ))}
  </SkeletonWrapper>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    justifyContent: 'center',
    gap: HORIZONTAL_GAP_BETWEEN_VOSSELS,
    paddingTop: VERTICAL_GAP_BETWEEN_VOSSELS,
  },
  card: { aspectRatio: widthRatioForVossel, borderRadius: 8 },
});
