import { Directory, File, Paths } from 'expo-file-system';
import type { FileStore } from './contract';
import { inSteps } from './inSteps';
import { watchForStandstill } from './standstill';
import { isFinished, unfinished } from './unfinished';

const finish = (part: File, path: string) => part.move(new File(path), { overwrite: true });

function namesIn(path: string, kind: typeof File | typeof Directory): string[] {
  const folder = new Directory(path);
  if (!folder.exists) return [];
  return folder
    .list()
    .filter((entry) => entry instanceof kind)
    .map(({ name }) => decodeURIComponent(name));
}

export const files: FileStore = {
  documentsFolder: Paths.document.uri.replace(/\/$/, ''),

  exists: async (path) => new File(path).exists,

  readText: (path) => new File(path).text(),

  write: async (path, content) => {
    const part = new File(unfinished(path));
    part.create({ intermediates: true, overwrite: true });
    part.write(content);
    await finish(part, path);
  },

  download: async (url, path, { onProgress } = {}) => {
    const part = new File(unfinished(path));
    const report = inSteps(onProgress);
    const { signal, moveOn, stop } = watchForStandstill(path);
    const task = File.createDownloadTask(url, part, {
      signal,
      onProgress: ({ bytesWritten, totalBytes }) => {
        moveOn();
        report(bytesWritten, totalBytes);
      },
    });
    await task.downloadAsync().finally(stop);
    await finish(part, path);
  },

  list: async (path) => namesIn(path, File).filter(isFinished),

  folders: async (path) => namesIn(path, Directory),

  makeFolder: async (path) => new Directory(path).create({ intermediates: true, idempotent: true }),

  remove: async (path) => {
    const found = [new File(path), new Directory(path)].find(({ exists }) => exists);
    found?.delete();
  },

  addressOf: async (path) => new File(path).uri,
};
