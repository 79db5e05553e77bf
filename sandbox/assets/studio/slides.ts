/*
 * Composes square promotional pictures from card fronts, portraits and props. Each slide paints
 * from back to front: a halo, then cards or members, then small ornaments, with sparkles last.
 * Slides ask for cards by id through a callback, and drawSlide supplies it, joining the lookup of
 * the subject to the drawing of the front. Places and sizes are mostly fractions of the slide's
 * size, so the layout holds at different sizes.
 */
import { alpha, between, chance, layer, linear, mix, scoped, type Pen, type Point } from './brush';
import { drawCardFront } from './cardFront';
import type { CardSubject } from './cardStock';
import { stages } from './cast';
import { drawBubble } from './portraits';
import { LILAC, VIOLET, badge, coin, halo, holdCard, sparkle, type Held } from './props';

// The slides of the landing page and their like, cut out to stand on the app's dark ground.

export type CardOf = (id: string) => CardSubject;

/**
 * Size is the side of the square. The callback hands back a finished front for an id; slides
 * without cards simply leave it out of their parameters.
 */
export type Slide = (pen: Pen, size: number, card: (id: string) => Pen) => void;

const collect: Slide = (pen, size, card) => {
  halo(pen, [size / 2, size / 2], size * 0.5, VIOLET, 0.6);
  const hand = [
    'pyxane-static01-fenniko-102d',
    'ondrel-harbor01-caswen-201d',
    'vellora-aurora02-mireth-101d',
    'ondrel-harbor02-tevrin-103d',
    'vellora-mirage01-ilvane-201d',
  ];
  // Matched to the ids above by index, so both lists need the same length. The outer pair comes
  // first and the middle card last, which puts it on top of the fan.
  const places: Held[] = [
    { at: [0.185, 0.55], width: 0.235, turn: -22 },
    { at: [0.815, 0.55], width: 0.235, turn: 22 },
    { at: [0.285, 0.46], width: 0.29, turn: -12 },
    { at: [0.715, 0.46], width: 0.29, turn: 12 },
    { at: [0.5, 0.5], width: 0.37, turn: 0, light: LILAC },
  ];
  hand.forEach((id, index) => {
    const held = places[index]!;
    holdCard(pen, card(id), {
      ...held,
      at: [held.at[0] * size, held.at[1] * size],
      width: held.width * size,
    });
  });
  sparkle(pen, 'collect', 16, size);
};

/** A member's cards around the special one that they give. */
export const gridOf =
  (member: string): Slide =>
  (pen, size, card) => {
    halo(pen, [size / 2, size / 2], size * 0.5, '#ff8fe0', 0.5);
    // Column, row and card id; null draws an empty place. The centre cell is absent because the
    // large card goes there at the end.
    const cells: [number, number, string | null][] = [
      [0, 0, null],
      [1, 0, `${member}-101d`],
      [2, 0, null],
      [0, 1, `${member}-102d`],
      [2, 1, `${member}-103d`],
      [0, 2, null],
      [1, 2, `${member}-104p`],
      [2, 2, null],
    ];
    const width = size * 0.178;
    // Cards are 11 wide to 17 high, and the gap is 0.16 of a card's width both ways. At size 1000
    // a card is 178 by about 275, with steps of about 206 and 304.
    const [stepX, stepY] = [width * 1.16, (width * 17) / 11 + width * 0.16];
    const at = (x: number, y: number): Point => [
      size / 2 + (x - 1) * stepX,
      size / 2 + (y - 1) * stepY,
    ];
    for (const [x, y, id] of cells) {
      const [cx, cy] = at(x, y);
      if (id) {
        holdCard(pen, card(id), { at: [cx, cy], width });
        continue;
      }
      pen.beginPath();
      // 17/22 of the width is half the card's height, which centres the outline on its cell just
      // like a held card.
      pen.roundRect(cx - width / 2, cy - (width * 17) / 22, width, (width * 17) / 11, width * 0.08);
      pen.fillStyle = alpha('#7a5ad8', 0.16);
      pen.fill();
      pen.lineWidth = size * 0.002;
      pen.strokeStyle = alpha(LILAC, 0.5);
      pen.stroke();
    }
    scoped(pen, () => {
      pen.translate(size / 2, size / 2);
      for (let ray = 0; ray < 20; ray += 1) {
        // Turns add up: 20 steps of 18 degrees make the full circle, each ray being drawn straight
        // up from the centre. The surrounding scope keeps the shift and turns away from the card
        // that follows.
        pen.rotate((Math.PI * 2) / 20);
        pen.beginPath();
        pen.moveTo(0, 0);
        pen.lineTo(size * 0.018, -size * (ray % 2 ? 0.42 : 0.34));
        pen.lineTo(-size * 0.018, -size * (ray % 2 ? 0.42 : 0.34));
        pen.fillStyle = linear(
          pen,
          [0, 0],
          [0, -size * 0.42],
          [
            [0, 'rgba(255,240,255,0.85)'],
            [1, 'rgba(255,200,255,0)'],
          ],
        );
        pen.fill();
      }
    });
    // Comes after the rays so that it hides the point where they meet.
    holdCard(pen, card(`${member}-202d`), {
      at: [size / 2, size / 2],
      width: width * 1.5,
      turn: -4,
      light: '#ffd0ff',
    });
    sparkle(pen, 'discover', 22, size);
  };

