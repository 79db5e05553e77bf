import { hands, plainHand } from '../marks';
import {
  alpha,
  between,
  chance,
  glow,
  layer,
  linear,
  mix,
  scoped,
  soft,
  underWhite,
  type Pen,
  type Stops,
} from './brush';
import { GOLD, rainbow } from './cardStock';
import { stages, type Stage } from './cast';
import { drawLineup, portrait } from './portraits';
import { drawScene, drawWord, star } from './scenes';
import { write } from '../lettering';

// Cards are sold in packs of foil: flat seams with teeth above and below, and between them the members,
// printed on a foil that tells the class. Packs are drawn 300 units wide.

export interface PackSubject {
  artist: string;
  season: string;
  class: string;
  /** All of the group, or the one member whose cards are inside. */
  members: readonly string[];
}

export const PACK_WIDTH = 300;
export const PACK_HEIGHT = 430;
export const SEAM = 30;

const TEETH = 25;
const TOOTH = PACK_WIDTH / TEETH;

interface Foil {
  /** Colours of the seams and of the frame. */
  metal: (pen: Pen, stage: Stage) => string | CanvasGradient;
  /** Width of the frame around the picture. */
  frame: number;
  /** What is written on the metal. */
  ink: string;
}

const across = (pen: Pen, stops: Stops) => linear(pen, [0, 0], [PACK_WIDTH, PACK_HEIGHT], stops);

const coloured: Foil = {
  metal: (pen, { colours }) => {
    const main = underWhite(colours.accent, colours.deep);
    return across(pen, [
      [0, mix(main, '#ffffff', 0.3)],
      [0.35, main],
      [0.7, mix(main, colours.deep, 0.45)],
      [1, main],
    ]);
  },
  frame: 0,
  ink: '#ffffff',
};

const foils: Readonly<Record<string, Foil>> = {
  Premier: { metal: (pen) => across(pen, GOLD), frame: 13, ink: '#fff3cf' },
  Special: {
    metal: (pen) => rainbow(pen, [0, 0], [PACK_WIDTH, PACK_HEIGHT], 1),
    frame: 13,
    ink: '#ffffff',
  },
  Motion: {
    metal: (pen, { colours }) =>
      across(pen, [
        [0, '#4a4460'],
        [0.3, '#16121f'],
        [0.75, '#0c0a12'],
        [1, underWhite(colours.accent, '#16121f')],
      ]),
    frame: 7,
    ink: '#ffffff',
  },
};

/** The pack's outline: teeth along the seams, sides drawn in where the cards fill it. */
function outline(): Path2D {
  const shape = new Path2D();
  shape.moveTo(0, 5);
  for (let tooth = 0; tooth < TEETH; tooth += 1) {
    shape.lineTo((tooth + 0.5) * TOOTH, 0);
    shape.lineTo((tooth + 1) * TOOTH, 5);
  }
  shape.lineTo(PACK_WIDTH, SEAM);
  shape.bezierCurveTo(294, 90, 294, PACK_HEIGHT - 90, PACK_WIDTH, PACK_HEIGHT - SEAM);
  shape.lineTo(PACK_WIDTH, PACK_HEIGHT - 5);
  for (let tooth = TEETH; tooth > 0; tooth -= 1) {
    shape.lineTo((tooth - 0.5) * TOOTH, PACK_HEIGHT);
    shape.lineTo((tooth - 1) * TOOTH, PACK_HEIGHT - 5);
  }
  shape.lineTo(0, PACK_HEIGHT - SEAM);
  shape.bezierCurveTo(6, PACK_HEIGHT - 90, 6, 90, 0, SEAM);
  shape.closePath();
  return shape;
}

function drawMembers(pen: Pen, { artist, season, members }: PackSubject, stage: Stage) {
  const { width, height } = pen.canvas;
  if (members.length > 1)
    return drawLineup(width, height, members, `${artist}-${season}`.toLowerCase(), {
      eyes: height * 0.53,
      step: width * 0.35,
      scale: width / 800,
      spread: 0.84,
    });
  return portrait(
    width,
    height,
    members[0]!,
    stage,
    { centre: [width / 2, height * 0.42], scale: width / 385 },
    true,
  );
}

