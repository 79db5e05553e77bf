/*
 * Draws the photographer's hand and what it can hold: sleeved cards, stickers and a light stick.
 * Both ways of holding return a take that moves the pen to the grip, scales it so that 300 units
 * make up the given width, and paints in layers: the back of the hand, the held thing, then the
 * fingers or thumb in front. The held thing is a callback drawn in those same units, which is why
 * the cards and the light stick are built around the pen's origin.
 */
import { alpha, glow, linear, mix, scoped, type Pen, type Point } from '../brush';
import type { Skin } from '../face';
import { members } from '../cast';
import { star } from '../scenes';
import type { Scene, Take } from './scene';

// The photographer's own hand comes into the picture from below. It is drawn for a card 300 wide around
// the card's middle.

const HEIGHT = (300 * 17) / 11;

/**
 * Read from the cast as soon as the module loads, so these members must exist by then.
 */
export const skins = {
  pale: members.ilvane!.look.skin,
  warm: members.mireth!.look.skin,
  tan: members.senoa!.look.skin,
  dark: members.oskell!.look.skin,
} satisfies Record<string, Skin>;

export interface Grip {
  at: Point;
  /** How wide a card in this hand would be. */
  width: number;
  /** Degrees, clockwise. */
  turn?: number;
  skin?: keyof typeof skins;
  sleeve: string;
  nails?: string;
  /**
   * Mirrors the hand. The picture in holdUp stays as it is, so that it can still be read, while
   * grasp mirrors the held thing along with the hand. The turn is clockwise either way.
   */
  isLeft?: boolean;
}

/** Fingers seen from the side, with one outline around them and a soft shade below. */
function finger(pen: Pen, path: string, wide: number, skin: Skin) {
  const line = new Path2D(path);
  pen.lineWidth = wide + 5;
  pen.strokeStyle = mix(skin.deep, '#1a0a1a', 0.3);
  pen.stroke(line);
  pen.lineWidth = wide;
  pen.strokeStyle = mix(skin.base, skin.shade, 0.45);
  pen.stroke(line);
  // A narrower strip moved up and to the left leaves the shade showing at the lower right. For a
  // finger 60 wide it is 42 wide and moved by 4.2 and 6, which keeps it inside the finger.
  scoped(pen, () => {
    pen.translate(-wide * 0.07, -wide * 0.1);
    pen.lineWidth = wide * 0.7;
    pen.strokeStyle = skin.base;
    pen.stroke(line);
  });
}

/**
 * The turn is in radians here, unlike the degrees of a Grip, and at 0 the rounder end points up.
 */
function nail(pen: Pen, at: Point, turn: number, colour: string) {
  scoped(pen, () => {
    pen.translate(...at);
    pen.rotate(turn);
    pen.beginPath();
    pen.roundRect(-18, -27, 36, 48, [18, 18, 12, 12]);
    pen.fillStyle = linear(
      pen,
      [-18, -20],
      [18, 20],
      [
        [0, mix(colour, '#ffffff', 0.55)],
        [0.5, colour],
        [1, mix(colour, '#5a1a3a', 0.2)],
      ],
    );
    pen.fill();
    pen.lineWidth = 2;
    pen.strokeStyle = alpha('#5a1a2a', 0.35);
    pen.stroke();
    glow(pen, [-6, -12], 10, '#ffffff', 0.9);
  });
}

/**
 * Arm and cuff go on to 1900, while a card's lower edge lies at about 232, so that the arm can run
 * out of the picture instead of ending in it.
 */
const FOREARM = 'M-56 452C-40 520-34 560-34 1900L262 1900C250 640 240 520 214 430Z';
const PALM =
  'M-66 250C-96 300-92 400-50 470C0 520 150 540 206 470C250 410 236 300 176 236C120 190-20 190-66 250Z';

