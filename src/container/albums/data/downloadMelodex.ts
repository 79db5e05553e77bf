import { getQueryClient } from '@/data';
import { files } from '@/platform/files';
import { getMelodexFolder, saveMelodexTrack } from './albumFiles';
import { melodexTracksQuery } from './useGetMelodexTracks';

type Download = Parameters<typeof saveMelodexTrack>[0];

interface Run {
  savedPart: number;
  listeners: Download['onProgress'][];
  isSaved: Promise<boolean>;
}

/** What is being downloaded, by the album's folder. */
const runs = new Map<string, Run>();

/**
 * Downloads what this device lacks of an album. It runs once, however many pages ask for it meanwhile, and
 * goes on when they are gone.
 */
export function downloadMelodex({ onProgress, ...album }: Download): Promise<boolean> {
  const albumDirectoryPath = getMelodexFolder();
  const folder = `${albumDirectoryPath}/${album.albumId}`;
  const run = runs.get(folder) ?? start(folder, { ...album, albumDirectoryPath });
  run.listeners.push(onProgress);
  onProgress(run.savedPart);
  return run.isSaved;
}

function start(folder: string, album: Omit<Download, 'onProgress'>): Run {
  const onProgress = (part: number) => {
    run.savedPart = Math.max(run.savedPart, part);
    run.listeners.forEach((listener) => listener(run.savedPart));
  };
  const isSaved = save(folder, { ...album, onProgress }).finally(() => runs.delete(folder));
  const run: Run = { savedPart: 0, listeners: [], isSaved };
  runs.set(folder, run);
  return run;
}

async function save(folder: string, download: Download, heldBefore?: number): Promise<boolean> {
  try {
    return await saveMelodexTrack(download);
  } catch (failure) {
    // The addresses may have expired. A file that fails twice in a row has another reason.
    const held = (await files.list(folder)).length;
    if (held === heldBefore) throw failure;
    const albumTracks = await getQueryClient().fetchQuery({
      ...melodexTracksQuery(download.albumId),
      staleTime: 0,
    });
    return save(folder, { ...download, albumTracks }, held);
  }
}
