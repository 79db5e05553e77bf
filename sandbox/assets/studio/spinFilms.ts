/*
 * Paints the two animated films frame by frame, each frame worked out afresh from its time, so no
 * state is carried from one frame to the next. Both films layer ground, halo, light effects and
 * cards from back to front, since later strokes cover or brighten earlier ones. Cards seen in
 * space go through turnedCard, which cuts the lit back into strips, while dealt cards are drawn
 * flat from the same lit back. Each film swaps one scene for another at a fixed moment, under a
 * flash that hides the change.
 */
import {
  alpha,
  between,
  chance,
  clamp,
  glow,
  layer,
  lerp,
  scoped,
  type Pen,
  type Point,
} from './brush';
import { GROUND, during, fill, keep, rays, scatter, type Frame, type Reel } from './frames';
import { LILAC, VIOLET, halo } from './props';
import { star } from './scenes';

// The two films of the card spin. The page shows its own cards over them, so they fit its measures.

const SHAPE = 17 / 11;
const FULL_TURN = Math.PI * 2;

/** The back that the app shows, in one of twelve lights: 0 is dark, 1 as it is, above that it glows. */
function litBack(light: number): Pen {
  // Rounding to eighths limits how many lit pictures can be asked for: 0.7 becomes 0.75, and 1.9
  // becomes 1.875. The rounded level is part of the name given to keep, so two levels never share
  // a name.
  const level = Math.round(clamp(light, 0, 2) * 8) / 8;
  return keep(`back ${level}`, () => {
    const picture = document.querySelector<HTMLImageElement>('#card-back')!;
    const pen = layer(picture.naturalWidth, picture.naturalHeight);
    pen.drawImage(picture, 0, 0);
    // With source-atop the tint lands only where the picture has pixels, so transparent corners
    // stay transparent. The tint's strength is 0.85 at level 0, nothing at level 1, and full cover
    // at level 2.
    pen.globalCompositeOperation = 'source-atop';
    pen.fillStyle = level < 1 ? alpha('#0b0620', 0.85 * (1 - level)) : alpha('#f3efff', level - 1);
    pen.fillRect(0, 0, pen.canvas.width, pen.canvas.height);
    return pen;
  });
}

interface Turned {
  /**
   * The middle of the card; width is its size face on, before perspective.
   */
  at: Point;
  width: number;
  /** How far it has turned around its upright axis. */
  angle: number;
  /** How far it leans in the picture's plane. */
  lean?: number;
  light?: number;
}

/** A card in space: its nearer edge is higher than the other. */
function turnedCard(pen: Pen, { at, width, angle, lean = 0, light = 1 }: Turned) {
  const back = litBack(light).canvas;
  const across = Math.abs(Math.cos(angle));
  // Past a quarter turn the card is seen from behind, and the sign moves the nearer edge to the
  // other side. The same back is drawn on both faces, never mirrored.
  const deep = Math.sin(angle) * Math.sign(Math.cos(angle) || 1);
  // About one strip for every 4 pixels, so 200 wide gives 50. Below a width of 2 this rounds to 0
  // and nothing is drawn.
  const strips = Math.round(width / 4);
  scoped(pen, () => {
    pen.translate(...at);
    pen.rotate(lean);
    pen.imageSmoothingQuality = 'high';
    const edge = (part: number) => {
      // Edge-on, with deep at 1, the right edge is enlarged to 1 / 0.79 = 1.27 and the left
      // reduced to 1 / 1.21 = 0.83.
      const near = 1 / (1 - (part - 0.5) * deep * 0.42);
      return { x: (part - 0.5) * across * width * near, near };
    };
    for (let strip = 0; strip < strips; strip += 1) {
      const [left, right] = [edge(strip / strips), edge((strip + 1) / strips)];
      const high = width * SHAPE * ((left.near + right.near) / 2);
      // Each strip has one height, the mean of its two edges, which approximates the slanted
      // outline. The extra 0.7 in width overlaps the next strip and hides the seams.
      pen.drawImage(
        back,
        (strip / strips) * back.width,
        0,
        back.width / strips,
        back.height,
        left.x,
        -high / 2,
        right.x - left.x + 0.7,
        high,
      );
    }
  });
}

