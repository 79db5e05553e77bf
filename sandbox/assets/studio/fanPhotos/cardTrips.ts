/*
 * Describes photos in which a card is held up or propped before a sight. A take is a stack of
 * steps joined by `all` and painted from back to front: the setting first, then the card, then
 * whatever falls or lies before it, such as petals or snow. The steps share one scene and one pen,
 * so a step that moves or scales the pen does it within `scoped`, and the next one starts from the
 * plain picture again.
 */
import { linear, scoped, soft, type Point } from '../brush';
import { handwrite } from '../handwriting';
import { quay, rooftop, snow, snowfall } from '../settings';
import { latte, macaron, room, tableTop, tulips } from '../viewfinder';
import { cardInHand, sleeved, sticker, type Deco } from './holding';
import * as places from './places';
import { all, type FanShot, type Take } from './scene';

/** Without a hand: leant on something, stuck into it, hung up. */
const standing =
  (at: Point, width: number, turn: number, id: string, deco: Deco, colour: string): Take =>
  (scene) =>
    scoped(scene.pen, () => {
      // Moves to `at`, then turns in degrees and scales last, so neither the turn nor the size
      // shifts the card's place. The card's own drawing counts as 300 wide: a width of 580
      // enlarges it by about 1.93.
      scene.pen.translate(...at);
      scene.pen.rotate((turn * Math.PI) / 180);
      scene.pen.scale(width / 300, width / 300);
      sleeved(scene, id, deco, colour);
    });

