import { hands, plainHand } from '../marks';
import { alpha, chance, layer, linear, mix, scoped, underWhite, type Pen } from './brush';
import {
  CARD_HEIGHT,
  CARD_WIDTH,
  CORNER,
  GOLD,
  SPINE,
  facets,
  fillFrame,
  rainbow,
  roundedCard,
  type CardSubject,
} from './cardStock';
import { stages } from './cast';
import { drawWord, star } from './scenes';

/** One back for all cards of a class and season. The app prints number and code on the right half. */
export function drawCardBack(
  width: number,
  subject: Omit<CardSubject, 'member' | 'no' | 'colour'>,
): Pen {
  const unit = width / CARD_WIDTH;
  const pen = layer(width, Math.round((width * 17) / 11));
  pen.scale(unit, unit);
  const stage = stages[`${subject.artist}-${subject.season}`.toLowerCase()]!;
  const { deep, accent } = stage.colours;
  const next = chance(`back ${subject.season} ${subject.class}`);
  const hand = hands[subject.artist]!;
  roundedCard(pen);
  pen.clip();

  let print = '#ffffff';
  if (subject.class === 'Premier') {
    print = '#7a4c14';
    pen.fillStyle = linear(pen, [0, 0], [CARD_WIDTH, CARD_HEIGHT], GOLD);
    pen.fillRect(0, 0, CARD_WIDTH, CARD_HEIGHT);
  } else if (subject.class === 'Special' && subject.category === 'A') {
    print = '#4a3a86';
    pen.fillStyle = rainbow(pen, [0, 0], [CARD_WIDTH, CARD_HEIGHT], 1);
    pen.fillRect(0, 0, CARD_WIDTH, CARD_HEIGHT);
    facets(pen, next);
  } else if (subject.class === 'Motion') {
    pen.fillStyle = linear(
      pen,
      [0, 0],
      [CARD_WIDTH, CARD_HEIGHT],
      [
        [0, '#0b0912'],
        [0.6, mix(deep, '#0b0912', 0.4)],
        [1, mix(accent, '#0b0912', 0.55)],
      ],
    );
    pen.fillRect(0, 0, CARD_WIDTH, CARD_HEIGHT);
  } else {
    fillFrame(pen, subject, deep);
    if (subject.class === 'Special') facets(pen, next);
  }

  // The name runs over the whole back like woven cloth.
  scoped(pen, () => {
    pen.fillStyle = alpha(print, 0.1);
    pen.translate(150, 232);
    pen.rotate(-0.42);
    for (let row = -13; row <= 13; row += 1)
      for (let column = -2; column <= 2; column += 1)
        drawWord(
          pen,
          subject.artist,
          hand,
          [column * 150 + (row % 2) * 75, row * 26],
          13,
          'middle',
        );
  });
  pen.lineWidth = 1.2;
  pen.strokeStyle = alpha(print, 0.75);
  roundedCard(pen, 9, 7);
  pen.stroke();
  pen.fillStyle = print;
  drawWord(pen, subject.artist[0]!, hand, [26, 32], 92);
  drawWord(pen, subject.artist, hand, [27, CARD_HEIGHT - 52], 16);
  drawWord(pen, `${subject.season} ${subject.class}`, plainHand, [27, CARD_HEIGHT - 30], 6.4);
  star(pen, 34, 232, 12, print);
  // A calm ground under the code and the number.
  pen.fillStyle = print === '#ffffff' ? alpha(deep, 0.42) : 'rgba(255,255,255,0.55)';
  pen.beginPath();
  pen.roundRect(138, 277, 97, 97, 8);
  pen.roundRect(240, 26, SPINE, 410, 8);
  pen.fill();
  return pen;
}

/** The member's band: a strip along the right edge and a fine frame, clear elsewhere. */
export function drawBand(width: number, artist: string, colour: string): Pen {
  const unit = width / CARD_WIDTH;
  const pen = layer(width, Math.round((width * 17) / 11));
  pen.scale(unit, unit);
  roundedCard(pen);
  pen.clip();
  pen.fillStyle = underWhite(colour, '#160a2e');
  pen.fillRect(CARD_WIDTH - SPINE, 0, SPINE, CARD_HEIGHT);
  pen.fillStyle = colour;
  pen.fillRect(CARD_WIDTH - SPINE - 2, 0, 2, CARD_HEIGHT);
  roundedCard(pen, 1.5, CORNER - 1);
  pen.lineWidth = 3;
  pen.strokeStyle = colour;
  pen.stroke();
  for (const y of [13, CARD_HEIGHT - 13]) star(pen, CARD_WIDTH - SPINE / 2, y, 6, '#ffffff');
  return pen;
}

const MODULES = 25;
/** The squares in three corners, by which such codes are found. */
const FINDER = 7;

/** The mark on the back of an artist's cards, made up to look like a code, around their initial. */
export function drawCode(width: number, artist: string, colour: string): Pen {
  const quiet = 2;
  const unit = width / (MODULES + 2 * quiet);
  const pen = layer(width, width);
  pen.scale(unit, unit);
  pen.fillStyle = '#ffffff';
  pen.beginPath();
  pen.roundRect(0, 0, MODULES + 2 * quiet, MODULES + 2 * quiet, 2);
  pen.fill();
  pen.translate(quiet, quiet);

  const ink = underWhite(colour, '#160a2e');
  const next = chance(`code ${artist}`);
  const last = MODULES - FINDER;
  const isFree = (x: number, y: number) =>
    !(x <= FINDER && y <= FINDER) &&
    !(x >= last - 1 && y <= FINDER) &&
    !(x <= FINDER && y >= last - 1) &&
    Math.hypot(x - 12, y - 12) > 4.6;
  pen.fillStyle = ink;
  for (let y = 0; y < MODULES; y += 1)
    for (let x = 0; x < MODULES; x += 1) {
      const isDark = next() < 0.5;
      if (isDark && isFree(x, y)) pen.fillRect(x, y, 1.02, 1.02);
    }
  for (const [x, y] of [
    [0, 0],
    [last, 0],
    [0, last],
  ] as const) {
    pen.lineWidth = 1;
    pen.strokeStyle = ink;
    pen.beginPath();
    pen.roundRect(x + 0.5, y + 0.5, FINDER - 1, FINDER - 1, 1);
    pen.stroke();
    pen.beginPath();
    pen.roundRect(x + 2, y + 2, 3, 3, 0.6);
    pen.fill();
  }
  drawWord(pen, artist[0]!, hands[artist]!, [12.5, 9.7], 5.6, 'middle');
  return pen;
}