/** Streaks that circle around the middle, seen a little from above. */
function whirl({ pen, width, time }: Frame, middle: Point, reach: number, speed: number) {
  if (speed <= 0) return;
  // The numbers are drawn again on every frame, so a streak keeps its path only if this source
  // repeats them in the same order. Don't make a draw inside the loop conditional, or later
  // streaks would change places.
  const next = chance('whirl');
  scoped(pen, () => {
    pen.globalCompositeOperation = 'screen';
    pen.lineCap = 'round';
    for (let at = 0; at < 46; at += 1) {
      const far = reach * between(next, 0.5, 1.5);
      const from = next() * FULL_TURN + time * between(next, 5, 9);
      pen.beginPath();
      pen.ellipse(
        middle[0],
        middle[1] + between(next, -0.62, 0.62) * width * speed,
        far,
        far * 0.27,
        0,
        from,
        from + between(next, 0.3, 1.1) * speed,
      );
      pen.lineWidth = width * between(next, 0.0015, 0.005);
      pen.strokeStyle = alpha(['#ffffff', LILAC, '#e59dff', VIOLET][at % 4]!, 0.5 * speed);
      pen.stroke();
    }
  });
}

const CARDS = 16;
/** The page's grid of cards on a window 360 wide, as parts of the width. */
const GRID = { card: 73 / 360, across: 85 / 360, down: 124.8 / 360, lower: 2 / 360 };

