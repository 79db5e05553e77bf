// The row of cards that passes behind the one that a fan gives for a spin.
import { compress, repeat } from './compress.mjs';
import { animation, embeddedImage, imageLayer, steady } from './lottie.mjs';

/** The row moves on by so much and begins again, so it has to repeat itself after it. */
const STEP = 272;
const WIDTH = 1296;
const HEIGHT = 320;

const card = (x, face) =>
  `<use href="#card-back" style="--face: url(#${face})" transform="translate(${x} 157) rotate(9) scale(1.600)"/>`;

// Fanned out, each card over the last. What crosses an edge of the tile comes in again at the other.
const row = [-2, -1, 0, 1, 2, 3]
  .map((at) => card((at * STEP) / 2, at % 2 ? 'pink' : 'violet'))
  .join('');

const tile = `<svg xmlns="http://www.w3.org/2000/svg" width="${STEP}" height="${HEIGHT}" viewBox="0 0 ${STEP} ${HEIGHT}"><g opacity="0.860">${row}</g></svg>`;

export async function spinStage(board) {
  const picture = repeat(compress(await board.draw(tile, 1), 200), WIDTH);
  return animation({
    name: 'spin stage',
    width: 750,
    height: 708,
    frameRate: 29,
    frames: 156,
    assets: [embeddedImage('row', WIDTH, HEIGHT, picture)],
    layers: [
      imageLayer('row', 'row', {
        anchor: [WIDTH / 2, HEIGHT / 2, 0],
        position: steady([0, [238, 353.5, 0]], [156, [238 + STEP, 353.5, 0]]),
      }),
    ],
  });
}
