/*
 * Holds the place of a grid's page with two bars for the header and a board of blank slots without
 * a reward. Its board takes the same GridBoard and gridArea styles as the one in MemberGrid, so
 * the slots do not jump when the real ones arrive. The slotType serves as the length of an array:
 * 4 gives four blank slots.
 */
import { StyleSheet } from 'react-native';
import { GridBoard, GridType } from '@/container/gridSlots';
import { SkeletonItem, SkeletonWrapper } from '@/design-system/components/skeleton';
import { widthRatioForVossel } from '@/design-system/tokens';
import { gridArea } from './gridArea';

/** A grid with so many slots that is on its way. */
export const GridDetailSkeleton = ({ slotType = GridType.CROSS }: { slotType?: number }) => (
  <SkeletonWrapper direction="left">
    <SkeletonItem style={styles.header}>
      <SkeletonItem style={styles.title} />
      <SkeletonItem style={styles.subtitle} />
    </SkeletonItem>
    <SkeletonItem style={gridArea.area}>
      <GridBoard
        slots={Array.from({ length: slotType }, (_, slot) => (
          <SkeletonItem key={slot} style={styles.slot} />
        ))}
        reward={null}
        style={gridArea.board}
      />
    </SkeletonItem>
  </SkeletonWrapper>
);

const styles = StyleSheet.create({
  header: { alignItems: 'center', gap: 12 },
  title: { width: 200, height: 32, borderRadius: 4 },
  subtitle: { width: 280, height: 24, borderRadius: 4 },
  slot: { width: '100%', aspectRatio: widthRatioForVossel, borderRadius: 8 },
});
