/*
 * Paints one of two pictures, a café table or a fan's selfie, in points of a 900 by 1200 sheet
 * that the pen scales to the width asked for. drawViewfinder makes the layer, runs the scene for
 * the side and hands the finished view to develop. The table scene goes from back to front: room,
 * table top, then the things standing on it. The selfie uses the same room, mirrored and enlarged,
 * and lays a figure from a canvas of its own over it. A scene's parts share one `next`, so a
 * random number taken earlier or left out changes what is drawn after it.
 */
import {
  alpha,
  between,
  chance,
  glow,
  layer,
  linear,
  mix,
  radial,
  scoped,
  soft,
  type Pen,
  type Point,
} from './brush';
import { members, wear } from './cast';
import { drawFigure, type Light, type Person } from './figure';
import { moods } from './moods';
import { develop } from './photos';
import { gestures } from './poses';
import { backdrop, lampCord, lights, type View } from './settings';
import { oval as ellipse } from './stills';

// What a phone's two cameras see in the sandbox: a fan's table in a café, and the fan. The fan's card lies
// over the lower right of the picture, so the table is empty there.

const [WIDTH, HEIGHT] = [900, 1200];

/** How much a circle on the table is flattened. */
const SLANT = 0.52;

type Fill = string | CanvasGradient;

/** A round thing on the table. */
const oval = (pen: Pen, at: Point, radius: number, fill: Fill, slant = SLANT) =>
  ellipse(pen, at, radius, radius * slant, fill);

/** Light falls from the window at the upper left. */
const fromLeft = (pen: Pen, x: number, half: number, colour: string) =>
  linear(
    pen,
    [x - half, 0],
    [x + half, 0],
    [
      [0, mix(colour, '#ffffff', 0.45)],
      [0.4, colour],
      [1, mix(colour, '#5a2440', 0.35)],
    ],
  );

/**
 * The shadow lies away from the window, so it has to be drawn before the thing that covers part of
 * it. For a radius of 100 at (500, 600) its centre is (530, 616).
 */
const shadowOf = (pen: Pen, [x, y]: Point, radius: number) =>
  soft(pen, 12, () =>
    oval(pen, [x + radius * 0.3, y + radius * 0.16], radius, alpha('#6a3a5c', 0.4)),
  );

/** Upright walls between two rounds, the lower one as wide as `foot`. */
function wall(pen: Pen, [x, y]: Point, top: number, foot: number, height: number, fill: Fill) {
  // `at` is the middle of the lower round. The upper edge stays a straight line across the middle
  // of the upper round, so callers with a solid filling lay an oval over it afterwards.
  pen.beginPath();
  pen.moveTo(x - top, y - height);
  pen.lineTo(x - foot, y);
  // Going from PI to 0 with the last argument true, the arc passes through PI / 2, which is the
  // near side on a canvas. With false it would run over the far side, and the foot would curve
  // inward.
  pen.ellipse(x, y, foot, foot * SLANT, 0, Math.PI, 0, true);
  pen.lineTo(x + top, y - height);
  pen.fillStyle = fill;
  pen.fill();
}

/**
 * Most places are parts of the view's width and height, which lets the selfie pass a size of its
 * own. Sizes such as the cups' 34 by 44 are in points and grow only with the pen's scale.
 */
