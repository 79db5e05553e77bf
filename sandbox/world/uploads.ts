export interface Upload {
  type: string;
  content: Buffer;
}

/** Files that people have sent, under the addresses that the server gives out for them. */
export class Uploads {
  private files: Upload[] = [];

  /** The new file's path on the sandbox. */
  add(file: Upload): string {
    return `/uploads/${this.files.push(file)}`;
  }
  get(number: number): Upload | undefined {
    return this.files[number - 1];
  }
}
