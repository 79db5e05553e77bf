// Writes the animations: node scripts/draw/animations.mjs [part of a name …]
import { mkdir, writeFile } from 'node:fs/promises';
import { join } from 'node:path';
import gifenc from 'gifenc';
import { compress, pixels } from './compress.mjs';
import { cardLights } from './cardLights.mjs';
import { flipBooks } from './flipBooks.mjs';
import {
  animation,
  drawnUpTo,
  embeddedImage,
  fill,
  group,
  imageLayer,
  moving,
  path,
  shapeLayer,
  stroke,
} from './lottie.mjs';
import { assets, openBoard, parts } from './render.mjs';
import { STAR, chance } from './sparks.mjs';
import { spinStage } from './spinStage.mjs';

const folder = join(assets, 'animations');
await mkdir(folder, { recursive: true });
const write = (name, data) => writeFile(join(folder, name), JSON.stringify(data));
const board = await openBoard();
const svg = (size, body) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${size}" height="${size}" viewBox="0 0 ${size} ${size}">${body}</svg>`;

const markOutlines = [
  ...parts.match(/<g id="tavio-mark">([\s\S]*?)<\/g>/)[1].matchAll(/d="([^"]+)"/g),
].map(([, d]) => d);

async function loading() {
  const outline = (d, index) =>
    group(`shape ${index + 1}`, [
      path(d, { scale: 8, x: 62, y: 64 }),
      drawnUpTo(moving([0, 0], [70, 100])),
      fill('#FFFFFF', moving([70, 0], [100, 100])),
      stroke('#FFFFFF', 8),
    ]);
  const layer = shapeLayer(
    'mark',
    { opacity: moving([100, 100], [109, 0]) },
    markOutlines.map(outline),
  );
  const data = animation({
    name: 'loading',
    width: 640,
    height: 640,
    frameRate: 59.94,
    frames: 110,
    layers: [layer],
  });
  await write('loading_tavio.json', { ...data, svg: loadingPicture() });
}

