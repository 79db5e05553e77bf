/** A real phone needs no window to control it. */
export function installPhoneControls(): void {}
