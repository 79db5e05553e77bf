import { write, type Hand } from '../lettering';
import {
  alpha,
  between,
  chance,
  glow,
  lerp,
  linear,
  mix,
  radial,
  scoped,
  type Chance,
  type Pen,
  type Point,
  type Stops,
} from './brush';

// What stands behind the people. Every scene fills a card of 300 units by 464 and is cut to fit.

export interface Palette {
  /** Sky from top to bottom. */
  sky: Stops;
  glow: string;
  accent: string;
  deep: string;
}

export type Scene = (pen: Pen, colours: Palette, next: Chance) => void;

const WIDTH = 300;
const HEIGHT = 464;

const fillSky = (pen: Pen, colours: Palette) => {
  pen.fillStyle = linear(pen, [60, 0], [240, HEIGHT], colours.sky);
  pen.fillRect(0, 0, WIDTH, HEIGHT);
};

export function star(pen: Pen, x: number, y: number, reach: number, colour: string, opacity = 1) {
  scoped(pen, () => {
    pen.translate(x, y);
    pen.fillStyle = alpha(colour, opacity);
    pen.beginPath();
    for (let point = 0; point < 8; point += 1) {
      const angle = (point / 8) * Math.PI * 2;
      const far = point % 2 === 0 ? reach : reach * 0.16;
      pen.lineTo(Math.cos(angle) * far, Math.sin(angle) * far);
    }
    pen.fill();
  });
}

function stars(pen: Pen, next: Chance, count: number, colour: string) {
  for (let at = 0; at < count; at += 1) {
    const [x, y] = [next() * WIDTH, next() * HEIGHT * 0.9];
    if (next() > 0.8) star(pen, x, y, between(next, 3, 9), colour, 0.95);
    else {
      pen.fillStyle = alpha(colour, between(next, 0.3, 0.9));
      pen.beginPath();
      pen.arc(x, y, between(next, 0.4, 1.3), 0, Math.PI * 2);
      pen.fill();
    }
  }
}

function bokeh(
  pen: Pen,
  next: Chance,
  count: number,
  colours: readonly string[],
  low = 0,
  high = HEIGHT,
) {
  for (let at = 0; at < count; at += 1) {
    const r = between(next, 5, 24);
    const [x, y] = [next() * WIDTH, between(next, low, high)];
    const colour = colours[at % colours.length]!;
    pen.beginPath();
    pen.arc(x, y, r, 0, Math.PI * 2);
    pen.fillStyle = alpha(colour, between(next, 0.1, 0.28));
    pen.fill();
    pen.lineWidth = 0.8;
    pen.strokeStyle = alpha(mix(colour, '#ffffff', 0.5), 0.35);
    pen.stroke();
  }
}

function cloud(pen: Pen, x: number, y: number, size: number, colour: string, next: Chance) {
  pen.beginPath();
  for (let puff = 0; puff < 7; puff += 1) {
    const part = puff / 6;
    const r = size * (0.2 + 0.3 * Math.sin(part * Math.PI)) * between(next, 0.8, 1.2);
    pen.moveTo(x + lerp(-size, size, part) + r, y - r * 0.5);
    pen.arc(x + lerp(-size, size, part), y - r * 0.5, r, 0, Math.PI * 2);
  }
  pen.rect(x - size * 1.1, y - size * 0.06, size * 2.2, size * 0.16);
  pen.fillStyle = colour;
  pen.fill();
}

