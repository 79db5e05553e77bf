// Light on cards that is too soft for vector shapes: pictures that play one after another.
import { compress, compressLight } from './compress.mjs';
import { animation, cutLayers, embeddedImage, flipThrough } from './lottie.mjs';
import { chance } from './sparks.mjs';

const RATE = 29;

const svg = (width, height, body) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${body}</svg>`;

const clamp = (value) => Math.min(1, Math.max(0, value));
/** What part of a stretch has passed, easing in and out. */
const during = (time, from, to) => {
  const part = clamp((time - from) / (to - from));
  return part * part * (3 - 2 * part);
};
/** Rises from nothing to 1 and falls back again. */
const swell = (time, from, to) => Math.sin(Math.PI * clamp((time - from) / (to - from)));
const short = (value) => Math.round(value * 100) / 100;

const spark = (x, y, size, opacity, { fill = '#FFFFFF', turn = 0 } = {}) =>
  size > 0.02 && opacity > 0.01
    ? `<use href="#spark" transform="translate(${short(x)} ${short(y)}) rotate(${short(turn)}) scale(${short(size)})" fill="${fill}" opacity="${short(opacity)}"/>`
    : '';

/** Draws `count` pictures; `drawn(part)` gives the SVG for what part of the time has passed. */
async function images(board, { name, width, height, count, pack }, drawn) {
  const result = [];
  for (let index = 0; index < count; index++) {
    const png = await board.draw(svg(width, height, drawn(index / (count - 1))), 1);
    result.push(embeddedImage(`${name} ${index + 1}`, width, height, await pack(png)));
  }
  return result;
}

/** Both runs are stopped a little before their end, and what shows then stays. */
const LAST_LIGHT = { passing: 0.96, running: 0.9 };

/** Passes over the back of a spin's card: first a broad light, then one that runs along its frame. */
async function spinCardShine(board) {
  const [width, height] = [152, 236];
  const pack = (png) => compressLight(png, [242, 242, 255]);
  const size = { width, height, pack };
  const band = (at, wide, opacity) =>
    `<rect x="${short(at - wide / 2)}" y="-40" width="${wide}" height="320" transform="rotate(24 ${short(at)} 118)" fill="url(#band)" opacity="${short(opacity)}"/>`;
  const gradient =
    '<linearGradient id="band"><stop offset="0" stop-color="#FFF" stop-opacity="0"/><stop offset="0.5" stop-color="#FFF"/><stop offset="1" stop-color="#FFF" stop-opacity="0"/></linearGradient>';

  const passing = await images(board, { ...size, name: 'light', count: 32 }, (moment) => {
    const time = clamp(moment / LAST_LIGHT.passing);
    const at = -106 + 390 * (0.65 * time + 0.35 * during(time, 0, 1));
    return `${gradient}${band(at, 92, 0.62)}${band(at - 62, 20, 0.4)}`;
  });

  const corners = [
    [16.6, 218.3],
    [16.6, 16.6],
    [135.4, 16.6],
    [135.4, 218.3],
  ];
  const frame = `M76 230H12A6 6 0 0 1 6.200 223V12A6 6 0 0 1 12 6.200H140A6 6 0 0 1 145.800 12V223A6 6 0 0 1 140 229.800H76`;
  const running = await images(board, { ...size, name: 'frame', count: 24 }, (moment) => {
    const time = clamp(moment / LAST_LIGHT.running);
    const head = 1.32 * during(time, 0, 1);
    const tail = [0.3, 0.2, 0.12, 0.06]
      .map((long) => {
        const from = clamp(head - long);
        const shown = clamp(head) - from;
        if (shown <= 0) return '';
        const line = `d="${frame}" pathLength="1" fill="none" stroke="#FFF" stroke-dasharray="${short(shown)} 3" stroke-dashoffset="${-short(from)}"`;
        return `<path ${line} stroke-width="6" opacity="0.16" filter="url(#near)"/><path ${line} stroke-width="1.700" opacity="0.34"/>`;
      })
      .join('');
    const lit = corners
      .map(([x, y], index) => {
        const hit = [0.14, 0.37, 0.5, 0.66][index];
        const glow = swell(time, hit - 0.14, hit + 0.24);
        return spark(x, y, 0.43 + 0.75 * glow, glow, { turn: 45 * glow });
      })
      .join('');
    const soft =
      '<filter id="near" x="-20%" y="-20%" width="140%" height="140%"><feGaussianBlur stdDeviation="3"/></filter>';
    return `${gradient}${soft}${tail}${lit}${band(-60 + 272 * time, 46, 0.3 * swell(time, 0, 1))}`;
  });

  const frames = 62.33;
  const { asset, layer } = cutLayers({
    id: 'card',
    width,
    height,
    corner: 13,
    frames,
    layers: [...flipThrough(passing, 0, 33.3), ...flipThrough(running, 37.3, frames)],
  });
  return animation({
    name: 'spin card shine',
    width,
    height,
    frameRate: RATE,
    frames,
    assets: [...passing, ...running, asset],
    layers: [layer],
  });
}

const FOIL = ['#FF9AD8', '#FFE9A8', '#FFFFFF', '#A8FFE9', '#9CC4FF', '#C79CFF'];

/** Crosses the front of a card that has just been won, once: foil whose glitter lights up. */
async function wonCardShine(board) {
  const [width, height] = [446, 688];
  const random = chance(23);
  const glitter = Array.from({ length: 90 }, () => ({
    x: random(14, width - 14),
    y: random(14, height - 14),
    size: random(0.25, 0.95) ** 1.6,
    colour: FOIL[Math.floor(random(0, FOIL.length))],
  }));
  const stops = FOIL.map(
    (colour, index) =>
      `<stop offset="${short((index + 1) / (FOIL.length + 1))}" stop-color="${colour}" stop-opacity="${[0.25, 0.5, 0.85, 0.5, 0.4, 0.2][index]}"/>`,
  ).join('');
  const gradient = `<linearGradient id="band"><stop offset="0" stop-color="${FOIL[0]}" stop-opacity="0"/>${stops}<stop offset="1" stop-color="${FOIL.at(-1)}" stop-opacity="0"/></linearGradient>`;
  const size = { name: 'foil', width, height, count: 18, pack: (png) => compress(png, 48) };
  const drawn = await images(board, size, (time) => {
    const at = -230 + 1020 * during(time, -0.2, 1.1);
    const lean = Math.tan((22 * Math.PI) / 180);
    const lit = glitter.map(({ x, y, size: full, colour }) => {
      const away = x + (y - height / 2) * lean - at + 30;
      const near = Math.exp(-((away / 95) ** 2));
      return spark(x, y, full * (0.4 + 1.5 * near), near, { fill: colour, turn: 40 * near });
    });
    return `${gradient}<rect x="${short(at - 150)}" y="-260" width="300" height="1200" transform="rotate(22 ${short(at)} ${height / 2})" fill="url(#band)"/>${lit.join('')}`;
  });
  const nothing = embeddedImage(
    'nothing',
    width,
    height,
    compress(await board.draw(svg(width, height, ''), 1)),
  );
  return animation({
    name: 'won card',
    width,
    height,
    frameRate: RATE,
    frames: 22.67,
    assets: [nothing, ...drawn],
    layers: flipThrough([nothing, nothing, nothing, ...drawn], 0, 22.67),
  });
}

const GOLD = ['#FFFFFF', '#FFE173', '#FFD740', '#E59DFF', '#B49DFF'];

/** Light runs around a card of a premium class, meets above it and breaks into stars. */
async function premiumCardLight(board) {
  const [width, height] = [634, 848];
  const card = { x: 102, y: 91, width: 430, height: 666, corner: 22 };
  const { x, y, corner } = card;
  const bottom = y + card.height;
  const middle = x + card.width / 2;
  const half = `M${middle} ${bottom}H${x + corner}A${corner} ${corner} 0 0 1 ${x} ${bottom - corner}V${y + corner}A${corner} ${corner} 0 0 1 ${x + corner} ${y}H${middle}`;
  const random = chance(91);
  const stars = Array.from({ length: 64 }, (_, index) => {
    // They start all along the edge of the card.
    const angle = (index / 64) * 2 * Math.PI;
    const [dx, dy] = [Math.sin(angle), -Math.cos(angle)];
    const edge = Math.min(
      card.width / 2 / Math.max(0.001, Math.abs(dx)),
      card.height / 2 / Math.max(0.001, Math.abs(dy)),
    );
    return {
      from: [middle + dx * edge, height / 2 + dy * edge],
      way: [dx * random(20, 95), dy * random(20, 85)],
      size: random(0.5, 1) ** 2 * 2.3,
      starts: 0.34 + 0.12 * Math.abs(Math.sin(angle / 2)) + random(0, 0.06),
      lasts: random(0.3, 0.45),
      colour: GOLD[index % GOLD.length],
      turn: random(-90, 90),
    };
  });
  const defs =
    '<defs>' +
    '<filter id="near" x="-30%" y="-30%" width="160%" height="160%"><feGaussianBlur stdDeviation="5"/></filter>' +
    '<filter id="far" x="-30%" y="-30%" width="160%" height="160%"><feGaussianBlur stdDeviation="18"/></filter>' +
    '<radialGradient id="flare"><stop offset="0" stop-color="#FFF"/><stop offset="0.25" stop-color="#FFE9A8" stop-opacity="0.7"/><stop offset="1" stop-color="#B49DFF" stop-opacity="0"/></radialGradient>' +
    `<mask id="around"><rect width="${width}" height="${height}" fill="#FFF"/><rect x="${x}" y="${y}" width="${card.width}" height="${card.height}" rx="${corner}" fill="#000"/></mask>` +
    '</defs>';
  const outline = `<rect x="${x}" y="${y}" width="${card.width}" height="${card.height}" rx="${corner}"`;
  const size = {
    name: 'light',
    width,
    height,
    count: 45,
    pack: (png) => board.soften(png, 0.5),
  };
  const drawn = await images(board, size, (time) => {
    const head = during(time, -0.04, 0.36);
    const fading = 1 - during(time, 0.34, 0.5);
    const longest = 0.46 * (1 - 0.6 * during(time, 0.28, 0.45));
    // Many short strokes over each other, so that the light fades towards its tail.
    const tails = Array.from({ length: 12 }, (_, index) => {
      const from = clamp(head - longest * (1 - index / 12) ** 1.5);
      const line = `d="${half}" pathLength="1" fill="none" stroke-linecap="round" stroke-dasharray="${short(head - from) + 0.004} 3" stroke-dashoffset="${-short(from)}"`;
      return `<path ${line} stroke="${GOLD[4 - Math.floor(index / 2.5)]}" stroke-width="20" opacity="0.2" filter="url(#near)"/><path ${line} stroke="#FFF" stroke-width="4" opacity="0.2"/>`;
    });
    const runner = `<g opacity="${short(fading)}">${tails.join('')}</g>`;
    const blaze = swell(time, 0.26, 0.86) ** 1.5;
    const flash = swell(time, 0.3, 0.6);
    const flying = stars.map(({ from, way, size: full, starts, lasts, colour, turn }) => {
      const part = clamp((time - starts) / lasts);
      const gone = 1 - (1 - part) ** 2.5;
      return spark(
        from[0] + way[0] * gone,
        from[1] + way[1] * gone + 26 * part * part,
        full * Math.sin(Math.PI * part ** 0.6),
        Math.min(1, 3 * (1 - part)),
        { fill: colour, turn: turn * part },
      );
    });
    return [
      defs,
      `<g mask="url(#around)" opacity="${short(blaze)}">${outline} fill="none" stroke="#8756FF" stroke-width="44" filter="url(#far)"/>${outline} fill="none" stroke="#FFD9F5" stroke-width="22" filter="url(#near)" opacity="0.8"/></g>`,
      `${outline} fill="none" stroke="#FFF7D9" stroke-width="3" opacity="${short(blaze)}"/>`,
      `<g>${runner}<g transform="translate(${2 * middle} 0) scale(-1 1)">${runner}</g></g>`,
      `<ellipse cx="${middle}" cy="${y}" rx="${short(210 * flash)}" ry="${short(80 * flash)}" fill="url(#flare)" opacity="${short(flash)}"/>`,
      spark(middle, y, 7 * flash, flash, { turn: 60 * time }),
      ...flying,
    ].join('');
  });
  return animation({
    name: 'premium card',
    width,
    height,
    frameRate: RATE,
    frames: 46.67,
    assets: drawn,
    layers: flipThrough(drawn, 1, 46.67),
  });
}

/** How each is drawn, by file name. */
export const flipBooks = {
  spin_card_shine: spinCardShine,
  won_card_shine: wonCardShine,
  premium_card_light: premiumCardLight,
};
