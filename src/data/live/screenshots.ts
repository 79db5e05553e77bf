import { files } from '@/platform/files';
import { bytesOfBase64 } from '@/utils/bytesOfBase64';

/** A picture that the fan took of a broadcast. */
export interface LiveScreenshot {
  /** "live_screenshot_" and the time of the picture in milliseconds. */
  name: string;
  /** By which it is drawn. */
  uri: string;
}

const LISTED_FOR_MS = 600_000;

const listings = new Map<number, { files: string[]; lastModified: number }>();

const folderOfArtist = (artistId: string) =>
  [files.documentsFolder, 'tavio', 'live', artistId].join('/');

async function ensureDir(artistId: string, liveSessionId: number): Promise<string> {
  const folder = `${folderOfArtist(artistId)}/${liveSessionId}`;
  await files.makeFolder(folder);
  return folder;
}

/** The names of a session's pictures, newest first. */
async function getCachedFiles(artistId: string, liveSessionId: number): Promise<string[]> {
  const now = Date.now();
  const known = listings.get(liveSessionId);
  if (known && now - known.lastModified < LISTED_FOR_MS) return known.files;
  const names = await files.list(await ensureDir(artistId, liveSessionId));
  names.sort((one, other) => other.localeCompare(one));
  listings.set(liveSessionId, { files: names, lastModified: now });
  return names;
}

/** After it, the next look at the session's pictures reads the folder. */
export function invalidateCache(liveSessionId: number): void {
  listings.delete(liveSessionId);
}

const takenTimes = new Set<number>();

/** Two pictures within a millisecond would have the same name. */
function nextTime(): number {
  let time = Date.now();
  while (takenTimes.has(time)) time += 1;
  takenTimes.add(time);
  return time;
}

/** Keeps a picture, a PNG in Base64, and gives the file's path. */
export async function saveLiveScreenshot(
  artistId: string,
  liveSessionId: number,
  base64: string,
): Promise<string> {
  const path = `${await ensureDir(artistId, liveSessionId)}/live_screenshot_${nextTime()}.png`;
  await files.write(path, bytesOfBase64(base64));
  invalidateCache(liveSessionId);
  return path;
}

/** A page of the session's pictures, newest first; empty past the end. */
export async function getLiveScreenshotsByLiveSessionId(
  artistId: string,
  liveSessionId: number,
  page = 0,
  pageSize = 30,
): Promise<LiveScreenshot[]> {
  const folder = await ensureDir(artistId, liveSessionId);
  const names = await getCachedFiles(artistId, liveSessionId);
  return Promise.all(
    names
      .slice(page * pageSize, (page + 1) * pageSize)
      .map(async (name) => ({ name, uri: await files.addressOf(`${folder}/${name}`) })),
  );
}

/** By which the session's newest picture is drawn. */
export async function getLatestLiveScreenshot(
  artistId: string,
  liveSessionId: number,
): Promise<string | undefined> {
  const [latest] = await getLiveScreenshotsByLiveSessionId(artistId, liveSessionId, 0, 1);
  return latest?.uri;
}

const inUse = new Map<number, number>();

/** Spares a session's pictures, also when it has ended, until the function that it gives is called. */
export function spareLiveScreenshots(liveSessionId: number): () => void {
  const count = (change: number) =>
    inUse.set(liveSessionId, (inUse.get(liveSessionId) ?? 0) + change);
  count(1);
  return () => count(-1);
}

/** Deletes the pictures of all the artist's sessions but these, and but those that somebody looks at. */
export async function deleteEndedLiveSessionScreenshotFolders(
  artistId: string,
  liveIds: readonly number[],
): Promise<void> {
  const folder = folderOfArtist(artistId);
  for (const name of await files.folders(folder)) {
    const liveSessionId = Number(name);
    if (liveIds.includes(liveSessionId) || inUse.get(liveSessionId)) continue;
    await files.remove(`${folder}/${name}`);
    invalidateCache(liveSessionId);
  }
}
