import { useNavigation, useRoute } from '@react-navigation/native';
import { useState, type ComponentType } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import {
  LiveNowItem,
  LiveNowList,
  RoomChannelList,
  RoomLiveReplayItem,
  RoomPostItem,
  useLiveClip,
} from '@/container/rooms/cards';
import { TextButton } from '@/design-system/components/buttons';
import { tavioTypography } from '@/design-system/tokens';
import type { Channel } from '@/domain/channels';
import type { CommentPreview, RoomFeedPost, RoomFeedReplay } from '@/domain/rooms';
import { AsFan } from './AsFan';
import type { Example } from './example';
import { OfArtist } from './OfArtist';
import { SmallPhone } from './SmallPhone';

const NOW = Date.now();
const hoursAgo = (hours: number) => new Date(NOW - hours * 3_600_000).toISOString();
const portrait = (name: string) => `/assets/member-vellora-${name.toLowerCase()}.webp`;
const snapshot = (name: string) => ({
  type: 'image' as const,
  url: `/assets/rooms/${name}.webp`,
});
const film = { type: 'video' as const, url: '/assets/clip-vellora.mp4' };

const channels = ['Ilvane', 'Tovelle', 'Mireth', 'Senoa'].map((name, index): Channel => ({
  id: 11 + index,
  name,
  profileImageUrl: portrait(name),
  isConnected: index % 2 === 0,
  primaryColorHex: '#8756FF',
  daysTogether: 45,
}));

const by = (name: string) => ({ name, profileImageUrl: portrait(name) });
const remark = (more: Partial<CommentPreview> = {}): CommentPreview => ({
  id: 1,
  text: 'The second picture is my new wallpaper, and nobody can stop me.',
  createdAt: hoursAgo(1),
  nickname: 'mosslamp',
  profileImageUrl: '/assets/fan-mosslamp.webp',
  isConnected: true,
  isArtist: false,
  isBlinded: false,
  isDeleted: false,
  ...more,
});
const answer = {
  id: 2,
  text: 'Send me a picture of it, please!',
  createdAt: hoursAgo(1),
  nickname: 'Mireth',
  profileImageUrl: portrait('Mireth'),
};

const post = (id: number, more: Partial<RoomFeedPost>): RoomFeedPost => ({
  id,
  type: 'post',
  artist: by('Mireth'),
  createdAt: hoursAgo(3),
  textContent: '',
  mediaAspectRatio: 1,
  comments: [],
  ...more,
});

const posts = {
  'A post with pictures and a video': post(1, {
    textContent: 'I baked. Nobody helped. You can tell, but it tastes like a birthday.',
    media: [snapshot('mireth-cake'), film, snapshot('mireth-cake-done')],
    comments: [remark({ replies: [answer] })],
  }),
  'A long post': post(2, {
    artist: by('Yorune'),
    createdAt: hoursAgo(30),
    textContent:
      'Things I learned this week: 1. You can sleep standing up if the van is full enough. 2. Senoa talks to her plant in three languages 👩‍👩‍👧‍👦🌊✨🌊✨🌊✨👩‍👩‍👧‍👦👩‍👩‍👧‍👦, and it answers in none. 3. If forty thousand of you hum the second verse, I forget the words.',
    comments: [remark({ isArtist: true, text: 'Thank you for last night.' })],
  }),
  'A long Korean post': post(5, {
    artist: by('Ilvane'),
    createdAt: hoursAgo(24 * 5),
    textContent:
      '2절을 열한 번이나 지웠어요. 처음에는 바다 이야기였고, 다섯 번째는 오지 않는 버스 이야기였고, 아홉 번째는 솔직히 장보기 목록이었어요. 결국 남은 건 떡볶이를 기다리면서 영수증 뒷면에 적은 한 줄뿐이에요. 어떤 줄인지는 아직 말할 수 없지만, 들으면 어디선가 참기름 냄새가 날 거예요.',
  }),
  'A post of three lines': post(3, {
    artist: by('Senoa'),
    createdAt: hoursAgo(24 * 12),
    textContent: 'One umbrella.\nFive people.\nGuess who is wet.',
    media: [snapshot('senoa-umbrella')],
    mediaAspectRatio: 3 / 4,
  }),
  'A post without a text': post(4, {
    artist: by('Ilvane'),
    media: [snapshot('all-van')],
    mediaAspectRatio: 4 / 3,
    comments: [remark({ isConnected: false })],
  }),
};

