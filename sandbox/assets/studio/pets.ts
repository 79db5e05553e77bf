/*
 * Paints a cat or dog from vector shapes and returns it as a `Setting`, a function that draws into
 * the view it is given. `pet` paints the sofa first and the animal over it, while `sittingPet`
 * paints no background, so it can follow another place. One body serves both animals, and the
 * coat's `ears` decide more than the ears. What covers what depends on the order of painting
 * alone.
 */
import { alpha, glow, linear, mix, scoped, soft } from './brush';
import { backdrop, lights, type Setting } from './settings';
import { oval } from './stills';

/**
 * `ears` picks the animal: 'pointed' also brings narrow pupils, a pink nose and whiskers,
 * 'hanging' brings wide pupils and a dark nose.
 */
export interface Coat {
  fur: string;
  patch: string;
  eyes: string;
  ears: 'pointed' | 'hanging';
}

const sofa: Setting = (view) => {
  const { pen, width, height } = view;
  backdrop(view, [
    [0, '#f6d8c8'],
    [0.55, '#e8b4b8'],
    [1, '#a878a8'],
  ]);
  glow(pen, [width * 0.86, height * 0.12], width * 0.7, '#fff4dc', 0.9, 'screen');
  soft(pen, 9, () => {
    pen.fillStyle = '#8f6aa8';
    pen.beginPath();
    // Begins 40 left of the view and is 80 wider, so the sides and part of the round corners fall
    // outside the picture.
    pen.roundRect(-40, height * 0.42, width + 80, height, 90);
    pen.fill();
    pen.fillStyle = '#ffd98a';
    pen.beginPath();
    pen.roundRect(width * 0.62, height * 0.34, width * 0.42, width * 0.36, 50);
    pen.fill();
  });
  lights(view, 9, ['#fff4dc', '#ffd0e0'], [0.02, 0.4], [14, 40]);
};

