import { ScrollView, StyleSheet, View } from 'react-native';
import { ChipButton } from '@/design-system/components/buttons/ChipButton';
import { BackIcon } from '@/design-system/icons';
import { tavioColors } from '@/design-system/tokens';
import { getSeasonMap, splitAlphaNumeric } from '@/domain/seasons';
import type { FilterContentProps } from './filterContentProps';

/** The seasons' names, and beside them the numbers of the chosen name. One season is chosen at most. */
export function SeasonFilterContent({
  item,
  selected,
  handleSelectCollectFilter,
}: FilterContentProps) {
  const seasons = getSeasonMap(item.values.map(({ title }) => title));
  const season = selected[0]?.value;
  const [chosenName] = season === undefined ? [] : splitAlphaNumeric(season);
  const numbers = (chosenName !== undefined && seasons.get(chosenName)) || [];

  const toggle = (title: string) => handleSelectCollectFilter('season', { value: title, title });
  const pressName = (name: string) => {
    if (season !== undefined && name === chosenName) toggle(season);
    // A name without numbers is the season's whole title.
    else toggle(seasons.get(name)?.[0]?.original ?? name);
  };

  return (
    <View style={styles.columns}>
      <ScrollView
        showsVerticalScrollIndicator={false}
        style={styles.half}
        contentContainerStyle={styles.chips}
      >
        {[...seasons.keys()].map((name) => (
          <ChipButton
            key={name}
            label={name}
            color="Assistive"
            activated={name === chosenName}
            onPress={() => pressName(name)}
          />
        ))}
      </ScrollView>
      <View style={styles.divider} />
      {numbers.length > 0 ? (
        <ScrollView
          showsVerticalScrollIndicator={false}
          style={styles.half}
          contentContainerStyle={styles.chips}
        >
          {numbers.map(({ key, original }) => (
            <ChipButton
              key={original}
              label={key}
              color="Assistive"
              activated={original === season}
              onPress={() => {
                if (original !== season) toggle(original);
              }}
            />
          ))}
        </ScrollView>
      ) : (
        <View style={[styles.half, styles.placeholder]}>
          <BackIcon color={tavioColors.Mono600} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  columns: { flex: 1, flexDirection: 'row', gap: 16 },
  half: { flex: 1 },
  chips: { gap: 12, paddingVertical: 16 },
  divider: { width: 1, backgroundColor: tavioColors.Mono650 },
  placeholder: { alignItems: 'center', justifyContent: 'center' },
});
