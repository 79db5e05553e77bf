/*
 * Paints the out-of-focus backgrounds of photos straight onto a canvas pen. Each setting first
 * covers the view with a gradient through backdrop, then lays blurred shapes and glows over it
 * from back to front, so the order of calls decides what hides what. Random places and sizes are
 * drawn from the view's next, which the helpers share with their caller; one draw more or less
 * therefore shifts what is painted after it. Places are mostly fractions of the view, while many
 * small sizes are plain units that don't grow with it.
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
  type Stops,
} from './brush';

// Places in which photos are taken. They lie out of focus behind the people, so broad shapes and light
// are enough.

export interface View {
  pen: Pen;
  width: number;
  height: number;
  /**
   * Used as a fraction between 0 and 1. Each call moves the shared sequence on, so the order of
   * calls is part of the picture.
   */
  next: Chance;
}

/**
 * A setting returns nothing and paints over the whole view, so it has to run before anything that
 * should stay visible in front.
 */
export type Setting = (view: View) => void;

/**
 * The gradient's axis runs from 40% of the width at the top to 60% at the bottom, which tilts the
 * bands of colour slightly.
 */
export function backdrop({ pen, width, height }: View, stops: Stops) {
  pen.fillStyle = linear(pen, [width * 0.4, 0], [width * 0.6, height], stops);
  pen.fillRect(0, 0, width, height);
}

/** Lights out of focus: flat discs with a brighter rim. */
export function lights(
  { pen, width, height, next }: View,
  count: number,
  colours: readonly string[],
  [top, bottom]: readonly [number, number] = [0, 1],
  [small, large]: readonly [number, number] = [10, 34],
) {
  for (let at = 0; at < count; at += 1) {
    const [x, y] = [next() * width, between(next, top, bottom) * height];
    const r = between(next, small, large);
    // Colours go round by index and not by chance: 26 lights in three colours give 9, 9 and 8. The
    // list must not be empty, since the lookup would then yield undefined.
    const colour = colours[at % colours.length]!;
    pen.beginPath();
    pen.arc(x, y, r, 0, Math.PI * 2);
    pen.fillStyle = alpha(colour, between(next, 0.22, 0.5));
    pen.fill();
    pen.lineWidth = r * 0.08;
    pen.strokeStyle = alpha(mix(colour, '#ffffff', 0.5), 0.45);
    pen.stroke();
  }
}

/** A cord of small lamps that hangs between two heights. */
export function lampCord(
  { pen, width, height }: View,
  from: number,
  to: number,
  sag: number,
  colour = '#ffd79a',
) {
  // About one lamp for every 82 units: a width of 900 gives 11. Below 41 the count rounds to 0 and
  // the cord hangs without lamps.
  const lamps = Math.round(width / 82);
  // Maps t from 0 to 1 onto the cord. The sine is 0 at both ends and 1 in the middle, so from
  // 0.05, to 0.12 and sag 0.09 put the middle at 0.085 + 0.09 = 0.175 of the height.
  const at = (t: number) => [
    t * width,
    (from + (to - from) * t + Math.sin(t * Math.PI) * sag) * height,
  ];
  pen.beginPath();
  // The curve is made of 40 straight pieces. The first lineTo on an empty path only sets the
  // starting point, so no moveTo is needed.
  for (let step = 0; step <= 40; step += 1) {
    const [x, y] = at(step / 40);
    pen.lineTo(x!, y!);
  }
  pen.lineWidth = 2.5;
  pen.strokeStyle = alpha('#1a1026', 0.7);
  pen.stroke();
  for (let lamp = 0; lamp < lamps; lamp += 1) {
    // The half step centres each lamp in its own section and keeps lamps off the ends: with 11 of
    // them, t runs from about 0.045 to 0.955.
    const [x, y] = at((lamp + 0.5) / lamps);
    glow(pen, [x!, y! + 12], 58, colour, 0.75, 'screen');
    pen.beginPath();
    pen.arc(x!, y! + 12, 9, 0, Math.PI * 2);
    pen.fillStyle = mix(colour, '#ffffff', 0.7);
    pen.fill();
  }
}

