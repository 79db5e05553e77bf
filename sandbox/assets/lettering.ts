// The house lettering: capitals and digits built from stems, bars, bowls and diagonals, so that each
// artist's word mark is cut from the same alphabet with its own weight, contrast and width.

export interface Hand {
  /** Thickness of upright strokes, and of lying ones. */
  upright: number;
  lying: number;
  /** Width of a common letter; letters are 100 high. */
  width: number;
  /** Space between letters. */
  gap: number;
  /** An A without its bar. */
  openA?: boolean;
}

const number = (value: number) => String(Math.round(value * 100) / 100);
const polygon = (...points: number[]) => {
  const steps: string[] = [];
  for (let at = 0; at < points.length; at += 2)
    steps.push(`${number(points[at]!)} ${number(points[at + 1]!)}`);
  return `M${steps.join('L')}Z`;
};
const box = (x: number, y: number, width: number, height: number) =>
  polygon(x, y, x + width, y, x + width, y + height, x, y + height);

/** Part of an oval band between two angles in degrees, clockwise from three o'clock. */
function band(
  hand: Hand,
  cx: number,
  cy: number,
  rx: number,
  ry: number,
  from = 0,
  to = 360,
): string {
  const [ix, iy] = [rx - hand.upright, ry - hand.lying];
  const point = (angle: number, x: number, y: number) => {
    const turn = (angle * Math.PI) / 180;
    return `${number(cx + Math.cos(turn) * x)} ${number(cy + Math.sin(turn) * y)}`;
  };
  const arc = (x: number, y: number, end: number, large: boolean, sweep: 0 | 1) =>
    `A${number(x)} ${number(y)} 0 ${large ? 1 : 0} ${sweep} ${point(end, x, y)}`;
  if (to - from >= 360) {
    return `M${point(0, rx, ry)}${arc(rx, ry, 180, false, 1)}${arc(rx, ry, 360, false, 1)}ZM${point(0, ix, iy)}${arc(ix, iy, 180, false, 0)}${arc(ix, iy, 0, false, 0)}Z`;
  }
  const large = to - from > 180;
  return `M${point(from, rx, ry)}${arc(rx, ry, to, large, 1)}L${point(to, ix, iy)}${arc(ix, iy, from, large, 0)}Z`;
}

