// Runs in the page, and lays out what React has drawn there once more, with the phones' layout engine.
import * as Yoga from '../../node_modules/yoga-layout/dist/src/load.js';

/** Smaller differences come from rounding. */
const TOLERANCE = 2;

const { Align, Edge, FlexDirection, Gutter, Justify, PositionType } = Yoga;
const named = (values) => (text) =>
  values[text.replace(/(^|-)[a-z]/g, (start) => start.at(-1).toUpperCase())];
const words = {
  alignContent: named(Align),
  alignItems: named(Align),
  alignSelf: named(Align),
  justifyContent: named(Justify),
  flexDirection: named(FlexDirection),
  flexWrap: named({ Wrap: Yoga.Wrap.Wrap, Nowrap: Yoga.Wrap.NoWrap }),
  overflow: named(Yoga.Overflow),
};
const SIZES = /^(flex|flexGrow|flexShrink|flexBasis|aspectRatio|(min|max)?(width|height))$/i;
const EDGES =
  /^(?:(padding|margin|border)(Top|Bottom|Left|Right|Start|End|Horizontal|Vertical|)(?:Width)?|(top|bottom|left|right|start|end|inset))$/;

const flatten = (style) =>
  Array.isArray(style) ? Object.assign({}, ...style.map(flatten)) : style || {};
const capital = (name) => name.charAt(0).toUpperCase() + name.slice(1);

function applyStyle(node, style) {
  for (const [name, value] of Object.entries(style)) {
    if (value === undefined || value === null) continue;
    const edge = EDGES.exec(name);
    if (words[name]) node[`set${capital(name)}`](words[name](value));
    else if (SIZES.test(name)) node[`set${capital(name)}`](value);
    else if (/^(gap|rowGap|columnGap)$/.test(name))
      node.setGap(Gutter[name === 'gap' ? 'All' : capital(name.slice(0, -3))], value);
    else if (name === 'position')
      node.setPositionType(value === 'absolute' ? PositionType.Absolute : PositionType.Relative);
    else if (edge) {
      const [, kind = 'position', side, place] = edge;
      const at = Edge[capital(place === 'inset' ? 'All' : place || side || 'All')];
      node[`set${capital(kind)}`](at, value);
    }
  }
}

/** A text is as large as the browser draws it in the room that it is given. */
function measureText(element, lab) {
  const room = lab.appendChild(document.createElement('div'));
  const copy = room.appendChild(element.cloneNode(true));
  room.style.position = 'absolute';
  copy.removeAttribute('id');
  const free = 'position:static;margin:0;padding:0;border:0;width:auto;height:auto;min-width:0;';
  copy.style.cssText += `${free}min-height:0;max-width:100%;max-height:none;transform:none`;
  copy.style.display = copy.style.display || 'inline-block';
  if (getComputedStyle(element).webkitLineClamp > 1) copy.style.display = '-webkit-inline-box';
  return (width, widthMode, height, heightMode) => {
    const isFree = widthMode === Yoga.MeasureMode.Undefined;
    room.style.width = isFree ? 'max-content' : `${width + 0.01}px`;
    const drawn = copy.getBoundingClientRect();
    return {
      width: widthMode === Yoga.MeasureMode.Exactly ? width : drawn.width,
      height: heightMode === Yoga.MeasureMode.Exactly ? height : drawn.height,
    };
  };
}

const isText = ({ dir, tagName }) => dir === 'auto' && !/^(INPUT|TEXTAREA)$/.test(tagName);
const isDrawing = (element) => element.tagName === 'svg';
const isPicture = (element) => [...element.children].some(({ tagName }) => tagName === 'IMG');

/** React's tree of what is on screen, as boxes with the styles that their components were given. */
function readBoxes(engine, config, lab) {
  const HOST = 5;
  const COMPONENTS = [0, 1, 11, 14, 15];

  function read(fiber, style) {
    const boxes = [];
    for (let one = fiber; one; one = one.sibling) boxes.push(...readOne(one, style));
    return boxes;
  }
  function readOne(fiber, style) {
    const props = fiber.memoizedProps ?? {};
    // react-native-web puts one more component between a text and its element.
    const isOwner = COMPONENTS.includes(fiber.tag) && !('locale' in props);
    if (fiber.tag !== HOST) return read(fiber.child, isOwner ? flatten(props.style) : style);

    const element = fiber.stateNode;
    if (getComputedStyle(element).display === 'none') return [];
    // The browser's own elements, which a phone doesn't have.
    if (!element.className && !isDrawing(element)) return read(fiber.child, {});

    const node = engine.Node.create(config);
    applyStyle(node, style);
    const box = { element, node, boxes: [] };
    if (isText(element)) node.setMeasureFunc(measureText(element, lab));
    else if (isDrawing(element)) {
      const { width, height } = element.getBoundingClientRect();
      applyStyle(node, { width, height });
    } else if (!isPicture(element)) box.boxes = read(fiber.child, {});
    box.boxes.forEach((child, index) => node.insertChild(child.node, index));
    return [box];
  }

  const root = document.querySelector('#root');
  const key = Object.keys(root).find((name) => name.startsWith('__reactContainer$'));
  return read(root[key].stateNode.current.child, {});
}

const nameOf = ({ ariaLabel, role, textContent }) =>
  [role, (ariaLabel || textContent || 'box').slice(0, 40)].filter(Boolean).join(' ');

/** Each box that a phone gives another size than the browser, with both sizes. */
export async function compare() {
  const engine = await Yoga.loadYoga();
  const config = engine.Config.create();
  config.setErrata(Yoga.Errata.All);
  config.setPointScaleFactor(devicePixelRatio);
  const lab = document.body.appendChild(document.createElement('div'));
  lab.style.cssText = 'position:absolute;top:0;left:0;visibility:hidden';

  const differences = [];
  const check = ({ element, node, boxes }) => {
    const phone = node.getComputedLayout();
    const width = element.offsetWidth ?? phone.width;
    const height = element.offsetHeight ?? phone.height;
    const off = Math.max(Math.abs(width - phone.width), Math.abs(height - phone.height));
    if (off > TOLERANCE) {
      const [onPhone, here] = [phone, { width, height }].map(
        (size) => `${Math.round(size.width)} × ${Math.round(size.height)}`,
      );
      differences.push(`${nameOf(element)}: ${onPhone} on a phone, ${here} in the browser`);
    }
    boxes.forEach(check);
  };
  for (const box of readBoxes(engine, config, lab)) {
    box.node.calculateLayout(innerWidth, innerHeight);
    check(box);
  }
  lab.remove();
  return differences;
}
