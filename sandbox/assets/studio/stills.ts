/*
 * Paints still pictures of food and of a handwritten note, each as a Setting that fills the whole
 * view. A setting lays down the background first, then moves the origin and scales the pen, so
 * that the object can be drawn in fixed units of its own whatever the size of the view. Objects
 * are built from back to front, with shadows first and highlights or steam last. The helpers for
 * ovals, shading and tabletops work in whatever coordinates the pen has at that moment.
 */
import {
  alpha,
  between,
  glow,
  linear,
  mix,
  scoped,
  soft,
  type Chance,
  type Pen,
  type Point,
} from './brush';
import { handwrite } from './handwriting';
import { backdrop, cafe, lights, type Setting, type View } from './settings';

// Photos without people: what somebody ate or wrote.

export const oval = (
  pen: Pen,
  [x, y]: Point,
  rx: number,
  ry: number,
  fill: string | CanvasGradient,
) => {
  // Starts a new path, so a path still being built on the pen is lost when this is called.
  pen.beginPath();
  pen.ellipse(x, y, rx, ry, 0, 0, Math.PI * 2);
  pen.fillStyle = fill;
  pen.fill();
};

/**
 * Light comes from the left: pale at -half, the plain colour a little before the middle, darker at
 * half. The shape has to be centred on x = 0 in the pen's present coordinates for this to fit.
 */
const shaded = (pen: Pen, colour: string, half: number) =>
  linear(
    pen,
    [-half, 0],
    [half, 0],
    [
      [0, mix(colour, '#ffffff', 0.4)],
      [0.45, colour],
      [1, mix(colour, '#5a2a3a', 0.3)],
    ],
  );

function table({ pen, width, height }: View, from: number, colour: string) {
  pen.fillStyle = linear(
    pen,
    [0, height * from],
    [0, height],
    [
      [0, mix(colour, '#ffffff', 0.25)],
      [1, mix(colour, '#3a1a18', 0.25)],
    ],
  );
  // The rectangle is as high as the whole view and so runs past its lower edge, where the canvas
  // cuts it off.
  pen.fillRect(0, height * from, width, height);
}

export function strawberry(pen: Pen, at: Point, size: number, turn = 0) {
  scoped(pen, () => {
    pen.translate(...at);
    pen.rotate(turn);
    // The outline is drawn for size 50, so size is a scale and not the exact width. At 78 the
    // scale is 1.56, and the tip lies 44 * 1.56 = 69 from the given point.
    pen.scale(size / 50, size / 50);
    pen.beginPath();
    pen.moveTo(0, 44);
    pen.bezierCurveTo(-26, 30, -44, -4, -26, -24);
    pen.bezierCurveTo(-12, -36, 12, -36, 26, -24);
    pen.bezierCurveTo(44, -4, 26, 30, 0, 44);
    pen.fillStyle = shaded(pen, '#f0344e', 38);
    pen.fill();
    pen.fillStyle = '#ffd98a';
    for (const [x, y] of [
      [-16, -10],
      [2, -16],
      [18, -6],
      [-8, 6],
      [10, 10],
      [0, 24],
      [-20, 8],
    ] as const) {
      pen.beginPath();
      pen.ellipse(x, y, 1.9, 3.2, 0, 0, Math.PI * 2);
      pen.fill();
    }
    pen.fillStyle = '#5aa84a';
    for (let leaf = -2; leaf <= 2; leaf += 1) {
      pen.beginPath();
      // Both position and tilt follow the leaf number, from -1.1 to 1.1 radians, which spreads the
      // five leaves into a fan around the upright middle one.
      pen.ellipse(leaf * 10, -29, 5, 12, leaf * 0.55, 0, Math.PI * 2);
      pen.fill();
    }
    glow(pen, [-14, -12], 14, '#ffffff', 0.7);
  });
}

