import { hands, plainHand } from '../marks';
import {
  alpha,
  between,
  chance,
  layer,
  linear,
  scoped,
  underWhite,
  type Chance,
  type Pen,
} from './brush';
import {
  CARD_HEIGHT,
  CARD_WIDTH,
  CORNER,
  GOLD,
  SPINE,
  facets,
  fillFrame,
  rainbow,
  roundedCard,
  type CardSubject,
} from './cardStock';
import { stages, type Stage } from './cast';
import { drawLineup } from './portraits';
import { bokeh, drawScene, drawWord, star } from './scenes';
import { sit } from './sitting';

/** A card on the drawing board. */
interface Sheet {
  pen: Pen;
  /** Pixels for each of the card's units. */
  unit: number;
  subject: CardSubject;
  stage: Stage;
  /** The member, cut out. */
  figure: Pen;
  next: Chance;
  /** Printed small, for grids. */
  isSmall: boolean;
  /** What part of a motion card's film has passed; it ends as it begins, like the still. */
  moment: number;
}

export type Printing = Partial<Pick<Sheet, 'isSmall' | 'moment'>>;

/** On a small card the app lays badges over the lowest part. */
const BADGES = 66;

function lay(pen: Pen, figure: Pen, dx = 0, dy = 0) {
  scoped(pen, () => {
    pen.resetTransform();
    pen.drawImage(figure.canvas, dx, dy);
  });
}

function caption({ pen, subject, isSmall }: Sheet, x: number, y: number) {
  scoped(pen, () => {
    pen.fillStyle = '#ffffff';
    pen.shadowColor = 'rgba(10,4,24,0.45)';
    pen.shadowBlur = 8;
    if (isSmall) {
      drawWord(pen, subject.member, hands[subject.artist]!, [x, y - 22 - BADGES], 24);
      return;
    }
    drawWord(pen, subject.member, hands[subject.artist]!, [x, y - 20], 20);
    pen.globalAlpha = 0.9;
    drawWord(pen, subject.season, plainHand, [x, y + 7], 7);
  });
}

const order = (subject: CardSubject) => subject.member.length + Number(subject.no[2]);

/** Coloured after-images of the figure. In a film they swing from side to side. */
function drawEchoes({ pen, figure, stage, unit, moment }: Sheet) {
  const swing = Math.cos(moment * 2 * Math.PI);
  const tints = stage.light.rims;
  for (const [step, tint] of [
    [3, tints[1]],
    [2, tints[0]],
    [1, tints[1]],
  ] as const) {
    const ghost = layer(figure.canvas.width, figure.canvas.height);
    ghost.drawImage(figure.canvas, 0, 0);
    ghost.globalCompositeOperation = 'source-in';
    ghost.fillStyle = tint;
    ghost.fillRect(0, 0, figure.canvas.width, figure.canvas.height);
    scoped(pen, () => {
      pen.globalAlpha = 0.62 - step * 0.14;
      lay(pen, ghost, step * 15 * swing * unit, -step * 3 * unit);
    });
  }
}

const drawGround = ({ pen, stage, subject }: Sheet) =>
  drawScene(pen, stage.scene, stage.colours, `${subject.member} ${subject.no}`);

/** Darkens the foot of the picture, where the name stands. */
function drawFloor({ pen, stage, isSmall }: Sheet) {
  const { deep } = stage.colours;
  const top = isSmall ? 270 : 330;
  pen.fillStyle = linear(
    pen,
    [0, top],
    [0, CARD_HEIGHT],
    [
      [0, alpha(deep, 0)],
      [1, alpha(deep, 0.72)],
    ],
  );
  pen.fillRect(0, top, CARD_WIDTH, CARD_HEIGHT - top);
}

function frame(pen: Pen, inset: number, right: number, corner: number) {
  pen.beginPath();
  pen.roundRect(inset, inset, CARD_WIDTH - inset - right, CARD_HEIGHT - inset * 2, corner);
}

/** Category B: the picture reaches every edge, as the band may be laid over it. */
function drawFullBleed(sheet: Sheet) {
  const { pen, subject, stage, next } = sheet;
  drawGround(sheet);
  if (subject.class === 'Special') {
    pen.globalCompositeOperation = 'overlay';
    pen.fillStyle = rainbow(pen, [0, 0], [CARD_WIDTH, CARD_HEIGHT], order(subject), 0.95);
    pen.globalAlpha = 0.6;
    pen.fillRect(0, 0, CARD_WIDTH, CARD_HEIGHT);
    pen.globalAlpha = 1;
    pen.globalCompositeOperation = 'source-over';
    facets(pen, next);
  }
  if (subject.class === 'Motion') drawEchoes(sheet);
  lay(pen, sheet.figure);
  drawFloor(sheet);
  caption(sheet, 16, CARD_HEIGHT - 24);
  if (subject.class !== 'Basic') {
    roundedCard(pen, 5, 8);
    pen.lineWidth = 1.6;
    pen.strokeStyle =
      subject.class === 'Special'
        ? rainbow(pen, [0, 0], [CARD_WIDTH, CARD_HEIGHT], 2)
        : linear(
            pen,
            [0, 0],
            [0, CARD_HEIGHT],
            [
              [0, stage.light.rims[0]],
              [1, stage.light.rims[1]],
            ],
          );
    pen.stroke();
  }
}

