/*
 * Checks how a pressed track reaches the audio player: which queue is built, when it is kept or
 * replaced, and what happens without a user. The tests run the real queue and playback state, and
 * only the media element's methods are replaced. The user is written straight into the query
 * cache, since the path of the files depends on their id.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { getQueryClient, QUERY_KEYS } from '@/data';
import type { AlbumTrackRes, MelodexInfo } from '@/domain/albums';
import { audioPlayer } from '@/platform/audioPlayer';
import { playMelodexTrack } from './playMelodexTrack';

// What the test's page can't do: make sound.
const play = vi.spyOn(HTMLMediaElement.prototype, 'play').mockResolvedValue();
vi.spyOn(HTMLMediaElement.prototype, 'pause').mockReturnValue();
vi.spyOn(HTMLMediaElement.prototype, 'load').mockReturnValue();

const album = (albumId: string): MelodexInfo => ({
  albumId,
  title: albumId,
  artist: { name: 'vellora', title: 'Vellora' },
  image: { melodexThumbnail: 'sleeve.webp', albumThumbnail: 'cover.webp' },
});
const tracksOf = (...ids: [hid: string, trackNo: number][]): AlbumTrackRes[] =>
  ids.map(([hid, trackNo]) => ({ hid, trackNo, title: hid, duration: 60 }));

/**
 * Two discs, so the numbers 1 and 2 each occur twice and only the hid tells the tracks apart.
 */
const concert = {
  melodex: album('concert'),
  trackList: tracksOf(['one-1', 1], ['one-2', 2], ['two-1', 1], ['two-2', 2]),
};
const single = { melodex: album('single'), trackList: tracksOf(['single-1', 1], ['single-2', 2]) };

const press = ({ melodex, trackList }: typeof concert, hid: string) =>
  playMelodexTrack({ melodex, trackList, track: trackList.find((track) => track.hid === hid)! });
const activeTrack = () => audioPlayer.playback.getState().track;
const queued = async () => (await audioPlayer.getQueue()).map(({ trackId }) => trackId);

/**
 * The id turns up in the path, as the 7 in "documents/7/melodex". Called with undefined, it stands
 * for nobody being signed in.
 */
const beUser = (id?: number) =>
  getQueryClient().setQueryData(QUERY_KEYS.users.me(), {
    data: { profile: { id, followingArtists: [], profile: [] } },
  });

beforeEach(() => {
  // The spy lasts for the whole file, so its calls are cleared for the counts below to hold.
  play.mockClear();
  beUser(7);
});
// The tests share one player, and a queue left over would change which branch the next press
// takes.
afterEach(() => audioPlayer.reset());

test('a track plays from its album’s files, whatever disc it is on', async () => {
  await press(concert, 'two-2');
  expect(activeTrack()).toEqual({
    id: 2,
    trackId: 'two-2',
    albumId: 'concert',
    url: 'documents/7/melodex/concert/two-2.mp3',
    title: 'two-2',
    artist: 'Vellora',
    artwork: 'cover.webp',
    duration: 60,
  });

  const queue = await audioPlayer.getQueue();
  await press(concert, 'two-1');
  expect(activeTrack()?.trackId).toBe('two-1');
  // The same array, not just an equal one, shows that the second press moved within the queue.
  // Playback is still asked for each time, hence two calls.
  expect(await audioPlayer.getQueue()).toBe(queue);
  expect(play).toHaveBeenCalledTimes(2);
});

test('another album replaces the queue, and quick presses fill it once', async () => {
  await press(concert, 'one-1');
  // The second press starts before the first is done. As they run in turn, it finds the album
  // queued and only skips to the track.
  await Promise.all([press(single, 'single-2'), press(single, 'single-2')]);
  expect(await queued()).toEqual(['single-1', 'single-2']);
  expect(activeTrack()?.trackId).toBe('single-2');
});

test('nothing plays for nobody', async () => {
  beUser(undefined);
  await press(concert, 'one-1');
  expect(await queued()).toEqual([]);
  expect(play).not.toHaveBeenCalled();
});
