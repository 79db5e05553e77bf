// Drawing helpers that every picture shares: seeded chance, colours, layers and light.

export type Pen = CanvasRenderingContext2D;
export type Point = readonly [number, number];
export type Chance = () => number;

/** The same seed always draws the same picture. */
export function chance(seed: string): Chance {
  let state = 2166136261;
  for (const letter of seed) state = Math.imul(state ^ letter.charCodeAt(0), 16777619);
  return () => {
    state = (state + 0x6d2b79f5) | 0;
    let mixed = Math.imul(state ^ (state >>> 15), 1 | state);
    mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed;
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 4294967296;
  };
}

export const between = (next: Chance, low: number, high: number) => low + (high - low) * next();
export const lerp = (from: number, to: number, part: number) => from + (to - from) * part;
export const clamp = (value: number, low = 0, high = 1) => Math.min(high, Math.max(low, value));

type Rgb = [number, number, number];

const channels = (hex: string): Rgb =>
  [1, 3, 5].map((at) => parseInt(hex.slice(at, at + 2), 16)) as Rgb;

/** `part` of `to` in `from`, both "#rrggbb". */
export function mix(from: string, to: string, part: number): string {
  const a = channels(from);
  const b = channels(to);
  return `#${a
    .map((value, at) =>
      Math.round(lerp(value, b[at] ?? 0, clamp(part)))
        .toString(16)
        .padStart(2, '0'),
    )
    .join('')}`;
}

/** The colour as its own shadow: darker and fuller, not greyer. */
export function deepen(hex: string): string {
  return `#${channels(hex)
    .map((value) =>
      Math.round(255 * (value / 255) ** 2.1)
        .toString(16)
        .padStart(2, '0'),
    )
    .join('')}`;
}

export function alpha(hex: string, opacity: number): string {
  return `rgba(${channels(hex).join(',')},${clamp(opacity).toFixed(3)})`;
}

/** How bright a colour looks, 0 to 1. */
function brightness(hex: string): number {
  const [r, g, b] = channels(hex).map((value) => {
    const part = value / 255;
    return part <= 0.04045 ? part / 12.92 : ((part + 0.055) / 1.055) ** 2.4;
  }) as Rgb;
  return 0.2126 * r + 0.7152 * g + 0.0722 * b;
}

/** The colour, darkened until white print stands out on it. */
export function underWhite(hex: string, towards: string): string {
  let colour = hex;
  for (let step = 0; step < 20 && 1.05 / (brightness(colour) + 0.05) < 4.6; step += 1)
    colour = mix(colour, towards, 0.1);
  return colour;
}

export function layer(width: number, height: number): Pen {
  const canvas = document.createElement('canvas');
  canvas.width = Math.ceil(width);
  canvas.height = Math.ceil(height);
  const pen = canvas.getContext('2d');
  if (!pen) throw new Error('This browser draws no 2D canvas.');
  pen.lineCap = 'round';
  pen.lineJoin = 'round';
  return pen;
}

/** Draws with the pen's state put back afterwards. */
export function scoped(pen: Pen, draw: () => void) {
  pen.save();
  draw();
  pen.restore();
}

export type Stops = readonly (readonly [number, string])[];

export function linear(pen: Pen, from: Point, to: Point, stops: Stops) {
  const gradient = pen.createLinearGradient(from[0], from[1], to[0], to[1]);
  for (const [at, colour] of stops) gradient.addColorStop(clamp(at), colour);
  return gradient;
}

export function radial(pen: Pen, centre: Point, radius: number, stops: Stops, inner = 0) {
  const gradient = pen.createRadialGradient(
    centre[0],
    centre[1],
    inner,
    centre[0],
    centre[1],
    radius,
  );
  for (const [at, colour] of stops) gradient.addColorStop(clamp(at), colour);
  return gradient;
}

/** A soft round light (or shade, with the "multiply" mode). */
export function glow(
  pen: Pen,
  centre: Point,
  radius: number,
  colour: string,
  opacity: number,
  mode: GlobalCompositeOperation = 'source-over',
  squeeze = 1,
) {
  scoped(pen, () => {
    pen.globalCompositeOperation = mode;
    pen.translate(centre[0], centre[1]);
    pen.scale(1, squeeze);
    pen.fillStyle = radial(pen, [0, 0], radius, [
      [0, alpha(colour, opacity)],
      [0.45, alpha(colour, opacity * 0.5)],
      [1, alpha(colour, 0)],
    ]);
    pen.fillRect(-radius, -radius, radius * 2, radius * 2);
  });
}

/** The edge of what a layer holds that faces away from (dx, dy), in one colour: light from behind. */
export function rimLight(source: Pen, dx: number, dy: number, blur: number, colour: string): Pen {
  const { width, height } = source.canvas;
  const rim = layer(width, height);
  rim.drawImage(source.canvas, 0, 0);
  rim.globalCompositeOperation = 'source-in';
  rim.fillStyle = colour;
  rim.fillRect(0, 0, width, height);
  rim.globalCompositeOperation = 'destination-out';
  rim.filter = `blur(${blur}px)`;
  rim.drawImage(source.canvas, dx, dy);
  rim.drawImage(source.canvas, dx, dy);
  rim.filter = 'none';
  return rim;
}

/** What a layer holds, with a line drawn around it. */
export function outlined(source: Pen, width: number, colour: string): Pen {
  const sheet = layer(source.canvas.width, source.canvas.height);
  for (let step = 0; step < 12; step += 1) {
    const angle = (step / 12) * Math.PI * 2;
    sheet.drawImage(source.canvas, Math.cos(angle) * width, Math.sin(angle) * width);
  }
  sheet.globalCompositeOperation = 'source-in';
  sheet.fillStyle = colour;
  sheet.fillRect(0, 0, source.canvas.width, source.canvas.height);
  sheet.globalCompositeOperation = 'source-over';
  sheet.drawImage(source.canvas, 0, 0);
  return sheet;
}

/** Draws with edges softened by `blur`, in the pen's own units. */
export function soft(pen: Pen, blur: number, draw: () => void) {
  scoped(pen, () => {
    const t = pen.getTransform();
    pen.filter = `blur(${(blur * Math.hypot(t.a, t.b)).toFixed(2)}px)`;
    draw();
  });
}