export function room(view: View) {
  const { pen, width, height, next } = view;
  backdrop(view, [
    [0, '#7a4a6a'],
    [0.24, '#d88f8a'],
    [0.42, '#f4c9a4'],
    [1, '#f4c9a4'],
  ]);
  soft(pen, 10, () => {
    // The window, with a street of trees in the sun.
    pen.fillStyle = linear(
      pen,
      [0, 0],
      [0, height * 0.36],
      [
        [0, '#d9f0ff'],
        [1, '#fff6dc'],
      ],
    );
    // Starting at -20 keeps the softened left and upper edges outside the sheet, where they cannot
    // show as a pale border.
    pen.fillRect(-20, -20, width * 0.62, height * 0.36);
    for (let leaf = 0; leaf < 34; leaf += 1) {
      const at: Point = [between(next, 0, 0.58) * width, between(next, 0.02, 0.3) * height];
      const green = ['#8ed0a0', '#b8e0a0', '#6ab89a', '#ffe9a8'][leaf % 4]!;
      // The slant of 0.9 makes the leaves nearly round, because they hang upright and do not lie
      // flat like the circles on the table.
      oval(pen, at, between(next, 22, 62), alpha(green, 0.8), 0.9);
    }
    // The frame comes after the leaves, so its bars cross in front of them. On a sheet 1200 high
    // the sill covers 408 to 428 and so hides the window's lower edge at 412.
    pen.fillStyle = '#6a3f52';
    for (const x of [0.2, 0.42, 0.62]) pen.fillRect(x * width, -20, 15, height * 0.38);
    pen.fillRect(-20, height * 0.34, width * 0.66, 20);
    // The counter.
    pen.fillStyle = '#8a4f5c';
    pen.fillRect(width * 0.7, height * 0.2, width * 0.4, height * 0.2);
    // On a sheet 1200 high a cup reaches from 198 to 242 and the counter begins at 240, so the
    // cups stand on it without a gap.
    for (let cup = 0; cup < 5; cup += 1) {
      pen.fillStyle = ['#fff0e0', '#ffb8a8', '#a8d8d0'][cup % 3]!;
      pen.fillRect(width * (0.72 + cup * 0.06), height * 0.165, 34, 44);
    }
  });
  soft(pen, 1.5, () => lampCord(view, 0.03, 0.07, 0.05));
  lights(view, 16, ['#ffe0a8', '#ffb8b0', '#ffffff'], [0.04, 0.34], [10, 30]);
}

/**
 * Laid out for the 900 by 1200 sheet only: the view's width and height are not read. The top is an
 * ellipse 850 by 544 in half sizes around (470, 900), so its far edge is at 356, a little above
 * the window sill.
 */
export function tableTop({ pen, next }: View) {
  const centre: Point = [470, 900];
  soft(pen, 14, () => oval(pen, [centre[0], centre[1] + 50], 860, alpha('#5a2a48', 0.5), 0.64));
  oval(pen, [centre[0], centre[1] + 16], 850, '#c98f86', 0.64);
  const marble = linear(
    pen,
    [0, 380],
    [900, 1200],
    [
      [0, '#fffaf4'],
      [0.5, '#f8e9ea'],
      [1, '#e4cdda'],
    ],
  );
  oval(pen, centre, 850, marble, 0.64);
  // The clip keeps veins, sun and shade on the stone. It has to end with this scope: the tulips
  // painted later reach far above the table's edge and would be cut off there.
  scoped(pen, () => {
    pen.beginPath();
    pen.ellipse(centre[0], centre[1], 850, 850 * 0.64, 0, 0, Math.PI * 2);
    pen.clip();
    // Veins in the stone.
    for (let vein = 0; vein < 15; vein += 1) {
      let [x, y] = [between(next, -100, 900), between(next, 360, 1160)];
      pen.beginPath();
      pen.moveTo(x, y);
      // A vein wanders to the right in five bends of 40 to 120 points, so it is 200 to 600 long.
      // The control point is measured from the bend's start, which is why x and y move on only
      // after the curve is added.
      for (let bend = 0; bend < 5; bend += 1) {
        const [toX, toY] = [x + between(next, 40, 120), y + between(next, -34, 46)];
        pen.quadraticCurveTo(x + 50, y + between(next, -30, 30), toX, toY);
        [x, y] = [toX, toY];
      }
      pen.lineWidth = between(next, 1.2, 5);
      pen.strokeStyle = alpha(vein % 3 ? '#d8b0bc' : '#c9a8d0', between(next, 0.2, 0.5));
      pen.stroke();
    }
    // The sun, through the window's panes and the leaves before it.
    soft(pen, 7, () => {
      // The patches lean to the right and widen towards the viewer. The first one runs from -20 to
      // 140 at the height 360 and from 220 to 460 at 1240, so it grows from 160 to 240 across.
      for (const [left, wide] of [
        [-60, 190],
        [170, 210],
        [430, 170],
      ] as const) {
        pen.beginPath();
        pen.moveTo(left + 40, 360);
        pen.lineTo(left + wide + 10, 360);
        pen.lineTo(left + wide + 330, 1240);
        pen.lineTo(left + 280, 1240);
        pen.fillStyle = alpha('#fff3cf', 0.62);
        pen.fill();
      }
    });
    // These shadows have to follow the sun patches, since they are meant to darken them as well as
    // the bare stone.
    soft(pen, 9, () => {
      for (let leaf = 0; leaf < 26; leaf += 1) {
        const at: Point = [between(next, 0, 860), between(next, 460, 1180)];
        scoped(pen, () => {
          pen.translate(...at);
          pen.rotate(between(next, 0.2, 1));
          oval(pen, [0, 0], between(next, 22, 48), alpha('#c08aa8', 0.16), 0.36);
        });
      }
    });
  });
}

