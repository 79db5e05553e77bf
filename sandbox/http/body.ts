import { createDecipheriv } from 'node:crypto';
import type { IncomingMessage } from 'node:http';
import { ApiError } from './errors';

const LIMIT = 30 * 1024 * 1024;

export async function readBody(message: IncomingMessage): Promise<Buffer> {
  const chunks: Buffer[] = [];
  let size = 0;
  for await (const chunk of message as AsyncIterable<Buffer>) {
    size += chunk.length;
    if (size > LIMIT) throw new ApiError(413, 'BAD_REQUEST');
    chunks.push(chunk);
  }
  return Buffer.concat(chunks);
}

/** Base64 of a 16-byte IV and the AES-CBC text, one layer: anything else is refused. */
export function decrypt(body: string, key: Buffer): string {
  const bytes = Buffer.from(body, 'base64');
  if (bytes.toString('base64') !== body || bytes.length < 32) {
    throw new ApiError(400, 'BAD_REQUEST');
  }
  try {
    const decipher = createDecipheriv(`aes-${key.length * 8}-cbc`, key, bytes.subarray(0, 16));
    return Buffer.concat([decipher.update(bytes.subarray(16)), decipher.final()]).toString('utf8');
  } catch {
    throw new ApiError(400, 'BAD_REQUEST');
  }
}

export function parseJson(text: string): Record<string, unknown> {
  if (text === '') return {};
  try {
    const value: unknown = JSON.parse(text);
    if (typeof value === 'object' && value !== null) return value as Record<string, unknown>;
  } catch {
    // falls through to the refusal
  }
  throw new ApiError(400, 'BAD_REQUEST');
}
