import { randomUUID } from 'node:crypto';
import type { IncomingMessage, ServerResponse } from 'node:http';
import { setTimeout as wait } from 'node:timers/promises';
import type { World } from '../world';
import type { Person } from '../world/people';
import { decrypt, parseJson, readBody } from './body';
import { ApiError } from './errors';
import { withoutFields, type Fault, type Faults } from './faults';
import { maskSecrets } from './maskSecrets';
import type { ReceivedRequest, RequestLog } from './requestLog';
import { OpenReply, Reply, type ApiRequest, type Route, type Router } from './router';

interface Api {
  world: World;
  routes: Router;
  faults: Faults;
  log: RequestLog;
}

/** Answers one request to the backend or to a hosted service, as a server would. */
export async function answerApi(
  { world, routes, faults, log }: Api,
  message: IncomingMessage,
  response: ServerResponse,
  url: URL,
): Promise<void> {
  const method = message.method ?? 'GET';
  const path = url.pathname;
  const bearer = /^Bearer (.+)$/.exec(message.headers.authorization ?? '')?.[1] ?? '';
  const encrypted = message.headers['x-tavio-encrypted'] === '1';
  const logged: ReceivedRequest = {
    method,
    path,
    query: maskSecrets(Object.fromEntries(url.searchParams)),
    status: 0,
    encrypted,
    bearer: bearer !== '',
    body: undefined,
  };
  if (!path.startsWith('/sandbox/')) log.add(logged);
  const send = (reply: Reply) => {
    logged.status = reply.status;
    respond(response, reply);
  };

  try {
    const raw = await readBody(message);
    const found = routes.find(method, path);
    const body = found ? bodyOf(message, raw, found.route, world, logged) : {};
    const fault = faults.take(method, path);
    if (fault?.delayMs) await wait(fault.delayMs);
    if (fault?.hang) return;
    if (fault?.drop) return void message.socket.destroy();
    if (fault?.status) return send(refusalOf(fault, fault.status));

    if (!found) throw new ApiError(404, 'NOT_FOUND');
    const person = world.sessions.personOf(bearer);
    if (!found.route.open && !person) throw new ApiError(401, 'UNAUTHORIZED');

    const request: ApiRequest = {
      method,
      path,
      params: found.params,
      query: url.searchParams,
      headers: message.headers,
      body,
      raw,
      bearer,
      person: person as Person,
    };
    const result = await found.route.handler(request);
    if (fault?.lose) return void message.socket.destroy();
    if (result instanceof OpenReply) {
      logged.status = 200;
      return keepOpen(response, result);
    }
    const whole = result instanceof Reply ? result : new Reply(200, (result ?? {}) as object);
    const reply = fault?.leaveOut ? withoutFields(whole, fault) : whole;
    if (fault?.cutAfter === undefined && !fault?.bytesPerSecond) return send(reply);
    logged.status = reply.status;
    await sendPart(response, reply, fault);
  } catch (error) {
    if (error instanceof ApiError) return send(refusal(error.status, error.code, error.text));
    console.error(`${method} ${path} failed:`, error);
    send(refusal(500, 'INTERNAL_SERVER_ERROR'));
  }
}

function bodyOf(
  message: IncomingMessage,
  raw: Buffer,
  route: Route,
  world: World,
  logged: ReceivedRequest,
): Record<string, unknown> {
  const type = message.headers['content-type'] ?? '';
  if (raw.length === 0 || type.startsWith('multipart/')) return {};
  // Plain text on a route that asks for encryption would mean that the app leaks what it should hide.
  if (Boolean(route.encrypted) !== logged.encrypted) throw new ApiError(400, 'INVALID_HEADER');
  const text = raw.toString('utf8');
  const body = parseJson(logged.encrypted ? decrypt(text, world.encryptionKey) : text);
  logged.body = maskSecrets(body);
  return body;
}

export function refusal(status: number, code: string, message?: string): Reply {
  const traceId = randomUUID();
  return new Reply(status, { error: { code, traceId }, message }, { tid: traceId });
}

const refusalOf = ({ gateway, code = 'UNKNOWN_ERROR' }: Fault, status: number): Reply =>
  gateway
    ? new Reply(status, `<h1>${status}</h1>`, { 'content-type': 'text/html' })
    : refusal(status, code);

const STEPS_PER_SECOND = 10;

const COMMON_HEADERS = {
  'cache-control': 'no-store',
  'access-control-allow-origin': '*',
  'access-control-expose-headers': 'tid',
};

function keepOpen(response: ServerResponse, { type, opened }: OpenReply): void {
  if (response.destroyed) return;
  response.writeHead(200, { 'content-type': type, ...COMMON_HEADERS });
  response.flushHeaders();
  opened(response);
}

/** Says how much there is, and sends it slowly, or less than that. */
async function sendPart(
  response: ServerResponse,
  { status, body, headers }: Reply,
  { cutAfter = Infinity, bytesPerSecond = Infinity }: Fault,
): Promise<void> {
  const whole = Buffer.isBuffer(body) ? body : Buffer.from(JSON.stringify(body));
  const wanted = whole.subarray(0, cutAfter);
  response.writeHead(status, {
    ...COMMON_HEADERS,
    ...headers,
    'content-length': whole.length,
  });
  const step = Math.max(1, Math.min(wanted.length, Math.ceil(bytesPerSecond / STEPS_PER_SECOND)));
  for (let at = 0; at < wanted.length && !response.destroyed; at += step) {
    if (at > 0) await wait(1000 / STEPS_PER_SECOND);
    response.write(wanted.subarray(at, at + step));
  }
  if (wanted.length === whole.length) response.end();
  else response.write('', () => response.socket?.destroy());
}

export function respond(response: ServerResponse, reply: Reply): void {
  if (response.writableEnded || response.destroyed) return;
  const plain = Buffer.isBuffer(reply.body) || typeof reply.body === 'string';
  const body = plain ? (reply.body as Buffer | string) : JSON.stringify(reply.body);
  response.writeHead(reply.status, {
    'content-type': plain ? 'text/plain; charset=utf-8' : 'application/json; charset=utf-8',
    ...COMMON_HEADERS,
    ...reply.headers,
  });
  response.end(body);
}
