import { Buffer } from 'node:buffer';
import * as imageQ from 'image-q';
import UPNG from 'upng-js';

/** Raw pixels of a PNG: four bytes each. */
export function pixels(png) {
  const image = UPNG.decode(png);
  const { width, height } = image;
  return { width, height, data: new Uint8Array(UPNG.toRGBA8(image)[0]) };
}

/** The same picture in at most `colours` colours, dithered: about a fifth of the size. */
export function compress(png, colours = 256) {
  const { width, height, data } = pixels(png);
  const used = new Set(new Uint32Array(data.buffer));
  const picture = used.size > colours ? withPalette(data, width, height, colours) : data;
  return Buffer.from(UPNG.encode([picture.slice().buffer], width, height, 0));
}

/** The picture beside itself, as often as fits into the width. */
export function repeat(png, width) {
  const tile = pixels(png);
  const data = new Uint8Array(width * tile.height * 4);
  for (let y = 0; y < tile.height; y++)
    for (let x = 0; x < width; x++) {
      const from = (y * tile.width + (x % tile.width)) * 4;
      data.set(tile.data.subarray(from, from + 4), (y * width + x) * 4);
    }
  return Buffer.from(UPNG.encode([data.buffer], width, tile.height, 0));
}

/** A picture of light in a single colour, of which only the opacity changes, in 32 steps. */
export function compressLight(png, [red, green, blue]) {
  const { width, height, data } = pixels(png);
  for (let at = 0; at < data.length; at += 4) {
    const opacity = Math.min(255, Math.round(data[at + 3] / 8) * 8);
    data.set(opacity ? [red, green, blue, opacity] : [0, 0, 0, 0], at);
  }
  return Buffer.from(UPNG.encode([data.buffer], width, height, 0));
}

/** Colours count by how much they show, so that a faint glow doesn't lose its hue to a shadow. */
const premultiplied = (data) =>
  data.map((value, at) => (at % 4 === 3 ? value : Math.round((value * data[at | 3]) / 255)));
const straight = (data) =>
  data.map((value, at) =>
    at % 4 === 3 ? value : Math.min(255, Math.round((value * 255) / (data[at | 3] || 1))),
  );

function withPalette(data, width, height, colours) {
  const points = imageQ.utils.PointContainer.fromUint8Array(premultiplied(data), width, height);
  const colorDistanceFormula = 'euclidean';
  const palette = imageQ.buildPaletteSync([points], {
    colors: colours,
    paletteQuantization: 'wuquant',
    colorDistanceFormula,
  });
  const reduced = imageQ.applyPaletteSync(points, palette, {
    imageQuantization: 'floyd-steinberg',
    colorDistanceFormula,
  });
  return straight(reduced.toUint8Array());
}
