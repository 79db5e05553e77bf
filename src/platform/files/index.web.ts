import { missingFiles, type BrowserStart } from '../phone/start';
import type { FileStore } from './contract';
import { inSteps } from './inSteps';
import { watchForStandstill } from './standstill';
import { isFinished, unfinished } from './unfinished';

/** The types of browsers don't know yet what all of them can do. */
type MovableFile = FileSystemFileHandle & {
  move(folder: FileSystemDirectoryHandle, name: string): Promise<void>;
};

const isMissing = (error: unknown) =>
  error instanceof DOMException && ['NotFoundError', 'TypeMismatchError'].includes(error.name);

async function orNothing<Found>(found: Promise<Found>): Promise<Found | undefined> {
  try {
    return await found;
  } catch (error) {
    if (isMissing(error)) return undefined;
    throw error;
  }
}

/** The folder of the origin's private files at these names. */
async function folderAt(names: string[], create = false) {
  let folder = await navigator.storage.getDirectory();
  for (const name of names) folder = await folder.getDirectoryHandle(name, { create });
  return folder;
}

/** The folder that a path lies in, and its name there. */
async function placeOf(path: string, create = false) {
  const names = path.split('/');
  const name = names.pop()!;
  return { folder: await folderAt(names, create), name };
}

async function open(path: string): Promise<File> {
  const { folder, name } = await placeOf(path);
  return (await folder.getFileHandle(name)).getFile();
}

const addresses = new Map<string, string>();

function forgetAddresses(path: string) {
  for (const [known, address] of addresses) {
    if (known !== path && !known.startsWith(`${path}/`)) continue;
    URL.revokeObjectURL(address);
    addresses.delete(known);
  }
}

async function save(path: string, fill: (target: FileSystemWritableFileStream) => Promise<void>) {
  const { folder, name } = await placeOf(path, true);
  const part = (await folder.getFileHandle(unfinished(name), { create: true })) as MovableFile;
  const target = await part.createWritable();
  try {
    await fill(target);
    await target.close();
    await part.move(folder, name);
  } catch (error) {
    await target.abort().catch(() => undefined);
    await folder.removeEntry(part.name).catch(() => undefined);
    throw error;
  }
  forgetAddresses(path);
}

async function download(url: string, path: string, onProgress?: (part: number) => void) {
  const { signal, moveOn, stop } = watchForStandstill(path);
  try {
    const answer = await fetch(url, { signal });
    if (!answer.ok || !answer.body) throw new Error(`The download of ${path}: ${answer.status}`);
    const report = inSteps(onProgress);
    const length = Number(answer.headers.get('content-length'));
    const reader = answer.body.getReader();
    await save(path, async (target) => {
      let bytes = 0;
      for (let piece = await reader.read(); !piece.done; piece = await reader.read()) {
        moveOn();
        await target.write(piece.value);
        bytes += piece.value.length;
        report(bytes, length);
      }
    });
  } finally {
    stop();
  }
}

async function removeAll(path: string) {
  const place = await orNothing(placeOf(path));
  if (place) await orNothing(place.folder.removeEntry(place.name, { recursive: true }));
  forgetAddresses(path);
}

async function fill(given: BrowserStart['files'] | null) {
  if (!given) return;
  await removeAll(files.documentsFolder);
  const puts = Object.entries(given).map(async ([name, { text, url }]) => {
    const path = `${files.documentsFolder}/${name}`;
    if (text !== undefined) await save(path, (target) => target.write(text));
    else if (url) await download(url, path);
  });
  await Promise.all(puts);
  missingFiles.forget();
}

let filled: Promise<void> | undefined;

/** A phone that is opened as somebody holds that person's files, and no others. */
const ready = () => (filled ??= fill(missingFiles.read()));

async function namesIn(path: string, kind: FileSystemHandleKind): Promise<string[]> {
  await ready();
  const folder = await orNothing(folderAt(path.split('/')));
  const names: string[] = [];
  for await (const entry of folder?.values() ?? []) {
    if (entry.kind === kind) names.push(entry.name);
  }
  return names;
}

export const files: FileStore = {
  documentsFolder: 'documents',

  exists: async (path) => {
    await ready();
    return (await orNothing(open(path))) !== undefined;
  },

  readText: async (path) => {
    await ready();
    return (await open(path)).text();
  },

  write: async (path, content) => {
    await ready();
    await save(path, (target) => target.write(content));
  },

  download: async (url, path, { onProgress } = {}) => {
    await ready();
    await download(url, path, onProgress);
  },

  list: async (path) => (await namesIn(path, 'file')).filter(isFinished),

  folders: (path) => namesIn(path, 'directory'),

  makeFolder: async (path) => {
    await ready();
    await folderAt(path.split('/'), true);
  },

  remove: async (path) => {
    await ready();
    await removeAll(path);
  },

  addressOf: async (path) => {
    await ready();
    const known = addresses.get(path);
    if (known) return known;
    const address = URL.createObjectURL(await open(path));
    addresses.set(path, address);
    return address;
  },
};
