import { vi } from 'vitest';

type Ask = () => Promise<Response>;

/** Comes between one kind of JSON-RPC request and its answer. */
export function intercept(method: string, answer: (ask: Ask) => Promise<Response>): void {
  const send = globalThis.fetch;
  vi.spyOn(globalThis, 'fetch').mockImplementation((url, init) => {
    const ask = () => send(url, init);
    return String(init?.body).includes(`"${method}"`) ? answer(ask) : ask();
  });
}

export const lost = () => Promise.reject(new TypeError('Network failed'));

/** The chain takes the transaction, and undoes it. */
export const revert = async (ask: Ask) =>
  Response.json(
    JSON.parse((await (await ask()).text()).replace('"status":"0x1"', '"status":"0x0"')),
  );
