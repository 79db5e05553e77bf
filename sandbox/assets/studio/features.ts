/*
 * Draws the pictures that explain the app's features, looked up by name in two tables: guides at
 * five to four and lessons as squares. Most entries come from a function that takes a troupe, or
 * ids of cards, and returns a Feature, which paints later on an easel. The easel carries the pen,
 * with its origin in the middle, a unit of one hundredth of the height, and a way to draw a card
 * by id. Features usually lay down a halo, then the things behind, then those in front, and sparks
 * at the end, because later paint covers earlier.
 */
import { plainHand } from '../marks';
import { alpha, layer, linear, mix, scoped, type Pen, type Point } from './brush';
import { drawCardFront } from './cardFront';
import { line, panel, phone, putCard, putPhoto, scaled, type Easel } from './easel';
import { drawBubble } from './portraits';
import { LILAC, VIOLET, badge, coin, halo, holdCard } from './props';
import { drawWord, star } from './scenes';
import { gridOf, voteOn, type CardOf, type Slide } from './slides';

// What a fan can do in the app, each feature in one picture.

type Feature = (easel: Easel) => void;

/** Who shows the features to the fans of a category. */
interface Troupe {
  /** Members with a season of theirs, as the ids of their cards begin. The first one leads. */
  people: readonly string[];
  /** Posted photos: of a meal, of the leader, and what the feed shows, in its order. */
  dish: string;
  portrait: string;
  photos: readonly string[];
  /**
   * Tints the halo of room, posts and feed; the other features that take a troupe choose a halo
   * colour themselves.
   */
  colour: string;
}

/**
 * Call it before anything else in a feature: it is centred on the origin and would otherwise lie
 * over the cards.
 */
const light = ({ pen, unit }: Easel, colour: string, opacity = 0.55) =>
  halo(pen, [0, 0], 50 * unit, colour, opacity);

/**
 * Places and reach are in units. The first star and every third after it are lilac, the rest
 * white, so of four stars the first and the last are lilac.
 */
const sparks = (easel: Easel, ...places: (readonly [x: number, y: number, reach: number])[]) => {
  for (const [index, [x, y, reach]] of places.entries())
    star(
      easel.pen,
      x * easel.unit,
      y * easel.unit,
      reach * easel.unit,
      index % 3 ? '#ffffff' : LILAC,
      0.95,
    );
};

/**
 * The type of kind is read off badge itself, so a kind added there is accepted here without a
 * second list. Place and radius are given in units and turned into pixels on the way.
 */
const sign = (
  easel: Easel,
  kind: Parameters<typeof badge>[3],
  at: Point,
  radius: number,
  colour?: string,
) => badge(easel.pen, scaled(easel, at), radius * easel.unit, kind, colour);

/**
 * Turns 'vellora-mirage01-ilvane' into 'Ilvane' and 'vellora-mirage01'. The cast does not check
 * anything: an id with fewer than three parts leaves name undefined and the next line throws.
 */
const personOf = (id: string): [name: string, series: string] => {
  const [artist, season, name] = id.split('-') as [string, string, string];
  return [name[0]!.toUpperCase() + name.slice(1), `${artist}-${season}`];
};

/** The number on a card's edge, large enough to read. */
function serial(easel: Easel, text: string, at: Point, height: number, turn: number) {
  const { pen, unit } = easel;
  scoped(pen, () => {
    pen.translate(...scaled(easel, at));
    pen.rotate((turn * Math.PI) / 180);
    pen.shadowColor = alpha(VIOLET, 0.8);
    pen.shadowBlur = 4 * unit;
    // Here height is half the height of the pill, and also its corner radius, which makes the ends
    // round. The width grows with the text: '0127' at height 5 gives 5 * (4 * 0.62 + 1.5) = 19.9
    // units.
    const width = height * (text.length * 0.62 + 1.5);
    pen.beginPath();
    pen.roundRect(
      (-width / 2) * unit,
      -height * unit,
      width * unit,
      height * 2 * unit,
      height * unit,
    );
    pen.fillStyle = linear(
      pen,
      [0, -height * unit],
      [0, height * unit],
      [
        [0, VIOLET],
        [1, '#4b20bf'],
      ],
    );
    pen.fill();
    // Without this the white edge and the digits would glow as the pill does.
    pen.shadowBlur = 0;
    pen.lineWidth = 0.4 * unit;
    pen.strokeStyle = alpha('#ffffff', 0.85);
    pen.stroke();
    pen.fillStyle = '#ffffff';
    drawWord(pen, text, plainHand, [0, (-height / 2) * unit], height * unit, 'middle');
  });
}

