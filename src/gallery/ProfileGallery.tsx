import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { ProfileImage } from '@/design-system/components/images';
import { RadioButtonFilter } from '@/design-system/components/radioButtonFilter';
import { SectionTitle } from '@/design-system/components/texts';
import { ChevronDownIcon } from '@/design-system/icons';
import { tavioColors, tavioTypography } from '@/design-system/tokens';
import type { Example } from './example';

const kinds = ['Vossel', 'Grid', 'Solvane'].map((label) => ({ label, value: label }));

function Choice() {
  const { selectedFilter } = RadioButtonFilter.useRadioButtonFilter();
  return <Text style={styles.note}>{`Chosen: ${selectedFilter?.label}`}</Text>;
}

function OwnersChoice() {
  const [selected, setSelected] = useState(kinds[2]!);
  const [presses, setPresses] = useState(0);
  const choose = (entry: typeof selected) => {
    setSelected(entry);
    setPresses(presses + 1);
  };
  return (
    <RadioButtonFilter.Provider
      filterList={kinds}
      selectedFilter={selected}
      onSelectedFilterChange={choose}
    >
      <RadioButtonFilter.List filterItemColor="Secondary" />
      <Text style={styles.note}>{`Chosen: ${selected.label}, presses: ${presses}`}</Text>
    </RadioButtonFilter.Provider>
  );
}

export const examples: Example[] = [
  {
    title: 'Section titles',
    Example: () => (
      <View style={styles.column}>
        <SectionTitle title="Overview" />
        <SectionTitle title="Badges" description="View more" />
        <SectionTitle title="Pins" description="Show More" RightIcon={ChevronDownIcon} />
        <SectionTitle title="A title that is longer than a phone is wide" description="Details" />
      </View>
    ),
  },
  {
    title: 'Chips, one of which is chosen',
    Example: () => (
      <RadioButtonFilter.Provider filterList={kinds} defaultSelectedFilter={kinds[1]}>
        <RadioButtonFilter.List />
        <Choice />
      </RadioButtonFilter.Provider>
    ),
  },
  { title: 'Chips whose choice the page keeps', Example: OwnersChoice },
  {
    title: 'Fans without a picture',
    Example: () => (
      <View style={styles.row}>
        {[32, 40, 44, 80].map((size) => (
          <ProfileImage key={size} size={size} />
        ))}
      </View>
    ),
  },
];

const styles = StyleSheet.create({
  column: { gap: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  note: { ...tavioTypography.BodyR14, color: tavioColors.Mono400 },
});
