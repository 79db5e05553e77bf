/*
 * Paints two rooms on a canvas, a bedroom and a kitchen, and the strip of table that goes in front
 * of a person. The bedroom and the table edge take their colours first and return a function of
 * the view, while the kitchen has fixed colours and is such a function itself. Both rooms go from
 * back to front: backdrop, then window, furniture and small things inside one `soft` call, and at
 * last a glow over the result. Later shapes cover earlier ones, so the order of the calls is part
 * of the picture. Positions are mostly fractions of the view's size, and irregular details come
 * from its `next`.
 */
import { alpha, between, glow, linear, mix, scoped, soft, type Stops } from '../brush';
import { backdrop, lights, skyline, type Setting, type View } from '../settings';
import { oval } from '../stills';

// Members at home: their own rooms and a kitchen. All of it lies out of focus behind them.

export interface Home {
  /**
   * Pairs of position and colour, with positions from 0 to 1 down the whole wall.
   */
  wall: Stops;
  /**
   * Runs down the height of the window, not of the picture.
   */
  sky: Stops;
  /**
   * Tints the headboard too, which mixes it with a dark violet.
   */
  curtain: string;
  /** Cushions, books and pictures. */
  colours: readonly string[];
  /**
   * Colours both the large glow from the left and some of the small lights.
   */
  lamp: string;
  /** A city whose windows are lit, instead of trees. */
  isNight?: boolean;
}

/**
 * Draws from the origin, so the caller has to move the pen to the window's corner first. It also
 * has to clip, because leaves may lie at 1.05 of the height and would spill over the wall.
 */
function outside({ next }: View, pen: View['pen'], wide: number, tall: number, home: Home) {
  pen.fillStyle = linear(pen, [0, 0], [0, tall], home.sky);
  pen.fillRect(0, 0, wide, tall);
  if (home.isNight) {
    glow(pen, [wide * 0.3, tall * 0.22], 80, '#ffffff', 0.7);
    skyline({ pen, width: wide, height: tall, next }, 1, 0.45, '#1c2456', '#ffdc9a');
    return;
  }
  // Centres start at 0.66 of the height, which keeps the greenery in the lower third and leaves
  // the sky free.
  for (let leaf = 0; leaf < 26; leaf += 1)
    oval(
      pen,
      [next() * wide, between(next, 0.66, 1.05) * tall],
      between(next, 40, 90),
      between(next, 30, 60),
      ['#8ac8a0', '#b4dca4', '#6ab094'][leaf % 3]!,
    );
}

