import { between, linear, mix, scoped, underWhite, type Pen, type Point } from './brush';

// What the faces of all cards share: their measures and the stock they are printed on. Cards are drawn
// 300 units wide.

export interface CardSubject {
  artist: string;
  category: 'A' | 'B';
  season: string;
  member: string;
  class: string;
  no: string;
  colour: string;
  seasonColour: string;
  /** Everybody on the card of a whole group. */
  members?: readonly string[];
}

export const CARD_WIDTH = 300;
export const CARD_HEIGHT = (300 * 17) / 11;
export const CORNER = 12;
/** The app prints the number here, along the right edge. */
export const SPINE = 32;

export function roundedCard(pen: Pen, inset = 0, corner = CORNER) {
  pen.beginPath();
  pen.roundRect(inset, inset, CARD_WIDTH - inset * 2, CARD_HEIGHT - inset * 2, corner);
}

export const rainbow = (pen: Pen, from: Point, to: Point, shift: number, strength = 1) => {
  const tints = ['#ffd1ec', '#c9d4ff', '#b8fff0', '#fdffc4', '#ffd3c2', '#e6c9ff'];
  return linear(
    pen,
    from,
    to,
    Array.from(
      { length: 13 },
      (_, at) => [at / 12, mix('#ffffff', tints[(at + shift) % tints.length]!, strength)] as const,
    ),
  );
};

export function fillFrame(pen: Pen, subject: Pick<CardSubject, 'seasonColour'>, deep: string) {
  const frame = underWhite(subject.seasonColour, deep);
  pen.fillStyle = linear(
    pen,
    [0, 0],
    [CARD_WIDTH, CARD_HEIGHT],
    [
      [0, frame],
      [1, mix(frame, deep, 0.4)],
    ],
  );
  pen.fillRect(0, 0, CARD_WIDTH, CARD_HEIGHT);
}

export const GOLD = [
  [0, '#fff3cf'],
  [0.16, '#e0b25c'],
  [0.32, '#fff0c2'],
  [0.5, '#c98f3e'],
  [0.66, '#ffe9b0'],
  [0.84, '#d9a64e'],
  [1, '#fff6da'],
] as const;

/** Faint planes of light, as on prism foil. */
export function facets(pen: Pen, next: () => number) {
  scoped(pen, () => {
    pen.globalCompositeOperation = 'soft-light';
    for (let facet = 0; facet < 26; facet += 1) {
      const [x, y] = [next() * CARD_WIDTH, next() * CARD_HEIGHT];
      pen.beginPath();
      for (let point = 0; point < 3; point += 1)
        pen.lineTo(x + between(next, -90, 90), y + between(next, -90, 90));
      pen.closePath();
      pen.fillStyle = facet % 2 ? 'rgba(255,255,255,0.75)' : 'rgba(120,80,220,0.3)';
      pen.fill();
    }
  });
}
