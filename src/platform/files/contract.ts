export interface DownloadOptions {
  /**
   * Hears which part of the file is there, up to 1, about every twentieth of it. It hears nothing while
   * the server doesn't say how long the file is.
   */
  onProgress?: (part: number) => void;
}

/**
 * The app's own files, which nobody else reads and which outlive a restart. A path begins with
 * `documentsFolder`. A file is there whole or not at all: what breaks off leaves the former one in place.
 */
export interface FileStore {
  documentsFolder: string;
  exists(path: string): Promise<boolean>;
  readText(path: string): Promise<string>;
  /** Makes missing folders, as a download does, and replaces a file that is there. */
  write(path: string, content: string | Uint8Array<ArrayBuffer>): Promise<void>;
  download(url: string, path: string, options?: DownloadOptions): Promise<void>;
  /** The names of the files in a folder; none when there is no such folder. */
  list(folder: string): Promise<string[]>;
  /** The names of the folders in a folder; none when there is no such folder. */
  folders(folder: string): Promise<string[]>;
  /** With all folders above it. One that is there stays as it is. */
  makeFolder(path: string): Promise<void>;
  /** Deletes a file, or a folder with all that it holds. */
  remove(path: string): Promise<void>;
  /** By which a picture is drawn and a track played. */
  addressOf(path: string): Promise<string>;
}
