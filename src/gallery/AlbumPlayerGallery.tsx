import { StyleSheet, View } from 'react-native';
import { MelodexAlbumInfo } from '@/container/albums/player/album/MelodexAlbumInfo';
import { MelodexTrackListItem } from '@/container/albums/player/album/MelodexTrackListItem';
import { InAppPlayer } from '@/container/albums/player/InAppPlayer';
import { MelodexTrackController } from '@/container/albums/player/track/MelodexTrackController';
import { MelodexTrackInfo } from '@/container/albums/player/track/MelodexTrackInfo';
import { useActiveTrack } from '@/container/albums/player/usePlayback';
import { TextButton } from '@/design-system/components/buttons';
import { audioPlayer } from '@/platform/audioPlayer';
import type { Example } from './example';

const COVER = '/assets/albums/mirage.webp';
const LONG_TITLE = 'The Last Train Leaves Without Us (and We Don’t Mind at All)';

const queue = ['Tide', LONG_TITLE].map((title, at) => ({
  id: at + 1,
  trackId: title,
  albumId: 'mirage',
  url: '/assets/music/tide-30.mp3',
  title,
  artist: 'Vellora',
  artwork: COVER,
  duration: 30,
}));

async function play() {
  await audioPlayer.setQueue(queue);
  await audioPlayer.play();
}

function Player() {
  const track = useActiveTrack();
  return (
    <View style={styles.column}>
      <MelodexTrackInfo {...track} />
      <MelodexTrackController />
      {!track && <TextButton text="Play two tracks" onPress={() => void play()} />}
    </View>
  );
}

export const examples: Example[] = [
  { title: 'Player', Example: Player },
  {
    title: 'Small player, while there is a track',
    Example: () => (
      <View style={styles.page}>
        <InAppPlayer />
      </View>
    ),
  },
  {
    title: 'Album',
    Example: () => (
      <View>
        <MelodexAlbumInfo
          albumThumbnail={COVER}
          title="Mirage"
          releasedAt="2026-11-24T09:00:00.000Z"
        />
        {queue.map((track) => (
          <MelodexTrackListItem
            key={track.id}
            track={{ ...track, hid: track.trackId, trackNo: track.id }}
            onPress={() => {}}
          />
        ))}
      </View>
    ),
  },
];

const styles = StyleSheet.create({
  column: { gap: 32 },
  page: { height: 104 },
});
