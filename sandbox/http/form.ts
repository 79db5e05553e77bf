import type { Upload } from '../world/uploads';
import { ApiError } from './errors';
import type { ApiRequest } from './router';

/** The parts of a multipart form by name. */
export interface Form {
  /** Several parts may have one name. */
  texts: Record<string, string[]>;
  files: Record<string, Upload>;
}

/** Refused when the body is no form. */
export async function readForm({ raw, headers }: ApiRequest): Promise<Form> {
  const type = headers['content-type'] ?? '';
  const message = new Response(new Uint8Array(raw), { headers: { 'content-type': type } });
  const parts = await message.formData().catch(() => {
    throw new ApiError(400, 'BAD_REQUEST');
  });
  const form: Form = { texts: {}, files: {} };
  for (const [name, part] of parts as unknown as Iterable<[string, string | File]>) {
    if (typeof part === 'string') (form.texts[name] ??= []).push(part);
    else form.files[name] = { type: part.type, content: Buffer.from(await part.arrayBuffer()) };
  }
  return form;
}
