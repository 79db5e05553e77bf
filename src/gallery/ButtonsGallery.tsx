import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { ChipButton } from '@/design-system/components/buttons/ChipButton';
import { SolidButton } from '@/design-system/components/buttons/SolidButton';
import { TextButton } from '@/design-system/components/buttons/TextButton';
import { HorizontalSpacer, VerticalSpacer } from '@/design-system/components/spacers';
import { ChevronDownIcon, ChevronRightIcon, InfoIcon } from '@/design-system/icons';
import { CHIP_BUTTON_THEME } from '@/design-system/theme';
import { tavioColors, tavioTypography } from '@/design-system/tokens';
import type { Example } from './example';

const LONG_LABEL = 'A label that is much too long for a single line of a button on a phone';

function Presses() {
  const [presses, setPresses] = useState(0);
  return (
    <View style={styles.column}>
      <SolidButton text="Press me" onPress={() => setPresses(presses + 1)} />
      <Text style={styles.note}>{`Presses: ${presses}`}</Text>
    </View>
  );
}

function Chips({ color }: { color: keyof typeof CHIP_BUTTON_THEME }) {
  const [chosen, setChosen] = useState('All');
  const icon = (state: 'default' | 'activated') =>
    function Arrow() {
      return <ChevronDownIcon width={16} height={16} {...CHIP_BUTTON_THEME[color][state].icon} />;
    };
  return (
    <View style={styles.row}>
      {['All', 'Post', 'Live Replay'].map((label) => (
        <ChipButton
          key={label}
          label={label}
          color={color}
          activated={label === chosen}
          onPress={() => setChosen(label)}
        />
      ))}
      <ChipButton label="Newest" color={color} RightIcon={icon('default')} />
      <ChipButton label="Newest" color={color} activated RightIcon={icon('activated')} />
      <ChipButton aria-label="More" color={color} RightIcon={icon('default')} />
    </View>
  );
}

export const examples: Example[] = [
  { title: 'Solid', Example: Presses },
  {
    title: 'Solid, variants and sizes',
    Example: () => (
      <View style={styles.column}>
        {(['H52', 'H44', 'H32'] as const).map((size) => (
          <View key={size} style={styles.row}>
            <SolidButton text="Primary" size={size} />
            <SolidButton text="Secondary" color="Secondary" size={size} />
          </View>
        ))}
        <View style={styles.row}>
          <SolidButton text="Disabled" disabled />
          <SolidButton text="Disabled" color="Secondary" disabled />
        </View>
      </View>
    ),
  },
  {
    title: 'Solid, content',
    Example: () => (
      <View style={styles.column}>
        <SolidButton text={LONG_LABEL} />
        <SolidButton
          text={LONG_LABEL}
          leftIcon={() => <InfoIcon width={20} height={20} />}
          containerStyle={styles.beside}
        />
      </View>
    ),
  },
  {
    title: 'Text',
    Example: () => (
      <View style={styles.column}>
        {(['H32', 'SB16', 'M14'] as const).map((size) => (
          <View key={size} style={styles.row}>
            <TextButton text="Primary" size={size} RightIcon={ChevronRightIcon} />
            <TextButton text="Secondary" color="Secondary" size={size} LeftIcon={InfoIcon} />
            <TextButton text="Assistive" color="Assistive" size={size} />
          </View>
        ))}
        <View style={styles.row}>
          <TextButton text="Disabled" disabled RightIcon={ChevronRightIcon} />
        </View>
        <TextButton text={LONG_LABEL} LeftIcon={InfoIcon} />
      </View>
    ),
  },
  { title: 'Chip, secondary', Example: () => <Chips color="Secondary" /> },
  { title: 'Chip, assistive', Example: () => <Chips color="Assistive" /> },
  {
    title: 'Spacers',
    Example: () => (
      <View style={styles.row}>
        <View style={styles.box} />
        <HorizontalSpacer size={24} />
        <View>
          <View style={styles.box} />
          <VerticalSpacer size={12} />
          <View style={styles.box} />
        </View>
      </View>
    ),
  },
];

const styles = StyleSheet.create({
  column: { gap: 12 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
  beside: { flexDirection: 'row', gap: 4 },
  note: { ...tavioTypography.BodyR14, color: tavioColors.Mono400 },
  box: { width: 48, height: 24, borderRadius: 4, backgroundColor: tavioColors.Mono650 },
});