/** Sixteen cards come out of one, whirl up, and are dealt to where the page then offers them. */
export const dealCards: Reel = (frame) => {
  const { pen, width, time } = frame;
  fill(frame, GROUND);
  const middle: Point = [width / 2, frame.height / 2 + GRID.lower * width];
  const gone = during(time, 3.5, 4.1);
  const open = during(time, 0.6, 1.25) * (1 - during(time, 2.45, 2.86));
  const fast = during(time, 0.9, 2.3) * (1 - during(time, 2.5, 2.86));
  halo(pen, middle, width * 1.05, VIOLET, (0.5 * during(time, 0, 0.7) + 0.2 * fast) * (1 - gone));
  whirl(frame, middle, width * 0.4 * open, fast);

  if (time < 2.86) {
    // The second term starts at 0 with no speed of its own, so the spin picks up at 0.6 without a
    // jerk. Math.max also keeps a negative number away from the fractional power, which would give
    // NaN.
    const spun = 2.2 * time + 1.25 * Math.max(0, time - 0.6) ** 2.15;
    const tall = during(time, 1.1, 2.1) * (1 - during(time, 2.35, 2.8));
    const arrived = during(time, 0, 0.55);
    const cards = Array.from({ length: CARDS }, (_, index) => {
      const angle = (index / CARDS) * FULL_TURN * open + spun;
      const depth = Math.cos(angle) * open;
      const near = 1 / (1 - 0.36 * depth);
      // 7 and 16 share no factor, so each card gets its own height and neighbours land far apart:
      // indexes 0, 1, 2, 3 take steps 0, 7, 14, 5 of 15.
      const up = (((index * 7) % CARDS) / (CARDS - 1) - 0.5) * 1.2 * tall;
      return {
        depth,
        at: [
          middle[0] + Math.sin(angle) * open * width * 0.36 * near,
          middle[1] + (up + 0.09 * depth) * width * near,
        ] as const,
        width: width * lerp(0.34 * (0.4 + 0.6 * arrived), 0.185, open) * near,
        angle,
        lean: 0.1 * Math.sin(angle) * open,
        light: arrived * lerp(1, 0.68 + 0.42 * depth, open) + 0.9 * during(time, 2.55, 2.86),
      };
    });
    // Before they part, one stands for all.
    for (const card of open > 0 ? cards.sort((a, b) => a.depth - b.depth) : cards.slice(0, 1))
      turnedCard(pen, card);
  }

  // Peaks at 2.88, just after the ring gives way to flat cards at 2.86, and lasts 0.3 either way.
  // The clamp must come before the power, because a negative base would give NaN.
  const flash = clamp(1 - Math.abs(time - 2.88) / 0.3) ** 1.5;
  rays(
    frame,
    middle,
    width * 1.1,
    time * 0.5,
    0.7 * during(time, 2.7, 2.9) * (1 - during(time, 2.95, 3.6)),
  );
  if (time >= 2.86)
    for (let index = CARDS - 1; index >= 0; index -= 1) {
      // Each card starts 0.02 after the one before. The last, index 15, sets off at 3.16 and lands
      // at 3.46, just before the fade begins at 3.5. The loop runs backwards so that the first to
      // leave lies on top.
      const part = clamp((time - 2.86 - index * 0.02) / 0.3);
      const way = 1 - (1 - part) ** 3;
      const [column, line] = [(index % 4) - 1.5, Math.floor(index / 4) - 1.5];
      const back = litBack(1 + 0.9 * (1 - way)).canvas;
      const wide = width * lerp(0.27, GRID.card, way);
      scoped(pen, () => {
        pen.globalAlpha = 1 - gone;
        // Index 6 has column 0.5 and line -0.5, so it ends half a step right of and above the
        // middle. A step is the card plus a gap of 12 in 360: 73 + 12 = 85 across, and 73 * 17 /
        // 11 + 12 = 124.8 down.
        pen.translate(
          middle[0] + column * GRID.across * width * way,
          middle[1] + line * GRID.down * width * way,
        );
        pen.rotate((1 - way) * (column < 0 ? -1 : 1) * (1.2 + 0.3 * line));
        pen.imageSmoothingQuality = 'high';
        pen.shadowColor = alpha(VIOLET, 0.9 * (1 - way * 0.7));
        pen.shadowBlur = width * 0.05;
        pen.drawImage(back, -wide / 2, (-wide * SHAPE) / 2, wide, wide * SHAPE);
      });
    }
  glow(pen, middle, width * 0.9, VIOLET, flash, 'screen');
  glow(pen, middle, width * 0.5, '#f3efff', flash, 'screen');
  scatter(frame, 'deal', middle, width * 1.1, clamp((time - 2.85) / 1.1), 60);
};

