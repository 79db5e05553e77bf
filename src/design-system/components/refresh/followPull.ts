import { dropPress } from '../../overlays/sheet/dropPress';

/** A finger or mouse that has moved less may still be pressing. */
const SLOP = 8;

interface Pull {
  /** Told how far down it has gone, in points. */
  onMove: (distance: number) => void;
  onRelease: (distance: number) => void;
}

const yOf = (event: TouchEvent | MouseEvent) =>
  'touches' in event ? (event.touches[0]?.clientY ?? 0) : event.clientY;

/** Whether nothing between the touched element and the frame is scrolled down. */
function isAtTop(touched: EventTarget | null, frame: HTMLElement): boolean {
  let element = touched as HTMLElement | null;
  while (element && element !== frame) {
    if (element.scrollTop > 0) return false;
    element = element.parentElement;
  }
  return true;
}

/** Follows whoever pulls the frame's list down from its top. Gives the removal. */
export function followPull(frame: HTMLElement, { onMove, onRelease }: Pull): () => void {
  let touched: EventTarget | null = null;
  /** Where the finger was when the list had come to its top. */
  let start: number | undefined;
  /** Nothing until the list is really pulled. */
  let distance: number | undefined;

  const begin = (event: TouchEvent | MouseEvent) => {
    touched = event.target;
    start = undefined;
  };
  const move = (event: TouchEvent | MouseEvent) => {
    if (!touched) return;
    if (distance === undefined && !isAtTop(touched, frame)) {
      start = undefined;
      return;
    }
    start ??= yOf(event);
    const moved = yOf(event) - start - SLOP;
    if (distance === undefined && moved <= 0) return;
    distance = Math.max(0, moved);
    onMove(distance);
  };
  const end = () => {
    touched = null;
    if (distance === undefined) return;
    dropPress();
    onRelease(distance);
    distance = undefined;
  };

  const listening = new AbortController();
  const { signal } = listening;
  frame.addEventListener('touchstart', begin, { signal, passive: true });
  frame.addEventListener('touchmove', move, { signal, passive: true });
  frame.addEventListener('touchend', end, { signal });
  frame.addEventListener('touchcancel', end, { signal });
  frame.addEventListener('mousedown', begin, { signal });
  window.addEventListener('mousemove', move, { signal });
  window.addEventListener('mouseup', end, { signal });
  return () => listening.abort();
}