function backOfHand(pen: Pen, skin: Skin, sleeve: string) {
  const ink = mix(skin.deep, '#1a0a1a', 0.3);
  const tone = linear(
    pen,
    [-80, 260],
    [220, 520],
    [
      [0, skin.light],
      [0.4, skin.base],
      [1, mix(skin.base, skin.shade, 0.8)],
    ],
  );
  // Both outlines are drawn before either fill. The fills then cover the lines where arm and palm
  // overlap, and one contour is left around the two.
  for (const path of [FOREARM, PALM].map((each) => new Path2D(each))) {
    pen.lineWidth = 5;
    pen.strokeStyle = ink;
    pen.stroke(path);
  }
  pen.fillStyle = tone;
  pen.fill(new Path2D(FOREARM));
  pen.fill(new Path2D(PALM));
  // Three fingers are closed over the palm.
  for (const [y, reach] of [
    [436, 26],
    [372, 8],
    [304, 0],
  ] as const)
    finger(pen, `M120 ${y + 6}C60 ${y - 12} 0 ${y - 10} ${-44 + reach} ${y + 4}`, 60, skin);
  const cuff = new Path2D('M-70 556C0 592 180 592 256 542L310 1900L-120 1900Z');
  pen.lineWidth = 5;
  pen.strokeStyle = mix(sleeve, '#0a0510', 0.65);
  pen.stroke(cuff);
  pen.fillStyle = linear(
    pen,
    [-80, 600],
    [290, 640],
    [
      [0, mix(sleeve, '#ffffff', 0.3)],
      [0.5, sleeve],
      [1, mix(sleeve, '#12081e', 0.35)],
    ],
  );
  pen.fill(cuff);
  pen.strokeStyle = alpha(mix(sleeve, '#0a0510', 0.6), 0.4);
  pen.lineWidth = 4;
  for (let rib = 0; rib < 11; rib += 1) {
    pen.beginPath();
    // The sine lets the ribs follow the sagging edge of the cuff: it adds 0 at ribs 0 and 10 and
    // the full 18 at rib 5.
    pen.moveTo(-58 + rib * 31, 570 + Math.sin((rib / 10) * Math.PI) * 18);
    pen.lineTo(-64 + rib * 32, 650 + Math.sin((rib / 10) * Math.PI) * 18);
    pen.stroke();
  }
}

function thumb(pen: Pen, skin: Skin, nails: string) {
  finger(pen, 'M176 372C170 300 130 236 62 190', 74, skin);
  // It grows out of the palm.
  pen.beginPath();
  // Has no outline on purpose of the join: it hides the line around the thumb's lower end, so that
  // thumb and palm become one.
  pen.ellipse(176, 384, 44, 56, 0.1, 0, Math.PI * 2);
  pen.fillStyle = skin.base;
  pen.fill();
  nail(pen, [54, 182], -0.95, nails);
}

/** Holds up something that hides the fingers behind it, drawn around its middle and 300 wide. */
export const holdUp =
  (
    { at, width, turn = 0, skin = 'warm', sleeve, nails = '#ffb8c8', isLeft }: Grip,
    draw: Take,
  ): Take =>
  (scene) => {
    const { pen } = scene;
    const hand = (part: () => void) =>
      scoped(pen, () => {
        if (isLeft) pen.scale(-1, 1);
        part();
      });
    scoped(pen, () => {
      pen.translate(...at);
      pen.rotate((turn * Math.PI) / 180);
      pen.scale(width / 300, width / 300);
      hand(() => backOfHand(pen, skins[skin], sleeve));
      draw(scene);
      hand(() => thumb(pen, skins[skin], nails));
    });
  };

