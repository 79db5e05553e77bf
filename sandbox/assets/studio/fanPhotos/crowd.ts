/*
 * Draws an audience seen from behind and the lights of a whole hall, as takes that paint into a
 * scene. One row of fans is built as dark silhouettes on a layer of its own, gets its edges lit,
 * and then receives the glowing things it holds, which were collected on the way as deferred
 * drawings. The sea of lights needs no figures: it paints rows of dots that grow towards the
 * viewer. Places and looks come from the scene's next, so the order of those calls decides the
 * picture.
 */
import {
  alpha,
  between,
  glow,
  layer,
  linear,
  mix,
  rimLight,
  scoped,
  soft,
  type Pen,
} from '../brush';
import type { Take } from './scene';

// Fans from behind, against the light.

const hair = [
  // A bob.
  'M-44 30C-58-20-46-56 0-58C46-56 58-20 44 30C30 42-30 42-44 30',
  // Long.
  'M-42 100C-60 20-50-56 0-58C50-56 60 20 42 100C20 112-20 112-42 100',
  // A ponytail.
  'M-38 20C-50-24-40-54 0-56C40-54 50-24 38 20C20 36-20 36-38 20M-14-40C-30-90 34-90 22-40C40 0 20 60 8 86C-16 50-22 0-14-40',
  // Two buns.
  'M-40 24C-52-22-42-54 0-56C42-54 52-22 40 24C22 38-22 38-40 24M-56-54A22 22 0 1 1-12-54A22 22 0 1 1-56-54M12-54A22 22 0 1 1 56-54A22 22 0 1 1 12-54',
  // A cap.
  'M-40 26C-48-10-46-56 0-58C46-56 48-10 40 26C22 38-22 38-40 26M-46-14C-20 0 20 0 46-14L44-4C20 10-20 10-44-4',
];

type Raised = 'stick' | 'phone' | 'heart' | 'paper' | null;

export interface Rows {
  /** Where the heads are, from the photo's top. */
  at: number;
  /** How much larger than 100 wide a head is. */
  size: number;
  /** What they hold up, by turns. */
  raised: readonly Raised[];
  /** Their light sticks. */
  colours: readonly string[];
  /** The light that falls on them from the front. */
  rim: string;
  /** How far out of focus they are. */
  blur?: number;
  /**
   * One colour for bodies, hair and arms, which makes the row a plain silhouette.
   */
  dark?: string;
  /** How high the arms reach. */
  reach?: number;
  /** Where nobody stands in the way, as parts of the width. */
  gap?: readonly [number, number];
}

const HEART = new Path2D('M0 30C-46-2-34-40 0-18C34-40 46-2 0 30');

function stick(pen: Pen, colour: string) {
  pen.lineWidth = 15;
  pen.strokeStyle = mix(colour, '#ffffff', 0.72);
  pen.beginPath();
  pen.moveTo(0, 10);
  pen.lineTo(0, -26);
  pen.stroke();
  glow(pen, [0, -58], 120, colour, 0.85, 'screen');
  pen.beginPath();
  pen.arc(0, -54, 27, 0, Math.PI * 2);
  pen.fillStyle = mix(colour, '#ffffff', 0.45);
  pen.fill();
  glow(pen, [-5, -60], 24, '#ffffff', 0.95);
}

function phone(pen: Pen, colour: string) {
  pen.fillStyle = '#0a0612';
  pen.beginPath();
  pen.roundRect(-30, -112, 60, 118, 9);
  pen.fill();
  pen.fillStyle = linear(
    pen,
    [0, -106],
    [0, 0],
    [
      [0, mix(colour, '#ffffff', 0.3)],
      [0.5, '#ffffff'],
      [1, mix(colour, '#12081e', 0.4)],
    ],
  );
  pen.beginPath();
  pen.roundRect(-26, -107, 52, 108, 6);
  pen.fill();
}

function paper(pen: Pen, colour: string) {
  pen.fillStyle = mix(colour, '#ffffff', 0.4);
  pen.fillRect(-92, -62, 184, 62);
  pen.fillStyle = mix(colour, '#2a0a4a', 0.6);
  for (const [x, wide] of [
    [-72, 40],
    [-22, 62],
    [50, 24],
  ] as const)
    pen.fillRect(x, -44, wide, 26);
}

/**
 * The kinds that shine or are lit by themselves. A heart is made of arms and belongs to the
 * silhouette, so it is left out before the lookup, as is null.
 */
const raise = { stick, phone, paper };

