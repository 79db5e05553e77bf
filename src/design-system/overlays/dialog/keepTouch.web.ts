/**
 * A browser gives the click that ends a touch to whatever lies there by then. When the touch has
 * already taken its view away, that click must not reach what lay below.
 */
export function keepTouch(): void {
  const stop = (click: Event) => click.stopPropagation();
  window.addEventListener('click', stop, { capture: true, once: true });
  // A touch that became a drag ends without a click.
  window.addEventListener('pointerdown', () => window.removeEventListener('click', stop, true), {
    capture: true,
    once: true,
  });
}
