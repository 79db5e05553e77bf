/*
 * Draws badges as metal and enamel, and the keepsake pictures made from them. drawBadge scales a
 * sheet to 200 units, moves the origin to its middle and hands the pen to the painter that
 * `shapes` has for the badge's shape. The painters build outlines with the small path helpers and
 * stack plate, enamel and raised parts, so what comes later lies on top. drawKeepsake sets a
 * finished badge on a larger card, while drawDigits and drawTitles print strips of text on the
 * same ground colour.
 */
import type { BadgePicture, BadgeShape } from '../badgePictures';
import { dateLine, titleLine } from '../keepsakeLines';
import { TAVIO_MARK, hands, plainHand } from '../marks';
import { write } from '../lettering';
import { alpha, deepen, glow, layer, linear, mix, scoped, type Pen, type Point } from './brush';
import { setLines } from './lines';
import { band, enamel, laurel, plate, raised, tail } from './metalwork';
import { drawWord, star } from './scenes';

// Badges on a sheet of 200 by 200, drawn around its middle.

const circle = (radius: number) => {
  const path = new Path2D();
  path.arc(0, 0, radius, 0, Math.PI * 2);
  return path;
};

/** Corners around the middle; `inner` draws every second one in. */
function corners(count: number, radius: number, inner = radius, round = 0, turn = 0): Path2D {
  // With `inner` equal to `radius` there is one point for each corner; otherwise the points double
  // and the odd ones lie on the inner circle. A star of 5 with 11 and 5 has ten points, going out
  // and in by turns.
  const total = inner === radius ? count : count * 2;
  const points = Array.from({ length: total }, (_, at): Point => {
    // A quarter turn back puts the first point at the top, since y grows downwards. `turn` is in
    // radians.
    const angle = (at / total) * Math.PI * 2 - Math.PI / 2 + turn;
    const away = at % 2 && inner !== radius ? inner : radius;
    return [Math.cos(angle) * away, Math.sin(angle) * away];
  });
  const path = new Path2D();
  const half = ([ax, ay]: Point, [bx, by]: Point): Point => [(ax + bx) / 2, (ay + by) / 2];
  // The outline begins halfway along a side. If it began on a corner, that corner would have no
  // straight run before it and could not be rounded like the others.
  path.moveTo(...half(points.at(-1)!, points[0]!));
  for (const [at, point] of points.entries()) {
    const next = half(point, points[(at + 1) % total]!);
    // arcTo stops where the curve meets the next side, so a line has to go on to the middle of
    // that side. With `round` at 0 the corner stays sharp.
    path.arcTo(...point, ...next, round);
    path.lineTo(...next);
  }
  path.closePath();
  return path;
}

/**
 * Gives a copy and leaves the path as it was, so shared shapes such as the crown can be used
 * again. The path is scaled first, then turned, then moved, so x and y are not scaled. `turn` is
 * in degrees here, while pen.rotate and `corners` take radians.
 */
const moved = (path: Path2D, x: number, y: number, scale = 1, turn = 0) => {
  const sheet = new Path2D();
  sheet.addPath(path, new DOMMatrix().translate(x, y).rotate(turn).scale(scale));
  return sheet;
};

const rounded = (width: number, height: number, radius: number) => {
  const path = new Path2D();
  path.roundRect(-width / 2, -height / 2, width, height, radius);
  return path;
};

/** Words of the house lettering as one path around the middle. */
function words(text: string, height: number, weight = 1): Path2D {
  // Stroke widths belong to letters 100 high and shrink with them: the rosette's letter has
  // uprights of 17 * 1.45 = 24.65, which at a height of 38 become about 9.4.
  const hand = { ...plainHand, upright: 17 * weight, lying: 15 * weight };
  const { letters, width } = write(text, hand);
  const path = new Path2D();
  // Half the width and half of the 100 units of height are taken off, so the middle of the text is
  // at the origin before `moved` scales it around that point.
  for (const letter of letters)
    path.addPath(new Path2D(letter.path), new DOMMatrix().translate(letter.x - width / 2, -50));
  return moved(path, 0, 0, height / 100);
}

