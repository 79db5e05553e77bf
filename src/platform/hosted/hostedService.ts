import { TIME_LIMIT } from '@/utils/timeLimit';
import { wait } from '@/utils/wait';
import { settings } from '../settings';

/** Down, or too busy to listen. */
export const isUnavailable = (status: number): boolean =>
  status >= 500 || status === 408 || status === 429;

/** Somebody else has answered in the service's place: a service names its reason. */
const NO_CODE = 'UNKNOWN';

/** What a service refuses, by its own code. */
export class HostedServiceError extends Error {
  constructor(
    readonly service: string,
    readonly status: number,
    readonly code: string,
  ) {
    super(`${service}: ${code}`);
  }

  /** It has refused nothing: nobody was there to decide. */
  get isOutage(): boolean {
    return isUnavailable(this.status) || this.code === NO_CODE;
  }
}

/** The service doesn't accept the token, or doesn't any more. */
export const isRefusal = (failure: unknown): boolean =>
  failure instanceof HostedServiceError && failure.status === 401 && !failure.isOutage;

/** The service knows who asks, and doesn't let them. */
export const isForbidden = (failure: unknown): boolean =>
  failure instanceof HostedServiceError && failure.status === 403;

/** Nobody answered in time. What was asked for may have been done all the same. */
export class NoAnswerError extends Error {}

const base = () => `${settings.get('SERVICES_URL')}/services`;

export const serviceAddress = (service: string, operation: string) =>
  `${base()}/${service}/${operation}`;

interface CallOptions {
  bearer?: string;
  timeout?: number;
}

/**
 * Asks a hosted service. Each service has its own small client on top of this; an operator who has an
 * account with a vendor replaces that client and leaves the rest as it is.
 */
export async function callService<Answer>(
  service: string,
  operation: string,
  body: Record<string, unknown> = {},
  { bearer, timeout = TIME_LIMIT.acting }: CallOptions = {},
): Promise<Answer> {
  const request = {
    method: 'POST',
    headers: {
      'content-type': 'application/json',
      ...(bearer && { authorization: `Bearer ${bearer}` }),
    },
    body: JSON.stringify(body),
    signal: AbortSignal.timeout(timeout),
  };
  const { ok, status, text } = await send(serviceAddress(service, operation), request);
  const answer = readJson(text) as (Answer & { error?: { code?: string } }) | undefined;
  if (!ok) throw new HostedServiceError(service, status, answer?.error?.code ?? NO_CODE);
  // Phones give the part that came before the connection broke.
  if (!answer) throw new NoAnswerError(`No whole answer from ${service}`);
  return answer;
}

async function send(address: string, request: RequestInit) {
  try {
    const response = await fetch(address, request);
    const { ok, status } = response;
    return { ok, status, text: await response.text() };
  } catch (cause) {
    throw new NoAnswerError(`No answer from ${address}`, { cause });
  }
}

function readJson(text: string): unknown {
  try {
    return JSON.parse(text || '{}');
  } catch {
    return undefined;
  }
}

type EventHandler = (data: unknown) => void;
export interface ServiceEvent {
  n: number;
  service: string;
  name: string;
  data: unknown;
}

const RETRY_AFTER_MS = 2000;
/** The services answer after 25 seconds at the latest. */
const EVENTS_TIMEOUT_MS = 35_000;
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
      // A phone that changes networks may not learn that the old connection is dead.
      const signal = AbortSignal.timeout(EVENTS_TIMEOUT_MS);
      const response = await fetch(`${base()}/events?since=${since}`, { signal });
      if (!response.ok) throw new HostedServiceError('events', response.status, NO_CODE);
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
