/*
 * Paints the objects that snapshots put in front of, behind or onto people. Most functions move
 * the origin to a point and scale from a fixed design size, so the numbers inside are local units;
 * `pianoKeys` and `rain` measure by the picture instead, and `whisk` by the distance between its
 * two points. Within a drawing, later parts cover earlier ones, and shadows are switched off once
 * the part that casts them is done.
 */
import { alpha, glow, linear, mix, scoped, soft, type Pen, type Point } from '../brush';
import type { Held } from '../hands';
import type { View } from '../settings';
import { oval } from '../stills';

// What members have with them on their snapshots.

/** Piano keys across the picture's width; `pressed` ones are down. */
export function pianoKeys(
  { pen, width }: View,
  top: number,
  tall: number,
  pressed: readonly number[] = [],
) {
  // The picture shows 12 white keys at any width; only their breadth changes.
  const count = 12;
  const key = width / count;
  pen.fillStyle = '#221a38';
  pen.fillRect(0, top - 74, width, tall + 130);
  for (let knob = 0; knob < 5; knob += 1)
    oval(
      pen,
      [width * (0.1 + knob * 0.07), top - 40],
      15,
      15,
      ['#b79cff', '#ff9ac2', '#8ff0c8'][knob % 3]!,
    );
  pen.fillStyle = '#6fe8ff';
  pen.beginPath();
  pen.roundRect(width * 0.56, top - 58, 210, 36, 8);
  pen.fill();
  for (let at = 0; at < count; at += 1) {
    // `pressed` counts white keys from 0 at the left. A key that is down sinks by 9 and turns
    // darker; numbers outside 0 to 11 have no effect, and black keys can't be pressed.
    const down = pressed.includes(at) ? 9 : 0;
    pen.fillStyle = linear(
      pen,
      [0, top],
      [0, top + tall],
      [
        [0, down ? '#d8c8f4' : '#fbf8ff'],
        [1, down ? '#b79cff' : '#e4dcf0'],
      ],
    );
    pen.beginPath();
    pen.roundRect(at * key + 3, top + down, key - 6, tall, [0, 0, 14, 14]);
    pen.fill();
  }
  for (let at = 0; at < count - 1; at += 1) {
    // Counting from C, there is no black key after the third and seventh white ones. Over this
    // range that skips 2, 6 and 9 and leaves eight black keys.
    if ([2, 6].includes(at % 7)) continue;
    pen.fillStyle = '#221a38';
    pen.beginPath();
    // Starting at 0.7 of a key and 0.6 wide, the middle falls on 1.0, exactly the seam between two
    // white keys.
    pen.roundRect((at + 0.7) * key, top, key * 0.6, tall * 0.56, [0, 0, 9, 9]);
    pen.fill();
  }
}

/**
 * `at` is a point in the body close to the sound hole, `turn` is in degrees, and the neck points
 * right at 0. The whole reaches from -330 to 644 local units, so it is longer than `size`: at 980
 * the scale is 1.4 and the guitar some 1360 long.
 */
