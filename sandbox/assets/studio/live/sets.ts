/*
 * Paints a music room at night and the props that go with it: a desk, a hanging microphone and a
 * cord of lamps. `deskAtNight` builds the room from the private helpers for window, shelf and neon
 * sign, and blurs the sign less than the rest. Desk, microphone and lamps are separate functions,
 * so a show can put them before or behind a person and use them with other rooms. Only the lamps
 * depend on time. Helpers that clip, shift or cast shadows do so inside `scoped`, which keeps
 * those settings from the next drawing.
 */
import { alpha, between, glow, linear, mix, radial, scoped, soft, type Point } from '../brush';
import { backdrop, lights, skyline, type Setting, type View } from '../settings';
import { star } from '../scenes';

// Where members sit when they talk to their fans.

/** A window onto the city at night. */
function nightWindow(
  view: View,
  [left, top, wide, tall]: readonly [number, number, number, number],
) {
  const { pen, next } = view;
  scoped(pen, () => {
    pen.beginPath();
    pen.rect(left, top, wide, tall);
    pen.clip();
    // The sky is still measured from the picture's corner, hence `top` in both the gradient and
    // the rectangle.
    pen.fillStyle = linear(
      pen,
      [0, top],
      [0, top + tall],
      [
        [0, '#0e1a4a'],
        [0.6, '#34418f'],
        [1, '#a06a9a'],
      ],
    );
    pen.fillRect(left, top, wide, tall);
    // From here on the window's corner is the origin, as the skyline is given only a width and a
    // height.
    pen.translate(left, top);
    // Two glows share a centre: a wide faint one for the halo and a small full one for the moon.
    glow(pen, [wide * 0.72, tall * 0.2], 60, '#dfe8ff', 0.5);
    glow(pen, [wide * 0.72, tall * 0.2], 26, '#ffffff', 1);
    skyline({ pen, width: wide, height: tall, next }, 1, 0.62, '#1a2358', '#ffd9a0');
  });
  // Outside the clip, which would cut away the outer half of the frame's stroke.
  pen.strokeStyle = '#e8e4f4';
  pen.lineWidth = 16;
  pen.strokeRect(left, top, wide, tall);
  pen.lineWidth = 9;
  pen.beginPath();
  pen.moveTo(left + wide / 2, top);
  pen.lineTo(left + wide / 2, top + tall);
  pen.moveTo(left, top + tall * 0.4);
  pen.lineTo(left + wide, top + tall * 0.4);
  pen.stroke();
}

/**
 * `top` is the upper side of the board. Books stand on it and reach up to 128 pixels above, so
 * leave that much room.
 */
function shelf(view: View, left: number, top: number, wide: number, colours: readonly string[]) {
  const { pen, next } = view;
  // Runs by position, not by count, since thickness varies. The last book starts more than 30
  // pixels before the end and is at most 34 thick, so it sticks out by less than 4.
  for (let x = left + 14, at = 0; x < left + wide - 30; at += 1) {
    const thick = between(next, 15, 34);
    const tall = between(next, 84, 128);
    pen.fillStyle = colours[at % colours.length]!;
    pen.fillRect(x, top - tall, thick, tall);
    pen.fillStyle = alpha('#ffffff', 0.35);
    pen.fillRect(x + thick * 0.3, top - tall * 0.8, thick * 0.4, 7);
    // After each fifth book comes a gap of 46 pixels, otherwise one of 3.
    x += thick + (at % 5 === 4 ? 46 : 3);
  }
  pen.fillStyle = '#e0c0a0';
  pen.fillRect(left, top, wide, 17);
}

/** A neon sign in the shape of a wave. */
function neonWave({ pen }: View, [x, y]: Point, size: number, colour: string) {
  scoped(pen, () => {
    pen.translate(x, y);
    pen.lineWidth = size * 0.055;
    // From the widest blur to none: the coloured light builds up first, and the near-white tube
    // goes on top, where no later pass can tint it.
    for (const [blur, tone, opacity] of [
      [size * 0.3, colour, 0.9],
      [size * 0.1, colour, 1],
      [0, '#f4f8ff', 1],
    ] as const) {
      pen.strokeStyle = alpha(tone, opacity);
      pen.shadowColor = colour;
      pen.shadowBlur = blur;
      for (const drop of [0, 0.3]) {
        pen.beginPath();
        pen.moveTo(-size, size * drop);
        // Four arches of half a `size` each lead from -size to size. Their control points lie 0.26
        // above the ends, which lifts the curve by three quarters of that, about 0.2.
        for (let arch = -1; arch < 1; arch += 0.5)
          pen.bezierCurveTo(
            size * (arch + 0.12),
            size * (drop - 0.26),
            size * (arch + 0.3),
            size * (drop - 0.26),
            size * (arch + 0.5),
            size * drop,
          );
        pen.stroke();
      }
    }
  });
}