/** A piece of strawberry cake on its plate, some 650 wide. */
export function cakeSlice(pen: Pen) {
  soft(pen, 12, () => oval(pen, [10, 66], 330, 78, alpha('#4a1e1a', 0.5)));
  oval(pen, [0, 44], 326, 84, '#f4eef6');
  oval(pen, [0, 36], 318, 78, '#ffffff');
  oval(pen, [0, 40], 250, 56, '#f1e8f0');
  soft(pen, 8, () => oval(pen, [16, 44], 220, 40, alpha('#7a4a5a', 0.4)));
  // The side shows sponge and cream in layers, and berries cut through.
  const side = new Path2D('M-200 -150L170 -172L196 20C120 50 -120 60 -196 34Z');
  scoped(pen, () => {
    // The bands, berries and shading below all reach past the slice, and this clip gives them its
    // outline. They have to stay inside this scope.
    pen.clip(side);
    pen.fillStyle = '#f7cf8a';
    pen.fill(side);
    // Cream bands 34 high leave about 40 of the sponge fill showing between them: the first ends
    // at -124 and the next begins at -84. The berries sit on the lower two bands and, at 40 high,
    // stand out slightly on both sides.
    for (const y of [-158, -84, -8]) {
      pen.fillStyle = '#fffaf4';
      pen.fillRect(-220, y, 440, 34);
    }
    for (const [x, y] of [
      [-140, -66],
      [-40, -68],
      [70, -70],
      [150, -66],
      [-90, 10],
      [20, 10],
      [120, 8],
    ] as const) {
      oval(pen, [x, y], 25, 20, '#f25a6c');
      oval(pen, [x, y], 12, 9, '#ffd0cc');
    }
    pen.fillStyle = linear(
      pen,
      [-200, 0],
      [200, 0],
      [
        [0, alpha('#ffffff', 0.25)],
        [0.5, alpha('#ffffff', 0)],
        [1, alpha('#8a3a3a', 0.35)],
      ],
    );
    pen.fillRect(-220, -200, 440, 300);
  });
  // The icing is drawn after the clip is gone, because it bulges above the slice and runs down
  // over it. Its wavy lower edge covers the straight upper edge of the side.
  pen.beginPath();
  pen.moveTo(-206, -150);
  pen.bezierCurveTo(-120, -196, 60, -236, 174, -174);
  pen.bezierCurveTo(196, -160, 176, -140, 158, -152);
  pen.bezierCurveTo(130, -128, 104, -134, 84, -148);
  pen.bezierCurveTo(50, -118, 16, -126, -6, -142);
  pen.bezierCurveTo(-40, -112, -76, -120, -98, -138);
  pen.bezierCurveTo(-130, -112, -170, -112, -206, -150);
  pen.fillStyle = linear(
    pen,
    [0, -220],
    [0, -120],
    [
      [0, '#ffffff'],
      [1, '#f6e4ea'],
    ],
  );
  pen.fill();
  // Two cream puffs carry the outer berries, so they have to be painted before them.
  for (const x of [-110, 96]) {
    oval(pen, [x, -176], 48, 26, '#fff8fa');
    oval(pen, [x, -194], 34, 20, '#ffffff');
  }
  strawberry(pen, [-110, -236], 62, -0.15);
  strawberry(pen, [-4, -222], 78, 0.1);
  strawberry(pen, [100, -244], 60, 0.2);
}

/** The cake in a café. */
export const cake: Setting = (view) => {
  const { pen, width, height } = view;
  cafe(view);
  lights(view, 8, ['#fff0d0', '#ffc0b0'], [0.05, 0.5], [14, 36]);
  table(view, 0.58, '#d99a72');
  scoped(pen, () => {
    pen.translate(width / 2, height * 0.72);
    // At a width of 810 one unit is one pixel. The plate, 652 across, thus takes about 80% of the
    // picture's width at any size.
    pen.scale(width / 810, width / 810);
    cakeSlice(pen);
  });
};