/** Somebody's cat or dog, which looks into the lens. */
export const sittingPet =
  ({ fur, patch, eyes, ears }: Coat): Setting =>
  ({ pen, width, height }) => {
    // Line and shade colours are derived from the fur, so a new coat needs no colours for them.
    const ink = mix(fur, '#2a1018', 0.72);
    const dark = mix(fur, '#6a3a4a', 0.3);
    // Strokes before it fills, so an opaque fill hides the inner half of the line and 3.5 of the 7
    // units stay visible. The ink stays set as stroke colour afterwards, which the toes rely on.
    const outline = (path: Path2D, fill: string | CanvasGradient) => {
      pen.lineWidth = 7;
      pen.strokeStyle = ink;
      pen.stroke(path);
      pen.fillStyle = fill;
      pen.fill(path);
    };
    scoped(pen, () => {
      pen.translate(width * 0.48, height * 0.42);
      // Both axes scale by the width, which keeps the proportions. In a view of 860 by 1200 one
      // unit is one pixel, the origin lies at y 504 and the paws end at 504 + 620 = 1124; a much
      // lower view cuts them off.
      pen.scale(width / 860, width / 860);
      soft(pen, 16, () => oval(pen, [0, 560], 380, 60, alpha('#3a1a4a', 0.5)));
      const tall = linear(
        pen,
        [-200, 100],
        [240, 600],
        [
          [0, mix(fur, '#ffffff', 0.3)],
          [0.5, fur],
          [1, dark],
        ],
      );
      outline(
        new Path2D(
          'M-170 150C-270 330 -310 560 -250 616C-200 646 200 646 250 616C310 560 270 330 170 150C60 230 -60 230 -170 150Z',
        ),
        tall,
      );
      outline(new Path2D('M0 210C-70 260 -90 380 0 420C90 380 70 260 0 210Z'), patch);
      for (const side of [-1, 1]) {
        const paw = new Path2D();
        // The paws span 22 to 126 on the right and -126 to -22 on the left, which leaves 44 units
        // of chest between them.
        paw.roundRect(side * 74 - 52, 400, 104, 220, 52);
        outline(paw, mix(fur, '#ffffff', 0.25));
        pen.lineWidth = 5;
        for (const toe of [-16, 16]) {
          pen.beginPath();
          pen.moveTo(side * 74 + toe, 586);
          pen.lineTo(side * 74 + toe, 616);
          pen.stroke();
        }
      }
      // Ears lie behind a head that is broader than high.
      for (const side of [-1, 1]) {
        pen.save();
        // Mirrors the left side, so one path written for the right ear does for both.
        pen.scale(side, 1);
        // Only pointed ears are drawn here, before the head covers their roots. Hanging ones fall
        // over the head and so have to wait until it is painted.
        if (ears === 'pointed') {
          outline(
            new Path2D('M60 -150C100 -250 170 -290 196 -280C226 -210 226 -120 206 -60Z'),
            fur,
          );
          pen.fillStyle = '#ffb8c0';
          pen.fill(new Path2D('M104 -160C130 -220 160 -244 182 -244C200 -196 200 -140 188 -100Z'));
        }
        pen.restore();
      }
      outline(
        new Path2D(
          'M0 -184C130 -190 236 -110 236 20C236 150 120 206 0 206C-120 206 -236 150 -236 20C-236 -110 -130 -190 0 -184Z',
        ),
        linear(
          pen,
          [200, -160],
          [-200, 200],
          [
            [0, mix(fur, '#ffffff', 0.45)],
            [0.5, fur],
            [1, dark],
          ],
        ),
      );
      pen.fillStyle = patch;
      pen.fill(
        new Path2D(
          'M0 -40C34 -36 36 20 70 44C150 90 110 198 0 198C-110 198 -150 90 -70 44C-36 20 -34 -36 0 -40Z',
        ),
      );
      for (const side of [-1, 1]) {
        pen.save();
        pen.scale(side, 1);
        if (ears === 'hanging')
          outline(
            new Path2D(
              'M110 -160C200 -190 290 -90 282 60C278 130 210 140 200 70C196 0 170 -70 110 -160Z',
            ),
            dark,
          );
        oval(pen, [104, 6], 46, 52, ink);
        oval(pen, [104, 8], 40, 46, eyes);
        oval(pen, [104, 8], ears === 'pointed' ? 20 : 27, 36, '#160a12');
        // The mirror has to end before the highlights: they sit at 119 and -89, each 15 to the
        // right of its eye's centre. Mirrored, the left one would land at -119.
        pen.restore();
        // Light falls on both eyes from one side.
        oval(pen, [side * 104 + 15, -13], 13, 14, '#ffffff');
        oval(pen, [side * 104 - 14, 28], 6, 6, alpha('#ffffff', 0.8));
        glow(pen, [side * 150, 84], 50, '#ff8f9f', 0.4, 'multiply', 0.6);
      }
      oval(pen, [0, 70], 22, 15, ears === 'pointed' ? '#f0788a' : '#3a1a20');
      pen.lineWidth = 6;
      pen.strokeStyle = ink;
      pen.stroke(new Path2D('M0 84L0 100C-8 124 -44 122 -50 102M0 100C8 124 44 122 50 102'));
      pen.lineWidth = 3.5;
      pen.strokeStyle = alpha('#ffffff', 0.85);
      if (ears === 'pointed')
        for (const side of [-1, 1])
          for (let hair = 0; hair < 3; hair += 1) {
            // The three hairs start 14 apart, at 88, 102 and 116, and end 38 apart, at 70, 108 and
            // 146, so they fan out.
            pen.beginPath();
            pen.moveTo(side * 120, 88 + hair * 14);
            pen.quadraticCurveTo(side * 210, 74 + hair * 24, side * 292, 70 + hair * 38);
            pen.stroke();
          }
      // A collar with a bell.
      pen.lineWidth = 22;
      pen.strokeStyle = '#8756ff';
      pen.stroke(new Path2D('M-138 176C-60 236 60 236 138 176'));
      oval(pen, [0, 240], 26, 26, '#f0a52e');
      oval(pen, [-6, 233], 12, 10, '#fff0b8');
    });
  };

/** On the sofa. */
export const pet =
  (coat: Coat): Setting =>
  (view) => {
    sofa(view);
    sittingPet(coat)(view);
  };
