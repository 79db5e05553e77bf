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

function withPalette(data, width, height, colours) {
  const points = imageQ.utils.PointContainer.fromUint8Array(data, width, height);
  const colorDistanceFormula = 'euclidean';
  const palette = imageQ.buildPaletteSync([points], {
    colors: colours,
    paletteQuantization: 'wuquant',
    colorDistanceFormula,
  });
  return imageQ
    .applyPaletteSync(points, palette, {
      imageQuantization: 'floyd-steinberg',
      colorDistanceFormula,
    })
    .toUint8Array();
}