const replay = (
  id: number,
  channel: { id: number; name: string },
  accessType: 'all' | 'connected',
): RoomFeedReplay => ({
  id,
  type: 'live-clip',
  artist: by(channel.name),
  createdAt: hoursAgo(50),
  textContent: 'Breakfast at five in the morning, and a plant that has something to say',
  videoItem: {
    id,
    thumbnailUrl: `/assets/rooms/live-${channel.name.toLowerCase()}.webp`,
    duration: 3725,
    accessType,
    channel,
  },
});

const replays = [
  replay(303, { id: 14, name: 'Senoa' }, 'connected'),
  replay(304, { id: 15, name: 'Yorune' }, 'all'),
  replay(301, { id: 11, name: 'Ilvane' }, 'connected'),
];

const session = {
  id: 501,
  title: 'Two hours before the show, and nobody has found my other shoe',
  thumbnailUrl: '/assets/rooms/live-mireth.webp',
  channel: { id: 13, name: 'Mireth', isConnected: true, profileImageUrl: portrait('Mireth') },
};

/** Where a card has led to. */
function Destination() {
  const { name, params } = useRoute();
  const { goBack } = useNavigation();
  return (
    <View style={styles.destination}>
      <Text
        role="status"
        style={tavioTypography.BodyM14}
      >{`${name} ${JSON.stringify(params)}`}</Text>
      <TextButton text="Back" onPress={goBack} />
    </View>
  );
}

const destinations = Object.fromEntries(
  [
    'RoomArtistScreen',
    'RoomPostDetailScreen',
    'RoomPostMediaDetailScreen',
    'LiveSlotConnectScreen',
    'LiveSessionScreen',
    'LiveVideoScreen',
    'LiveMembershipScreen',
  ].map((name) => [name, Destination]),
);

const Phone = ({ Cards, height = 720 }: { Cards: ComponentType; height?: number }) => (
  <SmallPhone height={height} screens={{ Cards, ...destinations }} />
);

function Post({ item }: { item: RoomFeedPost }) {
  const [isMuted, setIsMuted] = useState(true);
  return (
    <ScrollView>
      <RoomPostItem
        item={item}
        channelInfo={channels}
        isParentActive
        isMuted={isMuted}
        setIsMuted={setIsMuted}
        logParams={{ path: 'feed', from: 'main' }}
      />
    </ScrollView>
  );
}

function Replays() {
  const { onVideoItemClick } = useLiveClip();
  return (
    <ScrollView>
      {replays.map((item) => (
        <RoomLiveReplayItem
          key={item.id}
          item={item}
          channelInfo={channels}
          onVideoItemClick={onVideoItemClick}
        />
      ))}
    </ScrollView>
  );
}

const Lives = () => (
  <View style={styles.rows}>
    <RoomChannelList />
    <LiveNowList
      data={[session, { ...session, id: 502, thumbnailUrl: '/assets/rooms/live-yorune.webp' }]}
    />
  </View>
);

const asFan = (Cards: ComponentType, height?: number) =>
  function FansCards() {
    return (
      <AsFan>
        <OfArtist id="vellora">
          <Phone Cards={Cards} height={height} />
        </OfArtist>
      </AsFan>
    );
  };

export const examples: Example[] = [
  { title: 'Channels and what is on air', Example: asFan(Lives, 420) },
  { title: 'Replays', Example: asFan(Replays) },
  ...Object.entries(posts).map(([title, item]) => {
    const Cards = () => <Post item={item} />;
    return { title, Example: () => <Phone Cards={Cards} height={item.media ? 720 : 300} /> };
  }),
  {
    title: 'What is on air in a room',
    Example: () => <LiveNowItem {...session} itemWidth={343} onItemClick={async () => {}} />,
  },
];

const styles = StyleSheet.create({
  destination: { gap: 12, padding: 16 },
  rows: { gap: 12 },
});
