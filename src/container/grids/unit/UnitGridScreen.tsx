/*
 * Builds the page on which cards are combined. The outer component supplies the app bar and the
 * waiting and failure views; the inner one draws the header, the slots and the card list from a
 * single view model. They share its state, so a card pressed in the list can appear in a slot and
 * one removed there becomes available again.
 */
import { SafeAreaView } from 'react-native-safe-area-context';
import { AppBar, AppBarVariant } from '@/design-system/components/appBar';
import { Section, TabErrorOccurredView } from '@/design-system/components/failure';
import { ProgressBar } from '@/design-system/components/loading';
import { VerticalSpacer } from '@/design-system/components/spacers';
import { TavioLoading } from '@/design-system/overlays/loading';
import { SCREEN_STYLE } from '@/design-system/theme';
import type { MainScreenProps } from '@/navigation/main/mainRoutes';
import { CombineDialog } from './CombineDialog';
import { UnitGridHeader } from './UnitGridHeader';
import { UnitGridSlotContainer } from './UnitGridSlotContainer';
import { UnitGridVosselList } from './UnitGridVosselList';
import { useUnitGridViewModel } from './useUnitGridViewModel';

/** Here the fan combines cards of two members into one of both. */
export default function UnitGridScreen({ navigation, route }: MainScreenProps<'UnitGridScreen'>) {
  // The app bar stays outside `Section`, so the user can go back while the grid is loading or has
  // failed. Only the top edge is inset here; the list and the button below add the bottom inset
  // themselves.
  return (
    <SafeAreaView edges={['top']} style={SCREEN_STYLE.container}>
      <AppBar variant={AppBarVariant.BACK} onLeftClick={navigation.goBack} />
      <Section
        waiting={<ProgressBar />}
        failed={(retry) => <TabErrorOccurredView onRefresh={retry} />}
      >
        <UnitGrid editionId={route.params.editionId} />
      </Section>
    </SafeAreaView>
  );
}

/**
 * Kept apart so that its view model is called below `Section`, which shows the waiting or failure
 * view in its stead.
 */
function UnitGrid({ editionId }: { editionId: number | string }) {
  const page = useUnitGridViewModel(editionId);
  // Read without a check: the view model has to return a loaded grid.
  const { season } = page.grid.edition;
  return (
    <>
      <VerticalSpacer size={8} />
      <UnitGridHeader
        seasonName={season.title}
        seasonColor={season.primaryColor}
        selectedMember={page.selectedMember}
      />
      <VerticalSpacer size={20} />
      <UnitGridSlotContainer
        slots={page.grid.slots}
        pairs={page.pairs}
        removeVosselFromSlot={page.removeVosselFromSlot}
      />
      <VerticalSpacer size={40} />
      <UnitGridVosselList page={page} />
      {page.isDialogVisible && (
        <CombineDialog onCancel={page.onDialogCancel} onConfirm={page.onDialogConfirm} />
      )}
      {page.isCombining && <TavioLoading isDelay={false} />}
    </>
  );
}
