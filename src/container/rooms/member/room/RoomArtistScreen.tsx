/*
 * Turns the channel id of the route into a number and shows that room, with a fallback while its
 * data loads.
 */
import { withSuspenseFallback } from '@/design-system/components/failure';
import type { MainScreenProps } from '@/navigation/main/mainRoutes';
import { MemberRoom } from './MemberRoom';

const Room = withSuspenseFallback(MemberRoom);

/** The room of one member. */
export default function RoomArtistScreen({ route }: MainScreenProps<'RoomArtistScreen'>) {
  return <Room channelId={Number(route.params.channelId)} />;
}
