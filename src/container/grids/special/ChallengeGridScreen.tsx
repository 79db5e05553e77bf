/*
 * Shows the grids of one edition, with a row of members above and the chosen member's grid below.
 * The outer screen logs the view and draws the bar at once, while MemberGrids reads the data
 * inside Section, which shows a skeleton in the meantime and offers a retry on failure. The filter
 * hook holds the chosen member, and each choice is also written to the route's params. From there
 * it goes back to the hook as initialMember when MemberGrids mounts anew.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { SafeAreaView } from 'react-native-safe-area-context';
import { GridControllerGetEditionSpecialGridsSortBy } from '@/constants/serverEnumerations';
import { ANALYTICS_EVENT_KEY, logEvent, SCREEN_NAME } from '@/core/analytics';
import { artistQuery, useCurrentArtistId, useReadTogether } from '@/data';
import { seasonsQuery, useGetV4Seasons } from '@/data/seasons/useGetV4Seasons';
import { AppBar, AppBarVariant } from '@/design-system/components/appBar';
import { Section, TabErrorOccurredView } from '@/design-system/components/failure';
import { VerticalSpacer } from '@/design-system/components/spacers';
import { SCREEN_STYLE } from '@/design-system/theme';
import { tavioColors } from '@/design-system/tokens';
import type { MainScreenProps } from '@/navigation/main/mainRoutes';
import { SharedUIStore } from '@/stores';
import { useClaimLeftReward } from '../completion/useClaimLeftReward';
import { NoOpenGrids } from '../NoOpenGrids';
import { gridStatusQuery, useGetGridStatus } from '../useGetGridStatus';
import { GridDetailSkeleton } from './GridDetailSkeleton';
import { MemberGrid } from './MemberGrid';
import { GridMemberFilterList } from './members/GridMemberFilterList';
import { specialGridsQuery } from './useGetSpecialGrids';
import { useSpecialGridFilter } from './useSpecialGridFilter';

type Props = MainScreenProps<'ChallengeGrid'>;

/** The grids of an edition, one for each member. */
export default function ChallengeGridScreen({ navigation, route }: Props) {
  const { season, editionId, from } = route.params;
  // An effect event can read the params without being a dependency, so the effect below logs one
  // view for each mount.
  const logView = useEffectEvent(() =>
    logEvent(ANALYTICS_EVENT_KEY.VIEW_GRID_DETAIL, { season, edition: editionId, from }),
  );
  useEffect(() => logView(), []);
  // Tied to focus and not to mounting, because this page stays mounted under those opened from it
  // and has to set its name again on return.
  useFocusEffect(() => SharedUIStore.getState().setScreenName(SCREEN_NAME.GRID_DETAIL_SCREEN));

  return (
    <SafeAreaView edges={['top', 'bottom']} style={SCREEN_STYLE.container}>
      <AppBar variant={AppBarVariant.BACK_SHOP_VUNO} onLeftClick={navigation.goBack} />
      <Section
        waiting={
          <>
            <VerticalSpacer size={MEMBERS_HEIGHT} />
            <GridDetailSkeleton />
          </>
        }
        failed={(retry) => <TabErrorOccurredView onRefresh={retry} />}
      >
        <MemberGrids navigation={navigation} route={route} />
      </Section>
    </SafeAreaView>
  );
}

function MemberGrids({ navigation, route }: Props) {
  const { season, editionId, initialMember } = route.params;
  const artistId = useCurrentArtistId();
  const { COMPLETED_SLOT_COUNT: sortBy } = GridControllerGetEditionSpecialGridsSortBy;
  // Has to come before the hooks that read the same three results: suspending hooks called in turn
  // would each start their request only when the one before had its answer.
  useReadTogether(
    artistQuery(specialGridsQuery({ editionId, sortBy }), artistId),
    artistQuery(seasonsQuery, artistId),
    artistQuery(gridStatusQuery, artistId),
  );
  const members = useSpecialGridFilter(editionId, initialMember);
  const { seasons } = useGetV4Seasons();
  const { totalCompletedGridCount = 0 } = useGetGridStatus();
  // The first reward makes the fan experienced while it is shown, and the tip would lie over it.
  const [isExperienced] = useState(totalCompletedGridCount > 0);
  useClaimLeftReward();

  // No entry matches when the list is empty, and NoOpenGrids then replaces the member row as well.
  // The return has to stay below the hooks, which must run in the same order on every render.
  const grid = members.filterData.find(({ id }) => id === members.filterSelected);
  if (!grid) return <NoOpenGrids />;

  const logProps = { season, edition: editionId };
  // The key gives each grid a MemberGrid of its own, so state such as the measured reward width
  // starts over when another member is chosen. A season that is not in the list, or has no primary
  // colour, falls back to Mono750.
  return (
    <>
      <GridMemberFilterList
        filterData={members.filterData}
        filterSelected={members.filterSelected}
        setFilterSelected={(id) => {
          // The id doubles as an index into filterData two lines on, so ids have to equal
          // positions in the list: id 2 stores the value of the third member.
          members.setFilterSelected(id);
          // Should the grid fail, the page comes back with it.
          navigation.setParams({ initialMember: members.filterData[id]?.value });
        }}
        logProps={logProps}
      />
      <VerticalSpacer size={16} />
      <MemberGrid
        key={grid.gridId}
        grid={grid}
        isRefetching={members.isMemberFilterRefetching}
        logProps={logProps}
        seasonColor={
          seasons.find(({ title }) => title === season)?.primaryColor ?? tavioColors.Mono750
        }
        isExperienced={isExperienced}
      />
    </>
  );
}

/** With the space below them. */
const MEMBERS_HEIGHT = 120;
