/*
 * Shows the poll, or the picked choice in its place, above the list of choices, with a confirm
 * button once something is picked. The view model holds the pick: a press in the list changes its
 * index, which changes the content above, the selected card and the button together.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView, useSafeAreaInsets } from 'react-native-safe-area-context';
import { AppBar, AppBarVariant } from '@/design-system/components/appBar';
import { EllipseButton } from '@/design-system/components/dark';
import { withSuspenseFallback } from '@/design-system/components/failure';
import { LoadingPage } from '@/design-system/components/loading';
import { SCREEN_STYLE } from '@/design-system/theme';
import type { MainScreenProps } from '@/navigation/main/mainRoutes';
import { PollChoiceList } from './PollChoiceList';
import { SolvanePollMainContent } from './SolvanePollMainContent';
import { useSolvanePollChooseOptionSingleViewModel } from './useSolvanePollChooseOptionSingleViewModel';

/** Where a fan picks what they vote for. */
function SolvanePollChooseOptionSingle(props: MainScreenProps<'SolvanePollChooseOptionSingle'>) {
  const { t } = useTranslation();
  // The safe area covers just the top edge, so the list can run to the bottom of the screen. The
  // button adds the inset itself: with an inset of 34 it floats 44 above the edge.
  const { bottom } = useSafeAreaInsets();
  const poll = useSolvanePollChooseOptionSingleViewModel(props);

  return (
    <SafeAreaView edges={['top']} style={SCREEN_STYLE.container}>
      <AppBar variant={AppBarVariant.BACK} onLeftClick={props.navigation.goBack} />
      <View style={styles.page}>
        <SolvanePollMainContent {...poll.content} />
        {poll.pollChoices.length > 0 && (
          <PollChoiceList
            pollChoices={poll.pollChoices}
            chosenIdx={poll.chosenPollChoiceIdx}
            onChoose={poll.onPressHorizontalImgCard}
          />
        )}
      </View>
      {poll.onPressCTAButton && (
        <EllipseButton
          buttonText={t('SOLVANE_CONFIRM')}
          onPress={poll.onPressCTAButton}
          containerStyle={[styles.button, { bottom: bottom + 10 }]}
        />
      )}
    </SafeAreaView>
  );
}

/**
 * The poll query suspends while it loads, so the boundary has to stand around the whole component,
 * not inside it.
 */
export default withSuspenseFallback(SolvanePollChooseOptionSingle, LoadingPage);

const styles = StyleSheet.create({
  page: { flex: 1, paddingHorizontal: 20 },
  button: { position: 'absolute', alignSelf: 'center' },
});