/** Without its leaves, standing on its base. */
function strawberry(pen: Pen, at: Point, size: number, turn: number) {
  // The shape is drawn for a size of 40 around the origin and scaled from there. At size 34 the
  // scale is 0.85, so the tip is 34 above `at` and the base about 26 below it; `turn` swings both
  // around `at`.
  scoped(pen, () => {
    pen.translate(...at);
    pen.rotate(turn);
    pen.scale(size / 40, size / 40);
    pen.beginPath();
    pen.moveTo(0, -40);
    pen.bezierCurveTo(22, -28, 36, 6, 22, 22);
    pen.bezierCurveTo(10, 34, -10, 34, -22, 22);
    pen.bezierCurveTo(-36, 6, -22, -28, 0, -40);
    pen.fillStyle = radial(pen, [-9, -8], 46, [
      [0, '#ff8a8a'],
      [0.4, '#f2384f'],
      [1, '#a8153a'],
    ]);
    pen.fill();
    pen.fillStyle = '#ffd890';
    // A slant above 1 makes the seeds taller than they are wide: 1.7 by 2.89 in half sizes, before
    // the scaling.
    for (const [x, y] of [
      [-10, -16],
      [6, -20],
      [16, -2],
      [-18, 4],
      [0, 0],
      [10, 14],
      [-8, 18],
    ] as const)
      oval(pen, [x, y], 1.7, '#ffdf9a', 1.7);
    glow(pen, [-9, -14], 11, '#ffffff', 0.85);
  });
}

/** A round tart on its plate. */
export function tart(pen: Pen, at: Point) {
  // `at` is the middle of the crust's foot on the plate. Plate, crust, cream, berries and leaves
  // follow in this order, as they cover one another.
  const [x, y] = at;
  shadowOf(pen, [x, y + 14], 214);
  oval(pen, [x, y + 12], 212, '#c9b4d8');
  oval(pen, [x, y], 212, fromLeft(pen, x, 212, '#f4ecfb'));
  oval(pen, [x, y + 4], 160, '#e6d8f2');
  oval(pen, [x, y + 1], 157, '#fbf6ff');
  shadowOf(pen, [x, y - 2], 128);
  wall(pen, at, 138, 118, 46, fromLeft(pen, x, 138, '#eab06a'));
  // Dividing by 22 for 23 folds puts one on both ends of the half circle. Angles from 0 to PI have
  // a positive sine, which is downward here, so the folds stay on the visible near side. Fold 11
  // is the middle one and runs straight down from y + 25 to y + 61.
  for (let fold = 0; fold < 23; fold += 1) {
    const angle = (fold / 22) * Math.PI;
    const [dx, dy] = [Math.cos(angle), Math.sin(angle) * SLANT];
    pen.beginPath();
    pen.moveTo(x + dx * 137, y - 46 + dy * 137);
    pen.lineTo(x + dx * 118, y + dy * 118);
    pen.lineWidth = 4;
    pen.strokeStyle = alpha('#a8622e', 0.45);
    pen.stroke();
  }
  const top = y - 46;
  oval(pen, [x, top], 140, '#f7cf8e');
  oval(pen, [x, top + 2], 126, '#c98444');
  oval(pen, [x, top + 1], 123, fromLeft(pen, x, 123, '#fff3dc'));
  const rings = [
    [9, 92, 34],
    [5, 45, 34],
    [1, 0, 40],
  ] as const;
  // The rings hold 9, 5 and 1 berries at the distances 92, 45 and 0 from the middle. The distance
  // is also added to the angle, in radians, so that the rings do not start in the same direction.
  // Berries on the right lean right and those on the left lean left, by up to half a radian.
  const berries = rings.flatMap(([count, radius, size]) =>
    Array.from({ length: count }, (_, index) => {
      const angle = (index / count) * Math.PI * 2 + radius;
      const place: Point = [
        x + Math.cos(angle) * radius,
        top - 12 + Math.sin(angle) * radius * SLANT,
      ];
      return { place, size, turn: Math.cos(angle) * 0.5 };
    }),
  );
  // The farther berries have the smaller y and must come first, so that the nearer ones overlap
  // them.
  berries.sort((one, other) => one.place[1] - other.place[1]);
  for (const { place, size, turn } of berries) strawberry(pen, place, size, turn);
  for (const [dx, dy, turn] of [
    [-18, -66, -0.7],
    [10, -74, 0.5],
  ] as const)
    scoped(pen, () => {
      pen.translate(x + dx, top + dy);
      pen.rotate(turn);
      pen.beginPath();
      pen.moveTo(0, 18);
      pen.bezierCurveTo(-20, 4, -14, -22, 0, -32);
      pen.bezierCurveTo(14, -22, 20, 4, 0, 18);
      pen.fillStyle = linear(
        pen,
        [-14, -20],
        [14, 12],
        [
          [0, '#a8e89a'],
          [1, '#2f9a6a'],
        ],
      );
      pen.fill();
    });
}

