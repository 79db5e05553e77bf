/*
 * Paints a walking cat and a sleeping dog out of layered paths. Both functions move the origin to
 * the given point and scale from a design size, so their inner coordinates stay fixed at any
 * `size`. Depth comes from painting order alone: what is farther away goes first and is partly
 * covered later. Most parts go through `inked`, which gives them an outline.
 */
import { alpha, linear, mix, scoped, soft, type Pen, type Point } from '../brush';
import { oval } from '../stills';

/**
 * A canvas stroke is centred on its path, so the fill that follows hides the inner half. The width
 * is doubled for that reason: with `thick` 4 the line is 8 wide and 4 of it show outside.
 */
const inked =
  (pen: Pen, ink: string, thick: number) => (path: Path2D, fill: string | CanvasGradient) => {
    pen.lineWidth = thick * 2;
    pen.strokeStyle = ink;
    pen.stroke(path);
    pen.fillStyle = fill;
    pen.fill(path);
  };

/** A cat from the side, some 460 long, on its way to the right; `step` counts its paces. */
export function walkingCat(pen: Pen, [x, y]: Point, size: number, step: number) {
  const fur = '#f6efe8';
  const ink = '#8a6a72';
  scoped(pen, () => {
    // The body bobs twice per pace, since a leg needs a turn of 2π and this uses 4π. It comes
    // before the scale, so the 5 does not shrink with `size`.
    pen.translate(x, y + 5 * Math.sin(step * Math.PI * 4));
    pen.scale(size / 460, size / 460);
    const put = inked(pen, ink, 4);
    const shade = linear(
      pen,
      [0, -150],
      [0, 120],
      [
        [0, '#ffffff'],
        [0.6, fur],
        [1, '#d8bfc4'],
      ],
    );
    // The foot is lifted only while the cosine is positive, which is when the sine moves it to the
    // right; on its way back it stays at 150. At `step` 0 with `late` 0 it is 26 up in mid swing,
    // at `step` 0.25 it is down and 46 ahead.
    const leg = (from: number, late: number, far: boolean) => {
      const turn = Math.sin((step + late) * Math.PI * 2);
      const lift = Math.max(0, Math.cos((step + late) * Math.PI * 2)) * 26;
      const foot = [from + turn * 46, 150 - lift] as const;
      const path = new Path2D();
      path.moveTo(from - 27, 20);
      path.quadraticCurveTo(from - 24 + turn * 10, 90, foot[0] - 22, foot[1] - 12);
      path.quadraticCurveTo(foot[0] - 26, foot[1] + 12, foot[0] + 6, foot[1] + 12);
      path.quadraticCurveTo(foot[0] + 38, foot[1] + 10, foot[0] + 24, foot[1] - 14);
      path.quadraticCurveTo(from + 24 + turn * 12, 80, from + 27, 20);
      put(path, far ? mix(fur, '#a88a9a', 0.45) : shade);
    };
    // Far legs go before the tail and body, near legs after. Diagonal partners share a `late`:
    // near hind with far front at 0, the other two at 0.5.
    leg(-128, 0.5, true);
    leg(98, 0, true);
    // The tail sways behind it.
    const sway = 26 * Math.sin(step * Math.PI * 2);
    const tail = new Path2D(`M-170 -30C-250 -40 -262 -130 ${-232 + sway} -206`);
    // An open curve can't be filled like the other parts, so a stroke of 42 over one of 50 leaves
    // 4 of ink along both sides.
    pen.lineWidth = 50;
    pen.strokeStyle = ink;
    pen.stroke(tail);
    pen.lineWidth = 42;
    pen.strokeStyle = fur;
    pen.stroke(tail);
    put(
      new Path2D(
        'M-186 -20C-196 -92 -120 -112 -40 -100C40 -92 110 -112 150 -70C176 -30 150 40 100 56C20 76 -90 76 -150 54C-178 42 -186 10 -186 -20Z',
      ),
      shade,
    );
    leg(-140, 0, false);
    leg(104, 0.5, false);
    pen.fillStyle = fur;
    // Plain fur over the tops of the near legs, which end at y 20, hides where they join the body.
    for (const at of [-140, 104]) pen.fillRect(at - 26, 4, 52, 34);
    scoped(pen, () => {
      pen.translate(176, -104 + 5 * Math.sin(step * Math.PI * 4 + 1));
      // Ears come before the head, which covers their lower ends. They are no mirror images: the
      // left base runs from -50 to -12, the right one from -18 to 80.
      for (const [side, colour] of [
        [-1, '#e8d4d4'],
        [1, fur],
      ] as const) {
        put(
          new Path2D(`M${side * 16 - 34} -50L${side * 44 - 6} -122L${side * 46 + 34} -46Z`),
          colour,
        );
        pen.fillStyle = '#ffb8c4';
        pen.fill(new Path2D(`M${side * 22 - 18} -56L${side * 42 - 4} -98L${side * 42 + 20} -54Z`));
      }
      put(
        new Path2D(
          'M0 -78C62 -80 96 -42 94 4C92 48 44 70 2 68C-46 68 -88 46 -88 0C-88 -44 -56 -78 0 -78Z',
        ),
        shade,
      );
      for (const eye of [-12, 58]) {
        oval(pen, [eye, -4], 15, 18, ink);
        oval(pen, [eye, -3], 12, 15, '#6ab8e8');
        oval(pen, [eye + 2, -3], 6, 12, '#1c1424');
        oval(pen, [eye + 5, -10], 4, 4, '#ffffff');
      }
      oval(pen, [30, 20], 8, 6, '#f0788a');
      pen.lineWidth = 4;
      pen.strokeStyle = ink;
      pen.stroke(new Path2D('M30 26C28 38 14 38 10 30M30 26C32 38 46 38 50 30'));
      pen.lineWidth = 18;
      pen.strokeStyle = '#8756ff';
      pen.stroke(new Path2D('M-62 52C-40 78 20 84 52 66'));
      oval(pen, [18, 86], 12, 12, '#f0a52e');
    });
  });
}

