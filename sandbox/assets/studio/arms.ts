import { linear, mix, radial, scoped, type Pen, type Point } from './brush';
import type { Build } from './cloth';
import type { Skin } from './face';
import { drawHand, type Gesture, type Held } from './hands';
import type { Outfit } from './outfits';

/** A raised arm. */
export interface Arm {
  /** The person's arm on the picture's left or right. */
  side: -1 | 1;
  /** Where the wrist is, from the point between the eyes, the face being 176 wide. */
  wrist: Point;
  gesture: Gesture;
  /** Turn of the hand in degrees, clockwise from fingers up. */
  turn?: number;
  holds?: Held;
  /** Where the forearm ends, when that isn't right under the hand. */
  elbow?: Point;
}

function limb(pen: Pen, from: Point, to: Point, wide: number, narrow: number) {
  const angle = Math.atan2(to[1] - from[1], to[0] - from[0]);
  pen.beginPath();
  pen.arc(...from, wide / 2, angle + Math.PI / 2, angle - Math.PI / 2);
  pen.arc(...to, narrow / 2, angle - Math.PI / 2, angle + Math.PI / 2);
  pen.closePath();
}

export function drawArm(pen: Pen, arm: Arm, skin: Skin, build: Build, outfit: Outfit) {
  const { side, wrist } = arm;
  const bare = outfit.kind === 'bare' || outfit.kind === 'sequin';
  const colour = bare ? skin.base : outfit.main;
  const shade = bare ? mix(skin.base, skin.shade, 0.8) : mix(colour, '#07040c', 0.35);
  const ink = bare ? mix(skin.deep, '#1a0a1a', 0.35) : mix(colour, '#0a0510', 0.7);
  // The upper arm hangs down as part of the body; only the forearm comes forward.
  const elbow: Point = arm.elbow ?? [
    side * build.shoulder * 0.86,
    Math.min(350, Math.max(290, wrist[1] + 190)),
  ];
  const turn = arm.turn ?? (Math.atan2(wrist[0] - elbow[0], elbow[1] - wrist[1]) * 180) / Math.PI;

  const part = (from: Point, to: Point, wide: number, narrow: number) => {
    limb(pen, from, to, wide, narrow);
    pen.lineWidth = 3.4;
    pen.strokeStyle = ink;
    pen.stroke();
    const [dx, dy] = [to[1] - from[1], from[0] - to[0]];
    const k = wide / 2 / Math.hypot(dx, dy);
    pen.fillStyle = linear(
      pen,
      [from[0] - dx * k * side, from[1] - dy * k * side],
      [from[0] + dx * k * side, from[1] + dy * k * side],
      [
        [0, mix(colour, '#ffffff', 0.18)],
        [0.45, colour],
        [1, shade],
      ],
    );
    pen.fill();
  };
  scoped(pen, () => {
    pen.translate(...wrist);
    pen.rotate((turn * Math.PI) / 180);
    // The thumb points to the face.
    pen.scale(side, 1);
    drawHand(pen, skin, arm.gesture, arm.holds);
  });
  part(elbow, wrist, 60, bare ? 36 : 46);
  if (bare) return;
  // At the elbow the sleeve becomes one with the body's.
  scoped(pen, () => {
    pen.globalCompositeOperation = 'destination-out';
    pen.fillStyle = radial(pen, [elbow[0], elbow[1] + 34], 74, [
      [0.45, '#000000'],
      [1, 'rgba(0,0,0,0)'],
    ]);
    pen.fillRect(elbow[0] - 74, elbow[1] - 40, 148, 148);
  });
}