/** The members before the season's scene, over which the names stand. */
function drawPicture(pen: Pen, subject: PackSubject, stage: Stage, foil: Foil) {
  const { colours, light } = stage;
  const inset = foil.frame;
  const figures = drawMembers(pen, subject, stage);
  scoped(pen, () => {
    pen.beginPath();
    pen.roundRect(
      inset,
      SEAM + inset,
      PACK_WIDTH - 2 * inset,
      PACK_HEIGHT - 2 * (SEAM + inset),
      inset && 12,
    );
    pen.clip();
    drawScene(pen, stage.scene, colours, `pack ${subject.season} ${subject.class}`);
    glow(pen, [150, 190], 190, colours.glow, 0.5, 'screen');
    if (subject.class === 'Special') {
      pen.globalCompositeOperation = 'overlay';
      pen.fillStyle = rainbow(pen, [0, PACK_HEIGHT], [PACK_WIDTH, 0], 3);
      pen.fillRect(0, 0, PACK_WIDTH, PACK_HEIGHT);
      pen.globalCompositeOperation = 'source-over';
    }
    const lay = (sheet: Pen, x = 0) => pen.drawImage(sheet.canvas, x, 0, PACK_WIDTH, PACK_HEIGHT);
    if (subject.class === 'Motion')
      for (const [step, tint] of [
        [-14, light.rims[0]],
        [14, light.rims[1]],
      ] as const) {
        const echo = layer(figures.canvas.width, figures.canvas.height);
        echo.drawImage(figures.canvas, 0, 0);
        echo.globalCompositeOperation = 'source-in';
        echo.fillStyle = tint;
        echo.fillRect(0, 0, echo.canvas.width, echo.canvas.height);
        pen.globalAlpha = 0.55;
        lay(echo, step);
        pen.globalAlpha = 1;
      }
    lay(figures);
    const floor = mix(colours.deep, '#000000', 0.2);
    pen.fillStyle = linear(
      pen,
      [0, 262],
      [0, 350],
      [
        [0, alpha(floor, 0)],
        [0.6, alpha(floor, 0.8)],
        [1, alpha(floor, 0.95)],
      ],
    );
    pen.fillRect(0, 262, PACK_WIDTH, PACK_HEIGHT);
  });
  if (!inset) return;
  pen.beginPath();
  pen.roundRect(inset, SEAM + inset, PACK_WIDTH - 2 * inset, PACK_HEIGHT - 2 * (SEAM + inset), 12);
  pen.lineWidth = 2.4;
  pen.strokeStyle = subject.class === 'Premier' ? '#8a5a1c' : alpha('#ffffff', 0.9);
  pen.stroke();
}

function drawNames(pen: Pen, { artist, season, class: kind, members }: PackSubject, ink: string) {
  const name = members.length > 1 ? artist : members[0]!;
  const hand = hands[artist]!;
  const height = Math.min(46, (238 / write(name, hand).width) * 100);
  scoped(pen, () => {
    pen.fillStyle = ink;
    pen.shadowColor = 'rgba(0,0,0,0.55)';
    pen.shadowBlur = 8;
    drawWord(pen, name, hand, [150, 354 - height], height, 'middle');
    drawWord(pen, `${season} ${kind}`, plainHand, [150, 364], 13, 'middle');
  });
}

