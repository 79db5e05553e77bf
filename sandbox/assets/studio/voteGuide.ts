/*
 * Draws the six pages that explain votes, and in a second pass writes their words in one language.
 * Page 1 shows the group on stage; pages 2 to 6 take the lessons in order. drawVoteGuide has to
 * come first, since writeVoteGuide works on the pen it returns and reads the scale from that
 * canvas. Both place a lesson through atMiddle, so the words land on the panels and buttons drawn
 * before. Writing changes the page itself, so another language needs a page without words again.
 */
import { alpha, between, chance, layer, linear, mix, scoped, type Pen, type Point } from './brush';
import { fade } from './banners';
import { drawCardFront } from './cardFront';
import { confetti, stageIn } from './concert';
import { line, panel, putCard, scaled, within, type Easel } from './easel';
import { setLines, type Language, type Type } from './lines';
import { drawAvatar, drawBubble, drawLineup } from './portraits';
import { LILAC, VIOLET, badge, coin, halo } from './props';
import { star } from './scenes';
import type { CardOf } from './slides';
import { voteGuideWords } from './voteGuideWords';

// The pages that explain votes. They follow each other without a gap on the app's dark ground, so all
// of them are clear at their edges.

const WIDTH = 375;
/**
 * In points, by page number less one. A new page needs an entry here, in `lessons` and in the
 * words of all languages.
 */
const HEIGHTS = [609, 699, 536, 636, 592, 586];
/** Where the drawing begins, under the words. */
const TOP = 176;
/** The drawings are laid out in steps of three points around their middle. */
const STEP = 3;
const GROUND = '#08090a';

export interface VoteGuideOrder {
  /** From 1. */
  page: number;
  /**
   * Picks the members, cards and lights; the lessons themselves are the same for both.
   */
  category: 'A' | 'B';
}

/** What one drawing says in one language. */
export interface VoteGuideWords {
  language: Language;
  /** Words on the drawn buttons and lists, as the app itself has them. */
  labels: Record<'vote' | 'send' | 'record', string>;
}

/**
 * The order carries meaning: lessons take names by index, and the result and the leaderboard put
 * the second name in the middle.
 */
interface Cast {
  /** From left to right; the second one is whom the pages vote for. */
  names: readonly [string, string, string, string, string];
  /**
   * Goes with the names to the functions that draw members, and also seeds the random numbers of
   * the opening page.
   */
  series: string;
  /** Three cards, as their ids begin; the last one lies in front. */
  cards: readonly [string, string, string];
  /**
   * The opening stage takes all three. The lessons use the second or the third for the halo behind
   * the drawing.
   */
  lights: readonly [string, string, string];
}

/**
 * The last card shows the second name, Ilvane or Caswen, so the two have to be changed together.
 */
const casts: Readonly<Record<'A' | 'B', Cast>> = {
  A: {
    names: ['Zelmy', 'Ilvane', 'Mireth', 'Senoa', 'Korva'],
    series: 'vellora-mirage01',
    cards: [
      'pyxane-static02-fenniko-201d',
      'vellora-aurora02-yorune-201d',
      'vellora-mirage01-ilvane-301d',
    ],
    lights: ['#2a1258', '#b06aff', '#ff8fd0'],
  },
  B: {
    names: ['Tevrin', 'Caswen', 'Kestan', 'Rhovan', 'Oskell'],
    series: 'ondrel-harbor01',
    cards: [
      'ondrel-harbor02-tevrin-201d',
      'ondrel-harbor02-kestan-201d',
      'ondrel-harbor01-caswen-401d',
    ],
    lights: ['#081634', '#3a8ae0', '#8fd0ff'],
  },
};

/** Sets a word at a place of the drawing. */
type Put = (text: string, at: Point, size: number, room: number, more?: Partial<Type>) => void;

/** A drawing, and what is written on it. */
interface Lesson {
  /**
   * Works around the origin. Helpers that get the easel take steps, while calls that get the bare
   * pen need pixels, hence the many `* unit`.
   */
  draw: (easel: Easel, cast: Cast) => void;
  /**
   * Left out where a drawing has no words of its own, as in `collect`.
   */
  write?: (put: Put, cast: Cast, labels: VoteGuideWords['labels']) => void;
}

