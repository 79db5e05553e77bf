/** Pictures and videos on their way from the app to the phone's photo library or to other apps. */
export interface PhotoLibrary {
  /** Decodes Base64 data into a new file of the app's cache. Resolves with its address. */
  writeToCache(base64: string, name: string): Promise<string>;
  /** Fails unless the server answers with the file. */
  downloadToCache(url: string, name: string): Promise<string>;
  /** The file leaves its place. When the library knows the name already, it gets a number. */
  save(address: string, name: string): Promise<void>;
  /** Opens the system's share sheet for a file or a web address. */
  share(address: string, mimeType: string): Promise<void>;
}