/** A bedroom with a window, framed pictures and a bed full of cushions. */
export const bedroom =
  (home: Home): Setting =>
  (view) => {
    const { pen, width, height, next } = view;
    const { colours } = home;
    backdrop(view, home.wall);
    soft(pen, 5, () => {
      // On a picture of 1080 by 1920 this is a window of about 454 by 634 pixels with its corner
      // at 572, 96.
      const [left, top, wide, tall] = [width * 0.53, height * 0.05, width * 0.42, height * 0.33];
      // The clip and the shifted origin end with this block. The frame, curtains and pictures
      // after it measure from the picture's corner again.
      scoped(pen, () => {
        pen.beginPath();
        pen.rect(left, top, wide, tall);
        pen.clip();
        pen.translate(left, top);
        outside(view, pen, wide, tall, home);
      });
      pen.lineWidth = 15;
      pen.strokeStyle = '#fffaf4';
      pen.strokeRect(left, top, wide, tall);
      pen.beginPath();
      pen.moveTo(left + wide / 2, top);
      pen.lineTo(left + wide / 2, top + tall);
      pen.stroke();
      for (const side of [-1, 1])
        for (let fold = 0; fold < 4; fold += 1) {
          // Strips are 32 wide but only 30 apart, so no wall shows between folds. The left curtain
          // covers 52 pixels of the window, the right one 50, and both hang 90 below it.
          const x = side < 0 ? left - 70 + fold * 30 : left + wide - 50 + fold * 30;
          pen.fillStyle = mix(home.curtain, '#ffffff', fold % 2 ? 0.3 : 0.05);
          pen.fillRect(x, top - 30, 32, tall + 120);
        }
      // Framed pictures, none of them level.
      for (const [x, y, size, turn] of [
        [0.1, 0.1, 150, -0.03],
        [0.29, 0.07, 110, 0.04],
        [0.26, 0.17, 140, -0.02],
        [0.08, 0.22, 110, 0.03],
      ] as const)
        scoped(pen, () => {
          // With the origin in the middle of the picture, the turn happens about its own centre
          // and doesn't move it along the wall.
          pen.translate(x * width, y * height);
          pen.rotate(turn);
          pen.fillStyle = '#fffaf4';
          // The frame is 10 pixels larger on each side. Size 150 gives a picture of 150 by 186 in
          // a frame of 170 by 206.
          pen.fillRect(-size / 2 - 10, -size * 0.62 - 10, size + 20, size * 1.24 + 20);
          // The index stays inside the list as long as `next` returns less than 1 and the home has
          // at least one colour.
          pen.fillStyle = colours[Math.floor(next() * colours.length)]!;
          pen.fillRect(-size / 2, -size * 0.62, size, size * 1.24);
          oval(pen, [0, size * 0.3], size * 0.32, size * 0.24, alpha('#ffffff', 0.6));
          oval(pen, [0, -size * 0.1], size * 0.2, size * 0.22, alpha('#ffffff', 0.75));
        });
      // The headboard, cushions, and somebody made of plush.
      pen.fillStyle = mix(home.curtain, '#3a2040', 0.45);
      pen.beginPath();
      // Reaching 60 pixels past both sides puts the rounded ends almost wholly outside the
      // picture.
      pen.roundRect(-60, height * 0.46, width + 120, height * 0.4, 70);
      pen.fill();
      for (let at = 0; at < 6; at += 1) {
        pen.fillStyle = colours[at % colours.length]!;
        pen.beginPath();
        // On a width of 1080 the cushions are 194 pixels apart and 250 wide, so each overlaps the
        // one before. Odd ones sit a little lower.
        pen.roundRect((at * 0.18 - 0.06) * width, (0.51 + 0.02 * (at % 2)) * height, 250, 240, 70);
        pen.fill();
      }
      const [x, y] = [width * 0.87, height * 0.49];
      // Ears come before the head, which hides their lower parts.
      for (const side of [-1, 1]) oval(pen, [x + side * 62, y - 66], 34, 36, '#c99a78');
      oval(pen, [x, y + 130], 104, 120, '#d8ac88');
      oval(pen, [x, y], 96, 84, '#e4bc98');
      oval(pen, [x, y + 24], 42, 32, '#fff0dc');
      for (const side of [-1, 1]) oval(pen, [x + side * 40, y - 10], 9, 11, '#3a2028');
      oval(pen, [x, y + 12], 14, 10, '#3a2028');
    });
    // Laid on after the soft block, so the lamp's light brightens the finished room.
    glow(pen, [width * 0.06, height * 0.4], width * 0.62, home.lamp, 0.7, 'screen');
    lights(view, 8, [home.lamp, '#ffffff'], [0.02, 0.45], [10, 28]);
  };