/** The chosen card turns faster and faster until it bursts, and leaves the dark to what it held. */
export const burstOpen: Reel = (frame) => {
  const { pen, width, height, time } = frame;
  fill(frame, GROUND);
  const middle: Point = [width / 2, height / 2];
  const BURST = 2.4;
  const strain = during(time, 0.5, BURST);
  const after = Math.max(0, time - BURST);
  const calm = time < BURST ? 1 : Math.exp(-1.5 * after) * (1 - during(time, 4.2, 5.1));
  halo(
    pen,
    middle,
    width * (0.7 + 0.5 * strain),
    VIOLET,
    (0.4 * during(time, 0, 0.5) + 0.45 * strain) * calm,
  );

  if (time < BURST) {
    // Light is drawn in from all around.
    const next = chance('drawn in');
    pen.lineCap = 'round';
    for (let at = 0; at < 120; at += 1) {
      const angle = next() * FULL_TURN;
      // The remainder sends each streak back out once it arrives. The jump stays unseen because
      // the opacity below follows sin(π * way), which is 0 at both ends.
      const way = (next() + 0.35 * time + 0.22 * time ** 2.4) % 1;
      const far = height * 0.6 * (1 - way) ** 1.4 + width * 0.1;
      const long = height * 0.09 * way * (0.3 + strain);
      pen.beginPath();
      pen.moveTo(middle[0] + Math.cos(angle) * far, middle[1] + Math.sin(angle) * far);
      pen.lineTo(
        middle[0] + Math.cos(angle) * (far + long),
        middle[1] + Math.sin(angle) * (far + long),
      );
      pen.lineWidth = width * between(next, 0.002, 0.006);
      const colour = ['#ffffff', LILAC, '#e59dff', VIOLET][at % 4]!;
      pen.strokeStyle = alpha(colour, 0.8 * strain * Math.sin(Math.PI * way));
      pen.stroke();
    }
    rays(frame, middle, height * 0.5, time * 0.7, 0.6 * strain ** 2);
    whirl(frame, middle, width * 0.34, 0.8 * during(time, 1.1, 2.2));
    // In the last 0.16 the card shrinks to a quarter of its width while the white glow drawn after
    // it grows to cover it.
    const shut = during(time, 2.24, BURST);
    const tremble = strain ** 3 * width * 0.006;
    const wide = width * (0.3 + 0.1 * strain) * (0.7 + 0.3 * during(time, 0, 0.5));
    glow(pen, middle, wide * 1.3, '#e4deff', 0.7 * strain ** 2, 'screen', 1.3);
    turnedCard(pen, {
      at: [
        middle[0] + Math.sin(time * 71) * tremble,
        middle[1] + Math.cos(time * 83) * tremble - 0.012 * width * Math.sin(time * 3),
      ],
      width: wide * (1 - 0.75 * shut),
      angle: 0.9 * Math.max(0, time - 0.35) ** 3.6,
      lean: 0.05 * Math.sin(time * 2.2),
      light: during(time, 0, 0.45) * (1 + 0.8 * during(time, 1.6, 2.35)),
    });
    glow(pen, middle, width * 0.5, '#ffffff', shut, 'screen');
    return;
  }

  const flash = clamp(1.5 * Math.exp(-4 * after));
  // The rays stood at 2.4 * 0.7 = 1.68 when the card burst, so starting from 1.7 carries their
  // turn on without a visible jump, only slower.
  rays(frame, middle, height * 0.62, 1.7 + after * 0.3, Math.exp(-3.6 * after));
  for (const [late, thick] of [
    [0, 0.05],
    [0.12, 0.02],
  ] as const) {
    // The second ring follows 0.12 later, thinner and white. Halfway through its life a ring
    // already has 78% of its final radius, so it shoots out and then slows.
    const part = clamp((after - late) / 0.75);
    if (part <= 0 || part >= 1) continue;
    pen.beginPath();
    pen.arc(...middle, height * 0.62 * (1 - (1 - part) ** 2.2), 0, FULL_TURN);
    pen.lineWidth = width * thick * (1 - part) + 1;
    pen.strokeStyle = alpha(late ? '#ffffff' : LILAC, 0.75 * (1 - part));
    pen.stroke();
  }
  glow(pen, middle, height * 0.75, VIOLET, flash, 'screen');
  for (const reach of [0.6, 0.3])
    glow(pen, middle, height * reach * (0.5 + 0.5 * flash), '#ffffff', flash, 'screen');
  scatter(frame, 'burst', middle, height * 0.55, clamp(after / 1.7), 90);

  // Dust stays in the air, sinks and goes out.
  const next = chance('dust');
  const dim = during(time, BURST, 2.9) * (1 - during(time, 3.6, 5.1));
  for (let at = 0; at < 60; at += 1) {
    const [x, y] = [
      next() * width,
      next() * height * 0.9 + after * width * between(next, 0.03, 0.1),
    ];
    const twinkle = 0.5 + 0.5 * Math.sin(time * between(next, 3, 8) + at);
    star(
      pen,
      x,
      y,
      width * between(next, 0.005, 0.018),
      at % 3 ? '#ffffff' : LILAC,
      0.75 * dim * twinkle,
    );
  }
};
