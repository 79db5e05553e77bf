/*
 * Paints backgrounds, and a layer of petals for the foreground, straight onto the pen of the scene
 * it is given. Most exports are takes or functions that return one, and they share the helpers for
 * clouds, branches and bursts. Sizes are largely fractions of the picture's width and height, with
 * y growing downwards. Order matters throughout, since each layer covers the one before, and the
 * calls to `next` scatter the details.
 */
import { alpha, between, glow, linear, mix, scoped, soft, type Point } from '../brush';
import { backdrop, lights, type View } from '../settings';
import { drawWord, star } from '../scenes';
import { hands } from '../../marks';
import { fans } from './crowd';
import type { Scene, Take } from './scene';

// Where fans take their cards, out of focus behind them.

function cloud({ pen, next }: View, [x, y]: Point, size: number, shade: string) {
  // Nine circles in a row, with `part` running from -0.5 to 0.5, so their centres span 1.2 sizes
  // to each side. The cosine is zero at both ends and greatest in the middle, which gives a flat
  // base and a heaped top. The circles are worked out once because both passes below need the same
  // shape.
  const puffs = Array.from({ length: 9 }, (_, at) => {
    const part = at / 8 - 0.5;
    return [
      part * 2.4,
      -Math.cos(part * Math.PI) * between(next, 0.4, 0.9),
      between(next, 0.34, 0.6),
    ];
  });
  // The shaded copy goes first and 0.16 of the size lower, about 37 for a size of 230. The white
  // copy then covers all but its lower rim.
  for (const [drop, colour] of [
    [0.16, shade],
    [0, '#ffffff'],
  ] as const)
    for (const [dx, dy, r] of puffs) {
      pen.beginPath();
      pen.arc(x + dx! * size, y + (dy! + drop) * size, r! * size, 0, Math.PI * 2);
      pen.fillStyle = colour;
      pen.fill();
    }
}

export const summerSky: Take = (scene) => {
  const { pen, width, height } = scene;
  backdrop(scene, [
    [0, '#2f86e8'],
    [0.6, '#8fcaff'],
    [1, '#dff2ff'],
  ]);
  soft(pen, 7, () => {
    cloud(scene, [width * 0.2, height * 0.66], 230, '#c4dcf4');
    cloud(scene, [width * 0.86, height * 0.5], 190, '#c4dcf4');
    cloud(scene, [width * 0.1, height * 0.2], 90, '#d4e8fa');
    cloud(scene, [width * 0.6, height * 0.97], 330, '#c4dcf4');
  });
  soft(pen, 4, () => {
    pen.lineWidth = 5;
    pen.strokeStyle = '#3a4a6a';
    // Each wire starts at `sag`, is pulled down towards 0.07 below that, and ends 0.03 above its
    // start. For 0.05 this is 5%, 12% and 2% of the height.
    for (const sag of [0.05, 0.075]) {
      pen.beginPath();
      pen.moveTo(0, height * sag);
      pen.quadraticCurveTo(width / 2, height * (sag + 0.07), width, height * (sag - 0.03));
      pen.stroke();
    }
  });
};

export const seaside: Take = (scene) => {
  const { pen, width, height, next } = scene;
  // The stops at 0.34 and 0.36 nearly meet, which draws a horizon instead of a slow blend.
  backdrop(scene, [
    [0, '#6fc0f4'],
    [0.34, '#d4f0ff'],
    [0.36, '#2f9ac8'],
    [0.62, '#6fdcd8'],
    [0.7, '#fff6e4'],
    [1, '#f0cf9c'],
  ]);
  soft(pen, 8, () => {
    cloud(scene, [width * 0.16, height * 0.3], 120, '#c4e0f4');
    cloud(scene, [width * 0.9, height * 0.24], 150, '#c4e0f4');
    pen.fillStyle = linear(
      pen,
      [0, height * 0.36],
      [0, height * 0.66],
      [
        [0, '#2f8fc4'],
        [1, '#7fe4da'],
      ],
    );
    // Painted after the clouds, so it hides whatever part of them falls below the horizon. It
    // overshoots both sides by 40 to keep its own ends out of the picture.
    pen.fillRect(-40, height * 0.36, width + 80, height * 0.29);
    for (let wave = 0; wave < 3; wave += 1) {
      // The lines of foam lie at 0.6, 0.632 and 0.664 of the height and are 16, 21 and 26 wide, so
      // the lower ones look nearer.
      const y = height * (0.6 + wave * 0.032);
      pen.beginPath();
      pen.moveTo(-40, y);
      // Each curve spans 120 and ends at `x`. Running on to `width + 120` makes the last one end
      // beyond the right edge whatever the width.
      for (let x = 0; x <= width + 120; x += 120)
        pen.quadraticCurveTo(x - 60, y + between(next, -26, 34), x, y + between(next, -8, 8));
      pen.lineWidth = 16 + wave * 5;
      pen.strokeStyle = alpha('#ffffff', 0.9);
      pen.stroke();
    }
  });
  // The range from 0.37 to 0.58 keeps the sparkles on the water, just under the horizon at 0.36.
  for (let flash = 0; flash < 90; flash += 1)
    star(
      pen,
      next() * width,
      height * between(next, 0.37, 0.58),
      between(next, 5, 24),
      '#ffffff',
      0.8,
    );
  lights(scene, 14, ['#ffffff', '#fff0c0'], [0.38, 0.6], [10, 30]);
};