/** Foil over something thick: light along the left, shade along the right, creases out of the seams. */
function drawBulge(pen: Pen, seed: string) {
  const next = chance(seed);
  scoped(pen, () => {
    pen.fillStyle = linear(
      pen,
      [0, 0],
      [PACK_WIDTH, 0],
      [
        [0, 'rgba(10,0,30,0.5)'],
        [0.035, 'rgba(255,255,255,0.05)'],
        [0.075, 'rgba(255,255,255,0.5)'],
        [0.13, 'rgba(255,255,255,0)'],
        [0.86, 'rgba(10,0,30,0)'],
        [0.95, 'rgba(10,0,30,0.38)'],
        [0.975, 'rgba(255,255,255,0.22)'],
        [1, 'rgba(10,0,30,0.55)'],
      ],
    );
    pen.fillRect(0, SEAM, PACK_WIDTH, PACK_HEIGHT - 2 * SEAM);
    for (const [from, to] of [
      [SEAM, SEAM + 26],
      [PACK_HEIGHT - SEAM, PACK_HEIGHT - SEAM - 30],
    ] as const) {
      pen.fillStyle = linear(
        pen,
        [0, from],
        [0, to],
        [
          [0, 'rgba(10,0,30,0.5)'],
          [1, 'rgba(10,0,30,0)'],
        ],
      );
      pen.fillRect(0, Math.min(from, to), PACK_WIDTH, Math.abs(to - from));
    }
    soft(pen, 1.2, () => {
      for (let crease = 0; crease < 26; crease += 1) {
        const isAbove = crease % 2 === 0;
        const x = between(next, 8, PACK_WIDTH - 8);
        const y = isAbove ? SEAM : PACK_HEIGHT - SEAM;
        const long = between(next, 14, 46) * (isAbove ? 1 : -1);
        const lean = (x - 150) * 0.08;
        pen.beginPath();
        pen.moveTo(x - 3, y);
        pen.lineTo(x + 3, y);
        pen.lineTo(x + lean, y + long);
        pen.closePath();
        pen.fillStyle = crease % 3 ? 'rgba(255,255,255,0.34)' : 'rgba(10,0,30,0.4)';
        pen.fill();
      }
    });
    // One broad reflection across the picture.
    pen.globalCompositeOperation = 'screen';
    pen.fillStyle = linear(
      pen,
      [0, 60],
      [PACK_WIDTH, 300],
      [
        [0.24, 'rgba(255,255,255,0)'],
        [0.3, 'rgba(255,255,255,0.2)'],
        [0.4, 'rgba(255,255,255,0.06)'],
        [0.44, 'rgba(255,255,255,0.16)'],
        [0.5, 'rgba(255,255,255,0)'],
      ],
    );
    pen.fillRect(0, SEAM, PACK_WIDTH, PACK_HEIGHT - 2 * SEAM);
  });
}

/** Pressed ribs, as where foil is welded. */
function drawSeams(pen: Pen) {
  for (const top of [0, PACK_HEIGHT - SEAM]) {
    for (let rib = 0; rib < 60; rib += 1) {
      pen.fillStyle = rib % 2 ? 'rgba(255,255,255,0.26)' : 'rgba(10,0,30,0.2)';
      pen.fillRect(rib * 5, top, 2.6, SEAM);
    }
    pen.fillStyle = 'rgba(255,255,255,0.6)';
    pen.fillRect(0, top ? top : SEAM - 1.4, PACK_WIDTH, 1.4);
  }
}

export function drawPack(width: number, subject: PackSubject): Pen {
  const unit = width / PACK_WIDTH;
  const pen = layer(width, PACK_HEIGHT * unit);
  pen.scale(unit, unit);
  const stage = stages[`${subject.artist}-${subject.season}`.toLowerCase()]!;
  const foil = foils[subject.class] ?? coloured;
  pen.clip(outline());
  pen.fillStyle = foil.metal(pen, stage);
  pen.fillRect(0, 0, PACK_WIDTH, PACK_HEIGHT);
  drawPicture(pen, subject, stage, foil);
  drawNames(pen, subject, foil.ink);
  drawBulge(pen, `${subject.season} ${subject.class}`);
  drawSeams(pen);
  return pen;
}

/** A pack as the shop shows it: standing free, on clear ground, in a square. */
export function drawPackPicture(size: number, subject: PackSubject): Pen {
  const pen = layer(size, size);
  const width = size * 0.64;
  const pack = drawPack(Math.round(width), subject);
  pen.translate(size / 2, size / 2);
  pen.rotate((-4 * Math.PI) / 180);
  pen.shadowColor = 'rgba(0,0,0,0.55)';
  pen.shadowBlur = size * 0.03;
  pen.shadowOffsetY = size * 0.012;
  pen.drawImage(pack.canvas, -width / 2, -pack.canvas.height / 2);
  pen.shadowColor = 'transparent';
  for (const [x, y, reach] of [
    [0.38, -0.38, 0.035],
    [-0.4, 0.26, 0.026],
    [0.41, 0.16, 0.018],
  ] as const)
    star(pen, x * size, y * size, reach * size, '#ffffff');
  return pen;
}
