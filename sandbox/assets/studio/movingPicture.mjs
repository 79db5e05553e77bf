import { Buffer } from 'node:buffer';
import { GIFEncoder, applyPalette, quantize } from 'gifenc';
import { pixels } from '../../../scripts/draw/compress.mjs';

/**
 * A GIF that shows one PNG after the other.
 * @param {readonly Buffer[]} frames
 * @param {number} delay Milliseconds for each.
 */
export function movingPicture(frames, delay) {
  const gif = GIFEncoder();
  for (const frame of frames) {
    const { width, height, data } = pixels(frame);
    const palette = quantize(data, 64);
    gif.writeFrame(applyPalette(data, palette), width, height, { palette, delay });
  }
  gif.finish();
  return Buffer.from(gif.bytes());
}