const ownCard =
  ({ people }: Troupe): Feature =>
  (easel) => {
    light(easel, VIOLET, 0.65);
    putCard(easel, `${people[1]}-101d`, { at: [-35, 2], width: 34, turn: -13 });
    putCard(easel, `${people[2]}-102d`, { at: [35, 2], width: 34, turn: 13 });
    // The leader's card is drawn after its neighbours to overlap them. The number below has the
    // same turn of -3, so it lies parallel to the card's edge.
    putCard(easel, `${people[0]}-201d`, { at: [0, -1], width: 48, turn: -3, light: LILAC });
    serial(easel, '0127', [16, 38], 5, -3);
    sparks(easel, [-44, -38, 3], [42, -40, 4], [-52, 36, 2.4], [50, 34, 3]);
  };

const proofShot =
  ({ people, dish }: Troupe): Feature =>
  (easel) => {
    const { pen, unit } = easel;
    light(easel, '#ff8fe0', 0.5);
    phone(easel, { at: [0, 0], width: 49, height: 92, turn: 5 }, (width, height) => {
      scoped(pen, () => {
        // The callback's frame starts at a corner of the screen; moving to its middle lets the
        // places below count from there, as they do elsewhere in these features. Width and height
        // arrive in pixels, so they are not multiplied by unit again.
        pen.translate(width / 2, height / 2);
        putPhoto(easel, dish, { at: [0, 6], width: 50, height: 96, corner: 0 });
        putCard(easel, `${people[0]}-101d`, { at: [3, -13], width: 25, turn: -9 });
        pen.strokeStyle = '#ffffff';
        pen.lineWidth = 0.8 * unit;
        for (const [x, y] of [
          [-1, -1],
          [1, -1],
          [-1, 1],
          [1, 1],
        ] as const) {
          // The signs x and y pick a corner of the viewfinder, and subtracting them turns both
          // arms inwards. For [-1, -1] the corner is at (-20, -34), with arms reaching to (-14,
          // -34) and (-20, -28). The -7 lifts the whole frame towards the card.
          const [left, top] = scaled(easel, [x * 20, y * 27 - 7]);
          pen.beginPath();
          pen.moveTo(left - x * 6 * unit, top);
          pen.lineTo(left, top);
          pen.lineTo(left, top - y * 6 * unit);
          pen.stroke();
        }
        // The dark reaches full strength at 0.4 of the way from 24 to 46, which is 32.8, and so
        // lies behind most of the shutter button, whose middle is at 36.
        pen.fillStyle = linear(
          pen,
          [0, 24 * unit],
          [0, 46 * unit],
          [
            [0, 'rgba(8,9,10,0)'],
            [0.4, 'rgba(8,9,10,0.8)'],
          ],
        );
        pen.fillRect(-width / 2, 24 * unit, width, 24 * unit);
        // From large to small, since each disc covers the middle of the one before. What stays
        // visible is a white ring 1 unit wide, a dark gap of 0.8 and a white button.
        for (const [radius, colour] of [
          [6.4, '#ffffff'],
          [5.4, '#171c20'],
          [4.6, '#ffffff'],
        ] as const) {
          pen.beginPath();
          pen.arc(0, 36 * unit, radius * unit, 0, Math.PI * 2);
          pen.fillStyle = colour;
          pen.fill();
        }
      });
    });
    sign(easel, 'heart', [29, -29], 5.4, '#ec5a9b');
    sparks(easel, [-38, -30, 5], [-43, 20, 3], [40, 8, 4], [36, 36, 2.6], [-34, 40, 2]);
  };

