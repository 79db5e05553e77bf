import type { IncomingMessage, ServerResponse } from 'node:http';
import type { Person } from '../world/people';

export interface ApiRequest {
  method: string;
  path: string;
  /** The parts of the path that the route names, as in "/artists/:id". */
  params: Record<string, string>;
  query: URLSearchParams;
  headers: IncomingMessage['headers'];
  /** The parsed JSON body, decrypted when the route asks for encryption; an empty record without one. */
  body: Record<string, unknown>;
  /** The body's bytes as they arrived, for uploads. */
  raw: Buffer;
  /** Who the bearer token belongs to. Reading it on a route that is open to all can fail. */
  person: Person;
  /** The bearer token, or an empty text. */
  bearer: string;
}

/** What a handler may give back besides plain data, which is sent as JSON with the status 200. */
export class Reply {
  constructor(
    readonly status: number,
    readonly body: Buffer | string | object,
    readonly headers: Record<string, string> = {},
  ) {}
}

/** An answer without an end: text follows for as long as the connection lasts. */
export class OpenReply {
  constructor(
    readonly type: string,
    /** Called once its head has gone out. */
    readonly opened: (connection: ServerResponse) => void,
  ) {}
}

export type Handler = (request: ApiRequest) => unknown;

export interface RouteOptions {
  /** Answers without a bearer token. By default only the backend, under `/bff/`, asks for one. */
  open?: boolean;
  /** The body has to arrive encrypted; plain text is refused. */
  encrypted?: boolean;
}

export interface Route extends RouteOptions {
  method: string;
  pattern: RegExp;
  names: string[];
  handler: Handler;
}

export class Router {
  readonly routes: Route[] = [];

  get = this.adder('GET');
  post = this.adder('POST');
  put = this.adder('PUT');
  patch = this.adder('PATCH');
  delete = this.adder('DELETE');

  private adder(method: string) {
    return (path: string, handler: Handler, options: RouteOptions = {}) => {
      const names = [...path.matchAll(/:(\w+)/g)].map((match) => match[1]!);
      const pattern = new RegExp(`^${path.replace(/\./g, '\\.').replace(/:\w+/g, '([^/]+)')}$`);
      const open = !path.startsWith('/bff/');
      this.routes.push({ method, pattern, names, handler, open, ...options });
    };
  }

  find(method: string, path: string): { route: Route; params: Record<string, string> } | undefined {
    const found = this.routes.filter(
      (route) => route.method === method && route.pattern.test(path),
    );
    // "/users/me" goes before "/users/:id", whichever file they stand in.
    const route = found.sort((one, other) => one.names.length - other.names.length)[0];
    const values = route?.pattern.exec(path)?.slice(1).map(decodeURIComponent);
    if (!route || !values) return undefined;
    return {
      route,
      params: Object.fromEntries(route.names.map((name, at) => [name, values[at]!])),
    };
  }
}
