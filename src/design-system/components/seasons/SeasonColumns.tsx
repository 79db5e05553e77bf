import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { getSeasonMap, splitAlphaNumeric } from '@/domain/seasons';
import { tavioColors } from '../../tokens';
import { ChipButton } from '../buttons/ChipButton';

interface SeasonColumnsProps {
  /** Titles, such as "Aurora02". */
  seasons: readonly string[];
  selected?: string;
  /** Called with the season of this name that comes last. */
  onPressName: (season: string) => void;
  onPressNumber: (season: string) => void;
  /** In place of the numbers, while there are none to choose from. */
  empty?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** The names of seasons, and beside them the numbers of the selected name. */
export function SeasonColumns({
  seasons,
  selected,
  onPressName,
  onPressNumber,
  empty,
  style,
}: SeasonColumnsProps) {
  const byName = getSeasonMap(seasons);
  const [selectedName] = selected === undefined ? [] : splitAlphaNumeric(selected);
  const numbers = (selectedName !== undefined && byName.get(selectedName)) || [];

  return (
    <View style={[styles.columns, style]}>
      <ScrollView
        showsVerticalScrollIndicator={false}
        style={styles.half}
        contentContainerStyle={styles.chips}
      >
        {[...byName].map(([name, [last]]) => (
          <ChipButton
            key={name}
            label={name}
            color="Assistive"
            activated={name === selectedName}
            // A name without numbers is the season's whole title.
            onPress={() => onPressName(last?.original ?? name)}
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
              activated={original === selected}
              onPress={() => onPressNumber(original)}
            />
          ))}
        </ScrollView>
      ) : (
        <View style={[styles.half, styles.empty]}>{empty}</View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  columns: { flexShrink: 1, flexDirection: 'row', gap: 16 },
  half: { flex: 1 },
  chips: { gap: 12, paddingVertical: 16 },
  divider: { width: 1, backgroundColor: tavioColors.Mono650 },
  empty: { alignItems: 'center', justifyContent: 'center' },
});
