import { StyleSheet } from 'react-native';
import { SkeletonItem, SkeletonWrapper } from '../components/skeleton';
import { widthRatioForVossel } from '../tokens';

/** Stands in a card's place while its picture is on its way. */
export function TavioVosselSkeleton() {
  return (
    <SkeletonWrapper direction="left" containerStyle={styles.place}>
      <SkeletonItem style={styles.card} />
    </SkeletonWrapper>
  );
}

const styles = StyleSheet.create({
  place: { width: '100%', pointerEvents: 'none' },
  card: { width: '100%', aspectRatio: widthRatioForVossel, borderRadius: 8 },
});
