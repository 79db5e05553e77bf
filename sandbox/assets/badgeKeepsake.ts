import UPNG from 'upng-js';
import { assetAt } from './index';
import { dateLine, titleLine } from './keepsakeLines';

interface Sheet {
  width: number;
  height: number;
  /** One number for each pixel. */
  pixels: Uint32Array<ArrayBuffer>;
}

function open(name: string): Sheet {
  const picture = UPNG.decode(assetAt(`/assets/badges/${name}.png`)!.body as Buffer);
  const { width, height } = picture;
  return { width, height, pixels: new Uint32Array(UPNG.toRGBA8(picture)[0]!) };
}

interface Cut {
  from: readonly [x: number, y: number];
  to: readonly [x: number, y: number];
  width: number;
  height: number;
}

function paste(sheet: Sheet, print: Sheet, { from, to, width, height }: Cut) {
  for (let row = 0; row < height; row += 1) {
    const start = (from[1] + row) * print.width + from[0];
    const line = print.pixels.subarray(start, start + width);
    sheet.pixels.set(line, (to[1] + row) * sheet.width + to[0]);
  }
}

export interface Keepsake {
  /** Name of the badge's picture. */
  picture: string;
  /** Which of the printed titles. */
  title: number;
  /** "yyyy.MM.dd" */
  date: string;
}

/** The picture of a badge that a fan saves, as a PNG. */
export function badgeKeepsake({ picture, title, date }: Keepsake): Buffer {
  const sheet = open(`${picture}-keepsake`);
  const { width } = sheet;
  const { top, height } = titleLine;
  paste(sheet, open('titles'), { from: [0, title * height], to: [0, top], width, height });

  const digits = open('digits');
  const { digit, signs } = dateLine;
  // A point takes half the room of a digit.
  const widths = [...date].map((sign) => (sign === '.' ? digit / 2 : digit));
  let left = Math.round((width - widths.reduce((sum, one) => sum + one, 0)) / 2);
  for (const [at, sign] of [...date].entries()) {
    const across = widths[at]!;
    paste(sheet, digits, {
      from: [signs.indexOf(sign) * digit + (digit - across) / 2, 0],
      to: [left, dateLine.top],
      width: across,
      height: dateLine.height,
    });
    left += across;
  }
  return Buffer.from(UPNG.encode([sheet.pixels.buffer], width, sheet.height, 0));
}