/** Cards that came along: held up before whatever there was to see. */
export const cardTrips: Readonly<Record<string, FanShot>> = {
  'vellora-card-sea': {
    take: all(
      places.seaside,
      cardInHand(
        { at: [560, 640], width: 560, turn: 5, sleeve: '#ffffff', nails: '#8fd8ff' },
        'vellora-aurora01-tovelle-102d',
        'hearts',
        '#6fc0ff',
      ),
    ),
    tilt: -3,
  },
  'vellora-card-blossoms': {
    take: all(
      places.blossoms,
      cardInHand(
        {
          at: [530, 730],
          width: 570,
          turn: -6,
          isLeft: true,
          skin: 'pale',
          sleeve: '#ffd0dc',
          nails: '#ff9cbc',
        },
        'vellora-aurora02-mireth-103d',
        'bows',
        '#ff8fb4',
      ),
      places.petals,
    ),
  },
  'vellora-card-autumn': {
    take: all(
      places.autumn,
      cardInHand(
        { at: [550, 660], width: 540, turn: 7, skin: 'tan', sleeve: '#8a5a3a', nails: '#d8442e' },
        'vellora-aurora01-senoa-202d',
        'stars',
        '#ff8a3a',
      ),
    ),
    tint: '#ffc070',
    fade: 0.2,
  },
  'vellora-card-roof': {
    take: all(
      rooftop,
      cardInHand(
        { at: [520, 760], width: 540, turn: -5, isLeft: true, sleeve: '#3a3a6e', nails: '#ffd27a' },
        'vellora-mirage01-ilvane-102d',
      ),
    ),
    tilt: 4,
    grain: 0.3,
  },
  'vellora-card-arena': {
    take: all(
      places.arena('vellora', '#b48cff'),
      cardInHand(
        { at: [550, 1080], width: 440, turn: 4, sleeve: '#2a2440', nails: '#c9a0ff' },
        'vellora-mirage01-ilvane-201d',
        'stars',
        '#a684ff',
      ),
    ),
    tilt: 2,
    grain: 0.25,
  },
  'vellora-card-sky': {
    take: all(
      places.summerSky,
      cardInHand(
        { at: [520, 620], width: 540, turn: -8, isLeft: true, sleeve: '#ffe9a8', nails: '#8ff0c8' },
        'vellora-mirage01-yorune-102d',
      ),
    ),
    fade: 0.3,
    tint: '#ffe8c0',
  },
  'vellora-card-fireworks': {
    take: all(
      places.fireworks,
      cardInHand(
        { at: [540, 860], width: 500, turn: 3, sleeve: '#2a3a6a', nails: '#8fb4ff' },
        'vellora-mirage01-tovelle-103d',
        'stars',
        '#7fd6ff',
      ),
    ),
    grain: 0.35,
    tilt: 3,
  },
  'ondrel-card-quay': {
    take: all(
      quay,
      cardInHand(
        { at: [540, 650], width: 560, turn: 4, skin: 'dark', sleeve: '#2f4a7a', nails: '#dfe8ff' },
        'ondrel-harbor01-rhovan-102d',
      ),
    ),
    tilt: -2,
    grain: 0.2,
  },
  'vellora-card-train': {
    take: all(
      places.train,
      ({ pen, width, height }) => {
        // Milk for the journey.
        pen.fillStyle = '#d8ccc4';
        // The ledge comes before the carton that stands on it, and the card is a later step, in
        // front of both.
        pen.fillRect(0, height * 0.755, width, 60);
        scoped(pen, () => {
          // From here y 0 is the foot of the carton, and its parts go up in negative y: the body
          // to -250, the slope to -330, the cap to -372.
          pen.translate(800, height * 0.775);
          soft(pen, 9, () => {
            pen.fillStyle = 'rgba(40,20,40,0.4)';
            pen.fillRect(-90, -8, 260, 26);
          });
          for (const [path, colour] of [
            ['M-100 0L-100-250L100-250L100 0Z', '#ffe27a'],
            ['M-100-250L-70-330L70-330L100-250Z', '#fff0b0'],
            ['M-72-330L-72-372L72-372L72-330Z', '#ffd24a'],
          ] as const) {
            pen.lineWidth = 5;
            pen.strokeStyle = '#8a5a1a';
            // The outline is drawn before its fill, which covers the inner half and leaves 2.5 of
            // the 5 units showing.
            pen.stroke(new Path2D(path));
            pen.fillStyle = colour;
            pen.fill(new Path2D(path));
          }
          pen.strokeStyle = '#b06a1a';
          handwrite(pen, 'banana', [-74, -110], 23);
          pen.lineWidth = 15;
          pen.strokeStyle = '#ffffff';
          pen.stroke(new Path2D('M30-330L56-480L100-506'));
        });
      },
      standing([390, 880], 500, -2, 'vellora-aurora02-yorune-101d', 'stars', '#6ad8b0'),
    ),
    tilt: 2,
  },
  'vellora-card-snow': {
    take: all(
      snow,
      ({ pen, width, height }) => {
        pen.fillStyle = linear(
          pen,
          [0, height * 0.62],
          [0, height],
          [
            [0, '#ffffff'],
            [1, '#b4c8f0'],
          ],
        );
        soft(pen, 5, () => {
          pen.beginPath();
          // The bank starts and ends 40 units outside the picture, so that its blurred sides stay
          // out of view.
          pen.moveTo(-40, height * 0.68);
          pen.quadraticCurveTo(width * 0.4, height * 0.6, width + 40, height * 0.69);
          pen.lineTo(width + 40, height + 40);
          pen.lineTo(-40, height + 40);
          pen.fill();
        });
      },
      standing([530, 790], 580, 5, 'vellora-aurora01-ilvane-202d', 'hearts', '#a9a0ff'),
      ({ pen, next }) => {
        // It is stuck in the snow, and somebody has drawn a heart beside it.
        soft(pen, 3, () => {
          // These heaps are painted after the card and bury its lower edge. Their centres run from
          // x 200 to 870 and y 1250 to 1320 as `next` goes from 0 to 1, so they have to move along
          // when the card does.
          for (let flake = 0; flake < 46; flake += 1) {
            pen.beginPath();
            pen.arc(200 + next() * 670, 1250 + next() * 70, 26 + next() * 34, 0, Math.PI * 2);
            // Every third heap, counting from 0, takes the bluer white, which makes 16 of the 46.
            pen.fillStyle = flake % 3 ? '#f8faff' : '#ecf2fe';
            pen.fill();
          }
        });
        pen.lineWidth = 44;
        pen.strokeStyle = '#8fa8dc';
        const heart = new Path2D('M540 1790C330 1650 400 1480 540 1590C680 1480 750 1650 540 1790');
        pen.stroke(heart);
        pen.lineWidth = 26;
        pen.strokeStyle = '#c4d4f4';
        // The same heart again with a narrower line: 26 over 44 leaves 9 units of the darker blue
        // on either side, like the walls of a groove.
        pen.stroke(heart);
      },
      snowfall,
    ),
    tilt: -2,
  },
  'vellora-card-cafe': {
    take: all(
      (scene) => {
        const { pen, next } = scene;
        scoped(pen, () => {
          pen.scale(1.2, 1.2);
          // The café pieces get a view of 900 by 1200, which the scale turns into 1080 by 1440.
          // Their places are in the smaller units, so the tulips at [150, 620] end up at [180,
          // 744], while the card in the next step is placed in full units.
          const view = { pen, next, width: 900, height: 1200 };
          room(view);
          tableTop(view);
          tulips(pen, [150, 620]);
          latte(pen, [740, 830], next);
        });
      },
      standing([470, 790], 500, -4, 'vellora-mirage01-senoa-202d', 'bows', '#ffb04a'),
      ({ pen }) =>
        scoped(pen, () => {
          pen.scale(1.2, 1.2);
          // Same scale as the table, so [250, 1180] lands at [300, 1416]; painted after the card,
          // it lies in front of it.
          macaron(pen, [250, 1180], '#ffb04a');
          macaron(pen, [390, 1230], '#ff9cbc');
        }),
    ),
    tint: '#ffd0a0',
    tilt: 2,
  },
  'vellora-card-tree': {
    take: all(
      places.christmasTree,
      ({ pen }) => {
        // The ribbon's loop goes behind the card, which is painted over its lower end; the bow
        // comes after the card and sits where the two meet.
        pen.lineWidth = 13;
        pen.strokeStyle = '#e0344e';
        pen.stroke(new Path2D('M540 380C480 260 500 120 560 40C620 120 610 260 560 380'));
      },
      standing([540, 830], 540, -5, 'vellora-aurora02-mireth-201d', 'hearts', '#ff5f86'),
      ({ pen }) =>
        scoped(pen, () => {
          pen.translate(520, 388);
          pen.scale(2.6, 2.6);
          sticker(pen, 'bow', [0, 0], '#e0344e');
        }),
    ),
  },
};
