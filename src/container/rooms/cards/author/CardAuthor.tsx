import { useNavigation, type NavigationProp } from '@react-navigation/native';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import type { RoomFeed } from '@/domain/rooms';
import type { MainStackParamList } from '@/navigation/main/params';
import { channelOf, type ChannelInfo } from './channelOf';
import { RoomArtistInfo } from './RoomArtistInfo';

export interface CardAuthorProps {
  item: RoomFeed;
  channelInfo: ChannelInfo;
  /** In place of opening the member's room. */
  onPressArtistInfo?: () => void;
  /** For events, which are sent only with them. */
  logParams?: { path?: string; from?: string };
}

/** The head of a card in a feed. It leads to its author's room. */
export function CardAuthor({ item, channelInfo, onPressArtistInfo, logParams }: CardAuthorProps) {
  const { artist, createdAt } = item;
  const navigation = useNavigation<NavigationProp<MainStackParamList>>();
  const channel = channelOf(channelInfo, artist.name);

  const onPress = () => {
    if (onPressArtistInfo) onPressArtistInfo();
    else if (channel) navigation.navigate('RoomArtistScreen', { channelId: channel.id });
    // Who has left the group has no room.
    else return;
    if (!logParams) return;
    const properties = { member: artist.name, path: logParams.path ?? '' };
    logEvent(ANALYTICS_EVENT_KEY.CLICK_MEMBER_ROOM, properties);
  };

  return (
    <RoomArtistInfo
      artist={artist}
      createdAt={createdAt}
      isConnected={channel?.isConnected ?? false}
      onPress={onPress}
    />
  );
}