export function skyline(
  { pen, width, height, next }: View,
  foot: number,
  tall: number,
  colour: string,
  lamp: string,
) {
  // Buildings follow one another from just outside the left edge until the right edge is passed.
  // Foot and tall are parts of the height: 0.86 and 0.34 put the roofs between 0.52 and about
  // 0.74.
  for (let x = -20; x < width;) {
    const wide = between(next, 60, 130);
    const top = (foot - tall * between(next, 0.35, 1)) * height;
    pen.fillStyle = colour;
    // A full view height, measured from the roof, carries the block past the bottom edge. Foot
    // only limits the windows, not the wall.
    pen.fillRect(x, top, wide, height);
    // The limits keep windows inside the wall: a block 60 wide has columns at 12 and 32, and the
    // last one ends at 42.
    for (let row = top + 18; row < foot * height; row += 24)
      for (let column = x + 12; column < x + wide - 14; column += 20) {
        // Roughly 42% of the windows are lit. A dark one skips the draw for brightness, so lit
        // windows also influence the buildings that follow.
        if (next() > 0.42) continue;
        pen.fillStyle = alpha(lamp, between(next, 0.4, 0.95));
        pen.fillRect(column, row, 10, 13);
      }
    x += wide + between(next, 0, 10);
  }
}

/** A roof above the city, just after the sun has gone. */
export const rooftop: Setting = (view) => {
  const { pen, width, height } = view;
  backdrop(view, [
    [0, '#2b2f7a'],
    [0.34, '#8a56b0'],
    [0.56, '#ff8f86'],
    [0.74, '#ffcf8f'],
    [1, '#ffb37a'],
  ]);
  glow(pen, [width * 0.72, height * 0.62], width * 0.7, '#ffd9a0', 0.8, 'screen');
  // The farther, paler row comes first. The darker one starts lower, with roofs between 0.64 and
  // about 0.87 of the height, and covers its lower part.
  soft(pen, 5, () => {
    skyline(view, 0.86, 0.34, '#6d4a8e', '#ffd9a8');
    skyline(view, 1, 0.36, '#33275e', '#ffcf7a');
  });
  lights(view, 26, ['#ffd08a', '#ff8fb0', '#a9b8ff'], [0.58, 1]);
  soft(pen, 1.2, () => lampCord(view, 0.05, 0.12, 0.09));
};

/** A park under snow, by the light of a street lamp. */
export const snow: Setting = (view) => {
  const { pen, width, height, next } = view;
  backdrop(view, [
    [0, '#5f7fc4'],
    [0.5, '#a9c4ee'],
    [0.8, '#eef4ff'],
    [1, '#ffffff'],
  ]);
  soft(pen, 9, () => {
    for (let tree = 0; tree < 11; tree += 1) {
      const x = (tree / 10) * width + between(next, -40, 40);
      const foot = between(next, 0.7, 0.82) * height;
      const tall = between(next, 0.3, 0.55) * height;
      // Tiers go from the tip down and widen from 34 to 112 on either side. Each is 0.34 of the
      // tree high but starts only 0.2 below the last, so they overlap without gaps.
      for (let tier = 0; tier < 4; tier += 1) {
        const top = foot - tall * (1 - tier * 0.2);
        const wide = 34 + tier * 26;
        // The blue triangle is painted first and 16 lower, so it shows as a shaded edge beneath
        // the white one. Drop also picks the opacity: 16 is opaque, 0 gives 0.8.
        for (const [drop, colour] of [
          [16, mix('#4d6ea8', '#9db8e4', tree % 3 ? 0.2 : 0.55)],
          [0, '#f4f8ff'],
        ] as const) {
          pen.beginPath();
          pen.moveTo(x, top + drop);
          pen.lineTo(x + wide, top + tall * 0.34 + drop);
          pen.lineTo(x - wide, top + tall * 0.34 + drop);
          pen.fillStyle = colour;
          pen.globalAlpha = drop ? 1 : 0.8;
          pen.fill();
          // Back to full opacity, so that the snow's 0.8 doesn't carry over into later drawing.
          pen.globalAlpha = 1;
        }
      }
    }
  });
  const lamp = [width * 0.84, height * 0.2] as const;
  soft(pen, 4, () => {
    pen.fillStyle = '#2f4170';
    pen.fillRect(lamp[0] - 7, lamp[1], 14, height);
  });
  // The wide warm glow lights the surroundings; the small pale one after it makes the bright core
  // at the same point.
  glow(pen, lamp, width * 0.42, '#ffe2b0', 0.9, 'screen');
  glow(pen, lamp, 70, '#fffaf0', 1);
};