const crown = new Path2D(
  'M-24 14L-29 -12L-14 0L0 -20L14 0L29 -12L24 14ZM-24 18H24V24H-24ZM-3 -24A3 3 0 1 0 3 -24A3 3 0 1 0 -3 -24Z',
);

/** Fans of a season's first places: a coin on the artist's ribbon. */
function medal(pen: Pen, { colour }: BadgePicture) {
  // The ribbons come first, so the coin hides their lower ends.
  band(pen, [-48, -92], [4, 8], 34, colour);
  band(pen, [48, -92], [-4, 8], 34, colour);
  scoped(pen, () => {
    pen.translate(0, 26);
    plate(pen, circle(64), { metal: 'gold', reach: 64, thick: 5, isTurned: true });
    // Dots of radius 2 stand ten degrees apart at 56, which puts them on the bare metal between
    // the enamel's edge at 49 and the rim at 64.
    for (let at = 0; at < 36; at += 1) {
      const angle = (at / 36) * Math.PI * 2;
      raised(pen, moved(circle(2), Math.cos(angle) * 56, Math.sin(angle) * 56), 'gold', 3);
    }
    enamel(pen, circle(49), 49, colour);
    // The middle card comes last and overlaps the two at its sides. Its x of 0 also makes it the
    // gold one.
    for (const [x, turn] of [
      [-13, -16],
      [13, 16],
      [0, 0],
    ] as const) {
      const card = moved(rounded(23, 35, 3.5), x, 14, 1, turn);
      raised(pen, card, x ? 'silver' : 'gold', 24);
    }
    star(pen, 0, 14, 9, mix(deepen(colour), '#12042e', 0.4));
    raised(pen, moved(crown, 0, -20, 0.72), 'gold', 22);
  });
}

/** For the fans of one member: a pleated rosette in the member's colour, with the initial. */
function rosette(pen: Pen, { colour, letter = '' }: BadgePicture) {
  scoped(pen, () => {
    pen.translate(0, 4);
    tail(pen, 20, 34, 92, colour);
    tail(pen, -20, 34, 92, colour);
  });
  scoped(pen, () => {
    pen.translate(0, -16);
    const dark = mix(deepen(colour), '#12042e', 0.35);
    const pleats = 22;
    // The larger ring is laid first. The lighter one reaches 58 + 9.5 = 67.5 and so leaves the
    // outer 13.5 units of the first, which reaches 81, in sight.
    for (const [radius, size, light] of [
      [70, 11, 0],
      [58, 9.5, 0.28],
    ] as const) {
      // Circles and disc are gathered in one path, so they fill as one shape with one shadow
      // around the scalloped edge, and the same path can clip the folds.
      const edge = new Path2D();
      for (let at = 0; at < pleats; at += 1) {
        const angle = (at / pleats) * Math.PI * 2;
        edge.addPath(moved(circle(size), Math.cos(angle) * radius, Math.sin(angle) * radius));
      }
      edge.addPath(circle(radius));
      scoped(pen, () => {
        pen.shadowColor = 'rgba(4,2,16,0.5)';
        // A canvas doesn't scale shadows with its transform, so the blur is multiplied by the
        // scale: on a sheet of 400 the scale is 2 and 8 becomes 16. This needs a pen that isn't
        // turned, as `a` is the plain scale only then.
        pen.shadowBlur = 8 * pen.getTransform().a;
        pen.fillStyle = mix(colour, '#ffffff', light);
        pen.fill(edge);
      });
      scoped(pen, () => {
        // The wedges run out to 90, past both rings, and the clip cuts them off along the
        // scallops.
        pen.clip(edge);
        for (let at = 0; at < pleats; at += 1) {
          // The half step puts a fold between two neighbouring scallops instead of through the
          // middle of one.
          const angle = ((at + 0.5) / pleats) * Math.PI * 2;
          pen.beginPath();
          pen.moveTo(0, 0);
          pen.arc(0, 0, 90, angle - 0.012, angle + 0.085);
          pen.fillStyle = alpha(dark, 0.62);
          pen.fill();
          pen.beginPath();
          pen.moveTo(0, 0);
          pen.arc(0, 0, 90, angle + 0.13, angle + 0.2);
          pen.fillStyle = alpha('#ffffff', 0.35);
          pen.fill();
        }
      });
    }
    plate(pen, circle(46), { metal: 'gold', reach: 46, thick: 3.5, isTurned: true });
    enamel(pen, circle(37), 37, mix(colour, dark, 0.55));
    raised(pen, words(letter, 38, 1.45), 'gold', 24);
  });
}