function sun(pen: Pen, at: Point, r: number, from: string, to: string, stripes: boolean) {
  scoped(pen, () => {
    glow(pen, at, r * 2.2, from, 0.55, 'screen');
    pen.beginPath();
    // Toward the horizon the disc breaks into ever thinner bands.
    pen.rect(at[0] - r, at[1] - r, r * 2, stripes ? r * 1.06 : r * 2);
    for (let line = 0; stripes && line < 7; line += 1)
      pen.rect(at[0] - r, at[1] + r * (0.09 + line * 0.13), r * 2, r * (0.1 - line * 0.013));
    pen.clip();
    pen.beginPath();
    pen.arc(at[0], at[1], r, 0, Math.PI * 2);
    pen.clip();
    pen.fillStyle = linear(
      pen,
      [at[0], at[1] - r],
      [at[0], at[1] + r],
      [
        [0, from],
        [1, to],
      ],
    );
    pen.fillRect(at[0] - r, at[1] - r, r * 2, r * 2);
  });
}

/** Ribbons of northern light over a starry sky. */
const aurora: Scene = (pen, colours, next) => {
  fillSky(pen, colours);
  stars(pen, next, 70, '#ffffff');
  for (let ribbon = 0; ribbon < 4; ribbon += 1) {
    const base = 60 + ribbon * 62 + between(next, -20, 20);
    const tint = ribbon % 2 ? colours.accent : colours.glow;
    const bow = between(next, 30, 70) * (next() > 0.5 ? 1 : -1);
    const edge = (x: number) => base + Math.sin((x / WIDTH) * Math.PI * 1.5 + ribbon) * bow;
    for (let x = -4; x < WIDTH + 4; x += 5) {
      const tall = 74 + Math.sin(x * 0.09 + ribbon * 2) * 26;
      pen.fillStyle = linear(
        pen,
        [0, edge(x) - tall],
        [0, edge(x) + 8],
        [
          [0, alpha(tint, 0)],
          [0.8, alpha(tint, 0.42)],
          [0.94, alpha(mix(tint, '#ffffff', 0.45), 0.7)],
          [1, alpha(tint, 0)],
        ],
      );
      pen.fillRect(x, edge(x) - tall, 5.3, tall + 8);
    }
  }
};

/** First light, with a pale sun, clouds in layers and petals on the wind. */
const dawn: Scene = (pen, colours, next) => {
  fillSky(pen, colours);
  sun(
    pen,
    [between(next, 90, 210), between(next, 110, 170)],
    between(next, 84, 108),
    mix(colours.glow, '#ffffff', 0.55),
    colours.glow,
    false,
  );
  for (let layer = 0; layer < 4; layer += 1) {
    const y = 190 + layer * 66;
    const colour = mix('#ffffff', colours.accent, layer * 0.17);
    for (let at = 0; at < 3; at += 1)
      cloud(
        pen,
        at * 140 + between(next, -50, 30),
        y + between(next, -20, 20),
        between(next, 60, 100),
        alpha(colour, 0.62),
        next,
      );
  }
  for (let petal = 0; petal < 26; petal += 1) {
    scoped(pen, () => {
      pen.translate(next() * WIDTH, next() * HEIGHT);
      pen.rotate(next() * 6.3);
      const size = between(next, 3, 8);
      pen.fillStyle = alpha(mix(colours.accent, '#ffffff', between(next, 0.25, 0.7)), 0.9);
      pen.beginPath();
      pen.moveTo(0, -size);
      pen.bezierCurveTo(size, -size * 0.6, size * 0.7, size * 0.7, 0, size);
      pen.bezierCurveTo(-size * 0.7, size * 0.7, -size, -size * 0.6, 0, -size);
      pen.fill();
    });
  }
};