const room =
  ({ people, portrait, colour }: Troupe): Feature =>
  (easel) => {
    const { pen, unit } = easel;
    light(easel, colour, 0.55);
    const [name, series] = personOf(people[0]!);
    panel(easel, { at: [-8, 0], width: 62, height: 92 });
    putPhoto(easel, portrait, { at: [-8, 4], width: 56, height: 60 });
    drawBubble(pen, name, series, scaled(easel, [-29, -35]), 6.6 * unit);
    line(easel, [-19, -39], 22, 2.6, '#d0d7dd');
    line(easel, [-19, -34], 14);
    line(easel, [-34, 38], 34, 2.4);
    // Here at is the upper left corner of the bubble, not its middle. The two lines of text are 16
    // and 22 units shorter than the bubble, so width has to be more than 22.
    const say = (at: Point, width: number, isOwn: boolean) => {
      const [x, y] = scaled(easel, at);
      scoped(pen, () => {
        pen.shadowColor = 'rgba(0,0,0,0.6)';
        pen.shadowBlur = 4 * unit;
        pen.beginPath();
        // The radii run clockwise from the upper left. The tight corner of 1 unit is the lower
        // right one for the fan's own message and the lower left one for the other.
        pen.roundRect(x, y, width * unit, 12 * unit, [
          6 * unit,
          6 * unit,
          isOwn ? unit : 6 * unit,
          isOwn ? 6 * unit : unit,
        ]);
        pen.fillStyle = isOwn
          ? linear(
              pen,
              [x, y],
              [x, y + 12 * unit],
              [
                [0, VIOLET],
                [1, '#5a2ad8'],
              ],
            )
          : '#fbfbfb';
        pen.fill();
      });
      const ink = isOwn ? '#ffffff' : '#49565e';
      line(easel, [at[0] + 5, at[1] + 3.4], width - 16, 1.9, ink);
      line(easel, [at[0] + 5, at[1] + 7], width - 22, 1.9, alpha(ink, 0.6));
    };
    say([8, -16], 40, false);
    say([14, 4], 38, true);
    sign(easel, 'heart', [50, 5], 4.4, '#ec5a9b');
    sign(easel, 'heart', [45, -17], 3.4, '#ec5a9b');
    sparks(easel, [36, -36, 4], [-48, -24, 3], [44, 32, 3.4], [-50, 30, 2.2]);
  };

const pins =
  ({ people }: Troupe): Feature =>
  (easel) => {
    light(easel, VIOLET, 0.6);
    const behind = [-42, -14, 14, 42];
    // With three people the remainder gives 1, 2, 0, 1, so no two neighbours in the back row show
    // the same member. The alpha is set inside scoped so that the cards in front stay opaque.
    for (const [index, x] of behind.entries()) {
      scoped(easel.pen, () => {
        easel.pen.globalAlpha = 0.42;
        putCard(easel, `${people[(index + 1) % people.length]}-103d`, { at: [x, 27], width: 24 });
      });
    }
    for (const [x, id, turn] of [
      [-32, `${people[1]}-102d`, -5],
      [32, `${people[2]}-201d`, 5],
      [0, `${people[0]}-101d`, 0],
    ] as const) {
      // The card at x 0 is the leader's: it is wider, sits higher and comes last. Moving it off 0
      // would also take away its size and height.
      const isFirst = x === 0;
      putCard(easel, id, {
        at: [x, isFirst ? -10 : -7],
        width: isFirst ? 37 : 31,
        turn,
        light: LILAC,
      });
    }
    for (const [x, y, radius] of [
      [-44, -30, 5],
      [44, -30, 5],
      [15, -38, 6.6],
    ] as const)
      sign(easel, 'pin', [x, y], radius);
    sparks(easel, [-24, -42, 3], [50, 8, 3], [-53, 8, 2.4]);
  };

