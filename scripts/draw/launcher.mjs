// Renders the pictures that the phone shows for the app: its icon and its launch screen.
// node scripts/draw/launcher.mjs
import { mkdir, writeFile } from 'node:fs/promises';
import { join } from 'node:path';
import { compress } from './compress.mjs';
import { assets, openBoard } from './render.mjs';

const SIZE = 512;
const MARK = '<use href="#tavio-mark" fill="#FBFBFB"/>';
const SHADOW =
  '<use href="#tavio-mark" transform="translate(0 1.8)" fill="#200F5E" opacity="0.35"/>';

const square = (content, viewBox) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${SIZE}" height="${SIZE}" viewBox="${viewBox}">${content}</svg>`;

const pictures = {
  icon: square(`<use href="#app-ground"/>${SHADOW}${MARK}`, '0 0 64 64'),
  // The phone cuts its own shape out of these two; only the middle two thirds are sure to stay.
  'adaptive-ground': square('<rect width="64" height="64" fill="url(#violet)"/>', '0 0 64 64'),
  'adaptive-mark': square(`${SHADOW}${MARK}`, '-18 -18 100 100'),
  launch: square(MARK, '4 4 56 56'),
};

const board = await openBoard();
const folder = join(assets, 'launcher');
await mkdir(folder, { recursive: true });
for (const [name, svg] of Object.entries(pictures)) {
  await writeFile(join(folder, `${name}.png`), compress(await board.draw(svg, 1)));
}
await board.close();