/** Closes around something slender, drawn around its grip, which stands where a card's middle would be. */
export const grasp =
  (
    { at, width, turn = 0, skin = 'warm', sleeve, nails = '#ffb8c8', isLeft }: Grip,
    draw: Take,
  ): Take =>
  (scene) => {
    const { pen } = scene;
    const look = skins[skin];
    scoped(pen, () => {
      pen.translate(...at);
      pen.rotate((turn * Math.PI) / 180);
      pen.scale(((isLeft ? -1 : 1) * width) / 300, width / 300);
      // Brings the point 70, 380 of the hand to the grip. The held thing then gets its origin at
      // 70, 330, which is 50 units further up the hand.
      pen.translate(-70, -380);
      backOfHand(pen, look, sleeve);
      scoped(pen, () => {
        pen.translate(70, 330);
        draw(scene);
      });
      // From the lowest finger upwards, so that each one overlaps the finger below it.
      for (const [y, reach] of [
        [446, 20],
        [384, 0],
        [322, -6],
        [262, 6],
      ] as const)
        finger(pen, `M176 ${y + 8}C120 ${y - 14} 40 ${y - 12} ${-20 + reach} ${y + 2}`, 58, look);
      finger(pen, 'M-30 400C-50 330-20 260 60 226', 66, look);
      nail(pen, [66, 224], 1.1, nails);
    });
  };

const HEART = new Path2D('M0 26C-44 0-32-38 0-16C32-38 44 0 0 26');

/** Stickers that fans put on the sleeves of their cards. */
export function sticker(
  pen: Pen,
  kind: 'heart' | 'star' | 'bow',
  at: Point,
  colour: string,
  turn = 0,
) {
  const paths = {
    heart: HEART,
    star: new Path2D('M0-30L9-10L30-8L14 7L19 28L0 17L-19 28L-14 7L-30-8L-9-10Z'),
    bow: new Path2D(
      'M0 0C-14-22-40-28-42-12C-44 8-22 12 0 0C14-22 40-28 42-12C44 8 22 12 0 0M-4 2L-20 32L-6 28L0 6L6 28L20 32L4 2',
    ),
  };
  scoped(pen, () => {
    pen.translate(...at);
    pen.rotate(turn);
    pen.shadowColor = 'rgba(40,10,50,0.3)';
    pen.shadowBlur = 5;
    // Half of this stroke disappears under the fill, which leaves a white border of 5.5. The
    // shadow is switched off in between, or the fill would cast one onto that border.
    pen.lineWidth = 11;
    pen.strokeStyle = '#ffffff';
    pen.stroke(paths[kind]);
    pen.shadowBlur = 0;
    pen.fillStyle = linear(
      pen,
      [-20, -24],
      [20, 24],
      [
        [0, mix(colour, '#ffffff', 0.4)],
        [1, colour],
      ],
    );
    pen.fill(paths[kind]);
  });
}

export type Deco = 'none' | 'hearts' | 'bows' | 'stars';

/** A card in its clear sleeve, 300 wide around the pen's origin. */
export function sleeved(
  { pen, card }: Pick<Scene, 'pen' | 'card'>,
  id: string,
  deco: Deco = 'none',
  colour = '#ff8fb4',
) {
  const [x, y] = [-150, -HEIGHT / 2];
  const face = card(id).canvas;
  scoped(pen, () => {
    pen.shadowColor = 'rgba(20,5,40,0.5)';
    pen.shadowBlur = 40;
    pen.shadowOffsetY = 14;
    pen.beginPath();
    pen.roundRect(x - 15, y - 15, 330, HEIGHT + 30, 14);
    pen.fillStyle = '#f2eefa';
    pen.fill();
  });
  pen.drawImage(face, x, y, 300, HEIGHT);
  // Cuts the reflection to the rounded sleeve. Stops that are only 0.005 apart, such as 0.24 and
  // 0.245, make the hard edges of its stripes.
  scoped(pen, () => {
    pen.beginPath();
    pen.roundRect(x - 15, y - 15, 330, HEIGHT + 30, 14);
    pen.clip();
    // The room is mirrored in the plastic.
    pen.fillStyle = linear(
      pen,
      [x, y],
      [x + 330, y + HEIGHT],
      [
        [0, 'rgba(255,255,255,0.34)'],
        [0.24, 'rgba(255,255,255,0.1)'],
        [0.245, 'rgba(255,255,255,0)'],
        [0.7, 'rgba(255,255,255,0)'],
        [0.705, 'rgba(255,255,255,0.16)'],
        [0.8, 'rgba(255,255,255,0.04)'],
        [0.81, 'rgba(255,255,255,0)'],
      ],
    );
    pen.fillRect(x - 15, y - 15, 330, HEIGHT + 30);
  });
  pen.beginPath();
  pen.roundRect(x - 15, y - 15, 330, HEIGHT + 30, 14);
  pen.lineWidth = 3;
  pen.strokeStyle = 'rgba(255,255,255,0.85)';
  pen.stroke();
  if (deco === 'none') return;
  const second = mix(colour, '#ffe27a', 0.6);
  if (deco === 'bows') {
    sticker(pen, 'bow', [-118, -214], colour, -0.3);
    sticker(pen, 'heart', [132, -206], second, 0.2);
    sticker(pen, 'heart', [-138, 130], second, -0.2);
  } else if (deco === 'hearts') {
    // The remainder by 60 picks the colour further down: the hearts at -60 and 60 leave 0 and get
    // the second colour, while -212, -150 and 110 leave something and get the first.
    for (const [dx, dy, turn] of [
      [-134, -212, -0.2],
      [134, -150, 0.3],
      [-138, -60, 0.15],
      [138, 60, -0.2],
      [-134, 110, 0.1],
    ] as const)
      sticker(pen, 'heart', [dx, dy], dy % 60 ? colour : second, turn);
  } else {
    // Whatever is not none, bows or hearts ends up here, so a new kind of Deco would be drawn as
    // stars until it has a branch of its own.
    sticker(pen, 'star', [-132, -212], second, -0.2);
    sticker(pen, 'star', [136, -186], colour, 0.3);
    for (const [dx, dy] of [
      [-140, -120],
      [140, -90],
      [-142, 60],
    ] as const)
      star(pen, dx, dy, 22, '#ffffff');
  }
}

