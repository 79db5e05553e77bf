import { existsSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';

const here = dirname(fileURLToPath(import.meta.url));
const isDrawn = (file: string) => existsSync(join(here, file));

/** The rooms' picture of this name, or another one where nobody has drawn it. */
export const roomPicture = (name: string, standIn: string): string =>
  isDrawn(`pictures/rooms/${name}.webp`) ? `/assets/rooms/${name}.webp` : standIn;

/** The rooms' clip of this name, or another one where nobody has filmed it. */
export const roomClip = (name: string): string =>
  isDrawn(`videos/rooms/${name}`) ? `/assets/rooms/${name}` : '/assets/clip-vellora.mp4';
