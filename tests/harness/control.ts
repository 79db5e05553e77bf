import type { ReceivedCall } from '../../sandbox/world/hosted';

/** The controls of the sandbox at this address: `control('POST', 'clock', { advanceMs: 1000 })`. */
export const controlOf =
  (url: string) =>
  async <Answer = unknown>(method: string, path: string, body?: object): Promise<Answer> => {
    const options = { method, body: body && JSON.stringify(body) };
    const response = await fetch(`${url}/sandbox/${path}`, options);
    if (!response.ok) throw new Error(`${path}: ${await response.text()}`);
    return (await response.json()) as Answer;
  };

/** Something that the app has logged about its user: the properties, and the event's name. */
export interface LoggedEvent {
  event: string;
  [property: string]: unknown;
}

/** The events of this name, of names that match, or all, oldest first. */
export function eventsIn(calls: ReceivedCall[], name?: string | RegExp): LoggedEvent[] {
  return calls
    .filter(({ service, operation }) => service === 'product-analytics' && operation === 'track')
    .map(({ body }) => body as { name: string; properties: object })
    .map((body) => ({ event: body.name, ...body.properties }))
    .filter(({ event }) => (name instanceof RegExp ? name.test(event) : !name || event === name));
}