/** The coin of points, which are earned, unlike tokens. */
function point(easel: Easel, at: Point, radius: number) {
  const { pen, unit } = easel;
  scoped(pen, () => {
    pen.translate(...scaled(easel, at));
    // From here on lengths are in radii of the coin, so one drawing serves for each size. The
    // gradient from -1 to 1 in disc relies on this scale as well.
    pen.scale(radius * unit, radius * unit);
    const disc = (size: number, y: number, from: string, to: string) => {
      pen.beginPath();
      pen.arc(0, y, size, 0, Math.PI * 2);
      pen.fillStyle = linear(
        pen,
        [-1, -1],
        [1, 1],
        [
          [0, from],
          [1, to],
        ],
      );
      pen.fill();
    };
    // The same disc 0.12 lower, painted first, shows below the rim as the thickness of the coin.
    // The rim and the smaller face then go on top.
    disc(1, 0.12, '#6f2cff', '#2a1470');
    disc(1, 0, '#fcdaea', '#c05cff');
    disc(0.8, 0, '#b49dff', '#4b20bf');
    pen.beginPath();
    // Eight corners, 45 degrees apart and starting at the top, alternate between a reach of 0.6
    // and 0.17, which makes a star with four points. The first lineTo on an empty path acts as a
    // moveTo.
    for (let spike = 0; spike < 8; spike += 1) {
      const reach = spike % 2 ? 0.17 : 0.6;
      pen.lineTo(Math.sin((spike * Math.PI) / 4) * reach, -Math.cos((spike * Math.PI) / 4) * reach);
    }
    pen.closePath();
    pen.fillStyle = '#ffffff';
    pen.fill();
  });
}

const posts =
  ({ people, photos, colour }: Troupe): Feature =>
  (easel) => {
    const { pen, unit } = easel;
    light(easel, colour, 0.5);
    const [name, series] = personOf(people[1]!);
    panel(easel, { at: [-14, -4], width: 64, height: 78, turn: -4 });
    scoped(pen, () => {
      // Repeats the panel's place and turn, so that what follows lies flat on it. If the panel
      // moves, these two lines have to move with it.
      pen.translate(...scaled(easel, [-14, -4]));
      pen.rotate((-4 * Math.PI) / 180);
      drawBubble(pen, name, series, scaled(easel, [-23, -28]), 5.4 * unit);
      line(easel, [-14, -31], 20, 2.4, '#d0d7dd');
      line(easel, [-14, -26.5], 12);
      line(easel, [-28, -17], 52, 2.2, '#acb7bf');
      line(easel, [-28, -12.5], 38, 2.2, '#acb7bf');
      putPhoto(easel, photos[0]!, { at: [0, 13], width: 56, height: 40 });
      // The network's sign.
      pen.translate(...scaled(easel, [22, -28]));
      // The sign is drawn in a small grid of its own, from -11 to 11, which makes it 22 * 0.36 =
      // 7.92 units high. Line widths set after this are in that grid too.
      pen.scale(unit * 0.36, unit * 0.36);
      pen.fillStyle = '#ffffff';
      pen.fill(new Path2D('M-11 -11H-4L11 11H4Z'));
      pen.lineWidth = 2.2;
      pen.strokeStyle = '#ffffff';
      pen.beginPath();
      pen.moveTo(10, -11);
      pen.lineTo(1.4, -1.4);
      pen.moveTo(-1.4, 1.6);
      pen.lineTo(-10, 11);
      pen.stroke();
    });
    // They turn into points on their way down.
    for (const [x, y, radius] of [
      [23, -36, 3.2],
      [34, -31, 4.4],
      [42, -19, 6],
      [27, 35, 9],
      [46, 33, 7.4],
      [38, 10, 12.5],
    ] as const)
      point(easel, [x, y], radius);
    sparks(easel, [52, -36, 4], [55, 16, 3], [-52, 38, 3], [10, -44, 3]);
  };

