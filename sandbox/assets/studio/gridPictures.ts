/*
 * Draws the pictures that belong to a grid of cards: the small icon of an edition, and the image
 * shared once a grid is complete. Both place their cards by `ring`, steps around a middle that is
 * left free for the star or the reward. The icon is laid out in 40 units, while the share image
 * reckons everything from its width.
 */
import { hands, plainHand } from '../marks';
import { alpha, layer, linear, mix, scoped, underWhite, type Pen, type Point } from './brush';
import { drawCardFront } from './cardFront';
import type { CardSubject } from './cardStock';
import { stages } from './cast';
import { LILAC, halo, holdCard, sparkle } from './props';
import { drawScene, drawWord, star } from './scenes';

/** How the cards of an edition lie: around the reward in a cross or in a ring, or as pairs of a unit. */
export type GridShape = 'cross' | 'ring' | 'unit';

/**
 * Row by row from the top left; `x || y` drops the middle, which leaves eight places. The share
 * image pairs them with `around` by index, so this order matters.
 */
const ring: readonly Point[] = [-1, 0, 1].flatMap((y) =>
  [-1, 0, 1].filter((x) => x || y).map((x): Point => [x, y]),
);
/**
 * A cross keeps the four places where x or y is 0. A unit has none, as its two cards are drawn
 * separately.
 */
const cells: Readonly<Record<GridShape, readonly Point[]>> = {
  cross: ring.filter(([x, y]) => !x || !y),
  ring,
  unit: [],
};

/** The icon of an edition in the colour of its season, 40 units wide. */
export function drawEditionIcon(size: number, shape: GridShape, colour: string): Pen {
  const pen = layer(size, size);
  pen.scale(size / 40, size / 40);
  const dark = underWhite(colour, '#12042e');
  pen.beginPath();
  pen.roundRect(0, 0, 40, 40, 11);
  pen.fillStyle = linear(
    pen,
    [4, 0],
    [34, 40],
    [
      [0, mix(colour, '#ffffff', 0.25)],
      [0.45, mix(colour, dark, 0.45)],
      [1, mix(dark, '#12042e', 0.35)],
    ],
  );
  pen.fill();
  const card = ([x, y]: Point, width: number, turn: number, paper: string) =>
    scoped(pen, () => {
      pen.translate(x, y);
      pen.rotate((turn * Math.PI) / 180);
      pen.shadowColor = alpha('#12042e', 0.4);
      // The blur is in pixels, whatever the scale: an icon of 80 gets 3.
      pen.shadowBlur = (size / 40) * 1.5;
      const height = (width * 17) / 11;
      pen.beginPath();
      pen.roundRect(-width / 2, -height / 2, width, height, width * 0.2);
      pen.fillStyle = paper;
      pen.fill();
    });
  // All eight places are drawn for both shapes; those the edition does not use are only faint.
  for (const [x, y] of ring)
    if (shape !== 'unit')
      card(
        [20 + x * 8.2, 20 + y * 10.6],
        6.4,
        0,
        cells[shape].some((cell) => cell[0] === x && cell[1] === y)
          ? 'rgba(255,255,255,0.92)'
          : 'rgba(255,255,255,0.2)',
      );
  if (shape === 'unit') {
    card([13.5, 20.5], 11.5, -13, 'rgba(255,255,255,0.72)');
    card([26.5, 20.5], 11.5, 13, 'rgba(255,255,255,0.95)');
  }
  const reach = shape === 'unit' ? 9 : 7;
  scoped(pen, () => {
    pen.translate(20, 20);
    pen.beginPath();
    for (let point = 0; point < 8; point += 1) {
      // Long and short points alternate, clockwise from the top: with a reach of 7 they lie 7 and
      // 2.1 from the middle, which makes a star of four rays.
      const away = point % 2 ? reach * 0.3 : reach;
      pen.lineTo(Math.sin((point * Math.PI) / 4) * away, -Math.cos((point * Math.PI) / 4) * away);
    }
    pen.closePath();
    // Stroked before the fill, which then covers the inner half of the line and leaves a dark rim
    // one unit wide.
    pen.lineWidth = 2;
    pen.strokeStyle = dark;
    pen.stroke();
    pen.fillStyle = '#ffe173';
    pen.fill();
  });
  pen.beginPath();
  // Half a unit inwards, so that a line one unit wide stays inside the icon.
  pen.roundRect(0.5, 0.5, 39, 39, 10.5);
  pen.lineWidth = 1;
  pen.strokeStyle = 'rgba(255,255,255,0.35)';
  pen.stroke();
  return pen;
}

/** What a fan shares of a completed grid: the cards around the reward, on the artist's stage. */
export function drawGridShare(
  width: number,
  reward: CardSubject,
  around: readonly CardSubject[],
): Pen {
  const height = Math.round(width * 1.25);
  const pen = layer(width, height);
  const { artist, season } = reward;
  // The key is lower case, artist and season joined by a hyphen. Each pair that is shared needs
  // its entry in `stages`.
  const stage = stages[`${artist}-${season}`.toLowerCase()]!;
  scoped(pen, () => {
    pen.scale(width / 300, width / 300);
    drawScene(pen, stage.scene, stage.colours, `${artist} share`);
  });
  pen.fillStyle = alpha(stage.colours.deep, 0.55);
  pen.fillRect(0, 0, width, height);
  const middle: Point = [width / 2, height * 0.44];
  halo(pen, middle, width * 0.62, stage.colours.accent, 0.75);
  const across = width * 0.2;
  const down = (across * 17) / 11;
  // Needs eight cards in the order of `ring`. Gaps are a tenth of a card both ways: at a width of
  // 1000 cards are 200 by 309, and the steps 220 and 329.
  for (const [index, [x, y]] of ring.entries())
    holdCard(pen, drawCardFront(Math.round(across), around[index]!), {
      at: [middle[0] + x * across * 1.1, middle[1] + y * (down + across * 0.1)],
      width: across,
    });
  // After the others, because it covers their inner edges: at a width of 1000 it reaches 160 to
  // each side, and the neighbours begin at 120.
  holdCard(pen, drawCardFront(Math.round(across * 1.7), reward), {
    at: middle,
    width: across * 1.6,
    turn: -4,
    light: '#ffffff',
  });
  scoped(pen, () => {
    // The sparkles fill a square as wide as the picture; this centres it on the reward.
    pen.translate(0, middle[1] - width / 2);
    sparkle(pen, `${artist} share`, 22, width);
  });
  pen.fillStyle = '#ffffff';
  // Stays set for both words and the stars, which keeps them readable on a bright stage.
  pen.shadowColor = alpha(stage.colours.deep, 0.8);
  pen.shadowBlur = width * 0.03;
  drawWord(pen, artist, hands[artist]!, [width / 2, height * 0.875], width * 0.07, 'middle');
  drawWord(pen, season, plainHand, [width / 2, height * 0.948], width * 0.02, 'middle');
  for (const side of [-1, 1])
    star(pen, width * (0.5 + side * 0.34), height * 0.903, width * 0.03, LILAC);
  return pen;
}
