import { existsSync } from 'node:fs';
import { fileURLToPath } from 'node:url';

const folder = fileURLToPath(new URL('pictures/rooms/', import.meta.url));

/** The room's picture of this name, and until it is drawn another one. */
export const roomPicture = (name: string, standIn: string): string =>
  existsSync(`${folder}${name}.webp`) ? `/assets/rooms/${name}.webp` : standIn;

const clips = fileURLToPath(new URL('videos/rooms/', import.meta.url));

/** A clip, named with its ending. */
export const roomClip = (name: string): string =>
  existsSync(clips + name) ? `/assets/rooms/${name}` : '/assets/clip-vellora.mp4';