/**
 * `across` and `down` are the farthest distances from the middle, in steps. Every third star,
 * beginning with the first, is lilac: 4 of 12.
 */
const sparks = (
  { pen, unit }: Easel,
  seed: string,
  count: number,
  across: number,
  down: number,
) => {
  const next = chance(seed);
  for (let at = 0; at < count; at += 1)
    star(
      pen,
      between(next, -across, across) * unit,
      between(next, -down, down) * unit,
      between(next, 1.2, 3.6) * unit,
      at % 3 ? '#ffffff' : LILAC,
      0.9,
    );
};

/** The member's picture in a square with round corners. */
const square = (
  easel: Easel,
  { series }: Cast,
  name: string,
  at: Point,
  size: number,
  corner: number,
) =>
  within(easel, { at, width: size, height: size, corner }, (width) => {
    // The avatar is drawn at a whole number of pixels and then fitted to the exact width, which
    // may be a fraction.
    easel.pen.drawImage(drawAvatar(Math.round(width), name, series).canvas, 0, 0, width, width);
  });

/**
 * `at` is the middle. Without `round` the ends are half circles, and with equal sides the button
 * is a circle. Only pen and unit are needed, so it also works outside a lesson, with lengths in
 * whatever `unit` stands for.
 */
function button(
  easel: Pick<Easel, 'pen' | 'unit'>,
  at: Point,
  width: number,
  height: number,
  round = height / 2,
) {
  const { pen, unit } = easel;
  const [x, y] = scaled(easel, [at[0] - width / 2, at[1] - height / 2]);
  // The scope ends the violet glow here; otherwise whatever is drawn next would glow too.
  scoped(pen, () => {
    pen.shadowColor = alpha(VIOLET, 0.8);
    pen.shadowBlur = 6 * unit;
    pen.beginPath();
    pen.roundRect(x, y, width * unit, height * unit, round * unit);
    pen.fillStyle = linear(
      pen,
      [x, y],
      [x, y + height * unit],
      [
        [0, mix(VIOLET, '#ffffff', 0.16)],
        [1, '#6529ef'],
      ],
    );
    pen.fill();
  });
}

/**
 * Rows at 12, 32 and 52, the middle one chosen. Drawing and writing both ask here, which keeps the
 * names on their rows.
 */
const candidates = ({ names }: Cast) =>
  [names[0], names[1], names[2]].map((name, index) => ({
    name,
    y: 12 + index * 20,
    isChosen: index === 1,
  }));

const choose: Lesson = {
  draw(easel, cast) {
    const { pen, unit } = easel;
    halo(pen, [0, -20 * unit], 62 * unit, cast.lights[1], 0.6);
    sparks(easel, 'choose', 12, 56, 74);
    panel(easel, { at: [0, 0], width: 88, height: 150, corner: 7 });
    square(easel, cast, cast.names[1], [0, -34], 66, 4);
    for (const { name, y, isChosen } of candidates(cast)) {
      panel(easel, { at: [0, y], width: 78, height: 17, corner: 4 }, isChosen);
      square(easel, cast, name, [-30, y], 12, 2.5);
      line(easel, [-20, y + 2.8], isChosen ? 34 : 26, 1.8);
      if (isChosen) badge(pen, scaled(easel, [38, y - 7]), 4.6 * unit, 'tick');
    }
    // The panel ends at 75 and the button spans 65.5 to 80.5, so it sits across the lower edge.
    button(easel, [0, 73], 36, 15);
  },
  write(put, cast, labels) {
    for (const { name, y } of candidates(cast)) put(name, [-20, y - 0.4], 5, 40, { align: 'left' });
    put(labels.vote, [0, 75], 5.4, 32);
  },
};

