import type { Arm } from '../arms';
import { clamp, lerp } from '../brush';
import { during } from '../frames';
import type { Guest } from '../photos';
import { lipsAt, type Syllable } from './speech';

// How somebody moves who talks to a phone. All of it returns after the film's length, so that a film can
// begin anew without a jump.

export interface Gesture {
  from: number;
  until: number;
  arm: Arm;
  /** The hand waves from side to side. */
  waves?: boolean;
}

export interface Part {
  guest: Omit<Guest, 'head' | 'expression' | 'arms' | 'gaze'>;
  speech?: readonly Syllable[];
  gestures?: readonly Gesture[];
  /** Looks away from the lens, mostly to read what the fans write. */
  glances?: readonly (readonly [from: number, until: number, gaze: readonly [number, number]])[];
  /** Laughs with closed eyes. */
  laughs?: readonly (readonly [from: number, until: number])[];
  blinks: readonly number[];
  /** Where the head is turned to while the eyes look at the lens. */
  head?: readonly [yaw: number, pitch: number, roll: number];
}

const within = (time: number, from: number, until: number, ease = 0.3) =>
  during(time, from, from + ease) * (1 - during(time, until - ease, until));

/** Hands lie in front, below the picture's edge or the table's. */
const REST = { angle: -128, reach: 190 };

function armAt(side: -1 | 1, time: number, gestures: readonly Gesture[]): Arm {
  const busy = gestures.find(
    ({ arm, from, until }) => arm.side === side && time >= from && time < until,
  );
  const elbow = [side * 126, 350] as const;
  const raised = busy ? within(time, busy.from, busy.until, 0.45) : 0;
  const [x, y] = busy?.arm.wrist ?? elbow;
  const target = busy
    ? {
        angle: (Math.atan2((x - elbow[0]) * side, elbow[1] - y) * 180) / Math.PI,
        reach: Math.hypot(x - elbow[0], y - elbow[1]),
      }
    : REST;
  const angle = (lerp(REST.angle, target.angle, raised) * Math.PI) / 180;
  const reach = lerp(REST.reach, target.reach, raised) * (1 - 0.5 * Math.sin(Math.PI * raised));
  const wave = busy?.waves ? Math.sin((time - busy.from) * 11) * raised : 0;
  return {
    side,
    gesture: raised > 0.35 ? busy!.arm.gesture : 'fist',
    wrist: [
      elbow[0] + Math.sin(angle) * reach * side + wave * 10,
      elbow[1] - Math.cos(angle) * reach,
    ],
    ...(raised > 0.6 && busy!.arm.turn !== undefined && { turn: busy!.arm.turn + wave * 14 }),
    ...(raised > 0 && busy!.arm.holds && { holds: busy!.arm.holds }),
  };
}

/** Somebody after so many seconds of a film that lasts `length`. */
export function perform(part: Part, time: number, length: number, hasArms = true): Guest {
  const { guest, speech = [], gestures = [], glances = [], laughs = [], blinks } = part;
  const turn = (rounds: number, late = 0) =>
    Math.sin(((time / length) * rounds + late) * Math.PI * 2);
  const lips = lipsAt(speech, time);
  const syllable = speech.findLast(({ at }) => at <= time);
  // The head goes along with what is said.
  const stress = syllable ? clamp(1 - (time - syllable.at) / 0.5) * (syllable.rise / 6) : 0;
  const glance = glances.find(([from, until]) => time >= from && time < until);
  const away = glance ? within(time, glance[0], glance[1], 0.16) : 0;
  const laugh = Math.max(0, ...laughs.map(([from, until]) => within(time, from, until, 0.2)));
  const lids = Math.min(
    ...[...blinks, ...(glance ? [glance[0] + 0.06] : [])].map((at) => Math.abs(time - at)),
  );
  const eyes =
    laugh > 0.5 || lids < 0.05
      ? 'closed'
      : lids < 0.1 || away * (glance?.[2][1] ?? 0) > 0.5
        ? 'lowered'
        : 'open';
  const smile = lerp(0.56 + 0.12 * turn(2, 0.2) + lips.wide * 0.5, 1, laugh);
  const [yaw, pitch, roll] = part.head ?? [0, 0, 0];
  const [x, y] = guest.at;
  const { size } = guest;
  return {
    ...guest,
    frame: [x - size * 1.32, y - size * 1.12, size * 2.64, size * 3.9],
    at: [x + 9 * turn(1) + 5 * turn(3, 0.3), y + 4 * turn(4) - 5 * stress + 10 * laugh],
    head: [
      yaw + 6 * turn(2) + 3 * turn(5, 0.4) + away * (glance?.[2][0] ?? 0) * 9,
      pitch + 2 * turn(3, 0.1) - 4 * stress + away * (glance?.[2][1] ?? 0) * 7 + 3 * laugh,
      roll + 3.5 * turn(2, 0.3) + 2 * turn(3) + 4 * laugh,
    ],
    gaze: glance ? [glance[2][0] * away, glance[2][1] * away] : [0, 0],
    lean: 1.6 * turn(1, 0.1),
    breeze: (guest.breeze ?? 0) + 9 * turn(2, -0.06) + 5 * turn(5, 0.3),
    expression: {
      // A blink is no laugh.
      smile: eyes === 'closed' && laugh < 0.5 ? Math.min(smile, 0.44) : smile,
      parted: Math.max(lips.open * 0.9, laugh * (0.7 + 0.3 * Math.sin(time * 26))),
      eyes,
      brows: clamp(stress, -0.3, 0.8),
    },
    ...(hasArms && {
      arms: ([-1, 1] as const).map((side) => armAt(side, time, gestures)),
    }),
  };
}
