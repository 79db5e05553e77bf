const drop = (event: Event) => {
  event.stopPropagation();
  event.preventDefault();
};

/** Keeps a drag that has just ended from pressing the control under the mouse. */
export function dropPress() {
  window.addEventListener('click', drop, true);
  // The click, if there is one, comes before any timer.
  setTimeout(() => window.removeEventListener('click', drop, true));
}