/** Coffee jelly with cream, in a glass. */
export const coffeeJelly: Setting = (view) => {
  const { pen, width, height, next } = view;
  cafe(view);
  lights(view, 8, ['#fff0d0', '#ffc0b0'], [0.05, 0.5], [14, 36]);
  table(view, 0.62, '#c98a6a');
  scoped(pen, () => {
    pen.translate(width / 2, height * 0.54);
    pen.scale(width / 810, width / 810);
    soft(pen, 14, () => oval(pen, [14, 262], 200, 40, alpha('#2a1010', 0.55)));
    // The glass is 392 wide at the rim and 292 near the foot. This one path serves as fill, as
    // clip for the contents and, at the end, as outline.
    const glass = new Path2D('M-196 -190L196 -190L146 214C140 262 -140 262 -146 214Z');
    pen.fillStyle = alpha('#fff4ea', 0.4);
    pen.fill(glass);
    scoped(pen, () => {
      pen.clip(glass);
      for (let cube = 0; cube < 44; cube += 1) {
        // Cubes pile up from the bottom: the first is centred at y = 230, the last near -63, each
        // over those before it. Sideways they may pass the narrowing glass, where the clip trims
        // them.
        const [x, y] = [between(next, -180, 180), 230 - (cube / 44) * 300];
        // Each cube gets its own scope so that its shift and turn don't add to those of the next.
        // The gradient is made after the turn and so tilts with the cube.
        scoped(pen, () => {
          pen.translate(x, y);
          pen.rotate(between(next, -0.5, 0.5));
          pen.beginPath();
          pen.roundRect(-44, -40, 88, 80, 12);
          pen.fillStyle = linear(
            pen,
            [-40, -40],
            [40, 40],
            [
              [0, '#b06a3a'],
              [0.35, '#5a2a18'],
              [1, '#240e0a'],
            ],
          );
          pen.fill();
          pen.lineWidth = 3;
          pen.strokeStyle = alpha('#ffd9b0', 0.5);
          pen.stroke();
        });
      }
      // This cream hides the ragged top of the pile and is still clipped by the glass.
      for (const [x, y, r] of [
        [-120, -108, 74],
        [120, -104, 76],
        [0, -124, 92],
      ] as const)
        oval(pen, [x, y], r * 1.2, r * 0.7, '#fff6ea');
    });
    // The swirl rises above the rim at -190, so it is drawn outside the clip. Tiers go from wide
    // to narrow, each with a darker oval 9 lower that shows as its shaded underside.
    for (const [y, r] of [
      [-178, 122],
      [-226, 92],
      [-268, 58],
      [-300, 26],
    ] as const) {
      oval(pen, [0, y + 9], r, r * 0.44, '#ecd4c0');
      oval(pen, [0, y], r, r * 0.42, '#fffaf2');
    }
    strawberry(pen, [66, -262], 52, 0.3);
    pen.lineWidth = 7;
    pen.strokeStyle = alpha('#ffffff', 0.8);
    // Stroked after the contents, so that the glass seems to stand in front of them.
    pen.stroke(glass);
    pen.lineWidth = 16;
    pen.strokeStyle = alpha('#ffffff', 0.45);
    pen.stroke(new Path2D('M-150 -140L-116 170'));
  });
};