/** Strokes of one letter and its width. */
function letter(sign: string, hand: Hand): [string, number] {
  const { upright: u, lying: l, width: w } = hand;
  const stem = (x: number, from = 0, to = 100) => box(x, from, u, to - from);
  const bar = (y: number, from = 0, to = w) => box(from, y, to - from, l);
  const slant = (top: number, bottom: number, thick = u * 1.08, from = 0, to = 100) =>
    polygon(top, from, top + thick, from, bottom + thick, to, bottom, to);
  const bowl = (from: number, to: number, right = w) => {
    const ry = (to - from) / 2;
    const rx = Math.min(ry, right * 0.62);
    return (
      bar(from, 0, right - rx) +
      bar(to - l, 0, right - rx) +
      band(hand, right - rx, from + ry, rx, ry, -90, 90)
    );
  };
  const d = u * 1.08;
  const round = w * 1.12;
  switch (sign) {
    case 'A': {
      const top = (w * 1.1 - d) / 2;
      return [
        slant(top, 0) + slant(top, w * 1.1 - d) + (hand.openA ? '' : bar(64, w * 0.24, w * 0.86)),
        w * 1.1,
      ];
    }
    case 'B':
      return [stem(0) + bowl(0, 50 + l / 2, w * 0.92) + bowl(50 - l / 2, 100), w];
    case 'C':
      return [band(hand, round / 2, 50, round / 2, 50, 42, 318), round];
    case 'D':
      return [stem(0) + bowl(0, 100, w * 1.04), w * 1.04];
    case 'E':
      return [
        stem(0) + bar(0, 0, w * 0.84) + bar(50 - l / 2, 0, w * 0.74) + bar(100 - l, 0, w * 0.84),
        w * 0.84,
      ];
    case 'F':
      return [stem(0) + bar(0, 0, w * 0.82) + bar(48 - l / 2, 0, w * 0.7), w * 0.8];
    case 'G':
      return [
        band(hand, round / 2, 50, round / 2, 50, 4, 318) + bar(52 - l / 2, round * 0.55, round),
        round,
      ];
    case 'H':
      return [stem(0) + stem(w - u) + bar(50 - l / 2), w];
    case 'I':
      return [stem(0), u];
    case 'J':
      return [stem(w * 0.8 - u, 0, 66) + band(hand, w * 0.4, 66, w * 0.4, 34, 0, 160), w * 0.8];
    case 'K':
      return [
        stem(0) +
          polygon(w * 0.74, 0, w * 0.74 + d, 0, u + d * 0.5, 62, u - 1, 58) +
          polygon(w * 0.34, 38, w * 0.34 + d, 36, w * 0.8 + d, 100, w * 0.8, 100),
        w * 0.8 + d,
      ];
    case 'L':
      return [stem(0) + bar(100 - l, 0, w * 0.78), w * 0.78];
    case 'M':
      return [
        stem(0) +
          stem(w * 1.24 - u) +
          slant(0, (w * 1.24 - d) / 2, d, 0, 78) +
          slant(w * 1.24 - d, (w * 1.24 - d) / 2, d, 0, 78),
        w * 1.24,
      ];
    case 'N':
      return [stem(0) + stem(w - u) + slant(0, w - d), w];
    case 'O':
      return [band(hand, round / 2, 50, round / 2, 50), round];
    case 'P':
      return [stem(0) + bowl(0, 58), w];
    case 'Q':
      return [
        band(hand, round / 2, 50, round / 2, 50) + slant(round * 0.52, round * 0.86, d, 66, 106),
        round,
      ];
    case 'R':
      return [stem(0) + bowl(0, 56) + slant(w * 0.36, w - d, d, 54, 100), w];
    case 'S': {
      const [rx, ry] = [w * 0.48, (100 + l) / 4];
      return [
        band(hand, rx, ry, rx, ry, 90, 330) + band(hand, rx, 100 - ry, rx, ry, -90, 150),
        w * 0.96,
      ];
    }
    case 'T':
      return [bar(0) + stem((w - u) / 2), w];
    case 'U':
      return [stem(0, 0, 56) + stem(w - u, 0, 56) + band(hand, w / 2, 56, w / 2, 44, 0, 180), w];
    case 'V':
      return [slant(0, (w * 1.1 - d) / 2) + slant(w * 1.1 - d, (w * 1.1 - d) / 2), w * 1.1];
    case 'W':
      return [
        slant(0, w * 0.3) +
          slant(w * 0.75 - d / 2, w * 0.3) +
          slant(w * 0.75 - d / 2, w * 1.2 - d) +
          slant(w * 1.5 - d, w * 1.2 - d),
        w * 1.5,
      ];
    case 'X':
      return [slant(0, w - d) + slant(w - d, 0), w];
    case 'Y':
      return [
        slant(0, (w - d) / 2, d, 0, 54) +
          slant(w - d, (w - d) / 2, d, 0, 54) +
          stem((w - u) / 2, 50),
        w,
      ];
    case 'Z':
      return [bar(0) + bar(100 - l) + slant(w - d * 1.2, 0, d * 1.2), w];
    case '0':
      return [band(hand, w * 0.48, 50, w * 0.48, 50), w * 0.96];
    case '1':
      return [
        stem(w * 0.22) + polygon(w * 0.22, 0, w * 0.22 + u, 0, w * 0.22, 26, 0, 26),
        w * 0.22 + u,
      ];
    case '2':
      return [
        band(hand, w * 0.46, 30, w * 0.46, 30, 180, 385) +
          slant(w * 0.8 - d * 0.5, 0, d * 1.1, 38, 100) +
          bar(100 - l, 0, w * 0.92),
        w * 0.92,
      ];
    case '3':
      return [
        band(hand, w * 0.46, 26 + l / 4, w * 0.46, 26 + l / 4, 200, 450) +
          band(hand, w * 0.46, 74 - l / 4, w * 0.46, 26 + l / 4, -90, 160),
        w * 0.92,
      ];
    case '4':
      return [stem(w * 0.62) + bar(66, 0, w * 0.96) + slant(w * 0.62, 0, d, 0, 70), w * 0.96];
    case '5':
      return [
        bar(0, 0, w * 0.84) +
          stem(0, 0, 46) +
          bar(40, 0, w * 0.46) +
          band(hand, w * 0.46, 70, w * 0.46, 30, -90, 150),
        w * 0.92,
      ];
    case '6':
      return [band(hand, w * 0.46, 68, w * 0.46, 32) + slant(w * 0.54, 0, d, 0, 66), w * 0.92];
    case '7':
      return [bar(0, 0, w * 0.9) + slant(w * 0.9 - d, w * 0.2), w * 0.9];
    case '8':
      return [
        band(hand, w * 0.46, 26, w * 0.42, 26 + l / 4) + band(hand, w * 0.46, 72, w * 0.46, 28),
        w * 0.92,
      ];
    case '9':
      return [
        band(hand, w * 0.46, 32, w * 0.46, 32) + slant(w * 0.92 - d, w * 0.3, d, 34, 100),
        w * 0.92,
      ];
    default:
      return ['', w * 0.45];
  }
}

export interface Lettering {
  /** Each letter as an SVG path of filled shapes, with its place on the line. */
  letters: { path: string; x: number; width: number }[];
  width: number;
}

/** A line of capitals, 100 high. */
export function write(text: string, hand: Hand): Lettering {
  let x = 0;
  const letters = [...text.toUpperCase()].map((sign) => {
    const [path, width] = letter(sign, hand);
    const set = { path, x, width };
    x += width + hand.gap;
    return set;
  });
  return { letters, width: Math.max(0, x - hand.gap) };
}