/** Branches that frame whatever is held up between them. */
const grove =
  (
    sky: readonly [string, string, string],
    leaves: readonly [string, string, string, string],
  ): Take =>
  (scene) => {
    const { pen, width, height, next } = scene;
    backdrop(scene, [
      [0, sky[0]],
      [0.6, sky[1]],
      [1, sky[2]],
    ]);
    soft(pen, 9, () => {
      pen.strokeStyle = '#6a4450';
      // Starts and ends are fractions of the picture. A start such as 1.05 or -0.05 lies outside
      // it, so the branch seems to grow in from the side.
      for (const [fromX, fromY, toX, toY, wide] of [
        [1.05, 0.1, 0.3, 0.02, 34],
        [1.05, 0.16, 0.62, 0.3, 26],
        [-0.05, 0.24, 0.36, 0.16, 26],
        [-0.06, 0.5, 0.2, 0.4, 20],
      ] as const) {
        pen.lineWidth = wide;
        pen.beginPath();
        pen.moveTo(fromX * width, fromY * height);
        // The bend is halfway along and 5% of the height above the start, which gives the branch
        // its arch.
        pen.quadraticCurveTo(
          ((fromX + toX) / 2) * width,
          (fromY - 0.05) * height,
          toX * width,
          toY * height,
        );
        pen.stroke();
      }
      for (let flower = 0; flower < 330; flower += 1) {
        const angle = next() * Math.PI * 2;
        // The lower limit leaves an oval opening around the point at half the width and 0.3 of the
        // height: no flower is centred closer than 0.306 of the width to the side or about 0.177
        // of the height above or below. Far ones may fall outside the picture.
        const away = between(next, 0.34, 0.78);
        const at: Point = [
          width * (0.5 + Math.cos(angle) * away * 0.9),
          height * (0.3 + Math.sin(angle) * away * 0.52),
        ];
        pen.beginPath();
        pen.arc(...at, between(next, 14, 46), 0, Math.PI * 2);
        pen.fillStyle = alpha(leaves[flower % 4]!, 0.75);
        pen.fill();
      }
    });
    lights(scene, 16, ['#ffffff', leaves[1]], [0, 0.8], [14, 44]);
  };

export const blossoms = grove(
  ['#a8d8ff', '#fbe4f0', '#c4e4b4'],
  ['#ffc4dc', '#ffe4f0', '#ff9cc4', '#ffffff'],
);

export const autumn = grove(
  ['#7fb8e8', '#ffe8c4', '#d8a468'],
  ['#ff8a3a', '#ffc94a', '#d8442e', '#ffe08a'],
);

/** Petals between the lens and everything else. */
export const petals: Take = ({ pen, width, height, next }) => {
  for (let petal = 0; petal < 34; petal += 1) {
    // Squaring favours small values: 0.5 becomes 0.25, for a scale of about 1.18 out of a possible
    // 2.6. The same number sets the softness, so large petals are also the most blurred, and they
    // are rare.
    const near = next() ** 2;
    soft(pen, 0.8 + near * 6, () => {
      pen.translate(next() * width, next() * height);
      pen.rotate(next() * 6.3);
      pen.scale(0.7 + near * 1.9, 0.7 + near * 1.9);
      // The remainder is 0 for every third petal, which gets the paler colour: 12 of the 34.
      pen.fillStyle = alpha(petal % 3 ? '#ffb8d4' : '#ffe4f0', 0.92);
      pen.fill(new Path2D('M0 18C-18 6-14-16-3-18L0-13L3-18C14-16 18 6 0 18'));
    });
  }
};