/** A steaming bowl, some 660 wide. */
export function noodleBowl(pen: Pen, next: Chance) {
  soft(pen, 14, () => oval(pen, [12, 210], 290, 50, alpha('#1a0a10', 0.6)));
  pen.beginPath();
  pen.moveTo(-330, 0);
  pen.bezierCurveTo(-310, 150, -190, 222, 0, 222);
  pen.bezierCurveTo(190, 222, 310, 150, 330, 0);
  // Filling closes the open path with a straight line at y = 0, which the rim oval then covers.
  pen.fillStyle = shaded(pen, '#d8483c', 330);
  pen.fill();
  pen.lineWidth = 12;
  pen.strokeStyle = alpha('#fff0dc', 0.9);
  pen.beginPath();
  // Canvas angles run downwards from the right, so 0.22 to π - 0.22 draws only the front of the
  // stripe and stops short of the bowl's sides.
  pen.ellipse(0, 36, 322, 112, 0, 0.22, Math.PI - 0.22);
  pen.stroke();
  oval(pen, [0, 0], 332, 106, '#fbe9d4');
  oval(pen, [0, 4], 308, 92, '#e89a4a');
  pen.fillStyle = '#23402e';
  pen.beginPath();
  // The dark sheets come before the noodles, which cover their lower ends, so they seem to stand
  // in the soup.
  pen.roundRect(120, -140, 96, 130, 8);
  pen.roundRect(186, -120, 90, 120, 8);
  pen.fill();
  scoped(pen, () => {
    pen.beginPath();
    // Slightly smaller than the soup's oval, so a thin border of broth remains. A noodle is 150
    // long and may start at x = 200, and without this clip it would hang over the rim.
    pen.ellipse(0, 4, 306, 90, 0, 0, Math.PI * 2);
    pen.clip();
    for (let noodle = 0; noodle < 46; noodle += 1) {
      const [x, y] = [between(next, -280, 200), between(next, -60, 90)];
      // Every noodle is stroked twice, 12 wide in brown and then 8.5 in a light colour, leaving
      // 1.75 of outline on each side. Doing both before the next noodle keeps crossings readable.
      for (const [thick, colour] of [
        [12, '#c98a3a'],
        [8.5, noodle % 3 ? '#ffe29a' : '#fff0c0'],
      ] as const) {
        pen.beginPath();
        pen.moveTo(x, y);
        pen.bezierCurveTo(x + 40, y - 34, x + 100, y + 34, x + 150, y - 6);
        pen.lineWidth = thick;
        pen.strokeStyle = colour;
        pen.stroke();
      }
    }
    for (let drop = 0; drop < 16; drop += 1)
      oval(
        pen,
        [between(next, -290, 290), between(next, -70, 90)],
        between(next, 5, 15),
        between(next, 3, 7),
        alpha('#fff0c0', 0.65),
      );
  });
  for (const [x, y, turn] of [
    [-130, -12, -0.2],
    [-10, 22, 0.25],
  ] as const) {
    scoped(pen, () => {
      pen.translate(x, y);
      pen.rotate(turn);
      // The brown oval is a little larger and 5 lower than the pale one, so it shows mainly as a
      // lower edge.
      oval(pen, [0, 5], 72, 48, '#c98a5a');
      oval(pen, [0, 0], 70, 46, '#fffaf0');
      oval(pen, [4, 0], 38, 27, '#ffa01e');
      oval(pen, [-4, -6], 15, 9, '#ffd27a');
    });
  }
  for (let ring = 0; ring < 24; ring += 1) {
    pen.beginPath();
    // An end angle of 7 is more than a full turn, 6.28, so the ring closes. A tilt of up to 3
    // radians covers nearly every direction an ellipse can take.
    pen.ellipse(between(next, 40, 230), between(next, -10, 66), 11, 7, next() * 3, 0, 7);
    pen.lineWidth = 5;
    pen.strokeStyle = ring % 2 ? '#7ac85a' : '#b8e88a';
    pen.stroke();
  }
  // Steam is painted last because it drifts in front of everything in the bowl.
  soft(pen, 16, () => {
    for (let curl = 0; curl < 5; curl += 1) {
      const x = -180 + curl * 90;
      pen.beginPath();
      pen.moveTo(x, -50);
      pen.bezierCurveTo(x + 60, -130, x - 60, -200, x + 20, -300);
      pen.lineWidth = 26;
      pen.strokeStyle = alpha('#ffffff', 0.22);
      pen.stroke();
    }
  });
}

/** Noodles late at night. */
export const noodles: Setting = (view) => {
  const { pen, width, height, next } = view;
  backdrop(view, [
    [0, '#1f2448'],
    [0.5, '#5a3a5e'],
    [1, '#8a5048'],
  ]);
  lights(view, 26, ['#ffb46a', '#ff7a6a', '#8fb0ff'], [0, 0.5], [16, 50]);
  table(view, 0.5, '#8a5238');
  scoped(pen, () => {
    pen.translate(width / 2, height * 0.56);
    // Scaled by height, unlike the cake and the jelly, so bowl and steam fit from top to bottom.
    // The view must be at least 660 / 720, or 0.92, times as wide as high to show the whole bowl.
    pen.scale(height / 720, height / 720);
    noodleBowl(pen, next);
  });
};

