/*
 * Turns the artist's channels and the fan's subscription into one horizontal row. The artist's id
 * from the store selects the channels, channelRowOf puts them in order with the free slot and the
 * divider, and renderEntry draws each kind. A channel leads to its room, the free slot to the
 * screen where channels are chosen.
 */
import { useNavigation, type NavigationProp } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import { FlatList, StyleSheet, View } from 'react-native';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { useGetChannelList } from '@/data/channels';
import { useGetSubscription } from '@/data/memberships';
import { tavioColors } from '@/design-system/tokens';
import { ChannelListType, type Channel } from '@/domain/channels';
import type { MainStackParamList } from '@/navigation/main/params';
import { useArtistStore } from '@/stores';
import { channelRowOf, type ChannelRowEntry } from './channelRow';
import { RoomChannelItem } from './RoomChannelItem';

/** The rooms of the selected artist's members, the fan's own channels first. */
export function RoomChannelList() {
  const { t } = useTranslation();
  const navigation = useNavigation<NavigationProp<MainStackParamList>>();
  const artistId = useArtistStore(({ currentArtistInfo }) => currentArtistInfo?.id);
  // A list that has not been read counts as empty, so a member with a free slot sees the plus sign
  // and the divider alone.
  const { data: channels = [] } = useGetChannelList(artistId, ChannelListType.ALL);
  const { data: subscription } = useGetSubscription();

  // CardAuthor sends the same event with a path from its caller; 'top' stands for presses in this
  // row.
  const openRoom = ({ id, name }: Channel) => {
    navigation.navigate('RoomArtistScreen', { channelId: id });
    logEvent(ANALYTICS_EVENT_KEY.CLICK_MEMBER_ROOM, { member: name, path: 'top' });
  };

  // The divider and the free slot have to be sorted out first: neither has a channel, and the last
  // return reads one.
  const renderEntry = (entry: ChannelRowEntry) => {
    if (entry.kind === 'divider') return <View style={styles.divider} />;
    if (entry.kind === 'empty') {
      const chooseChannels = () => navigation.navigate('LiveSlotConnectScreen');
      return <RoomChannelItem title={t('SELECT')} onPress={chooseChannels} />;
    }
    return (
      <RoomChannelItem
        thumbnailUrl={entry.channel.profileImageUrl}
        title={entry.name}
        isConnected={entry.kind === 'connected'}
        onPress={() => openRoom(entry.channel)}
      />
    );
  };

  // Kind and name make up the key, such as "connected-B", so two channels of one kind must not
  // share a name. A channel that gets joined changes its key and is mounted anew.
  return (
    <FlatList
      horizontal
      data={channelRowOf(channels, subscription)}
      keyExtractor={({ kind, name }) => `${kind}-${name}`}
      renderItem={({ item }) => renderEntry(item)}
      bounces={false}
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.content}
    />
  );
}

const styles = StyleSheet.create({
  content: { gap: 4, paddingTop: 4, paddingBottom: 12, paddingHorizontal: 14 },
  divider: {
    flex: 1,
    width: 1,
    marginVertical: 12,
    marginHorizontal: 4,
    backgroundColor: tavioColors.Mono800,
  },
});
