import { alpha, between, glow, lerp, linear, mix, scoped, type Chance, type Pen } from './brush';
import { button, chain, cloth, edge, shape, torso, type Build } from './cloth';

export type OutfitKind =
  'blazer' | 'stage' | 'leather' | 'turtleneck' | 'silk' | 'sequin' | 'racing' | 'bare';

export interface Outfit {
  kind: OutfitKind;
  main: string;
  second: string;
  metal: string;
}

interface Fitting extends Build, Outfit {
  pen: Pen;
  next: Chance;
  /** Side that the light comes from. */
  lit: number;
}

function blazer({ pen, next, lit, neck, shoulder, main, second, metal }: Fitting) {
  let part: Path2D;
  part = shape([
    [-neck - 8, 196],
    [0, 250, neck + 8, 196],
    [120, 300],
    [70, 620],
    [-70, 620],
    [-120, 300],
  ]);
  cloth(pen, part, second, next, { folds: 6, lit });
  for (const side of [-1, 1]) {
    part = shape(
      [
        [neck + 4, 186],
        [neck + 16, 206],
        [34, 278],
        [2, 246],
        [20, 232, neck + 4, 186],
      ],
      side,
    );
    cloth(pen, part, mix(second, '#ffffff', 0.3), next, { folds: 0, lit });
    edge(pen, part, mix(second, '#05030a', 0.55), 1.2, 0.5);
  }
  part = shape([
    [-11, 247],
    [11, 247],
    [8, 268],
    [19, 430],
    [0, 450],
    [-19, 430],
    [-8, 268],
  ]);
  cloth(pen, part, metal, next, { folds: 2, lit, gloss: 0.6 });
  part = shape([
    [-12, 245],
    [12, 245],
    [8, 270],
    [-8, 270],
  ]);
  pen.fillStyle = mix(metal, '#ffffff', 0.18);
  pen.fill(part);
  for (const side of [-1, 1]) {
    scoped(pen, () => {
      const half = new Path2D();
      half.rect(side > 0 ? 0 : -400, 0, 400, 700);
      pen.clip(half);
      part = shape(
        [
          [neck + 12, 192],
          [neck + 40, 226, shoulder - 14, 226, shoulder + 4, 262],
          [shoulder + 38, 310, shoulder + 44, 430, shoulder + 56, 620],
          [10, 620],
          [12, 480],
          [92, 300, neck + 12, 192],
        ],
        side,
      );
      cloth(pen, part, main, next, { lit, folds: 8 });
    });
    part = shape(
      [
        [neck + 12, 190],
        [104, 262],
        [84, 286],
        [100, 300],
        [12, 482],
        [50, 380, 58, 290, neck - 2, 214],
      ],
      side,
    );
    cloth(pen, part, mix(main, '#ffffff', 0.07), next, { folds: 2, lit, gloss: 0.5 });
    edge(pen, part, metal, 2, 0.85);
  }
}