/** A low sun behind dunes and thin arches. */
const mirage: Scene = (pen, colours, next) => {
  fillSky(pen, colours);
  stars(pen, next, 26, mix(colours.glow, '#ffffff', 0.6));
  sun(
    pen,
    [150 + between(next, -36, 36), 196],
    118,
    mix(colours.glow, '#ffffff', 0.35),
    colours.accent,
    true,
  );
  for (let arch = 0; arch < 4; arch += 1) {
    const r = 150 + arch * 13;
    pen.beginPath();
    pen.moveTo(150 - r, HEIGHT);
    pen.lineTo(150 - r, 190);
    pen.arc(150, 190, r, Math.PI, 0);
    pen.lineTo(150 + r, HEIGHT);
    pen.lineWidth = 1.1;
    pen.strokeStyle = alpha(mix(colours.glow, '#ffffff', 0.5), 0.55 - arch * 0.1);
    pen.stroke();
  }
  for (let dune = 0; dune < 4; dune += 1) {
    const y = 300 + dune * 44;
    const crest = between(next, 60, 240);
    pen.beginPath();
    pen.moveTo(0, HEIGHT);
    pen.lineTo(0, y + 20);
    pen.bezierCurveTo(crest * 0.5, y + 18, crest * 0.8, y - 26, crest, y - 26);
    pen.bezierCurveTo(crest + 40, y - 20, WIDTH - 40, y + 30, WIDTH, y + 12);
    pen.lineTo(WIDTH, HEIGHT);
    pen.fillStyle = linear(
      pen,
      [0, y - 30],
      [0, y + 120],
      [
        [0, mix(colours.accent, colours.deep, 0.25 + dune * 0.16)],
        [1, mix(colours.accent, colours.deep, 0.75 + dune * 0.08)],
      ],
    );
    pen.fill();
  }
};

/** Beams of a lighthouse over drawn waves. */
const harbour: Scene = (pen, colours, next) => {
  fillSky(pen, colours);
  const source: Point = [between(next, 20, 280), -20];
  for (let beam = 0; beam < 7; beam += 1) {
    const angle = Math.PI * (0.1 + beam * 0.13) + between(next, -0.03, 0.03);
    const reach = 640;
    const wide = between(next, 0.035, 0.09);
    pen.beginPath();
    pen.moveTo(...source);
    pen.lineTo(
      source[0] + Math.cos(angle - wide) * reach,
      source[1] + Math.sin(angle - wide) * reach,
    );
    pen.lineTo(
      source[0] + Math.cos(angle + wide) * reach,
      source[1] + Math.sin(angle + wide) * reach,
    );
    pen.fillStyle = radial(pen, source, reach, [
      [0, alpha(colours.glow, 0.75)],
      [0.8, alpha(colours.glow, 0.08)],
      [1, alpha(colours.glow, 0)],
    ]);
    pen.fill();
  }
  for (let row = 0; row < 9; row += 1) {
    const y = 250 + row * 26;
    const shift = next() * 60;
    pen.beginPath();
    pen.moveTo(-70, HEIGHT + 10);
    for (let x = -70 - shift; x < WIDTH + 60; x += 60) {
      pen.lineTo(x, y);
      pen.bezierCurveTo(x + 16, y - 2, x + 26, y - 17, x + 42, y - 15);
      pen.bezierCurveTo(x + 34, y - 8, x + 46, y, x + 60, y);
    }
    pen.lineTo(WIDTH + 70, HEIGHT + 10);
    pen.fillStyle = mix(colours.accent, colours.deep, 0.2 + row * 0.085);
    pen.fill();
    pen.lineWidth = 1.2;
    pen.strokeStyle = alpha(mix(colours.glow, '#ffffff', 0.4), 0.5);
    pen.stroke();
  }
};

/** Blocks of colour, dots of print and slipped scan lines. */
const noise: Scene = (pen, colours, next) => {
  fillSky(pen, colours);
  const tilt = between(next, -0.3, 0.3);
  scoped(pen, () => {
    pen.translate(150, 200);
    pen.rotate(tilt);
    pen.fillStyle = colours.accent;
    pen.fillRect(-118, -150, 236, 250);
    pen.fillStyle = alpha(colours.glow, 0.95);
    pen.beginPath();
    pen.arc(between(next, -30, 60), -40, 96, 0, Math.PI * 2);
    pen.fill();
  });
  for (let row = 0; row < 46; row += 1)
    for (let column = 0; column < 30; column += 1) {
      const [x, y] = [column * 10 + (row % 2) * 5, row * 10];
      const r = 3.9 * Math.max(0, 1 - Math.hypot(x - 300, y - 430) / 330);
      if (r < 0.4) continue;
      pen.beginPath();
      pen.arc(x, y, r, 0, Math.PI * 2);
      pen.fillStyle = colours.deep;
      pen.fill();
    }
  for (let slip = 0; slip < 13; slip += 1) {
    pen.fillStyle = [colours.accent, colours.glow, '#ffffff', colours.deep][slip % 4]!;
    pen.fillRect(
      between(next, -40, 220),
      next() * HEIGHT,
      between(next, 30, 130),
      between(next, 1.5, 9),
    );
  }
};

