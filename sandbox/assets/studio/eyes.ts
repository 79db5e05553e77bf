import { alpha, linear, mix, scoped, soft, type Pen, type Point } from './brush';
import type { Expression, Features } from './face';
import { trace, type Place } from './head';

export function drawEye(pen: Pen, place: Place, side: number, look: Features, mood: Expression) {
  const { eyes, skin } = look;
  const lash = mix(look.brow.colour, '#1c0c14', 0.78);
  const closed = mood.eyes === 'closed' || (mood.eyes === 'wink' && side > 0);
  const s = eyes.size;
  const up = eyes.tilt;
  const grin = Math.max(0, mood.smile);
  const top = -12.5 * eyes.open * s + grin * 1.5 + (mood.eyes === 'lowered' ? 10 : 0);
  const low = 9 + 18 * s * (0.45 + eyes.open * 0.55) - grin * 5;
  const inner: Point = [19, 15];
  const outer: Point = [67, 7 - up];

  if (look.shadow) {
    const tint = look.shadow;
    soft(pen, 4, () => {
      trace(
        pen,
        place,
        [
          [16, 12],
          [24, top - 12, 56, top - 14, 78, -2 - up],
          [74, 16, 66, 22, 60, 24],
          [70, 8, 40, top + 6, 16, 12],
        ],
        side,
      );
      pen.globalCompositeOperation = 'multiply';
      pen.fillStyle = alpha(mix('#ffffff', tint.colour, 0.8), tint.strength);
      pen.fill();
    });
  }

  if (closed) {
    const dip = grin > 0.45 ? -19 : 13;
    const y = grin > 0.45 ? 21 : 10;
    trace(
      pen,
      place,
      [
        [18, y],
        [30, y + dip, 54, y + dip, 71, y - 3 - up],
        [56, y + dip + 5, 32, y + dip + 4.4, 18, y],
      ],
      side,
    );
    pen.fillStyle = lash;
    pen.fill();
    pen.strokeStyle = lash;
    pen.lineWidth = 2.2;
    pen.stroke();
    const long = 4 + look.lashes * 5;
    for (const [x, fall] of [
      [70, 0.2],
      [62, 0.55],
    ] as const) {
      const from = y + (grin > 0.45 ? -3 - (71 - x) * 0.85 : 1 + (71 - x) * 0.5) - up * 0.6;
      trace(
        pen,
        place,
        [
          [x, from],
          [
            x + long * 0.5,
            from + long * fall * 0.3,
            x + long * 0.8,
            from + long * fall * 0.7,
            x + long,
            from + long * fall,
          ],
        ],
        side,
      );
      pen.lineWidth = 1.8;
      pen.stroke();
    }
    return;
  }

  scoped(pen, () => {
    trace(
      pen,
      place,
      [
        inner,
        [22, 0, 30, top, 44, top],
        [57, top, 66, -3 - up, ...outer],
        [66, low - 6, 58, low, 46, low],
        [34, low, 23, 24, ...inner],
      ],
      side,
    );
    pen.clip();
    pen.fillStyle = '#fffafa';
    pen.fillRect(-150, -60, 300, 130);
    const [cx, cy] = place(
      44 * side + mood.gaze[0] * 7,
      5.5 + (1 - eyes.open) * 5 + mood.gaze[1] * 6,
    );
    const narrow = Math.min(
      1,
      Math.abs(place(52 * side, 0)[0] - place(36 * side, 0)[0]) / 16 + 0.05,
    );
    const ry = 21 * s * (0.8 + eyes.open * 0.2);
    pen.translate(cx, cy);
    pen.scale(18.4 * s * narrow, ry);
    const ink = mix(eyes.colour, '#140818', 0.82);
    pen.beginPath();
    pen.arc(0, 0, 1, 0, Math.PI * 2);
    pen.fillStyle = linear(
      pen,
      [0, -1],
      [0, 1],
      [
        [0, ink],
        [0.34, mix(eyes.colour, ink, 0.5)],
        [0.62, eyes.colour],
        [1, mix(eyes.colour, '#ffffff', 0.48)],
      ],
    );
    pen.fill();
    pen.lineWidth = 0.13;
    pen.strokeStyle = ink;
    pen.stroke();
    // A bright bowl below, rays in it, the pupil over them.
    pen.beginPath();
    pen.ellipse(0, 0.46, 0.62, 0.4, 0, 0, Math.PI * 2);
    pen.fillStyle = alpha(mix(eyes.colour, '#ffffff', 0.6), 0.5);
    pen.fill();
    pen.lineWidth = 0.05;
    for (let ray = 0; ray <= 12; ray += 1) {
      const angle = 0.25 + (ray / 12) * (Math.PI - 0.5);
      pen.strokeStyle = alpha(ray % 2 ? '#ffffff' : ink, 0.3);
      pen.beginPath();
      pen.moveTo(Math.cos(angle) * 0.4, Math.sin(angle) * 0.4);
      pen.lineTo(Math.cos(angle) * 0.86, Math.sin(angle) * 0.86);
      pen.stroke();
    }
    pen.beginPath();
    pen.ellipse(0, 0.02, 0.4, 0.46, 0, 0, Math.PI * 2);
    pen.fillStyle = mix(ink, '#05020a', 0.55);
    pen.fill();
    pen.fillStyle = '#ffffff';
    pen.beginPath();
    pen.ellipse(-0.36, -0.36, 0.27, 0.25, -0.5, 0, Math.PI * 2);
    pen.ellipse(0.44, 0.42, 0.13, 0.12, 0, 0, Math.PI * 2);
    pen.fill();
    pen.beginPath();
    pen.ellipse(0.34, -0.52, 0.1, 0.08, 0, 0, Math.PI * 2);
    pen.fillStyle = alpha('#ffffff', 0.7);
    pen.fill();
  });
  // The lid's shade on the eyeball.
  scoped(pen, () => {
    trace(
      pen,
      place,
      [
        inner,
        [22, 0, 30, top, 44, top],
        [57, top, 66, -3 - up, ...outer],
        [60, 2 - up, 56, top + 8, 44, top + 8],
        [32, top + 8, 26, 8, ...inner],
      ],
      side,
    );
    pen.fillStyle = alpha('#6b3a63', 0.34);
    pen.fill();
  });

  const long = look.lashes;
  trace(
    pen,
    place,
    [
      [16, 17],
      [21, 3, 30, top - 2.6 - long * 1.4, 44, top - 3 - long * 1.6],
      [58, top - 3 - long * 1.6, 68, -6 - up, 72 + long * 8, -1 - up * 1.5 - long * 5],
      [74 + long * 2, 3 - up, 70, 9 - up, 66, 13 - up],
      [67, 3 - up, 57, top + 2.6, 44, top + 2.2],
      [32, top + 2.2, 22.4, 5, 16, 17],
    ],
    side,
  );
  pen.fillStyle = linear(pen, place(14 * side, 0), place(80 * side, 0), [
    [0, mix(lash, skin.deep, 0.45)],
    [0.3, lash],
    [0.85, lash],
    [1, mix(lash, skin.deep, 0.35)],
  ]);
  pen.fill();
  if (long > 0.3) {
    pen.fillStyle = lash;
    trace(
      pen,
      place,
      [
        [62, -8 - up],
        [70, -12 - up, 74, -15 - up, 76, -18 - up],
        [74, -10 - up, 71, -5 - up, 68, -2 - up],
      ],
      side,
    );
    pen.fill();
  }
  pen.lineWidth = 1.5;
  pen.strokeStyle = alpha(lash, 0.75);
  trace(
    pen,
    place,
    [
      [67, 13 - up],
      [64, low - 4, 57, low + 0.8, 47, low + 0.8],
    ],
    side,
  );
  pen.stroke();
  pen.strokeStyle = alpha(skin.deep, 0.75);
  trace(
    pen,
    place,
    [
      [25, top * 0.5 - 5],
      [34, top - 11, 56, top - 11, 70, -13 - up],
    ],
    side,
  );
  pen.stroke();
}

export function drawBrow(pen: Pen, place: Place, side: number, look: Features, mood: Expression) {
  const { weight, colour } = look.brow;
  const raised = mood.brows ?? 0;
  const arch = look.brow.arch + Math.max(0, raised) * 5;
  const y = -35 - Math.max(0, mood.smile) * 3 - arch * 0.4 - raised * 5;
  const w = 4.6 * weight;
  trace(
    pen,
    place,
    [
      [19, y],
      [34, y - 3 - arch * 0.5, 50, y - 3.6 - arch, 62, y - 1.6 - arch * 0.8],
      [70, y + 1, 76, y + 6, 80, y + 11],
      [72, y + 6, 64, y + 2 - arch * 0.4, 56, y + w * 0.5 - arch * 0.4],
      [44, y + w * 0.7 - arch * 0.2, 32, y + w * 0.9, 20, y + w],
      [16.5, y + w * 0.8, 16.5, y + 1, 19, y],
    ],
    side,
  );
  pen.fillStyle = alpha(colour, 0.88);
  pen.fill();
}
