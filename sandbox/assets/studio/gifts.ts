/*
 * Draws cards that still hide their front: closed, wrapped as a gift, or grey and torn. All of
 * them start from `closed`, which returns a pen still scaled to card units, so that a ribbon can
 * be added in the same measures. The finished card is then set on a larger sheet or cut in two.
 * Colours come from `paperOf`, and the seeds are fixed strings built from the category or the
 * paper's colour.
 */
import { TAVIO_MARK } from '../marks';
import { alpha, chance, layer, linear, mix, scoped, soft, type Pen, type Point } from './brush';
import { CARD_HEIGHT, CARD_WIDTH, facets, roundedCard } from './cardStock';
import { halo, holdCard, sparkle } from './props';
import { star } from './scenes';

// Cards that nobody has seen from the front yet, in the colours of a category's artists.

type Category = 'A' | 'B';

/** A wrapping: the paper's colours and the ribbon. */
interface Paper {
  from: string;
  to: string;
  ribbon: string;
}

export const paperOf: Record<Category, Paper> = {
  A: { from: '#a684ff', to: '#4b20bf', ribbon: '#ff8fd0' },
  B: { from: '#4f9dff', to: '#1b3fa8', ribbon: '#ff9a5c' },
};

/**
 * Built once while the module loads, so it can only be imported where `Path2D` exists, as in a
 * browser.
 */
const mark = new Path2D(TAVIO_MARK);

function drawMark(pen: Pen, colour: string) {
  scoped(pen, () => {
    // Read from the last step up: the mark's point (32, 32) moves to the origin, grows 3.4 times
    // and lands on the card's middle.
    pen.translate(CARD_WIDTH / 2, CARD_HEIGHT / 2);
    pen.scale(3.4, 3.4);
    pen.translate(-32, -32);
    pen.fillStyle = colour;
    pen.fill(mark);
  });
}

/** A closed card, 300 units wide. */
export function closed(width: number, from: string, to: string): Pen {
  // Rounded to whole pixels: a width of 520 gives 803.6, so 804.
  const pen = layer(width, Math.round((width * 17) / 11));
  pen.scale(width / CARD_WIDTH, width / CARD_WIDTH);
  roundedCard(pen);
  // The clip stays on the returned pen, so what a caller adds, such as the ribbon, ends at the
  // round corners too.
  pen.clip();
  pen.fillStyle = linear(
    pen,
    [0, 0],
    [CARD_WIDTH, CARD_HEIGHT],
    [
      [0, from],
      [1, to],
    ],
  );
  pen.fillRect(0, 0, CARD_WIDTH, CARD_HEIGHT);
  roundedCard(pen, 11, 8);
  pen.lineWidth = 2;
  pen.strokeStyle = 'rgba(255,255,255,0.5)';
  pen.stroke();
  drawMark(pen, 'rgba(255,255,255,0.25)');
  return pen;
}

const silk = (pen: Pen, from: Point, to: Point, colour: string) =>
  linear(pen, from, to, [
    [0, mix(colour, '#ffffff', 0.5)],
    [0.45, colour],
    [1, mix(colour, '#4a0a40', 0.45)],
  ]);

/** A bow around the origin, some 200 wide. */
function bow(pen: Pen, colour: string) {
  pen.lineWidth = 2.5;
  pen.strokeStyle = mix(colour, '#3a0a3a', 0.55);
  // The outline follows the fill, so that its full width lies on top. Each piece covers the ones
  // before it.
  const part = (path: string, from: Point, to: Point) => {
    const shape = new Path2D(path);
    pen.fillStyle = silk(pen, from, to, colour);
    pen.fill(shape);
    pen.stroke(shape);
  };
  // Only the right half is written out; the scale of -1 mirrors it. The gradients mirror with it,
  // so both loops shine alike.
  for (const side of [1, -1]) {
    scoped(pen, () => {
      pen.scale(side, 1);
      part('M2 6C22 34 34 66 38 104L58 86L78 92C68 54 44 22 14 2Z', [10, 0], [70, 100]);
      part('M0 0C22 -52 78 -78 104 -54C124 -34 108 8 72 18C44 26 18 18 0 0Z', [20, -60], [90, 30]);
      part('M0 0C26 -24 58 -38 78 -32C70 -12 38 6 0 0Z', [70, -30], [10, 10]);
    });
  }
  // The knot comes last because it hides where the tails and loops meet at the origin.
  part(
    'M-17 -15C-6 -21 6 -21 17 -15C21 -5 21 7 17 16C6 21 -6 21 -17 16C-21 7 -21 -5 -17 -15Z',
    [-14, -16],
    [16, 18],
  );
}

