import type { ValueOf } from '@/utils/constantRecord';

export const ImageSourceType = { Base64: 0, Url: 1, File: 2, Unsupported: 3 } as const;
export type ImageSourceType = ValueOf<typeof ImageSourceType>;

export function checkImageType(source: string): ImageSourceType {
  if (source.startsWith('data:image')) return ImageSourceType.Base64;
  if (source.startsWith('http')) return ImageSourceType.Url;
  if (/^(file:\/\/|\/private)/.test(source)) return ImageSourceType.File;
  return ImageSourceType.Unsupported;
}

export const base64Of = (dataUrl: string) => dataUrl.replace(/^data:image\/\w+;base64,/, '');
