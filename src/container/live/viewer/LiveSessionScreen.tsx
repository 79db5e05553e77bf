import { CommonActions } from '@react-navigation/native';
import { meQuery, useCurrentArtistId, useReadTogether } from '@/data';
import { mySubscriptionQuery } from '@/data/memberships';
import { withSuspenseFallback } from '@/design-system/components/failure';
import type { MainScreenProps } from '@/navigation/main/mainRoutes';
import { liveSessionInfoQuery, useGetLiveSessionInfo } from '../connection/useGetLiveSessionInfo';
import { liveSessionUserTokenQuery } from '../connection/useGetLiveSessionUserToken';
import { LiveSessionViewer } from './LiveSessionViewer';

/** The viewer of one broadcast. A link may put another one in its place. */
function LiveSessionScreen({ route, navigation }: MainScreenProps<'LiveSessionScreen'>) {
  const id = Number(route.params.liveSessionId);
  useReadTogether(
    liveSessionInfoQuery(id),
    liveSessionUserTokenQuery(id),
    mySubscriptionQuery(useCurrentArtistId()),
    meQuery,
  );
  const { data: liveSessionInfo } = useGetLiveSessionInfo(id);

  /** This page, even when another one lies above it. */
  const close = () =>
    navigation.dispatch((state) => ({
      ...CommonActions.goBack(),
      source: route.key,
      target: state.key,
    }));
  return <LiveSessionViewer key={id} liveSessionInfo={liveSessionInfo} onClose={close} />;
}

export default withSuspenseFallback(LiveSessionScreen);