/** The hall before the doors open, with the group's name over the entrance. */
export const arena =
  (artist: string, glowing: string): Take =>
  (scene) => {
    // `artist` is looked up in `hands` exactly as given and put in capitals only for the sign, so
    // it must match the key's own spelling.
    const { pen, width, height } = scene;
    backdrop(scene, [
      [0, '#2a2a72'],
      [0.3, '#a05ab0'],
      [0.52, '#ffb08a'],
      [1, '#4a3468'],
    ]);
    soft(pen, 4, () => {
      // The path is left open at the ground, and the fill closes it. The roof is traced again
      // below so that the bright line follows the curve alone and not the walls.
      const hall = new Path2D();
      hall.moveTo(-60, height * 0.72);
      hall.lineTo(-60, height * 0.3);
      hall.quadraticCurveTo(width / 2, height * 0.14, width + 60, height * 0.3);
      hall.lineTo(width + 60, height * 0.72);
      pen.fillStyle = linear(
        pen,
        [0, height * 0.2],
        [0, height * 0.7],
        [
          [0, '#5a4a98'],
          [0.5, '#3a2c6e'],
          [1, '#ffcf8a'],
        ],
      );
      pen.fill(hall);
      pen.lineWidth = 10;
      pen.strokeStyle = '#ffe0b0';
      pen.beginPath();
      pen.moveTo(-60, height * 0.3);
      pen.quadraticCurveTo(width / 2, height * 0.14, width + 60, height * 0.3);
      pen.stroke();
      // Ten pillars at ninths of the width. The first and last are centred on the picture's edges,
      // so half of each is cut off.
      for (let pillar = 0; pillar <= 9; pillar += 1) {
        pen.fillStyle = alpha('#1c1440', 0.6);
        pen.fillRect((pillar / 9) * width - 9, height * 0.42, 18, height * 0.3);
      }
      pen.fillStyle = '#150c34';
      pen.fillRect(width * 0.06, height * 0.275, width * 0.88, height * 0.09);
    });
    // The scope ends the glow of the sign; otherwise the shapes painted after it would cast the
    // same coloured shadow.
    scoped(pen, () => {
      pen.shadowColor = glowing;
      pen.shadowBlur = 50;
      pen.fillStyle = mix(glowing, '#ffffff', 0.75);
      soft(pen, 2, () =>
        drawWord(
          pen,
          artist.toUpperCase(),
          hands[artist]!,
          [width / 2, height * 0.298],
          height * 0.045,
          'middle',
        ),
      );
    });
    glow(pen, [width / 2, height * 0.34], width * 0.6, glowing, 0.4, 'screen', 0.5);
    pen.fillStyle = '#4a3468';
    // The ground starts at 0.7 and covers the foot of the hall and the pillars, which reach down
    // to 0.72. The crowd below uses the same 0.7, so move them together.
    pen.fillRect(0, height * 0.7, width, height);
    fans({
      at: height * 0.7,
      size: 0.5,
      raised: [null, null, 'stick', null],
      colours: [glowing],
      rim: '#ffcf9a',
      dark: '#241a48',
      blur: 4,
      reach: 120,
    })(scene);
    lights(scene, 18, ['#ffd9a0', glowing], [0.4, 0.8], [10, 30]);
  };