/** A kitchen in the first light. */
export const kitchen: Setting = (view) => {
  const { pen, width, height, next } = view;
  backdrop(view, [
    [0, '#f6d9c0'],
    [0.5, '#fbe8d4'],
    [1, '#d8a488'],
  ]);
  soft(pen, 5, () => {
    pen.strokeStyle = alpha('#ffffff', 0.75);
    pen.lineWidth = 5;
    // Odd rows start their joints 62 pixels further in, half of the 124 between joints, which
    // gives the bond of a brick wall.
    for (let line = 0; line < 22; line += 1) {
      const y = height * 0.2 + line * 62;
      pen.beginPath();
      pen.moveTo(0, y);
      pen.lineTo(width, y);
      for (let x = (line % 2) * 62; x < width; x += 124) {
        pen.moveTo(x, y);
        pen.lineTo(x, y + 62);
      }
      pen.stroke();
    }
    // The window over the sink.
    const [left, top, wide, tall] = [width * 0.05, height * 0.05, width * 0.5, height * 0.34];
    pen.fillStyle = linear(
      pen,
      [0, top],
      [0, top + tall],
      [
        [0, '#8fb4f0'],
        [0.55, '#ffc4b0'],
        [1, '#fff0b8'],
      ],
    );
    pen.fillRect(left, top, wide, tall);
    oval(pen, [left + wide * 0.4, top + tall * 0.84], 50, 50, '#fffbe0');
    pen.fillStyle = '#b08a9a';
    // A roof starts at 0.84 of the window or lower and is 0.16 tall, so it reaches at least the
    // lower edge and no sky shows under it. The sun's centre is at 0.84 too, so roofs can cover
    // only its lower half.
    for (let roof = 0; roof < 5; roof += 1)
      pen.fillRect(
        left + roof * wide * 0.2,
        top + tall * between(next, 0.84, 0.93),
        wide * 0.2,
        tall * 0.16,
      );
    pen.strokeStyle = '#fffaf0';
    pen.lineWidth = 17;
    pen.strokeRect(left, top, wide, tall);
    pen.beginPath();
    pen.moveTo(left, top + tall * 0.36);
    pen.lineTo(left + wide, top + tall * 0.36);
    pen.stroke();
    // Herbs on the sill.
    for (let pot = 0; pot < 3; pot += 1) {
      const x = left + wide * (0.2 + pot * 0.3);
      for (let leaf = 0; leaf < 9; leaf += 1)
        oval(
          pen,
          [x + between(next, -44, 44), top + tall - between(next, 50, 130)],
          24,
          17,
          leaf % 2 ? '#6ab080' : '#94cc94',
        );
      // The pot follows its leaves and covers the lowest of them.
      pen.fillStyle = ['#e8845a', '#f4c070', '#e8845a'][pot]!;
      pen.fillRect(x - 38, top + tall - 56, 76, 64);
    }
    // Shelves with jars, and pans on hooks.
    for (const drop of [0.16, 0.3]) {
      pen.fillStyle = '#b47a58';
      pen.fillRect(width * 0.64, height * drop, width * 0.4, 15);
      for (let jar = 0; jar < 5; jar += 1) {
        const high = between(next, 80, 136);
        // The lower shelf starts two colours further on: its first jar takes index 2, the upper
        // one's takes 0, and the two rows don't repeat each other.
        pen.fillStyle = ['#fff4e4', '#f0946a', '#8ac0b0', '#f4c870', '#d88a9a'][
          (jar + (drop > 0.2 ? 2 : 0)) % 5
        ]!;
        pen.beginPath();
        pen.roundRect(width * (0.655 + jar * 0.075), height * drop - high, 62, high, 12);
        pen.fill();
      }
    }
    for (let pan = 0; pan < 3; pan += 1) {
      const x = width * (0.7 + pan * 0.12);
      pen.fillStyle = '#5a4858';
      pen.fillRect(x - 5, height * 0.33, 10, 90);
      // The disc's top lies 78 pixels below the hook and the handle ends at 90, so they overlap
      // without a gap.
      oval(pen, [x, height * 0.33 + 130], 52, 52, ['#6a5a70', '#c07a5a', '#6a5a70'][pan]!);
    }
  });
  glow(pen, [width * 0.25, height * 0.3], width * 0.8, '#fff0c8', 0.75, 'screen');
};

/** The edge of a table or counter that is nearer than who sits at it. */
export const tableEdge =
  (colour: string, part = 0.82) =>
  ({ pen, width, height }: View) => {
    // `part` is the height at which the edge begins: 0.84 of 1920 is about 1613. The gradient
    // starts there as well, so the light rim stays on the edge wherever it is put.
    pen.fillStyle = linear(
      pen,
      [0, height * part],
      [0, height],
      [
        [0, mix(colour, '#ffffff', 0.25)],
        [0.07, colour],
        [1, mix(colour, '#2a1430', 0.5)],
      ],
    );
    pen.fillRect(0, height * part, width, height);
    pen.fillStyle = alpha('#ffffff', 0.5);
    pen.fillRect(0, height * part, width, 5);
  };