const collect: Lesson = {
  // The cards are named in the order in which they are laid down: the middle one comes last and
  // covers the inner edges of the others.
  draw(easel, { cards: [left, right, middle] }) {
    const { pen, unit } = easel;
    halo(pen, [0, 0], 58 * unit, '#ffb84d', 0.42);
    sparks(easel, 'collect', 12, 56, 48);
    putCard(easel, left, { at: [-32, -8], width: 36, turn: -14 });
    putCard(easel, right, { at: [32, -8], width: 36, turn: 14 });
    putCard(easel, middle, { at: [0, -10], width: 46, turn: -2, light: '#ffd98a' });
    const next = chance('collect votes');
    // Stacks grow from the bottom, so that a higher coin overlaps the one below. With 3.7 steps
    // between them, a stack of four has its coins at 41, 37.3, 33.6 and 29.9; the small random
    // shift keeps it from looking too straight.
    for (const [x, height] of [
      [-36, 3],
      [36, 4],
      [-14, 2],
      [13, 3],
    ] as const)
      for (let level = 0; level < height; level += 1)
        coin(pen, scaled(easel, [x + between(next, -0.8, 0.8), 41 - level * 3.7]), 12 * unit, 0.36);
    for (const [x, y, radius, turn] of [
      [-51, -30, 4.6, -20],
      [50, -34, 5.4, 24],
      [53, 4, 3.6, 40],
      [-53, 8, 3.8, -36],
    ] as const)
      coin(pen, scaled(easel, [x, y]), radius * unit, 0.85, turn);
  },
};

const send: Lesson = {
  draw(easel, cast) {
    const { pen, unit } = easel;
    halo(pen, [0, -22 * unit], 60 * unit, cast.lights[1], 0.55);
    sparks(easel, 'send', 12, 56, 64);
    panel(easel, { at: [0, 26], width: 92, height: 78, corner: 7 });
    button(easel, [0, 54], 80, 14, 3.6);
    drawBubble(pen, cast.names[1], cast.series, scaled(easel, [0, -35]), 25 * unit);
    // The coins rise on both sides to the one whom they are for.
    const next = chance('send votes');
    for (const side of [-1, 1])
      for (let step = 0; step < 6; step += 1) {
        // Goes from 0 to 1 along the way. The coins start at 46 to the side and 2 down with a
        // radius of 6.6, and end at 29 to the side and 52 up with 3.2. The sine is 0 at both ends
        // and bows the path outward between them.
        const part = step / 5;
        const x = side * (46 - part * 17 + Math.sin(part * Math.PI) * 7);
        coin(
          pen,
          scaled(easel, [x, 2 - part * 54]),
          (6.6 - part * 3.4) * unit,
          between(next, 0.6, 0.95),
          between(next, -40, 40),
        );
      }
  },
  write(put, _, labels) {
    put('300', [0, 29], 27, 80, { colour: LILAC });
    put('VUNO', [0, 40], 6.4, 40);
    put(labels.send, [0, 56], 5.4, 74);
  },
};

/** The winner stands in front. */
const podium = [
  { who: 0, rank: 2, x: -36, radius: 15, top: 18, votes: '61,480' },
  { who: 2, rank: 3, x: 36, radius: 15, top: 26, votes: '47,025' },
  { who: 1, rank: 1, x: 0, radius: 21, top: 4, votes: '98,300' },
];

const result: Lesson = {
  draw(easel, { names, series, lights }) {
    const { pen, unit } = easel;
    halo(pen, [0, -14 * unit], 60 * unit, lights[2], 0.5);
    scoped(pen, () => {
      pen.translate(-55 * unit, -60 * unit);
      // Confetti gets a view of 880 by 560, and an eighth of that is 110 by 70 steps. It therefore
      // falls from -55 to 55 across and from -60 to 10 down.
      pen.scale(unit / 8, unit / 8);
      const view = { pen, width: 880, height: 560, next: chance('result') };
      confetti(['#ffd98a', lights[2], '#ffffff', LILAC])(view);
    });
    for (const { who, rank, x, radius, top } of podium) {
      // The boxes all end at 58 and differ in where they begin. The winner's goes from 4 to 58, so
      // its middle is 31 and its height 54.
      const box = { at: [x, (top + 58) / 2] as const, width: 34, height: 58 - top, corner: 4 };
      panel(easel, box, rank === 1);
      // A little more than the radius above the box, so the round picture stands on it without
      // touching: the winner's ends at about 3.6, over a top of 4.
      drawBubble(pen, names[who]!, series, scaled(easel, [x, top - radius * 1.02]), radius * unit);
    }
  },
  write(put) {
    for (const { rank, x, top, votes } of podium) {
      put(String(rank), [x, top + 14.5], 13, 20, { colour: rank === 1 ? '#ffe173' : '#d0d7dd' });
      put(votes, [x, top + 23], 5.4, 32);
      put('VUNO', [x, top + 28.5], 3.8, 30, { colour: '#acb7bf', weight: 500 });
    }
  },
};

