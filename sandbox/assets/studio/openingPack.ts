import {
  alpha,
  chance,
  clamp,
  glow,
  layer,
  linear,
  mix,
  scoped,
  type Pen,
  type Point,
} from './brush';
import { CARD_HEIGHT, CARD_WIDTH, rainbow } from './cardStock';
import { stages } from './cast';
import { during, fill, keep, rays, scatter, stageOf, type Reel } from './frames';
import { drawPack, PACK_HEIGHT, PACK_WIDTH, SEAM } from './packs';
import { closed } from './gifts';
import { halo, holdCard } from './props';
import type { Palette } from './scenes';

// The film of the moment for which fans pay: a pack is torn open, and its cards come out shining.

/** The line along which the foil gives way, below the upper seam. */
const tear = (seed: string): Point[] => {
  const next = chance(`tear ${seed}`);
  return Array.from({ length: 41 }, (_, step): Point => [
    (step / 40) * PACK_WIDTH,
    SEAM + 13 + (step % 2 ? -1 : 1) * (0.8 + next() * 2.6) + Math.sin(step / 5) * 2,
  ]);
};

/** The part of the pack on one side of the tear, with the bright edge of torn foil. */
function part(pack: Pen, line: readonly Point[], isUpper: boolean): Pen {
  const piece = layer(pack.canvas.width, pack.canvas.height);
  const unit = pack.canvas.width / PACK_WIDTH;
  piece.scale(unit, unit);
  const shape = new Path2D();
  shape.moveTo(0, isUpper ? 0 : PACK_HEIGHT);
  for (const [x, y] of line) shape.lineTo(x, y);
  shape.lineTo(PACK_WIDTH, isUpper ? 0 : PACK_HEIGHT);
  piece.clip(shape);
  piece.drawImage(pack.canvas, 0, 0, PACK_WIDTH, PACK_HEIGHT);
  piece.beginPath();
  for (const [x, y] of line) piece.lineTo(x, y);
  piece.lineWidth = 3;
  piece.strokeStyle = '#f4f0ff';
  piece.stroke();
  return piece;
}

/** The strip that comes off: lifted and rolled up as far as the tear has come. */
function drawStrip(pen: Pen, strip: Pen, end: number) {
  const unit = strip.canvas.width / PACK_WIDTH;
  const slice = 2;
  const depth = SEAM + 20;
  for (let x = 0; x < Math.min(end, PACK_WIDTH); x += slice) {
    const off = end - x;
    const lift = off ** 1.7 * 0.011;
    scoped(pen, () => {
      pen.translate(x + off * 0.1, -lift);
      pen.transform(1, -Math.min(1.1, off * 0.006), 0, 1, 0, 0);
      pen.drawImage(
        strip.canvas,
        x * unit,
        0,
        (slice + 0.6) * unit,
        depth * unit,
        0,
        0,
        slice + 0.6,
        depth,
      );
    });
  }
}

/** A card that still keeps its face to itself. */
function veiled(width: number, { accent, deep }: Palette): Pen {
  const card = closed(width, accent, mix(accent, deep, 0.75));
  card.globalCompositeOperation = 'overlay';
  card.fillStyle = rainbow(card, [0, 0], [CARD_WIDTH, CARD_HEIGHT], 2);
  card.globalAlpha = 0.4;
  card.fillRect(0, 0, CARD_WIDTH, CARD_HEIGHT);
  card.fillStyle = '#ffffff';
  return card;
}

/** Of five cards those outside lie behind. */
const FAN = [-2, 2, -1, 1, 0] as const;

/** The cards rise out of the pack and fan out; `free` of it, they float in its place. */
function drawCards(pen: Pen, card: Pen, out: number, free: number, light: string) {
  for (const side of FAN)
    scoped(pen, () => {
      // They turn around a point below the pack.
      pen.translate(PACK_WIDTH / 2, PACK_HEIGHT * (1.05 + 0.37 * free));
      pen.rotate(side * (0.075 * out + 0.05 * free));
      holdCard(pen, card, {
        at: [0, -PACK_HEIGHT * (0.53 + 0.46 * out) + Math.abs(side) * 5 * out],
        width: PACK_WIDTH * (0.84 - 0.24 * free),
        light,
      });
    });
}

/** Draws only left (or right) of a place on the pack. */
function beside(pen: Pen, x: number, isLeft: boolean, draw: () => void) {
  scoped(pen, () => {
    pen.beginPath();
    pen.rect(isLeft ? -400 : x, -400, isLeft ? 400 + x : 800, PACK_HEIGHT + 800);
    pen.clip();
    draw();
  });
}

