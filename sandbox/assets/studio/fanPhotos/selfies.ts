/*
 * Paints the photos fans take of themselves: with a card, at the venue, and as a printed strip
 * held up to the lens. Guests go onto the scene after its setting, and stickers or handwriting go
 * on last, as if added on the phone. What a hand holds is passed along as a drawing function and
 * runs only when that hand is painted, on whatever pen it is given. The strip nests further: its
 * four frames are photos of their own, rendered through `inset` and pasted onto paper.
 */
import { alpha, glow, linear, scoped, type Pen } from '../brush';
import { wear } from '../cast';
import { lightStick } from '../handheld';
import type { Held } from '../hands';
import { handwrite } from '../handwriting';
import { drawGuest, lit, type Guest, type Shot } from '../photos';
import { gestures } from '../poses';
import { backdrop, cafe, lights, type Setting } from '../settings';
import { holdUp, sleeved, sticker, type Deco } from './holding';
import { people } from './people';
import { arena } from './places';
import { all, inset, type FanShot, type Scene } from './scene';

const silver = '#dfe8ff';
const day = lit(['#fff6dc', '#ffb8a8'], '#fff4e0', '#a85a6a', 0.55);
const evening = lit(['#ffcf9a', '#b48cff'], '#ffd0b0', '#3a1f6a', 0.7);
/**
 * Light for the booth's four frames only; the photo of the strip itself does not use it.
 */
const flash = lit(['#ffffff', '#ffffff'], '#ffffff', '#d8a8c8', 0.35);

/** A card between the fingers, as large as it is beside a face. */
const card =
  (scene: Scene, id: string, deco: Deco, colour: string, width = 118): Held =>
  (pen) => {
    // Lifts the card so that the fingers close near its lower end, then scales from the 300 units
    // a card is drawn in. At a width of 150 it moves up 129 and is drawn at half size.
    pen.translate(0, -width * 0.86);
    pen.scale(width / 300, width / 300);
    // Draws on the hand's pen but takes the face from the outer scene, so a card inside a booth
    // frame still gets its resolution from the whole photo.
    sleeved({ pen, card: scene.card }, id, deco, colour);
  };

/**
 * Returns a setting rather than painting at once, so each booth frame can be given its own pair of
 * colours.
 */
const pastel =
  (from: string, to: string): Setting =>
  (view) => {
    backdrop(view, [
      [0, from],
      [1, to],
    ]);
    lights(view, 9, ['#ffffff'], [0, 1], [10, 40]);
  };

/** One strip of four from the photo booth, 300 wide, its lower end in the hand. */
function strip(scene: Scene) {
  const { pen } = scene;
  // Builds one frame from two standing poses. What the caller passes is spread last and wins, so
  // `{ mood: 'pout' }` changes the face and keeps place, size and clothes. A list such as `arms`
  // is replaced whole, not merged.
  const duo = (
    left: Partial<Guest>,
    right: Partial<Guest>,
    colours: readonly [string, string],
  ): Shot => ({
    place: pastel(...colours),
    light: flash,
    guests: [
      {
        name: 'hana',
        person: people.hana,
        at: [540, 270],
        size: 200,
        mood: 'happy',
        head: [-7, 0, -8],
        outfit: wear('turtleneck', '#cdbcff', '#ffffff', silver),
        ...right,
      },
      {
        name: 'jiu',
        person: people.jiu,
        at: [258, 290],
        size: 204,
        mood: 'laugh',
        head: [7, 0, 8],
        outfit: wear('racing', '#ff9cbc', '#ffffff', '#8756ff'),
        ...left,
      },
    ],
  });
  const shots = [
    duo({ arms: [gestures.peace(-1)] }, { mood: 'wink', arms: [gestures.peace(1)] }, [
      '#ffd9ec',
      '#ffb0d0',
    ]),
    duo(
      {
        mood: 'surprised',
        arms: [
          gestures.hold(-1, card(scene, 'vellora-aurora02-ilvane-102d', 'hearts', '#b48cff', 150)),
        ],
      },
      { mood: 'surprised', gaze: [-0.9, 0.3] },
      ['#e4dcff', '#b8a4f4'],
    ),
    duo({ arms: [gestures.heart(1)], mood: 'pout' }, { mood: 'pout', arms: [gestures.cheek(1)] }, [
      '#d4f4ec',
      '#9cdcd0',
    ]),
    duo({ mood: 'wink', head: [9, 0, 14] }, { mood: 'laugh', head: [-9, 0, -14] }, [
      '#fff0c8',
      '#ffd08a',
    ]),
  ];
  // The origin is the point in the hand, so most of the paper has negative heights: 948 units from
  // -716 down to 232.
  const [top, frame] = [-716, 178];
  scoped(pen, () => {
    pen.shadowColor = 'rgba(20,5,40,0.5)';
    pen.shadowBlur = 40;
    pen.fillStyle = '#fffaf6';
    pen.fillRect(-150, top, 300, 948);
  });
  shots.forEach((shot, index) => {
    // Every frame has its own seed, and the 800 by 524 picture shrinks to about a third, nearly in
    // proportion.
    const picture = inset(scene, shot, `booth ${index}`, 800, 524);
    // Frames repeat every 188 units and are 176 high, leaving 12 of paper between them. They start
    // at -700, -512, -324 and -136, so the last ends at 40 and leaves the foot free for the
    // writing. A fifth would cover it.
    pen.drawImage(picture.canvas, -134, top + 16 + index * (frame + 10), 268, frame - 2);
  });
  pen.strokeStyle = '#8756ff';
  handwrite(pen, 'vellora ♡', [-92, top + 828], 20);
  // The three stickers sit close to the gaps between frames, so they must move if `top` or `frame`
  // changes.
  sticker(pen, 'heart', [122, top + 200], '#ff5f86', 0.3);
  sticker(pen, 'star', [-130, top + 396], '#ffc93a', -0.2);
  sticker(pen, 'bow', [116, top + 586], '#b48cff', 0.2);
}