function stage({ pen, next, lit, neck, shoulder, main, metal }: Fitting) {
  let part: Path2D;
  part = torso({ neck, shoulder }, 190);
  cloth(pen, part, main, next, { lit, gloss: 0.4 });
  part = shape([
    [-neck - 6, 152],
    [0, 176, neck + 6, 152],
    [neck + 20, 214],
    [0, 250, -neck - 20, 214],
  ]);
  cloth(pen, part, mix(main, '#ffffff', 0.08), next, { folds: 2, lit });
  edge(pen, part, metal, 3);
  part = shape([
    [-7, 232],
    [7, 232],
    [9, 620],
    [-9, 620],
  ]);
  pen.fillStyle = mix(main, '#05030a', 0.4);
  pen.fill(part);
  for (let row = 0; row < 7; row += 1) {
    const y = 262 + row * 42;
    const w = 98 - row * 7;
    for (const side of [-1, 1]) {
      for (const [dy, width, tone] of [
        [1.4, 7, mix(metal, '#1a0d06', 0.5)],
        [0, 5.4, metal],
        [-1.1, 1.6, mix(metal, '#ffffff', 0.8)],
      ] as const) {
        pen.beginPath();
        pen.moveTo(side * 14, y + dy);
        pen.bezierCurveTo(
          side * 50,
          y - 10 + dy,
          side * (w - 10),
          y - 12 + dy,
          side * w,
          y - 3 + dy,
        );
        pen.bezierCurveTo(
          side * (w + 13),
          y + 5 + dy,
          side * (w - 4),
          y + 14 + dy,
          side * (w - 8),
          y + 3 + dy,
        );
        pen.lineWidth = width;
        pen.strokeStyle = tone;
        pen.stroke();
      }
      button(pen, side * 17, y, 6, metal);
    }
  }
  for (const side of [-1, 1]) {
    for (let thread = 0; thread < 34; thread += 1) {
      const x = lerp(shoulder - 62, shoulder + 18, thread / 33);
      const y = 240 + ((x - shoulder + 62) / 80) ** 2 * 34;
      pen.beginPath();
      pen.moveTo(side * x, y);
      pen.lineTo(side * (x + between(next, 0, 6)), y + between(next, 38, 50));
      pen.lineWidth = 2.2;
      pen.strokeStyle =
        thread % 3 ? mix(metal, '#1a0d06', next() * 0.5) : mix(metal, '#ffffff', 0.6);
      pen.stroke();
    }
    part = shape(
      [
        [shoulder - 74, 226],
        [shoulder - 30, 220, shoulder + 12, 236, shoulder + 24, 270],
        [shoulder - 10, 264, shoulder - 60, 252, shoulder - 74, 226],
      ],
      side,
    );
    cloth(pen, part, metal, next, { folds: 0, lit, gloss: 0.9 });
    edge(pen, part, mix(metal, '#ffffff', 0.6), 1.6, 0.8);
  }
}

function leather({ pen, next, lit, neck, shoulder, main, second, metal }: Fitting) {
  const dark = mix(main, '#05030a', 0.7);
  let part: Path2D;
  part = shape([
    [-neck - 14, 206],
    [0, 268, neck + 14, 206],
    [130, 300],
    [90, 620],
    [-90, 620],
    [-130, 300],
  ]);
  cloth(pen, part, second, next, { folds: 5, lit });
  chain(pen, metal, 76, neck + 12);
  for (const side of [-1, 1]) {
    part = shape(
      [
        [neck + 14, 196],
        [neck + 44, 226, shoulder - 10, 226, shoulder + 8, 262],
        [shoulder + 44, 310, shoulder + 50, 430, shoulder + 62, 620],
        [48, 620],
        [74, 420, 88, 300, neck + 14, 196],
      ],
      side,
    );
    cloth(pen, part, main, next, { lit, folds: 22, gloss: 0.95 });
    edge(pen, part, dark, 2, 0.7);
    part = shape(
      [
        [neck + 8, 184],
        [neck + 40, 206, 104, 238, 132, 268],
        [96, 282, 92, 322, 74, 352],
        [74, 290, 64, 240, neck + 8, 184],
      ],
      side,
    );
    cloth(pen, part, mix(main, '#ffffff', 0.05), next, { folds: 6, lit, gloss: 1 });
    edge(pen, part, mix(main, '#ffffff', 0.5), 1.3, 0.7);
    for (let tooth = 0; tooth < 44; tooth += 1) {
      const t = tooth / 43;
      pen.fillStyle = tooth % 2 ? metal : mix(metal, '#120a08', 0.6);
      pen.fillRect(side * lerp(76, 50, t) - 2.4, 350 + t * 260, 4.8, 3.4);
    }
    button(pen, side * 112, 262, 4.5, metal);
  }
}