/** The fan's own row has no name but the app's word for it. */
const ranking = [
  { name: 'paperwhale', votes: '12,400', colour: '#ffb84d', sign: 'heart' },
  { name: 'inkfern', votes: '9,850', colour: '#1cc88a', sign: 'tick' },
  { name: null, votes: '8,200', colour: VIOLET, sign: 'heart' },
  { name: 'tidepool', votes: '7,940', colour: '#2a79ff', sign: 'heart' },
].map((row, index) => ({ ...row, y: -9 + index * 20.5, half: row.name ? 47 : 54 }));

const record: Lesson = {
  draw(easel, { names, series, lights }) {
    const { pen, unit } = easel;
    halo(pen, [0, -10 * unit], 60 * unit, lights[1], 0.55);
    sparks(easel, 'record', 14, 56, 58);
    // The pictures overlap, as 14 and 18 are more than the 25 between their middles. The second
    // name is therefore drawn last, on top.
    for (const [who, x, radius] of [
      [0, -25, 14],
      [2, 25, 14],
      [1, 0, 18],
    ] as const)
      drawBubble(pen, names[who], series, scaled(easel, [x, -39]), radius * unit);
    for (const { name, colour, sign, y, half } of ranking) {
      // A missing name marks the fan's own row, which is wider and higher than the others.
      const isOwn = !name;
      panel(easel, { at: [0, y], width: half * 2, height: isOwn ? 19 : 16, corner: 4.5 }, isOwn);
      badge(pen, scaled(easel, [18 - half, y]), 4.8 * unit, sign as 'heart' | 'tick', colour);
    }
  },
  write(put, _, labels) {
    for (const [index, { name, votes, y, half }] of ranking.entries()) {
      // The places count from the row's edge through `half`, so in the wider own row they move
      // outward with it: the number stands at -47 there and at -40 in the others.
      put(String(index + 1), [7 - half, y + 2.2], 6.4, 10, {
        colour: index ? '#d0d7dd' : '#ffe173',
      });
      put(name ?? labels.record, [27 - half, y + 1.8], 5.2, 42, { align: 'left' });
      const colour = name ? '#acb7bf' : LILAC;
      put(votes, [half - 6, y + 1.8], 5.2, 30, { align: 'right', colour });
    }
  },
};

/**
 * In page order from page 2, so a page finds its lesson at its number less two.
 */
const lessons: readonly Lesson[] = [choose, collect, send, result, record];

/** The group in concert, which fades into the ground. */
function drawOpening(pen: Pen, cast: Cast, width: number) {
  // 1080 * 1.12 is 1209.6, so the view of 1080 by 1210 below just covers this layer.
  const height = width * 1.12;
  const stage = layer(width, height);
  const view = { pen: stage, width: 1080, height: 1210, next: chance(cast.series) };
  scoped(stage, () => {
    stage.scale(width / 1080, width / 1080);
    stageIn(cast.lights)(view);
    confetti(['#ffd98a', cast.lights[2], '#ffffff', LILAC])(view);
  });
  // Measured in pixels, since the stage's scale ended with the scope above.
  const group = drawLineup(width, height, cast.names, cast.series, {
    eyes: height * 0.62,
    step: height * 0.2,
    scale: width / 1010,
  });
  stage.drawImage(group.canvas, 0, 0);
  // Fading happens on the stage's own layer. On `pen` it would take the page's ground away as
  // well.
  fade(
    stage,
    [0, 0],
    [0, height],
    [
      [0, 0],
      [0.14, 1],
      [0.74, 1],
      [1, 0],
    ],
  );
  fade(
    stage,
    [0, 0],
    [width, 0],
    [
      [0, 0],
      [0.1, 1],
      [0.9, 1],
      [1, 0],
    ],
  );
  pen.drawImage(stage.canvas, 0, 0);
}