/** A dog that sleeps rolled up, some 760 wide. */
export function sleepingDog(pen: Pen, at: Point, size: number, fur: string, patch: string) {
  const ink = mix(fur, '#2a1018', 0.72);
  scoped(pen, () => {
    pen.translate(...at);
    pen.scale(size / 760, size / 760);
    // The shadow goes first, so the dog lies on top of it.
    soft(pen, 18, () => oval(pen, [0, 190], 400, 60, alpha('#3a1a3a', 0.5)));
    const put = inked(pen, ink, 4);
    const coat = linear(
      pen,
      [-200, -220],
      [200, 220],
      [
        [0, mix(fur, '#ffffff', 0.35)],
        [0.5, fur],
        [1, mix(fur, '#4a1a3a', 0.3)],
      ],
    );
    put(
      new Path2D(
        'M-340 60C-380 -120 -200 -240 20 -236C250 -232 390 -100 372 60C360 190 180 204 0 204C-200 204 -320 180 -340 60Z',
      ),
      coat,
    );
    put(
      new Path2D('M330 40C380 130 260 214 90 206C60 204 60 164 96 160C200 160 260 120 268 60Z'),
      patch,
    );
    // Its head lies on the paws.
    put(
      new Path2D(
        'M-330 150C-330 110 -250 104 -150 116C-80 124 -70 190 -120 200C-200 212 -330 206 -330 150Z',
      ),
      patch,
    );
    put(
      new Path2D(
        'M-300 40C-310 -60 -220 -118 -110 -112C0 -108 70 -40 60 50C52 130 -40 160 -130 158C-230 156 -292 120 -300 40Z',
      ),
      coat,
    );
    put(
      new Path2D(
        'M-270 60C-262 10 -190 0 -150 30C-110 60 -110 130 -170 146C-230 156 -276 118 -270 60Z',
      ),
      patch,
    );
    put(
      new Path2D('M0 -90C70 -90 120 0 96 90C80 140 20 130 10 70C6 10 -10 -40 0 -90Z'),
      mix(fur, '#4a2028', 0.3),
    );
    oval(pen, [-232, 66], 27, 20, '#3a1a20');
    oval(pen, [-240, 60], 8, 5, alpha('#ffffff', 0.7));
    pen.lineWidth = 9;
    pen.strokeStyle = ink;
    pen.stroke(new Path2D('M-128 4C-108 22 -76 20 -60 0M-250 92C-240 112 -212 116 -196 102'));
  });
}