const tokens: Slide = (pen, size, card) => {
  halo(pen, [size / 2, size * 0.52], size * 0.5, VIOLET, 0.65);
  holdCard(pen, card('vellora-aurora01-yorune-301d'), {
    at: [size * 0.5, size * 0.4],
    width: size * 0.4,
    turn: -7,
    light: '#ffd98a',
  });
  // One sequence feeds both loops, so another coin in the first also changes the stacks.
  const next = chance('tokens');
  for (let at = 0; at < 13; at += 1) {
    // Odd coins go right and even ones left, while up lifts them from 0.84 to 0.14 of the size. Of
    // the 13, seven end up on the left.
    const side = at % 2 ? 1 : -1;
    const up = at / 12;
    coin(
      pen,
      [size * (0.5 + side * (0.32 + 0.1 * Math.sin(up * 5))), size * (0.84 - up * 0.7)],
      size * between(next, 0.026, 0.05),
      between(next, 0.45, 0.98),
      between(next, -50, 50),
    );
  }
  for (const [x, height] of [
    [0.27, 3],
    [0.73, 4],
    [0.5, 5],
  ] as const) {
    // Built from the bottom, so each coin covers part of the one beneath. Five levels put the top
    // one at 0.9 - 4 * 0.034 = 0.764.
    for (let level = 0; level < height; level += 1)
      coin(
        pen,
        [size * x + between(next, -5, 5), size * (0.9 - level * 0.034)],
        size * 0.115,
        0.36,
        between(next, -3, 3),
      );
  }
  sparkle(pen, 'tokens', 14, size);
};

/**
 * The series must be a key of stages, where the panel finds its colours.
 */
type Candidate = readonly [name: string, series: string];

