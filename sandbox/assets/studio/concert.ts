import { alpha, between, glow, linear, mix, scoped, soft } from './brush';
import { backdrop, lights, type Setting, type View } from './settings';

/** A stage in its light. */
export const stageIn =
  (colours: readonly [string, string, string]): Setting =>
  (view) => {
    const { pen, width, height, next } = view;
    const [deep, first, second] = colours;
    backdrop(view, [
      [0, deep],
      [0.6, mix(deep, first, 0.5)],
      [1, mix(deep, second, 0.6)],
    ]);
    for (let beam = 0; beam < 11; beam += 1) {
      const x = (beam / 10) * width;
      const lean = between(next, -0.35, 0.35) * width;
      const tint = beam % 2 ? first : second;
      scoped(pen, () => {
        pen.globalCompositeOperation = 'screen';
        pen.fillStyle = linear(
          pen,
          [x, 0],
          [x + lean, height * 0.9],
          [
            [0, alpha(mix(tint, '#ffffff', 0.5), 0.85)],
            [0.3, alpha(tint, 0.4)],
            [1, alpha(tint, 0)],
          ],
        );
        soft(pen, 5, () => {
          pen.beginPath();
          pen.moveTo(x - 5, 0);
          pen.lineTo(x + 5, 0);
          pen.lineTo(x + lean + 90, height * 0.9);
          pen.lineTo(x + lean - 90, height * 0.9);
          pen.fill();
        });
      });
      glow(pen, [x, 4], 44, '#ffffff', 0.95);
    }
    lights(view, 20, [first, second, '#ffffff'], [0.1, 0.8], [5, 16]);
  };

/** Paper that rains on the last song. */
export const confetti =
  (colours: readonly string[]) =>
  ({ pen, width, height, next }: View) => {
    for (let piece = 0; piece < 90; piece += 1) {
      const near = next() ** 3;
      soft(pen, near * 4, () => {
        pen.translate(next() * width, next() * height);
        pen.rotate(next() * 6.3);
        pen.fillStyle = alpha(colours[piece % colours.length]!, 0.92);
        pen.fillRect(-5 - near * 14, -2.5 - near * 5, 10 + near * 28, 5 + near * 11);
      });
    }
  };

/** What the stage sees: a sea of lights, and the first row in front of it. */
export const audience =
  (colours: readonly string[]) =>
  ({ pen, width, height, next }: View) => {
    const dark = '#0d0724';
    pen.fillStyle = linear(
      pen,
      [0, height * 0.4],
      [0, height * 0.56],
      [
        [0, alpha(dark, 0)],
        [1, dark],
      ],
    );
    pen.fillRect(0, height * 0.4, width, height);
    for (let row = 0; row < 20; row += 1) {
      const part = row / 19;
      const y = height * (0.46 + 0.4 * part ** 1.5);
      const r = 1.8 + part * 5;
      for (let x = next() * 20; x < width; x += between(next, 3, 8) * r) {
        const colour = colours[Math.floor(next() * colours.length)]!;
        const at = [x, y + between(next, -2, 2) * r] as const;
        glow(pen, at, r * 4.4, colour, 0.7, 'screen');
        pen.beginPath();
        pen.ellipse(...at, r * 0.7, r * 1.2, 0, 0, Math.PI * 2);
        pen.fillStyle = mix(colour, '#ffffff', 0.75);
        pen.fill();
      }
    }
    for (let x = -20, fan = 0; x < width + 60; x += 118, fan += 1) {
      const y = height * between(next, 0.9, 0.95);
      const reach = height * between(next, 0.68, 0.78);
      const colour = colours[fan % colours.length]!;
      const hand = [x + between(next, 48, 66), reach] as const;
      pen.strokeStyle = dark;
      pen.fillStyle = dark;
      pen.lineWidth = 22;
      pen.beginPath();
      pen.moveTo(x + 44, height);
      pen.quadraticCurveTo(x + 72, y - 40, ...hand);
      pen.stroke();
      pen.beginPath();
      pen.arc(x, y, 38, 0, Math.PI * 2);
      pen.roundRect(x - 58, y + 34, 116, 200, 46);
      pen.fill();
      glow(pen, [hand[0], reach - 44], 100, colour, 0.8, 'screen');
      pen.lineWidth = 15;
      pen.strokeStyle = mix(colour, '#ffffff', 0.7);
      pen.beginPath();
      pen.moveTo(hand[0], reach - 18);
      pen.lineTo(hand[0] + between(next, -10, 14), reach - 74);
      pen.stroke();
    }
  };
