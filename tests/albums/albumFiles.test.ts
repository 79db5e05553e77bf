/*
 * Runs the album download code against the sandbox server, with an in-memory file system in place
 * of the browser's. The tests set the current user straight into the query cache, download or
 * register an album, and then look at the files, the reported progress and the number of requests.
 * The documents folder is emptied before each test, but the request counts are not reset there, so
 * later tests compare with a count taken beforehand.
 */
import { control, countRequests, endFaults, fault } from '../harness/sandbox';
import { afterEach, beforeAll, beforeEach, expect, test } from 'vitest';
import {
  getMelodexPath,
  getRefinedMelodexList,
  hasAllTracks,
  parseTrackFileNameFromUrl,
  saveMelodexTrack,
  updateMelodexMetadata,
} from '@/container/albums/data/albumFiles';
import { downloadMelodex } from '@/container/albums/data/downloadMelodex';
import { ENCRYPTED_HEADERS } from '@/core/api';
import { getQueryClient, QUERY_KEYS } from '@/data';
import { getAlbum, getAlbumListResToMelodexInfo } from '@/domain/albums';
import { files } from '@/platform/files';
import { simulatedPhone } from '@/platform/phone/simulatedPhone';
import { renewToken } from '../wallet/signIn';
import { providePrivateFiles } from './privateFiles';

const AURORA = 'vellora-aurora';
const FIRST_TRACK = '/album-tracks/aurora-101.mp3';
/**
 * Builds the path anew at each call, so it follows the user that beUser has set last. It needs a
 * user to be set.
 */
const albumFile = (name: string) => `${getMelodexPath()!.albumDirectoryPath}/${AURORA}/${name}`;

const register = (serial: string) => updateMelodexMetadata({ albumId: AURORA, serial });
const serverList = async () =>
  getAlbumListResToMelodexInfo(
    (await getAlbum().albumControllerGetAlbumList({}, { artistName: 'vellora' })).data,
  );
const tracksToLoad = async () =>
  (await getAlbum().albumControllerDownloadAlbumTracks(AURORA, ENCRYPTED_HEADERS)).data;

/** Downloads the album and gives the progress that it has reported. */
async function save() {
  const progress: number[] = [];
  const albumTracks = await tracksToLoad();
  const saved = saveMelodexTrack({
    albumTracks,
    albumId: AURORA,
    onProgress: (part) => progress.push(part),
  });
  return { isSaved: await saved, progress };
}

/**
 * Writes the profile into the cache under the key the app reads, so a change of user takes effect
 * at once and without a request.
 */
const beUser = (id: number) =>
  getQueryClient().setQueryData(QUERY_KEYS.users.me(), {
    data: { profile: { id, followingArtists: [], profile: [] } },
  });

beforeAll(async () => {
  // Has to come first, since the emptying of the documents folder before each test already needs
  // the file system.
  providePrivateFiles();
  await renewToken('fan@tavio.test');
});
beforeEach(async () => {
  beUser(1001);
  await files.remove(files.documentsFolder);
});
afterEach(endFaults);

test('the device knows the albums whose serials it has recorded, each serial once', async () => {
  await register('one');
  // The serial is trimmed before it is compared, so this is a repeat of the first and adds
  // nothing.
  await register(' one\n');
  await register('two');
  expect(await files.readText(albumFile('serialNo.txt'))).toBe('one, two');
  const held = await getRefinedMelodexList(await serverList());
  expect(held.map(({ albumId, count }) => [albumId, count])).toEqual([[AURORA, 2]]);

  // Commas, line breaks and trailing blanks may all stand in the file: this text reads as one, two
  // and three, which makes 3.
  await files.write(albumFile('serialNo.txt'), 'one,two\nthree ');
  expect(await getRefinedMelodexList(await serverList())).toMatchObject([{ count: 3 }]);

  beUser(1002);
  expect(await getRefinedMelodexList(await serverList())).toEqual([]);
  // Without a user, reading gives an empty list, whereas recording a serial rejects, as there is
  // no folder to put it in.
  getQueryClient().removeQueries({ queryKey: QUERY_KEYS.users.me() });
  expect(await getRefinedMelodexList(await serverList())).toEqual([]);
  await expect(register('four')).rejects.toThrow('melodexPath is not found');
});