/** A tall glass in which the coffee still floats over the milk. */
export function latte(pen: Pen, at: Point, next: () => number) {
  const [x, y] = at;
  const [top, foot, height] = [84, 62, 300];
  // Half the width of the glass at a height above its foot. The coffee's surface at 250 gets 62 +
  // 22 * 250 / 300, about 80, so the drink meets the glass walls; a changed `top` or `foot`
  // carries through to it.
  const half = (up: number) => foot + ((top - foot) * up) / height;
  shadowOf(pen, at, 92);
  oval(pen, [x, y + 8], 96, '#b98a6a');
  oval(pen, [x, y], 96, fromLeft(pen, x, 96, '#e2bb92'));
  const drink = linear(
    pen,
    [0, y - 250],
    [0, y],
    [
      [0, '#5a2c20'],
      [0.3, '#8a4a30'],
      [0.52, '#d09a74'],
      [0.7, '#fff4e8'],
      [1, '#fffaf4'],
    ],
  );
  wall(pen, at, half(250), foot, 250, drink);
  oval(pen, [x, y - 250], half(250), '#7a4230');
  scoped(pen, () => {
    // The ice floats around the surface at 250. A corner is at most about 28 from the cube's
    // middle, so even at 42 to the side and turned it stays within 70, while the glass is about 74
    // wide on either side at the lowest point reached.
    for (let cube = 0; cube < 6; cube += 1) {
      pen.save();
      pen.translate(x + between(next, -42, 42), y - between(next, 190, 262));
      pen.rotate(between(next, -0.6, 0.6));
      pen.beginPath();
      pen.roundRect(-21, -19, 42, 38, 8);
      pen.fillStyle = alpha('#ffe9d8', 0.34);
      pen.fill();
      pen.lineWidth = 2.5;
      pen.strokeStyle = alpha('#ffffff', 0.6);
      pen.stroke();
      pen.restore();
    }
  });
  // The straw leans against the rim.
  pen.lineWidth = 13;
  pen.strokeStyle = linear(
    pen,
    [x + 30, 0],
    [x + 66, 0],
    [
      [0, '#ffb8d0'],
      [1, '#e85a94'],
    ],
  );
  pen.beginPath();
  pen.moveTo(x + 8, y - 230);
  pen.lineTo(x + 64, y - 408);
  pen.stroke();
  // The glass goes over drink, ice and straw at a fifth of full strength, so all three still show
  // through.
  wall(pen, at, top, foot, height, alpha('#ffffff', 0.2));
  pen.lineWidth = 4;
  pen.strokeStyle = alpha('#ffffff', 0.9);
  pen.beginPath();
  pen.ellipse(x, y - height, top, top * SLANT, 0, 0, Math.PI * 2);
  // Both sides join the rim in one path and share its stroke. Separate strokes of this translucent
  // white would add up to brighter spots where they meet.
  for (const side of [-1, 1]) {
    pen.moveTo(x + side * top, y - height);
    pen.lineTo(x + side * foot, y);
  }
  pen.stroke();
  soft(pen, 2.5, () => {
    pen.lineWidth = 11;
    pen.strokeStyle = alpha('#ffffff', 0.7);
    pen.beginPath();
    pen.moveTo(x - top + 20, y - height + 50);
    pen.lineTo(x - foot + 16, y - 24);
    pen.stroke();
    pen.lineWidth = 4;
    pen.beginPath();
    pen.moveTo(x + top - 14, y - height + 60);
    pen.lineTo(x + foot - 10, y - 70);
    pen.stroke();
  });
}

