import {
  alpha,
  chance,
  layer,
  linear,
  mix,
  outlined,
  rimLight,
  scoped,
  type Pen,
  type Point,
} from './brush';
import { drawGlasses, drawHeadset, drawJewel, drawPin, type Jewel, type Pin } from './accessories';
import { drawArm, type Arm } from './arms';
import { drawFace, type Expression, type Features } from './face';
import { drawBackHair, drawFrontHair, type Cut } from './hairstyles';
import { placeOn, type Pose } from './head';
import { drawSkinBody, torso, type Build } from './cloth';
import { drawOutfit, type Outfit } from './outfits';

export interface Person {
  look: Features;
  cut: Cut;
  build: Build;
  /** Worn in the hair, on the side where the parting leaves room. */
  pin?: Pin;
  jewel?: Jewel;
}

export interface Light {
  /** Side that the main light comes from, -1 left or 1 right. */
  from: -1 | 1;
  /** Colours of the lights behind, left and right. */
  rims: readonly [string, string];
  /** What the scene throws on the figure, from above and from below. */
  above: string;
  below: string;
  strength?: number;
}

export interface Sitting {
  pose: Pose;
  mood: Expression;
  outfit: Outfit;
  light: Light;
  seed: string;
  /** The point between the eyes, and how large the face is, in the picture's pixels. */
  centre: Point;
  scale: number;
  /** Wind in the hair, towards the picture's right when positive. */
  breeze?: number;
  headset?: boolean;
  glasses?: string;
  /** Lean of the shoulders in degrees. */
  lean?: number;
  /** Raised arms; the others hang out of sight. */
  arms?: readonly Arm[];
}

function drawEar(pen: Pen, person: Person, side: number, shift: number) {
  const { skin } = person.look;
  const x = side * 86 + shift;
  scoped(pen, () => {
    pen.beginPath();
    pen.ellipse(x + side * 5, 20, 13, 27, side * 0.18, 0, Math.PI * 2);
    pen.fillStyle = linear(
      pen,
      [x - 10, 0],
      [x + 14, 40],
      [
        [0, skin.base],
        [1, mix(skin.base, skin.shade, 0.8)],
      ],
    );
    pen.fill();
    pen.beginPath();
    pen.ellipse(x + side * 6, 17, 7, 17, side * 0.18, 0, Math.PI * 2);
    pen.strokeStyle = alpha(skin.deep, 0.45);
    pen.lineWidth = 2.4;
    pen.stroke();
  });
}

/** Lays the shadow of one layer on what another already holds. */
function castShadow(
  on: Pen,
  from: Pen,
  dx: number,
  dy: number,
  blur: number,
  colour: string,
  opacity: number,
) {
  const shade = layer(from.canvas.width, from.canvas.height);
  shade.drawImage(from.canvas, 0, 0);
  shade.globalCompositeOperation = 'source-in';
  shade.fillStyle = colour;
  shade.fillRect(0, 0, from.canvas.width, from.canvas.height);
  scoped(on, () => {
    on.resetTransform();
    on.globalCompositeOperation = 'source-atop';
    on.globalAlpha = opacity;
    on.filter = `blur(${blur}px)`;
    on.drawImage(shade.canvas, dx, dy);
  });
}

