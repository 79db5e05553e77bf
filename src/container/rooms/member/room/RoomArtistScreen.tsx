import { CommonActions } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { withSuspenseFallback } from '@/design-system/components/failure';
import { SCREEN_STYLE } from '@/design-system/theme';
import type { MainScreenProps } from '@/navigation/main/mainRoutes';
import { useArtistStore } from '@/stores';
import { MemberRoom } from './MemberRoom';

const Room = withSuspenseFallback(MemberRoom);

/** The room of one member. It leaves the stack when a link chooses another artist, who has other members. */
export default function RoomArtistScreen({
  route,
  navigation,
}: MainScreenProps<'RoomArtistScreen'>) {
  const artistId = useArtistStore(({ currentArtistInfo }) => currentArtistInfo?.id);
  const [ownArtistId] = useState(artistId);
  const isOver = artistId !== ownArtistId;

  useEffect(() => {
    if (!isOver) return;
    navigation.dispatch((state) => {
      // The link may have led to another room on this very page.
      const routes = state.routes.filter(
        ({ key, params }) => key !== route.key || params !== route.params,
      );
      return CommonActions.reset({ ...state, routes, index: routes.length - 1 });
    });
  }, [isOver, navigation, route]);

  if (isOver) return <View style={SCREEN_STYLE.container} />;
  return <Room channelId={Number(route.params.channelId)} />;
}
