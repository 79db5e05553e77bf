// The few pieces of the Lottie format that the app's animations are made of.

const still = (value) => ({ a: 0, k: value });

const through = (steps, easing) => ({
  a: 1,
  k: steps.map(([frame, value], index) => {
    const key = { t: frame, s: [value].flat() };
    return index === steps.length - 1 ? key : { ...key, ...easing };
  }),
});

/** A value that moves through [frame, value] pairs, easing in and out between them. */
export const moving = (...steps) =>
  through(steps, { i: { x: [0.5], y: [1] }, o: { x: [0.5], y: [0] } });

/** The same at an even speed. */
export const steady = (...steps) =>
  through(steps, { i: { x: [1], y: [1] }, o: { x: [0], y: [0] } });

/** The same, thrown: fast at first. */
export const thrown = (...steps) =>
  through(steps, { i: { x: [0.3], y: [1] }, o: { x: [0.1], y: [0.6] } });

const property = (value) => (value?.k ? value : still(value));

const transform = ({
  position = [0, 0, 0],
  anchor = [0, 0, 0],
  scale = [100, 100, 100],
  rotation = 0,
  opacity = 100,
} = {}) => ({
  o: property(opacity),
  r: property(rotation),
  p: property(position),
  a: property(anchor),
  s: property(scale),
});

/** The first layer of the list is the topmost. */
const stack = (layers, frames) =>
  layers.map((layer, index) => ({
    ddd: 0,
    ind: index + 1,
    sr: 1,
    ao: 0,
    ip: 0,
    op: frames,
    st: 0,
    bm: 0,
    ...layer,
  }));

export const animation = ({ name, width, height, frameRate, frames, assets = [], layers }) => ({
  v: '5.7.4',
  fr: frameRate,
  ip: 0,
  op: frames,
  w: width,
  h: height,
  nm: name,
  ddd: 0,
  assets,
  layers: stack(layers, frames),
});

export const shapeLayer = (name, motion, shapes) => ({
  ty: 4,
  nm: name,
  ks: transform(motion),
  shapes,
});

export const imageLayer = (name, refId, motion) => ({
  ty: 2,
  nm: name,
  refId,
  ks: transform(motion),
});

export const embeddedImage = (id, width, height, file) => {
  const type = file.toString('latin1', 8, 12) === 'WEBP' ? 'webp' : 'png';
  return {
    id,
    w: width,
    h: height,
    u: '',
    p: `data:image/${type};base64,${file.toString('base64')}`,
    e: 1,
  };
};

/** Shows embedded images one after another, each for its part of the time between two frames. */
export const flipThrough = (images, from, to) => {
  const at = (index) => Math.round((from + ((to - from) * index) / images.length) * 1000) / 1000;
  return images.map(({ id }, index) => ({
    ...imageLayer(id, id),
    ip: at(index),
    op: at(index + 1),
  }));
};

/** Layers in a group of their own, which is an asset, cut to a card with round corners. */
export const cutLayers = ({ id, width, height, corner, frames, layers }) => {
  const bend = corner * 0.552;
  const corners = [
    [corner, 0, 0, 0, -bend, 0],
    [width - corner, 0, bend, 0, 0, 0],
    [width, corner, 0, 0, 0, -bend],
    [width, height - corner, 0, bend, 0, 0],
    [width - corner, height, 0, 0, bend, 0],
    [corner, height, -bend, 0, 0, 0],
    [0, height - corner, 0, 0, 0, bend],
    [0, corner, 0, -bend, 0, 0],
  ];
  const outline = {
    c: true,
    v: corners.map(([x, y]) => [x, y]),
    o: corners.map(([, , x, y]) => [x, y]),
    i: corners.map(([, , , , x, y]) => [x, y]),
  };
  return {
    asset: { id, layers: stack(layers, frames) },
    layer: {
      ty: 0,
      nm: id,
      refId: id,
      w: width,
      h: height,
      ks: transform(),
      hasMask: true,
      masksProperties: [{ inv: false, mode: 'a', pt: still(outline), o: still(100), x: still(0) }],
    },
  };
};

export const group = (name, items, motion) => {
  const { o, r, p, a, s } = transform(motion);
  return { ty: 'gr', nm: name, it: [...items, { ty: 'tr', o, r, p, a, s }] };
};

const rgb = (hex) => [1, 3, 5].map((at) => parseInt(hex.slice(at, at + 2), 16) / 255);
export const fill = (hex, opacity = 100) => ({
  ty: 'fl',
  c: still([...rgb(hex).map((part) => Math.round(part * 1000) / 1000), 1]),
  o: property(opacity),
  r: 1,
});
export const stroke = (hex, width, opacity = 100) => ({
  ty: 'st',
  c: still([...rgb(hex).map((part) => Math.round(part * 1000) / 1000), 1]),
  o: property(opacity),
  w: property(width),
  lc: 2,
  lj: 2,
});
/** Shows the outline only up to `end` percent of its length, counted from `start` degrees on. */
export const drawnUpTo = (end, start = 0) => ({
  ty: 'tm',
  s: still(0),
  e: property(end),
  o: property(start),
  m: 1,
});
export const circle = (size) => ({ ty: 'el', d: 1, s: property(size), p: still([0, 0]) });
/** A box around the origin. */
export const roundedBox = (width, height, corner) => ({
  ty: 'rc',
  d: 1,
  s: still([width, height]),
  p: still([0, 0]),
  r: still(corner),
});

/** An absolute SVG path of M, L, C and Z as a Lottie path, scaled and moved. */
export function path(d, { scale = 1, x = 0, y = 0 } = {}) {
  const round = (value) => Math.round(value * 100) / 100;
  const points = [];
  for (const [, command, numbers] of d.matchAll(/([MLC])([^MLCZ]*)/g)) {
    const [...values] = numbers.match(/-?[\d.]+/g).map(Number);
    const pairs = [];
    while (values.length) pairs.push(values.splice(0, 2));
    if (command === 'C') {
      for (let index = 0; index < pairs.length; index += 3) {
        points.at(-1).out = pairs[index];
        points.push({ at: pairs[index + 2], in: pairs[index + 1] });
      }
    } else {
      for (const at of pairs) points.push({ at });
    }
  }
  const tangent = (point, handle) =>
    handle ? handle.map((value, axis) => round((value - point.at[axis]) * scale)) : [0, 0];
  return {
    ty: 'sh',
    ks: still({
      i: points.map((point) => tangent(point, point.in)),
      o: points.map((point) => tangent(point, point.out)),
      v: points.map(({ at }) => [round(at[0] * scale + x), round(at[1] * scale + y)]),
      c: d.trimEnd().endsWith('Z'),
    }),
  };
}
