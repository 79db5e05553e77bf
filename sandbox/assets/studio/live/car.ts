import { alpha, chance, glow, linear, mix, scoped, soft, type Stops } from '../brush';
import { backdrop, type Setting } from '../settings';

export interface Ride {
  sky: Stops;
  /** Street lamps and the lights of other cars. */
  lamps: readonly string[];
  seat: string;
}

/** The back seat of a car, past whose windows the street runs; `time` is 0 to 1 for a whole film. */
export const car =
  ({ sky, lamps, seat }: Ride, time = 0): Setting =>
  (view) => {
    const { pen, width, height } = view;
    backdrop(view, [
      [0, '#2c2438'],
      [1, '#1a1424'],
    ]);
    const [top, low] = [height * 0.1, height * 0.42];
    const pane = (x: number, wide: number, slant: number) => {
      const path = new Path2D();
      path.moveTo(x + slant, top);
      path.lineTo(x + wide - slant * 0.4, top);
      path.lineTo(x + wide, low);
      path.lineTo(x, low);
      path.closePath();
      return path;
    };
    const panes = [
      pane(-width * 0.1, width * 0.36, width * 0.08),
      pane(width * 0.31, width * 0.38, 0),
      pane(width * 0.74, width * 0.4, 0),
    ];
    soft(pen, 4, () => {
      for (const path of panes)
        scoped(pen, () => {
          pen.clip(path);
          pen.fillStyle = linear(pen, [0, top], [0, low], sky);
          pen.fillRect(0, top, width, low - top);
          // Houses pass slowly, lamps fast; both come round once more with the film.
          const next = chance('street');
          for (let house = 0; house < 12; house += 1) {
            const wide = width * (0.12 + 0.1 * next());
            const tall = (low - top) * (0.3 + 0.4 * next());
            const x = ((house / 6 + time * 2) % 2) * width - wide;
            pen.fillStyle = mix('#241f4a', '#5a3f78', next());
            pen.fillRect(x, low - tall, wide, tall);
            for (let lit = 0; lit < 7; lit += 1) {
              pen.fillStyle = alpha('#ffdca0', 0.75);
              pen.fillRect(
                x + wide * (0.1 + 0.75 * next()),
                low - tall * (0.15 + 0.75 * next()),
                13,
                17,
              );
            }
          }
          for (let lamp = 0; lamp < 12; lamp += 1) {
            const x = ((next() + time * (5 + (lamp % 4))) % 1) * width * 1.3 - width * 0.15;
            const y = low - (low - top) * (0.12 + 0.6 * next());
            glow(pen, [x, y], 54 + 50 * next(), lamps[lamp % lamps.length]!, 0.95, 'screen');
          }
        });
    });
    soft(pen, 3, () => {
      pen.lineWidth = 13;
      pen.strokeStyle = '#120d1c';
      for (const path of panes) pen.stroke(path);
      // The seat with its headrests.
      for (const x of [0.2, 0.8]) {
        pen.fillStyle = linear(
          pen,
          [0, height * 0.3],
          [0, height * 0.6],
          [
            [0, mix(seat, '#ffffff', 0.22)],
            [1, mix(seat, '#0a0614', 0.3)],
          ],
        );
        pen.fillRect(width * x - 46, height * 0.4, 16, 90);
        pen.fillRect(width * x + 30, height * 0.4, 16, 90);
        pen.beginPath();
        pen.roundRect(width * x - 150, height * 0.31, 300, height * 0.105, 56);
        pen.fill();
      }
      pen.beginPath();
      pen.roundRect(-80, height * 0.44, width + 160, height, 110);
      pen.fill();
      pen.lineWidth = 6;
      pen.strokeStyle = alpha('#ffffff', 0.16);
      for (const x of [0.12, 0.5, 0.88]) {
        pen.beginPath();
        pen.moveTo(width * x, height * 0.47);
        pen.lineTo(width * x, height);
        pen.stroke();
      }
    });
    // A lamp that passes also lights the car.
    const passing = 0.5 + 0.5 * Math.sin(time * Math.PI * 2 * 5);
    glow(pen, [width * 0.9, height * 0.2], width * 0.8, lamps[0]!, 0.12 + 0.2 * passing, 'screen');
  };
