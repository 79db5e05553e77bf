/** `hitSlop` that makes what is 32 high as easy to hit as what is 44 high. */
export const TALLER_TOUCH_AREA = { top: 6, bottom: 6 };