export function guitar(pen: Pen, at: Point, size: number, turn: number) {
  scoped(pen, () => {
    pen.translate(...at);
    pen.rotate((turn * Math.PI) / 180);
    pen.scale(size / 700, size / 700);
    pen.lineWidth = 9;
    pen.strokeStyle = '#4a2418';
    pen.shadowColor = 'rgba(40,10,40,0.45)';
    pen.shadowBlur = 30;
    const body = new Path2D(
      'M-330 0C-330 -130 -230 -180 -130 -150C-80 -134 -50 -134 0 -140C90 -150 150 -90 150 0C150 90 90 150 0 140C-50 134 -80 134 -130 150C-230 180 -330 130 -330 0Z',
    );
    pen.fillStyle = linear(
      pen,
      [-300, -160],
      [150, 160],
      [
        [0, '#ffd9a0'],
        [0.5, '#e8a050'],
        [1, '#a8582c'],
      ],
    );
    pen.fill(body);
    // No shadow offset is set, so a blur of 0 is enough to end the shadow; otherwise the outline
    // and every later part would cast one too.
    pen.shadowBlur = 0;
    pen.stroke(body);
    oval(pen, [-20, 0], 56, 56, '#4a2418');
    pen.lineWidth = 7;
    pen.strokeStyle = '#fff0d0';
    pen.beginPath();
    pen.arc(-20, 0, 62, 0, Math.PI * 2);
    pen.stroke();
    pen.fillStyle = '#5a2c1e';
    pen.fillRect(30, -24, 500, 48);
    pen.fillRect(-236, -54, 22, 108);
    pen.beginPath();
    pen.roundRect(524, -38, 120, 76, 14);
    pen.fill();
    pen.fillStyle = '#e0c8a8';
    for (let fret = 0; fret < 11; fret += 1) pen.fillRect(170 + fret * 33, -24, 4, 48);
    // Pegs 0 to 2 sit above the head and 3 to 5 below it, at the same three places along it.
    for (let peg = 0; peg < 6; peg += 1)
      oval(pen, [548 + (peg % 3) * 36, peg < 3 ? -50 : 50], 12, 12, '#f4e8d8');
    pen.lineWidth = 2.4;
    pen.strokeStyle = alpha('#fffaf0', 0.9);
    // Six strings lie evenly about the middle. The outer ones are 30 away from it at the bridge
    // and 17.5 at the far end, within the neck's half width of 24.
    for (let string = -2.5; string <= 2.5; string += 1) {
      pen.beginPath();
      pen.moveTo(-226, string * 12);
      pen.lineTo(530, string * 7);
      pen.stroke();
    }
  });
}

/** An umbrella, open behind who holds it. */
export function umbrella({ pen }: View, [x, y]: Point, reach: number, colour: string) {
  scoped(pen, () => {
    pen.translate(x, y);
    pen.rotate(0.14);
    pen.lineWidth = 15;
    pen.strokeStyle = '#5a4a5e';
    pen.beginPath();
    pen.moveTo(0, 0);
    pen.lineTo(0, reach * 2);
    pen.stroke();
    // Six edges bound five panels, and neighbours share an edge, so no gap opens between them.
    const edges = [-1, -0.62, -0.2, 0.2, 0.62, 1];
    for (let part = 0; part < 5; part += 1) {
      const [left, right] = [edges[part]! * reach, edges[part + 1]! * reach];
      // The hem hangs lower the farther out it is: with `reach` 560 it drops about 73 at the rim
      // and about 15 at the inner edges.
      const bow = (edge: number) => Math.abs(edge / reach) * reach * 0.13;
      pen.beginPath();
      pen.moveTo(0, -reach * 0.66);
      pen.quadraticCurveTo(left * 0.9, -reach * 0.56, left, bow(left));
      // The control point lies above both corners, which arches the hem upwards between two ribs.
      pen.quadraticCurveTo((left + right) / 2, -reach * 0.09, right, bow(right));
      pen.quadraticCurveTo(right * 0.9, -reach * 0.56, 0, -reach * 0.66);
      pen.fillStyle = mix(colour, part % 2 ? '#ffffff' : '#7a2a4a', part % 2 ? 0.42 : 0.06);
      pen.fill();
    }
  });
}

export function rain({ pen, width, height, next }: View) {
  for (let drop = 0; drop < 130; drop += 1) {
    const near = next() ** 2;
    const [x, y] = [next() * width, next() * height];
    pen.lineWidth = 1.5 + near * 4;
    pen.strokeStyle = alpha('#ffffff', 0.3 + 0.3 * near);
    pen.beginPath();
    pen.moveTo(x, y);
    pen.lineTo(x - 6 - near * 12, y + 34 + near * 80);
    pen.stroke();
  }
}