export const train: Take = (scene) => {
  const { pen, width, height, next } = scene;
  backdrop(scene, [
    [0, '#8ad0ff'],
    [0.4, '#e4f6ff'],
    [0.46, '#7fc48a'],
    [1, '#b8d87a'],
  ]);
  soft(pen, 6, () => {
    cloud(scene, [width * 0.3, height * 0.22], 120, '#c4e0f4');
    pen.fillStyle = '#7aa8c8';
    pen.beginPath();
    pen.moveTo(0, height * 0.46);
    for (const [x, y] of [
      [0.2, 0.36],
      [0.42, 0.43],
      [0.7, 0.33],
      [1, 0.44],
    ] as const)
      pen.lineTo(width * x, height * y);
    pen.lineTo(width, height * 0.48);
    pen.lineTo(0, height * 0.48);
    pen.fill();
    // Fields, drawn out by the speed.
    for (let field = 0; field < 60; field += 1) {
      const y = between(next, 0.46, 0.76);
      pen.fillStyle = alpha(
        ['#e8e08a', '#5aa86a', '#a8dc7a', '#f4f0b8', '#3f8a5a'][field % 5]!,
        0.6,
      );
      // Strips grow with their distance from the horizon, from 8 high at 0.46 to 35 at 0.76.
      // Starting up to 300 left of the picture lets them cross its left edge too.
      pen.fillRect(next() * width - 300, y * height, 700, 8 + (y - 0.46) * 90);
    }
  });
  // The window's frame, the sill, and the seat in front.
  const wall = new Path2D();
  wall.rect(-10, -10, width + 20, height + 20);
  wall.roundRect(90, 90, width - 180, height * 0.64, 110);
  soft(pen, 3, () => {
    pen.fillStyle = linear(
      pen,
      [0, 0],
      [width, height],
      [
        [0, '#f4eee4'],
        [1, '#c4b8b4'],
      ],
    );
    // Both outlines run the same way round, so the default rule would fill the window as well. The
    // even-odd rule leaves it open to the landscape painted before. The frame stroked below
    // repeats the window's numbers and must match them.
    pen.fill(wall, 'evenodd');
    pen.lineWidth = 22;
    pen.strokeStyle = '#8a8490';
    pen.beginPath();
    pen.roundRect(90, 90, width - 180, height * 0.64, 110);
    pen.stroke();
    pen.fillStyle = '#a89c9c';
    pen.fillRect(0, height * 0.74, width, 26);
    pen.fillStyle = '#3f5a9a';
    pen.beginPath();
    pen.roundRect(width * 0.74, height * 0.5, 500, height, 90);
    pen.fill();
    pen.fillStyle = '#f4f0fa';
    pen.beginPath();
    pen.roundRect(width * 0.77, height * 0.5, 400, height * 0.12, 40);
    pen.fill();
  });
  glow(pen, [width * 0.24, height * 0.12], width * 0.6, '#ffffff', 0.7, 'screen');
};

function burst({ pen, next }: View, at: Point, radius: number, colour: string) {
  glow(pen, at, radius * 1.3, colour, 0.5, 'screen');
  for (let ray = 0; ray < 64; ray += 1) {
    // Rays are about 0.098 radians apart, and the random part is of the same size, so the spacing
    // looks uneven without leaving wide gaps.
    const angle = (ray / 64) * Math.PI * 2 + next() * 0.1;
    const reach = radius * between(next, 0.6, 1);
    const [x, y] = [Math.cos(angle), Math.sin(angle)];
    // The tip sinks by 16% of the ray's length, 32 for a length of 200, while the bend at 0.7
    // stays on the straight line. That makes the ray droop only towards its end.
    const end: Point = [at[0] + x * reach, at[1] + y * reach + reach * 0.16];
    pen.beginPath();
    pen.moveTo(at[0] + x * reach * 0.28, at[1] + y * reach * 0.28);
    pen.quadraticCurveTo(at[0] + x * reach * 0.7, at[1] + y * reach * 0.7, ...end);
    pen.lineWidth = 4.5;
    pen.strokeStyle = alpha(ray % 3 ? colour : '#ffffff', 0.85);
    pen.stroke();
    glow(pen, end, 22, colour, 0.9, 'screen');
  }
}

