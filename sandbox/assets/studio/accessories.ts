import { alpha, glow, linear, mix, scoped, type Pen, type Point } from './brush';
import type { Place } from './head';

export interface Jewel {
  kind: 'drop' | 'hoop' | 'stud' | 'cuff';
  colour: string;
}

export interface Pin {
  kind: 'star' | 'bow' | 'flower' | 'clips';
  colour: string;
}

export function drawJewel(pen: Pen, jewel: Jewel, side: number, shift: number) {
  const x = side * 91 + shift;
  const shine = linear(
    pen,
    [x - 6, 40],
    [x + 6, 90],
    [
      [0, '#ffffff'],
      [0.35, jewel.colour],
      [0.7, mix(jewel.colour, '#140a10', 0.5)],
      [1, '#ffffff'],
    ],
  );
  pen.fillStyle = shine;
  pen.strokeStyle = shine;
  if (jewel.kind === 'hoop') {
    pen.lineWidth = 3.2;
    pen.beginPath();
    pen.ellipse(x, 66, 10, 20, 0, 0, Math.PI * 2);
    pen.stroke();
  } else if (jewel.kind === 'drop') {
    for (let bead = 0; bead < 5; bead += 1) {
      pen.beginPath();
      pen.arc(x, 47 + bead * 8.5, bead === 4 ? 5 : 2.6, 0, Math.PI * 2);
      pen.fill();
    }
    glow(pen, [x, 81], 11, '#ffffff', 0.8, 'screen');
  } else {
    pen.beginPath();
    pen.arc(x, jewel.kind === 'cuff' ? 14 : 44, 4, 0, Math.PI * 2);
    pen.fill();
    glow(pen, [x, 44], 9, '#ffffff', 0.7, 'screen');
  }
}

export function drawPin(pen: Pen, pin: Pin, at: Point) {
  const { colour } = pin;
  const ink = mix(colour, '#2a0d2a', 0.6);
  scoped(pen, () => {
    pen.translate(at[0], at[1]);
    pen.lineWidth = 1.8;
    pen.strokeStyle = ink;
    pen.fillStyle = linear(
      pen,
      [-14, -14],
      [14, 16],
      [
        [0, mix(colour, '#ffffff', 0.75)],
        [0.45, colour],
        [1, mix(colour, ink, 0.35)],
      ],
    );
    const leaf = (angle: number, length: number, width: number) => {
      pen.save();
      pen.rotate(angle);
      pen.beginPath();
      pen.moveTo(0, 0);
      pen.bezierCurveTo(width, -length * 0.3, width, -length, 0, -length);
      pen.bezierCurveTo(-width, -length, -width, -length * 0.3, 0, 0);
      pen.fill();
      pen.stroke();
      pen.restore();
    };
    if (pin.kind === 'star') {
      pen.rotate(0.3);
      pen.beginPath();
      for (let point = 0; point < 10; point += 1) {
        const angle = (point / 10) * Math.PI * 2 - Math.PI / 2;
        const far = point % 2 ? 7.4 : 15;
        pen.lineTo(Math.cos(angle) * far, Math.sin(angle) * far);
      }
      pen.closePath();
      pen.stroke();
      pen.fill();
    } else if (pin.kind === 'flower') {
      for (let petal = 0; petal < 5; petal += 1) leaf((petal / 5) * Math.PI * 2, 15, 9);
      pen.beginPath();
      pen.arc(0, 0, 4.4, 0, Math.PI * 2);
      pen.fillStyle = '#ffe08a';
      pen.fill();
    } else if (pin.kind === 'bow') {
      pen.rotate(0.35);
      for (const side of [-1, 1]) leaf(side * 2.5, 25, 7);
      for (const side of [-1, 1]) leaf(side * 1.4, 24, 12);
      pen.beginPath();
      pen.ellipse(0, 0, 5, 6, 0, 0, Math.PI * 2);
      pen.fill();
      pen.stroke();
    } else {
      for (const [y, angle] of [
        [-6, 0.5],
        [6, 0.62],
      ] as const) {
        pen.save();
        pen.translate(0, y);
        pen.rotate(angle);
        pen.beginPath();
        pen.roundRect(-15, -3, 30, 6, 3);
        pen.fill();
        pen.stroke();
        pen.restore();
      }
    }
  });
}

export function drawHeadset(pen: Pen, place: Place, side: number, ear: number) {
  const mouthpiece = place(side * 32, 92, 22);
  scoped(pen, () => {
    for (const [width, colour] of [
      [3.6, '#17131f'],
      [1.2, '#a9a4bd'],
    ] as const) {
      pen.beginPath();
      pen.moveTo(side * 92 + ear, 26);
      pen.bezierCurveTo(side * 88 + ear, 64, side * 66, 96, ...mouthpiece);
      pen.lineWidth = width;
      pen.strokeStyle = colour;
      pen.stroke();
    }
    pen.translate(...mouthpiece);
    pen.rotate(side * 0.5);
    pen.beginPath();
    pen.ellipse(0, 0, 8.4, 6.4, 0, 0, Math.PI * 2);
    pen.fillStyle = linear(
      pen,
      [-6, -6],
      [6, 6],
      [
        [0, '#5a5470'],
        [1, '#120e1a'],
      ],
    );
    pen.fill();
  });
}

export function drawGlasses(pen: Pen, place: Place, colour: string) {
  scoped(pen, () => {
    for (const side of [-1, 1]) {
      const [x, y] = place(side * 43, 9, 6);
      const wide = Math.abs(place(side * 70, 9)[0] - place(side * 16, 9)[0]) / 2 + 4;
      pen.beginPath();
      pen.ellipse(x, y, wide, 30, 0, 0, Math.PI * 2);
      pen.fillStyle = alpha('#ffffff', 0.1);
      pen.fill();
      pen.lineWidth = 2.8;
      pen.strokeStyle = colour;
      pen.stroke();
      pen.beginPath();
      pen.moveTo(x - wide * 0.55, y + 14);
      pen.lineTo(x - wide * 0.05, y - 20);
      pen.lineWidth = 4;
      pen.strokeStyle = alpha('#ffffff', 0.38);
      pen.stroke();
      pen.beginPath();
      pen.moveTo(x + side * wide, y - 4);
      pen.lineTo(side * 94, 4);
      pen.lineWidth = 2.6;
      pen.strokeStyle = colour;
      pen.stroke();
    }
    pen.beginPath();
    pen.moveTo(...place(-14, 4, 12));
    pen.quadraticCurveTo(...place(0, -3, 18), ...place(14, 4, 12));
    pen.stroke();
  });
}
