/*
 * Puts the grid of remaining cards between a bar with a back button and a button to go on. What it
 * shows comes with the navigation, and what both buttons do is decided in the view model.
 */
import { useTranslation } from 'react-i18next';
import { SafeAreaView } from 'react-native-safe-area-context';
import { AppBar, AppBarVariant } from '@/design-system/components/appBar';
import { withErrorBoundary } from '@/design-system/components/failure';
import { SCREEN_STYLE } from '@/design-system/theme';
import type { MainScreenProps } from '@/navigation/main/mainRoutes';
import { SpinOtherVosselGrid } from './SpinOtherVosselGrid';
import { SpinSelectCardCTA } from './SpinSelectCardCTA';
import { useSpinOtherCardViewModel } from './useSpinOtherCardViewModel';

/** Shows what lay under the cards that the fan has not picked. */
function SpinOtherCard(props: MainScreenProps<'SpinOtherCardScreen'>) {
  const { t } = useTranslation();
  // The results are handed over as route params, so whoever navigates here must pass the list and
  // the picked item along.
  const { isFirstEntry, spinResultVosselList, selectedItem } = props.route.params;
  const { onCTAClick, onBackClick } = useSpinOtherCardViewModel(props);
  return (
    <SafeAreaView style={SCREEN_STYLE.container}>
      <AppBar variant={AppBarVariant.BACK} onLeftClick={onBackClick} />
      <SpinOtherVosselGrid
        isFirstEntry={isFirstEntry}
        selectedItem={selectedItem}
        collections={spinResultVosselList}
      />
      <SpinSelectCardCTA text={t('SPIN_SELECT_CARD_UNSELECTED_CTA')} onClick={onCTAClick} />
    </SafeAreaView>
  );
}

/**
 * Exported inside the boundary, so that an error thrown while the screen or its view model hook
 * renders is caught there.
 */
export default withErrorBoundary(SpinOtherCard);
