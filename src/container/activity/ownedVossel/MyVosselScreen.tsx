/*
 * Puts the app bar, the grouping filter and the full list of groups on one screen. The filter's
 * value flows from useGrouping into AllGroups, and the selected index is held here and handed down
 * with its setter. Bar and filter stand outside the Section, so they stay in place while the
 * groups load or after they have failed.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { AppBar, AppBarVariant } from '@/design-system/components/appBar';
import {
  ErrorOccurredContent,
  Section,
  withErrorBoundary,
} from '@/design-system/components/failure';
import { ProgressBar } from '@/design-system/components/loading';
import { RadioButtonFilter } from '@/design-system/components/radioButtonFilter';
import { SCREEN_STYLE } from '@/design-system/theme';
import type { MainScreenProps } from '@/navigation/main/mainRoutes';
import { AllGroups } from './AllGroups';
import { useGrouping, type Grouping } from './useGrouping';

/** All groups into which the fan's cards divide, with their shares. */
function MyVosselScreen({ navigation }: MainScreenProps<'MyVosselScreen'>) {
  // Held above the Section, so the choice outlasts a failure or a retry of the content.
  const { filterList, selectedFilter, setSelectedFilter } = useGrouping();
  // The first group introduces itself.
  const [selectedIndex, setSelectedIndex] = useState<number | undefined>(0);

  // Logs the view when the screen mounts, not again at a change of filter.
  useEffect(() => logEvent(ANALYTICS_EVENT_KEY.VIEW_VOSSEL_AMOUNT), []);
  const choose = (grouping: Grouping) => {
    setSelectedFilter(grouping);
    logEvent(ANALYTICS_EVENT_KEY.CLICK_FILTER, { from: 'hold_vossel', type: grouping.value });
  };

  // Only the top edge is inset here. The list reaches the bottom of the screen and pads itself
  // there; insetting both would leave a double gap.
  return (
    <SafeAreaView edges={['top']} style={SCREEN_STYLE.container}>
      <AppBar variant={AppBarVariant.BACK_SHOP_VUNO} onLeftClick={navigation.goBack} />
      <RadioButtonFilter.Provider
        filterList={filterList}
        selectedFilter={selectedFilter}
        onSelectedFilterChange={choose}
      >
        <RadioButtonFilter.List filterItemColor="Secondary" />
      </RadioButtonFilter.Provider>
      <View style={styles.groups}>
        <Section
          waiting={<ProgressBar />}
          failed={(retry) => <ErrorOccurredContent onRefresh={retry} />}
          retryOn={selectedFilter.value}
        >
          <AllGroups
            kind={selectedFilter.value}
            selectedIndex={selectedIndex}
            onSelect={setSelectedIndex}
          />
        </Section>
      </View>
    </SafeAreaView>
  );
}

/**
 * Covers the whole screen, so also a failure outside the Section.
 */
export default withErrorBoundary(MyVosselScreen);

/**
 * Gives the content the height left under the filter, without which the list inside could not fill
 * it and scroll.
 */
const styles = StyleSheet.create({ groups: { flex: 1 } });
