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
