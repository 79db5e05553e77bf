import { create } from 'zustand';
import { bytesOfBase64 } from '@/utils/bytesOfBase64';
import { settings } from '../settings';
import type { AvailableUpdate, Updater } from './contract';

interface OfferedUpdate {
  id: string;
  url: string;
  /** Base64 of the signature over the bundle's bytes. */
  signature: string;
}

const INSTALLED_KEY = 'phone.installedUpdate';
const ALGORITHM = { name: 'ECDSA', namedCurve: 'P-256', hash: 'SHA-256' };

const useProgress = create(() => 0);

async function isSigned(bundle: Uint8Array<ArrayBuffer>, signature: string): Promise<boolean> {
  const publicKey = bytesOfBase64(settings.get('UPDATE_SIGNING_PUBLIC_KEY'));
  const key = await crypto.subtle.importKey('spki', publicKey, ALGORITHM, false, ['verify']);
  return crypto.subtle.verify(ALGORITHM, key, bytesOfBase64(signature), bundle);
}

async function download(url: string): Promise<Uint8Array<ArrayBuffer>> {
  const response = await fetch(url);
  if (!response.ok || !response.body) throw new Error(`The update answered ${response.status}`);
  const size = Number(response.headers.get('content-length'));
  const chunks: Uint8Array<ArrayBuffer>[] = [];
  let received = 0;
  for (const reader = response.body.getReader(); ;) {
    const { done, value } = await reader.read();
    if (done) break;
    chunks.push(value);
    received += value.length;
    if (size) useProgress.setState(Math.min(received / size, 1));
  }
  return new Uint8Array(await new Blob(chunks).arrayBuffer());
}

const offered = ({ id, url, signature }: OfferedUpdate): AvailableUpdate => ({
  downloadAndInstall: async () => {
    const bundle = await download(url);
    if (!(await isSigned(bundle, signature))) return false;
    // The browser always runs what the sandbox serves, so installing is remembering.
    localStorage.setItem(INSTALLED_KEY, id);
    return true;
  },
});

export const updater: Updater = {
  check: async () => {
    const installed = localStorage.getItem(INSTALLED_KEY) ?? '';
    const query = new URLSearchParams({ installed });
    const response = await fetch(`${settings.get('UPDATE_CHECK_URL')}?${query}`);
    if (!response.ok) throw new Error(`The update check answered ${response.status}`);
    const { update } = (await response.json()) as { update: OfferedUpdate | null };
    return update && offered(update);
  },
  useProgress,
  reload: async () => location.reload(),
  running: () => ({ bundleId: localStorage.getItem(INSTALLED_KEY), channel: 'sandbox' }),
};
