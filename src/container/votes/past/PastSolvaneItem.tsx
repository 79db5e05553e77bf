/*
 * Draws an ended vote as a row and opens its result when pressed. The place that the row stands in
 * goes along to both the event and the result page.
 */
import { useNavigation, type NavigationProp } from '@react-navigation/native';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { EndedSolvaneListItem } from '@/design-system/components';
import type { PastSolvaneListItem } from '@/domain/votes';
import type { MainStackParamList } from '@/navigation/main/params';

interface PastSolvaneItemProps {
  solvane: PastSolvaneListItem;
  /** The vote tab, or the list of all past votes. */
  from: MainStackParamList['SolvaneResult']['from'];
}

/** A vote that is over, and the way to its result. */
export function PastSolvaneItem({ solvane, from }: PastSolvaneItemProps) {
  // Taken from the context, so the lists needn't pass it down, but the row must stand inside the
  // navigator.
  const navigation = useNavigation<NavigationProp<MainStackParamList>>();
  const { solvaneId, solvaneUsedVuno } = solvane;
  // A vote without a known amount shows 0.
  return (
    <EndedSolvaneListItem
      imageUrl={solvane.imageUrl}
      solvaneTitleText={solvane.solvaneTitleText}
      solvaneUsedVuno={solvaneUsedVuno ?? 0}
      solvaneType={solvane.solvaneType}
      onPress={() => {
        logEvent(ANALYTICS_EVENT_KEY.CLICK_SOLVANE_HISTORY_PAST, { solvane_id: solvaneId, from });
        navigation.navigate('SolvaneResult', { solvaneId, from });
      }}
    />
  );
}