/** Flakes between the lens and the people. */
export function snowfall({ pen, width, height, next }: View) {
  for (let flake = 0; flake < 130; flake += 1) {
    // Cubing favours small values: a draw of 0.5 becomes 0.125, for a radius of about 4.4. Higher
    // values give flakes that are larger, more blurred and fainter, as if close to the lens.
    const near = next() ** 3;
    soft(pen, 0.6 + near * 5, () => {
      pen.beginPath();
      pen.arc(next() * width, next() * height, 2.5 + near * 15, 0, Math.PI * 2);
      pen.fillStyle = alpha('#ffffff', 0.9 - near * 0.45);
      pen.fill();
    });
  }
}

/** The dressing room: clothes on a rail and a mirror framed in bulbs. */
export const backstage: Setting = (view) => {
  const { pen, width, height, next } = view;
  backdrop(view, [
    [0, '#5a2d4e'],
    [0.6, '#a4566a'],
    [1, '#d98a7a'],
  ]);
  soft(pen, 7, () => {
    pen.fillStyle = '#3a2038';
    pen.fillRect(0, height * 0.12, width * 0.42, 10);
    for (let hung = 0; hung < 9; hung += 1) {
      // Clothes hang 4.6% of the width apart, so the ninth sits near 0.37, short of the rail's end
      // at 0.42. Each one overlaps its neighbour on the left.
      const x = hung * width * 0.046 + between(next, -6, 6);
      const long = between(next, 0.4, 0.66) * height;
      pen.beginPath();
      pen.moveTo(x + 14, height * 0.13);
      pen.lineTo(x + 52, height * 0.2);
      pen.lineTo(x + between(next, 56, 76), height * 0.13 + long);
      pen.lineTo(x - 16, height * 0.13 + long);
      pen.lineTo(x - 14, height * 0.2);
      pen.fillStyle = ['#f2b8d0', '#8f7ae0', '#fff0dc', '#e0567a', '#6ab8d8', '#ffd27a'][hung % 6]!;
      pen.fill();
    }
  });
  // The frame reaches 34 beyond the glass on every side, and the bulbs stand 17 out, in the middle
  // of it. Change those two numbers together.
  const [left, top, wide, tall] = [width * 0.5, height * 0.08, width * 0.42, height * 0.7];
  soft(pen, 4, () => {
    pen.fillStyle = '#ffe9d6';
    pen.fillRect(left - 34, top - 34, wide + 68, tall + 68);
    pen.fillStyle = linear(
      pen,
      [left, top],
      [left + wide, top + tall],
      [
        [0, '#c9a0c0'],
        [0.5, '#8f6a94'],
        [1, '#d8b0b8'],
      ],
    );
    pen.fillRect(left, top, wide, tall);
  });
  const bulb = (x: number, y: number) => {
    glow(pen, [x, y], 74, '#ffdca0', 0.8, 'screen');
    glow(pen, [x, y], 22, '#ffffff', 1);
  };
  for (let at = 0; at <= 5; at += 1) {
    bulb(left + (wide * at) / 5, top - 17);
    // The sides skip the first step, where their bulbs would crowd the ends of the top row. That
    // makes 6 bulbs above and 5 down each side.
    if (at > 0) {
      bulb(left - 17, top + (tall * at) / 5);
      bulb(left + wide + 17, top + (tall * at) / 5);
    }
  }
};

