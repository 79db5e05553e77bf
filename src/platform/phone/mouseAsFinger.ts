/** How far a mouse moves before it drags; below, it presses. */
const SLOP = 6;
/** How far a list coasts after the mouse lets go, as time at the last speed. */
const COAST_MS = 200;

type Axis = 'x' | 'y';

interface Drag {
  list: HTMLElement;
  axis: Axis;
  snapType: string;
  last: { at: number; time: number };
  /** Pixels each millisecond. */
  speed: number;
}

const size = { x: 'Width', y: 'Height' } as const;
const position = { x: 'scrollLeft', y: 'scrollTop' } as const;
const at = (event: PointerEvent, axis: Axis) => (axis === 'x' ? event.clientX : event.clientY);

function scrollable(start: EventTarget | null, axis: Axis): HTMLElement | undefined {
  let element = start instanceof HTMLElement ? start : null;
  for (; element; element = element.parentElement) {
    const overflow = getComputedStyle(element)[axis === 'x' ? 'overflowX' : 'overflowY'];
    const isLonger = element[`scroll${size[axis]}`] > element[`client${size[axis]}`] + 1;
    if (isLonger && /auto|scroll/.test(overflow)) return element;
  }
  return undefined;
}

/**
 * Where a list comes to rest after it has coasted. Among resting places it coasts half its length at
 * most, so that no drag turns two pages.
 */
function restingPlace({ list, axis, speed }: Drag): number {
  const start = axis === 'x' ? 'left' : 'top';
  const origin = list.getBoundingClientRect()[start] - list[position[axis]];
  const padding = parseFloat(
    getComputedStyle(list)[axis === 'x' ? 'scrollPaddingLeft' : 'scrollPaddingTop'],
  );
  const places = [...list.querySelectorAll<HTMLElement>('*')]
    .filter((element) => getComputedStyle(element).scrollSnapAlign !== 'none')
    .map((element) => element.getBoundingClientRect()[start] - origin - (padding || 0));
  const coast = speed * COAST_MS;
  const now = list[position[axis]];
  const [first] = places;
  if (first === undefined) return now + coast;

  const limit = list[`client${size[axis]}`] / 2;
  const target = now + Math.max(-limit, Math.min(limit, coast));
  const distance = (place: number) => Math.abs(place - target);
  return places.reduce((best, place) => (distance(place) < distance(best) ? place : best), first);
}

/** Lets people who try the app at a desk drag its lists with the mouse, as a finger would. */
export function letMouseDragLists(): void {
  let pressed: PointerEvent | undefined;
  let drag: Drag | undefined;

  const begin = (event: PointerEvent) => {
    if (!pressed) return;
    const moved = { x: event.clientX - pressed.clientX, y: event.clientY - pressed.clientY };
    if (Math.max(Math.abs(moved.x), Math.abs(moved.y)) < SLOP) return;
    const axis = Math.abs(moved.x) > Math.abs(moved.y) ? 'x' : 'y';
    const list = scrollable(pressed.target, axis);
    pressed = undefined;
    if (!list) return;
    drag = {
      list,
      axis,
      snapType: list.style.scrollSnapType,
      last: { at: at(event, axis), time: event.timeStamp },
      speed: 0,
    };
    list.style.scrollSnapType = 'none';
  };

  const move = (event: PointerEvent) => {
    if (!drag) return begin(event);
    const { list, axis, last } = drag;
    const by = last.at - at(event, axis);
    list[position[axis]] += by;
    drag.speed = by / Math.max(event.timeStamp - last.time, 1);
    drag.last = { at: at(event, axis), time: event.timeStamp };
  };

  const end = () => {
    pressed = undefined;
    if (!drag) return;
    const { list, axis, snapType } = drag;
    const place = restingPlace(drag);
    // Not `scrollTo`, which react-native-web replaces by its own.
    list.scroll({ [axis === 'x' ? 'left' : 'top']: place, behavior: 'smooth' });
    list.addEventListener('scrollend', () => (list.style.scrollSnapType = snapType), {
      once: true,
    });
    drag = undefined;
    // The release of a drag is no press.
    const swallow = (click: MouseEvent) => click.stopPropagation();
    window.addEventListener('click', swallow, { capture: true, once: true });
    setTimeout(() => window.removeEventListener('click', swallow, { capture: true }));
  };

  window.addEventListener('pointerdown', (event) => {
    const isText = event.target instanceof HTMLElement && event.target.closest('input, textarea');
    if (event.pointerType === 'mouse' && event.button === 0 && !isText) pressed = event;
  });
  window.addEventListener('pointermove', move);
  window.addEventListener('pointerup', end);
  window.addEventListener('pointercancel', end);
  // Else the browser would carry a picture away.
  window.addEventListener('dragstart', (event) => event.preventDefault());
}
