/** A phone takes the touch from the control under the finger as soon as a drag starts. */
export const dropPress = () => {};
