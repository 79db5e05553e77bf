import { alpha, chance, clamp, glow, layer, scoped, type Pen, type Point } from './brush';
import { drawCardFront } from './cardFront';
import { GROUND, during, fill, keep, rays, scatter, type Reel } from './frames';
import { closed } from './gifts';
import { tearOpen } from './openingPack';
import { LILAC, VIOLET, halo, holdCard } from './props';
import { star } from './scenes';
import type { CardOf } from './slides';
import { burstOpen, dealCards } from './spinFilms';

// Short films, drawn frame by frame.

const AROUND = [
  [0, 0],
  [1, 0],
  [2, 0],
  [0, 1],
  [2, 1],
  [0, 2],
  [1, 2],
  [2, 2],
] as const;
/** Cards from both sides take turns. */
const TURNS = [3, 4, 0, 7, 2, 5, 1, 6];

/** Eight cards fill a grid, which turns the closed card in its middle into a special one. */
const fillGrid =
  (cards: readonly string[], reward: string): Reel =>
  (frame) => {
    const { pen, width, height, time, card } = frame;
    fill(frame, GROUND);
    const middle: Point = [width / 2, height / 2];
    const won = during(time, 4, 4.6);
    const gone = during(time, 6.1, 6.7);
    halo(pen, middle, height * 0.5, VIOLET, 0.3 + 0.3 * won * (1 - gone));
    const across = height * 0.178;
    const down = (across * 17) / 11;
    const at = ([x, y]: readonly [number, number]): Point => [
      middle[0] + (x - 1) * across * 1.12,
      middle[1] + (y - 1) * (down + across * 0.12),
    ];
    for (const slot of [...AROUND, [1, 1] as const]) {
      const [x, y] = at(slot);
      pen.beginPath();
      pen.roundRect(x - across / 2, y - down / 2, across, down, across * 0.08);
      pen.fillStyle = alpha('#7a5ad8', 0.16);
      pen.fill();
      pen.lineWidth = height * 0.003;
      pen.strokeStyle = alpha(LILAC, 0.5);
      pen.stroke();
    }
    rays(frame, middle, height * 0.7, time * 0.4, won * (1 - gone));
    for (const [turn, place] of TURNS.entries()) {
      const slot = AROUND[place]!;
      const start = 0.3 + turn * 0.38;
      const way = during(time, start, start + 0.6);
      if (way === 0) continue;
      const side = slot[0] === 1 ? (turn % 2 ? 1 : -1) : slot[0] - 1;
      const [x, y] = at(slot);
      const flash = clamp(1 - Math.abs(time - start - 0.6) / 0.28);
      scoped(pen, () => {
        pen.globalAlpha = Math.min(1, way * 3) * (1 - gone);
        holdCard(pen, card(cards[turn]!), {
          at: [x + (1 - way) * side * width * 0.42, y - Math.sin(way * Math.PI) * height * 0.12],
          width: across * (1 + 0.9 * (1 - way)),
          turn: (1 - way) * side * 38,
          light: flash > 0 ? '#ffffff' : undefined,
        });
      });
      if (flash > 0) glow(pen, [x, y], down * 0.8, '#ffffff', 0.5 * flash, 'screen');
    }
    // The closed card turns over as it grows.
    const beat = 1 + 0.04 * Math.sin(time * Math.PI * 3) * (1 - won);
    const turned = Math.cos(won * Math.PI);
    const shown = (1 - gone) * during(time, 0, 0.3);
    scoped(pen, () => {
      pen.globalAlpha = shown;
      pen.translate(...middle);
      pen.scale(Math.max(0.02, Math.abs(turned)), 1);
      const front = turned < 0;
      holdCard(
        pen,
        front
          ? card(reward)
          : keep('closed', () => closed(Math.round(height * 0.4), '#a684ff', '#4b20bf')),
        {
          at: [0, 0],
          width: across * beat * (1 + 0.95 * won),
          light: front ? '#ffd0ff' : VIOLET,
        },
      );
    });
    scatter(frame, 'won', middle, height * 0.85, clamp((time - 4.25) / 1.5));
  };

