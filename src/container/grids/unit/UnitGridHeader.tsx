/*
 * Shows the season's tag above the two chosen members, with a numbered placeholder for each one
 * still open.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { SeasonTag } from '@/container/reveal';
import { tavioTypography } from '@/design-system/tokens';

interface UnitGridHeaderProps {
  seasonName: string;
  seasonColor: string;
  /** Of either pair, as far as they are chosen. */
  selectedMember: (string | undefined)[];
}

export function UnitGridHeader({ seasonName, seasonColor, selectedMember }: UnitGridHeaderProps) {
  const { t } = useTranslation();
  // Positions count from 0 but placeholders from 1: with the first member chosen and the second
  // undefined, the heading is the first name, ' & ' and the placeholder for n = 2. An empty name
  // falls back as well.
  const names = selectedMember.map(
    (member, at) => member || t('UNIT_GRID_HEADER_MEMBER', { n: at + 1 }),
  );
  return (
    <View style={styles.header}>
      <SeasonTag season={seasonName} colorCode={seasonColor} />
      <Text role="heading" style={styles.members}>
        {names.join(' & ')}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { alignItems: 'center', gap: 12, paddingHorizontal: 16 },
  members: { ...tavioTypography.LargetitleSB24, textAlign: 'center' },
});