/** An oval in gold. */
function drawPremier(sheet: Sheet) {
  const { pen, subject, isSmall } = sheet;
  const { colours } = sheet.stage;
  pen.fillStyle = linear(pen, [0, 0], [CARD_WIDTH, CARD_HEIGHT], GOLD);
  pen.fillRect(0, 0, CARD_WIDTH, CARD_HEIGHT);
  scoped(pen, () => {
    frame(pen, 11, SPINE + 3, 130);
    pen.clip();
    drawGround(sheet);
    lay(pen, sheet.figure);
    drawFloor(sheet);
  });
  for (const [inset, thick] of [
    [11, 2.2],
    [6.5, 0.8],
  ] as const) {
    frame(pen, inset, SPINE + 14 - inset, 136 - inset * 0.5);
    pen.lineWidth = thick;
    pen.strokeStyle = '#8a5a1c';
    pen.stroke();
  }
  for (const [x, y] of [
    [20, 20],
    [CARD_WIDTH - SPINE - 12, 20],
    [20, CARD_HEIGHT - 20],
    [CARD_WIDTH - SPINE - 12, CARD_HEIGHT - 20],
  ] as const)
    star(pen, x, y, 9, '#8a5a1c');
  scoped(pen, () => {
    pen.fillStyle = '#fff3cf';
    pen.shadowColor = alpha(colours.deep, 0.8);
    pen.shadowBlur = 10;
    drawWord(
      pen,
      subject.member,
      hands[subject.artist]!,
      [(CARD_WIDTH - SPINE + 8) / 2, CARD_HEIGHT - (isSmall ? 54 + BADGES : 74)],
      20,
      'middle',
    );
  });
}

/** Prism foil, with the head standing out of its frame. */
function drawSpecial(sheet: Sheet) {
  const { pen, subject, next, unit, isSmall } = sheet;
  const { colours } = sheet.stage;
  pen.fillStyle = rainbow(pen, [0, 0], [CARD_WIDTH, CARD_HEIGHT], order(subject));
  pen.fillRect(0, 0, CARD_WIDTH, CARD_HEIGHT);
  facets(pen, next);
  scoped(pen, () => {
    pen.beginPath();
    pen.roundRect(12, 84, CARD_WIDTH - 12 - SPINE - 2, CARD_HEIGHT - 96, 10);
    pen.clip();
    drawGround(sheet);
    pen.globalCompositeOperation = 'overlay';
    pen.globalAlpha = 0.5;
    pen.fillStyle = rainbow(pen, [0, CARD_HEIGHT], [CARD_WIDTH, 0], 3);
    pen.fillRect(0, 0, CARD_WIDTH, CARD_HEIGHT);
  });
  // The head stands out of its frame.
  scoped(pen, () => {
    pen.beginPath();
    pen.rect(12, 0, CARD_WIDTH - 14 - SPINE, 140);
    pen.roundRect(12, 84, CARD_WIDTH - 12 - SPINE - 2, CARD_HEIGHT - 96, 10);
    pen.clip();
    pen.shadowColor = alpha(colours.deep, 0.45);
    pen.shadowBlur = 14 * unit;
    lay(pen, sheet.figure);
  });
  scoped(pen, () => {
    pen.beginPath();
    pen.roundRect(12, 84, CARD_WIDTH - 12 - SPINE - 2, CARD_HEIGHT - 96, 10);
    pen.clip();
    drawFloor(sheet);
  });
  caption(sheet, 24, CARD_HEIGHT - 34);
  for (let spark = 0; spark < 26; spark += 1) {
    const [x, y] = [next() * 262, next() * CARD_HEIGHT];
    // Never on the face, nor on the name and what stands below it.
    const isOnName = isSmall ? Math.abs(y - 424 + BADGES) < 24 : x < 172 && Math.abs(y - 426) < 29;
    if (Math.hypot((x - 136) / 96, (y - 200) / 140) > 1 && !isOnName)
      star(pen, x, y, between(next, 4, 11), '#ffffff', 0.95);
  }
}

