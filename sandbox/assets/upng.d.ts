declare module 'upng-js' {
  interface Picture {
    width: number;
    height: number;
  }
  const UPNG: {
    decode(png: Uint8Array): Picture;
    /** Four bytes for each pixel, frame by frame. */
    toRGBA8(picture: Picture): ArrayBuffer[];
    /** Without loss when `colours` is 0. */
    encode(frames: ArrayBuffer[], width: number, height: number, colours: number): ArrayBuffer;
  };
  export default UPNG;
}
