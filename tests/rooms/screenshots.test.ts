/*
 * Saves, lists and sweeps screenshots of live sessions in private files that are provided once for
 * all tests. Files outlast a test, so beforeEach sweeps the artist's folder with an empty list of
 * running sessions.
 */
import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import {
  deleteEndedLiveSessionScreenshotFolders,
  getLatestLiveScreenshot,
  getLiveScreenshotsByLiveSessionId,
  saveLiveScreenshot,
  spareLiveScreenshots,
} from '@/data/live/screenshots';
import { files } from '@/platform/files';
import { providePrivateFiles } from '../albums/privateFiles';

const ARTIST = 'vellora';
const PICTURE = btoa('a picture');
const folder = () => `${files.documentsFolder}/tavio/live/${ARTIST}`;
const namesOf = async (session: number, page?: number) =>
  (await getLiveScreenshotsByLiveSessionId(ARTIST, session, page)).map(({ name }) => name);

beforeAll(providePrivateFiles);
beforeEach(async () => {
  vi.spyOn(URL, 'createObjectURL').mockImplementation(() => `blob:${Math.random()}`);
  await deleteEndedLiveSessionScreenshotFolders(ARTIST, []);
});

test('pictures come newest first, also those of one millisecond', async () => {
  expect(await getLatestLiveScreenshot(ARTIST, 501)).toBeUndefined();
  // Asking for the latest picture has found none, but has left the session's folder behind.
  expect(await files.folders(folder())).toEqual(['501']);

  // With the clock standing still, all 31 names come from the same millisecond and still have to
  // differ. The paths are collected newest first. A page holds 30, so page 0 has names 0 to 29,
  // page 1 the one left over, and page 2 nothing.
  vi.spyOn(Date, 'now').mockReturnValue(1_766_500_000_000);
  const paths: string[] = [];
  for (let count = 0; count < 31; count += 1) {
    paths.unshift(await saveLiveScreenshot(ARTIST, 501, PICTURE));
  }
  const names = paths.map((path) => path.split('/').at(-1));
  expect(names.at(-1)).toBe('live_screenshot_1766500000000.png');
  expect(await files.readText(paths[0]!)).toBe('a picture');
  expect(await namesOf(501)).toEqual(names.slice(0, 30));
  expect(await namesOf(501, 1)).toEqual(names.slice(30));
  expect(await namesOf(501, 2)).toEqual([]);
});

test('only what is on air or in use is kept', async () => {
  for (const session of [501, 502, 503]) await saveLiveScreenshot(ARTIST, session, PICTURE);
  await files.makeFolder(`${folder()}/odd`);
  const release = spareLiveScreenshots(502);
  // Session 501 is listed and 502 is spared, so just 503 and the folder 'odd' go. Once released,
  // 502 goes with the next sweep, and listing it then gives an empty array.
  await deleteEndedLiveSessionScreenshotFolders(ARTIST, [501]);
  expect(await files.folders(folder())).toEqual(['501', '502']);

  release();
  await deleteEndedLiveSessionScreenshotFolders(ARTIST, [501]);
  expect(await files.folders(folder())).toEqual(['501']);
  expect(await namesOf(502)).toEqual([]);
});