const feed =
  ({ photos, colour }: Troupe): Feature =>
  (easel) => {
    light(easel, colour, 0.55);
    const shown = [
      { at: [-38, -14], width: 30, height: 40, turn: -7, likes: 3.6 },
      { at: [38, -12], width: 30, height: 40, turn: 7, likes: 3.6 },
      { at: [-25, 24], width: 40, height: 28, turn: 4, likes: 3.6 },
      { at: [27, 26], width: 38, height: 28, turn: -5, likes: 3.6 },
      { at: [0, -5], width: 42, height: 56, turn: -2, likes: 6 },
    ] as const;
    for (const [index, { likes, ...box }] of shown.entries()) {
      // Begins at the second photo, as posts shows the first. Six photos fill the five boxes with
      // indexes 1 to 5; a shorter list would start again from the front.
      const name = photos[(index + 1) % photos.length]!;
      // The panel is 3 units larger both ways, which leaves a border of 1.5 around the photo. The
      // 4 stands for the big box in the middle, so it has to follow if boxes are added or
      // reordered.
      panel(easel, { ...box, width: box.width + 3, height: box.height + 3 }, index === 4);
      putPhoto(easel, name, box);
      // The heart goes near the lower right corner, reckoned without the box's small turn. For the
      // middle box that is [0 + 42 * 0.42, -5 + 56 * 0.43], about [17.6, 19.1].
      sign(
        easel,
        'heart',
        [box.at[0] + box.width * 0.42, box.at[1] + box.height * 0.43],
        likes,
        '#ec5a9b',
      );
    }
    sparks(easel, [-20, -42, 4], [24, -42, 3], [54, 12, 3], [-55, 12, 2.6]);
  };

/** A bag of paper, seen from the front. */
function bag(easel: Easel, colour: string) {
  const { pen, unit } = easel;
  scoped(pen, () => {
    // The bag has its own coordinates: its lower edge at 47 ends up at 8 + 47 * 0.82 = 46.5 units,
    // just inside the picture's edge at 50.
    pen.translate(0, 8 * unit);
    pen.scale(0.82 * unit, 0.82 * unit);
    pen.lineWidth = 2.2;
    pen.strokeStyle = mix(colour, '#ffffff', 0.55);
    // The handle ends at 6, below the bag's upper edge at 4. The front is filled afterwards and
    // hides both ends, so the handle seems to come from inside.
    pen.beginPath();
    pen.moveTo(-13, 6);
    pen.bezierCurveTo(-13, -13, 13, -13, 13, 6);
    pen.stroke();
    const front = new Path2D('M-32 4H32L35 44Q35.500 47 32 47H-32Q-35.500 47 -35 44Z');
    pen.fillStyle = linear(
      pen,
      [-30, 0],
      [30, 50],
      [
        [0, mix(colour, '#ffffff', 0.3)],
        [0.5, colour],
        [1, mix(colour, '#12042e', 0.5)],
      ],
    );
    pen.fill(front);
    pen.fillStyle = 'rgba(255,255,255,0.14)';
    pen.fill(new Path2D('M-32 4H-8L-26 47H-32Q-35.500 47 -35 44Z'));
    pen.lineWidth = 0.5;
    pen.strokeStyle = 'rgba(255,255,255,0.7)';
    pen.stroke(front);
    star(pen, 0, 26, 11, '#ffffff');
  });
}

const shop =
  ({ people }: Troupe): Feature =>
  (easel) => {
    light(easel, '#ffb84d', 0.42);
    // The leader has index 0 and comes last, to be in front. The index also serves as a test
    // below: 0 picks the other card number, the larger width and the golden light.
    for (const [index, x, y, turn] of [
      [1, -26, -9, -17],
      [2, 26, -9, 17],
      [0, 0, -13, 0],
    ] as const)
      putCard(easel, `${people[index]}-${index ? '101d' : '102d'}`, {
        at: [x, y],
        width: index ? 31 : 37,
        turn,
        light: index ? undefined : '#ffe0a0',
      });
    // Painted over the cards, so that they seem to stick out of it.
    bag(easel, VIOLET);
    for (const [x, y, radius, turn] of [
      [-39, 38, 6.4, -12],
      [38, 37, 7.4, 14],
      [43, 23, 4.2, 30],
    ] as const)
      coin(easel.pen, scaled(easel, [x, y]), radius * easel.unit, 0.85, turn);
    sparks(easel, [-43, -38, 4], [43, -39, 3.4], [-45, 24, 3]);
  };