export const tearOpen =
  (series: string): Reel =>
  (frame) => {
    const { pen, width, height, time, cardOf } = frame;
    const { colours } = stages[series]!;
    const light = mix(colours.accent, '#ffffff', 0.35);
    const { members = [] } = cardOf(`${series}-unit-501d`);
    const inside = cardOf(`${series}-${members[0]!.toLowerCase()}-101d`);
    const line = tear(series);
    const pack = keep('pack', () => drawPack(Math.round(width * 0.72), { ...inside, members }));
    const strip = keep('strip', () => part(pack, line, true));
    const body = keep('body', () => part(pack, line, false));
    const card = keep('veiled', () => veiled(Math.round(width * 0.62), colours));

    const rise = during(time, 0, 0.7);
    const strain = during(time, 0.6, 1.5);
    const torn = clamp((time - 1.45) / 0.5) ** 1.3;
    const thrown = clamp((time - 1.92) / 0.55);
    const out = during(time, 2, 2.75);
    const free = during(time, 2.8, 3.4);
    const flash = during(time, 3.4, 3.75) * (1 - during(time, 3.75, 4.25));
    const dark = during(time, 3.7, 4.25);

    fill(frame, '#000000');
    scoped(pen, () => {
      pen.globalAlpha = 0.6 * during(time, 0, 0.6) * (1 - dark);
      pen.drawImage(stageOf(frame, series).canvas, 0, 0);
    });
    const middle: Point = [width / 2, height * 0.53];
    const opening: Point = [width / 2, height * (0.36 - 0.02 * out)];
    halo(pen, middle, width * 0.95, light, 0.55 * strain * (1 - dark));
    const shine = (0.3 * strain + 0.7 * during(time, 1.5, 2.2)) * (1 - dark);
    rays(frame, opening, height * 0.75, time * 0.25, shine);

    const size = (width * 0.68) / PACK_WIDTH;
    const grown = size * (0.9 + 0.1 * rise + 0.04 * strain);
    const tremble = Math.sin(time * 52) * strain * (1 - during(time, 1.9, 2.05));
    scoped(pen, () => {
      pen.globalAlpha = Math.min(1, rise * 2) * (1 - dark);
      pen.translate(middle[0] + tremble * width * 0.004, middle[1] + (1 - rise) * height * 0.4);
      pen.rotate(-0.16 * (1 - rise) + tremble * 0.008);
      pen.scale(grown, grown);
      pen.translate(-PACK_WIDTH / 2, -PACK_HEIGHT / 2);
      const sunk = free * 330;
      const end = torn * (PACK_WIDTH + 10);
      if (torn > 0) {
        // The far side of the open pack.
        scoped(pen, () => {
          pen.globalAlpha *= 1 - free;
          pen.translate(0, sunk);
          pen.fillStyle = linear(
            pen,
            [0, 0],
            [PACK_WIDTH, 0],
            [
              [0, '#8f8aa8'],
              [0.4, '#f6f3ff'],
              [1, '#7a7494'],
            ],
          );
          const side = new Path2D();
          for (const [x, y] of line) side.lineTo(x, y - 7);
          side.lineTo(PACK_WIDTH - 6, 70);
          side.lineTo(6, 70);
          beside(pen, end, true, () => pen.fill(side));
        });
        if (out > 0) drawCards(pen, card, out, free, light);
      }
      scoped(pen, () => {
        pen.globalAlpha *= 1 - free;
        pen.translate(0, sunk);
        const lay = (sheet: Pen) => pen.drawImage(sheet.canvas, 0, 0, PACK_WIDTH, PACK_HEIGHT);
        beside(pen, end, true, () => lay(body));
        beside(pen, end, false, () => lay(pack));
      });
      // Light pours out of the opening.
      const lit = torn * (1 - free);
      if (lit > 0)
        for (const [reach, colour, strength] of [
          [200, light, 0.85],
          [110, '#ffffff', 0.9],
        ] as const)
          glow(
            pen,
            [(PACK_WIDTH / 2) * (torn < 1 ? torn : 1), SEAM + 12],
            reach * (0.4 + 0.6 * torn),
            colour,
            lit * strength * (1 - 0.6 * out),
            'screen',
            0.4,
          );
      if (thrown < 1)
        scoped(pen, () => {
          pen.globalAlpha *= 1 - thrown ** 2;
          pen.translate(PACK_WIDTH + thrown * 130, SEAM - thrown * 210);
          pen.rotate(thrown * 1.5);
          pen.translate(-PACK_WIDTH, -SEAM);
          beside(pen, end, true, () => drawStrip(pen, strip, end));
        });
      // A reflection runs over the foil as it arrives.
      const sheen = clamp((time - 0.45) / 0.6);
      if (sheen > 0 && sheen < 1)
        scoped(pen, () => {
          pen.globalCompositeOperation = 'screen';
          pen.beginPath();
          pen.rect(4, 4, PACK_WIDTH - 8, PACK_HEIGHT - 8);
          pen.clip();
          const at = -120 + sheen * 540;
          pen.fillStyle = linear(
            pen,
            [at - 60, 0],
            [at + 60, 40],
            [
              [0, alpha('#ffffff', 0)],
              [0.5, alpha('#ffffff', 0.6)],
              [1, alpha('#ffffff', 0)],
            ],
          );
          pen.fillRect(0, 0, PACK_WIDTH, PACK_HEIGHT);
        });
    });
    scatter(frame, `${series} tear`, opening, height * 0.42, clamp((time - 1.6) / 1.1), 44);
    scatter(frame, `${series} out`, middle, height * 0.6, clamp((time - 3.1) / 1.1), 50);
    glow(pen, middle, height * (0.3 + 0.5 * flash), light, flash, 'screen');
    glow(pen, middle, height * (0.25 + 0.45 * flash), '#ffffff', flash, 'screen');
  };