export const fans =
  ({ at, size, raised, colours, rim, blur = 0, dark = '#0b0618', reach = 170, gap }: Rows): Take =>
  ({ pen, width, height, unit, next }) => {
    // On a layer of their own, the overlapping people form one shape, and the rim light follows
    // its outline.
    const people = layer(pen.canvas.width, pen.canvas.height);
    people.scale(unit, unit);
    const lit: (() => void)[] = [];
    const step = 128 * size;
    let turn = Math.floor(next() * raised.length);
    for (let x = -next() * step; x < width + step; x += step * between(next, 0.84, 1.2)) {
      const part = x / width;
      // These numbers are taken before the gap is tested, so a gap changes neither the places nor
      // the hair of the others. Only turn skips the missing people.
      const [y, lean, style] = [at + between(next, -26, 26) * size, next() - 0.5, next()];
      if (gap && part > gap[0] && part < gap[1]) continue;
      const holds = raised[turn % raised.length]!;
      turn += 1;
      const place = (on: Pen, draw: () => void) =>
        scoped(on, () => {
          on.translate(x, y);
          on.scale(size, size);
          draw();
        });
      place(people, () => {
        people.fillStyle = dark;
        people.strokeStyle = dark;
        people.beginPath();
        people.roundRect(-74, 48, 148, height, 54);
        people.roundRect(-18, 10, 36, 60, 10);
        people.fill();
        people.fill(new Path2D(hair[Math.floor(style * hair.length)]));
        if (!holds) return;
        people.lineWidth = 27;
        for (const side of holds === 'paper' || holds === 'heart' ? [-1, 1] : [lean < 0 ? -1 : 1]) {
          // A lean of -0.25 puts a single hand at -(70 - 10) = -60. The deferred drawing below
          // repeats this sum for what is held, and both must agree or it floats beside the hand.
          const hand = holds === 'heart' ? 20 : holds === 'paper' ? 66 : 70 + lean * 40;
          people.beginPath();
          people.moveTo(side * 60, 90);
          people.quadraticCurveTo(side * 92, 10, side * hand, -reach + 20);
          people.stroke();
        }
        if (holds === 'heart') {
          people.translate(0, -reach);
          people.lineWidth = 15;
          people.stroke(HEART);
        }
      });
      if (!holds || holds === 'heart') continue;
      // By now turn has moved on by one, and people with empty hands count too. With three entries
      // in both lists, the first entry of raised would get the second colour each time; lists of
      // different lengths mix them.
      const colour = colours[turn % colours.length]!;
      lit.push(() =>
        place(pen, () => {
          pen.translate(holds === 'paper' ? 0 : (lean < 0 ? -1 : 1) * (70 + lean * 40), -reach);
          pen.rotate(lean * 0.3);
          raise[holds](pen, colour);
        }),
      );
    }
    const edge = rimLight(people, 0, 5 * size * unit, 3 * size * unit, rim);
    soft(pen, blur || 0.01, () => {
      pen.drawImage(people.canvas, 0, 0, width, height);
      pen.globalAlpha = 0.75;
      pen.drawImage(edge.canvas, 0, 0, width, height);
    });
    // Comes after the silhouettes so that no head of this row covers a light.
    soft(pen, blur || 0.01, () => lit.forEach((draw) => draw()));
  };

/** The hall as far as one can see: a light for everybody. */
export const sea =
  (from: number, to: number, colours: readonly string[], small = 2.4): Take =>
  ({ pen, width, height, next }) => {
    const [top, foot] = [from * height, to * height];
    pen.fillStyle = linear(
      pen,
      [0, top - 40],
      [0, top + 60],
      [
        [0, alpha('#0b0620', 0)],
        [1, '#0b0620'],
      ],
    );
    pen.fillRect(0, top - 40, width, height);
    for (let row = 0; row < 17; row += 1) {
      const part = row / 16;
      // The exponent crowds the rows near the top: row 8 of 16 lies at 0.35 of the way and not at
      // half. Far rows are painted first, so nearer lights lie over them.
      const y = top + (foot - top) * part ** 1.5;
      const r = small + part * 5.4;
      for (let x = next() * 20; x < width; x += between(next, 3.4, 9) * r) {
        const colour = colours[Math.floor(next() * colours.length)]!;
        const place = [x, y + between(next, -2, 2) * r] as const;
        glow(pen, place, r * 4.2, colour, 0.65, 'screen');
        pen.beginPath();
        pen.arc(...place, r, 0, Math.PI * 2);
        pen.fillStyle = mix(colour, '#ffffff', 0.7);
        pen.fill();
      }
    }
  };