/** The kinds of cards, the special one in front. */
const classes =
  (person: string, unit: string, numbers: readonly string[]): Feature =>
  (easel) => {
    light(easel, VIOLET, 0.65);
    // Note that unit is the id of a card here, not the easel's measure. It takes the right end of
    // the row.
    const rest = [...numbers.map((no) => `${person}-${no}`), unit];
    for (const [index, id] of rest.entries()) {
      // Spreads the row from -1 to 1, and the square lowers its ends into an arc. Four cards get
      // -1, -1/3, 1/3 and 1: the outer ones sit at y -17, the inner ones at about -22.3. At least
      // one number is needed, since a single card would divide 0 by 0.
      const side = (index / (rest.length - 1)) * 2 - 1;
      putCard(easel, id, {
        at: [side * 33, -23 + side ** 2 * 6],
        width: 24,
        turn: side * 10,
      });
    }
    putCard(easel, `${person}-201d`, { at: [0, 18], width: 37, light: '#ffd0ff' });
    sparks(easel, [-32, 24, 4], [32, 28, 5], [-27, 40, 2.6], [42, 14, 2.6]);
  };

/** The same face in the clothes of one season after the other; those that have passed fade. */
const seasons =
  (past: readonly string[], present: string): Feature =>
  (easel) => {
    light(easel, '#ff8fe0', 0.5);
    for (const [index, person] of past.entries()) {
      // Counts seasons back from the present, so past has to run from oldest to latest. With two,
      // the oldest has back 2: alpha 0.43, width 32, place [-31, -10]. The alpha holds for up to
      // four; at five it would be below 0, which a canvas ignores, leaving the card opaque.
      const back = past.length - index;
      scoped(easel.pen, () => {
        easel.pen.globalAlpha = 0.75 - back * 0.16;
        putCard(easel, `${person}-101d`, {
          at: [11 - back * 21, -2 - back * 4],
          width: 42 - back * 5,
          turn: -4 * back,
        });
      });
    }
    putCard(easel, `${present}-102d`, { at: [13, 2], width: 48, turn: 4, light: '#ffd0ff' });
    sign(easel, 'clock', [-20, 32], 9);
    sparks(easel, [44, -32, 4], [-40, 20, 3], [43, 34, 3], [-14, -42, 2.6]);
  };

/** Copies of one design, each with a number of its own. */
const serials =
  (person: string): Feature =>
  (easel) => {
    light(easel, '#5a8aff', 0.5);
    const id = `${person}-103d`;
    putCard(easel, id, { at: [-25, -9], width: 36, turn: -11 });
    putCard(easel, id, { at: [25, -9], width: 36, turn: 11 });
    putCard(easel, id, { at: [0, 2], width: 45, light: LILAC });
    // Each number takes the turn of its card. They follow after all three cards, because the front
    // one would otherwise cover parts of them.
    serial(easel, '0041', [-31, 21], 3.6, -11);
    serial(easel, '0873', [32, 21], 3.6, 11);
    serial(easel, '0127', [0, 38], 5.4, 0);
    sparks(easel, [-42, -38, 3], [42, -38, 4], [0, -43, 2.4]);
  };

