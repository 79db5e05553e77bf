const DEFAULT_VIDEO_TYPE = 'mp4';
const LONGEST_TYPE = 5;

/** Year to second, in UTC, as fourteen digits. */
const timeStamp = () => new Date().toISOString().replace(/\D/g, '').slice(0, 14);

/** The server's pictures are saved as PNG by name, whatever they are. */
export const imageFileName = (index: number) => `${timeStamp()}_${index}.png`;

function inferExtFromUrl(url: string): string {
  const lastPart = url.slice(url.lastIndexOf('/') + 1);
  const type = lastPart.slice(lastPart.lastIndexOf('.') + 1);
  return type.length === 0 || type.length > LONGEST_TYPE ? DEFAULT_VIDEO_TYPE : type;
}

export function videoFileName(url: string, index: number): string {
  const [type = ''] = inferExtFromUrl(url).split('?');
  return `${timeStamp()}_${index}.${type.replace(/[^a-z\d]/gi, '') || DEFAULT_VIDEO_TYPE}`;
}