/** For completed grids: nine tiles set in silver. */
function lattice(pen: Pen, { colour }: BadgePicture) {
  laurel(pen, 76, 'gold', 7);
  scoped(pen, () => {
    pen.translate(0, -7);
    pen.scale(1.13, 1.13);
    // From here on the axes run diagonally, so the rows of tiles form a diamond.
    pen.rotate(Math.PI / 4);
    plate(pen, moved(rounded(110, 110, 17), 3, 3), { metal: 'silver', reach: 68, thick: 0 });
    plate(pen, rounded(106, 106, 15), { metal: 'silver', reach: 66, thick: 0 });
    plate(pen, rounded(95, 95, 10), { metal: 'silver', reach: 62, thick: 0 });
    for (const x of [-1, 0, 1])
      for (const y of [-1, 0, 1])
        scoped(pen, () => {
          pen.translate(x * 29, y * 29);
          // The middle tile keeps its own colour whatever the badge's is. For the others x + y + 2
          // runs from 0 to 4, so the share of white rises from 0.08 at the top corner of the
          // diamond to 0.36 at the foot.
          const isMiddle = !x && !y;
          enamel(
            pen,
            rounded(25, 25, 5),
            16,
            isMiddle ? '#ffc21c' : mix(colour, '#ffffff', 0.08 + (x + y + 2) * 0.07),
          );
        });
    // Turned back, or the star would lean with the tiles.
    pen.rotate(-Math.PI / 4);
    raised(pen, corners(5, 11, 5, 1), 'silver', 12);
  });
}

/** For votes: a sun around a Vuno coin. */
function sun(pen: Pen, { colour }: BadgePicture) {
  // Half a step of turn, one fourteenth of pi, lets the rose points show between the gold ones
  // laid over them.
  plate(pen, corners(14, 92, 62, 2, Math.PI / 14), { metal: 'rose', reach: 90, thick: 3 });
  plate(pen, corners(14, 92, 56, 2), { metal: 'gold', reach: 90, thick: 4 });
  plate(pen, circle(56), { metal: 'gold', reach: 56, thick: 2, isTurned: true });
  enamel(pen, circle(47), 47, colour);
  plate(pen, circle(33), { metal: 'gold', reach: 33, thick: 3, isTurned: true });
  enamel(pen, circle(27.5), 27.5, '#d98a06');
  // `moved` doesn't scale its shift, so the mark's middle at (31.5, 31) has to be multiplied by
  // 0.78 here to land on the origin.
  raised(pen, moved(new Path2D(TAVIO_MARK), -31.5 * 0.78, -31 * 0.78, 0.78), 'silver', 26);
  for (let at = 0; at < 8; at += 1) {
    // The stars start half a step off the axes, at a radius of 40, midway between the coin's rim
    // at 33 and the enamel's edge at 47.
    const angle = ((at + 0.5) / 8) * Math.PI * 2;
    star(pen, Math.cos(angle) * 40, Math.sin(angle) * 40, 4, '#ffffff', 0.9);
  }
}

/** For those who were there most often: light sticks crossed on a shield. */
function shield(pen: Pen, { colour }: BadgePicture) {
  const shape = new Path2D(
    'M0 -74C18 -62 40 -58 60 -60C64 -8 50 42 0 70C-50 42 -64 -8 -60 -60C-40 -58 -18 -62 0 -74Z',
  );
  scoped(pen, () => {
    pen.translate(0, 4);
    laurel(pen, 79, 'gold', 8);
  });
  plate(pen, shape, { metal: 'silver', reach: 72, thick: 4 });
  enamel(pen, moved(shape, 0, -1, 0.84), 62, colour);
  for (const side of [-1, 1])
    scoped(pen, () => {
      pen.translate(0, 16);
      pen.rotate((side * 38 * Math.PI) / 180);
      raised(pen, moved(rounded(9, 62, 3), 0, -2), 'silver', 26);
      // This comes after the turn, so it runs along the stick and not straight up. The stick's
      // upper end is at -33, and a head of radius 15.5 around -41 covers it.
      pen.translate(0, -41);
      glow(pen, [0, 0], 30, '#ffffff', 0.75);
      raised(pen, circle(15.5), 'gold', 16);
      enamel(pen, circle(12.5), 12.5, '#fff0b8');
    });
  raised(pen, moved(corners(5, 14, 6.2, 1), 0, -47), 'gold', 14);
  ribbonBand(pen, 'TOP 50', colour);
}

