/*
 * Measures inside the browser how much two picture files differ, letting its decoder and a canvas
 * turn them into pixels. The files go in as base64 texts, because only serialisable values can be
 * passed to the page.
 */
import type { Page } from 'playwright-core';

/** How far two pictures of one size lie apart: the mean and the greatest difference of a pixel's colours, 0 to 255. */
export async function differenceOf(page: Page, one: Buffer, other: Buffer) {
  const addresses = [one, other].map((file) => `data:;base64,${file.toString('base64')}`);
  return page.evaluate(async (pictures) => {
    const [a, b] = await Promise.all(
      pictures.map(async (address) => {
        const bitmap = await createImageBitmap(await (await fetch(address)).blob());
        const pen = new OffscreenCanvas(bitmap.width, bitmap.height).getContext('2d')!;
        pen.drawImage(bitmap, 0, 0);
        return pen.getImageData(0, 0, bitmap.width, bitmap.height);
      }),
    );
    if (a!.width !== b!.width || a!.height !== b!.height)
      throw new Error(`${a!.width} × ${a!.height} against ${b!.width} × ${b!.height}`);
    let [sum, greatest] = [0, 0];
    // The values run red, green, blue, alpha, and alpha counts too: a pixel that is off by 4, 4, 4
    // and 0 has a mean of 3 and a greatest of 4.
    a!.data.forEach((value, at) => {
      const difference = Math.abs(value - b!.data[at]!);
      sum += difference;
      greatest = Math.max(greatest, difference);
    });
    return { mean: sum / a!.data.length, greatest };
  }, addresses);
}