/** Three members stand for election; the one in the middle is chosen. */
export const voteOn =
  (left: Candidate, right: Candidate, middle: Candidate): Slide =>
  (pen, size) => {
    halo(pen, [size / 2, size / 2], size * 0.5, '#5a8aff', 0.5);
    // The chosen one is last on purpose: its wider panel begins at 0.305 of the size, while the
    // left one ends at 0.34, so it overlaps its neighbours.
    const panels = [
      { who: left, x: 0.19, share: 0.46, chosen: false },
      { who: right, x: 0.81, share: 0.38, chosen: false },
      { who: middle, x: 0.5, share: 0.82, chosen: true },
    ];
    for (const panel of panels) {
      const [name, series] = panel.who;
      const stage = stages[series]!;
      const width = size * (panel.chosen ? 0.39 : 0.3);
      const height = width * 1.62;
      // These hide the candidate called left for the rest of the loop; the panels already hold the
      // candidates.
      const [left, top] = [size * panel.x - width / 2, size * 0.5 - height / 2];
      const lit = panel.chosen ? LILAC : '#5a6478';
      scoped(pen, () => {
        pen.shadowColor = alpha(panel.chosen ? VIOLET : '#000000', 0.85);
        pen.shadowBlur = size * 0.05;
        pen.beginPath();
        pen.roundRect(left, top, width, height, width * 0.09);
        pen.fillStyle = linear(
          pen,
          [left, top],
          [left, top + height],
          [
            [0, '#2a333a'],
            [1, '#171c20'],
          ],
        );
        pen.fill();
        // Only the fill casts the shadow. With the blur left on, the border would throw one as
        // well.
        pen.shadowBlur = 0;
        pen.lineWidth = size * (panel.chosen ? 0.006 : 0.003);
        pen.strokeStyle = lit;
        pen.stroke();
      });
      drawBubble(pen, name, series, [left + width / 2, top + width * 0.52], width * 0.36);
      // Full is the part of the track that gets filled, the track being 78% of the panel's width.
      // A share of 0.82 on a panel 390 wide gives about 249.
      const bar = (y: number, full: number, colour: string, thick: number) => {
        pen.beginPath();
        pen.roundRect(left + width * 0.11, y, width * 0.78 * full, thick, thick / 2);
        pen.fillStyle = colour;
        pen.fill();
      };
      const y = top + height * 0.7;
      // The dark track goes first, and the share is then laid over it at the same height.
      bar(y, 1, '#333e45', width * 0.075);
      bar(
        y,
        panel.share,
        panel.chosen ? VIOLET : mix(stage.light.rims[1], '#49565e', 0.5),
        width * 0.075,
      );
      bar(y + width * 0.16, 0.52, '#49565e', width * 0.045);
      bar(y + width * 0.26, 0.34, '#333e45', width * 0.045);
      if (panel.chosen) badge(pen, [left + width * 0.96, top + width * 0.05], width * 0.12, 'tick');
    }
    const next = chance('vote');
    for (let at = 0; at < 7; at += 1) {
      // From 0 to 1 the coins move right from 0.1 to 0.46 of the size and shrink from 0.052 to
      // 0.03, which makes the row recede.
      const t = at / 6;
      coin(
        pen,
        [size * (0.1 + t * 0.36), size * (0.93 - Math.sin(t * Math.PI * 0.62) * 0.14)],
        size * (0.052 - t * 0.022),
        between(next, 0.6, 0.95),
        between(next, -40, 40),
      );
    }
    sparkle(pen, 'vote', 12, size);
  };

const follow: Slide = (pen, size) => {
  halo(pen, [size / 2, size / 2], size * 0.5, '#ff7ab8', 0.45);
  drawBubble(pen, 'Kestan', 'ondrel-harbor02', [size * 0.25, size * 0.36], size * 0.185);
  drawBubble(pen, 'Zelmy', 'pyxane-static02', [size * 0.76, size * 0.33], size * 0.165);
  drawBubble(pen, 'Ilvane', 'vellora-aurora02', [size * 0.53, size * 0.66], size * 0.25);
  // The ticks are placed by hand on the rims of the bubbles: this one is about 0.186 from the
  // first centre, whose bubble is given 0.185. Moving a bubble means moving its tick.
  badge(pen, [size * 0.4, size * 0.47], size * 0.045, 'tick', '#ff6a4d');
  badge(pen, [size * 0.88, size * 0.44], size * 0.042, 'tick', '#1cc88a');
  badge(pen, [size * 0.73, size * 0.84], size * 0.06, 'tick');
  for (const [x, y, r] of [
    [0.5, 0.2, 0.034],
    [0.14, 0.66, 0.044],
    [0.9, 0.62, 0.032],
    [0.21, 0.8, 0.024],
  ] as const)
    badge(pen, [size * x, size * y], size * r, 'heart', '#ec5a9b');
  sparkle(pen, 'follow', 16, size);
};