/** What people sign with. */
const doodles = {
  cat: 'M-46-20L-42-58L-16-40C-6-43 6-43 16-40L42-58L46-20C56 34-56 34-46-20M-20-10L-20-4M20-10L20-4M-8 6C-5 12-1 12 0 6C1 12 5 12 8 6M-66 0L-38 2M66 0L38 2',
  rabbit:
    'M-30-36C-52-100-20-110-12-42C-4-44 4-44 12-42C20-110 52-100 30-36C62-2 44 34 0 34C-44 34-62-2-30-36M-20-8L-20-2M20-8L20-2M-7 8C-5 14-1 14 0 8C1 14 5 14 7 8',
};

/** A note on the desk, written by hand. */
export const note =
  (lines: readonly string[], paper: string, ink: string, doodle: keyof typeof doodles): Setting =>
  (view) => {
    const { pen, width, height } = view;
    backdrop(view, [
      [0, mix(paper, '#8a6ad0', 0.42)],
      [1, mix(paper, '#c06a8a', 0.42)],
    ]);
    for (let plank = 0; plank < 6; plank += 1) {
      pen.fillStyle = alpha('#2a1440', 0.1);
      pen.fillRect(0, (plank / 6) * height, width, 3);
    }
    scoped(pen, () => {
      pen.translate(width * 0.5, height * 0.52);
      pen.rotate(-0.06);
      const [w, h] = [width * 0.78, height * 0.8];
      pen.shadowColor = 'rgba(40,10,50,0.45)';
      pen.shadowBlur = 60;
      pen.shadowOffsetY = 24;
      pen.fillStyle = paper;
      pen.fillRect(-w / 2, -h / 2, w, h);
      // Only the sheet itself casts a shadow. Left on, it would also blur behind the ruling, the
      // writing and the tape.
      pen.shadowColor = 'transparent';
      pen.fillStyle = alpha('#8a7ab0', 0.28);
      for (let line = 1; line < 8; line += 1)
        pen.fillRect(-w / 2 + 30, -h / 2 + line * (h / 8), w - 60, 2);
      pen.strokeStyle = ink;
      lines.forEach((text, at) => {
        // Text takes every second rule, set 8 above it: the first line is on rule 3, the next on
        // 5, the third on 7. A fourth would land on 9, below the sheet, which ends at 8.
        handwrite(pen, text, [-w / 2 + 64, -h / 2 + (at * 2 + 3) * (h / 8) - 8], h * 0.092);
      });
      scoped(pen, () => {
        pen.translate(w * 0.34, h * 0.33);
        pen.scale(1.25, 1.25);
        pen.lineWidth = 5;
        // Uses the ink set before the writing. The doodles are drawn around 0,0, so they scale
        // about their own middle, and the line becomes 5 * 1.25 = 6.25 wide.
        pen.stroke(new Path2D(doodles[doodle]));
      });
      // Tape holds the upper edge.
      pen.fillStyle = alpha(mix(ink, '#ffffff', 0.6), 0.75);
      // Reaches 20 above the sheet and 22 onto it, so it appears to hold both desk and paper.
      pen.fillRect(-70, -h / 2 - 20, 140, 42);
    });
    // The pen still lies there.
    scoped(pen, () => {
      // Placed from the view and not from the sheet, so it keeps its own angle; being drawn later,
      // it lies on top of the paper.
      pen.translate(width * 0.3, height * 0.86);
      pen.rotate(-0.2);
      soft(pen, 8, () => {
        pen.fillStyle = 'rgba(40,10,50,0.35)';
        pen.fillRect(-160, 12, 330, 18);
      });
      for (const [x, wide, colour] of [
        [-170, 240, ink],
        [70, 70, '#f4eef8'],
      ] as const) {
        // The gradient runs across the thickness, light above and dark below, which makes the flat
        // bars look round.
        pen.fillStyle = linear(
          pen,
          [0, -14],
          [0, 14],
          [
            [0, mix(colour, '#ffffff', 0.55)],
            [0.5, colour],
            [1, mix(colour, '#2a1040', 0.4)],
          ],
        );
        pen.beginPath();
        pen.roundRect(x, -14, wide, 28, 8);
        pen.fill();
      }
      pen.fillStyle = '#4a3a5a';
      // The tip begins at 138 while the pale part ends at 140, and this overlap leaves no gap
      // between them.
      pen.fill(new Path2D('M138 -11L172 -2L172 2L138 11Z'));
    });
  };