/** A ribbon with words across the foot of a badge. */
function ribbonBand(pen: Pen, text: string, colour: string) {
  const dark = mix(deepen(colour), '#12042e', 0.45);
  scoped(pen, () => {
    pen.translate(0, 66);
    // The tails begin at 44 and the band reaches 58, so their inner ends are hidden and 20 units
    // show on either side. Filled before the shadow is set, they cast none but receive the band's.
    for (const side of [-1, 1]) {
      pen.fillStyle = dark;
      pen.fill(
        new Path2D(`M${side * 44} -6H${side * 78}L${side * 69} 7L${side * 78} 20H${side * 44}Z`),
      );
    }
    pen.shadowColor = 'rgba(4,2,16,0.5)';
    pen.shadowBlur = 6 * pen.getTransform().a;
    pen.fillStyle = linear(
      pen,
      [-58, -14],
      [58, 14],
      [
        [0, mix(colour, '#ffffff', 0.15)],
        [0.4, mix(colour, '#ffffff', 0.4)],
        [1, mix(colour, dark, 0.3)],
      ],
    );
    pen.fill(rounded(116, 27, 3));
    // Without this the letters would cast a shadow on the band too.
    pen.shadowColor = 'transparent';
    pen.fillStyle = dark;
    pen.fill(words(text, 12, 1.25));
  });
}

/** The first grid of a season: a cut stone in the season's colour. */
function gem(pen: Pen, { colour }: BadgePicture) {
  plate(pen, corners(6, 92, 92, 14), { metal: 'gold', reach: 88, thick: 5 });
  plate(pen, corners(6, 80, 80, 10), { metal: 'gold', reach: 78, thick: 0 });
  const dark = mix(deepen(colour), '#12042e', 0.35);
  // Points count clockwise from the top in sixths of a turn, and `shift` is a part of such a step.
  // Index 6 falls on index 0 again, so `side + 1` needs no wrapping.
  const at = (index: number, radius: number, shift = 0): Point => {
    const angle = ((index + shift) / 6) * Math.PI * 2 - Math.PI / 2;
    return [Math.cos(angle) * radius, Math.sin(angle) * radius];
  };
  // On an empty path the first lineTo only sets the starting point. A light above 0 mixes towards
  // white, and one below 0 towards the dark tone by the same amount.
  const facet = (points: readonly Point[], light: number) => {
    pen.beginPath();
    for (const point of points) pen.lineTo(...point);
    pen.closePath();
    const fill = light > 0 ? mix(colour, '#ffffff', light) : mix(colour, dark, -light);
    pen.fillStyle = fill;
    pen.fill();
    pen.lineWidth = 0.7;
    pen.strokeStyle = alpha('#ffffff', 0.35);
    pen.stroke();
  };
  // One light for each side, clockwise from the upper right: the upper left is brightest with 0.6,
  // the lower left darkest with -0.9.
  const lights = [0.35, -0.15, -0.75, -0.9, -0.35, 0.6];
  for (let side = 0; side < 6; side += 1) {
    const light = lights[side]!;
    const [a, b, middle] = [at(side, 72), at(side + 1, 72), at(side, 46, 0.5)];
    // Four facets share a side's light in different strengths, so that their edges can be told
    // apart. For 0.6 they get 0.48, 0.45, 0.26 and 0.34.
    facet([a, b, middle], light * 0.8);
    facet([at(side, 72), middle, at(side, 34)], light * 0.55 + 0.12);
    facet([at(side + 1, 72), middle, at(side + 1, 34)], light * 0.6 - 0.1);
    facet([at(side, 34), middle, at(side + 1, 34)], 0.16 + light * 0.3);
  }
  facet(
    [0, 1, 2, 3, 4, 5].map((side) => at(side, 34)),
    0.32,
  );
  for (const x of [-1, 0, 1])
    for (const y of [-1, 0, 1]) {
      const cell = moved(rounded(9.5, 13, 2), x * 12.5, y * 16);
      pen.fillStyle = x || y ? 'rgba(255,255,255,0.9)' : '#ffd23d';
      pen.fill(cell);
    }
  for (let side = 0; side < 6; side += 1)
    raised(pen, moved(circle(5.5), ...at(side, 74)), 'gold', 7);
  star(pen, -34, -44, 15, '#ffffff', 0.95);
  star(pen, 44, 26, 7, '#ffffff', 0.8);
}

