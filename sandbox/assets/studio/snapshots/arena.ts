/*
 * Builds a painter for a concert hall, working from back to front: backdrop, blurred stage with
 * its screen, nine light beams, then seven rows of seats. `time` moves the colours of the screen
 * and the beams, while the shades of the seats come from the view's `next`. The beams have to
 * follow the stage they shine over, and the seats come last to stand in front of both.
 */
import { alpha, glow, linear, mix, scoped, soft } from '../brush';
import { backdrop, type Setting } from '../settings';
import { oval } from '../stills';

/** The hall while nobody is there but those who set up the lights; `time` is 0 to 1 for a whole film. */
export const soundCheck =
  (time = 0.1): Setting =>
  (view) => {
    const { pen, width, height, next } = view;
    backdrop(view, [
      [0, '#0c0826'],
      [0.5, '#2a1a5a'],
      [1, '#0e0a22'],
    ]);
    soft(pen, 3, () => {
      pen.fillStyle = '#1a1238';
      pen.fillRect(width * 0.16, height * 0.2, width * 0.68, height * 0.34);
      // The screen shows the colours that are being tried.
      const hue = 0.5 + 0.5 * Math.sin(time * Math.PI * 4);
      // `hue` goes through two cycles per film and is 0.5 at both ends; at `time` 0.1 it is about
      // 0.98.
      pen.fillStyle = linear(
        pen,
        [width * 0.3, 0],
        [width * 0.7, height * 0.5],
        [
          [0, mix('#8756ff', '#ff8fd0', hue)],
          [1, mix('#6fe8ff', '#8756ff', hue)],
        ],
      );
      pen.fillRect(width * 0.3, height * 0.22, width * 0.4, height * 0.22);
      pen.fillStyle = '#0a0718';
      pen.fillRect(width * 0.1, height * 0.5, width * 0.8, height * 0.06);
      // Somebody small stands in the middle and waves.
      pen.fillRect(width * 0.496, height * 0.44, 14, 62);
      oval(pen, [width * 0.501, height * 0.428], 11, 12, '#0a0718');
    });
    for (let lamp = 0; lamp < 9; lamp += 1) {
      const x = width * (0.14 + lamp * 0.09);
      // Even lamps sweep once per film and odd ones twice. Whole numbers bring each beam back to
      // its start at `time` 1, and 0.11 per lamp keeps them out of step.
      const swing = Math.sin((time * (1 + (lamp % 2)) + lamp * 0.11) * Math.PI * 2) * width * 0.26;
      const colour = ['#b48cff', '#ff9ad8', '#8fe0ff'][lamp % 3]!;
      scoped(pen, () => {
        // Screen blending makes crossing beams brighter instead of covering one another.
        pen.globalCompositeOperation = 'screen';
        pen.fillStyle = linear(
          pen,
          [x, height * 0.1],
          [x + swing, height * 0.95],
          [
            [0, alpha(colour, 0.85)],
            [0.5, alpha(colour, 0.28)],
            [1, alpha(colour, 0)],
          ],
        );
        soft(pen, 4, () => {
          pen.beginPath();
          pen.moveTo(x - 4, height * 0.1);
          pen.lineTo(x + 4, height * 0.1);
          pen.lineTo(x + swing + 80, height * 0.95);
          pen.lineTo(x + swing - 80, height * 0.95);
          pen.fill();
        });
      });
      glow(pen, [x, height * 0.1], 40, '#ffffff', 0.95);
    }
    // Empty seats, row by row.
    for (let row = 0; row < 7; row += 1) {
      const part = row / 6;
      const wide = 40 + part * 120;
      // The power of 1.3 crowds the distant rows. Row 0 lies at 0.6 of the height with seats 40
      // wide, row 6 at 0.96 with seats 160 wide.
      const y = height * (0.6 + 0.36 * part ** 1.3);
      // Odd rows shift by half a seat, and starting a seat early closes the left edge: row 1, 60
      // wide, begins at -30.
      for (let x = (row % 2) * wide * 0.5 - wide; x < width + wide; x += wide) {
        pen.fillStyle = linear(
          pen,
          [0, y],
          [0, y + wide],
          [
            [0, mix('#6a4ac0', '#1a1238', 0.3 + 0.3 * next())],
            [1, '#0c0820'],
          ],
        );
        pen.beginPath();
        pen.roundRect(x + wide * 0.06, y, wide * 0.88, wide, wide * 0.2);
        pen.fill();
      }
    }
  };