function turtleneck({ pen, next, lit, neck, shoulder, main, metal }: Fitting) {
  const dark = mix(main, '#05030a', 0.7);
  let part: Path2D;
  part = torso({ neck, shoulder }, 194);
  cloth(pen, part, main, next, { lit, gloss: 0.05, folds: 12 });
  const ribs = (x0: number, x1: number, y0: number, y1: number, spread: number, count: number) => {
    for (let rib = 0; rib <= count; rib += 1) {
      const x = lerp(x0, x1, rib / count);
      pen.beginPath();
      pen.moveTo(x, y0 + Math.cos((x / 60) * 1.2) * 8);
      pen.quadraticCurveTo(x * 1.04, (y0 + y1) / 2, x * spread, y1);
      pen.lineWidth = 1.5;
      pen.strokeStyle = alpha(rib % 2 ? dark : mix(main, '#ffffff', 0.55), rib % 2 ? 0.4 : 0.3);
      pen.stroke();
    }
  };
  scoped(pen, () => {
    part = torso({ neck, shoulder }, 194);
    pen.clip(part);
    ribs(-shoulder, shoulder, 205, 620, 1.3, 110);
  });
  part = shape([
    [-neck - 5, 140],
    [0, 164, neck + 5, 140],
    [neck + 12, 180, neck + 22, 214],
    [0, 252, -neck - 22, 214],
    [-neck - 12, 180, -neck - 5, 140],
  ]);
  cloth(pen, part, mix(main, '#ffffff', 0.06), next, { folds: 3, lit, gloss: 0.1 });
  scoped(pen, () => {
    pen.clip(part);
    ribs(-neck - 4, neck + 4, 142, 246, 1.25, 28);
  });
  chain(pen, metal, 104, 74);
}

function silk({ pen, next, lit, neck, shoulder, main, metal }: Fitting) {
  let part: Path2D;
  for (const side of [-1, 1]) {
    part = shape(
      [
        [neck + 10, 192],
        [neck + 40, 226, shoulder - 10, 230, shoulder + 2, 262],
        [shoulder + 34, 310, shoulder + 42, 430, shoulder + 54, 620],
        [-30, 620],
        [0, 410],
        [70, 320, neck + 10, 192],
      ],
      side,
    );
    cloth(pen, part, main, next, { lit, gloss: 1, folds: 18 });
    part = shape(
      [
        [neck + 4, 178],
        [neck + 34, 204, 104, 244, 112, 262],
        [80, 300, 52, 330, 34, 362],
        [58, 300, 58, 250, neck + 4, 178],
      ],
      side,
    );
    cloth(pen, part, mix(main, '#ffffff', 0.1), next, { folds: 4, lit, gloss: 0.9 });
    edge(pen, part, mix(main, '#05030a', 0.4), 1.2, 0.5);
  }
  chain(pen, metal, 62, neck + 14);
  button(pen, 2, 440, 4.6, metal);
  button(pen, 0, 510, 4.6, metal);
}

function sequin({ pen, next, lit, neck, shoulder, main, metal }: Fitting) {
  let part: Path2D;
  part = shape([
    [-neck - 18, 206],
    [-neck - 8, 206],
    [-88, 290, -60, 330, 0, 338],
    [60, 330, 88, 290, neck + 8, 206],
    [neck + 18, 206],
    [134, 300, 150, 330, shoulder + 6, 620],
    [-shoulder - 6, 620],
    [-150, 330, -134, 300, -neck - 18, 206],
  ]);
  cloth(pen, part, main, next, { lit, gloss: 0.8, folds: 10 });
  scoped(pen, () => {
    pen.clip(part);
    for (let spark = 0; spark < 2600; spark += 1) {
      const x = between(next, -220, 220);
      const y = between(next, 206, 620);
      const bright = next();
      pen.fillStyle =
        bright > 0.9
          ? '#ffffff'
          : bright > 0.5
            ? mix(main, metal, next())
            : mix(main, '#05030a', 0.5 * next());
      pen.globalAlpha = bright > 0.9 ? 0.95 : 0.6;
      pen.beginPath();
      pen.ellipse(x, y, 2.5, 1.9, next() * 3, 0, Math.PI * 2);
      pen.fill();
    }
    pen.globalAlpha = 1;
    for (let star = 0; star < 26; star += 1)
      glow(
        pen,
        [between(next, -150, 150), between(next, 230, 560)],
        between(next, 7, 15),
        '#ffffff',
        0.8,
        'screen',
      );
  });
  part = shape([
    [-neck - 2, 160],
    [0, 188, neck + 2, 160],
    [neck + 4, 174],
    [0, 203, -neck - 4, 174],
  ]);
  cloth(pen, part, metal, next, { folds: 0, lit, gloss: 0.9 });
}