/** A room for making music, late in the evening. */
export const deskAtNight: Setting = (view) => {
  const { pen, width, height } = view;
  backdrop(view, [
    [0, '#1f2a5c'],
    [0.5, '#3a4688'],
    [1, '#4a3a70'],
  ]);
  glow(pen, [width * 0.08, height * 0.62], width * 0.7, '#ffb870', 0.5, 'screen');
  soft(pen, 5, () => {
    // The window runs to 1.05 of the width and the shelf starts at -20, so both seem to continue
    // beyond the picture.
    nightWindow(view, [width * 0.55, height * 0.06, width * 0.5, height * 0.3]);
    shelf(view, -20, height * 0.29, width * 0.42, [
      '#e8eefc',
      '#6fb2ff',
      '#ffb47a',
      '#2f4a9a',
      '#f4d8c0',
    ]);
    // Speakers on stands.
    for (const x of [0.02, 0.8]) {
      pen.fillStyle = '#141a34';
      pen.beginPath();
      pen.roundRect(width * x, height * 0.43, width * 0.2, height * 0.19, 18);
      pen.fill();
      // Distance below the top of the box and radius: the small cone sits above the large one.
      for (const [drop, r] of [
        [0.06, 34],
        [0.13, 66],
      ] as const) {
        pen.beginPath();
        pen.arc(width * (x + 0.1), height * (0.43 + drop), r, 0, Math.PI * 2);
        // Centre and radius are those of the arc, so the gradient's last colour falls exactly on
        // the rim.
        pen.fillStyle = radial(pen, [width * (x + 0.1), height * (0.43 + drop)], r, [
          [0, '#8fa8e8'],
          [0.35, '#3a4a86'],
          [1, '#242e5c'],
        ]);
        pen.fill();
      }
    }
  });
  // Blurred by 2 where the room has 5, so the sign stays easier to make out.
  soft(pen, 2, () => neonWave(view, [width * 0.22, height * 0.12], width * 0.15, '#4aa8ff'));
};

/** The desk itself, with what a singer has on it. */
export function musicDesk({ pen, width, height }: View) {
  const top = height * 0.8;
  scoped(pen, () => {
    pen.fillStyle = linear(
      pen,
      [0, top],
      [0, height],
      [
        [0, '#8a5a48'],
        [0.08, '#6e4238'],
        [1, '#3c2430'],
      ],
    );
    pen.fillRect(0, top, width, height - top);
    pen.fillStyle = alpha('#ffd8b0', 0.5);
    pen.fillRect(0, top, width, 5);
    // A keyboard lies across.
    const [left, wide, deep] = [width * 0.17, width * 0.66, 118];
    pen.fillStyle = '#1a1f38';
    pen.beginPath();
    pen.roundRect(left - 18, top + 62, wide + 36, deep + 36, 16);
    pen.fill();
    // Fifteen white keys share the width: on a picture of 1080 each gets about 47.5 pixels, less 3
    // for the gap.
    const key = wide / 15;
    for (let at = 0; at < 15; at += 1) {
      pen.fillStyle = '#f6f2fc';
      pen.beginPath();
      pen.roundRect(left + at * key + 1.5, top + 80, key - 3, deep, [0, 0, 7, 7]);
      pen.fill();
      // Counting from 0, keys 2 and 6 of each seven have no black key after them, which gives the
      // groups of two and three. The last white key gets none because nothing follows it.
      if (![2, 6].includes(at % 7) && at < 14) {
        pen.fillStyle = '#1a1f38';
        pen.fillRect(left + (at + 0.68) * key, top + 80, key * 0.64, deep * 0.58);
      }
    }
    // A mug with steam.
    const [x, y] = [width * 0.09, top - 8];
    pen.lineWidth = 13;
    pen.strokeStyle = '#3a7ad8';
    pen.beginPath();
    // An arc open to the left. The mug is painted afterwards and covers its ends.
    pen.arc(x + 52, y - 10, 26, -1.3, 1.5);
    pen.stroke();
    pen.fillStyle = linear(
      pen,
      [x - 52, 0],
      [x + 52, 0],
      [
        [0, '#8fc4ff'],
        [0.4, '#4a90e8'],
        [1, '#1f4aa0'],
      ],
    );
    pen.beginPath();
    pen.roundRect(x - 52, y - 66, 104, 118, [6, 6, 22, 22]);
    pen.fill();
  });
}