/** A wrapped card, with its ribbon tied. The sheet is a square, of which the card fills half the width. */
export function drawWrapped(size: number, { from, to, ribbon }: Paper): Pen {
  const pen = layer(size, size);
  // Drawn a little larger than it is shown: for a size of 600, 312 pixels wide against 294.
  const card = closed(Math.round(size * 0.52), from, to);
  facets(card, chance(`gift ${from}`));
  card.shadowColor = 'rgba(20,4,60,0.5)';
  // Canvas shadows ignore the pen's scale, so the blur is reckoned from the sheet's size.
  card.shadowBlur = size * 0.012;
  card.fillStyle = linear(
    card,
    [0, 0],
    [CARD_WIDTH, 0],
    [
      [0, mix(ribbon, '#ffffff', 0.4)],
      [0.5, ribbon],
      [1, mix(ribbon, '#4a0a40', 0.3)],
    ],
  );
  // In card units, on the scale that `closed` left. The bands are centred on 232 and 150, so they
  // cross in the card's middle, where the bow sits later.
  card.fillRect(0, 214, CARD_WIDTH, 36);
  card.fillRect(132, 0, 36, CARD_HEIGHT);
  holdCard(pen, card, {
    at: [size / 2, size / 2],
    width: size * 0.49,
    light: mix(from, '#ffffff', 0.4),
  });
  pen.translate(size / 2, size / 2);
  // The bow is laid out for a sheet of 600, so it spans about a third of any size.
  pen.scale(size / 600, size / 600);
  pen.shadowColor = 'rgba(20,4,60,0.55)';
  pen.shadowBlur = size * 0.02;
  bow(pen, ribbon);
  return pen;
}

/** Today's card, still closed. */
export function drawGift(size: number, category: Category): Pen {
  const paper = paperOf[category];
  const pen = layer(size, size);
  halo(pen, [size / 2, size / 2], size / 2, paper.from, 0.75);
  scoped(pen, () => {
    // The turn happens around the sheet's middle; without the two shifts the gift would swing
    // around the corner. Halo and sparkles stay outside and are not tilted.
    pen.translate(size / 2, size / 2);
    pen.rotate((-8 * Math.PI) / 180);
    pen.drawImage(drawWrapped(size, paper).canvas, -size / 2, -size / 2);
  });
  sparkle(pen, `gift ${category}`, 12, size);
  return pen;
}

/** The card that a fan came too late for: grey, and torn across. */
export function drawMissedCard(width: number, category: Category): Pen {
  const { from } = paperOf[category];
  const whole = closed(width, mix('#5a6670', from, 0.22), mix('#20262b', from, 0.12));
  const { width: across, height: down } = whole.canvas;
  const unit = across / CARD_WIDTH;
  const pen = layer(across, down);
  const next = chance(`torn ${category}`);
  // Fifteen points from x = -20 to 320, past both edges of the card. The line climbs from 282 to
  // 190 and jumps 5 to 18 units to alternate sides. Both halves use these same points, so their
  // edges match.
  const tear = Array.from({ length: 15 }, (_, step): Point => [
    (step / 14) * 340 - 20,
    282 - (step / 14) * 92 + (step % 2 ? -1 : 1) * (5 + next() * 13),
  ]);
  const half = (isUpper: boolean) => {
    const shape = new Path2D();
    // The shape starts 40 units outside the card, so only the tear itself cuts into the paper.
    shape.moveTo(-40, isUpper ? -40 : CARD_HEIGHT + 40);
    for (const [x, y] of tear) shape.lineTo(x, y);
    shape.lineTo(340, isUpper ? -40 : CARD_HEIGHT + 40);
    shape.closePath();
    scoped(pen, () => {
      pen.scale(unit, unit);
      pen.translate(CARD_WIDTH / 2, CARD_HEIGHT / 2);
      pen.rotate(((isUpper ? 2.4 : -1.6) * Math.PI) / 180);
      // Shrinking leaves some 10 units at each side, room for the tilted corners.
      pen.scale(0.93, 0.93);
      // The upper half goes 7 units up and the lower one 9 down, which opens the gap.
      pen.translate(-CARD_WIDTH / 2, -CARD_HEIGHT / 2 + (isUpper ? -7 : 9));
      scoped(pen, () => {
        pen.clip(shape);
        pen.drawImage(whole.canvas, 0, 0, CARD_WIDTH, CARD_HEIGHT);
      });
      // The white core of the paper shows along the tear.
      scoped(pen, () => {
        // The tear overshoots the card, so its pale line is clipped to the card's outline.
        roundedCard(pen);
        pen.clip();
        pen.beginPath();
        for (const [x, y] of tear) pen.lineTo(x, y);
        pen.lineWidth = 3;
        pen.strokeStyle = alpha('#d0d7dd', 0.5);
        pen.stroke();
      });
    });
  };
  soft(pen, 10 * unit, () => {
    pen.fillStyle = 'rgba(0,0,0,0.5)';
    pen.fillRect(across * 0.08, down * 0.08, across * 0.84, down * 0.86);
  });
  // The upper half comes second and lies on top wherever the two overlap.
  half(false);
  half(true);
  scoped(pen, () => {
    pen.scale(unit, unit);
    star(pen, 246, 70, 9, '#acb7bf', 0.6);
    star(pen, 52, 400, 7, '#acb7bf', 0.5);
  });
  return pen;
}