function racing({ pen, next, lit, neck, shoulder, main, second, metal }: Fitting) {
  let part: Path2D;
  part = torso({ neck, shoulder }, 190);
  cloth(pen, part, main, next, { lit, gloss: 0.5, folds: 14 });
  scoped(pen, () => {
    part = torso({ neck, shoulder }, 190);
    pen.clip(part);
    for (const side of [-1, 1]) {
      part = shape(
        [
          [neck + 8, 190],
          [shoulder - 50, 230],
          [shoulder + 80, 300],
          [shoulder + 80, 360],
          [shoulder - 70, 284],
          [40, 262],
        ],
        side,
      );
      cloth(pen, part, second, next, { folds: 2, lit });
      part = shape(
        [
          [40, 270],
          [shoulder - 70, 293],
          [shoulder + 80, 372],
          [shoulder + 80, 384],
          [shoulder - 72, 304],
          [40, 281],
        ],
        side,
      );
      pen.fillStyle = metal;
      pen.fill(part);
    }
    pen.fillStyle = alpha('#ffffff', 0.9);
    for (const [x, y, w] of [
      [-118, 330, 62],
      [60, 330, 54],
      [60, 350, 34],
    ] as const) {
      pen.beginPath();
      pen.roundRect(x, y, w, 11, 3);
      pen.fill();
    }
  });
  part = shape([
    [-neck - 8, 158],
    [0, 186, neck + 8, 158],
    [neck + 26, 216],
    [0, 262, -neck - 26, 216],
  ]);
  cloth(pen, part, second, next, { folds: 3, lit, gloss: 0.5 });
  edge(pen, part, metal, 2.4, 0.95);
  pen.fillStyle = linear(
    pen,
    [-4, 0],
    [4, 0],
    [
      [0, mix(metal, '#05030a', 0.5)],
      [0.5, '#ffffff'],
      [1, mix(metal, '#05030a', 0.5)],
    ],
  );
  pen.fillRect(-2.6, 222, 5.2, 400);
}

function bare({ pen, next, lit, neck, shoulder, main, metal }: Fitting) {
  let part: Path2D;
  part = shape([
    [-shoulder - 30, 330],
    [-120, 306, -50, 300, 0, 336],
    [50, 300, 120, 306, shoulder + 30, 330],
    [shoulder + 50, 620],
    [-shoulder - 50, 620],
  ]);
  cloth(pen, part, main, next, { lit, gloss: 0.6, folds: 14 });
  for (let frill = 0; frill < 26; frill += 1) {
    const t = frill / 25;
    const x = lerp(-shoulder - 22, shoulder + 22, t);
    const y = 318 + Math.cos((t - 0.5) * Math.PI * 4) * -9;
    part = shape([
      [x - 11, y - 6],
      [x, y - 18, x + 11, y - 6],
      [x + 15, y + 26, x + 3, y + 32],
      [x - 15, y + 28, x - 11, y - 6],
    ]);
    pen.fillStyle = linear(
      pen,
      [x - 10, y - 12],
      [x + 10, y + 30],
      [
        [0, mix(main, '#ffffff', 0.5)],
        [0.5, main],
        [1, mix(main, '#05030a', 0.42)],
      ],
    );
    pen.fill(part);
  }
  chain(pen, metal, 34, neck + 6);
}

const garments: Readonly<Record<OutfitKind, (fitting: Fitting) => void>> = {
  blazer,
  stage,
  leather,
  turtleneck,
  silk,
  sequin,
  racing,
  bare,
};

export function drawOutfit(pen: Pen, outfit: Outfit, build: Build, next: Chance, lit: number) {
  garments[outfit.kind]({ ...outfit, ...build, pen, next, lit });
}