export const fireworks: Take = (scene) => {
  const { pen, width, height, next } = scene;
  // The jump between 0.7 and 0.71 is the waterline. The houses stand on 0.71, and the reflections
  // begin just under it at 0.72.
  backdrop(scene, [
    [0, '#070824'],
    [0.5, '#1c1a58'],
    [0.7, '#4a2f7a'],
    [0.71, '#10123c'],
    [1, '#0a0a28'],
  ]);
  soft(pen, 2.4, () => {
    burst(scene, [width * 0.2, height * 0.17], 250, '#ff8fc8');
    burst(scene, [width * 0.82, height * 0.13], 290, '#ffd27a');
    burst(scene, [width * 0.88, height * 0.42], 210, '#8fd0ff');
    burst(scene, [width * 0.1, height * 0.46], 180, '#c9a0ff');
  });
  soft(pen, 5, () => {
    for (let house = 0; house < 16; house += 1) {
      const tall = between(next, 30, 150);
      pen.fillStyle = '#0d0d30';
      pen.fillRect((house / 15) * width - 40, height * 0.71 - tall, 84, tall);
      for (let lamp = 0; lamp < 5; lamp += 1) {
        pen.fillStyle = '#ffd9a0';
        // The offsets keep each lamp within its house, which spans -40 to 44 from the same point,
        // and no higher than its roof.
        pen.fillRect((house / 15) * width - 30 + next() * 60, height * 0.71 - next() * tall, 7, 9);
      }
    }
    for (let line = 0; line < 130; line += 1) {
      // The same four colours as the bursts above, so the streaks read as their reflections.
      pen.fillStyle = alpha(['#ff8fc8', '#ffd27a', '#8fd0ff', '#c9a0ff'][line % 4]!, 0.4);
      pen.fillRect(next() * width, height * between(next, 0.72, 0.95), between(next, 40, 170), 6);
    }
  });
};

export const christmasTree: Take = (scene) => {
  const { pen, width, height, next } = scene;
  backdrop(scene, [
    [0, '#3a1c2c'],
    [0.5, '#16402f'],
    [1, '#0c2a22'],
  ]);
  soft(pen, 5, () => {
    for (let twig = 0; twig < 520; twig += 1) {
      const [x, y] = [next() * width, next() * height];
      // Between 0 and pi the sine is positive, and y grows downwards, so every twig points down,
      // some to the left and some to the right.
      const down = between(next, 0.2, 2.9);
      pen.beginPath();
      pen.moveTo(x, y);
      pen.lineTo(x + Math.cos(down) * 110, y + Math.sin(down) * 80);
      pen.lineWidth = between(next, 5, 15);
      pen.strokeStyle = mix('#0f3a2a', '#6ab878', next() ** 2);
      pen.stroke();
    }
    for (const [x, y, r, colour] of [
      [0.14, 0.16, 90, '#e0344e'],
      [0.87, 0.3, 100, '#f0c86a'],
      [0.1, 0.62, 94, '#b48cff'],
      [0.9, 0.68, 84, '#e0344e'],
      [0.6, 0.06, 66, '#dfe8ff'],
    ] as const) {
      const at: Point = [x * width, y * height];
      pen.beginPath();
      pen.arc(...at, r, 0, Math.PI * 2);
      pen.fillStyle = mix(colour, '#1a0a1a', 0.2);
      pen.fill();
      // Two highlights up and to the left, a broad one and a small bright one, make the flat disc
      // look round.
      glow(pen, [at[0] - r * 0.3, at[1] - r * 0.3], r, mix(colour, '#ffffff', 0.5), 0.9);
      glow(pen, [at[0] - r * 0.36, at[1] - r * 0.4], r * 0.3, '#ffffff', 1);
    }
  });
  for (let lamp = 0; lamp < 34; lamp += 1) {
    const at: Point = [next() * width, next() * height];
    glow(pen, at, 90, '#ffcf7a', 0.8, 'screen');
    glow(pen, at, 24, '#fffaf0', 1);
  }
  lights(scene, 22, ['#ffd27a', '#ff8f7a', '#fff0c0'], [0, 1], [18, 50]);
};

/** A wall of tiles in a station. */
export const tiles = ({ pen, width, height }: Scene, colour: string, until: number) => {
  // `until` is a fraction of the height: 0.5 of 1200 tiles the upper 600. The pen's colours and
  // line width are left changed for whatever the caller paints next.
  pen.fillStyle = colour;
  pen.fillRect(0, 0, width, height * until);
  pen.strokeStyle = alpha('#ffffff', 0.4);
  pen.lineWidth = 3;
  for (let x = 0; x <= width; x += 90) {
    pen.beginPath();
    pen.moveTo(x, 0);
    pen.lineTo(x, height * until);
    pen.stroke();
  }
  for (let y = 0; y <= height * until; y += 60) {
    pen.beginPath();
    pen.moveTo(0, y);
    pen.lineTo(width, y);
    pen.stroke();
  }
};