/** Tulips in a small vase. */
export function tulips(pen: Pen, at: Point) {
  const [x, y] = at;
  const stems = [
    [-78, -318, '#ff8fb0'],
    [68, -330, '#ffd07a'],
    [-8, -392, '#b894ff'],
  ] as const;
  shadowOf(pen, at, 62);
  // Stems start at y - 90 and leaves at y - 120, below the vase's mouth at y - 128. The vase is
  // painted after them and hides those ends.
  for (const [dx, dy] of stems) {
    pen.lineWidth = 9;
    pen.strokeStyle = '#5ab07a';
    pen.beginPath();
    pen.moveTo(x, y - 90);
    pen.quadraticCurveTo(x + dx * 0.2, y + dy * 0.6, x + dx, y + dy + 30);
    pen.stroke();
  }
  for (const side of [-1, 1]) {
    pen.beginPath();
    pen.moveTo(x, y - 120);
    pen.quadraticCurveTo(x + side * 100, y - 170, x + side * 104, y - 268);
    pen.quadraticCurveTo(x + side * 34, y - 220, x, y - 120);
    pen.fillStyle = side < 0 ? '#8ed8a0' : '#4f9f74';
    pen.fill();
  }
  for (const [dx, dy, colour] of stems)
    scoped(pen, () => {
      pen.translate(x + dx, y + dy);
      pen.rotate(dx / 260);
      // The side petals come before the middle one, which overlaps both. Their shade takes white
      // from the upper colour and adds dark to the lower: with 0.28 the mixes are 0.22 and 0.38,
      // against 0.5 and 0.1 in the middle.
      for (const [lean, shade] of [
        [-1, 0.28],
        [1, 0.2],
        [0, 0],
      ] as const) {
        pen.beginPath();
        pen.moveTo(0, 44);
        pen.bezierCurveTo(-44 + lean * 18, 34, -34 + lean * 26, -30, lean * 26, -48);
        pen.bezierCurveTo(34 + lean * 26, -30, 44 + lean * 18, 34, 0, 44);
        pen.fillStyle = linear(
          pen,
          [-30, -40],
          [34, 40],
          [
            [0, mix(colour, '#ffffff', 0.5 - shade)],
            [1, mix(colour, '#8a1a5a', 0.1 + shade)],
          ],
        );
        pen.fill();
      }
    });
  wall(pen, at, 40, 58, 128, fromLeft(pen, x, 58, '#9fd4e0'));
  oval(pen, [x, y - 128], 40, '#5a98ac');
}

/**
 * Stacked from the foot upward: a lower shell of 20, a filling of 11 and an upper shell of 16,
 * which puts the top at y - 47.
 */
export function macaron(pen: Pen, [x, y]: Point, colour: string) {
  shadowOf(pen, [x, y], 56);
  wall(pen, [x, y], 56, 52, 20, fromLeft(pen, x, 56, colour));
  oval(pen, [x, y - 20], 54, '#fff6ea');
  wall(pen, [x, y - 20], 54, 54, 11, '#fff6ea');
  wall(pen, [x, y - 31], 52, 56, 16, fromLeft(pen, x, 56, colour));
  oval(pen, [x, y - 47], 52, fromLeft(pen, x, 56, mix(colour, '#ffffff', 0.2)));
  soft(pen, 4, () => oval(pen, [x - 16, y - 54], 20, alpha('#ffffff', 0.7)));
}