/** The loading animation as a moving SVG picture, with the same timing. */
function loadingPicture() {
  const at = (frame) => `${((frame / 110) * 100).toFixed(1)}%`;
  const style = [
    'path{fill:#fff;stroke:#fff;stroke-linejoin:round;stroke-dasharray:1;animation:draw 1.835s infinite}',
    '@keyframes draw{',
    '0%{stroke-dashoffset:1;fill-opacity:0;animation-timing-function:ease-in-out}',
    `${at(70)}{stroke-dashoffset:0;fill-opacity:0}`,
    `${at(100)}{stroke-dashoffset:0;fill-opacity:1;opacity:1}`,
    '100%{stroke-dashoffset:0;fill-opacity:1;opacity:0}}',
  ].join('');
  const shapes = markOutlines.map((d) => `<path pathLength="1" d="${d}"/>`).join('');
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="-7.75 -8 80 80"><style>${style}</style>${shapes}</svg>`;
}

async function onboardingArrow() {
  const arrow = await board.draw(
    svg(
      132,
      '<g fill="none" stroke="#FBFBFB" stroke-width="9" stroke-linecap="round" stroke-linejoin="round"><path d="M38 34L66 60L94 34" opacity="0.5"/><path d="M38 66L66 92L94 66"/></g>',
    ),
    1,
  );
  const bounces = (rest, reached) =>
    moving(
      ...Array.from({ length: 11 }, (_, half) => [half * 18, half % 2 === 0 ? rest : reached]),
    );
  await write(
    'attendance_onboarding_arrow.json',
    animation({
      name: 'onboarding arrow',
      width: 132,
      height: 132,
      frameRate: 30,
      frames: 180,
      assets: [embeddedImage('arrow', 132, 132, compress(arrow, 32))],
      layers: [
        imageLayer('arrow', 'arrow', {
          position: bounces([0, 0, 0], [0, 20, 0]),
          opacity: bounces(100, 50),
        }),
      ],
    }),
  );
}

const heartShape =
  'M240 412C166 364 60 278 60 182C60 122 106 78 162 78C194 78 222 92 240 118C258 92 286 78 318 78C374 78 420 122 420 182C420 278 314 364 240 412Z';

async function heart() {
  const body = `<path d="${heartShape}" transform="translate(72 72) scale(0.7)" fill="url(#heart)"/>`;
  const defs =
    '<defs><linearGradient id="heart" x1="0" y1="0" x2="1" y2="1"><stop offset="0" stop-color="#FE94C6"/><stop offset="0.5" stop-color="#EC1260"/><stop offset="1" stop-color="#C00F53"/></linearGradient></defs>';
  const stars = (count, radius, size, colour, turn) =>
    Array.from({ length: count }, (_, index) => {
      const angle = (index / count) * 2 * Math.PI + turn;
      const x = Math.round(240 + radius * Math.cos(angle));
      const y = Math.round(240 + radius * Math.sin(angle));
      return `<use href="#spark" transform="translate(${x} ${y}) scale(${size})" fill="${colour}"/>`;
    }).join('');
  const pictures = {
    body: defs + body,
    shine:
      '<path d="M150 190C150 160 170 142 196 142" fill="none" stroke="#FFFFFF" stroke-width="16" stroke-linecap="round" opacity="0.75"/>',
    ring: '<circle cx="240" cy="240" r="150" fill="none" stroke="#FE94C6" stroke-width="10"/>',
    dots: stars(8, 196, 2.2, '#F1629B', 0),
    sparks: stars(8, 208, 1.3, '#FFD740', Math.PI / 8),
    left: `${defs}<path d="${heartShape}" transform="translate(88 130) scale(0.13)" fill="url(#heart)"/>`,
    right: `${defs}<path d="${heartShape}" transform="translate(330 110) scale(0.16)" fill="url(#heart)"/>`,
    top: `${defs}<path d="${heartShape}" transform="translate(226 30) scale(0.1)" fill="url(#heart)"/>`,
  };
  const images = [];
  for (const [name, drawing] of Object.entries(pictures))
    images.push(
      embeddedImage(name, 480, 480, compress(await board.draw(svg(480, drawing), 1), 64)),
    );

  const middle = { position: [240, 240, 0], anchor: [240, 240, 0] };
  const grow = (...steps) =>
    moving(...steps.map(([frame, percent]) => [frame, [percent, percent, 100]]));
  const beat = grow([0, 0], [7, 118], [11, 94], [15, 103], [19, 100], [28, 100], [35, 70]);
  const fade = moving([28, 100], [35, 0]);
  const rise = (distance) => moving([8, [240, 270, 0]], [32, [240, 240 - distance, 0]]);
  const small = moving([7, 0], [11, 100], [24, 100], [32, 0]);
  await write(
    'heart.json',
    animation({
      name: 'heart',
      width: 480,
      height: 480,
      frameRate: 30,
      frames: 36,
      assets: images,
      layers: [
        imageLayer('shine', 'shine', { ...middle, scale: beat, opacity: fade }),
        imageLayer('body', 'body', { ...middle, scale: beat, opacity: fade }),
        imageLayer('left', 'left', { ...middle, position: rise(50), opacity: small }),
        imageLayer('right', 'right', { ...middle, position: rise(70), opacity: small }),
        imageLayer('top', 'top', { ...middle, position: rise(30), opacity: small }),
        imageLayer('dots', 'dots', {
          ...middle,
          scale: grow([4, 55], [22, 106]),
          opacity: moving([4, 0], [7, 100], [15, 100], [24, 0]),
        }),
        imageLayer('sparks', 'sparks', {
          ...middle,
          scale: grow([5, 50], [26, 108]),
          opacity: moving([5, 0], [8, 100], [17, 100], [28, 0]),
        }),
        imageLayer('ring', 'ring', {
          ...middle,
          scale: grow([2, 30], [15, 130]),
          opacity: moving([2, 0], [4, 90], [15, 0]),
        }),
      ],
    }),
  );
}

async function particles() {
  const colours = ['#B49DFF', '#8756FF', '#DEFD6A', '#E59DFF', '#FFD740', '#FBFBFB'];
  const random = chance(7);
  const whole = (from, to) => Math.round(random(from, to));
  const layers = Array.from({ length: 36 }, (_, index) => {
    const start = whole(0, 14);
    const end = start + whole(40, 60);
    const angle = random(-Math.PI, 0);
    const reach = random(90, 330);
    const x = 187 + Math.cos(angle) * reach * 0.65;
    const y = 400 + Math.sin(angle) * reach;
    const size = whole(50, 140);
    return shapeLayer(
      `particle ${index + 1}`,
      {
        position: moving(
          [start, [187, 400, 0]],
          [start + 18, [Math.round(x), Math.round(y), 0]],
          [end, [Math.round(x + random(-30, 30)), Math.round(y + random(60, 200)), 0]],
        ),
        rotation: moving([start, 0], [end, whole(-200, 200)]),
        scale: moving([start, [0, 0, 100]], [start + 10, [size, size, 100]], [end, [0, 0, 100]]),
      },
      [group('star', [path(STAR), fill(colours[index % colours.length])])],
    );
  });
  await write(
    'special_vossel_particle.json',
    animation({
      name: 'particles',
      width: 375,
      height: 812,
      frameRate: 30,
      frames: 75,
      layers,
    }),
  );
}

async function gridCentre() {
  // eslint-disable-next-line import/no-named-as-default-member -- a CommonJS package
  const { GIFEncoder, quantize, applyPalette } = gifenc;
  const gif = GIFEncoder();
  const steps = 12;
  for (let step = 0; step < steps; step++) {
    const pulse = Math.sin((step / steps) * 2 * Math.PI);
    const png = await board.draw(
      svg(
        96,
        `<rect width="96" height="96" fill="#08090A"/><g transform="translate(48 48) scale(${1 + pulse * 0.12})"><use href="#spark" transform="scale(3)" fill="#8756FF"/><use href="#spark" transform="scale(1.6)" fill="#FBFBFB"/></g>`,
      ),
      1,
    );
    const { data, width, height } = pixels(png);
    const palette = quantize(data, 32);
    gif.writeFrame(applyPalette(data, palette), width, height, { palette, delay: 80 });
  }
  gif.finish();
  await writeFile(join(folder, 'grid_center.gif'), gif.bytes());
}

const drawings = {
  loading,
  onboardingArrow,
  heart,
  particles,
  gridCentre,
  ...Object.fromEntries(
    Object.entries({ ...cardLights, ...flipBooks, spin_stage: spinStage }).map(([name, draw]) => [
      name,
      async () => write(`${name}.json`, await draw(board)),
    ]),
  ),
};
const wanted = process.argv.slice(2);
for (const [name, draw] of Object.entries(drawings))
  if (wanted.length === 0 || wanted.some((part) => name.includes(part))) await draw();
await board.close();