/** Written over the photo with a finger. */
const scribble = (
  pen: Pen,
  text: string,
  at: readonly [number, number],
  size: number,
  colour: string,
) =>
  scoped(pen, () => {
    pen.translate(...at);
    // Turning after the move makes the text pivot on its own start and rise slightly to the right,
    // by about 3.4 degrees.
    pen.rotate(-0.06);
    pen.shadowColor = alpha(colour, 0.9);
    pen.shadowBlur = 26;
    pen.strokeStyle = '#ffffff';
    handwrite(pen, text, [0, 0], size);
    // The second pass lays another glow over the first, which makes it denser without a wider
    // blur.
    handwrite(pen, text, [0, 0], size);
  });

export const selfies: Readonly<Record<string, FanShot>> = {
  'vellora-selfie-card': {
    take: (scene) => {
      cafe(scene);
      drawGuest(
        scene,
        {
          name: 'hana',
          person: people.hana,
          at: [500, 690],
          size: 440,
          mood: 'wink',
          head: [7, 0, 7],
          outfit: wear('turtleneck', '#f4e0ea', '#ffffff', silver),
          arms: [
            {
              ...gestures.hold(
                1,
                card(scene, 'vellora-aurora02-mireth-102d', 'bows', '#ff8fb4', 176),
              ),
              wrist: [72, 200],
              turn: 7,
            },
          ],
        },
        day,
        'selfie',
      );
      scribble(scene.pen, 'my mireth ♡', [150, 1740], 64, '#ff5f9a');
    },
    tilt: -4,
    fade: 0.2,
  },
  'vellora-selfie-venue': {
    take: all(arena('vellora', '#b48cff'), (scene) => {
      const stick = [gestures.hold(1, lightStick('#a86aff'))];
      drawGuest(
        scene,
        {
          name: 'sol',
          person: people.sol,
          at: [760, 800],
          size: 300,
          mood: 'laugh',
          head: [-8, 0, -9],
          outfit: wear('racing', '#3a2a6a', '#ffffff', '#b48cff'),
          arms: stick,
        },
        evening,
        'venue',
      );
      // The second guest is lower and a little larger, and is painted later, so she overlaps the
      // first as the nearer of the two.
      drawGuest(
        scene,
        {
          name: 'jiu',
          person: people.jiu,
          at: [350, 880],
          size: 320,
          mood: 'happy',
          head: [8, 0, 8],
          outfit: wear('leather', '#4a2f5a', '#fff0fa', silver),
          arms: [gestures.peace(-1)],
        },
        evening,
        'venue',
      );
      // Placed by eye on the two faces in scene units; moving a guest leaves the sticker behind.
      sticker(scene.pen, 'heart', [282, 976], '#8756ff', 0.3);
      sticker(scene.pen, 'star', [852, 892], '#ffc93a', -0.3);
    }),
    tilt: 3,
    grain: 0.2,
  },
  'vellora-photo-strip': {
    take: (scene) => {
      const { pen, width, height } = scene;
      backdrop(scene, [
        [0, '#ff9cc0'],
        [1, '#ffd0b8'],
      ]);
      // The booth's curtain and its lamps.
      for (let fold = 0; fold < 15; fold += 1) {
        pen.fillStyle = linear(
          pen,
          [fold * 76, 0],
          [fold * 76 + 76, 0],
          [
            [0, '#f0709c'],
            [0.5, '#ffa8c4'],
            [1, '#e0608e'],
          ],
        );
        // One unit wider than the 76-unit step, so rounding cannot open a thin line between folds.
        // The gradient is rebuilt for each fold because its points belong to the scene, not to the
        // rectangle.
        pen.fillRect(fold * 76, 0, 77, height);
      }
      glow(pen, [width * 0.2, height * 0.1], 800, '#fff0e0', 0.6, 'screen');
      holdUp(
        { at: [530, 1160], width: 410, turn: 5, sleeve: '#fff4e0', nails: '#b48cff', isLeft: true },
        strip,
      )(scene);
    },
    tilt: -2,
  },
};