/** Two cards behind ridged foil: from the left one is seen, from the right the other. */
const lenticular =
  ({ people }: Troupe): Feature =>
  (easel) => {
    const { pen, unit, card } = easel;
    light(easel, VIOLET, 0.6);
    const [one, other] = [`${people[0]}-101d`, `${people[2]}-101d`];
    putCard(easel, one, { at: [-31, -8], width: 29, turn: -14 });
    putCard(easel, other, { at: [31, -8], width: 29, turn: 14 });
    // This drawing is changed in place below, so it is a separate one from the card already put on
    // the left.
    const both = card(one);
    const { width, height } = both.canvas;
    const strips = 14;
    scoped(both, () => {
      // Width and height are pixels of the canvas, so any scale left on the card's pen has to go
      // first.
      both.resetTransform();
      both.beginPath();
      // In the middle the one turns into the other.
      for (let strip = 0; strip < strips; strip += 1) {
        // The share of a strip that shows the other card: none up to strip 5, a third at 6, two
        // thirds at 7, and the full strip from 8 on. A rect without width adds nothing to the
        // clip.
        const part = Math.min(1, Math.max(0, (strip - 5) / 3));
        both.rect((strip / strips) * width, 0, (part * width) / strips, height);
      }
      both.clip();
      both.drawImage(card(other).canvas, 0, 0, width, height);
    });
    scoped(both, () => {
      both.resetTransform();
      // Paints just where the card already has pixels, so the shading of the ridges does not fill
      // transparent corners. It needs a scope of its own, as the clip above would limit it to the
      // other card's strips.
      both.globalCompositeOperation = 'source-atop';
      for (let strip = 0; strip < strips; strip += 1) {
        const left = (strip / strips) * width;
        both.fillStyle = linear(
          both,
          [left, 0],
          [left + width / strips, 0],
          [
            [0, 'rgba(255,255,255,0.34)'],
            [0.3, 'rgba(255,255,255,0)'],
            [1, 'rgba(20,4,60,0.28)'],
          ],
        );
        both.fillRect(left, 0, width / strips, height);
      }
    });
    // Uses holdCard directly, since the mixed picture has no id that putCard could look up; place
    // and width therefore have to be turned into pixels here.
    holdCard(pen, both, { at: scaled(easel, [0, -1]), width: 45 * unit, light: LILAC });
    // Tilt it.
    pen.strokeStyle = '#defd6a';
    pen.lineWidth = 1.4 * unit;
    // Two curved arrows below the card, mirrored by side, each with its tip pointing outwards.
    for (const side of [-1, 1]) {
      const tip = scaled(easel, [side * 30, 34]);
      pen.beginPath();
      pen.moveTo(...scaled(easel, [side * 8, 42]));
      pen.quadraticCurveTo(...scaled(easel, [side * 21, 42]), ...tip);
      pen.stroke();
      pen.beginPath();
      pen.moveTo(...scaled(easel, [side * 23.5, 33.5]));
      pen.lineTo(...tip);
      pen.lineTo(...scaled(easel, [side * 29.5, 40.5]));
      pen.stroke();
    }
    sparks(easel, [-20, -42, 3], [22, -42, 4], [46, 20, 3], [-46, 20, 2.6]);
  };

/**
 * Features read people by index up to 2, so each troupe needs three. They append card numbers such
 * as 101d, 102d, 103d and 201d to these ids, and cardOf has to know the results.
 */
const troupes: Readonly<Record<'A' | 'B', Troupe>> = {
  A: {
    people: ['vellora-mirage01-ilvane', 'pyxane-static02-zelmy', 'vellora-mirage01-mireth'],
    dish: 'vellora-10',
    portrait: 'vellora-09',
    photos: ['vellora-07', 'vellora-05', 'pyxane-04', 'vellora-03', 'vellora-08', 'vellora-01'],
    colour: '#c05cff',
  },
  B: {
    people: ['ondrel-harbor02-rhovan', 'ondrel-harbor02-tevrin', 'ondrel-harbor02-kestan'],
    dish: 'ondrel-03',
    portrait: 'ondrel-04',
    photos: ['ondrel-01', 'ondrel-05', 'ondrel-04', 'ondrel-01', 'ondrel-03', 'ondrel-02'],
    colour: '#3a8aff',
  },
};

/** A picture of the slides, moved to the middle. */
const asFeature =
  (slide: Slide): Feature =>
  ({ pen, unit, card }) =>
    scoped(pen, () => {
      // A slide counts from its upper left corner, hence the shift by half its side of 100 units.
      // In a guide, which is 125 units wide, 12.5 stay free on either side.
      pen.translate(-50 * unit, -50 * unit);
      slide(pen, 100 * unit, card);
    });

const { A, B } = troupes;
/**
 * Made once when the module loads and shared by both tables; nothing is painted until drawFeature
 * calls the entry.
 */
const votes = {
  A: asFeature(
    voteOn(
      ['Orsabel', 'pyxane-static02'],
      ['Senoa', 'vellora-mirage01'],
      ['Mireth', 'vellora-mirage01'],
    ),
  ),
  B: asFeature(
    voteOn(
      ['Caswen', 'ondrel-harbor02'],
      ['Oskell', 'ondrel-harbor02'],
      ['Tevrin', 'ondrel-harbor02'],
    ),
  ),
};
/**
 * The numbers run from left to right behind the front card. Leave out 201d, which classes puts in
 * front by itself.
 */
