/*
 * Draws a header with a button to the full list, and below it the first few past votes. The header
 * is there even for an empty list, so SolvaneHome leaves the whole section out in that case.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { TextButton } from '@/design-system/components/buttons';
import { ChevronRightIcon } from '@/design-system/icons';
import { tavioTypography } from '@/design-system/tokens';
import type { PastSolvaneListItem } from '@/domain/votes';
import { PastSolvaneItem } from '../past/PastSolvaneItem';

/**
 * Of 8 votes the first 5 are shown, and of 3 all of them.
 */
const SHOWN = 5;

interface PastSolvanesProps {
  /**
   * Nothing is sorted here: the votes that count as the latest are those at the front of the list.
   */
  solvanes: PastSolvaneListItem[];
  onMorePress: () => void;
}

/** The latest votes that are over, and the way to all of them. */
export function PastSolvanes({ solvanes, onMorePress }: PastSolvanesProps) {
  const { t } = useTranslation();
  return (
    <>
      <View style={styles.header}>
        <Text role="heading" style={styles.title}>
          {t('SOLVANE_TAB_PAST_SOLVANE')}
        </Text>
        <TextButton
          text={t('MIMORA_TODAY_MIMORA_ALL_CTA')}
          color="Assistive"
          size="M14"
          RightIcon={ChevronRightIcon}
          onPress={onMorePress}
        />
      </View>
      {solvanes.slice(0, SHOWN).map((solvane) => (
        <PastSolvaneItem key={solvane.solvaneId} solvane={solvane} from="main" />
      ))}
    </>
  );
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginTop: 32,
    marginBottom: 4,
    paddingLeft: 20,
    // The button's label, not its frame, ends where the cards do.
    paddingRight: 14,
  },
  title: { ...tavioTypography.TitleSB20, flexShrink: 1 },
});
