import { cbc } from '@noble/ciphers/aes.js';
import { getRandomValues } from 'expo-crypto';
import { bytesOfBase64 } from '@/utils/bytesOfBase64';
import { BuildConfig } from '../config';

const IV_BYTES = 16;
const KEY_BYTES = [16, 24, 32];

function encryptionKey(): Uint8Array {
  const key = bytesOfBase64(BuildConfig.BASE64_ENCRYPTION_KEY);
  if (KEY_BYTES.includes(key.length)) return key;
  throw new Error('The build setting BASE64_ENCRYPTION_KEY is missing or has the wrong length.');
}

function toBase64(...parts: Uint8Array[]): string {
  let binary = '';
  for (const part of parts) for (const byte of part) binary += String.fromCharCode(byte);
  return btoa(binary);
}

/** Base64 of a fresh IV followed by the text under AES-CBC with the build's key. */
export function encryptText(text: string): string {
  const key = encryptionKey();
  const iv = getRandomValues(new Uint8Array(IV_BYTES));
  return toBase64(iv, cbc(key, iv).encrypt(new TextEncoder().encode(text)));
}
