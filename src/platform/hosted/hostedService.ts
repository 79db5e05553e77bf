import { wait } from '@/utils/wait';
import { settings } from '../settings';

/** What a service refuses, by its own code. */
export class HostedServiceError extends Error {
  constructor(
    readonly service: string,
    readonly status: number,
    readonly code: string,
  ) {
    super(`${service}: ${code}`);
  }
}

const base = () => `${settings.get('SERVICES_URL')}/services`;

export const serviceAddress = (service: string, operation: string) =>
  `${base()}/${service}/${operation}`;

/**
 * Asks a hosted service. Each service has its own small client on top of this; an operator who has an
 * account with a vendor replaces that client and leaves the rest as it is.
 */
export async function callService<Answer>(
  service: string,
  operation: string,
  body: Record<string, unknown> = {},
  options: { bearer?: string } = {},
): Promise<Answer> {
  const response = await fetch(serviceAddress(service, operation), {
    method: 'POST',
    headers: {
      'content-type': 'application/json',
      ...(options.bearer && { authorization: `Bearer ${options.bearer}` }),
    },
    body: JSON.stringify(body),
  });
  const answer = (await response.json().catch(() => ({}))) as Answer & {
    error?: { code?: string };
  };
  if (!response.ok) {
    throw new HostedServiceError(service, response.status, answer.error?.code ?? 'UNKNOWN');
  }
  return answer;
}

type EventHandler = (data: unknown) => void;
export interface ServiceEvent {
  n: number;
  service: string;
  name: string;
  data: unknown;
}

const RETRY_AFTER_MS = 2000;
const handlers = new Map<string, Set<EventHandler>>();
let listening = false;

/**
 * Events of all services arrive over one request that stays open until there is something to tell.
 * It runs only while somebody listens.
 */
async function listen(): Promise<void> {
  if (listening) return;
  listening = true;
  let since = -1;
  while (handlers.size > 0) {
    try {
      const response = await fetch(`${base()}/events?since=${since}`);
      if (!response.ok) throw new HostedServiceError('events', response.status, 'UNKNOWN');
      const answer = (await response.json()) as { last: number; events: ServiceEvent[] };
      since = answer.last;
      for (const { service, name, data } of answer.events) {
        handlers.get(`${service}/${name}`)?.forEach((handler) => handler(data));
      }
    } catch {
      await wait(RETRY_AFTER_MS);
    }
  }
  listening = false;
}

export function onServiceEvent<Data>(
  service: string,
  name: string,
  handler: (data: Data) => void,
): () => void {
  const key = `${service}/${name}`;
  const listeners = handlers.get(key) ?? new Set();
  const entry: EventHandler = (data) => handler(data as Data);
  handlers.set(key, listeners.add(entry));
  void listen();
  return () => {
    listeners.delete(entry);
    if (listeners.size === 0) handlers.delete(key);
  };
}
