import { AppLogger } from '@/core/logger';
import { getCachedMe } from '@/data';
import type { AlbumTrackDownloadRes, MelodexInfo } from '@/domain/albums';
import { files } from '@/platform/files';
import { shell } from '@/platform/shell';

const metadataFileName = 'serialNo.txt';

/** Where the signed-in user's albums lie on this device. */
export function getMelodexPath() {
  const userId = getCachedMe()?.id;
  if (!userId) return undefined;
  return {
    albumDirectoryPath: [files.documentsFolder, userId, 'melodex'].join('/'),
    metadataFileName,
  };
}

export function getMelodexFolder(): string {
  const path = getMelodexPath();
  if (!path) throw new Error('melodexPath is not found');
  return path.albumDirectoryPath;
}

export function parseTrackFileNameFromUrl(url: string): string {
  const [address = ''] = url.split('?');
  return address.slice(address.lastIndexOf('/') + 1);
}

export const readAndParseMetadataFile = async (path: string): Promise<string[]> =>
  (await files.readText(path)).split(/[,\s]+/).filter(Boolean);

interface InFolder {
  albumId: string;
  /** Whoever works for long takes it beforehand: somebody else may have signed in since. */
  albumDirectoryPath?: string;
}

/** Records on this device that the user has registered this copy of the album. */
export async function updateMelodexMetadata({
  albumId,
  serial,
  albumDirectoryPath = getMelodexFolder(),
}: InFolder & { serial: string }): Promise<void> {
  const path = [albumDirectoryPath, albumId, metadataFileName].join('/');
  const known = (await files.exists(path)) ? await readAndParseMetadataFile(path) : [];
  const wanted = serial.trim();
  if (!known.includes(wanted)) await files.write(path, [...known, wanted].join(', '));
}

/** Phones end downloads of apps that lie behind others. Such a one begins again with the app's return. */
async function download(url: string, path: string, onProgress: (part: number) => void) {
  let wasBehind = shell.appState() !== 'active';
  const stop = shell.onAppState((state) => (wasBehind ||= state !== 'active'));
  try {
    await files.download(url, path, { onProgress });
  } catch (error) {
    if (!wasBehind) throw error;
    await inFront();
    await download(url, path, onProgress);
  } finally {
    stop();
  }
}

const inFront = () =>
  new Promise<void>((resolve) => {
    if (shell.appState() === 'active') return resolve();
    const stop = shell.onAppState((state) => {
      if (state !== 'active') return;
      stop();
      resolve();
    });
  });

/** Downloads the tracks that this device lacks. There is nothing to save for an album without tracks. */
export async function saveMelodexTrack({
  albumTracks,
  albumId,
  onProgress,
  albumDirectoryPath = getMelodexFolder(),
}: InFolder & {
  albumTracks: AlbumTrackDownloadRes[];
  onProgress: (part: number) => void;
}): Promise<boolean> {
  let reported = 0;
  for (const [done, { fileAccessUrl }] of albumTracks.entries()) {
    const name = parseTrackFileNameFromUrl(fileAccessUrl);
    const path = [albumDirectoryPath, albumId, name].join('/');
    if (await files.exists(path)) continue;
    await download(fileAccessUrl, path, (part) => {
      const all = (done + part) / albumTracks.length;
      // A file that begins again has been further before.
      if (all > reported) onProgress((reported = all));
    });
  }
  return albumTracks.length > 0;
}

/** Whether this device holds all these tracks of the album. */
export async function hasAllTracks(albumId: string, tracks: { hid: string }[]): Promise<boolean> {
  const folder = getMelodexFolder();
  for (const { hid } of tracks) {
    if (!(await files.exists(`${folder}/${albumId}/${hid}.mp3`))) return false;
  }
  return true;
}

/** Those of the server's albums that this device holds, and how many copies of each. */
export async function getRefinedMelodexList(serverList: MelodexInfo[]): Promise<MelodexInfo[]> {
  const path = getMelodexPath();
  const held: MelodexInfo[] = [];
  if (!path) return held;
  try {
    for (const album of serverList) {
      const serials = [path.albumDirectoryPath, album.albumId, metadataFileName].join('/');
      if (!(await files.exists(serials))) continue;
      held.push({ ...album, count: (await readAndParseMetadataFile(serials)).length });
    }
  } catch (error) {
    AppLogger.error('error', error);
  }
  return held;
}