const news: Slide = (pen, size, card) => {
  halo(pen, [size / 2, size / 2], size * 0.5, VIOLET, 0.6);
  holdCard(pen, card('vellora-aurora02-yorune-202d'), {
    at: [size * 0.28, size * 0.42],
    width: size * 0.36,
    turn: -12,
  });
  holdCard(pen, card('ondrel-harbor01-oskell-201d'), {
    at: [size * 0.72, size * 0.42],
    width: size * 0.36,
    turn: 12,
  });
  // A bell in front, with its sound.
  scoped(pen, () => {
    pen.translate(size * 0.5, size * 0.72);
    // The bell is drawn in units of 1/520 of the slide, so at size 1040 each unit covers two
    // pixels.
    pen.scale(size / 520, size / 520);
    pen.strokeStyle = alpha(LILAC, 0.9);
    pen.lineWidth = 5;
    // The arcs of sound come before the turn below, so they stay level while the bell leans.
    for (const side of [-1, 1])
      for (const r of [92, 112]) {
        pen.beginPath();
        pen.arc(0, -10, r, side > 0 ? -0.45 : Math.PI - 0.45, side > 0 ? 0.45 : Math.PI + 0.45);
        pen.stroke();
      }
    pen.rotate(-0.14);
    pen.shadowColor = alpha('#12042e', 0.7);
    pen.shadowBlur = 40;
    pen.beginPath();
    // The clapper precedes the body, which hides its upper part; only what lies below the rim at
    // 62 shows.
    pen.arc(0, 66, 17, 0, Math.PI * 2);
    pen.fillStyle = '#e0a22e';
    pen.fill();
    pen.beginPath();
    pen.moveTo(0, -78);
    pen.bezierCurveTo(46, -78, 54, -36, 56, 2);
    pen.bezierCurveTo(58, 30, 70, 38, 78, 52);
    pen.quadraticCurveTo(80, 62, 68, 62);
    pen.lineTo(-68, 62);
    pen.quadraticCurveTo(-80, 62, -78, 52);
    pen.bezierCurveTo(-70, 38, -58, 30, -56, 2);
    pen.bezierCurveTo(-54, -36, -46, -78, 0, -78);
    pen.fillStyle = linear(
      pen,
      [-70, -60],
      [70, 60],
      [
        [0, '#fff0b8'],
        [0.35, '#ffd257'],
        [0.75, '#f0a52e'],
        [1, '#b96a14'],
      ],
    );
    pen.fill();
    // Ends the shadow before the knob and the shine, which would otherwise darken the bell under
    // them. The knob keeps the body's gradient.
    pen.shadowBlur = 0;
    pen.beginPath();
    pen.arc(0, -82, 10, 0, Math.PI * 2);
    pen.fill();
    pen.beginPath();
    pen.moveTo(-34, -34);
    pen.bezierCurveTo(-30, -52, -20, -60, -8, -64);
    pen.lineWidth = 9;
    pen.strokeStyle = alpha('#ffffff', 0.8);
    pen.stroke();
  });
  badge(pen, [size * 0.6, size * 0.6], size * 0.042, 'heart', '#ec1260');
  coin(pen, [size * 0.22, size * 0.82], size * 0.06, 0.8, -20);
  coin(pen, [size * 0.8, size * 0.82], size * 0.05, 0.7, 24);
  sparkle(pen, 'news', 14, size);
};

/**
 * The keys are the only names that drawSlide accepts, as its parameter type is taken from this
 * object.
 */
export const slides = {
  'image-login-onboarding-1': collect,
  'image-login-onboarding-2': gridOf('vellora-mirage01-tovelle'),
  'image-login-onboarding-3': tokens,
  'image-login-onboarding-4': voteOn(
    ['Korva', 'pyxane-static02'],
    ['Rhovan', 'ondrel-harbor01'],
    ['Senoa', 'vellora-mirage01'],
  ),
  'image-login-onboarding-5': follow,
  'image-marketing': news,
};

export function drawSlide(size: number, name: keyof typeof slides, subjectOf: CardOf): Pen {
  const pen = layer(size, size);
  // Cards are asked for at 0.46 of the slide, rounded to a whole number, while the widest place
  // for one in these slides is 0.4. Nothing is kept between calls: every request draws the front
  // again.
  slides[name](pen, size, (id) => drawCardFront(Math.round(size * 0.46), subjectOf(id)));
  return pen;
}