const classesOf = {
  vellora: classes('vellora-mirage01-ilvane', 'vellora-mirage01-unit-501d', [
    '101d',
    '301d',
    '401d',
  ]),
  pyxane: classes('pyxane-static02-korva', 'pyxane-static02-unit-501d', ['101d', '301d', '401d']),
  ondrel: classes('ondrel-harbor02-rhovan', 'ondrel-harbor02-unit-501d', ['101d', '104p', '401d']),
};

/** Five to four, for the guides of the missions. */
const guides: Readonly<Record<string, Feature>> = {
  attendance_grid_onboarding_guide_1_A: ownCard(A),
  attendance_grid_onboarding_guide_1_B: ownCard(B),
  attendance_grid_onboarding_guide_2_A: proofShot(A),
  attendance_grid_onboarding_guide_2_B: proofShot(B),
  attendance_grid_onboarding_guide_3_A: room(A),
  attendance_grid_onboarding_guide_3_B: room(B),
  attendance_grid_onboarding_guide_4_A: pins(A),
  attendance_grid_onboarding_guide_4_B: pins(B),
  attendance_grid_onboarding_guide_5_A: votes.A,
  attendance_grid_onboarding_guide_5_B: votes.B,
  attendance_grid_onboarding_guide_6_A: posts(A),
  attendance_grid_onboarding_guide_6_B: posts(B),
  attendance_grid_onboarding_guide_7_A: feed(A),
  attendance_grid_onboarding_guide_7_B: feed(B),
  attendance_grid_onboarding_guide_8_A: shop(A),
  attendance_grid_onboarding_guide_8_B: shop(B),
};

/** Squares: the pages on cards, and what a fan is told about after a check-in. */
const lessons: Readonly<Record<string, Feature>> = {
  attendance_grid_onboarding_guide_1_A_1_vellora: classesOf.vellora,
  attendance_grid_onboarding_guide_1_A_1_pyxane: classesOf.pyxane,
  attendance_grid_onboarding_guide_1_B_1: classesOf.ondrel,
  attendance_grid_onboarding_guide_1_A_2: seasons(
    ['vellora-aurora01-senoa', 'vellora-aurora02-senoa'],
    'vellora-mirage01-senoa',
  ),
  attendance_grid_onboarding_guide_1_B_2: seasons(
    ['ondrel-harbor01-caswen'],
    'ondrel-harbor02-caswen',
  ),
  attendance_grid_onboarding_guide_1_A_3: serials('vellora-mirage01-yorune'),
  attendance_grid_onboarding_guide_1_B_3: serials('ondrel-harbor02-oskell'),
  attendance_onboarding_1_A: proofShot(A),
  attendance_onboarding_1_B: proofShot(B),
  attendance_onboarding_2_A: asFeature(gridOf('vellora-mirage01-mireth')),
  attendance_onboarding_2_B: asFeature(gridOf('ondrel-harbor02-tevrin')),
  attendance_onboarding_3_A: votes.A,
  attendance_onboarding_3_B: votes.B,
  attendance_onboarding_4_A: classesOf.vellora,
  attendance_onboarding_4_B: classesOf.ondrel,
  attendance_onboarding_5_A: lenticular(A),
  attendance_onboarding_5_B: lenticular(B),
  attendance_onboarding_6_A: shop(A),
  attendance_onboarding_6_B: shop(B),
};

/**
 * Guides are looked up first, then lessons; a name found in neither throws when draw is called. At
 * a width of 1000 a guide is 800 high and its unit is 8, so x runs from -62.5 to 62.5. In a lesson
 * x ends at 50, which binds features used in both tables, such as proofShot and shop.
 */
export function drawFeature(width: number, name: string, cardOf: CardOf): Pen {
  const guide = guides[name];
  const height = guide ? Math.round(width * 0.8) : width;
  const draw = guide ?? lessons[name]!;
  const pen = layer(width, height);
  pen.translate(width / 2, height / 2);
  // Cards are drawn half the picture's height wide, which is 50 units. The widest card placed here
  // takes 48, so none has to be enlarged.
  const widest = Math.round(height * 0.5);
  draw({ pen, unit: height / 100, card: (id) => drawCardFront(widest, cardOf(id)) });
  return pen;
}
