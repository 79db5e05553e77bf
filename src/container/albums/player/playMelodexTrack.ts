import type { AlbumTrackRes, MelodexInfo } from '@/domain/albums';
import { audioPlayer } from '@/platform/audioPlayer';
import type { AudioTrack } from '@/platform/audioPlayer/contract';
import { inOrder } from '@/utils/inOrder';
import { getMelodexPath } from '../data/albumFiles';

interface TrackOfAlbum {
  melodex: MelodexInfo;
  trackList: AlbumTrackRes[];
  track: AlbumTrackRes;
}

const inTurn = inOrder();

/** Plays the album from this track on. A queue that holds the album already stays as it is. */
export const playMelodexTrack = ({ melodex, trackList, track }: TrackOfAlbum): Promise<void> =>
  inTurn(async () => {
    // Each disc numbers its tracks anew, so the id alone finds a track.
    const isPressed = ({ trackId }: AudioTrack) => trackId === track.hid;
    const queue = await audioPlayer.getQueue();
    const index = queue[0]?.albumId === melodex.albumId ? queue.findIndex(isPressed) : -1;
    if (index >= 0) {
      await audioPlayer.skipTo(index);
    } else {
      const path = getMelodexPath();
      if (!path) return;
      const folder = `${path.albumDirectoryPath}/${melodex.albumId}`;
      const tracks = trackList.map((entry) => toQueueTrack(entry, melodex, folder));
      await audioPlayer.setQueue(tracks, Math.max(0, tracks.findIndex(isPressed)));
    }
    await audioPlayer.play();
  });

const toQueueTrack = (
  { trackNo, hid, title, duration }: AlbumTrackRes,
  { albumId, artist, image }: MelodexInfo,
  folder: string,
): AudioTrack => ({
  id: trackNo,
  trackId: hid,
  url: `${folder}/${hid}.mp3`,
  title,
  duration,
  artist: artist.title,
  artwork: image.albumThumbnail,
  albumId,
});