/** The quay in the evening, with lamps that the water repeats. */
export const quay: Setting = (view) => {
  const { pen, width, height, next } = view;
  backdrop(view, [
    [0, '#16265e'],
    [0.3, '#3f5aa8'],
    [0.52, '#f0907a'],
    [0.6, '#ffc890'],
    [1, '#20305e'],
  ]);
  soft(pen, 5, () => skyline(view, 0.62, 0.2, '#2c3468', '#ffd9a0'));
  // The water has to come after the skyline, whose walls run down to the bottom edge; from 0.6 of
  // the height on it covers them.
  pen.fillStyle = linear(
    pen,
    [0, height * 0.6],
    [0, height],
    [
      [0, '#c97a80'],
      [0.3, '#4a5a98'],
      [1, '#131d44'],
    ],
  );
  pen.fillRect(0, height * 0.6, width, height);
  soft(pen, 3, () => {
    for (let line = 0; line < 90; line += 1) {
      const y = between(next, 0.61, 1) * height;
      pen.fillStyle = alpha(next() > 0.5 ? '#ffd0a0' : '#8fb0f0', between(next, 0.15, 0.5));
      pen.fillRect(next() * width, y, between(next, 30, 150), between(next, 2, 5));
    }
  });
  for (let lamp = 0; lamp < 7; lamp += 1) {
    // Spreads seven lamps from about 0.06 to 0.97 of the width. The reflection below uses the same
    // x and is smaller and weaker.
    const x = (lamp + 0.4) * (width / 6.6);
    glow(pen, [x, height * 0.56], 60, '#ffe0a8', 0.95, 'screen');
    scoped(pen, () => glow(pen, [x, height * 0.7], 46, '#ffc98a', 0.6, 'screen', 3));
  }
  lights(view, 12, ['#ffd8a0', '#a8c0ff'], [0.4, 0.7], [8, 22]);
};

/** A room with a wall of mirrors. */
export const practiceRoom: Setting = (view) => {
  const { pen, width, height } = view;
  // The stops at 0.62 and 0.63 lie so close that the gradient turns into an edge: wall above,
  // floor below.
  backdrop(view, [
    [0, '#e8e4f2'],
    [0.62, '#cfc8e4'],
    [0.63, '#c99a72'],
    [1, '#e8bf94'],
  ]);
  soft(pen, 6, () => {
    for (let lamp = 0; lamp < 4; lamp += 1) {
      pen.fillStyle = '#ffffff';
      pen.fillRect((lamp + 0.15) * (width / 4), height * 0.05, width * 0.17, 20);
    }
    // The mirrors repeat the room a little darker.
    for (let pane = 0; pane < 5; pane += 1) {
      pen.fillStyle = pane % 2 ? '#b4b4da' : '#bfc0e2';
      // The inset of 3 on each side leaves a gap of 6 between panes. They end at 0.16 + 0.47 =
      // 0.63 of the height, where the floor begins.
      pen.fillRect(pane * (width / 5) + 3, height * 0.16, width / 5 - 6, height * 0.47);
      pen.fillStyle = alpha('#ffffff', 0.35);
      pen.beginPath();
      pen.moveTo((pane + 0.3) * (width / 5), height * 0.16);
      pen.lineTo((pane + 0.6) * (width / 5), height * 0.16);
      pen.lineTo((pane + 0.35) * (width / 5), height * 0.63);
      pen.lineTo((pane + 0.05) * (width / 5), height * 0.63);
      pen.fill();
    }
    pen.fillStyle = '#8a5f44';
    pen.fillRect(0, height * 0.47, width, 11);
  });
  glow(pen, [width * 0.5, height * 0.06], width * 0.6, '#ffffff', 0.6, 'screen', 0.4);
};