/** The person alone, on a clear layer of the given size. */
export function drawFigure(width: number, height: number, person: Person, sitting: Sitting): Pen {
  const { pose, light, scale, centre, seed } = sitting;
  const next = chance(seed);
  const sheet = (leaning: boolean) => {
    const pen = layer(width, height);
    pen.translate(centre[0], centre[1]);
    pen.scale(scale, scale);
    if (leaning) {
      pen.translate(0, 150);
      pen.rotate((pose.roll * Math.PI) / 180);
      pen.translate(0, -150);
    }
    return pen;
  };
  const turn = Math.sin((pose.yaw * Math.PI) / 180);
  const place = placeOn(pose);
  const low = (y: number) => (y < 0 ? y * 0.87 : y);
  const blow = (y: number) => (sitting.breeze ?? 0) * Math.max(0, (y - 30) / 260) ** 1.4;
  const behind = (x: number, y: number): Point => [x * 0.92 - 30 * turn + blow(y) * 1.3, low(y)];
  const beside = (x: number, y: number): Point => [x * 0.92 + 24 * turn + blow(y), low(y)];
  const before = (x: number, y: number): Point => place(x * 0.92, low(y), 12);
  const { skin } = person.look;

  const back = sheet(true);
  drawBackHair(back, behind, person.cut, next);
  const body = sheet(false);
  body.translate(0, -32);
  body.scale(0.86, 0.86);
  body.translate(0, 210);
  body.rotate(((sitting.lean ?? 0) * Math.PI) / 180);
  body.translate(0, -210);
  // The neck follows the head halfway.
  body.save();
  body.transform(1, 0, -Math.tan((pose.roll * Math.PI) / 180) * 0.25, 1, 0, 0);
  drawSkinBody(body, skin, person.build, light.from);
  body.restore();
  // Below the neck it stays where the clothes cover it.
  scoped(body, () => {
    const covered = new Path2D(torso(person.build));
    covered.rect(100, -100, -200, 330);
    body.globalCompositeOperation = 'destination-in';
    body.fill(covered);
  });
  const head = sheet(true);
  for (const side of [-1, 1]) drawEar(head, person, side, -14 * turn);
  drawFace(head, place, person.look, sitting.mood, light.from);
  castShadow(body, head, -light.from * 7 * scale, 27 * scale, 4 * scale, skin.deep, 0.62);
  drawOutfit(body, sitting.outfit, person.build, next, light.from);
  const front = sheet(true);
  drawFrontHair(front, beside, before, person.cut, next);
  castShadow(head, front, -light.from * 4 * scale, 9 * scale, 3.5 * scale, skin.deep, 0.55);
  castShadow(body, front, -light.from * 8 * scale, 12 * scale, 7 * scale, '#1a0a16', 0.45);

  const figure = layer(width, height);
  const hairInk = mix(mix(person.cut.tone.base, '#3a0f3a', 0.35), '#0a0510', 0.7);
  figure.drawImage(outlined(back, 1.5 * scale, hairInk).canvas, 0, 0);
  figure.drawImage(outlined(body, 1.5 * scale, mix(skin.deep, '#1a0a1a', 0.6)).canvas, 0, 0);
  figure.drawImage(head.canvas, 0, 0);
  const jewels = sheet(true);
  if (person.jewel) for (const side of [-1, 1]) drawJewel(jewels, person.jewel, side, -14 * turn);
  if (sitting.glasses) drawGlasses(jewels, place, sitting.glasses);
  if (sitting.headset) drawHeadset(jewels, place, -light.from, -14 * turn);
  figure.drawImage(jewels.canvas, 0, 0);
  figure.drawImage(outlined(front, 1.5 * scale, hairInk).canvas, 0, 0);

  if (person.pin) {
    const pins = sheet(true);
    drawPin(pins, person.pin, before(person.cut.part > 0 ? -74 : 74, -78));
    figure.drawImage(pins.canvas, 0, 0);
  }

  // Scene light: a coloured shade on the far side, colour from above and below, then the lights behind.
  const strength = light.strength ?? 1;
  scoped(figure, () => {
    figure.globalCompositeOperation = 'source-atop';
    const reach = 150 * scale;
    const shade = mix(light.rims[light.from < 0 ? 1 : 0], '#2a1a5c', 0.55);
    figure.fillStyle = linear(
      figure,
      [centre[0] - light.from * reach * -0.05, centre[1]],
      [centre[0] - light.from * reach, centre[1] + reach * 0.3],
      [
        [0, alpha(shade, 0)],
        [0.5, alpha(shade, 0.2 * strength)],
        [1, alpha(shade, 0.5 * strength)],
      ],
    );
    figure.fillRect(0, 0, width, height);
  });
  // Arms reach out of that shade.
  for (const arm of sitting.arms ?? []) {
    const limb = sheet(false);
    drawArm(limb, arm, skin, person.build, sitting.outfit);
    castShadow(figure, limb, -light.from * 6 * scale, 8 * scale, 6 * scale, '#1a0a16', 0.4);
    figure.drawImage(limb.canvas, 0, 0);
  }
  scoped(figure, () => {
    figure.globalCompositeOperation = 'source-atop';
    figure.fillStyle = linear(
      figure,
      [0, 0],
      [0, height],
      [
        [0, alpha(light.above, 0.1 * strength)],
        [0.4, alpha(light.above, 0)],
        [0.62, alpha(light.below, 0)],
        [1, alpha(light.below, 0.42 * strength)],
      ],
    );
    figure.fillRect(0, 0, width, height);
  });
  const rims = [
    rimLight(figure, 5 * scale, 2 * scale, 2 * scale, light.rims[0]),
    rimLight(figure, -5 * scale, 2 * scale, 2 * scale, light.rims[1]),
  ];
  scoped(figure, () => {
    figure.globalCompositeOperation = 'source-atop';
    for (const rim of rims) {
      figure.globalAlpha = 0.8 * strength;
      figure.drawImage(rim.canvas, 0, 0);
    }
  });
  return figure;
}