test('a broken download leaves no false track, and the next one fetches only what is missing', async () => {
  const { albumTracks } = (await getAlbum().albumControllerGetAlbum(AURORA, {})).data;
  // Track 103 stops after 50,000 bytes. The tracks before it are complete and stay, while the
  // partial one must not appear under its final name, or it would pass for a whole track.
  await fault({ path: '/album-tracks/aurora-103', cutAfter: 50_000 });
  await expect(save()).rejects.toThrow();
  expect(await files.exists(albumFile('aurora-102.mp3'))).toBe(true);
  expect(await files.exists(albumFile('aurora-103.mp3'))).toBe(false);
  expect(await hasAllTracks(AURORA, albumTracks)).toBe(false);
  await endFaults();

  const { isSaved, progress } = await save();
  expect(isSaved).toBe(true);
  // Two of the five tracks are on the device already, so the first report lies above 0.4 instead
  // of starting near 0.
  expect(progress[0]).toBeGreaterThan(2 / 5);
  expect(progress.at(-1)).toBe(1);
  // Sorting a copy and comparing it with the original shows that the progress never went back.
  expect(progress).toEqual(progress.toSorted((one, other) => one - other));
  expect(await hasAllTracks(AURORA, albumTracks)).toBe(true);
  // The first track came with the broken attempt and was not fetched again. The count is absolute,
  // so it relies on no earlier test here having downloaded this album.
  expect(await countRequests(FIRST_TRACK)).toBe(1);

  // With every track in place, nothing is reported and the result is true. An empty list of tracks
  // counts as not saved.
  expect(await save()).toEqual({ isSaved: true, progress: [] });
  expect(await saveMelodexTrack({ albumTracks: [], albumId: AURORA, onProgress() {} })).toBe(false);
});

test('an album is downloaded once for all who wait for it, with new addresses for old ones', async () => {
  // One refusal stands for an expired address; the download has to get new ones and go on.
  await fault({ path: '/album-tracks/aurora-102', status: 403, times: 1 });
  const before = await countRequests(FIRST_TRACK);
  const albumTracks = await tracksToLoad();
  const parts: number[][] = [[], [], []];
  const load = (at: number) =>
    downloadMelodex({ albumTracks, albumId: AURORA, onProgress: (part) => parts[at]!.push(part) });
  const first = load(0);
  const second = load(1);
  // The user changes while the first two downloads are under way. They belong to user 1001 and
  // share one download, and the third starts its own for 1002, which makes two requests for the
  // first track.
  beUser(1002);
  const third = load(2);
  expect(await Promise.all([first, second, third])).toEqual([true, true, true]);

  // The other user has their own files.
  expect(await countRequests(FIRST_TRACK)).toBe(before + 2);
  expect(parts[0]).toEqual(parts[1]);
  expect(parts[0]).toEqual(parts[0]!.toSorted((one, other) => one - other));
  expect(parts[0]!.at(-1)).toBe(1);

  // This fault has no limit of times, so fetching again does not help, and user 1003 has no files
  // yet to fall back on.
  await fault({ path: '/album-tracks/', cutAfter: 10 });
  beUser(1003);
  await expect(load(0)).rejects.toThrow();
});

test('a download that breaks off behind other apps goes on with the return of the app', async () => {
  await fault({ path: '/album-tracks/', cutAfter: 10_000, times: 1 });
  const before = await countRequests(FIRST_TRACK);
  // The app is put behind others before the download starts, so the break happens there. The
  // request count shows that the first attempt has begun before the app returns, and the second
  // request is the resumed one.
  simulatedPhone.appState('background');
  const saving = save();
  await expect.poll(() => countRequests(FIRST_TRACK)).toBe(before + 1);
  simulatedPhone.appState('active');
  expect((await saving).isSaved).toBe(true);
  expect(await countRequests(FIRST_TRACK)).toBe(before + 2);
});

test('an address of a track holds for ten minutes', async () => {
  const albumTracks = await tracksToLoad();
  // Moves the sandbox's clock eleven minutes on, past the ten that an address holds.
  // saveMelodexTrack passes the 403 on, whereas downloadMelodex above recovers from one.
  await control('POST', 'clock', { advanceMs: 11 * 60 * 1000 });
  const saving = saveMelodexTrack({ albumTracks, albumId: AURORA, onProgress() {} });
  await expect(saving).rejects.toThrow('403');
});

test('a track’s file has the name that its address ends in', () => {
  // Only the path of the address counts: the slashes in its query are ignored, and a path that
  // ends in a slash gives an empty name.
  expect(parseTrackFileNameFromUrl('https://a.test/b/t1.mp3?path=/c/d')).toBe('t1.mp3');
  expect(parseTrackFileNameFromUrl('https://a.test/b/')).toBe('');
});
