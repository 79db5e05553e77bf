import { bytesOfBase64 } from '@/utils/bytesOfBase64';
import type { PhotoLibrary } from './contract';

const REVOKE_AFTER_MS = 60_000;

/** The browser's cache is its memory: files have addresses that hold for this page. */
const keep = (blob: Blob) => URL.createObjectURL(blob);

/** A browser has no photo library, so the file goes to the folder of its downloads. */
function download(address: string, name: string) {
  const link = document.createElement('a');
  link.href = address;
  link.download = name;
  link.click();
  setTimeout(() => URL.revokeObjectURL(address.replace(/#.*/, '')), REVOKE_AFTER_MS);
}

/** The clipboard takes no other pictures. */
async function toPng(picture: Blob): Promise<Blob> {
  const bitmap = await createImageBitmap(picture);
  const canvas = new OffscreenCanvas(bitmap.width, bitmap.height);
  canvas.getContext('bitmaprenderer')?.transferFromImageBitmap(bitmap);
  return canvas.convertToBlob();
}

async function shareFile(address: string, type: string) {
  const blob = await (await fetch(address)).blob();
  const file = new File([blob], 'tavio.png', { type });
  if (navigator.canShare?.({ files: [file] })) await navigator.share({ files: [file] });
  else await navigator.clipboard.write([new ClipboardItem({ 'image/png': toPng(blob) })]);
}

async function shareAddress(url: string) {
  if (navigator.canShare?.({ url })) await navigator.share({ url });
  else await navigator.clipboard.writeText(url);
}

export const photoLibrary: PhotoLibrary = {
  /** The file's name can be read from its address, as on phones. */
  writeToCache: async (base64, name) => `${keep(new Blob([bytesOfBase64(base64)]))}#${name}`,

  downloadToCache: async (url) => {
    const response = await fetch(url);
    if (!response.ok) throw new Error(`The download ended with the status ${response.status}`);
    return keep(await response.blob());
  },

  save: async (address, name) => {
    if (!address.startsWith('blob:')) throw new Error('A browser can’t read files by their path');
    download(address, name);
  },

  share: async (address, mimeType) => {
    try {
      await (address.startsWith('blob:') ? shareFile(address, mimeType) : shareAddress(address));
    } catch (error) {
      // The user has closed the sheet.
      if (!(error instanceof DOMException && error.name === 'AbortError')) throw error;
    }
  },
};
