import { CommonActions, useNavigation, useNavigationState } from '@react-navigation/native';
import { useEffect } from 'react';
import { meQuery, useCurrentArtistId, useReadTogether } from '@/data';
import { mySubscriptionQuery } from '@/data/memberships';
import { withSuspenseFallback } from '@/design-system/components/failure';
import { LinearLoading } from '@/design-system/components/loading';
import type { MainScreenProps } from '@/navigation/main/mainRoutes';
import { liveSessionInfoQuery, useGetLiveSessionInfo } from '../connection/useGetLiveSessionInfo';
import { liveSessionUserTokenQuery } from '../connection/useGetLiveSessionUserToken';
import { LiveSessionViewer } from './LiveSessionViewer';
import { LivestreamActionButtonRow } from './LivestreamActionButtonRow';

type Page = MainScreenProps<'LiveSessionScreen'>;

/** Closes one page of the stack, also when others lie above it. */
const close = (navigation: Page['navigation'], key: string) =>
  navigation.dispatch((state) => ({
    ...CommonActions.goBack(),
    source: key,
    target: state.key,
  }));

/** Two broadcasts would compete for the sound and the connection, so an earlier viewer closes first. */
function useIsOnlyOne({ navigation, route }: Page): boolean {
  const first = useNavigationState(({ routes }) => routes.find(({ name }) => name === route.name));
  const isOnlyOne = !first || first.key === route.key;
  const earlier = isOnlyOne ? undefined : first.key;
  useEffect(() => {
    if (earlier) close(navigation, earlier);
  }, [navigation, earlier]);
  return isOnlyOne;
}

function Visit({ navigation, route }: Page) {
  const id = Number(route.params.liveSessionId);
  useReadTogether(
    liveSessionInfoQuery(id),
    liveSessionUserTokenQuery(id),
    mySubscriptionQuery(useCurrentArtistId()),
    meQuery,
  );
  const { data: liveSessionInfo } = useGetLiveSessionInfo(id);
  return (
    <LiveSessionViewer
      // A link may put another broadcast in its place.
      key={id}
      liveSessionInfo={liveSessionInfo}
      onClose={() => close(navigation, route.key)}
    />
  );
}

/** The viewer of one broadcast. */
const LiveSessionScreen = (page: Page) => useIsOnlyOne(page) && <Visit {...page} />;

/** The way out stands where it will be. */
function Opening() {
  const navigation = useNavigation();
  return (
    <LinearLoading>
      <LivestreamActionButtonRow onClose={navigation.goBack} />
    </LinearLoading>
  );
}

export default withSuspenseFallback(LiveSessionScreen, Opening);