const heartShape = new Path2D(
  'M0 72C-46 40 -84 8 -84 -28C-84 -56 -63 -74 -40 -74C-22 -74 -8 -64 0 -50C8 -64 22 -74 40 -74C63 -74 84 -56 84 -28C84 8 46 40 0 72Z',
);

/** For a vote that was cast. */
function heart(pen: Pen, { colour }: BadgePicture) {
  scoped(pen, () => {
    pen.translate(0, 4);
    plate(pen, heartShape, { metal: 'rose', reach: 84, thick: 5 });
    enamel(pen, moved(heartShape, 0, -2, 0.85), 74, mix(colour, '#ff5fa8', 0.45));
    pen.translate(0, -12);
    pen.scale(1.32, 1.32);
    const ballot = rounded(52, 40, 5);
    raised(pen, moved(ballot, 0, 14), 'silver', 34);
    pen.fillStyle = mix(deepen(colour), '#12042e', 0.4);
    pen.fill(moved(rounded(32, 4.5, 2), 0, 2));
    scoped(pen, () => {
      // The clip is set before the paper is moved and tilted, so its lower edge stays level at 2,
      // the middle of the slot. The paper would reach to about 4 and is cut there, as if it were
      // halfway in.
      pen.beginPath();
      pen.rect(-60, -80, 120, 82);
      pen.clip();
      pen.translate(2, -13);
      pen.rotate(0.1);
      raised(pen, rounded(26, 34, 3), 'gold', 22);
      pen.beginPath();
      pen.moveTo(-6, -2);
      pen.lineTo(-1, 4);
      pen.lineTo(8, -8);
      pen.lineWidth = 4;
      pen.strokeStyle = '#5f3204';
      pen.stroke();
    });
    star(pen, 0, 20, 8, mix(deepen(colour), '#12042e', 0.3));
  });
}

/** For a guest: the ticket, in metal. */
function ticket(pen: Pen, { colour }: BadgePicture) {
  const outline = (grow: number) => {
    // Width and height are measured from the middle, so 80 makes a ticket 160 wide. As the outline
    // grows its bites shrink: 2 gives 82, 48 and 9, and -6 gives 74, 40 and 13, which leaves a rim
    // around the enamel.
    const [width, height, bite] = [80 + grow, 46 + grow, 10 - grow / 2];
    return new Path2D(
      `M${-width} ${-height}H${width}V${-bite}A${bite} ${bite} 0 0 0 ${width} ${bite}V${height}H${-width}V${bite}A${bite} ${bite} 0 0 0 ${-width} ${-bite}Z`,
    );
  };
  scoped(pen, () => {
    pen.rotate(-0.28);
    scoped(pen, () => {
      // Added to the outer turn of -0.28, this leaves the silver ticket at 0.14, leaning the other
      // way behind the gold one.
      pen.rotate(0.42);
      plate(pen, outline(0), { metal: 'silver', reach: 84, thick: 3 });
    });
    plate(pen, outline(2), { metal: 'gold', reach: 84, thick: 4 });
    enamel(pen, outline(-6), 70, colour);
    pen.setLineDash([3, 5]);
    pen.lineWidth = 2.4;
    pen.strokeStyle = 'rgba(255,255,255,0.85)';
    pen.beginPath();
    pen.moveTo(30, -36);
    pen.lineTo(30, 36);
    pen.stroke();
    // Dashes stay set on the pen, so they are cleared before the star is drawn.
    pen.setLineDash([]);
    raised(pen, moved(corners(5, 27, 12.5, 2), -22, 0), 'gold', 26);
    for (const [at, width] of [2, 4, 2, 3, 5, 2].entries()) {
      pen.fillStyle = 'rgba(255,255,255,0.9)';
      pen.fillRect(39, -25 + at * 8.8, 17, width);
    }
  });
}

