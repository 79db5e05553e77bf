import { readFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';

const folder = fileURLToPath(new URL('../../src/design-system/fonts/android/', import.meta.url));

const fontFace = (family, weight, file) => {
  const data = readFileSync(`${folder}${file}`, 'base64');
  return `@font-face { font-family: ${family}; font-weight: ${weight}; src: url(data:font/ttf;base64,${data}) }`;
};

/** The app's fonts, as rules of a style sheet. */
export const fonts = [
  fontFace('Pretendard', 500, 'text-medium.ttf'),
  fontFace('Pretendard', 600, 'text-semibold.ttf'),
  fontFace('Unbounded', 800, 'wide-extrabold.ttf'),
].join('');
