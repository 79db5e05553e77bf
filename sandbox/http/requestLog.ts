export interface LoggedRequest {
  n: number;
  method: string;
  path: string;
  query: Record<string, string>;
  status: number;
  encrypted: boolean;
  /** Whether a bearer token came along; never the token. */
  bearer: boolean;
  body: unknown;
}

/** What the app asked the backend, for tests that count and compare requests. */
export class RequestLog {
  private requests: LoggedRequest[] = [];

  add(request: Omit<LoggedRequest, 'n'>): LoggedRequest {
    const logged = { n: this.requests.length + 1, ...request };
    this.requests.push(logged);
    return logged;
  }
  since(n: number): LoggedRequest[] {
    return this.requests.slice(n);
  }
}