/** A dark frame with coloured light and after-images. */
function drawMotion(sheet: Sheet) {
  const { pen, stage } = sheet;
  const { colours } = sheet.stage;
  pen.fillStyle = linear(
    pen,
    [0, 0],
    [CARD_WIDTH, CARD_HEIGHT],
    [
      [0, '#3b3456'],
      [0.45, '#16121f'],
      [1, underWhite(colours.accent, '#16121f')],
    ],
  );
  pen.fillRect(0, 0, CARD_WIDTH, CARD_HEIGHT);
  scoped(pen, () => {
    frame(pen, 7, SPINE, 9);
    pen.clip();
    drawGround(sheet);
    pen.fillStyle = alpha(colours.deep, 0.35);
    pen.fillRect(0, 0, CARD_WIDTH, CARD_HEIGHT);
    drawEchoes(sheet);
    lay(pen, sheet.figure);
    drawFloor(sheet);
  });
  frame(pen, 7, SPINE, 9);
  pen.lineWidth = 2;
  pen.strokeStyle = linear(
    pen,
    [0, 0],
    [CARD_WIDTH, CARD_HEIGHT],
    [
      [0, stage.light.rims[0]],
      [1, stage.light.rims[1]],
    ],
  );
  pen.stroke();
  for (let mark = 0; mark < 3; mark += 1) {
    pen.beginPath();
    pen.moveTo(22 + mark * 9, 22);
    pen.lineTo(29 + mark * 9, 29);
    pen.lineTo(22 + mark * 9, 36);
    pen.lineWidth = 2.6;
    pen.strokeStyle = alpha('#ffffff', 1 - mark * 0.3);
    pen.stroke();
  }
  caption(sheet, 20, CARD_HEIGHT - 28);
}

/** A plain frame in the season's colour. */
function drawCommon(sheet: Sheet) {
  const { pen, subject, next } = sheet;
  const { colours } = sheet.stage;
  fillFrame(pen, subject, colours.deep);
  scoped(pen, () => {
    frame(pen, 7, SPINE, 8);
    pen.clip();
    drawGround(sheet);
    bokeh(pen, next, 5, [colours.glow, subject.colour], 220);
    lay(pen, sheet.figure);
    drawFloor(sheet);
  });
  caption(sheet, 20, CARD_HEIGHT - 28);
}

/** The whole group before the night, framed in light: the card of a unit grid. */
function drawUnit(sheet: Sheet) {
  const { pen, subject, stage, next } = sheet;
  const { deep, accent } = stage.colours;
  const edge = rainbow(pen, [0, 0], [CARD_WIDTH, CARD_HEIGHT], 2);
  pen.fillStyle = linear(
    pen,
    [0, 0],
    [CARD_WIDTH, CARD_HEIGHT],
    [
      [0, underWhite(accent, deep)],
      [0.5, deep],
      [1, underWhite(subject.seasonColour, deep)],
    ],
  );
  pen.fillRect(0, 0, CARD_WIDTH, CARD_HEIGHT);
  facets(pen, next);
  scoped(pen, () => {
    frame(pen, 8, SPINE, 12);
    pen.clip();
    drawGround(sheet);
    lay(pen, sheet.figure, -6 * sheet.unit);
    drawFloor(sheet);
  });
  frame(pen, 8, SPINE, 12);
  pen.lineWidth = 3;
  pen.strokeStyle = edge;
  pen.stroke();
  roundedCard(pen, 2, CORNER - 1);
  pen.lineWidth = 1.6;
  pen.stroke();
  caption(sheet, 20, CARD_HEIGHT - 30);
  for (const [x, y, reach] of [
    [28, 34, 12],
    [246, 66, 9],
    [236, 424, 10],
  ] as const)
    star(pen, x, y, reach, '#ffffff');
}

const faces: Readonly<Record<string, (sheet: Sheet) => void>> = {
  Premier: drawPremier,
  Special: drawSpecial,
  Motion: drawMotion,
};

const seriesOf = (subject: CardSubject) => `${subject.artist}-${subject.season}`.toLowerCase();

/** The whole group, close together. */
function gather(
  { canvas: { width, height } }: Pen,
  names: readonly string[],
  subject: CardSubject,
) {
  return drawLineup(width, height, names, seriesOf(subject), {
    eyes: height * 0.56,
    step: width * 0.36,
    scale: width / 790,
    spread: 0.84,
  });
}

export function drawCardFront(
  width: number,
  subject: CardSubject,
  { isSmall = false, moment }: Printing = {},
): Pen {
  const unit = width / CARD_WIDTH;
  const pen = layer(width, Math.round((width * 17) / 11));
  pen.scale(unit, unit);
  const stage = stages[seriesOf(subject)]!;
  const sheet: Sheet = {
    pen,
    unit,
    subject,
    stage,
    figure: subject.members
      ? gather(pen, subject.members, subject)
      : sit(pen, subject, stage, moment),
    next: chance(`${subject.season} ${subject.member} ${subject.no}`),
    isSmall,
    moment: moment ?? 0,
  };
  // A film has no clear corners: the app rounds them.
  if (moment === undefined) {
    roundedCard(pen);
    pen.clip();
  }
  if (subject.members) drawUnit(sheet);
  else if (subject.category === 'B') drawFullBleed(sheet);
  else (faces[subject.class] ?? drawCommon)(sheet);
  return pen;
}