/** A café with lamps over the counter. */
export const cafe: Setting = (view) => {
  const { pen, width, height, next } = view;
  backdrop(view, [
    [0, '#6b3f35'],
    [0.6, '#b5765a'],
    [1, '#e0a87c'],
  ]);
  soft(pen, 8, () => {
    pen.fillStyle = '#f8dfb8';
    // Starts at 0.56 and runs to 1.06 of the width, so the right side of the bright window stays
    // out of view.
    pen.fillRect(width * 0.56, height * 0.1, width * 0.5, height * 0.42);
    pen.fillStyle = '#a9cfa0';
    for (let leaf = 0; leaf < 12; leaf += 1) {
      pen.beginPath();
      pen.arc(
        between(next, 0.56, 1) * width,
        between(next, 0.26, 0.52) * height,
        between(next, 22, 60),
        0,
        Math.PI * 2,
      );
      pen.fill();
    }
    for (const shelf of [0.24, 0.42]) {
      pen.fillStyle = '#4a2a24';
      pen.fillRect(0, height * shelf, width * 0.5, 12);
      for (let jar = 0; jar < 6; jar += 1) {
        const tall = between(next, 40, 84);
        pen.fillStyle = ['#fff0dc', '#e88a6a', '#7fb0a0', '#f2c86a'][jar % 4]!;
        // Subtracting the jar's own height stands it on the shelf, whatever height was drawn.
        pen.fillRect((0.02 + jar * 0.08) * width, height * shelf - tall, width * 0.055, tall);
      }
    }
  });
  for (const x of [0.14, 0.42, 0.74]) {
    pen.fillStyle = '#2e1a1a';
    pen.fillRect(x * width - 1.5, 0, 3, height * 0.09);
    glow(pen, [x * width, height * 0.11], 150, '#ffd79a', 0.9, 'screen');
    glow(pen, [x * width, height * 0.11], 30, '#fffaf0', 1);
  }
  lights(view, 12, ['#ffd8a0', '#ffb48a'], [0.1, 0.7], [12, 30]);
};

/** The gate, with an aeroplane behind the glass. */
export const airport: Setting = (view) => {
  const { pen, width, height } = view;
  backdrop(view, [
    [0, '#6fb4f2'],
    [0.5, '#c4e4ff'],
    [0.66, '#fff2dc'],
    [0.67, '#a9b4c4'],
    [1, '#dfe4ec'],
  ]);
  soft(pen, 5, () => {
    // The aeroplane has its own coordinates around a point at 60% of the width and half the
    // height. Both axes scale by the width, which keeps its proportions. At a width of 900 it
    // spans 180 to 920, so the tail is cut by the edge.
    pen.save();
    pen.translate(width * 0.6, height * 0.5);
    pen.scale(width / 900, width / 900);
    pen.fillStyle = '#f7f9ff';
    pen.beginPath();
    pen.moveTo(-360, 10);
    pen.bezierCurveTo(-350, -50, -290, -60, -240, -60);
    pen.lineTo(250, -60);
    pen.lineTo(320, -170);
    pen.lineTo(380, -170);
    pen.lineTo(350, -10);
    pen.bezierCurveTo(200, 44, -260, 60, -360, 10);
    pen.fill();
    pen.fillStyle = '#8f7ae0';
    pen.beginPath();
    pen.moveTo(250, -60);
    pen.lineTo(320, -170);
    pen.lineTo(380, -170);
    pen.lineTo(358, -56);
    pen.fill();
    pen.fillStyle = '#5a7aa8';
    for (let hatch = 0; hatch < 15; hatch += 1) pen.fillRect(-250 + hatch * 32, -34, 14, 18);
    pen.fillStyle = '#cdd6e8';
    pen.beginPath();
    pen.moveTo(-40, 6);
    pen.lineTo(90, 6);
    pen.lineTo(190, 120);
    pen.lineTo(130, 120);
    pen.fill();
    // The window bars are measured in the view's coordinates and must wait for this restore.
    // Coming later also puts them in front of the aeroplane.
    pen.restore();
    pen.fillStyle = '#e9eef6';
    for (let bar = 0; bar <= 4; bar += 1) pen.fillRect((bar / 4) * width - 9, 0, 18, height * 0.68);
    pen.fillRect(0, height * 0.16, width, 12);
    pen.fillRect(0, height * 0.66, width, 20);
  });
  glow(pen, [width * 0.2, height * 0.1], width * 0.5, '#ffffff', 0.7, 'screen');
};
