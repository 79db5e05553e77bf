import { Suspense, useEffect, type ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { CollectFilter, useCollectFilter } from '@/container/collection';
import { useGetArtistList } from '@/data';
import { useGetVosselFilters, useGetVosselSummaries } from '@/data/cards';
import { ChipButton } from '@/design-system/components/buttons';
import { tavioColors, tavioTypography } from '@/design-system/tokens';
import { useArtistStore } from '@/stores';
import { AsFan } from './AsFan';
import type { Example } from './example';

/** What passes the filters, by name. */
function Cards() {
  const { appliedCollectFilterToQueryParams, ...filter } = useCollectFilter({ from: 'gallery' });
  const { filters } = useGetVosselFilters();
  const params = appliedCollectFilterToQueryParams(filter.appliedCollectFilters);
  const { data, collectionCount, isChanging } = useGetVosselSummaries(params);
  return (
    <View style={styles.page}>
      <CollectFilter {...filter} items={filters} isEtcFilterVisible />
      <Text role="status" style={styles.text}>
        {isChanging ? 'Reading …' : `Collections: ${collectionCount}`}
      </Text>
      <Text style={styles.text}>
        {data
          .map(({ member, season, collectionNo }) => `${member} ${season} ${collectionNo}`)
          .join(', ')}
      </Text>
    </View>
  );
}

function UnitGrid() {
  const filter = useCollectFilter({ from: 'unit_grid' });
  const { filters } = useGetVosselFilters();
  const { member } = filter.appliedCollectFilterToQueryParamsForUnitGrid(
    filter.appliedCollectFilters,
  );
  return (
    <View style={styles.page}>
      <CollectFilter {...filter} items={filters} variant="unitGrid" />
      <Text role="status" style={styles.text}>{`Members: ${member ?? 'all'}`}</Text>
    </View>
  );
}

function OfArtist({ Filtered }: { Filtered: () => ReactNode }) {
  const { artistStringList } = useGetArtistList();
  const { currentArtistInfo, setSelectedArtistName } = useArtistStore();
  const [first] = artistStringList;
  useEffect(() => {
    if (first) setSelectedArtistName(first);
  }, [first, setSelectedArtistName]);

  return (
    <>
      <View style={styles.artists}>
        {artistStringList.map((id) => (
          <ChipButton
            key={id}
            label={id}
            activated={id === currentArtistInfo?.id}
            onPress={() => setSelectedArtistName(id)}
          />
        ))}
      </View>
      {currentArtistInfo && (
        <Suspense>
          <Filtered />
        </Suspense>
      )}
    </>
  );
}

const example = (title: string, Filtered: () => ReactNode): Example => ({
  title,
  Example: () => (
    <AsFan>
      <OfArtist Filtered={Filtered} />
    </AsFan>
  ),
});

export const examples: Example[] = [example('Collection', Cards), example('Unit grid', UnitGrid)];

const styles = StyleSheet.create({
  artists: { flexDirection: 'row', gap: 8 },
  /** As wide as the screen, as above a grid. */
  page: { marginHorizontal: -16 },
  text: { ...tavioTypography.CaptionM12, paddingHorizontal: 16, color: tavioColors.Mono500 },
});
