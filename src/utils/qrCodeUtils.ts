import { renderSVG } from 'uqr';

const renderers = { svg: renderSVG };

/** Draws a text as a QR code right to the edge, for a ground that is white already. */
export function generateQRCodeAsString(text: string, type: keyof typeof renderers): string {
  if (!text) throw new Error('No Target Text to generate QR Code');
  try {
    return renderers[type](text, { border: 0, whiteColor: 'transparent' });
  } catch (error) {
    throw new Error(`Failed to generate QR Code: ${String(error)}`, { cause: error });
  }
}
