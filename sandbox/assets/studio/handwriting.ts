import { scoped, type Pen, type Point } from './brush';

/** Small letters as a pen writes them, 20 high without their stems, each with its width. */
const letters: Readonly<Record<string, readonly [path: string, width: number]>> = {
  a: ['M15-16C12-21 2-21 1-10C0 0 10 2 15-6L16-19C15-8 15-1 20-1', 21],
  b: ['M3-38L2 0M2-9C5-21 18-20 17-9C16 2 5 2 2-5', 20],
  c: ['M15-16C10-21 1-18 1-9C1 1 11 2 16-4', 18],
  d: ['M15-14C12-21 2-21 1-10C0 0 10 2 15-6L18-38C16-12 16-1 21-1', 22],
  e: ['M2-10C10-9 15-13 13-17C10-22 1-18 1-9C1 1 12 2 18-5', 18],
  f: ['M14-34C8-40 5-34 5-26L4 0M-2-19L13-20', 14],
  g: ['M15-14C12-21 2-21 1-10C0 0 11 1 15-8L16-19C17-2 16 14 7 14C3 14 1 11 2 8', 20],
  h: ['M3-38L2 0M2-9C6-20 14-22 14-13L14 0', 19],
  i: ['M3-19L3-4C3 0 6 1 8-1M4-28L4-27', 11],
  k: ['M3-38L2 0M14-19L3-9L15 0', 18],
  l: ['M3-38L2-4C2 0 5 1 7-1', 10],
  m: ['M2-19L2 0M2-10C5-20 12-21 12-12L12 0M12-10C15-20 22-21 22-12L22 0', 27],
  n: ['M2-19L2 0M2-10C6-20 14-21 14-12L14 0', 19],
  o: ['M9-19C-1-20-1 1 8 0C18 0 18-19 8-19', 19],
  p: ['M2-19L3 14M2-9C5-21 18-20 17-9C16 2 5 2 2-5', 20],
  r: ['M2-19L2 0M2-10C4-17 8-20 13-18', 15],
  s: ['M13-17C8-22 1-18 4-13C7-9 14-9 12-3C10 2 3 1 0-3', 17],
  t: ['M7-32L5-5C5 0 10 1 13-2M0-20L13-21', 15],
  u: ['M2-19C1-6 2 0 7 0C12 0 14-8 14-19C13-8 14-1 18 0', 20],
  v: ['M1-19L7 0L13-19', 16],
  w: ['M1-19L6 0L12-14L18 0L24-19', 27],
  y: ['M2-19C2-8 5-4 9-5C13-6 14-14 14-19C14-4 12 14 4 13C0 12 2 6 8 4', 18],
  z: ['M1-18L14-19L1 0L15-1', 18],
  '1': ['M2-30L9-37L9 0', 14],
  '2': ['M2-30C4-40 18-38 16-27C14-18 6-10 1 0L18-1', 20],
  '♡': ['M14-6C-6-22 4-34 14-22C24-34 34-22 14-6', 30],
  ' ': ['', 13],
};

/** Writes a line from the left end of its base line, in the pen's stroke colour. */
export function handwrite(pen: Pen, text: string, at: Point, size: number) {
  scoped(pen, () => {
    pen.translate(...at);
    pen.scale(size / 20, size / 20);
    pen.lineWidth = 3;
    [...text].forEach((sign, index) => {
      const [path, width] = letters[sign]!;
      // No line of writing is level.
      pen.translate(0, Math.sin(index * 1.7) * 0.9);
      pen.stroke(new Path2D(path));
      pen.translate(width + 2, 0);
    });
  });
}