/** A lit grid that runs to the horizon. */
const grid: Scene = (pen, colours, next) => {
  fillSky(pen, colours);
  const horizon = 236;
  glow(pen, [150, horizon], 210, colours.glow, 0.75, 'screen', 0.5);
  for (let ring = 0; ring < 4; ring += 1) {
    pen.beginPath();
    pen.ellipse(150, 170, 96 + ring * 17, 96 + ring * 17, 0, 0, Math.PI * 2);
    pen.lineWidth = 4.6 - ring;
    pen.strokeStyle = alpha(ring % 2 ? colours.accent : colours.glow, 0.9 - ring * 0.18);
    pen.stroke();
  }
  pen.fillStyle = linear(
    pen,
    [0, horizon],
    [0, HEIGHT],
    [
      [0, mix(colours.deep, colours.glow, 0.25)],
      [1, colours.deep],
    ],
  );
  pen.fillRect(0, horizon, WIDTH, HEIGHT);
  pen.strokeStyle = alpha(colours.glow, 0.75);
  pen.lineWidth = 1;
  for (let line = -14; line <= 14; line += 1) {
    pen.beginPath();
    pen.moveTo(150 + line * 9, horizon);
    pen.lineTo(150 + line * 66, HEIGHT);
    pen.stroke();
  }
  for (let row = 0; row < 13; row += 1) {
    const y = horizon + (row / 12) ** 2.1 * (HEIGHT - horizon);
    pen.beginPath();
    pen.moveTo(0, y);
    pen.lineTo(WIDTH, y);
    pen.stroke();
  }
  for (let shard = 0; shard < 9; shard += 1) {
    scoped(pen, () => {
      pen.translate(next() * WIDTH, next() * horizon);
      pen.rotate(next() * 3);
      const size = between(next, 5, 18);
      pen.beginPath();
      pen.moveTo(0, -size);
      pen.lineTo(size * 0.7, size * 0.6);
      pen.lineTo(-size * 0.7, size * 0.6);
      pen.closePath();
      pen.lineWidth = 1.6;
      pen.strokeStyle = alpha(shard % 2 ? colours.accent : '#ffffff', 0.85);
      pen.stroke();
    });
  }
};

export const scenes = { aurora, dawn, mirage, harbour, noise, grid };
export type SceneName = keyof typeof scenes;

export function drawScene(pen: Pen, name: SceneName, colours: Palette, seed: string) {
  const next = chance(seed);
  scenes[name](pen, colours, next);
}

export { bokeh };

/** A word in the house lettering, `height` high, from its left end or around its middle. */
export function drawWord(
  pen: Pen,
  text: string,
  hand: Hand,
  at: Point,
  height: number,
  align: 'left' | 'middle' | 'right' = 'left',
) {
  const word = write(text, hand);
  const scale = height / 100;
  const shift = align === 'left' ? 0 : align === 'middle' ? 0.5 : 1;
  scoped(pen, () => {
    pen.translate(at[0] - word.width * scale * shift, at[1]);
    pen.scale(scale, scale);
    for (const letter of word.letters) {
      pen.translate(letter.x, 0);
      pen.fill(new Path2D(letter.path));
      pen.translate(-letter.x, 0);
    }
  });
  return word.width * scale;
}
