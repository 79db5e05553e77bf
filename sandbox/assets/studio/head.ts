import { type Pen, type Point } from './brush';

// A face is drawn around the point between the eyes, 176 units wide and some 250 high, and turned a
// little in space: what lies nearer to the viewer moves further.

export interface Pose {
  /** Turn to the side in degrees, positive towards the picture's right. */
  yaw: number;
  /** Nod in degrees, positive downwards. */
  pitch: number;
  /** Lean in degrees, clockwise. */
  roll: number;
}

export type Place = (x: number, y: number, lift?: number) => Point;

/** Puts a point of the face's front where the turned head shows it. */
export function placeOn(pose: Pose): Place {
  const yaw = (pose.yaw * Math.PI) / 180;
  const pitch = (pose.pitch * Math.PI) / 180;
  return (x, y, lift = 0) => {
    const depth = 66 * Math.sqrt(Math.max(0, 1 - (x / 104) ** 2)) * (1 - (y / 330) ** 2) + lift;
    return [
      x * Math.cos(yaw) + depth * Math.sin(yaw),
      y * Math.cos(pitch) + depth * Math.sin(pitch),
    ];
  };
}

type Step = readonly [number, number] | readonly [number, number, number, number, number, number];

/** A path of curves on the face; two numbers draw a line, six a curve. `side` -1 mirrors it. */
export function trace(pen: Pen, place: Place, steps: readonly Step[], side = 1, lift = 0) {
  pen.beginPath();
  steps.forEach((step, index) => {
    const at = (n: number) => place((step[n] ?? 0) * side, step[n + 1] ?? 0, lift);
    if (index === 0) pen.moveTo(...at(0));
    else if (step.length === 2) pen.lineTo(...at(0));
    else {
      const [a, b, c] = [at(0), at(2), at(4)];
      pen.bezierCurveTo(a[0], a[1], b[0], b[1], c[0], c[1]);
    }
  });
}