/**
 * The type asks for a painter for each BadgeShape, so a new shape doesn't compile until it has one
 * here.
 */
const shapes: Readonly<Record<BadgeShape, (pen: Pen, badge: BadgePicture) => void>> = {
  medal,
  rosette,
  lattice,
  sun,
  shield,
  gem,
  heart,
  ticket,
};

/** The same in every keepsake, so that texts can be set into it later. */
const GROUND = '#171c20';
const KEEPSAKE: readonly [width: number, height: number] = [720, 900];

/** The picture that a fan saves: the badge, and room for its title and the date. */
export function drawKeepsake(size: number, badge: BadgePicture): Pen {
  const [width, height] = KEEPSAKE;
  const pen = layer(size, (size * height) / width);
  // What follows is in units of the 720 by 900 card, whatever `size` is.
  pen.scale(size / width, size / width);
  pen.fillStyle = GROUND;
  pen.fillRect(0, 0, width, height);
  const deep = mix(GROUND, badge.colour, 0.16);
  pen.fillStyle = deep;
  pen.beginPath();
  pen.arc(width / 2, 330, 290, 0, Math.PI * 2);
  pen.fill();
  pen.fillStyle = mix(GROUND, badge.colour, 0.26);
  pen.beginPath();
  pen.arc(width / 2, 330, 236, 0, Math.PI * 2);
  pen.fill();
  // The badge gets its own sheet with the pixels it will cover, rounded up: for a size of 1440
  // that is 880. Placed at 140 and 110 with a side of 440, its middle is (360, 330), the same as
  // that of the discs.
  pen.drawImage(drawBadge(Math.ceil((size * 440) / width), badge).canvas, 140, 110, 440, 440);
  pen.fillStyle = badge.colour;
  drawWord(pen, badge.artist, hands[badge.artist]!, [width / 2, 834], 24, 'middle');
  return pen;
}

/** Texts in the places that `put` gives them, on the keepsake's ground. */
function printed(width: number, height: number, put: (pen: Pen) => void): Pen {
  // Twice as large, as everything is drawn.
  const pen = layer(width * 2, height * 2);
  pen.scale(2, 2);
  pen.fillStyle = GROUND;
  pen.fillRect(0, 0, width, height);
  put(pen);
  return pen;
}

/** The signs of a date, side by side. */
export function drawDigits(): Pen {
  const { digit, height, signs } = dateLine;
  return printed(digit * signs.length, height, (pen) => {
    // A sign stands in the middle of its cell: the third, at index 2, is set around 2.5 * `digit`.
    // Its place in `signs` is therefore all that is needed to find it in the strip.
    for (const [at, sign] of [...signs].entries())
      setLines(pen, sign, [(at + 0.5) * digit, 33], digit, {
        language: 'en',
        size: 34,
        weight: 500,
        colour: '#acb7bf',
      });
  });
}

/** Titles of badges, one below the other. */
export function drawTitles(titles: readonly string[]): Pen {
  const { height } = titleLine;
  return printed(KEEPSAKE[0], height * titles.length, (pen) => {
    // Rows follow the order of `titles`, and row `at` begins at `at * height`. The strip is as
    // wide as the keepsake, and the 80 units taken off leave 40 free on either side of a title.
    for (const [at, title] of titles.entries())
      setLines(pen, title, [KEEPSAKE[0] / 2, at * height + 52], KEEPSAKE[0] - 80, {
        language: 'en',
        size: 46,
        weight: 600,
        colour: '#fbfbfb',
      });
  });
}

export function drawBadge(size: number, badge: BadgePicture): Pen {
  const pen = layer(size, size);
  pen.scale(size / 200, size / 200);
  // Moved after scaling, so 100 means half the sheet at any size.
  pen.translate(100, 100);
  shapes[badge.shape](pen, badge);
  return pen;
}