/** Light rushes together while the used cards do, flashes, and dies down to a ground for texts. */
const combine: Reel = (frame) => {
  const { pen, width, height, time } = frame;
  fill(frame, '#050409');
  const middle: Point = [width / 2, height / 2];
  const rush = during(time, 0, 0.6) * (1 - during(time, 1.6, 2.1));
  const calm = 1 - during(time, 2, 4.6);
  halo(pen, middle, width * 0.95, VIOLET, 0.12 + 0.5 * during(time, 0, 1.7) * calm);
  const next = chance('combine');
  pen.lineCap = 'round';
  for (let streak = 0; streak < 130; streak += 1) {
    const angle = next() * Math.PI * 2;
    // Each comes in again and again, faster and faster.
    const way = (next() + time * 0.5 + time ** 2 * 0.35) % 1;
    const far = height * 0.62 * (1 - way) ** 1.5;
    const long = height * (0.03 + 0.12 * way * rush);
    const colour = ['#ffffff', LILAC, '#e59dff', '#8ad0ff'][streak % 4]!;
    pen.beginPath();
    pen.moveTo(middle[0] + Math.cos(angle) * far, middle[1] + Math.sin(angle) * far);
    pen.lineTo(
      middle[0] + Math.cos(angle) * (far + long),
      middle[1] + Math.sin(angle) * (far + long),
    );
    pen.lineWidth = width * 0.005 * (0.4 + next());
    pen.strokeStyle = alpha(colour, 0.85 * rush * Math.sin(Math.PI * way));
    pen.stroke();
  }
  const flash = clamp(1 - Math.abs(time - 1.85) / 0.4);
  glow(pen, middle, height * 0.5, VIOLET, flash, 'screen');
  glow(pen, middle, height * 0.26, '#f3efff', flash, 'screen');
  // A few stars stay, barely lit.
  const drift = chance('drift');
  for (let at = 0; at < 30; at += 1) {
    const [x, y] = [
      drift() * width,
      (drift() * height + height - time * 14 * (1 + (at % 3))) % height,
    ];
    const lit = during(time, 1.8, 2.3) * (0.16 + 0.5 * calm);
    star(pen, x, y, width * (0.006 + 0.014 * drift()), at % 3 ? '#ffffff' : LILAC, lit);
  }
};

const mirage = 'vellora-mirage01';
const harbor = 'ondrel-harbor02';
const pixel = 'pyxane-static02';

export const reels = {
  attendance_grid_onboarding_start_A: fillGrid(
    [
      `${mirage}-tovelle-101d`,
      `${pixel}-zelmy-101d`,
      `${mirage}-mireth-102d`,
      `${pixel}-fenniko-103d`,
      `${mirage}-senoa-101d`,
      `${pixel}-orsabel-102d`,
      `${mirage}-yorune-103d`,
      `${pixel}-korva-101d`,
    ],
    `${mirage}-ilvane-201d`,
  ),
  attendance_grid_onboarding_start_B: fillGrid(
    [
      `${harbor}-caswen-101d`,
      `${harbor}-oskell-103d`,
      `${harbor}-tevrin-101d`,
      `${harbor}-kestan-102d`,
      'ondrel-harbor01-rhovan-102d',
      'ondrel-harbor01-tevrin-103d',
      'ondrel-harbor01-caswen-102d',
      'ondrel-harbor01-oskell-101d',
    ],
    `${harbor}-rhovan-201d`,
  ),
  'shop-purchase-vellora': tearOpen(mirage),
  'shop-purchase-ondrel': tearOpen(harbor),
  'shop-purchase-pyxane': tearOpen(pixel),
  'unit-grid-result': combine,
  'spin-head': dealCards,
  'spin-tail': burstOpen,
};

export interface FrameOrder {
  name: keyof typeof reels;
  time: number;
  /** Height for a width of 1. */
  shape: number;
}

export function drawFrame(width: number, { name, time, shape }: FrameOrder, cardOf: CardOf): Pen {
  const height = Math.round(width * shape);
  const pen = layer(width, height);
  const card = (id: string) => keep(id, () => drawCardFront(Math.round(height * 0.36), cardOf(id)));
  reels[name]({ pen, width, height, time, card, cardOf });
  return pen;
}
