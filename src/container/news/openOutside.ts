import { AppLogger } from '@/core/logger';
import { links } from '@/platform/links';

/** Opens an address in whatever app the phone has for it. Where there is none, nothing happens. */
export async function openOutside(address = ''): Promise<void> {
  const url = address.trim();
  try {
    if (await links.canOpen(url)) await links.open(url);
  } catch (error) {
    AppLogger.error('cannot open', error);
  }
}
