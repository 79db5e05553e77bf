import { FilterType } from '@/domain/photoFeed';
import { useStateOfArtist } from './useStateOfArtist';

/** The order of the posts, which begins with the newest for every artist. */
export function useMimoraSortFilter() {
  const [sortFilter, setSortFilter] = useStateOfArtist<FilterType>(FilterType.NEW);
  return { sortFilter, setSortFilter };
}