/** Draws around the middle of the room under a page's words. */
function atMiddle(pen: Pen, page: number, scale: number, draw: (unit: number) => void) {
  scoped(pen, () => {
    // Halfway between the end of the words and the foot of the page. Page 2 is 699 high, so its
    // middle is at (176 + 699) / 2 = 437.5 points down.
    pen.translate((WIDTH / 2) * scale, ((TOP + HEIGHTS[page - 1]!) / 2) * scale);
    draw(STEP * scale);
  });
}

/** A page without its words. */
export function drawVoteGuide(
  width: number,
  { page, category }: VoteGuideOrder,
  cardOf: CardOf,
): Pen {
  const scale = width / WIDTH;
  const pen = layer(width, HEIGHTS[page - 1]! * scale);
  pen.fillStyle = GROUND;
  pen.fillRect(0, 0, pen.canvas.width, pen.canvas.height);
  const cast = casts[category];
  // Page 1 looks up index -1, which is undefined, and so gets the opening. Pages outside 1 to 6
  // have no height and must not be asked for.
  const lesson = lessons[page - 2];
  if (!lesson) {
    drawOpening(pen, cast, width);
    return pen;
  }
  atMiddle(pen, page, scale, (unit) => {
    // A card is made 50 steps wide, while the largest is placed at 46, so cards are made smaller
    // and not blown up.
    const card = (id: string) => drawCardFront(Math.round(50 * unit), cardOf(id));
    lesson.draw({ pen, unit, card }, cast);
  });
  // `unit` is the plain scale here, so these lengths are points and not steps. The circle holds
  // the number that writeVoteGuide sets; the opening page has returned before it and gets neither.
  button({ pen, unit: scale }, [WIDTH / 2, 42], 30, 30);
  return pen;
}

/** Writes on a drawn page what it says in one language. */
export function writeVoteGuide(
  pen: Pen,
  { page, category }: VoteGuideOrder,
  { language, labels }: VoteGuideWords,
) {
  const scale = pen.canvas.width / WIDTH;
  const { title, text } = voteGuideWords[language][page - 1]!;
  const lesson = lessons[page - 2];
  const plain = { language, weight: 600, colour: '#fbfbfb' } as const;
  scoped(pen, () => {
    pen.scale(scale, scale);
    // Lessons have their words above the drawing, below the circle that ends at 57. The opening
    // has them under its picture, which is 420 points high.
    const top = lesson ? 95 : 455;
    // The text moves down with the lines of the title: one line from 95 puts it at 131, two lines
    // from 455 put it at 525.
    const under = top + title.split('\n').length * 34 + 2;
    setLines(pen, title, [WIDTH / 2, top], 335, { ...plain, size: 26, leading: 34 });
    const body = { language, size: 15, weight: 500, colour: '#d0d7dd', leading: 23 } as const;
    setLines(pen, text, [WIDTH / 2, under], 335, body);
    if (lesson) setLines(pen, String(page - 1), [WIDTH / 2, 47.5], 30, { ...plain, size: 16 });
  });
  atMiddle(pen, page, scale, (unit) => {
    // atMiddle moves the origin but does not scale, so place, size and room are multiplied here.
    // `size` comes after `more` and cannot be replaced by it, while weight and colour can.
    const put: Put = (word, [x, y], size, room, more) =>
      setLines(pen, word, [x * unit, y * unit], room * unit, {
        ...plain,
        ...more,
        size: size * unit,
      });
    lesson?.write?.(put, casts[category], labels);
  });
}