/** A straw hat that is several sizes too large. */
export function strawHat({ pen }: View, [x, y]: Point, size: number, turn: number) {
  scoped(pen, () => {
    pen.translate(x, y);
    pen.rotate((turn * Math.PI) / 180);
    // The brim has a radius of 430 units, so at `size` 400 it is 860 across. The origin is the
    // middle of the brim, not the top of the crown.
    pen.scale(size / 400, size / 400);
    pen.shadowColor = 'rgba(60,20,40,0.5)';
    pen.shadowBlur = 26;
    // Canvas shadows ignore the transform: this offset stays 22 pixels straight down, whatever the
    // hat's size and turn.
    pen.shadowOffsetY = 22;
    const straw = linear(
      pen,
      [-300, -200],
      [300, 100],
      [
        [0, '#fff0c0'],
        [0.5, '#f0cc82'],
        [1, '#c08a4a'],
      ],
    );
    oval(pen, [0, 0], 430, 92, straw);
    // Only the brim casts the shadow; the crown stands on it and must not darken it.
    pen.shadowColor = 'transparent';
    pen.beginPath();
    pen.moveTo(-226, 0);
    pen.bezierCurveTo(-220, -210, -130, -262, 0, -262);
    pen.bezierCurveTo(130, -262, 220, -210, 226, 0);
    pen.quadraticCurveTo(0, 62, -226, 0);
    pen.fillStyle = straw;
    pen.fill();
    pen.lineWidth = 3;
    pen.strokeStyle = alpha('#9a6a34', 0.4);
    // One pass adds a row to the crown and a ring to the brim. The sine widens the crown rows from
    // about 133 at the top to 226 at the bottom, and the rings end at 410, inside the brim.
    for (let row = 1; row < 9; row += 1) {
      pen.beginPath();
      pen.ellipse(0, -250 + row * 26, 226 * Math.sin(0.5 + row * 0.13), 44, 0, 0.1, Math.PI - 0.1);
      pen.stroke();
      pen.beginPath();
      pen.ellipse(0, 0, 250 + row * 20, 50 + row * 4.6, 0, 0, Math.PI * 2);
      pen.stroke();
    }
    pen.beginPath();
    pen.moveTo(-228, -16);
    pen.quadraticCurveTo(0, 48, 228, -16);
    pen.lineTo(222, -78);
    pen.quadraticCurveTo(0, -16, -222, -78);
    pen.fillStyle = '#ff6f9c';
    pen.fill();
    // The label still hangs from it.
    pen.fillStyle = '#fffaf0';
    pen.beginPath();
    pen.roundRect(264, 30, 64, 92, 8);
    pen.fill();
    pen.strokeStyle = '#ff6f9c';
    pen.lineWidth = 4;
    pen.stroke(new Path2D('M296 30L286 -6M278 66L314 66M278 84L304 84'));
  });
}

/** The upper end of a whisk, as the hand holds it. */
export const whiskHandle: Held = (pen) => {
  pen.lineWidth = 20;
  pen.strokeStyle = '#5a6a8a';
  pen.beginPath();
  pen.moveTo(0, 44);
  pen.lineTo(0, -62);
  pen.stroke();
};

/** The rest of it, from the hand into the batter. */
export function whisk(pen: Pen, from: Point, to: Point) {
  const long = Math.hypot(to[0] - from[0], to[1] - from[1]);
  scoped(pen, () => {
    pen.translate(...from);
    // Turns the local y axis towards `to`. From (0, 0) to (30, 40) `long` is 50, and the point (0,
    // 50) lands on (30, 40). Nothing is scaled, so only the length follows the distance, not the
    // thickness.
    pen.rotate(Math.atan2(from[0] - to[0], to[1] - from[1]));
    pen.lineWidth = 26;
    pen.strokeStyle = '#5a6a8a';
    pen.beginPath();
    pen.moveTo(0, 0);
    pen.lineTo(0, long * 0.34);
    pen.stroke();
    pen.lineWidth = 5;
    pen.strokeStyle = '#f0f4fc';
    for (const wide of [-46, -24, 0, 24, 46]) {
      pen.beginPath();
      pen.moveTo(wide * 0.1, long * 0.34);
      pen.quadraticCurveTo(wide, long * 0.6, wide, long);
      pen.stroke();
    }
  });
}

