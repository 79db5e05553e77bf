/*
 * Keeps files and folders in memory and offers them through navigator.storage in the shape of the
 * browser's file handles. A folder maps names to entries, and a file knows the map it was created
 * in so that it can leave it when moved. Only the calls defined here are available.
 */
import { Blob } from 'node:buffer';

type Part = string | Uint8Array;
type Entries = Map<string, MemoryFile | MemoryFolder>;

/** Stands in for the browser's private files, which the tests' page lacks. */
class MemoryFile {
  readonly kind = 'file';
  data = new Blob([]);
  constructor(
    public name: string,
    private home: Entries,
  ) {}
  getFile = async () => this.data;
  createWritable = async () => {
    // Parts are gathered apart and replace the file's content at close. An abort, or a writer that
    // is never closed, therefore leaves the old content, which the tests of broken downloads rely
    // on.
    const parts: Part[] = [];
    return {
      write: async (part: Part) => void parts.push(part),
      close: async () => void (this.data = new Blob(parts)),
      abort: async () => undefined,
    };
  };
  move = async (folder: MemoryFolder, name: string) => {
    // Taken out before it is entered again: the other way round, a move to the same name in the
    // same folder would delete the file. An entry already at the target is replaced.
    this.home.delete(this.name);
    this.name = name;
    folder.entries.set(name, this);
  };
}

class MemoryFolder {
  readonly kind = 'directory';
  readonly entries: Entries = new Map();
  constructor(public name = '') {}

  private find = async <Kind extends MemoryFile | MemoryFolder>(
    name: string,
    create: (() => Kind) | false,
  ) => {
    // An existing entry wins even when create is set, so opening a file to write it again does not
    // empty it.
    const found = this.entries.get(name) ?? (create && create());
    if (!found) throw new DOMException(name, 'NotFoundError');
    this.entries.set(name, found);
    return found as Kind;
  };
  getDirectoryHandle = (name: string, { create = false } = {}) =>
    this.find(name, create && (() => new MemoryFolder(name)));
  getFileHandle = (name: string, { create = false } = {}) =>
    this.find(name, create && (() => new MemoryFile(name, this.entries)));
  async *values() {
    yield* this.entries.values();
  }
  removeEntry = async (name: string) => {
    if (!this.entries.delete(name)) throw new DOMException(name, 'NotFoundError');
  };
}

export function providePrivateFiles(): void {
  const root = new MemoryFolder();
  // The root is made once per call, so files last from test to test until they are removed. The
  // property cannot be redefined, which allows one call per page.
  Object.defineProperty(navigator, 'storage', { value: { getDirectory: async () => root } });
}