/**
 * An omitted deco or colour is passed on as undefined, so the defaults of sleeved apply.
 */
export const cardInHand = (grip: Grip, id: string, deco?: Deco, colour?: string): Take =>
  holdUp(grip, (scene) => sleeved(scene, id, deco, colour));

/** The group's light stick: a globe with a star inside, some 200 wide, around the grip. */
export function globeStick(pen: Pen, colour: string, isLit = true) {
  const body = (x: number, y: number, wide: number, tall: number, corner: number, tint: string) => {
    pen.beginPath();
    pen.roundRect(x, y, wide, tall, corner);
    pen.lineWidth = 4;
    pen.strokeStyle = mix(tint, '#1a0a2a', 0.6);
    pen.stroke();
    pen.fillStyle = linear(
      pen,
      [x, 0],
      [x + wide, 0],
      [
        [0, mix(tint, '#ffffff', 0.6)],
        [0.35, tint],
        [1, mix(tint, '#2a1a4a', 0.45)],
      ],
    );
    pen.fill();
  };
  body(-34, -120, 68, 400, 24, '#f0ecfa');
  body(-52, -150, 104, 54, 18, mix(colour, '#ffffff', 0.35));
  pen.beginPath();
  pen.roundRect(-9, 0, 18, 34, 9);
  pen.fillStyle = colour;
  pen.fill();
  // Painted before the globe, so that the light surrounds it without washing out its edge.
  if (isLit) glow(pen, [0, -250], 430, colour, 0.75, 'screen');
  pen.beginPath();
  // The globe reaches down to -138 and the collar up to -150, so it covers the collar's top and
  // seems to sit in it.
  pen.arc(0, -250, 112, 0, Math.PI * 2);
  pen.fillStyle = linear(
    pen,
    [-80, -340],
    [90, -160],
    [
      [0, mix(colour, '#ffffff', isLit ? 0.85 : 0.75)],
      [0.55, mix(colour, '#ffffff', isLit ? 0.3 : 0.55)],
      [1, isLit ? colour : mix(colour, '#e8e0f4', 0.5)],
    ],
  );
  pen.fill();
  pen.lineWidth = 4;
  pen.strokeStyle = alpha('#ffffff', 0.8);
  pen.stroke();
  star(pen, 0, -250, 86, '#ffffff', 0.95);
  glow(pen, [-44, -300], 34, '#ffffff', 0.95);
}
