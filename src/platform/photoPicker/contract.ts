/** A photo of the phone's library, as it lies there. Any of the details may be unknown. */
export interface PickedPhoto {
  uri: string;
  /** Its MIME type. */
  type?: string;
  name?: string;
  /** In bytes. */
  size?: number;
}

/** A photo that may leave the phone. */
export interface DrawnPhoto {
  uri: string;
  type: 'image/jpeg' | 'image/png';
  name: string;
}

/** What a multipart form takes: a file's address on the phone, its content in a browser. */
export type PhotoFile = Blob | DrawnPhoto;

export interface PhotoPicker {
  /**
   * Opens the phone's photo library for one photo, and resolves with nothing when the fan closes it.
   * While it is open, further calls wait for the same photo.
   */
  pick(): Promise<PickedPhoto | undefined>;
  /**
   * Draws a photo anew: upright, 4,096 pixels at most, and without what phones hide in the file, such as
   * the place where it was taken. Fails for files that hold no picture.
   */
  redraw(photo: PickedPhoto): Promise<DrawnPhoto>;
  /** The drawn photo as the part of a form. */
  toFile(photo: DrawnPhoto): Promise<PhotoFile>;
}
