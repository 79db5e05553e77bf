/*
 * Shows the editions it is given in the form that suits the artist's category, or a notice when
 * there are none. Filtering by season is left to the caller.
 */
import { StyleSheet, View } from 'react-native';
import { TavioArtistCategory } from '@/constants/enumerations';
import type { Edition } from '@/domain/grids';
import { useArtistCategory } from '@/stores';
import { NoOpenGrids } from '../NoOpenGrids';
import { GridCard } from './GridCard';
import { GridRow } from './GridRow';

interface GridListProps {
  editions: Edition[];
  onItemPress: (edition: Edition) => void;
}

/** The grids of a season: below one another, or side by side for artists of category B. */
export function GridList({ editions, onItemPress }: GridListProps) {
  const category = useArtistCategory();
  // Stays below the hook, which must run on every render, whether or not there are editions.
  if (editions.length === 0) return <NoOpenGrids />;
  const isCategoryB = category === TavioArtistCategory.B;
  // Both components take `GridItemProps`, so one piece of markup serves either layout.
  const Item = isCategoryB ? GridCard : GridRow;
  return (
    <View style={[styles.list, isCategoryB && styles.cards]}>
      {editions.map((edition) => (
        <Item key={edition.id} edition={edition} onPress={() => onItemPress(edition)} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { gap: 16, paddingTop: 20, paddingHorizontal: 16, paddingBottom: 150 },
  cards: { flexDirection: 'row' },
});
