/** Two presses within this time are a double press. */
export const DOUBLE_PRESS_MS = 300;