/** A bowl of batter, whose surface turns with the whisk. */
export function mixingBowl(pen: Pen, [x, y]: Point, size: number, turn: number) {
  scoped(pen, () => {
    pen.translate(x, y);
    // The rim is 600 units wide, so `size` is the width of the bowl at its top, and the given
    // point is the middle of the opening.
    pen.scale(size / 600, size / 600);
    soft(pen, 16, () => oval(pen, [10, 250], 240, 34, alpha('#5a2a2a', 0.5)));
    pen.beginPath();
    pen.moveTo(-300, 0);
    pen.bezierCurveTo(-290, 170, -180, 250, 0, 250);
    pen.bezierCurveTo(180, 250, 290, 170, 300, 0);
    pen.fillStyle = linear(
      pen,
      [-300, 0],
      [300, 0],
      [
        [0, '#ffe4ee'],
        [0.4, '#ff9cc0'],
        [1, '#b8486e'],
      ],
    );
    pen.fill();
    // The square lifts the outer dots, by 40 at both ends, to follow the rounded wall; the sine
    // scatters them without using random numbers.
    for (let dot = 0; dot < 11; dot += 1)
      oval(
        pen,
        [-240 + dot * 48, 84 + 40 * Math.sin(dot * 2.2) - (dot - 5) ** 2 * 1.6],
        15,
        15,
        '#fff4f8',
      );
    oval(pen, [0, 0], 302, 74, '#ffd4e4');
    oval(pen, [0, 8], 276, 60, '#fff0c4');
    pen.lineWidth = 9;
    pen.strokeStyle = '#f4d48c';
    for (let ring = 1; ring < 4; ring += 1) {
      pen.beginPath();
      // Each arc covers 4.4 of the 6.28 radians, and the gap makes the turning visible. A `turn`
      // that grows by 2π shows the same surface again.
      pen.ellipse(0, 8, ring * 66, ring * 14, 0, turn + ring, turn + ring + 4.4);
      pen.stroke();
    }
  });
}

/** Flour on somebody's nose and cheek. */
export function flour(pen: Pen, [x, y]: Point, size: number) {
  for (const [dx, dy, r] of [
    [0.02, 0.27, 0.075],
    [-0.27, 0.3, 0.09],
    [-0.21, 0.35, 0.05],
  ] as const) {
    // Offsets are shares of the head's size, so pass the same point and size as for the guest. At
    // 330 the first spot lies 6.6 right and 89.1 below, with a soft rim of 37 around a denser core
    // of 25.
    glow(pen, [x + dx * size, y + dy * size], r * size * 1.5, '#ffffff', 0.95);
    glow(pen, [x + dx * size, y + dy * size], r * size, '#ffffff', 0.9);
  }
}

/** Trainers as one looks down on them. */
export function shoes(pen: Pen, at: Point, size: number, turn: number, colour: string) {
  scoped(pen, () => {
    pen.translate(...at);
    pen.rotate((turn * Math.PI) / 180);
    pen.scale(size / 300, size / 300);
    for (const side of [-1, 1])
      scoped(pen, () => {
        pen.translate(side * 62, side * 12);
        // One path serves both feet, as the negative scale mirrors the left one. The small
        // rotation comes after it and is mirrored too, so both toes point outwards.
        pen.scale(side, 1);
        pen.rotate(0.06);
        const sole = new Path2D(
          'M-46 -110C-40 -160 44 -164 50 -104C56 -40 42 0 46 60C50 130 -40 136 -44 66C-46 10 -56 -50 -46 -110Z',
        );
        pen.shadowColor = 'rgba(40,16,30,0.5)';
        pen.shadowBlur = 18;
        pen.shadowOffsetY = 10;
        pen.lineWidth = 18;
        pen.strokeStyle = '#ffffff';
        // The white stroke is painted before the fill, which hides its inner half and leaves a
        // sole 9 wide. It also carries the shadow, which is gone before the upper is filled.
        pen.stroke(sole);
        pen.shadowColor = 'transparent';
        pen.fillStyle = linear(
          pen,
          [-50, -140],
          [50, 120],
          [
            [0, mix(colour, '#ffffff', 0.35)],
            [0.6, colour],
            [1, mix(colour, '#2a1030', 0.3)],
          ],
        );
        pen.fill(sole);
        oval(pen, [0, 56], 30, 48, mix(colour, '#1c0c24', 0.72));
        pen.lineWidth = 8;
        pen.strokeStyle = '#ffffff';
        for (let lace = 0; lace < 4; lace += 1) {
          pen.beginPath();
          pen.moveTo(-25, -70 + lace * 22);
          pen.lineTo(25, -62 + lace * 22);
          pen.stroke();
        }
      });
  });
}