/**
 * Tulips, glass and tart are ordered by the y of their feet, 540, 640 and 800, so that a nearer
 * thing covers a farther one.
 */
function cafeTable(view: View) {
  const { pen, next } = view;
  room(view);
  tableTop(view);
  tulips(pen, [140, 540]);
  latte(pen, [520, 640], next);
  tart(pen, [262, 800]);
  macaron(pen, [170, 1062], '#ff9cbc');
  macaron(pen, [292, 1100], '#b8a0f4');
  // This one is drawn last although its foot is higher up. The other two have their tops at 1015
  // and 1053, so with its foot at 1020 it seems to lie on them.
  macaron(pen, [226, 1020], '#a8e0c0');
}

/** Nobody famous. */
const fan: Person = {
  ...members.mireth!,
  look: {
    ...members.mireth!.look,
    eyes: { colour: '#7a4a34', tilt: 2, open: 0.92, size: 0.96 },
    brow: { colour: '#4a2f2a', weight: 1, arch: 2 },
    mole: undefined,
  },
  cut: {
    tone: { base: '#5a3830', sheen: '#ffd2a8', tip: '#7a4c3c' },
    length: 120,
    part: 0,
    fringe: 'wispy',
    sides: 'long',
    flip: 12,
  },
  pin: { kind: 'clips', colour: '#b49dff' },
  jewel: { kind: 'stud', colour: '#f0c86a' },
};

const daylight: Light = {
  from: -1,
  rims: ['#fff6dc', '#ffb8a8'],
  above: '#fff4e0',
  below: '#a85a6a',
  strength: 0.55,
};

function selfie(view: View) {
  const { pen, width, height } = view;
  // The same room, nearer and from the other side of the table.
  const near = 1.6;
  // A negative scale alone would throw the room off the left side, so the origin moves to the
  // right edge first. The room gets a width of 562.5, which the scale brings back to 900, and a
  // height of 1320, of which only the upper 750 fit on the sheet.
  scoped(pen, () => {
    pen.translate(width, 0);
    pen.scale(-near, near);
    room({ ...view, width: width / near, height: height * 1.1 });
  });
  // Read after the scope has ended, so this is the sheet's own scale and not the mirrored -1.6
  // times it. The figure is drawn in pixels, which is why its centre and scale are multiplied: on
  // a sheet 450 wide the centre is (260, 250).
  const unit = pen.getTransform().a;
  const figure = drawFigure(pen.canvas.width, pen.canvas.height, fan, {
    pose: { yaw: -7, pitch: -2, roll: 6 },
    mood: { ...moods.happy, gaze: [0, 0] },
    outfit: wear('turtleneck', '#b49dff', '#ffffff', '#f0c86a'),
    light: daylight,
    arms: [gestures.peace(1)],
    seed: 'fan',
    centre: [520 * unit, 500 * unit],
    scale: 1.72 * unit,
  });
  // The figure's canvas has as many pixels as the sheet. Giving the size in points lets the pen's
  // scale bring it back to just that size.
  pen.drawImage(figure.canvas, 0, 0, width, height);
}

/**
 * The keys make up ViewfinderSide, so a scene added here can be asked for at once.
 */
const scenes = { back: cafeTable, front: selfie };
export type ViewfinderSide = keyof typeof scenes;

/**
 * The sheet keeps the proportion of 3 to 4, so a width of 450 gives a height of 600. `develop`
 * works on the finished scene and has to stay last.
 */
export function drawViewfinder(side: ViewfinderSide, sheetWidth: number): Pen {
  const unit = sheetWidth / WIDTH;
  const pen = layer(sheetWidth, HEIGHT * unit);
  pen.scale(unit, unit);
  const view: View = { pen, width: WIDTH, height: HEIGHT, next: chance(`viewfinder ${side}`) };
  scenes[side](view);
  develop(view);
  return pen;
}