/** A studio microphone that hangs in from the side on its arm. */
export const boomMicrophone =
  ([x, y]: Point, size: number, colour: string) =>
  ({ pen, width }: View) => {
    scoped(pen, () => {
      pen.translate(x, y);
      // Everything below is drawn for a microphone of size 100 and scaled, line widths included.
      pen.scale(size / 100, size / 100);
      // Distance to the nearer side of the picture in these scaled units, negative to the left.
      // With x 800, size 150 and width 1080 it is 280 / 150 * 100, about 187, and `side` is 1.
      const far = ((x > width / 2 ? width - x : -x) / size) * 100;
      const side = Math.sign(far);
      // The same path twice: the thick dark stroke leaves an outline around the thinner light one.
      // It ends 40 units past the picture's side, so the arm's end is never seen.
      for (const [thick, tone] of [
        [21, '#11142a'],
        [12, '#4a5278'],
      ] as const) {
        pen.lineWidth = thick;
        pen.strokeStyle = tone;
        pen.beginPath();
        pen.moveTo(side * 30, 74);
        pen.lineTo(side * 130, 120);
        pen.lineTo(far + side * 40, 20);
        pen.stroke();
      }
      // Only now, so that the microphone leans by about 16 degrees while the arm keeps the
      // directions computed above.
      pen.rotate(side * 0.28);
      pen.lineWidth = 5;
      pen.strokeStyle = '#11142a';
      pen.beginPath();
      pen.roundRect(-36, -16, 72, 118, 16);
      pen.fillStyle = linear(
        pen,
        [-36, 0],
        [36, 0],
        [
          [0, mix(colour, '#ffffff', 0.35)],
          [0.4, colour],
          [1, mix(colour, '#0a0c1e', 0.6)],
        ],
      );
      pen.fill();
      pen.stroke();
      pen.beginPath();
      pen.roundRect(-42, -88, 84, 92, 38);
      pen.fillStyle = linear(
        pen,
        [-42, -80],
        [42, 0],
        [
          [0, '#f4f6ff'],
          [0.5, '#b4bcd8'],
          [1, '#5a6288'],
        ],
      );
      pen.fill();
      pen.stroke();
      pen.save();
      // Clips to the rounded head, which is still the current path. A `beginPath` before this
      // would lose it.
      pen.clip();
      pen.lineWidth = 1.8;
      pen.strokeStyle = alpha('#3a4268', 0.6);
      pen.beginPath();
      // Starts far to the left because each line runs 94 units sideways. Beginning at the head's
      // own edge would leave a corner without mesh.
      for (let at = -140; at < 140; at += 11) {
        pen.moveTo(at, -90);
        pen.lineTo(at + 94, 6);
        pen.moveTo(at + 94, -90);
        pen.lineTo(at, 6);
      }
      pen.stroke();
      pen.restore();
    });
  };

/** Small lamps that twinkle on a cord; `time` is 0 to 1 for the whole film. */
export function twinkle(
  view: View,
  from: Point,
  to: Point,
  sag: number,
  count: number,
  time: number,
  colours: readonly string[],
) {
  const { pen } = view;
  for (let at = 0; at < count; at += 1) {
    // Lamps sit in the middle of equal parts, so none hangs on an end of the cord. With 13 lamps
    // the first is at 0.5 / 13, about 0.04.
    const t = (at + 0.5) / count;
    const x = from[0] + (to[0] - from[0]) * t;
    // The sine is 0 at both ends and 1 in the middle, where a lamp hangs the full `sag` below the
    // straight line.
    const y = from[1] + (to[1] - from[1]) * t + Math.sin(t * Math.PI) * sag;
    // Whole rounds, 3, 4 or 5 for the film, bring each lamp back to its first brightness at time
    // 1. The share of `at` sets neighbours out of step. `lit` stays between 0.1 and 1, so no lamp
    // goes out.
    const lit = 0.55 + 0.45 * Math.sin((time * (3 + (at % 3)) + at * 0.37) * Math.PI * 2);
    const colour = colours[at % colours.length]!;
    glow(pen, [x, y], 44, colour, 0.75 * lit, 'screen');
    pen.beginPath();
    pen.arc(x, y, 7.5, 0, Math.PI * 2);
    pen.fillStyle = mix(colour, '#ffffff', 0.35 + 0.5 * lit);
    pen.fill();
  }
}

/**
 * Passed on unchanged, so that whoever builds a set can import these from here as well.
 */
export { lights, star };
