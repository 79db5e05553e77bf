import { existsSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';

const folder = join(dirname(fileURLToPath(import.meta.url)), 'pictures/rooms/');

/** The room's picture of this name, and until it is drawn another one. */
export const roomPicture = (name: string, standIn: string): string =>
  existsSync(`${folder}${name}.webp`) ? `/assets/rooms/${name}.webp` : standIn;
