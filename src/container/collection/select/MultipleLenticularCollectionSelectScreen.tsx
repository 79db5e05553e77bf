/*
 * Shows a pair being put together. The hook holds the chosen collections and handles presses,
 * reset and apply; this component draws its title, marks and buttons from that one list, so they
 * agree.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text } from 'react-native';
import { CTAWithResetButtonRow } from '@/design-system/components/buttons';
import { APP_BAR_THEME } from '@/design-system/theme';
import { tavioColors } from '@/design-system/tokens';
import { VosselSummariesSelectMode } from '@/domain/cards';
import type { MainScreenProps } from '@/navigation/main/mainRoutes';
import { CollectionSelectPage } from './CollectionSelectPage';
import { useLenticularPick } from './useLenticularPick';

/** Two cards that turn into one another when the phone is tilted. */
export default function MultipleLenticularCollectionSelectScreen(
  props: MainScreenProps<'MultipleLenticularCollectionSelectScreen'>,
) {
  const { t } = useTranslation();
  const pick = useLenticularPick(props);
  // At 0 both buttons are disabled, at 1 the reset button works, and at 2 both do.
  const count = pick.selectedCollections.length;
  // Passing a list makes the choice an ordered one, so the cells are numbered by their place in
  // it, even when it is empty.
  return (
    <CollectionSelectPage
      title={
        <Text role="heading" style={APP_BAR_THEME.title}>
          {t('LENTICULAR_SELECT_HEADER')} (<Text style={styles.count}>{count}</Text>/2)
        </Text>
      }
      onBack={pick.onBack}
      from="lenticular"
      mode={VosselSummariesSelectMode.LENTICULAR}
      selectedVossel={pick.selectedCollections}
      onPressVossel={pick.onPressVossel}
      footer={
        <CTAWithResetButtonRow
          isResetButtonDisabled={count === 0}
          isCtaButtonDisabled={count < 2}
          onResetButtonClick={pick.onReset}
          onCTAButtonClick={pick.onApply}
        />
      }
    />
  );
}

const styles = StyleSheet.create({ count: { color: tavioColors.Violet300 } });
