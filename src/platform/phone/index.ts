import type { PageOpener } from './simulatedPhone';

/** A real phone needs no window to control it. */
export function installPhoneControls(): void {}

/** On a real phone, only hands and links open pages. */
export const onOpenPage = (_: PageOpener) => () => {};
