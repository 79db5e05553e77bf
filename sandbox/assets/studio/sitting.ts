/*
 * Turns a card's subject and a stage into the full description of a sitting, which drawFigure
 * paints and returns as a pen. The card number picks a shot from a table, the member's place in
 * the cast may mirror it, and the movement for the given moment is added on top. At moment 0 that
 * movement is nothing, so a still card shows the plain shot.
 */
import type { Pen, Point } from './brush';
import type { CardSubject } from './cardStock';
import { glasses, members, type Stage } from './cast';
import type { Expression } from './face';
import { drawFigure, type Sitting } from './figure';

interface Shot {
  pose: [yaw: number, pitch: number, roll: number];
  mood: [smile: number, parted: number, eyes: Expression['eyes']];
  /** Size of the face and place of the eyes, as parts of the card. */
  scale: number;
  at: Point;
  breeze: number;
  lean: number;
}

const shots: readonly Shot[] = [
  {
    pose: [-9, 0, -5],
    mood: [0.35, 0, 'open'],
    scale: 0.93,
    at: [0.47, 0.43],
    breeze: 34,
    lean: 4,
  },
  {
    pose: [11, 3, 7],
    mood: [0.75, 0, 'wink'],
    scale: 0.98,
    at: [0.45, 0.44],
    breeze: -18,
    lean: -4,
  },
  { pose: [-5, -2, 4], mood: [1, 1, 'open'], scale: 0.9, at: [0.49, 0.42], breeze: 20, lean: -3 },
  {
    pose: [13, 4, -6],
    mood: [0.15, 0, 'open'],
    scale: 1.06,
    at: [0.44, 0.46],
    breeze: -36,
    lean: 5,
  },
  {
    pose: [-12, 2, 8],
    mood: [0.2, 0.5, 'open'],
    scale: 0.84,
    at: [0.48, 0.41],
    breeze: 52,
    lean: -5,
  },
  {
    pose: [6, 0, -8],
    mood: [0.6, 0, 'closed'],
    scale: 0.95,
    at: [0.46, 0.44],
    breeze: -50,
    lean: 3,
  },
  {
    pose: [10, -2, 3],
    mood: [0.45, 0, 'open'],
    scale: 0.86,
    at: [0.46, 0.42],
    breeze: -60,
    lean: -4,
  },
  { pose: [-14, 3, -9], mood: [0.1, 0, 'open'], scale: 0.9, at: [0.52, 0.42], breeze: 70, lean: 6 },
];

/**
 * Maps card numbers to places in the list above, so reordering the shots changes the cards. 105D
 * to 108D share the shots of 201D to 401D; an unlisted number falls back to shot 0.
 */
const shotOf: Readonly<Record<string, number>> = {
  '101D': 0,
  '102D': 1,
  '103D': 2,
  '104P': 3,
  '201D': 4,
  '202D': 5,
  '301D': 6,
  '401D': 7,
  '105D': 4,
  '106D': 5,
  '107D': 6,
  '108D': 7,
};

/** How the member moves in a film, which ends as it begins: a sway, a smile and a blink. */
function movement(moment: number) {
  // Whole turns of the sine bring every value back to its start at moment 1, so the film loops
  // without a jump. The nod runs twice as fast as the sway.
  const sway = Math.sin(moment * 2 * Math.PI);
  const nod = Math.sin(moment * 4 * Math.PI);
  const away = (1 - Math.cos(moment * 2 * Math.PI)) / 2;
  // Distance from the middle of the blink: at 0.61 the eyes are closed, at 0.60 lowered. Beyond
  // 0.035 no eyes are returned and the shot's own stay.
  const lids = Math.abs(moment - 0.62);
  return {
    yaw: 9 * sway,
    pitch: 2 * nod,
    roll: 4 * sway,
    lean: 2 * sway,
    breeze: 60 * sway + 20 * nod,
    smile: 0.6 * away,
    ...(lids < 0.035 && { eyes: lids < 0.018 ? ('closed' as const) : ('lowered' as const) }),
  };
}

/** The member as the card's shot has them, cut out, at the pen's own resolution. */
export function sit(pen: Pen, subject: CardSubject, stage: Stage, moment = 0): Pen {
  const moved = movement(moment);
  const shot = shots[shotOf[subject.no] ?? 0]!;
  const show = !['First', 'Basic'].includes(subject.class);
  // The lower-case name must be a key of members, or drawing has no person to work with.
  const person = members[subject.member.toLowerCase()]!;
  const unit = pen.getTransform().a;
  const { width, height } = pen.canvas;
  const wardrobe = show ? stage.show : stage.day;
  const [yaw, pitch, roll] = shot.pose;
  const [smile, parted, eyes] = shot.mood;
  const order = Object.keys(members).indexOf(subject.member.toLowerCase());
  // Nobody sits exactly like the next one.
  const mirror = order % 2 ? -1 : 1;
  // Mirroring flips yaw, roll, breeze and lean but not pitch, and the light's side follows the
  // mirrored yaw. A centre at 0.47 moves to 0.92 - 0.47 = 0.45. The outfit adds the number's third
  // character to the member's place: for 102D and place 1 that is 3, which picks index 1 of two
  // outfits.
  const sitting: Sitting = {
    pose: {
      yaw: yaw * mirror + moved.yaw,
      pitch: pitch + moved.pitch,
      roll: roll * mirror + moved.roll,
    },
    mood: { smile: smile + moved.smile, parted, eyes: moved.eyes ?? eyes, gaze: [0, 0] },
    outfit: wardrobe[(order + Number(subject.no[2])) % wardrobe.length]!,
    light: { ...stage.light, from: yaw * mirror > 0 ? 1 : -1 },
    seed: `${subject.member} ${subject.no} ${subject.season}`,
    centre: [width * (mirror > 0 ? shot.at[0] : 0.92 - shot.at[0]), height * shot.at[1]],
    scale: shot.scale * unit,
    breeze: shot.breeze * mirror + moved.breeze,
    lean: shot.lean * mirror + moved.lean,
    headset: subject.class === 'Motion' || (show && subject.no === '202D' && order % 3 === 0),
    ...(subject.no === '103D' && { glasses: glasses[subject.member.toLowerCase()] }),
  };
  return drawFigure(width, height, person, sitting);
}
